using Tormalyn;

namespace Tests.Enemies;

public class BossTests : EnemyTestBase
{
    public static TheoryData<E.Boss> AllBosses => new(Enum.GetValues<E.Boss>().Where(boss => boss != E.Boss.None));

    static Boss Meet(E.Boss who)
    {
        foreach (int dialog in Enumerable.Range(0, PlayerManager.CurPlayer.dialogSeen.Count)) Hero.SawDialog(dialog);
        var body = SpawnEnemy(CopyDefinition((int)who));
        SetAttrib(E.Attribs.MaxHP, 1e6f);
        Hero.stamina = 1e6f;
        RunFrames(2);
        return body.Get<Boss>()!;
    }

    [Theory]
    [InlineData(false, DialogId.OozeQueen, DialogId.OozeQueenWithGrimoire)]
    [InlineData(true, DialogId.OozeQueenWithGrimoire)]
    public void The_queen_gives_her_speeches_one_after_the_other(bool hasMetHer, params int[] speeches)
    {
        Game.ActiveGameMode = new GameModeDef(0, E.GameModes.Hero, 1, 1);
        if (hasMetHer) Hero.SawDialog(DialogId.OozeQueen);
        SpawnEnemy(CopyDefinition((int)E.Boss.OozeQueen));
        WaitFor(static () => PopupManager.FrontPopup is not null);
        foreach (int speech in speeches)
        {
            var dialog = Assert.Single(PopupManager.activeOtherUI).Get<Dialog>()!;
            Assert.Equal(Game.Data.dialog.dialogData[speech].text, dialog.dialogText);
            dialog.ClosePopup();
        }
        Assert.Null(PopupManager.FrontPopup);
    }

    [Theory, MemberData(nameof(AllBosses))]
    public void A_boss_can_die_in_any_mood_and_leaves_nothing(E.Boss who)
    {
        int moods = 1;
        for (int mood = 0; mood < moods; mood++)
        {
            var boss = Meet(who);
            moods = boss.states.Length;
            boss.SetState(mood);
            GoOn(0.7f);
            for (int blow = 0; blow < 2; blow++) boss.enemy.TakeDamage(1e7f, DamageType.TrueDamage);
            RunFrames(2);
            Assert.True(boss.bossController.deathEffectBegun, boss.states[mood].stateName);
            Assert.DoesNotContain(Game.IterateEnemies(), enemy => enemy is { isAlive: true, IsPickup: false });
            Assert.DoesNotContain(Game.GenericsParent.Transform.Children,
                thing => thing.Object.IsActive && thing.Object.Get<EnemyProjectile>() is not null);
            GoOn(6);
            Assert.False(boss.Exists(), boss.states[mood].stateName);
            // The level would end now.
            Game.LevelM.StopCoroutines();
        }
    }

    /// <summary>Whatever is told meanwhile, the game goes on.</summary>
    static void GoOn(float seconds)
    {
        for (int i = 0; i < seconds * 60; i++)
        {
            Run.SimulatedRun.ClosePopups();
            RunFrames(1);
        }
        Run.SimulatedRun.ClosePopups();
    }

    [Fact]
    public void One_phase_at_most_goes_by_with_each_hit()
    {
        var boss = Meet(E.Boss.DemonKnight);
        float Hurt(float share)
        {
            boss.enemy.hp = boss.enemy.maxHP * share;
            boss.bossController.TookDamage(1, showHitAnim: false);
            return boss.bossController.curPhase;
        }
        Assert.Equal([0, 1, 2, 2], [Hurt(0.8f), Hurt(0.2f), Hurt(0.2f), Hurt(0.1f)]);
    }

    [Fact]
    public void Blows_grow_with_rounds_and_moods()
    {
        var boss = Meet(E.Boss.GoblinKing);
        boss.damages = [new(boss.controller, 10)];
        (Game.LevelM.completionLoops, Game.ActiveGameMode!.enemyLevelGrowth) = (2, 1);
        (boss.activeState!.stateDamageMod, boss.damageBuff) = (1.5f, 0.2f);
        Assert.Equal(27, boss.GetDamageData(0).damage, 0.001f);
    }

    [Fact]
    public void Who_blocks_the_king_knocks_him_out()
    {
        var king = Meet(E.Boss.GoblinKing);
        king.SetState((int)BossGoblinKing.GoblingKingStates.Move1);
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
    public void A_taunt_that_is_punished_takes_all_its_strength_from_the_swamp_monster()
    {
        var boss = Meet(E.Boss.SwampMonster);
        boss.enemy.SetLife(1e5f);
        for (int i = 0; i < 9; i++) { boss.SetState(8); RunSeconds(2.5f); }
        Assert.Equal(4, boss.damageBuff);
        boss.SetState(8);
        RunSeconds(1.5f);
        boss.enemy.TakeDamage(200, DamageType.TrueDamage);
        RunFrames(3);
        Assert.Equal(0, boss.damageBuff);
        Assert.IsType<StateSwampMonster_Stunned>(boss.activeState);
    }
}
