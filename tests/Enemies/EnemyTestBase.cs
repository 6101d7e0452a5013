using Tormalyn;

namespace Tests.Enemies;

/// <summary>The hero on an empty road, and whoever a test puts there.</summary>
public abstract class EnemyTestBase : GameTestBase
{
    protected static PlayerManager Hero => Game.PlayerM;

    protected EnemyTestBase()
    {
        PlayerManager.CurPlayer.sawTutorial = true;
        Game.StartGame(new GameModeDef(0, E.GameModes.Arena, 1, 1) { levelIds = [-2] });
        // He walks in first.
        RunSeconds(2);
        Hero.Controller.IsStopped = true;
    }

    /// <summary>A copy of a row, for a test to change.</summary>
    protected static BattleObjectDef CopyDefinition(E.Enemies id) => CopyDefinition((int)id);

    protected static BattleObjectDef CopyDefinition(int id)
    {
        var row = BattleObjectDef.CopyDef(Game.Data.battleObjects.battleObjectData[id]);
        row.abilities = [.. row.abilities];
        row.growthRates = [.. row.growthRates];
        row.moveSpeedVariance = 0;
        return row;
    }

    protected static Enemy SpawnEnemy(BattleObjectDef definition, float x = 0, float y = 6, int level = 1) =>
        Game.GetOrInstantiateEnemy(definition, new Vector3(x, y, 0), level)!.enemy!;

    protected static void SetAttrib(E.Attribs attrib, float value) => Hero.finalAttribValues[attrib] = value;
}
