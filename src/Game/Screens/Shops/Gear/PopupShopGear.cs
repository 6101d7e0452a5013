namespace Tormalyn;

/// <summary>
/// The gear shop, with a tab for each type of gear and a preview of the hero wearing the selected gear.
/// </summary>
public sealed class PopupShopGear : OviPopup, IRefreshable
{
    public const int epicTab = 3;
    public const int legendaryTab = 4;
    const int tabCount = 5;
    const int defaultGearId = 24;

    public Grid grid;
    public ScrollView scrollGear;
    public Picture spriteGoldIcon;
    public Label labelGold;
    public readonly ButtonSelectTab[] buttonSelectTabs = new ButtonSelectTab[tabCount];

    /// <summary>The tiles in the order of the grid.</summary>
    public List<CmpShopGearIcon> gridIcons = [];

    public CmpShopGearInfo cmpShopGearInfo;
    public int selectedID;

    /// <summary>Index of the gear slot that the shop was opened for, or -1.</summary>
    public int gearClickedIndex = -1;

    GearPreview preview;
    bool isSwitching;

    protected override void OnCreate()
    {
        base.OnCreate();
        scrollGear = Get<ScrollView>("containerGear");
        grid = scrollGear.Get<Grid>("panelGrid");

        spriteGoldIcon = Get<Picture>("spriteGoldIcon");
        labelGold = spriteGoldIcon.Get<Label>("labelGold");

        cmpShopGearInfo = Get<CmpShopGearInfo>("containerInfo/cmpShopGearInfo");
        preview = Get<GearPreview>("containerInfo/mirror");
        for (int i = 0; i < tabCount; i++)
        {
            buttonSelectTabs[i] = Get<ButtonSelectTab>($"containerTabs/buttonTab{i}");
            buttonSelectTabs[i].popup = this;
        }
    }

    protected override void OnStart()
    {
        base.OnStart();

        // The button that opened the shop may already have selected another tab.
        if (!isSwitching) UpdateTabSelection(0);
    }

    /// <summary>Updates the details, since the player may have bought gold in another shop.</summary>
    public void Refresh()
    {
        if (cmpShopGearInfo.buttonBuy.gear is { } shownGear) UpdateGearInformation(shownGear);
    }

    /// <summary>
    /// Switches to a tab. If the shop was opened for a gear slot, switches to the tab that contains the gear in this
    /// slot.
    /// </summary>
    public IEnumerator<Wait> SwitchTabs(int index)
    {
        isSwitching = true;
        ClearList();
        yield return Wait.FrameEnd;
        isSwitching = false;

        if (GetClickedGear() is { } clickedGear)
        {
            if (clickedGear.costType == CostType.Epic) index = epicTab;
            else if (GearManager.IsLegendary(clickedGear)) index = legendaryTab;
        }

        UpdateTabSelection(index);
    }

    /// <summary>Returns the gear in the slot that the shop was opened for, or null.</summary>
    GearDef? GetClickedGear() => gearClickedIndex == -1 ? null : Game.GearM.GetEquippedGear()[gearClickedIndex];

    public void UpdateTabSelection(int index)
    {
        if (index == legendaryTab) Game.CheckTip(TipId.LegendaryGear);
        ShopStyle.ShowBalance(spriteGoldIcon, labelGold, CostType.Gold);
        for (int i = 0; i < tabCount; i++) buttonSelectTabs[i].SetState(i == index);

        var gears = BuildItemList(index);
        var selectedGear = GetClickedGear()
            ?? gears.FindLast(Game.GearM.IsGearEquipped)
            ?? gears.Find(IsListed)
            ?? gears[0];
        gearClickedIndex = -1;
        SetSelectedIcon(selectedGear.id);
        SetEquippedIcon(selectedGear.id);
        UpdateGearInformation(Game.GearM.GetGearByID(selectedGear.id));
    }

    /// <summary>Fills the grid with the gear of a tab, and returns this gear.</summary>
    public List<GearDef> BuildItemList(int index) => Populate(index switch
    {
        0 => Game.GearM.CreateGearList([E.GearTypes.Weapon], [CostType.Gold, CostType.LikeUs]),
        1 => Game.GearM.CreateGearList([E.GearTypes.Armor], [CostType.Gold, CostType.LikeUs]),
        2 => Game.GearM.CreateGearList([E.GearTypes.Accessory], [CostType.Gold, CostType.LikeUs, CostType.Follow]),
        epicTab => Game.GearM.CreateGearList(null, [CostType.Epic]),
        legendaryTab => Game.GearM.CreateLegendaryList(),
        _ => Game.GearM.CreateGearList(),
    });

    /// <summary>Replaces all tiles. This also works if another tab is still being filled.</summary>
    public List<GearDef> Populate(List<GearDef> gears)
    {
        grid.Fill(gridIcons, "UI/Cmps/cmpShopGearIcon", gears.Where(IsListed),
            (tile, gear) => tile.SetContents(gear, this));
        return gears;
    }

    /// <summary>False for gear that stays secret until the hero owns it.</summary>
    static bool IsListed(GearDef gear) => !gear.hiddenUntilOwned || gear.GetIsOwned();

    public void ClearList() => grid.Clear(gridIcons);

    public void SetSelectedIcon(int id)
    {
        for (int i = 0; i < gridIcons.Count; i++)
        {
            var tile = gridIcons[i];
            tile.SetSelect(tile.id == id);
            if (tile.id != id) continue;

            selectedID = i;
            if (scrollGear.VisibleFraction >= 1) continue;

            scrollGear.CenterOn(tile.Transform);
            PopupManager.IgnoreDoubleTap();
        }
    }

    /// <summary>
    /// Updates the "equipped" marks of all tiles. <paramref name="id"/> isn't used, because one change can affect
    /// several tiles.
    /// </summary>
    public void SetEquippedIcon(int id)
    {
        foreach (var tile in gridIcons)
        {
            tile.SetEquipped(Game.GearM.GetGearByID(tile.id) is { } gear && Game.GearM.IsGearEquipped(gear));
        }
    }

    public void UpdateGearInformation(GearDef? gear)
    {
        if (gear is null)
        {
            if (gridIcons.Count > 0) gridIcons[0].SetSelect(true);
            gear = Game.GearM.gearData.gearData[defaultGearId];
        }

        cmpShopGearInfo.SetContents(gear, this);
        preview.TryOn(gear);
        ShopStyle.ShowBalance(spriteGoldIcon, labelGold, gear.costType);
    }

    /// <summary>Updates the shop after legendary gear was upgraded.</summary>
    public void ShowUpgradedGear(GearDef gear)
    {
        gridIcons.Find(tile => tile.id == gear.id)?.SetContents(gear, this);
        SetEquippedIcon(gear.id);
        UpdateGearInformation(gear);
    }

    public void HideEquipButton() => cmpShopGearInfo.buttonBuy.Object.SetActive(false);

    /// <summary>Plays the animations for newly bought gear.</summary>
    public void CelebratePurchase()
    {
        if (selectedID < gridIcons.Count) ShopStyle.PlayPurchaseEffect(gridIcons[selectedID].Object);
        preview.Cheer();
    }
}
