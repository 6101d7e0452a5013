using Tormalyn;

namespace Bench;

/// <summary>
/// More than a run ever asks for: 60 enemies on the road who fight back, and ten abilities at once, again and again,
/// under the full HUD. Each comes one step after the other, as fast as fingers can be.
/// </summary>
public static class StressRun
{
    const int Enemies = 60, HeroLevel = 40, SpellLevel = 3;
    const float Toughness = 3000;

    /// <summary>Steps from one burst of abilities to the next.</summary>
    public const int StepsPerRound = 360;

    // Magic Missile, Fireball, Ice Nova, Blade Ring, Holy, Lightning, Acid Rain and Tornado; Bomb and Dagger Fan.
    static readonly int[] spells =
    [
        SpellId.MagicMissile, SpellId.Fireball, SpellId.IceNova, SpellId.BladeRing, SpellId.Holy,
        SpellId.Lightning, SpellId.AcidRain, SpellId.Tornado
    ], items = [ItemId.Bomb, ItemId.DaggerFan];

    static readonly E.Enemies[] kinds =
    [
        E.Enemies.Goblin, E.Enemies.Shroom, E.Enemies.Snake, E.Enemies.Skeleton, E.Enemies.Spider,
        E.Enemies.DarkElves, E.Enemies.Wizards, E.Enemies.Ogre,
    ];

    static int steps;

    /// <summary>Needs a game that has begun.</summary>
    public static void Start()
    {
        (Game.CurPlayer.sawTutorial, Game.CurPlayer.level, steps) = (true, HeroLevel, 0);
        Game.StartGame(Game.Data.gameModes.gameModeData[(int)E.GameModes.Endless]);
        Game.LevelM.Stop();
        // A run begins with a rehearsal of what the hero has taken along.
        for (int i = 0; i < spells.Length + items.Length; i++) Use(i, isRehearsal: true);
    }

    public static void Step()
    {
        Game.PlayerM.stamina = Game.GetAttrib(E.Attribs.MaxHP);
        if (Game.ActiveEnemyMap.Count < Enemies)
            Game.LevelM.SpawnSpecific((int)kinds[steps % kinds.Length], 1, new Vector3(Rng.Range(-3f, 3f), Rng.Range(3f, 8f), 0),
                0)?.enemy?.SetLife(Toughness);
        Use(steps++ % StepsPerRound - StepsPerRound / 2, isRehearsal: false);
        World.Step();
    }

    static void Use(int ability, bool isRehearsal)
    {
        if (ability < 0) return;
        if (ability < spells.Length) Game.SpellM.UseSpell(spells[ability], isFreeCast: true, isRehearsal ? -1 : SpellLevel, isRehearsal);
        else if (ability < spells.Length + items.Length) Game.UseItemM.UseItem(items[ability - spells.Length], forceUse: true, isRehearsal);
    }
}
