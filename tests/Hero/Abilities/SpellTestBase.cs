using Tormalyn;

namespace Tests.Hero;

/// <summary>
/// Starts a run in which the hero has enough mana for many spells and no critical hits. The test enemies survive all
/// spells.
/// </summary>
public abstract class SpellTestBase : HeroTestBase
{
    protected const float enemyHealth = 100_000;

    protected SpellTestBase()
    {
        SetAttrib(E.Attribs.MaxMana, 1000);
        SetAttrib(E.Attribs.Int, 0);
        SetAttrib(E.Attribs.CritChance, 0);
        Vell.magic = 500;
    }

    /// <summary>Spawns a goblin that doesn't move unless something pushes it.</summary>
    protected static Enemy SpawnStationaryGoblin(float x, float y)
    {
        var goblin = Game.LevelM.SpawnSpecific((int)E.Enemies.Goblin, level: 1, new Vector3(x, y, 0), delay: 0)!.enemy!;
        goblin.SetLife(enemyHealth);
        goblin.stopMovement = true;
        return goblin;
    }

    /// <summary>Spawns twelve stationary goblins in front of the hero.</summary>
    protected static Enemy[] SpawnCrowd()
    {
        var crowd = new Enemy[12];
        for (int i = 0; i < crowd.Length; i++) crowd[i] = SpawnStationaryGoblin(i % 4 - 1.5f, 3.5f + i / 4 * 1.2f);
        RunFrames(2);
        return crowd;
    }

    protected static void CastSpell(int spellId, int level = 1) =>
        Game.SpellM.UseSpell(spellId, isFreeCast: true, level);
}
