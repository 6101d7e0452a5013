using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupShopGearTests : ScreenStage
{
    const int trainingSword = 0, club = 1, ironSword = 2, greatAxe = 5, leather = 26;

    static PopupShopGear Shop => PopupManager.activePopup!.Get<PopupShopGear>()!;
    static CmpShopGearInfo Info => Shop.cmpShopGearInfo;
    static GearDef Gear(int id) => Game.Data.gear.gearData[id];

    public PopupShopGearTests()
    {
        Helping.KnowAllTips();
        for (int i = 0; i < Hero.achievementRewarded.Count; i++) Hero.achievementRewarded[i] = 1;
        (Hero.level, Hero.currentGold, Hero.currencyEpicCoins) = (20, 5000, 2000);
        Hero.ownedGear[GearId.IronSword] = true;
        Hero.curGear = [Gear(GearId.IronSword), null, null, null, null];
    }

    static void Choose(int id)
    {
        var tile = Shop.gridIcons.Single(tile => tile.id == id);
        Shop.scrollGear.CenterOn(tile.Transform);
        Seconds(1);
        TapIn(tile.Object, "buttonSelect");
        Assert.Equal(Gear(id).name, Info.labelName.Text);
    }

    [Fact]
    public void The_purse_leads_to_more_only_while_it_shows_gold()
    {
        Hero.KeyItemInfo.keyItems[KeyItemId.EpicKey] = 1;
        var more = Open("popupGearShop").Child("spritePurse/buttonMore");
        TapIn(Shop.Object, "containerTabs/buttonTab" + PopupShopGear.epicShop);
        Assert.Equal(("2,000", false), (Shop.labelGold.Text, more.IsActive));
        TapIn(Shop.Object, "containerTabs/buttonTab0");
        Assert.Equal(("5,000", true), (Shop.labelGold.Text, more.IsActive));
    }

    /// No screen has it, so it borrows the parts of the shop's own board.
    [Theory]
    [InlineData(GearId.GreatAxe, 20, true)]
    [InlineData(GearId.FrostHammer, 13, false)]
    [InlineData(GearId.IronSword, 20, false)]
    public void The_spare_board_offers_what_he_is_old_enough_for_and_does_not_wield(int id, int level, bool isOffered)
    {
        Open("popupGearShop");
        Hero.level = level;
        var board = Info.Object.Add<CmpShopItemDetails>();
        board.SetContents(Gear(id), Shop);
        Assert.Equal((Gear(id).name, isOffered), (board.labelName.Text, board.buttonBuy.Object.IsActive));
        Assert.Equal(level >= Gear(id).reqLevel, board.labelLevel.Color == Color.White);
    }

    [Fact]
    public void What_is_bought_is_paid_worn_and_kept()
    {
        Open("popupGearShop");
        Choose(GearId.GreatAxe);
        Assert.Equal("2,600", Info.buttonBuy.labelCost.Text);
        TapIn(Info.Object, "buttonBuy");
        Assert.Equal((2400, GearId.GreatAxe), (Hero.currentGold, Hero.curGear[0]!.id));
        Assert.Equal("2,400", Shop.labelGold.Text);
        // Nobody takes off his only weapon.
        Assert.False(Info.buttonBuy.Object.IsActive);

        Choose(GearId.FrostHammer);
        TapIn(Info.Object, "buttonBuy");
        Assert.Equal("Need Gold", PopupManager.activeOtherUI[^1].Part<Label>("containerBG/labelTitle").Text);
        TapIn(PopupManager.activeOtherUI[^1], "containerBG/buttonNo");
        Assert.Equal((2400, false), (Hero.currentGold, Hero.ownedGear[GearId.FrostHammer]));

        // Whoever comes back with more gold sees it.
        TapIn(Shop.Object, "spritePurse/buttonMore");
        Hero.currentGold += 100;
        PressBack();
        Assert.Equal("2,500", Shop.labelGold.Text);

        PressBack();
        Assert.Null(PopupManager.activePopup);
        FileQueue.Finish();
        SaveDataManager.LoadPlayerData();
        Assert.Equal((2500, GearId.GreatAxe), (Hero.currentGold, Hero.curGear[0]!.id));
    }

    [Fact]
    public void Armor_is_put_on_and_taken_off()
    {
        Hero.ownedGear[GearId.LeatherArmor] = true;
        Open("popupGearShop");
        Tap("buttonTab1");
        Choose(GearId.LeatherArmor);
        Assert.Equal("Equip", Info.buttonBuy.labelEquip.Text);
        TapIn(Info.Object, "buttonBuy");
        Assert.Equal((GearId.LeatherArmor, "Unequip"), (Hero.curGear[2]!.id, Info.buttonBuy.labelEquip.Text));
        TapIn(Info.Object, "buttonBuy");
        Assert.Equal((null, "Equip", 5000), (Hero.curGear[2], Info.buttonBuy.labelEquip.Text, Hero.currentGold));
    }

    /// Worn, looked at, row of the board, what stands there, and its colour.
    static readonly (int Worn, int Shown, int Row, string Text, E.Colors? Color)[] comparisons =
    [
        (ironSword,     greatAxe,  0, "+24", E.Colors.HealGreen),
        (greatAxe,      ironSword, 0, "-24", E.Colors.DamageRed),
        (club,          greatAxe,  1, " -",  null),
        (greatAxe,      greatAxe,  0, " 50", null),
        (trainingSword, leather,   1, " 13", E.Colors.HealGreen),
    ];

    [Fact]
    public void The_board_tells_what_would_change()
    {
        Open("popupGearShop");
        foreach (var row in comparisons)
        {
            Hero.curGear[0] = Gear(row.Worn);
            Shop.UpdateGearInformation(Gear(row.Shown));
            var value = Info.labelValues[row.Row];
            Assert.Equal((row, row.Text, row.Color is { } color ? GameDetails.GetColor(color) : Color.White),
                (row, value.Text, value.Color));
        }
    }

    [Fact]
    public void A_place_of_his_gear_leads_to_the_shelf_of_what_he_wears_there()
    {
        var epic = Game.GearM.CreateGearList([E.GearTypes.Armor], [1])[0];
        foreach (var (worn, place, shelf, expected) in new[]
        {
            (Gear(GearId.LuckyDice), 4, 2, 2), (epic, 2, 1, 3), (Gear(GearId.CatsEyeBand), 3, 2, 4), (null, 2, 1, 1),
        })
        {
            Hero.curGear[place] = worn;
            var button = new Node("button")
            {
                Node.With<ButtonGearShop>(b => (b.index, b.gearClickIndex) = (shelf, place)),
            }.BuildIn(World.Child("UI Root/Camera").Transform);
            button.Get<ButtonGearShop>()!.OnClick();
            Seconds(Moment);
            Assert.Equal(expected, Array.FindIndex(Shop.buttonSelectTabs, tab => tab.isSelected));
            if (worn is not null) Assert.Equal(worn.name, Info.labelName.Text);
            var ids = Shop.grid.Transform.Children.Select(tile => tile.Object.Get<CmpShopGearIcon>()!.id).ToArray();
            Assert.Equal(ids.Distinct(), ids);
            PressBack();
            Hero.curGear[place] = null;
        }
    }

    [Fact]
    public void A_legend_grows_for_coins_and_shows_its_last_power_at_the_end()
    {
        (Hero.ownedGear[GearId.DragoonCasque], Hero.legendaryGearLevels[GearId.DragoonCasque], Hero.currencyEpicCoins) = (true, 9, 7600);
        Open("popupGearShop");
        Tap("buttonTab4");
        Choose(GearId.DragoonCasque);
        Assert.Equal(("Lv. [FFC407] 9/10 [-]", "???"), (Info.labelLevel.Text, Info.labelSpecials[2].Text));
        TapIn(Info.Object, "buttonUpgrade");
        TapIn(PopupManager.activeOtherUI[^1], "containerBG/buttonYes");
        Assert.Equal((10, 100), (Hero.legendaryGearLevels[GearId.DragoonCasque], Hero.currencyEpicCoins));
        // He goes on looking at it.
        Assert.Equal("MAX!", Shop.gridIcons[Shop.selectedID].labelLegendaryLevel.Text);
        Assert.Equal(("Item Is Maxed!", false), (Info.labelNext.Text, Info.buttonUpgrade.Object.IsActive));
        Assert.NotEqual("???", Info.labelSpecials[2].Text);

        Choose(GearId.CatsEyeBand);
        Assert.Equal(("Found in Daily Dungeon", false), (Info.labelNext.Text, Info.buttonBuy.Object.IsActive));
    }

    [Fact]
    public void A_present_costs_nothing()
    {
        Open("popupGearShop");
        Tap("buttonTab2");
        Choose(GearId.AdventurersRing);
        Assert.Equal("Free", Info.buttonBuy.labelEquip.Text);
        TapIn(Info.Object, "buttonBuy");
        Assert.Equal((true, 5000, GearId.AdventurersRing), (Hero.ownedGear[GearId.AdventurersRing], Hero.currentGold, Hero.curGear[3]!.id));
    }
}
