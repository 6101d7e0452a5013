using Tests.Bot;
using Tormalyn;
using Tormalyn.Content;

namespace Tests.Enemies;

/// <summary>The result of a simulated fight between a bot and a boss.</summary>
/// <param name="HeroHealth">The hero's health at the end, as a fraction of its maximum.</param>
/// <param name="BossHealth">The boss's health at the end, as a fraction of its maximum.</param>
/// <param name="Phase">The last phase that the boss has reached.</param>
public sealed record BossFight(
    E.Boss Boss, Skill Skill, bool HeroWon, float Seconds, float HeroHealth, float BossHealth, int Phase)
{
    const int maxFrames = 60 * 60 * 10;

    public override string ToString() =>
        $"{Boss,-13} {Skill,-9} {(HeroWon ? "won" : "lost"),-4} {Seconds,4:0} s  "
        + $"hero {HeroHealth,4:P0}  boss {BossHealth,4:P0}  phase {Phase}";

    /// <summary>
    /// Simulates a fight between a bot and a boss until one of them is dead. The hero has the usual level for this
    /// boss.
    /// </summary>
    public static BossFight Simulate(E.Boss boss, Skill skill, int seed)
    {
        Rng.Seed(seed);
        HeroSetup.CreateHero(BossTryout.GetHeroLevel(boss));
        if (skill.Casts) EquipForBoss(PlayerManager.CurPlayer);
        BossTryout.StartFight(boss);

        var player = new Player(skill, seed);
        var level = Game.LevelM;
        int firstFrame = 0, frame = 0, phase = 0;
        float heroHealth = 1, bossHealth = 1;
        for (; frame < maxFrames && Game.playerActive && !level.killedBoss; frame++)
        {
            player.Play();
            World.Step();
            if (!level.activeBoss.Exists()) continue;

            if (firstFrame == 0) firstFrame = frame;
            if (Game.PlayerM.isAlive) heroHealth = Game.PlayerM.GetStaminaPercent();
            bossHealth = level.activeBoss.enemy.GetLifePercent();
            phase = level.activeBoss.bossController.curPhase;
        }

        float seconds = (frame - firstFrame) / 60f;
        var fight = new BossFight(boss, skill, level.killedBoss, seconds, heroHealth, bossHealth, phase);
        if (frame == maxFrames)
        {
            throw new InvalidOperationException($"The fight doesn't end: {fight}, {level.activeBoss?.activeState}");
        }

        FinishLevel(player, fight);
        return fight;
    }

    /// <summary>Continues until the run has ended and all popups are closed.</summary>
    static void FinishLevel(Player player, BossFight fight)
    {
        const int minFrames = 120, maxFrames = 60 * 30;
        for (int i = 0; i < maxFrames; i++)
        {
            bool isFinished = !Game.playerActive && i >= minFrames && ScreenState.FindOpenPopup() is null;
            if (isFinished) break;

            player.Play();
            World.Step();
        }

        if (Game.playerActive)
        {
            throw new InvalidOperationException(
                $"The level doesn't end: {fight}, {Game.LevelM.activeState}, {ScreenState.FindOpenPopup()}");
        }
    }

    /// <summary>Equips the items and spells that an experienced player takes into a boss fight.</summary>
    static void EquipForBoss(PlayerDef hero)
    {
        int level = hero.level;

        hero.curUseItems[0] = level switch
        {
            < 15 => ItemId.HPPotion,
            < 40 => ItemId.WarriorsDrink,
            _ => ItemId.KnightsDraught,
        };
        hero.curUseItems[1] = ItemId.ManaPot;
        hero.curUseItems[2] = level < 25 ? ItemId.Bomb : ItemId.MegaBomb;
        foreach (int item in hero.curUseItems) hero.ownedUseItems[item] = 5;

        hero.curSpells[0] = SpellId.MagicMissile;
        hero.curSpells[1] = level switch
        {
            < 10 => -1,
            < 50 => SpellId.Fireball,
            _ => SpellId.Holy,
        };
        hero.curSpells[2] = level < 20 ? -1 : SpellId.Lightning;
        foreach (int spell in hero.curSpells)
        {
            if (spell >= 0) hero.ownedSpells[spell] = Math.Min(1 + level / 12, 10);
        }
    }
}
