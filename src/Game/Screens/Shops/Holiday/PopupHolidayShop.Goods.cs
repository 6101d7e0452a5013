/*
 * Fills the details panel for the selected entry and carries out buying, equipping and upgrading.
 * A selection goes through Select, which records the index and hides the optional parts, after
 * which the click handler turns on those that fit a use item, a piece of gear or the legendary
 * sword. Buying, upgrading and equipping ordinary gear change the player's data first and then run
 * the click handler again, so that the panel is redrawn from the new state.
 */
namespace Tormalyn;

/// <summary>The details of the selected item, and the buttons to buy, equip or upgrade it.</summary>
public sealed partial class PopupHolidayShop
{
    const int hatPlace = 3;
    const int scarfPlace = 4;

    /// <summary>Selects an item and shows its details. Shows no details if the list is still empty.</summary>
    public void HandleClickItem(int index)
    {
        // Comes before the return, so that the old details are cleared even if there is no row to
        // show.
        Select(index);
        if (Selected is not { } row) return;

        if (row.useItemDef is { } item)
        {
            Name(item.name, item.costType, "icon_smallItem", "itemIcon_" + Invariant.Format(item.id));
            Describe(item.desc);
            // At the carrying limit, for example 5 of 5, the word Full replaces the price.
            ShowPrice(row.currentAmount >= row.maxAmount ? "Full" : Invariant.Format(row.price));
        }
        else if (row.gearDef is { } gear)
        {
            SetStats(gear);
            // Gear that isn't owned shows its price, owned gear shows the Equip button, and worn
            // gear shows neither, since Select has hidden both.
            if (!Game.GearM.OwnsGear(gear.id)) ShowPrice(Invariant.Format(row.price));
            else Equip.Object.SetActive(!Game.GearM.IsGearEquipped(gear));
        }
    }

    public void Refresh()
    {
        if (clickedLeg) HandleLegItemClick();
        else HandleClickItem(selectedInvUseItem);
    }

    /// <summary>
    /// Level 0 means that the sword is still locked, so it gets a header and a hint instead of
    /// stats.
    /// </summary>
    public void HandleLegItemClick()
    {
        Select(legend);
        SetLegendaryStats();
        int level = PlayerManager.GetLegendaryGearLevel(legendaryId);
        int pieces = Hero.giftPieces;
        if (level == 0)
        {
            Name(Legend.name, Legend.costType, Game.GearM.GetMiniIconOfGear(Legend), LegItemIcon.SpriteName);
            Describe("Unlock this legendary item from collecting gift pieces from chests.");
        }
        else
        {
            SetStats(Legend);
            Equip.Object.SetActive(!Game.GearM.IsGearEquipped(Legend));
        }

        bool isMaxed = level >= GearManager.maxLegendaryLevel;
        // The Upgrade button and the progress bar exclude each other. At five pieces a step, 3
        // pieces show the bar and 5 show the button. At the top level the bar stays, whatever the
        // number of pieces.
        bool canGrow = !isMaxed && pieces >= piecesPerStep;
        Upgrade.Object.SetActive(canGrow);
        Upgrade_label.Text = level == 0 ? "UNLOCK" : "UPGRADE";
        ItemProgress.SetActive(!canGrow);
        // The cast avoids an integer division: 3 of 5 pieces fill 0.6 of the bar instead of 0.
        ItemProgressFill.FillAmount = pieces / (float)piecesPerStep;
        ItemProgressVal.Text = isMaxed ? "MAXED" : $"{Invariant.Format(pieces)} / {piecesPerStep}";
    }

    /// <summary>
    /// Callers must show their parts after this call, because it hides them all. It also derives
    /// clickedLeg from the index, and Refresh and EquipSelectedItem branch on that flag.
    /// </summary>
    void Select(int index)
    {
        selectedInvUseItem = index;
        clickedLeg = index == legend;
        foreach (var part in (ReadOnlySpan<SceneObject>)[Buy.Object, Upgrade.Object, Equip.Object, ItemProgress, ItemStats,
            LegItemDesc.Object, spriteIconType.Object]) part.SetActive(false);
        ItemTitle.Text = "";
        spriteItem.SpriteName = "";
        LegItemFrame.SpriteName = clickedLeg ? frame + "_Selected" : frame;
        foreach (var row in cmpListItems) row.SetFrameColor(row.index == index);
        ShopStyle.ShowBalance(spriteGoldIcon, labelGold, (int)E.Currency.Epic);
    }

    void Name(string name, int costType, string kind, string picture)
    {
        ItemTitle.Text = name;
        ItemTitle.Color = ShopStyle.GetNameColor(costType);
        spriteIconType.SpriteName = kind;
        spriteItem.SpriteName = picture;
        spriteIconType.Object.SetActive(true);
    }

    void Describe(string text)
    {
        LegItemDesc.Object.SetActive(true);
        LegItemDesc.Text = text;
    }

    void ShowPrice(string text)
    {
        Buy.Object.SetActive(true);
        Buy_label.Text = text;
        // The text itself decides whether the currency icon is shown, so it must match the word
        // that HandleClickItem passes.
        spriteCost.Object.SetActive(text != "Full");
    }

    public void SetStats(GearDef gear)
    {
        Name(gear.name, gear.costType, Game.GearM.GetMiniIconOfGear(gear), "gearIcon_" + Invariant.Format(gear.id));
        ItemStats.SetActive(true);
        spriteMagicDamage.Object.SetActive(gear.attackType == DamageType.Magic);
        // The description is set for all gear, but only accessories show it.
        labelMiniDesc.Object.SetActive(gear.gearType == E.GearTypes.Accessory);
        labelMiniDesc.Text = gear.desc;
        GearText.ShowNextLevel(gear, labelNext);
        GearText.ShowSpecials(gear, labelSpecials, spriteSpecials);
        GearText.ShowStats(gear, labelStats, labelValues, isLocked: false);
    }

    public void SetLegendaryStats()
    {
        int level = PlayerManager.GetLegendaryGearLevel(legendaryId);
        // A level alone isn't enough: the label stays empty until the hero also owns the sword.
        LegItemDesc2.Text = level > 0 && Game.GearM.OwnsGear(legendaryId) ? "Lv." + Invariant.Format(level) : "";
    }

    /// <summary>Unlocks the legendary sword or raises its level. Each level costs five gift pieces.</summary>
    public void UpgradeLegItem()
    {
        // Keeps the pieces from going below zero and the level from passing the maximum, whatever
        // the button shows.
        if (Hero.giftPieces < piecesPerStep || PlayerManager.GetLegendaryGearLevel(legendaryId) >= GearManager.maxLegendaryLevel)
            return;
        // Ownership is read before the upgrade, because the upgrade is what unlocks the sword.
        // Read afterwards, the first unlock would miss its fireworks.
        if (Game.GearM.OwnsGear(legendaryId)) Game.ClickEffect();
        else Game.FireWorkShow();
        Game.GearM.UpgradeLegendaryGear(legendaryId);
        Hero.giftPieces -= piecesPerStep;
        // Saved after both changes, so that the new level is stored together with the reduced
        // pieces.
        SaveDataManager.SavePlayerData();
        HandleLegItemClick();
    }

    /// <summary>
    /// Buys the selected item. The payment and the item are saved together, and the hero pays nothing if he can't carry
    /// the item.
    /// </summary>
    public void BuySelected()
    {
        if (Selected is not { } row) return;

        if (!Game.PlayerM.HasCurrency(E.Currency.Epic, row.price))
        {
            Game.UI.ShowNotEnoughEpicPopup();
            return;
        }

        // The item is handed over first, and the price is taken only if that succeeds. The gold
        // deduction is off because the price is paid in the Epic currency below.
        if (row.useItemDef is { } item && Game.UseItemM.BoughtItem(item, deductGold: false, 1))
        {
            Game.ClickEffect();
            Game.PlayerM.DecreaseCurrency(E.Currency.Epic, row.price);
            SaveDataManager.SavePlayerData();
            row.SetFromDef(item);
        }
        else if (row.gearDef is { } gear && !Game.GearM.OwnsGear(gear.id))
        {
            Game.ClickEffect();
            Game.FireWorkShow();
            Game.PlayerM.DecreaseCurrency(E.Currency.Epic, row.price);
            Game.GearM.BoughtGear(gear, deductGold: false);
        }

        Game.UI.UpdatePlayerHeader();
        // Shows the result of the purchase: bought gear now offers Equip, and an item that reached
        // its limit reads Full.
        HandleClickItem(selectedInvUseItem);
    }

    public void EquipSelectedItem()
    {
        if (clickedLeg) StartRoutine(EquipLegend());
        else if (Selected?.gearDef is { } gear)
        {
            // These two pieces are written straight to their own places in the array, while other
            // gear goes through EquipGear.
            if (gear.id is GearId.HatOfSaintNick or GearId.FrostysScarf)
                Hero.curGear[gear.id == GearId.HatOfSaintNick ? hatPlace : scarfPlace] = gear;
            else Game.GearM.EquipGear(gear);
            // New gear can raise the item limit.
            Game.PlayerM.CacheStaticAttribs();
            Game.SoundM.Play2DSound(E.SoundList.UIEquip);
            HandleClickItem(selectedInvUseItem);
        }
    }

    /// <summary>
    /// Equips the legendary sword. If the hero already wears legendary gear, he is asked first, because he can only
    /// equip one piece.
    /// </summary>
    IEnumerator<Wait> EquipLegend()
    {
        // This can open a question, so the outcome isn't known when it returns. The loop waits
        // until no other popup is open, and the sound plays only if the sword is really worn.
        Game.GearM.EquipGear(Legend);
        while (PopupManager.activeOtherUI.Count > 0) yield return Wait.Frame;
        if (Game.GearM.IsGearEquipped(Legend)) Game.SoundM.Play2DSound(E.SoundList.UIEquip);
    }
}
