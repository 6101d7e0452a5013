/*
 * Shows one spell in the spell popup and lets the hero learn, upgrade, equip or remove it.
 * SetContents on the panel is the entry point: it fills the texts, then passes the spell to the
 * buy button and each equipped spell id to its slot button. A click sets BulgeCallback and hands
 * over to the base class; the callback then changes the hero's spells through Game.SpellM and asks
 * the popup to refresh. The slot buttons read the popup's selectedSpell only when they are
 * clicked, so they act on the current selection.
 */
namespace Tormalyn;

/// <summary>Describes the selected spell and shows the hero's spell slots.</summary>
public sealed class CmpShopSpellInfo : LearnableInfo
{
    const int slotCount = 3;

    public Label labelManaCost;
    /// <summary>
    /// Shares its index with buttonEquipSpells and hero.curSpells: entry 0 is the slot under the
    /// child named buttonSpell0.
    /// </summary>
    public readonly Picture[] spriteEquippedSpells = new Picture[slotCount];
    public readonly ButtonEquipSpell[] buttonEquipSpells = new ButtonEquipSpell[slotCount];
    public ButtonBuySpell buttonBuy;
    public PopupSpells popup;

    protected override void OnCreate()
    {
        base.OnCreate();
        labelManaCost = Get<Label>("containerManaCost/labelManaCost");
        buttonBuy = Get<ButtonBuySpell>("buttonBuy");
        // The label sits on the buy button, so buttonBuy has to be found first.
        labelButton = buttonBuy.Get<Label>("labelCost");
        for (int i = 0; i < slotCount; i++)
        {
            var slot = GetChild("containerEquippedSpells/buttonSpell" + i);
            spriteEquippedSpells[i] = slot.Get<Picture>()!;
            buttonEquipSpells[i] = slot.Get<ButtonEquipSpell>()!;
            slot.GetChild("spriteLock").SetActive(false);
        }
    }

    public void SetContents(SpellDef spell, PopupSpells popup)
    {
        this.popup = popup;
        var hero = PlayerManager.CurPlayer;
        int level = spell.GetLevel();
        bool isSecret = PopupSpells.NeedsSpecialUnlock(spell);

        spriteIcon.SpriteName = CmpShopSpellIcon.GetSpriteName(spell);
        labelName.Text = spell.name;
        labelName.Color = ShopStyle.GetNameColor(spell.costType);
        // The unlock table is read only for a spell that still needs its special unlock; the text
        // then tells how to get it instead of what it does.
        labelDesc.Text = isSecret ? Game.Data.specialUnlocks.data[spell.specialUnlockID].unlockDesc : spell.desc;
        labelDesc.Color = LearnableIcon.GetTextColor(isUnavailable: isSecret);
        labelLevel.Color = LearnableIcon.GetTextColor(isUnavailable: level <= 0);
        labelLevel.Text = GetLevelText(spell);
        labelManaCost.Text = Invariant.Format(spell.magicCost);
        // Compares with maximum mana, not current mana: a cost of 30 turns red at a maximum of 25,
        // but stays white at exactly 30.
        bool hasTooLittleMana = Game.GetAttrib(E.Attribs.MaxMana) < spell.magicCost;
        labelManaCost.Color = LearnableIcon.GetTextColor(isUnavailable: hasTooLittleMana);

        // With a maximum of 5, levels 1 to 4 show the preview of the next level; an unlearned
        // spell (0) and a maxed one (5) hide it.
        bool canUpgrade = level > 0 && level < spell.GetMaxLevel();
        labelNext.Text = spell.nextText;
        labelNext.Object.SetActive(canUpgrade);
        labelNextTitle.Object.SetActive(canUpgrade);

        buttonBuy.SetContents(spell, popup);
        for (int i = 0; i < slotCount; i++) buttonEquipSpells[i].SetContents(hero.curSpells[i], popup);
    }

    /// <summary>
    /// Tests the maximum first, so that a finished spell never shows as a fraction. Level 2 of 5
    /// gives "lv. 2/5"; at level 0, a level 3 hero sees "Req Lv. 6" if the spell requires 6, and
    /// "Not Learned" once the requirement is met.
    /// </summary>
    static string GetLevelText(SpellDef spell)
    {
        int level = spell.GetLevel();
        int maxLevel = spell.GetMaxLevel();
        if (level >= maxLevel) return "[4CFF4C]Maxed";
        if (level > 0) return $"lv. {level}/{maxLevel}";

        bool isHeroLevelTooLow = PlayerManager.CurPlayer.level < spell.reqLevel;
        return isHeroLevelTooLow ? $"Req Lv. {spell.reqLevel}" : "Not Learned";
    }
}

/// <summary>Buys the next level of the selected spell.</summary>
public sealed class ButtonBuySpell : ButtonOvi
{
    public SpellDef spell;
    public Label labelButton;
    public Picture spriteGoldIcon;
    public PopupSpells popup;

    /// <summary>Makes the button glow if the hero can afford the next level.</summary>
    SceneObject glow;

    bool IsEpic => spell.costType == CostType.Epic;
    /// <summary>
    /// Computed anew on each read, so Buy checks the balance at the moment of purchase and not the
    /// one from the last SetContents.
    /// </summary>
    bool CanAfford => Game.PlayerM.GetHasEnoughCurrency(spell.GetCost(), spell.costType);

    /// <summary>True if the spell has another level and the hero meets the requirements for it.</summary>
    public bool IsAvailable =>
        !spell.GetIsMaxed()
        && PlayerManager.CurPlayer.level >= spell.reqLevel
        && !PopupSpells.NeedsSpecialUnlock(spell);

    protected override void OnCreate()
    {
        base.OnCreate();
        labelButton = Get<Label>("labelCost");
        spriteGoldIcon = Get<Picture>("spriteGoldIcon");
        glow = GetChild("spriteFlash");
    }

    public void SetContents(SpellDef spell, PopupSpells popup)
    {
        // Stored before anything else, since CanAfford and IsAvailable read this field and would
        // otherwise judge the previous spell.
        this.spell = spell;
        this.popup = popup;
        bool isMaxed = spell.GetIsMaxed();
        Get<Label>("label").Text = spell.GetIsOwned() ? "UPGRADE" : "LEARN";
        labelButton.Text = isMaxed ? "Maxed" : Invariant.FormatWithCommas(spell.GetCost());
        labelButton.Color = LearnableIcon.GetTextColor(isUnavailable: !isMaxed && !CanAfford);
        glow.SetActive(!isMaxed && CanAfford);
        spriteGoldIcon.SpriteName = ShopStyle.GetCurrencyIcon(spell.costType);
        // Too little currency doesn't hide the button: it stays clickable with a red price, and
        // Buy then explains what is lacking.
        Object.SetActive(IsAvailable);
    }

    public override void OnClick()
    {
        // Has to be set before the base class handles the click, which is what leads to the
        // callback.
        BulgeCallback = Buy;
        base.OnClick();
    }

    public void Buy()
    {
        if (!IsAvailable) return;

        if (!CanAfford)
        {
            Game.UI.ShowNotEnoughCurrencyPopup(gold: !IsEpic);
            return;
        }

        ServerManager.ReportMetricV2(IsEpic ? "BoughtSpellEpic" : "BoughtSpellGold");
        ServerManager.ReportMetricV2("BoughtSpellId_" + spell.id);
        // Raises the level and takes the payment, so it must come before the save, which would
        // otherwise miss the purchase.
        Game.SpellM.AcquiredSpell(spell, deductGold: true);
        SaveDataManager.SavePlayerData();
        // Asked after the purchase: going from level 4 to 5 of 5 plays the achievement sound, and
        // earlier levels the purchase sound.
        Game.SoundM.Play2DSound(spell.GetIsMaxed() ? E.SoundList.UIAchievementComplete : E.SoundList.UIPurchase);
        popup.UpdateSpellInformation(spell);
        popup.gridIcons[popup.selectedID].Flash();
    }
}

/// <summary>A slot for an equipped spell.</summary>
public sealed class ButtonEquipSpell : ButtonOvi
{
    /// <summary>
    /// Position among the hero's slots. It is compared with the result of IsSpellEquipped and
    /// passed to EquipSpell, so it must match the slot's place in hero.curSpells.
    /// </summary>
    public int index;

    /// <summary>The id of the spell in the slot, or -1 if the slot is empty.</summary>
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
        // Only an empty slot within the hero's slot count is highlighted: with SpellSlots at 2,
        // indexes 0 and 1 qualify and 2 doesn't.
        bool isFree = id == -1 && index < Game.GetAttrib(E.Attribs.SpellSlots);
        spriteSelect.Object.SetActive(isFree);
        ignoreGraphicSwap = !isFree;
        SetButtonSprite(id == -1 ? "icon_add" : "spellIcon_" + id);
        // The test for -1 keeps the remove mark off an empty slot and skips reading the selected
        // spell there.
        spriteRemove.Object.SetActive(id != -1 && id == popup.selectedSpell.id);
    }

    public override void OnClick()
    {
        BulgeCallback = EquipOrRemoveSpell;
        base.OnClick();
    }

    /// <summary>
    /// Equips the selected spell in this slot, or removes the spell if it is already here. If the spell is in another
    /// slot, selects the spell in this slot instead.
    /// </summary>
    void EquipOrRemoveSpell()
    {
        // Does nothing before SetContents has supplied the popup, or while no spell with a valid
        // id is selected.
        if (popup is not { selectedSpell: { id: >= 0 } spell }) return;

        int equippedSlot = Game.SpellM.IsSpellEquipped(spell.id);
        bool isEquipped = equippedSlot != -1;
        if (equippedSlot == index)
        {
            Game.SpellM.UnEquipSpell(index);
            SetContents(-1, popup);
        }
        else if (isEquipped)
        {
            // The selected spell sits in another slot, so it isn't equipped a second time. A click
            // on an empty slot changes nothing here.
            if (contents != -1 && Game.SpellM.OwnsSpell(contents))
            {
                popup.UpdateSpellInformation(Game.SpellM.GetSpellById(contents)!);
            }
        }
        else if (spell.GetLevel() > 0)
        {
            Game.SpellM.EquipSpell(spell, index);
            SetContents(spell.id, popup);
            Game.SoundM.Play2DSound(E.SoundList.UIEquip);
        }
        else if (popup.cmpShopSpellInfo.buttonBuy.IsAvailable)
        {
            // Only offers the purchase; after a yes, the spell is bought through the popup, and
            // this branch equips nothing.
            Game.PopupM.CreateConfirmation(["Confirm", "This spell isn't learned yet. Would you like to buy it?"],
                callBackYes: popup.Buy);
        }
        popup.SetEquippedIcons();
    }
}
