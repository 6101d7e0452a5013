namespace Tormalyn;

/// <summary>How the hero is, what he has found and how far he has come.</summary>
public partial class HUD
{
    /// <summary>The red heart warns from this share of his health down.</summary>
    const float lowHealth = 0.2f;
    const float popTime = 0.1f, popAmount = 0.25f, flashAmount = 0.85f;

    Figure health, magicFigure, goldFigure, epicFigure, scoreFigure, distanceFigure;

    void MakeFigures()
    {
        health = new(labelHP);
        magicFigure = new(labelMagic);
        goldFigure = new(labelGold);
        epicFigure = new(labelEpic);
        scoreFigure = new(labelScore);
        distanceFigure = new(labelDistance, " m");
    }

    public void UpdateDistance() => distanceFigure.Show(Hero.GetDistance());

    public void UpdateScore() => scoreFigure.Show(Hero.score);

    public void UpdateStamina()
    {
        health.Show((int)MathF.Ceiling(MathF.Max(Hero.stamina, 0)));
        spriteStamina.FillAmount = spriteStaminaFlash.FillAmount = Hero.GetStaminaPercent();
        spriteHeart.Object.SetActive(spriteStamina.FillAmount <= lowHealth);
    }

    public void UpdateGold()
    {
        int? currency = Game.ActiveGameMode?.currency;
        if (currency is 0 or 2) goldFigure.Show(Hero.gold);
        if (currency is 1 or 2) epicFigure.Show(Hero.currencyEpicCoins);
    }

    public void UpdateMagic()
    {
        magicFigure.Show((int)Hero.magic);
        spriteMagicFill.FillAmount = spriteMagicFillFlash.FillAmount = Hero.magic / Game.GetAttrib(E.Attribs.MaxMana);
        UpdateSpells();
    }

    /// <summary>The heart swells with new health, and shrinks and lights up under a hit.</summary>
    public void PopHeart(bool gainedHealth)
    {
        if (!Object.IsActive) return;
        staminaUIObject.SetScaleEffect(popTime, gainedHealth ? popAmount : -popAmount, spriteHeartBig.Transform);
        if (gainedHealth) return;
        staminaUIObject.SetFadeEffect(popTime, flashAmount, spriteHeartBigFlash);
        Flash(ref healthFlash, spriteStaminaFlash, 0.1f);
    }

    public void PopMana(float scale)
    {
        magicUIObject.SetScaleEffect(popTime, scale, spriteManaIcon.Transform);
        if (scale >= 0) return;
        magicUIObject.SetFadeEffect(popTime, flashAmount, spriteManaIconFlash);
        Flash(ref magicFlash, spriteMagicFillFlash, 0.04f);
    }

    public void PopGold(float scale) => goldUIObject.SetScaleEffect(popTime, scale);

    public void PopEpic(float scale) => epicUIObject.SetScaleEffect(popTime, scale);

    /// <summary>
    /// Each currency has a counter with its own icon, and a combo is told in words: nothing is left to do.
    /// </summary>
    public void SetCurrencyIcon() { }
    public void UpdateCombo() { }

    /// <summary>A number on the screen. It becomes a text only when it has changed.</summary>
    struct Figure(Label label, string unit = "")
    {
        int? shown;

        public void Show(int value)
        {
            if (shown == value) return;
            shown = value;
            label.Text = Invariant.FormatWithCommas(value) + unit;
        }
    }
}
