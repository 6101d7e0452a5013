using Tormalyn;

namespace Tests.Hero;

/// <summary>A hero with plenty of mana and no critical hits, and enemies that survive every spell.</summary>
public abstract class SpellTestBase : HeroTestBase
{
    const int goblin = (int)E.Enemies.Goblin;
    protected const float enemyHealth = 100_000;

    protected SpellTestBase()
    {
        SetAttrib(E.Attribs.MaxMana, 1000);
        SetAttrib(E.Attribs.Int, 0);
        SetAttrib(E.Attribs.CritChance, 0);
        Vell.magic = 500;
    }

    /// <summary>Spawns a goblin that doesn't move unless something pushes it.</summary>
    protected static Enemy SpawnStandingGoblin(float x, float y)
    {
        var enemy = Game.LevelM.SpawnSpecific(goblin, 1, new Vector3(x, y, 0), 0)!.enemy!;
        enemy.SetLife(enemyHealth);
        enemy.stopMovement = true;
        return enemy;
    }

    protected static Enemy[] SpawnCrowd()
    {
        Enemy[] crowd = [.. Enumerable.Range(0, 12).Select(i => SpawnStandingGoblin(i % 4 - 1.5f, 3.5f + i / 4 * 1.2f))];
        RunFrames(2);
        return crowd;
    }

    protected static void CastSpell(int spell, int level = 1) => Game.SpellM.UseSpell(spell, isFreeCast: true, level);
}
