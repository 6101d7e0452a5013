using Tormalyn;

namespace Tests.Enemies;

/// The hero on an empty road, and whoever a test puts there.
public abstract class FightStage : GameStage
{
    protected static PlayerManager Hero => Game.PlayerM;

    protected FightStage()
    {
        PlayerManager.CurPlayer.sawTutorial = true;
        Game.StartGame(new GameModeDef(0, E.GameModes.Arena, 1, 1) { levelIds = [-2] });
        // He walks in first.
        Seconds(2);
        Hero.Controller.IsStopped = true;
    }

    /// A copy of a row, for a test to change.
    protected static BattleObjectDef Row(E.Enemies id) => Row((int)id);

    protected static BattleObjectDef Row(int id)
    {
        var row = BattleObjectDef.CopyDef(Game.Data.battleObjects.battleObjectData[id]);
        row.abilities = [.. row.abilities];
        row.growthRates = [.. row.growthRates];
        row.moveSpeedVariance = 0;
        return row;
    }

    protected static Enemy Put(BattleObjectDef row, float x = 0, float y = 6, int level = 1) =>
        Game.GetOrInstantiateEnemy(row, new Vector3(x, y, 0), level)!.enemy!;

    protected static void Give(E.Attribs attrib, float value) => Hero.finalAttribValues[attrib] = value;
}
