namespace Tormalyn;

/// <summary>
/// The chosen spell: what it does, what it costs to cast and to learn, and the places for those that the hero takes
/// along.
/// </summary>
public sealed class CmpShopSpellInfo : LearnableInfo
{
    const int places = 3;

    public Label labelManaCost;
    public readonly Picture[] spriteEquippedSpells = new Picture[places];
    public readonly ButtonEquipSpell[] buttonEquipSpells = new ButtonEquipSpell[places];
    public ButtonBuySpell buttonBuy;
    public PopupSpells popup;

    protected override void OnCreate()
    {
        base.OnCreate();
        labelManaCost = Get<Label>("containerManaCost/labelManaCost");
        buttonBuy = Get<ButtonBuySpell>("buttonBuy");
        labelButton = buttonBuy.Get<Label>("labelCost");
        for (int i = 0; i < places; i++)
        {
            var place = GetChild("containerEquippedSpells/buttonSpell" + i);
            spriteEquippedSpells[i] = place.Get<Picture>()!;
            buttonEquipSpells[i] = place.Get<ButtonEquipSpell>()!;
            place.GetChild("spriteLock").SetActive(false);
        }
    }

    public void SetContents(SpellDef spell, PopupSpells popup)
    {
        this.popup = popup;
        var hero = PlayerManager.CurPlayer;
        int level = spell.GetLevel(), most = spell.GetMaxLevel();
        bool isSecret = PopupSpells.NeedsSpecialUnlock(spell), goesOn = level > 0 && level < most;

        spriteIcon.SpriteName = CmpShopSpellIcon.GetSpriteName(spell);
        labelName.Text = spell.name;
        labelName.Color = ShopStyle.GetNameColor(spell.costType);
        labelDesc.Text = isSecret ? Game.Data.specialUnlocks.data[spell.specialUnlockID].unlockDesc : spell.desc;
        labelDesc.Color = LearnableIcon.GetTextColor(isSecret);
        labelNext.Text = spell.nextText;
        labelLevel.Color = LearnableIcon.GetTextColor(level <= 0);
        labelLevel.Text = level >= most ? "[4CFF4C]Maxed" : level > 0 ? $"lv. {level}/{most}"
            : hero.level < spell.reqLevel ? $"Req Lv. {spell.reqLevel}" : "Not Learned";
        labelManaCost.Text = Invariant.Format(spell.magicCost);
        labelManaCost.Color = LearnableIcon.GetTextColor(Game.GetAttrib(E.Attribs.MaxMana) < spell.magicCost);
        labelNext.Object.SetActive(goesOn);
        labelNextTitle.Object.SetActive(goesOn);

        buttonBuy.SetContents(spell, popup);
        for (int i = 0; i < places; i++) buttonEquipSpells[i].SetContents(hero.curSpells[i], popup);
    }
}

/// <summary>Buys the next level of the chosen spell.</summary>
public sealed class ButtonBuySpell : ButtonOvi
{
    public SpellDef spell;
    public Label labelButton;
    public Picture spriteGoldIcon;
    public PopupSpells popup;

    /// <summary>It glows as long as there is money for it.</summary>
    SceneObject glow;

    bool IsEpic => spell.costType == CostType.Epic;
    bool CanPay => Game.PlayerM.GetHasEnoughCurrency(spell.GetCost(), spell.costType);

    /// <summary>Whether there is anything to buy for a hero like this.</summary>
    public bool IsAvailable => !spell.GetIsMaxed() && PlayerManager.CurPlayer.level >= spell.reqLevel && !PopupSpells.NeedsSpecialUnlock(spell);

    protected override void OnCreate()
    {
        base.OnCreate();
        labelButton = Get<Label>("labelCost");
        spriteGoldIcon = Get<Picture>("spriteGoldIcon");
        glow = GetChild("spriteFlash");
    }

    public void SetContents(SpellDef spell, PopupSpells popup)
    {
        this.spell = spell;
        this.popup = popup;
        bool isMaxed = spell.GetIsMaxed();
        Get<Label>("label").Text = spell.GetIsOwned() ? "UPGRADE" : "LEARN";
        labelButton.Text = isMaxed ? "Maxed" : Invariant.FormatWithCommas(spell.GetCost());
        labelButton.Color = LearnableIcon.GetTextColor(!isMaxed && !CanPay);
        glow.SetActive(!isMaxed && CanPay);
        spriteGoldIcon.SpriteName = ShopStyle.GetCurrencyIcon(spell.costType);
        Object.SetActive(IsAvailable);
    }

    public override void OnClick()
    {
        BulgeCallback = Buy;
        base.OnClick();
    }

    public void Buy()
    {
        if (!IsAvailable) return;
        if (!CanPay)
        {
            Game.UI.ShowNotEnoughCurrencyPopup(gold: !IsEpic);
            return;
        }
        ServerManager.ReportMetricV2(IsEpic ? "BoughtSpellEpic" : "BoughtSpellGold");
        ServerManager.ReportMetricV2("BoughtSpellId_" + spell.id);
        Game.SpellM.AcquiredSpell(spell, deductGold: true);
        SaveDataManager.SavePlayerData();
        Game.SoundM.Play2DSound(spell.GetIsMaxed() ? E.SoundList.UIAchievementComplete : E.SoundList.UIPurchase);
        popup.UpdateSpellInformation(spell);
        popup.gridIcons[popup.selectedID].Flash();
    }
}

/// <summary>A place for a spell that the hero takes along.</summary>
public sealed class ButtonEquipSpell : ButtonOvi
{
    public int index;

    /// <summary>The spell in it, or -1.</summary>
    public int contents = -1;
    public Picture buttonSprite, spriteSelect, spriteRemove;
    public PopupSpells? popup;

    protected override void OnCreate()
    {
        base.OnCreate();
        buttonSprite = Get<Picture>()!;
        spriteSelect = Get<Picture>("spriteSelect");
        spriteRemove = Get<Picture>("spriteRemove");
    }

    public void SetContents(int id, PopupSpells popup)
    {
        contents = id;
        this.popup = popup;
        bool isFree = id == -1 && index < Game.GetAttrib(E.Attribs.SpellSlots);
        spriteSelect.Object.SetActive(isFree);
        ignoreGraphicSwap = !isFree;
        SetButtonSprite(id == -1 ? "icon_add" : "spellIcon_" + id);
        spriteRemove.Object.SetActive(id != -1 && id == popup.selectedSpell.id);
    }

    public override void OnClick()
    {
        BulgeCallback = Use;
        base.OnClick();
    }

    void Use()
    {
        if (popup is not { selectedSpell: { id: >= 0 } spell }) return;
        int place = Game.SpellM.IsSpellEquipped(spell.id);
        if (place == index)
        {
            Game.SpellM.UnEquipSpell(index);
            SetContents(-1, popup);
        }
        else if (place == -1 && spell.GetLevel() > 0)
        {
            Game.SpellM.EquipSpell(spell, index);
            SetContents(spell.id, popup);
            Game.SoundM.Play2DSound(E.SoundList.UIEquip);
        }
        else if (place == -1)
        {
            if (popup.cmpShopSpellInfo.buttonBuy.IsAvailable)
                Game.PopupM.CreateConfirmation(["Confirm", "This spell isn't learned yet. Would you like to buy it?"],
                    callBackYes: popup.Buy);
        }
        // He asks for the one in here.
        else if (contents != -1 && Game.SpellM.OwnsSpell(contents)) popup.SetSelectedIcon(contents);
        popup.SetEquippedIcons();
    }
}
