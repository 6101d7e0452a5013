namespace Tormalyn;

/// <summary>Health, mana, score, distance and collected currencies.</summary>
public partial class HUD
{
    /// <summary>Fraction of the hero's health below which a red heart warns the player.</summary>
    const float lowHealth = 0.2f;

    /// <summary>The currency of game modes in which the hero earns gold and epic coins.</summary>
    const int bothCurrencies = 2;

    const float popTime = 0.1f;
    const float popAmount = 0.25f;
    const float flashAmount = 0.85f;

    NumberLabel healthNumber, manaNumber, goldNumber, epicNumber, scoreNumber, distanceNumber;

    void CreateNumberLabels()
    {
        healthNumber = new(labelHP);
        manaNumber = new(labelMagic);
        goldNumber = new(labelGold);
        epicNumber = new(labelEpic);
        scoreNumber = new(labelScore);
        distanceNumber = new(labelDistance, " m");
    }

    public void UpdateDistance() => distanceNumber.Show(Hero.GetDistance());

    public void UpdateScore() => scoreNumber.Show(Hero.score);

    public void UpdateStamina()
    {
        healthNumber.Show((int)MathF.Ceiling(MathF.Max(Hero.stamina, 0)));

        float healthFraction = Hero.GetStaminaPercent();
        spriteStamina.FillAmount = healthFraction;
        spriteStaminaFlash.FillAmount = healthFraction;
        spriteHeart.Object.SetActive(spriteStamina.FillAmount <= lowHealth);
    }

    public void UpdateGold()
    {
        int? currency = Game.ActiveGameMode?.currency;
        if (currency is (int)E.Currency.Gold or bothCurrencies) goldNumber.Show(Hero.gold);
        if (currency is (int)E.Currency.Epic or bothCurrencies) epicNumber.Show(Hero.currencyEpicCoins);
    }

    public void UpdateMagic()
    {
        manaNumber.Show((int)Hero.magic);

        float manaFraction = Hero.magic / Game.GetAttrib(E.Attribs.MaxMana);
        spriteMagicFill.FillAmount = manaFraction;
        spriteMagicFillFlash.FillAmount = manaFraction;
        UpdateSpells();
    }

    /// <summary>
    /// Briefly enlarges the heart if the hero was healed. If he was hit, the heart shrinks and flashes.
    /// </summary>
    public void PopHeart(bool gainedHealth)
    {
        if (!Object.IsActive) return;

        staminaUIObject.SetScaleEffect(popTime, gainedHealth ? popAmount : -popAmount, spriteHeartBig.Transform);
        if (gainedHealth) return;

        staminaUIObject.SetFadeEffect(popTime, flashAmount, spriteHeartBigFlash);
        Flash(ref healthFlash, spriteStaminaFlash, 0.1f);
    }

    /// <summary>
    /// Briefly enlarges the mana icon. If <paramref name="scale"/> is negative, the hero has lost mana, so the icon
    /// shrinks and flashes.
    /// </summary>
    public void PopMana(float scale)
    {
        magicUIObject.SetScaleEffect(popTime, scale, spriteManaIcon.Transform);
        bool hasLostMana = scale < 0;
        if (!hasLostMana) return;

        magicUIObject.SetFadeEffect(popTime, flashAmount, spriteManaIconFlash);
        Flash(ref magicFlash, spriteMagicFillFlash, 0.04f);
    }

    public void PopGold(float scale) => goldUIObject.SetScaleEffect(popTime, scale);

    public void PopEpic(float scale) => epicUIObject.SetScaleEffect(popTime, scale);

    /// <summary>Does nothing, because every currency has its own counter and icon.</summary>
    public void SetCurrencyIcon() { }

    /// <summary>Does nothing, because combos are shown as texts.</summary>
    public void UpdateCombo() { }

    /// <summary>A label for a number. The text is only created again if the number changes.</summary>
    struct NumberLabel(Label label, string unit = "")
    {
        int? shownValue;

        public void Show(int value)
        {
            if (shownValue == value) return;

            shownValue = value;
            label.Text = Invariant.FormatWithCommas(value) + unit;
        }
    }
}
