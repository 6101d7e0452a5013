namespace Tormalyn;

/// <summary>The details of the selected item, and the buttons to buy, equip or upgrade it.</summary>
public sealed partial class PopupHolidayShop
{
    const int hatSlot = 3;
    const int scarfSlot = 4;

    /// <summary>Selects an item and shows its details. Shows no details if the list is still empty.</summary>
    public void HandleClickItem(int index)
    {
        SelectIndex(index);
        if (SelectedCell is not { } cell) return;

        if (cell.useItemDef is { } item)
        {
            ShowHeader(item.name, item.costType, "icon_smallItem", "itemIcon_" + Invariant.Format(item.id));
            ShowDescription(item.desc);
            ShowPrice(cell.currentAmount >= cell.maxAmount ? "Full" : Invariant.Format(cell.price));
        }
        else if (cell.gearDef is { } gear)
        {
            SetStats(gear);
            if (!Game.GearM.OwnsGear(gear.id)) ShowPrice(Invariant.Format(cell.price));
            else Equip.Object.SetActive(!Game.GearM.IsGearEquipped(gear));
        }
    }

    public void Refresh()
    {
        if (clickedLeg) HandleLegItemClick();
        else HandleClickItem(selectedInvUseItem);
    }

    /// <summary>Selects the legendary sword, and shows its details and the progress to its next level.</summary>
    public void HandleLegItemClick()
    {
        SelectIndex(legendaryIndex);
        SetLegendaryStats();
        int level = PlayerManager.GetLegendaryGearLevel(legendaryId);
        int pieces = Hero.giftPieces;
        if (level == 0)
        {
            string typeIcon = Game.GearM.GetMiniIconOfGear(LegendaryGear);
            ShowHeader(LegendaryGear.name, LegendaryGear.costType, typeIcon, LegItemIcon.SpriteName);
            ShowDescription("Unlock this legendary item from collecting gift pieces from chests.");
        }
        else
        {
            SetStats(LegendaryGear);
            Equip.Object.SetActive(!Game.GearM.IsGearEquipped(LegendaryGear));
        }

        bool isMaxed = level >= GearManager.maxLegendaryLevel;
        bool canUpgrade = !isMaxed && pieces >= piecesPerLevel;
        Upgrade.Object.SetActive(canUpgrade);
        Upgrade_label.Text = level == 0 ? "UNLOCK" : "UPGRADE";
        ItemProgress.SetActive(!canUpgrade);
        ItemProgressFill.FillAmount = pieces / (float)piecesPerLevel;
        ItemProgressVal.Text = isMaxed ? "MAXED" : $"{Invariant.Format(pieces)} / {piecesPerLevel}";
    }

    /// <summary>Marks the selected item, and hides the details of the previous one.</summary>
    void SelectIndex(int index)
    {
        selectedInvUseItem = index;
        clickedLeg = index == legendaryIndex;

        ReadOnlySpan<SceneObject> details =
        [
            Buy.Object, Upgrade.Object, Equip.Object,
            ItemProgress, ItemStats, LegItemDesc.Object, spriteIconType.Object,
        ];
        foreach (var detail in details) detail.SetActive(false);

        ItemTitle.Text = "";
        spriteItem.SpriteName = "";
        LegItemFrame.SpriteName = clickedLeg ? frameSprite + "_Selected" : frameSprite;
        foreach (var cell in cmpListItems) cell.SetFrameColor(cell.index == index);
        ShopStyle.ShowBalance(spriteGoldIcon, labelGold, (int)E.Currency.Epic);
    }

    void ShowHeader(string name, int costType, string typeIcon, string itemIcon)
    {
        ItemTitle.Text = name;
        ItemTitle.Color = ShopStyle.GetNameColor(costType);
        spriteIconType.SpriteName = typeIcon;
        spriteItem.SpriteName = itemIcon;
        spriteIconType.Object.SetActive(true);
    }

    void ShowDescription(string text)
    {
        LegItemDesc.Object.SetActive(true);
        LegItemDesc.Text = text;
    }

    void ShowPrice(string text)
    {
        Buy.Object.SetActive(true);
        Buy_label.Text = text;
        spriteCost.Object.SetActive(text != "Full");
    }

    public void SetStats(GearDef gear)
    {
        string typeIcon = Game.GearM.GetMiniIconOfGear(gear);
        ShowHeader(gear.name, gear.costType, typeIcon, "gearIcon_" + Invariant.Format(gear.id));
        ItemStats.SetActive(true);
        spriteMagicDamage.Object.SetActive(gear.attackType == DamageType.Magic);
        labelMiniDesc.Object.SetActive(gear.gearType == E.GearTypes.Accessory);
        labelMiniDesc.Text = gear.desc;
        GearText.ShowNextLevel(gear, labelNext);
        GearText.ShowSpecials(gear, labelSpecials, spriteSpecials);
        GearText.ShowStats(gear, labelStats, labelValues, isLocked: false);
    }

    /// <summary>Updates the level that is shown on the legendary sword.</summary>
    public void SetLegendaryStats()
    {
        int level = PlayerManager.GetLegendaryGearLevel(legendaryId);
        LegItemDesc2.Text = level > 0 && Game.GearM.OwnsGear(legendaryId) ? "Lv." + Invariant.Format(level) : "";
    }

    /// <summary>Unlocks the legendary sword or raises its level. Each level costs five gift pieces.</summary>
    public void UpgradeLegItem()
    {
        bool isMaxed = PlayerManager.GetLegendaryGearLevel(legendaryId) >= GearManager.maxLegendaryLevel;
        if (isMaxed || Hero.giftPieces < piecesPerLevel) return;

        if (Game.GearM.OwnsGear(legendaryId)) Game.ClickEffect();
        else Game.FireWorkShow();
        Game.GearM.UpgradeLegendaryGear(legendaryId);
        Hero.giftPieces -= piecesPerLevel;
        SaveDataManager.SavePlayerData();
        HandleLegItemClick();
    }

    /// <summary>
    /// Buys the selected item. The payment and the item are saved together, and the hero pays nothing if he can't carry
    /// the item.
    /// </summary>
    public void BuySelected()
    {
        if (SelectedCell is not { } cell) return;

        if (!Game.PlayerM.HasCurrency(E.Currency.Epic, cell.price))
        {
            Game.UI.ShowNotEnoughEpicPopup();
            return;
        }

        if (cell.useItemDef is { } item) BuyItem(item, cell);
        else if (cell.gearDef is { } gear) BuyGear(gear, cell.price);

        Game.UI.UpdatePlayerHeader();
        HandleClickItem(selectedInvUseItem);
    }

    static void BuyItem(UseItemDef item, cmpInvUseItem cell)
    {
        bool wasReceived = Game.UseItemM.BoughtItem(item, deductGold: false, 1);
        if (!wasReceived) return;

        Game.ClickEffect();
        Game.PlayerM.DecreaseCurrency(E.Currency.Epic, cell.price);
        SaveDataManager.SavePlayerData();
        cell.SetFromDef(item);
    }

    static void BuyGear(GearDef gear, int price)
    {
        if (Game.GearM.OwnsGear(gear.id)) return;

        Game.ClickEffect();
        Game.FireWorkShow();
        Game.PlayerM.DecreaseCurrency(E.Currency.Epic, price);
        Game.GearM.BoughtGear(gear, deductGold: false);
    }

    public void EquipSelectedItem()
    {
        if (clickedLeg)
        {
            StartRoutine(EquipLegendaryGear());
            return;
        }

        if (SelectedCell?.gearDef is not { } gear) return;

        if (gear.id == GearId.HatOfSaintNick) Hero.curGear[hatSlot] = gear;
        else if (gear.id == GearId.FrostysScarf) Hero.curGear[scarfSlot] = gear;
        else Game.GearM.EquipGear(gear);

        // The new gear may allow the hero to carry more items.
        Game.PlayerM.CacheStaticAttribs();
        Game.SoundM.Play2DSound(E.SoundList.UIEquip);
        HandleClickItem(selectedInvUseItem);
    }

    /// <summary>
    /// Equips the legendary sword. If the hero already wears legendary gear, he is asked first, because he can only
    /// equip one piece.
    /// </summary>
    IEnumerator<Wait> EquipLegendaryGear()
    {
        Game.GearM.EquipGear(LegendaryGear);
        while (PopupManager.activeOtherUI.Count > 0) yield return Wait.Frame;
        if (Game.GearM.IsGearEquipped(LegendaryGear)) Game.SoundM.Play2DSound(E.SoundList.UIEquip);
    }
}
