/*
 * Tests rules of bosses outside their single attacks: dialogs, death, phases, damage, stuns and
 * buffs. Most tests get a boss from SpawnBoss, which marks the dialogs as seen and makes the hero
 * hard to kill, then change the boss directly and let some frames pass before they check him.
 * RunWithoutPopups replaces the plain waiting where popups could stop the time. The dialog test
 * spawns its boss itself, because SpawnBoss would suppress what it wants to see.
 */
using Tormalyn;

namespace Tests.Enemies;

public class BossTests : EnemyTestBase
{
    /// <summary>
    /// Leaves out None, which is no boss to spawn. A new value of the enum is included without
    /// further changes.
    /// </summary>
    public static TheoryData<E.Boss> AllBosses => [.. Enum.GetValues<E.Boss>().Where(boss => boss != E.Boss.None)];

    [Theory]
    [InlineData(false, DialogId.OozeQueen, DialogId.OozeQueenWithGrimoire)]
    [InlineData(true, DialogId.OozeQueenWithGrimoire)]
    public void Ooze_queen_shows_two_dialogs_but_skips_the_first_if_the_player_has_seen_it(
        bool hasSeenFirstDialog, params int[] expectedDialogs)
    {
        Game.ActiveGameMode = new GameModeDef(id: 0, E.GameModes.Hero, goldMultiple: 1, xpMultiple: 1);
        if (hasSeenFirstDialog) Hero.SawDialog(DialogId.OozeQueen);
        SpawnEnemy(CopyDefinition((int)E.Boss.OozeQueen));
        WaitFor(static () => PopupManager.FrontPopup is not null);

        foreach (int dialogId in expectedDialogs)
        {
            // Exactly one dialog may be open at a time, and the next must be there as soon as the
            // previous one is closed, since nothing waits between the rounds.
            var dialog = Assert.Single(PopupManager.activeOtherUI).Get<Dialog>()!;
            Assert.Equal(Game.Data.dialog.dialogData[dialogId].text, dialog.dialogText);
            dialog.ClosePopup();
        }

        Assert.Null(PopupManager.FrontPopup);
    }

    [Theory, MemberData(nameof(AllBosses))]
    public void Boss_can_die_in_any_state_and_leaves_no_enemies_or_projectiles(E.Boss bossId)
    {
        // Only a spawned boss knows how many states he has, so the loop starts with 1 and takes
        // the real number in its first round.
        int stateCount = 1;
        for (int stateIndex = 0; stateIndex < stateCount; stateIndex++)
        {
            var boss = SpawnBoss(bossId);
            stateCount = boss.states.Length;
            string stateName = boss.states[stateIndex].stateName;
            boss.SetState(stateIndex);
            RunWithoutPopups(0.7f);

            for (int hit = 0; hit < 2; hit++) boss.enemy.TakeDamage(1e7f, DamageType.TrueDamage);
            RunFrames(2);
            // The state name serves as the message, because one test case covers all states of a
            // boss.
            Assert.True(boss.bossController.deathEffectBegun, stateName);
            Assert.DoesNotContain(Game.IterateEnemies(), enemy => enemy is { isAlive: true, IsPickup: false });
            Assert.DoesNotContain(Game.GenericsParent.Transform.Children,
                child => child.Object.IsActive && child.Object.Get<EnemyProjectile>() is not null);

            RunWithoutPopups(6);
            Assert.False(boss.Exists(), stateName);
            // Don't let the level end, because the next boss needs it.
            Game.LevelM.StopCoroutines();
        }
    }

    [Theory, InlineData(E.GameModes.Endless, true), InlineData(E.GameModes.Hero, false)]
    public void Demon_knight_announces_the_lich_only_in_the_endless_mode(E.GameModes mode, bool isAnnounced)
    {
        // The mode can't simply be swapped: the running game is stopped and gets two seconds to
        // wind down before the new one starts.
        Game.StopGame();
        RunSeconds(2);
        Game.StartGameMode(mode);
        while (!Game.LevelM.GetWillBeLoop()) Game.LevelM.curLevelIndex++;
        var boss = SpawnBoss(E.Boss.DemonKnight);
        boss.OnDeath();
        Assert.Equal(isAnnounced, PopupManager.activeOtherUI.Count > 0);
    }

    [Fact]
    public void Boss_enters_at_most_one_new_phase_per_hit()
    {
        var boss = SpawnBoss(E.Boss.DemonKnight);
        // The hits act on the same boss in this order. The drop to 0.2 raises the phase only to 1,
        // and a second hit at the same health is needed for 2. At 0.1 it stays 2.
        float[] healthLeftByHits = [0.8f, 0.2f, 0.2f, 0.1f];
        Assert.Equal([0, 1, 2, 2], healthLeftByHits.Select(GetPhaseAfterHit));

        float GetPhaseAfterHit(float healthLeft)
        {
            boss.enemy.hp = boss.enemy.maxHP * healthLeft;
            boss.bossController.TookDamage(1, showHitAnim: false);
            return boss.bossController.curPhase;
        }
    }

    [Fact]
    public void Damage_of_a_boss_depends_on_completed_rounds_its_state_and_its_buff()
    {
        var boss = SpawnBoss(E.Boss.GoblinKing);
        boss.damages = [new(boss.controller, 10)];
        Game.LevelM.completionLoops = 2;
        Game.ActiveGameMode!.enemyLevelGrowth = 1;
        boss.activeState!.stateDamageMod = 1.5f;
        boss.damageBuff = 0.2f;
        // The base damage of 10 becomes 27 through the values set above; the tolerance allows for
        // float rounding.
        Assert.Equal(27, boss.GetDamageData(0).damage, 0.001f);
    }

    [Fact]
    public void Goblin_king_is_stunned_for_three_seconds_when_the_hero_blocks()
    {
        var king = SpawnBoss(E.Boss.GoblinKing);
        king.SetState((int)BossGoblinKing.GoblingKingStates.Move1);
        // Gives the king 15 seconds to strike. The block is renewed before each frame, so it
        // doesn't matter when the blow lands.
        for (int i = 0; i < 60 * 15 && king.activeState is not StateGoblinKing_Stunned; i++)
        {
            Hero.Controller.isBlocking = true;
            RunFrames(1);
        }

        Assert.IsType<StateGoblinKing_Stunned>(king.activeState);
        RunSeconds(3.2f);
        Assert.IsType<StateGoblinKing_Idle>(king.activeState);
    }

    [Fact]
    public void Swamp_monster_loses_the_damage_bonus_of_its_taunts_when_it_is_hurt_during_a_taunt()
    {
        // The index of the state in the boss's list, as SetState expects it here.
        const int taunt = 8;
        var boss = SpawnBoss(E.Boss.SwampMonster);
        boss.enemy.SetLife(1e5f);
        for (int i = 0; i < 9; i++)
        {
            boss.SetState(taunt);
            RunSeconds(2.5f);
        }

        Assert.Equal(4, boss.damageBuff);

        boss.SetState(taunt);
        // Shorter than the 2.5 seconds given to each taunt above, so that the hit falls into the
        // taunt.
        RunSeconds(1.5f);
        boss.enemy.TakeDamage(200, DamageType.TrueDamage);
        RunFrames(3);
        Assert.Equal(0, boss.damageBuff);
        Assert.IsType<StateSwampMonster_Stunned>(boss.activeState);
    }

    /// <summary>Spawns a boss without its dialogs, and gives the hero enough health to survive all attacks.</summary>
    static Boss SpawnBoss(E.Boss bossId)
    {
        for (int dialog = 0; dialog < PlayerManager.CurPlayer.dialogSeen.Count; dialog++) Hero.SawDialog(dialog);
        var enemy = SpawnEnemy(CopyDefinition((int)bossId));
        // The maximum is raised before the current health, so that the new health doesn't exceed
        // it.
        SetAttrib(E.Attribs.MaxHP, 1e6f);
        Hero.stamina = 1e6f;
        RunFrames(2);
        return enemy.Get<Boss>()!;
    }

    /// <summary>Closes all popups while time passes, because they would pause the game.</summary>
    static void RunWithoutPopups(float seconds)
    {
        // Six seconds make 360 frames. Popups are closed before each one, and once more after the
        // loop in case the last frame has opened another.
        for (int i = 0; i < seconds * 60; i++)
        {
            SimulatedRun.ClosePopups();
            RunFrames(1);
        }

        SimulatedRun.ClosePopups();
    }
}
