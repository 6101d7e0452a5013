/*
 * Plays out one boss fight between a bot and a boss without waiting for real time, and sums it up
 * as a record that prints as one table row. Simulate seeds the random numbers, builds the hero,
 * lets Pack fill his slots if the skill casts, starts the fight and then alternates one bot
 * decision with one world step. After the fight it keeps stepping until the level has closed down,
 * so that the next simulation doesn't start inside this one.
 */
using Tests.Bot;
using Tormalyn;
using Tormalyn.Content;

namespace Tests.Enemies;

/// <summary>How a fight with a boss went.</summary>
public sealed record BossFight(E.Boss Boss, Skill Skill, bool Won, float Seconds, float Health, float BossHealth, int Phase)
{
    /// <summary>
    /// Negative widths align to the left and positive ones to the right, so the rows of several
    /// fights line up.
    /// </summary>
    public override string ToString() =>
        $"{Boss,-13} {Skill,-9} {(Won ? "won" : "lost"),-4} {Seconds,4:0} s  hero {Health,4:P0}  boss {BossHealth,4:P0}  phase {Phase}";

    /// <summary>
    /// A hero of the level that is usual there, from the moment when the boss appears to the end of one of them.
    /// </summary>
    public static BossFight Simulate(E.Boss boss, Skill skill, int seed)
    {
        // Seeded before the hero is created, so that everything drawn from Rng afterwards starts
        // from the same point for the same seed.
        Rng.Seed(seed);
        HeroSetup.CreateHero(BossTryout.GetHeroLevel(boss));
        if (skill.Casts) Pack(PlayerManager.CurPlayer);
        BossTryout.StartFight(boss);
        var player = new Player(skill, seed);
        var road = Game.LevelM;
        int begun = 0, frame = 0, phase = 0;
        float health = 1, bossHealth = 1;
        // Ten minutes of game time at 60 frames per second, which is 36,000 frames.
        const int mostFrames = 60 * 60 * 10;
        for (; frame < mostFrames && Game.playerActive && !road.killedBoss; frame++)
        {
            player.Play();
            World.Step();
            if (!road.activeBoss.Exists()) continue;
            // Zero means that the boss hasn't appeared yet. If he is first seen in frame 120 and
            // the loop ends at frame 1920, the fight took 1800 / 60 = 30 seconds.
            if (begun == 0) begun = frame;
            // Read only while the hero lives, so a lost fight reports his last health before
            // death.
            if (Game.PlayerM.isAlive) health = Game.PlayerM.GetStaminaPercent();
            (bossHealth, phase) = (road.activeBoss.enemy.GetLifePercent(), road.activeBoss.bossController.curPhase);
        }
        var duel = new BossFight(boss, skill, road.killedBoss, (frame - begun) / 60f, health, bossHealth, phase);
        if (frame == mostFrames) throw new InvalidOperationException($"It never ends: {duel}, {road.activeBoss?.activeState}");
        // Runs at least 120 frames even if the game is already over, and at most 1800, because
        // popups may still have to be closed by the bot.
        for (int i = 0; i < 60 * 30 && (Game.playerActive || i < 120 || ScreenState.FindOpenPopup() is not null); i++)
        {
            player.Play();
            World.Step();
        }
        if (Game.playerActive)
            throw new InvalidOperationException($"The level does not end: {duel}, {road.activeState}, {ScreenState.FindOpenPopup()}");
        return duel;
    }

    /// <summary>What people take along who know whom they will meet.</summary>
    static void Pack(PlayerDef hero)
    {
        hero.curUseItems[0] = hero.level < 15 ? ItemId.HPPotion : hero.level < 40 ? ItemId.WarriorsDrink : ItemId.KnightsDraught;
        (hero.curUseItems[1], hero.curUseItems[2]) = (ItemId.ManaPot, hero.level < 25 ? ItemId.Bomb : ItemId.MegaBomb);
        foreach (int item in hero.curUseItems) hero.ownedUseItems[item] = 5;
        (hero.curSpells[0], hero.curSpells[1], hero.curSpells[2]) = (SpellId.MagicMissile, hero.level < 10 ? -1
            : hero.level < 50 ? SpellId.Fireball : SpellId.Holy, hero.level < 20 ? -1 : SpellId.Lightning);
        // A slot with -1 is empty and must not be used as an index. The spell level grows by one
        // per 12 hero levels: level 30 gives 1 + 30 / 12 = 3, and level 108 reaches the limit of
        // 10.
        foreach (int spell in hero.curSpells)
            if (spell >= 0) hero.ownedSpells[spell] = Math.Min(1 + hero.level / 12, 10);
    }
}
