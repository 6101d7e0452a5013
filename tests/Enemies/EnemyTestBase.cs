using Tormalyn;

namespace Tests.Enemies;

/// <summary>Starts a run in which the hero stands still and enemies appear only when a test spawns them.</summary>
public abstract class EnemyTestBase : GameTestBase
{
    protected static PlayerManager Hero => Game.PlayerM;

    protected EnemyTestBase()
    {
        const int arenaLevelId = -2;
        PlayerManager.CurPlayer.sawTutorial = true;
        var mode = new GameModeDef(id: 0, E.GameModes.Arena, goldMultiple: 1, xpMultiple: 1) { levelIds = [arenaLevelId] };
        Game.StartGame(mode);

        // Wait until the hero has walked to his position.
        RunSeconds(2);
        Hero.Controller.IsStopped = true;
    }

    /// <summary>Copies the definition of an enemy or obstacle, so that the test can change its values.</summary>
    protected static BattleObjectDef CopyDefinition(E.Enemies id) => CopyDefinition((int)id);

    protected static BattleObjectDef CopyDefinition(int id)
    {
        var definition = BattleObjectDef.CopyDef(Game.Data.battleObjects.battleObjectData[id]);
        definition.abilities = [.. definition.abilities];
        definition.growthRates = [.. definition.growthRates];
        definition.moveSpeedVariance = 0;
        return definition;
    }

    protected static Enemy SpawnEnemy(BattleObjectDef definition, float x = 0, float y = 6, int level = 1) =>
        Game.GetOrInstantiateEnemy(definition, new Vector3(x, y, 0), level)!.enemy!;

    protected static void SetAttrib(E.Attribs attrib, float value) => Hero.finalAttribValues[attrib] = value;
}
