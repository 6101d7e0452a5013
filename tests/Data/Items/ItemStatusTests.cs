using Tormalyn;

namespace Tests.Data;

/// <summary>What a thing says of itself for the hero who is playing.</summary>
public class ItemStatusTests : TestBase
{
    readonly PlayerDef hero = new();

    public ItemStatusTests()
    {
        SaveDataManager.SaveData = new GameSaveData { Players = [new(), hero, new()] };
        SaveDataManager.Settings = new SettingsDef();
        PlayerManager.SetCurrentPlayer(1);
    }

    public override void Dispose()
    {
        PlayerManager.SetCurrentPlayer(0);
        base.Dispose();
    }

    [Theory]
    [InlineData(0, 80, false), InlineData(1, 5, false), InlineData(5, 75, false), InlineData(6, 0, true)]
    public void A_pet_is_bought_and_then_taught(int level, int cost, bool isMaxed)
    {
        var pet = new PetDef(0, cost: 80, "Bear", "", "", []) { reqLevel = 0 };
        hero.PetInfo.petLevels[PetId.Fairy] = level;

        Assert.Equal((isMaxed, level == 0), (pet.GetIsMaxed(), pet.CanBeBought()));
        if (!isMaxed) Assert.Equal(cost, pet.GetCost());
        Assert.Equal(level is > 0 and < 6 ? pet.xpLevels[level - 1] : 0, pet.GetXP()[1]);
    }

    [Fact]
    public void The_grimoire_teaches_five_more_levels()
    {
        var spell = new SpellDef { id = 3 };
        hero.ownedSpells[SpellId.Fireball] = 5;
        Assert.True(spell.GetIsMaxed());
        hero.KeyItemInfo.keyItems[KeyItemId.AncientGrimoire] = 1;
        Assert.False(spell.GetIsMaxed());
        hero.ownedSpells[SpellId.Fireball] = 10;
        Assert.True(spell.GetIsMaxed());
    }

    [Fact]
    public void Every_lock_of_an_item_must_be_open()
    {
        var item = new UseItemDef { id = 0, specialUnlockID = 4, reqLevel = 10, costType = 1, reqLegendLevel = 2 };
        Action[] keys =
        [
            () => hero.specialUnlocks[4] = 1,
            () => hero.level = 10,
            () => hero.KeyItemInfo.keyItems[KeyItemId.EpicKey] = 1,
            () => hero.LegendInfo.legendLevel = 2,
        ];
        foreach (var open in keys)
        {
            Assert.False(item.GetIsUnlocked());
            open();
        }
        Assert.True(item.GetIsUnlocked());
        hero.KeyItemInfo.keyItems[KeyItemId.EpicKey] = 2;
        Assert.False(item.GetIsUnlocked());
    }

    [Fact]
    public void Worn_and_packed_things_count_as_equipped()
    {
        hero.curUseItems[2] = ItemId.NRGDrink;
        hero.curSpells[0] = SpellId.Holy;
        var gear = Game.Data.gear.gearData;
        Assert.Equal((true, false), (new UseItemDef { id = 7 }.GetIsEquipped(), new UseItemDef { id = 8 }.GetIsEquipped()));
        Assert.Equal((false, true), (new SpellDef { id = 7 }.GetIsEquipped(), new SpellDef { id = 8 }.GetIsEquipped()));
        Assert.Equal((true, true, false), (gear[0].GetIsEquipped(), gear[36].GetIsEquipped(), gear[1].GetIsEquipped()));
    }

    [Theory]
    [InlineData(0, 7, false), InlineData(1, 8, false), InlineData(2, 9, true), InlineData(5, 7, false)]
    public void A_key_item_has_a_value_for_each_level(int level, int value, bool isMaxed)
    {
        var item = new KeyItemDef(1, "", "", [7, 8, 9], [0, 10, 20], 0, 0);
        hero.KeyItemInfo.keyItemLevels[KeyItemId.Leash] = level;
        Assert.Equal((value, isMaxed), (item.GetValue(), item.GetIsMaxed()));
    }

    [Fact]
    public void Offers_that_last_belong_to_the_device()
    {
        hero.iapCounts[StoreItemId.RemoveAds] = hero.iapCounts[StoreItemId.PetOrbSm] = 3;
        Assert.False(new StoreItemDef { id = StoreItemId.RemoveAds, purchaseLimit = 1 }.IsMaxed);
        Assert.False(new StoreItemDef { id = StoreItemId.PetOrbSm }.IsMaxed);
        Assert.True(new StoreItemDef { id = StoreItemId.PetOrbSm, purchaseLimit = 3 }.IsMaxed);
        SaveDataManager.Settings.purchaseRemovedAds = true;
        Assert.True(new StoreItemDef { id = StoreItemId.RemoveAds }.IsMaxed);
    }

    [Fact]
    public void The_next_prize_is_the_first_that_is_not_won()
    {
        var node = new MapNodeDef(0, "", E.NodeType.Minigame, -1, -1, 0) { mapNodePrizes = [5, 3, 9] };
        hero.MapInfo.prizesCollected[5] = hero.MapInfo.prizesCollected[9] = 1;
        Assert.Equal(3, node.GetNextPrizeDef()!.id);
        Assert.Equal([3, 2], node.GetPrizesCollected());
        hero.MapInfo.prizesCollected[3] = 1;
        Assert.Null(node.GetNextPrizeDef());
        Assert.Equal([0, 0], new MapNodeDef(0, "", E.NodeType.Shop, -1, -1, 0).GetPrizesCollected());
    }

    [Fact]
    public void Every_mark_in_a_text_shows_the_value() =>
        Assert.Equal("[00ff00]2.5[-] and [00ff00]2.5[-]",
            new UseItemDef { desc = "[value] and [value]", props = [0, 0, 0, 2.5f, 0] }.FinalDesc);
}
