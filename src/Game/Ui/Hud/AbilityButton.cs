namespace Tormalyn;

/// <summary>
/// A HUD button for an item, a spell or the pet, with a cooldown after each use. Acts immediately, without a click
/// animation, and ignores taps while the ability can't be used.
/// </summary>
public abstract class AbilityButton : ButtonOvi
{
    const float popTime = 0.1f;
    const float popAmount = 0.25f;
    const float flashAmount = 0.75f;

    static readonly Color unusable = new(0.35f, 0.35f, 0.35f);

    /// <summary>True if a tap uses the ability.</summary>
    public bool canUse;

    /// <summary>True if the cooldown has ended, and <see cref="canUse"/> has been updated since then.</summary>
    public bool isActive;

    /// <summary>
    /// The icon, and the sprites that cover it: a shadow that shrinks during the cooldown, a flash, mud and ice.
    /// </summary>
    public Picture spriteIcon, spriteCooldown, spriteItemFlash, spriteMudGoop, spriteFrozen;

    protected static PlayerManager Hero => Game.PlayerM;
    protected static PlayerDef CurPlayer => PlayerManager.CurPlayer;
    protected static bool HeroCanAct => Hero is { isAlive: true, isDying: false };

    protected override void OnCreate()
    {
        base.OnCreate();
        hasOver = false;
        spriteIcon = Get<Picture>("spriteIcon");
        spriteCooldown = Get<Picture>("spriteCooldown");
        spriteItemFlash = Get<Picture>("spriteFlash");
        spriteMudGoop = Get<Picture>("spriteMudGoop");
        spriteFrozen = Get<Picture>("spriteFrozen");
    }

    /// <summary>Shows or hides the mud that covers the icon while the hero is gooed.</summary>
    public void SetMudGoop(bool isOn) => spriteMudGoop.Object.SetActive(isOn);

    /// <summary>Shows or hides the ice that covers the icon while the hero is frozen.</summary>
    public void SetFrozen(bool isOn) => spriteFrozen.Object.SetActive(isOn);

    /// <summary>Seconds until the ability can be used again.</summary>
    protected abstract float RemainingCooldown { get; }

    /// <summary>Seconds that a full cooldown takes.</summary>
    protected abstract float TotalCooldown { get; }

    /// <summary>
    /// Called when the cooldown has ended or a requirement has changed. Updates <see cref="canUse"/> and the button's
    /// look.
    /// </summary>
    protected abstract void UpdateUsability();

    protected override void OnFrame()
    {
        base.OnFrame();
        float remaining = RemainingCooldown;
        if (remaining > 0)
        {
            isActive = false;
            spriteCooldown.FillAmount = remaining / TotalCooldown;
        }
        else if (!isActive)
        {
            isActive = true;
            UpdateUsability();
        }
    }

    /// <summary>Called after the button's item, spell or pet has changed.</summary>
    protected void OnContentChanged()
    {
        SetScaleEffect(popTime, popAmount);
        isActive = RemainingCooldown == 0;
    }

    protected void SetUsable(bool isUsable)
    {
        canUse = isUsable;
        spriteCooldown.FillAmount = isUsable ? 0 : 1;
        spriteIcon.Color = GetIconColor(isUsable);
    }

    protected static Color GetIconColor(bool isUsable) => isUsable ? Color.White : unusable;

    /// <summary>Handles a click. Resets the scale, so that the click animation starts from the normal size.</summary>
    public override void OnClick()
    {
        scaleDir = 0;
        Transform.LocalScale = startingScale;
        base.OnClick();
        if (canUse && HeroCanAct) Use();
    }

    protected abstract void Use();

    /// <summary>Called after the ability was used. Darkens the button until the cooldown has ended.</summary>
    protected void OnUsed(E.SoundList sound)
    {
        isActive = false;
        canUse = false;
        spriteIcon.Color = unusable;
        SetScaleEffect(popTime, -popAmount);
        SetFadeEffect(popTime, flashAmount, spriteItemFlash);
        Game.SoundM.Play2DSound(sound);
        Game.UI.hud.CheckUseArrows();
    }
}
