using Tormalyn;

namespace Tests.Hero;

public class AttackAndBlockTests : HeroStage
{
    [Fact]
    public void One_press_is_one_blow_and_comes_at_once()
    {
        Input.Press(Key.D);
        Frames(1);
        Assert.True(Hands.isAttacking);
        Seconds(0.7f);
        Assert.Equal(1, Hands.attackSeed);
        Assert.False(Hands.isAttacking);
    }

    [Fact]
    public void A_press_that_comes_too_early_is_answered_when_the_arm_is_free()
    {
        Hold(Key.D, 0.05f);
        Seconds(0.15f);
        Input.Press(Key.D);
        Seconds(0.6f);
        Assert.Equal(2, Hands.attackSeed);
    }

    [Theory]
    //          key    stunned blocks
    [InlineData(true,  false,  true)]
    [InlineData(false, false,  true)]
    [InlineData(true,  true,   false)]
    public void A_quick_tap_on_the_shield_counts_after_a_blow_but_not_after_a_stun(bool isKey, bool isStunned, bool blocks)
    {
        Input.MovePointer(new(Camera.ScreenWidth * 0.1f, Camera.ScreenHeight * 0.6f));
        Hold(Key.D, 0.05f);
        if (isStunned) Vell.StunPlayer(0.2f);
        if (isKey) Input.Press(Key.A);
        else Input.PressPointer();
        Seconds(0.08f);
        Input.Release(Key.A);
        Input.ReleasePointer();
        Frames(2);
        Assert.False(Hands.isBlocking);
        Seconds(0.2f);
        Assert.Equal(blocks, Hands.isBlocking);
    }

    [Theory]
    [InlineData(0.9f, true, false)]
    [InlineData(0.1f, false, true)]
    public void The_finger_strikes_on_the_right_and_blocks_on_the_left(float across, bool strikes, bool blocks)
    {
        Input.MovePointer(new(Camera.ScreenWidth * across, Camera.ScreenHeight * 0.6f));
        Input.PressPointer();
        Frames(1);
        Assert.Equal((strikes, blocks), (Hands.isAttacking, Hands.isBlocking));
    }

    /// Held in seconds, and the share of the full damage that comes of it.
    [Theory]
    [InlineData(0.6f, 0)]
    [InlineData(1.5f, 0.25f)]
    [InlineData(2.2f, 1)]
    public void A_long_hold_becomes_a_wave(float seconds, float share)
    {
        Set(E.Attribs.ChargeTime, 1.5f);
        Set(E.Attribs.ChargeDamage, 100);
        Hold(Key.D, seconds);
        Frames(2);
        var wave = Game.EffectsParent.GetBelow<ChargeAttack>();
        Assert.Equal(100 * share, wave?.damage ?? 0);
        Assert.Equal(1, Hands.attackSeed);
    }

    [Fact]
    public void The_blade_reaches_who_stands_before_him()
    {
        var goblin = Meet((int)E.Enemies.Goblin, 1);
        goblin.SetLife(1000);
        Set(E.Attribs.Damage, 100);
        Hold(Key.D, 0.3f);
        Assert.InRange(goblin.hp, 500, 915);
    }

    [Fact]
    public void Five_taps_on_the_hero_break_the_ice()
    {
        Input.Press(Key.D);
        Seconds(1);
        Assert.True(Hands.isCharging);
        Hands.IsFrozen = true;
        Hands.IsFrozen = true;
        Assert.False(Hands.isCharging);
        Input.Release(Key.D);
        for (int i = 0; i < 4; i++) Tap(Game.PlayerPos + new Vector3(0, -0.4f, 0));
        Tap(Game.PlayerPos + new Vector3(2, 2, 0));
        Assert.True(Hands.IsFrozen);
        Assert.False(Hands.isAttacking);
        Tap(Game.PlayerPos + new Vector3(0, -0.4f, 0));
        Seconds(0.7f);
        Assert.False(Hands.IsFrozen);
        Assert.True(Vell.useRelativeSpeed);
    }

    [Theory]
    //          x      y      touches
    [InlineData(0,     1.2f,  true)]
    [InlineData(1.2f,  0,     true)]
    [InlineData(0,     -1.4f, false)]
    [InlineData(-1.4f, 0,     false)]
    public void A_box_touches_the_hero_where_it_lies(float x, float y, bool touches) =>
        Assert.Equal(touches, Hands.Intersects(new Bounds(new Vector3(x, y, 0), new Vector3(0.5f))));

    [Fact]
    public void Who_was_hidden_comes_back_with_free_hands()
    {
        Hands.IsFrozen = true;
        Hold(Key.A, 0.1f);
        Vell.SetPlayerVisible(false);
        Frames(2);
        Vell.SetPlayerVisible(true);
        Frames(2);
        Assert.True(Vell.useRelativeSpeed);
        Hold(Key.A, 0.1f);
        Assert.True(Hands.isBlocking);
    }

    [Fact]
    public void Running_and_striking_leaves_no_rubbish()
    {
        void Play()
        {
            for (int i = 0; i < 10; i++)
            {
                Input.Press(Key.D);
                Frames(20);
                Input.Release(Key.D);
                Frames(20);
            }
        }
        Play();
        Assert.InRange(MemoryOf(Play), 0, 400 * 60);
    }

    [Theory]
    [InlineData(E.Attribs.AutoSmashChance, 0.8f)]
    [InlineData(E.Attribs.AutoAttackPoison, 3)]
    [InlineData(E.Attribs.AutoSnowball, 3)]
    [InlineData(E.Attribs.NinjaStar, 3)]
    public void What_gear_adds_to_a_blow_hurts_by_itself(E.Attribs gift, float ahead)
    {
        var foe = Meet((int)E.Enemies.Ogre, ahead);
        float before = foe.hp;
        Set(gift, 100);
        Hands.CheckAttackProcs();
        WaitFor(() => foe.hp < before, mostSeconds: 2);
    }
}
