namespace Tormalyn;

/// <summary>
/// A button that fires an ability and then has to cool down. It acts at once, and does nothing while it can't be used.
/// </summary>
public abstract class AbilityButton : ButtonOvi
{
    const float popTime = 0.1f, popAmount = 0.25f, flashAmount = 0.75f;

    static readonly Color unusable = new(0.35f, 0.35f, 0.35f);

    /// <summary>A press acts.</summary>
    public bool canUse;

    /// <summary>It has seen its cooldown end.</summary>
    public bool isActive;

    /// <summary>The cover shrinks as the cooldown runs. Mud and frost lie over it all.</summary>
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

    public void SetMudGoop(bool isOn) => spriteMudGoop.Object.SetActive(isOn);
    public void SetFrozen(bool isOn) => spriteFrozen.Object.SetActive(isOn);

    /// <summary>Seconds until it can be used again, now and right after a use.</summary>
    protected abstract float RemainingCooldown { get; }
    protected abstract float TotalCooldown { get; }

    /// <summary>
    /// Its cooldown has ended, or what it needs has changed: whether it can be used, and how that looks.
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

    /// <summary>What it holds has been put in.</summary>
    protected void OnContentChanged()
    {
        SetScaleEffect(popTime, popAmount);
        isActive = RemainingCooldown == 0;
    }

    protected void SetUsable(bool isUsable) =>
        (canUse, spriteCooldown.FillAmount, spriteIcon.Color) = (isUsable, isUsable ? 0 : 1, GetIconColor(isUsable));

    protected static Color GetIconColor(bool isUsable) => isUsable ? Color.White : unusable;

    /// <summary>The click of every button, from its own size on, whatever it was doing.</summary>
    public override void OnClick()
    {
        scaleDir = 0;
        Transform.LocalScale = startingScale;
        base.OnClick();
        if (canUse && HeroCanAct) Use();
    }

    protected abstract void Use();

    /// <summary>It goes dark until it is ready again.</summary>
    protected void OnUsed(E.SoundList sound)
    {
        canUse = isActive = false;
        spriteIcon.Color = unusable;
        SetScaleEffect(popTime, -popAmount);
        SetFadeEffect(popTime, flashAmount, spriteItemFlash);
        Game.SoundM.Play2DSound(sound);
        Game.UI.hud.CheckUseArrows();
    }
}
