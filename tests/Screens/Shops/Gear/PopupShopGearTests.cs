/*
 * Checks the gear shop by tapping through it and comparing both its labels and the hero's data
 * with exact amounts. xUnit creates a new instance for each test, so the constructor gives them
 * all the same hero: level 20, 5000 gold, 2000 epic coins and an equipped iron sword. A test opens
 * the popup first, because Shop and Info look up the active popup at each access. SelectGear then
 * brings a tile into the details panel, and the buttons of that panel act on the selected gear.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupShopGearTests : ScreenTestBase
{
    static PopupShopGear Shop => PopupManager.activePopup!.Get<PopupShopGear>()!;
    static CmpShopGearInfo Info => Shop.cmpShopGearInfo;
    static GearDef GetGear(int id) => Game.Data.gear.gearData[id];

    public PopupShopGearTests()
    {
        TestHelper.MarkAllTipsSeen();
        // With the achievements marked as rewarded, no reward can change the gold that the tests
        // compare with exact amounts.
        for (int i = 0; i < Hero.achievementRewarded.Count; i++) Hero.achievementRewarded[i] = 1;
        Hero.level = 20;
        Hero.currentGold = 5000;
        Hero.currencyEpicCoins = 2000;
        Hero.ownedGear[GearId.IronSword] = true;
        // The index is the gear slot, and null is an empty slot. The tests expect weapons in slot
        // 0 and body armor in slot 2.
        Hero.curGear = [GetGear(GearId.IronSword), null, null, null, null];
    }

    /// <summary>
    /// Reads the children of the grid in their order, so a tile left over from another tab would
    /// show up in the result.
    /// </summary>
    static int[] GetListedGear() =>
        [.. Shop.grid.Transform.Children.Select(tile => tile.Object.Get<CmpShopGearIcon>()!.id)];

    /// <summary>
    /// The gear must be on the open tab: Single throws if no tile or more than one has this id.
    /// </summary>
    static void SelectGear(int id)
    {
        var tile = Shop.gridIcons.Single(tile => tile.id == id);
        // A tile outside the visible part of the list can't be tapped, so it is scrolled into view
        // and given a second to settle.
        Shop.scrollGear.CenterOn(tile.Transform);
        RunSeconds(1);
        TapChild(tile.Object, "buttonSelect");
        // Stops the test here if the tap missed, before a later tap on the panel could act on
        // other gear.
        Assert.Equal(GetGear(id).name, Info.labelName.Text);
    }

    [Fact]
    public void Button_for_more_gold_is_hidden_while_the_epic_currency_is_shown()
    {
        Hero.KeyItemInfo.keyItems[KeyItemId.EpicKey] = 1;
        var moreButton = Open("popupGearShop").GetChild("spritePurse/buttonMore");
        TapChild(Shop.Object, "containerTabs/buttonTab" + PopupShopGear.epicTab);
        // The same label shows the balance of either currency, depending on the open tab: 2000
        // epic coins here, 5000 gold on tab 0.
        Assert.Equal("2,000", Shop.labelGold.Text);
        Assert.False(moreButton.IsActive);
        TapChild(Shop.Object, "containerTabs/buttonTab0");
        Assert.Equal("5,000", Shop.labelGold.Text);
        Assert.True(moreButton.IsActive);
    }

    [Fact]
    public void Each_tab_lists_only_its_own_gear()
    {
        Open("popupGearShop");
        // These are the weapons of tab 0, on which the shop opens. Returning to that tab must give
        // the same gear in the same order.
        int[] weapons = GetListedGear();
        Tap("buttonTab1");
        Assert.Empty(GetListedGear().Intersect(weapons));
        Tap("buttonTab0");
        Assert.Equal(weapons, GetListedGear());
    }

    /// <summary>
    /// No screen uses <see cref="CmpShopItemDetails"/>, so the test adds it to the details panel of the gear shop.
    /// </summary>
    [Theory]
    [InlineData(GearId.GreatAxe, 20, true)]
    [InlineData(GearId.FrostHammer, 13, false)]
    [InlineData(GearId.IronSword, 20, false)]
    public void Gear_is_offered_only_if_the_hero_has_the_required_level_and_has_not_equipped_it(
        int id, int level, bool isOffered)
    {
        Open("popupGearShop");
        // The level has to be set before SetContents fills the panel. GreatAxe at level 20 is
        // offered, FrostHammer at 13 fails on the level, and IronSword fails because the
        // constructor equipped it.
        Hero.level = level;
        var details = Info.Object.Add<CmpShopItemDetails>();
        details.SetContents(GetGear(id), Shop);
        Assert.Equal(GetGear(id).name, details.labelName.Text);
        Assert.Equal(isOffered, details.buttonBuy.Object.IsActive);
        Assert.Equal(level >= GetGear(id).reqLevel, details.labelLevel.Color == Color.White);
    }

    [Fact]
    public void Buying_gear_costs_its_price_equips_it_and_saves_the_game()
    {
        Open("popupGearShop");
        SelectGear(GearId.GreatAxe);
        Assert.Equal("2,600", Info.buttonBuy.labelCost.Text);
        var tile = Shop.gridIcons.Single(tile => tile.id == GearId.GreatAxe);
        // Gear that isn't owned shows its price and no equipped mark. Both flip after the
        // purchase, without selecting the tile again.
        Assert.Equal((true, false), (tile.GetChild("labelPrice").IsActive, tile.spriteEquipped.Object.IsActive));
        var ownedTile = Shop.gridIcons.Single(tile => tile.id == GearId.IronSword);
        Assert.NotEqual(ownedTile.spriteFrame.Color, tile.spriteFrame.Color);
        TapChild(Info.Object, "buttonBuy");
        Assert.Equal((false, true), (tile.GetChild("labelPrice").IsActive, tile.spriteEquipped.Object.IsActive));
        // 5000 - 2600 = 2400. The purchase also puts the axe in slot 0 in place of the sword, with
        // no separate tap to equip it.
        Assert.Equal(2400, Hero.currentGold);
        Assert.Equal(GearId.GreatAxe, Hero.curGear[0]!.id);
        Assert.Equal("2,400", Shop.labelGold.Text);

        // The hero's only weapon can't be unequipped.
        Assert.False(Info.buttonBuy.Object.IsActive);

        // FrostHammer costs more than the 2400 gold left, so the buy button opens a question.
        // Answering no must change neither the gold nor the ownership.
        SelectGear(GearId.FrostHammer);
        TapChild(Info.Object, "buttonBuy");
        Assert.Equal("Need Gold", PopupManager.activeOtherUI[^1].Get<Label>("containerBG/labelTitle").Text);
        TapChild(PopupManager.activeOtherUI[^1], "containerBG/buttonNo");
        Assert.Equal(2400, Hero.currentGold);
        Assert.False(Hero.ownedGear[GearId.FrostHammer]);

        // The shop updates the gold when the player comes back to it.
        TapChild(Shop.Object, "spritePurse/buttonMore");
        // The gold changes while another popup is in front, so the label can only become 2,500 if
        // the shop refreshes on return.
        Hero.currentGold += 100;
        PressBack();
        Assert.Equal("2,500", Shop.labelGold.Text);

        PressBack();
        Assert.Null(PopupManager.activePopup);
        // Pending writes must be finished before the data is loaded. Loading it makes the asserts
        // below check what was saved, not just what was in memory.
        FileQueue.Finish();
        SaveDataManager.LoadPlayerData();
        Assert.Equal(2500, Hero.currentGold);
        Assert.Equal(GearId.GreatAxe, Hero.curGear[0]!.id);
    }

    [Fact]
    public void Armor_can_be_equipped_and_unequipped()
    {
        // Owned gear gets an equip button instead of a price, so the gold stays at 5000
        // throughout.
        Hero.ownedGear[GearId.LeatherArmor] = true;
        Open("popupGearShop");
        Tap("buttonTab1");
        SelectGear(GearId.LeatherArmor);
        Assert.Equal("Equip", Info.buttonBuy.labelEquip.Text);
        TapChild(Info.Object, "buttonBuy");
        Assert.Equal(GearId.LeatherArmor, Hero.curGear[2]!.id);
        // One button toggles between both actions. Unlike the only weapon, armor may leave its
        // slot empty.
        Assert.Equal("Unequip", Info.buttonBuy.labelEquip.Text);
        TapChild(Info.Object, "buttonBuy");
        Assert.Null(Hero.curGear[2]);
        Assert.Equal("Equip", Info.buttonBuy.labelEquip.Text);
        Assert.Equal(5000, Hero.currentGold);
    }

    /// <summary>
    /// Each row: the equipped gear, the selected gear, a line of the details panel, and the text and color expected
    /// in that line.
    /// </summary>
    static readonly (int Equipped, int Selected, int Line, string Text, E.Colors? Color)[] comparisons =
    [
        (GearId.IronSword,     GearId.GreatAxe,     0, "+24", E.Colors.HealGreen),
        (GearId.GreatAxe,      GearId.IronSword,    0, "-24", E.Colors.DamageRed),
        (GearId.WoodenClub,    GearId.GreatAxe,     1, " -",  null),
        (GearId.GreatAxe,      GearId.GreatAxe,     0, " 50", null),
        (GearId.TrainingSword, GearId.LeatherArmor, 1, " 13", E.Colors.HealGreen),
    ];

    [Fact]
    public void Gear_details_show_how_much_better_or_worse_the_gear_is_than_the_equipped_one()
    {
        Open("popupGearShop");
        foreach (var row in comparisons)
        {
            Hero.curGear[0] = GetGear(row.Equipped);
            // Called directly, so that gear of another tab, such as the armor, needs no tab
            // switch.
            Shop.UpdateGearInformation(GetGear(row.Selected));
            var value = Info.labelValues[row.Line];
            var expectedColor = row.Color is { } color ? GameDetails.GetColor(color) : Color.White;
            // The row is on both sides only to name the failing case in the message.
            Assert.Equal((row, row.Text, expectedColor), (row, value.Text, value.Color));
        }
    }

    [Fact]
    public void Tapping_a_gear_slot_opens_the_shop_tab_that_sells_the_gear_in_this_slot()
    {
        var epic = Game.GearM.CreateGearList([E.GearTypes.Armor], [1])[0];
        (GearDef? Equipped, int Slot, int DefaultTab, int ExpectedTab)[] cases =
        [
            (GetGear(GearId.LuckyDice),   4, 2, 2),
            (epic,                        2, 1, 3),
            (GetGear(GearId.CatsEyeBand), 3, 2, 4),
            (null,                        2, 1, 1),
        ];
        // Equipped gear decides the tab: epic armor leads to tab 3 and CatsEyeBand to tab 4,
        // although their slots default to 1 and 2. An empty slot falls back to the default tab.
        foreach (var (equipped, slot, defaultTab, expectedTab) in cases)
        {
            Hero.curGear[slot] = equipped;
            var button = new Node("button")
            {
                Node.With<ButtonGearShop>(b =>
                {
                    b.index = defaultTab;
                    b.gearClickIndex = slot;
                }),
            }.BuildAsChildOf(World.GetChild("UI Root/Camera").Transform);
            button.Get<ButtonGearShop>()!.OnClick();
            RunSeconds(AnimationSeconds);
            Assert.Equal(expectedTab, Array.FindIndex(Shop.buttonSelectTabs, tab => tab.isSelected));
            if (equipped is not null) Assert.Equal(equipped.name, Info.labelName.Text);
            int[] ids = GetListedGear();
            // Fails if opening the shop on a given tab lists some gear twice.
            Assert.Equal(ids.Distinct(), ids);
            // Closing the shop and emptying the slot keeps one case from affecting the next, as
            // slot 2 is used twice.
            PressBack();
            Hero.curGear[slot] = null;
        }
    }

    [Fact]
    public void Legendary_gear_upgrade_costs_Dozu_Voded_and_the_last_one_reveals_an_attribute()
    {
        Hero.ownedGear[GearId.DragoonCasque] = true;
        // One level below the maximum of 10, so a single upgrade reaches it. It costs 7500, which
        // leaves 100 of the 7600 coins.
        Hero.legendaryGearLevels[GearId.DragoonCasque] = 9;
        Hero.currencyEpicCoins = 7600;
        Open("popupGearShop");
        Tap("buttonTab4");
        SelectGear(GearId.DragoonCasque);
        Assert.Equal("Lv. [FFC407] 9/10 [-]", Info.labelLevel.Text);
        Assert.Equal("???", Info.labelSpecials[2].Text);
        TapChild(Info.Object, "buttonUpgrade");
        TapChild(PopupManager.activeOtherUI[^1], "containerBG/buttonYes");
        Assert.Equal(10, Hero.legendaryGearLevels[GearId.DragoonCasque]);
        Assert.Equal(100, Hero.currencyEpicCoins);

        // The upgraded gear stays selected.
        Assert.Equal("MAX!", Shop.gridIcons[Shop.selectedID].labelLegendaryLevel.Text);
        Assert.Equal("Item Is Maxed!", Info.labelNext.Text);
        Assert.False(Info.buttonUpgrade.Object.IsActive);
        Assert.NotEqual("???", Info.labelSpecials[2].Text);

        // This gear can't be bought: the panel names the place where it is found and hides the buy
        // button.
        SelectGear(GearId.CatsEyeBand);
        Assert.Equal("Found in Daily Dungeon", Info.labelNext.Text);
        Assert.False(Info.buttonBuy.Object.IsActive);
    }

    [Fact]
    public void Free_gear_can_be_taken_without_paying_and_is_equipped()
    {
        Open("popupGearShop");
        Tap("buttonTab2");
        SelectGear(GearId.AdventurersRing);
        // The word stands in the label used for equipping, not in the one for the cost. One tap
        // both takes and equips the ring.
        Assert.Equal("Free", Info.buttonBuy.labelEquip.Text);
        TapChild(Info.Object, "buttonBuy");
        Assert.True(Hero.ownedGear[GearId.AdventurersRing]);
        Assert.Equal(5000, Hero.currentGold);
        Assert.Equal(GearId.AdventurersRing, Hero.curGear[3]!.id);
    }
}
