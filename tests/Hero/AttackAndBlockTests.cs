/*
 * Plays the hero through simulated keys and pointer presses and reads the resulting state from the
 * controller. D attacks and A blocks, while a pointer press does one or the other depending on the
 * side of the screen. Controller.attackSeed serves as a count of the attacks started, so a test
 * can tell one attack from two after both are over. Input only takes effect when frames run, so a
 * press is followed by RunFrames or RunSeconds before anything is checked.
 */
#pragma warning disable format // Keep the columns of the tables.
using Tormalyn;

namespace Tests.Hero;

public class AttackAndBlockTests : HeroTestBase
{
    /// <summary>
    /// Looked up on each use, so it belongs to the hero of the current test.
    /// </summary>
    static Animator Body => Controller.Get<Animator>("playerAnimCont");

    [Fact]
    public void One_press_triggers_one_immediate_attack()
    {
        Input.Press(Key.D);
        RunFrames(1);
        Assert.True(Controller.isAttacking);
        // The key is never released here. Holding it for this long must not start a second attack.
        RunSeconds(0.7f);
        Assert.Equal(1, Controller.attackSeed);
        Assert.False(Controller.isAttacking);
    }

    [Fact]
    public void Attack_pressed_during_an_attack_starts_after_it()
    {
        HoldKey(Key.D, 0.05f);
        RunSeconds(0.15f);
        // Comes about 0.2 seconds after the first press, while that attack is still running. The
        // press has to be remembered, since the key is not pressed again.
        Input.Press(Key.D);
        RunSeconds(0.6f);
        Assert.Equal(2, Controller.attackSeed);
    }

    [Theory]
    //          action                    key or mouse, stunned, blocks afterwards
    [InlineData(PlayerState.AttackSlash,  true,  false,  true)]
    [InlineData(PlayerState.AttackSlash,  false, false,  true)]
    [InlineData(PlayerState.AttackSlash,  true,  true,   false)]
    [InlineData(PlayerState.UseItem,      true,  false,  true)]
    [InlineData(PlayerState.UseItem,      true,  true,   false)]
    [InlineData(PlayerState.UseSpell,     false, false,  true)]
    public void Block_tapped_during_an_action_starts_once_the_action_ends_unless_hero_is_stunned(
        PlayerState action, bool usesKey, bool isStunned, bool blocksAfterwards)
    {
        // Puts the pointer on the left side, where a press means block. Only the rows without a
        // key depend on it.
        Input.MovePointer(new(Camera.ScreenWidth * 0.1f, Camera.ScreenHeight * 0.6f));
        if (action == PlayerState.UseItem) Controller.AnimItem();
        else if (action == PlayerState.UseSpell) Controller.AnimSpell();
        else HoldKey(Key.D, 0.05f);
        RunFrames(1);
        if (isStunned) Vell.StunPlayer(0.2f);

        if (usesKey) Input.Press(Key.A);
        else Input.PressPointer();
        RunSeconds(0.08f);
        // Both inputs are released before the action ends, so a later block can only come from the
        // remembered tap.
        Input.Release(Key.A);
        Input.ReleasePointer();
        RunFrames(2);
        Assert.False(Controller.isBlocking);

        // The stun of 0.2 seconds is over by the next check, as at least 0.08 + 0.2 seconds have
        // passed. A hero who still does not block has therefore dropped the tap and is not merely
        // waiting.
        RunSeconds(0.2f);
        Assert.Equal(blocksAfterwards, Controller.isBlocking);
    }

    [Theory]
    //          x (1 is the right edge), attacks, blocks
    [InlineData(0.9f,                    true,    false)]
    [InlineData(0.1f,                    false,   true)]
    public void Pressing_the_right_side_attacks_and_the_left_side_blocks(float x, bool attacks, bool blocks)
    {
        Input.MovePointer(new(Camera.ScreenWidth * x, Camera.ScreenHeight * 0.6f));
        Input.PressPointer();
        RunFrames(1);
        Assert.Equal((attacks, blocks), (Controller.isAttacking, Controller.isBlocking));
    }

    [Fact]
    public void Legs_of_hero_move_while_he_blocks()
    {
        HoldKey(Key.A, 0.1f);
        // Collects the animation progress of each frame. Fifteen different values mean that the
        // animation moved in every frame, while a frozen one would leave a single value.
        var strides = new HashSet<float>();
        for (int i = 0; i < 15; i++)
        {
            RunFrames(1);
            Assert.Equal(PlayerState.Blocking, Controller.CurrentState);
            strides.Add(Body.Progress);
        }
        Assert.Equal(15, strides.Count);
    }

    [Theory]
    [InlineData(Key.A)]
    [InlineData(Key.D)]
    public void Hero_who_is_stopped_during_a_block_or_attack_does_not_keep_that_pose(Key key)
    {
        HoldKey(key, 0.1f);
        Controller.StopMoving();
        RunSeconds(0.7f);
        Assert.Equal(AnimatorCashe.anim_default, Body.State);
        // A pose can also leave the sprite mirrored, which the animation state alone would not
        // show.
        Assert.False(Body.Get<SpriteRenderer>()!.FlipX);
    }

    /// <summary>
    /// Holding for exactly the ChargeTime of 1.5 seconds gives only a quarter, 100 * 0.25 = 25.
    /// Full damage takes longer.
    /// </summary>
    [Theory]
    //          seconds held, fraction of the full damage
    [InlineData(0.6f,         0)]
    [InlineData(1.5f,         0.25f)]
    [InlineData(2.2f,         1)]
    public void Charged_attack_deals_more_damage_the_longer_the_key_was_held(float seconds, float damageFraction)
    {
        SetAttrib(E.Attribs.ChargeTime, 1.5f);
        SetAttrib(E.Attribs.ChargeDamage, 100);
        HoldKey(Key.D, seconds);
        RunFrames(2);
        var wave = Game.EffectsParent.GetBelow<ChargeAttack>();
        // Without a charge there is no wave, and that counts as 0 damage.
        Assert.Equal(100 * damageFraction, wave?.damage ?? 0);
        Assert.Equal(1, Controller.attackSeed);
    }

    [Fact]
    public void Sword_hits_an_enemy_in_front_of_hero()
    {
        var goblin = SpawnEnemy((int)E.Enemies.Goblin, 1);
        goblin.SetLife(1000);
        SetAttrib(E.Attribs.Damage, 100);
        HoldKey(Key.D, 0.3f);
        // The goblin starts with 1000, so the sword may take 85 to 500 health.
        Assert.InRange(goblin.hp, 500, 915);
    }

    [Fact]
    public void Five_taps_on_frozen_hero_break_the_ice()
    {
        Input.Press(Key.D);
        RunSeconds(1);
        Assert.True(Controller.isCharging);
        Controller.IsFrozen = true;
        // Freezes the hero a second time on purpose. If this stored the frozen state as the normal
        // one, thawing could not restore useRelativeSpeed, which is checked at the end.
        Controller.IsFrozen = true;
        Assert.False(Controller.isCharging);
        Input.Release(Key.D);

        for (int i = 0; i < 4; i++) TapAt(Game.PlayerPos + new Vector3(0, -0.4f, 0));
        // This tap lands beside the hero and must not count. Only four of the five taps so far
        // were on him, so the ice has to hold.
        TapAt(Game.PlayerPos + new Vector3(2, 2, 0));
        Assert.True(Controller.IsFrozen);
        Assert.False(Controller.isAttacking);
        Assert.Equal(0, Controller.curSpeed);

        TapAt(Game.PlayerPos + new Vector3(0, -0.4f, 0));
        RunSeconds(0.7f);
        Assert.False(Controller.IsFrozen);
        Assert.True(Vell.useRelativeSpeed);
    }

    /// <summary>
    /// Each row tests another side. Boxes at a distance of 1.2 above and to the right must touch,
    /// and those at 1.4 below and to the left must not.
    /// </summary>
    [Theory]
    //          x      y      touches
    [InlineData(0,     1.2f,  true)]
    [InlineData(1.2f,  0,     true)]
    [InlineData(0,     -1.4f, false)]
    [InlineData(-1.4f, 0,     false)]
    public void Hero_hitbox_detects_overlapping_boxes(float x, float y, bool touches) =>
        Assert.Equal(touches, Controller.Intersects(new Bounds(new Vector3(x, y, 0), new Vector3(0.5f))));

    [Fact]
    public void Hero_can_block_after_being_hidden_while_frozen()
    {
        Controller.IsFrozen = true;
        HoldKey(Key.A, 0.1f);
        // Hiding the hero has to end the freeze as well. Otherwise he would come back with the
        // speed setting and blocked input of a frozen hero.
        Vell.SetPlayerVisible(false);
        RunFrames(2);
        Vell.SetPlayerVisible(true);
        RunFrames(2);
        Assert.True(Vell.useRelativeSpeed);
        HoldKey(Key.A, 0.1f);
        Assert.True(Controller.isBlocking);
    }

    [Fact]
    public void Running_and_attacking_allocates_almost_no_memory()
    {
        // The first attacks may create objects that later ones use again.
        AttackTenTimes();
        // Ten attacks of 40 frames make 400 frames, so the limit allows 60 bytes per frame on
        // average.
        Assert.InRange(MeasureAllocatedBytes(AttackTenTimes), 0, 400 * 60);

        static void AttackTenTimes()
        {
            for (int i = 0; i < 10; i++)
            {
                Input.Press(Key.D);
                RunFrames(20);
                Input.Release(Key.D);
                RunFrames(20);
            }
        }
    }

    [Theory]
    //          attribute                   distance to the enemy
    [InlineData(E.Attribs.AutoSmashChance,  0.8f)]
    [InlineData(E.Attribs.AutoAttackPoison, 3)]
    [InlineData(E.Attribs.AutoSnowball,     3)]
    [InlineData(E.Attribs.NinjaStar,        3)]
    public void Attack_can_trigger_a_gear_effect_that_damages_an_enemy(E.Attribs chanceAttrib, float distance)
    {
        var enemy = SpawnEnemy((int)E.Enemies.Ogre, distance);
        float healthBefore = enemy.hp;
        SetAttrib(chanceAttrib, 100);
        // Called directly, without a sword attack, so the damage can only come from the gear
        // effect. The chance of 100 takes luck out of the test.
        Controller.CheckAttackProcs();
        WaitFor(() => enemy.hp < healthBefore, timeoutSeconds: 2);
    }
}
