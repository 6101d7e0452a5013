using Tormalyn;

namespace Bench;

/// <summary>
/// A run with more enemies and abilities than in a real one: 60 enemies fight the hero, who uses ten abilities in a
/// row, one in each step, again and again.
/// </summary>
public static class StressRun
{
    const int enemyCount = 60;
    const float enemyHealth = 3000;
    const int heroLevel = 40;
    const int spellLevel = 3;

    /// <summary>The number of steps after which the hero begins to use the abilities again.</summary>
    public const int StepsPerRound = 360;

    static readonly int[] spells =
    [
        SpellId.MagicMissile, SpellId.Fireball, SpellId.IceNova, SpellId.BladeRing,
        SpellId.Holy, SpellId.Lightning, SpellId.AcidRain, SpellId.Tornado,
    ];

    static readonly int[] items = [ItemId.Bomb, ItemId.DaggerFan];

    static readonly E.Enemies[] enemyTypes =
    [
        E.Enemies.Goblin, E.Enemies.Shroom, E.Enemies.Snake, E.Enemies.Skeleton, E.Enemies.Spider,
        E.Enemies.DarkElves, E.Enemies.Wizards, E.Enemies.Ogre,
    ];

    static int stepCount;

    /// <summary>Starts the run. The game must have been started before.</summary>
    public static void Start()
    {
        Game.CurPlayer.sawTutorial = true;
        Game.CurPlayer.level = heroLevel;
        stepCount = 0;
        Game.StartGame(Game.Data.gameModes.gameModeData[(int)E.GameModes.Endless]);
        Game.LevelM.Stop();

        // A real run preloads the hero's own abilities in the same way.
        for (int i = 0; i < spells.Length + items.Length; i++) UseAbility(i, isPreload: true);
    }

    public static void Step()
    {
        Game.PlayerM.stamina = Game.GetAttrib(E.Attribs.MaxHP);
        if (Game.ActiveEnemyMap.Count < enemyCount) SpawnEnemy();

        // The first half of each round passes without abilities.
        int ability = stepCount % StepsPerRound - StepsPerRound / 2;
        stepCount++;
        UseAbility(ability, isPreload: false);
        World.Step();
    }

    static void SpawnEnemy()
    {
        int type = (int)enemyTypes[stepCount % enemyTypes.Length];
        var position = new Vector3(Rng.Range(-3f, 3f), Rng.Range(3f, 8f), 0);
        var enemy = Game.LevelM.SpawnSpecific(type, level: 1, position, delay: 0)?.enemy;
        enemy?.SetLife(enemyHealth);
    }

    /// <summary>
    /// Uses a spell or, for higher numbers, an item. Does nothing if there is no ability with this number.
    /// </summary>
    static void UseAbility(int index, bool isPreload)
    {
        if (index < 0 || index >= spells.Length + items.Length) return;

        bool isSpell = index < spells.Length;
        if (isSpell) Game.SpellM.UseSpell(spells[index], isFreeCast: true, isPreload ? -1 : spellLevel, isPreload);
        else Game.UseItemM.UseItem(items[index - spells.Length], forceUse: true, isPreload);
    }
}
