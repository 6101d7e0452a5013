namespace Tormalyn;

/// <summary>Health, mana, score, distance and collected currencies.</summary>
public partial class HUD
{
    /// <summary>Fraction of the hero's health below which a red heart warns the player.</summary>
    const float lowHealth = 0.2f;
    const float popTime = 0.1f;
    const float popAmount = 0.25f;
    const float flashAmount = 0.85f;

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

    /// <summary>
    /// Enlarges the heart for a moment if the hero was healed. If he was hit, the heart shrinks and flashes.
    /// </summary>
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

    /// <summary>Both do nothing: every currency has its own counter and icon, and combos are shown as texts.</summary>
    public void SetCurrencyIcon() { }
    public void UpdateCombo() { }

    /// <summary>A label for a number. The text is only created again if the number changes.</summary>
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
