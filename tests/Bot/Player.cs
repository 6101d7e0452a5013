using Tormalyn;

namespace Tests.Bot;

/// <summary>
/// A bot that plays the game: it looks at the screen and presses keys. It has its own random numbers, so that it
/// doesn't change those of the game.
/// </summary>
sealed class Player(Skill skill, int seed)
{
    /// <summary>The distance at which the hero can hit an enemy.</summary>
    const float attackDistance = 1.1f;

    /// <summary>If the nearest enemy is farther away than this, there is time to charge an attack.</summary>
    const float minChargeDistance = 3;

    /// <summary>A charged attack is released when an enemy is nearer than this.</summary>
    const float releaseDistance = 1.5f;

    /// <summary>The fraction of the hero's mana that is saved for a boss.</summary>
    const float manaForBoss = 0.6f;

    const int framesBetweenTaps = 25;
    const int framesBetweenAbilities = 60;

    /// <summary>After this time without enemies, the player taps the screen, as an impatient person would.</summary>
    const int maxIdleFrames = 600;

    readonly Random random = new(seed);
    int frame;

    /// <summary>The frame in which the player reacts to a near enemy, or -1 if there is none.</summary>
    int reactionFrame = -1;
    int nextAttackFrame;

    /// <summary>
    /// The frame in which the attack key is released. It is -1 during a charged attack, which has no fixed end: the
    /// player releases the key when an enemy is near.
    /// </summary>
    int releaseFrame = -1;
    int blockFrame = -1;
    int nextAbilityFrame;
    int nextTapFrame;
    int tapCount;
    int lastEnemyFrame;
    bool wasAttackComing;
    bool isAttackKeyHeld;

    /// <summary>Call this before each frame.</summary>
    public void Play()
    {
        frame++;
        if (ScreenState.FindOpenPopup() is { } popup)
        {
            TapNextButton(popup);
            return;
        }

        bool canTap = frame % framesBetweenTaps == 0;
        bool isEnemyVisible = ScreenState.GetNearestEnemyDistance() < float.MaxValue;
        if (isEnemyVisible) lastEnemyFrame = frame;
        else if (frame - lastEnemyFrame > maxIdleFrames && canTap) Finger.TapAt(Finger.ScreenCenter);
        if (canTap && ScreenState.FindDungeonExitButton() is { } exitButton) Finger.TapAt(Finger.On(exitButton));

        if (!ScreenState.IsHeroAlive) return;
        Block();
        Attack();
        if (frame % 10 == 0) UseAbility();
    }

    int GetReactionTime() => skill.Reaction + random.Next(skill.Dawdles + 1);

    /// <summary>
    /// Taps the buttons of a popup one after the other, so that one of them closes it. Some popups have no buttons and
    /// close when they are tapped anywhere.
    /// </summary>
    void TapNextButton(SceneObject popup)
    {
        if (isAttackKeyHeld) HoldAttackKey(isHeld: false);
        if (frame < nextTapFrame) return;
        nextTapFrame = frame + framesBetweenTaps;

        var buttons = ScreenState.FindButtonPositions(popup);
        if (buttons.Count == 0)
        {
            Finger.TapAt(Finger.ScreenCenter);
            return;
        }
        Finger.TapAt(buttons[tapCount % buttons.Count]);
        tapCount++;
    }

    void Block()
    {
        bool isAttackComing = ScreenState.IsAttackComing();
        bool isNewAttack = isAttackComing && !wasAttackComing;
        wasAttackComing = isAttackComing;
        if (isNewAttack && random.NextSingle() < skill.Blocks) blockFrame = frame + GetReactionTime();

        if (frame != blockFrame) return;
        if (isAttackKeyHeld) HoldAttackKey(isHeld: false);
        Input.Press(Key.A);
        Input.Release(Key.A);
    }

    void Attack()
    {
        float distance = ScreenState.GetNearestEnemyDistance();
        if (distance > attackDistance) reactionFrame = -1;
        else if (reactionFrame < 0) reactionFrame = frame + GetReactionTime();

        if (isAttackKeyHeld)
        {
            if (ShouldReleaseAttack(distance)) HoldAttackKey(isHeld: false);
            return;
        }

        if (frame < nextAttackFrame) return;
        bool canAttack = reactionFrame >= 0 && frame >= reactionFrame;
        if (canAttack)
        {
            HoldAttackKey(isHeld: true);
            releaseFrame = frame + 2;
            nextAttackFrame = frame + skill.Rhythm + random.Next(skill.Dawdles / 2 + 1);
            return;
        }

        bool wantsToCharge = skill.Charges || skill.Casts && ScreenState.IsBossInLineOfFire();
        if (wantsToCharge && distance is > minChargeDistance and < float.MaxValue)
        {
            HoldAttackKey(isHeld: true);
            releaseFrame = -1;
        }
    }

    bool ShouldReleaseAttack(float distance)
    {
        bool isCharging = releaseFrame < 0;
        if (!isCharging) return frame >= releaseFrame;
        return distance < releaseDistance || ScreenState.IsBossInLineOfFire() && ScreenState.IsFullyCharged();
    }

    void HoldAttackKey(bool isHeld)
    {
        isAttackKeyHeld = isHeld;
        if (isHeld) Input.Press(Key.D);
        else Input.Release(Key.D);
    }

    /// <summary>Uses an item or a spell, if it makes sense now.</summary>
    void UseAbility()
    {
        if (frame < nextAbilityFrame) return;

        var hud = Game.UI.hud;
        foreach (var button in hud.buttonUseItems)
        {
            if (button is not { canUse: true, Object.IsActive: true, item: { } item }) continue;
            if (!ItemTactics.ShouldUse(item, skill)) continue;
            TapAbility(button);
            return;
        }

        if (!skill.Casts || !ShouldCast()) return;
        foreach (var button in hud.buttonUseSpells)
        {
            if (button is not { canUse: true, Object.IsActive: true }) continue;
            TapAbility(button);
            return;
        }
    }

    static bool ShouldCast()
    {
        if (ScreenState.IsBossInLineOfFire()) return true;
        if (ScreenState.GetNearestEnemyDistance() >= 4) return false;
        return !ScreenState.WillBossAppear() || Game.PlayerM.magic > manaForBoss * Game.GetAttrib(E.Attribs.MaxMana);
    }

    void TapAbility(ButtonOvi button)
    {
        nextAbilityFrame = frame + framesBetweenAbilities;
        Finger.TapAt(Finger.On(button.Object));
    }
}
