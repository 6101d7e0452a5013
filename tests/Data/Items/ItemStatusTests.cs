/*
 * Asks item definitions for values that they take from the saved state of the current hero. The
 * constructor puts a new hero between two others and selects him, a test changes his levels, slots
 * or counters, and the definition finds them through the static managers. A definition and the
 * hero are connected only by the id, which is the index in his lists. Save data and selection
 * outlive a test, so the constructor replaces the former and Dispose resets the latter.
 */
using Tormalyn;

namespace Tests.Data;

/// <summary>Tests for item properties that depend on the current hero: cost, level, unlocked, equipped.</summary>
public class ItemStatusTests : TestBase
{
    /// <summary>
    /// The same object as Players[1], so the definitions see what a test changes here.
    /// </summary>
    readonly PlayerDef hero = new();

    public ItemStatusTests()
    {
        SaveDataManager.SaveData = new GameSaveData { Players = [new(), hero, new()] };
        SaveDataManager.Settings = new SettingsDef();
        // Comes after the save data is set, so that there is a hero at index 1. The heroes beside
        // him stay unchanged, and code that read the wrong one would miss the changes.
        PlayerManager.SetCurrentPlayer(1);
    }

    public override void Dispose()
    {
        PlayerManager.SetCurrentPlayer(0);
        base.Dispose();
    }

    [Theory]
    [InlineData(0, 80, false)]
    [InlineData(1, 5, false)]
    [InlineData(5, 75, false)]
    [InlineData(6, 0, true)]
    public void Pet_can_be_bought_once_and_then_upgraded_to_its_maximum_level(int level, int cost, bool isMaxed)
    {
        var pet = new PetDef(0, cost: 80, "Bear", "", "", []) { reqLevel = 0 };
        hero.PetInfo.petLevels[PetId.Fairy] = level;

        Assert.Equal(isMaxed, pet.GetIsMaxed());
        Assert.Equal(level == 0, pet.CanBeBought());
        // Level 0 means not bought, so the cost is the price of 80, and from level 1 on it is that
        // of the next upgrade. At the maximum there is no next level, and the 0 in that row isn't
        // compared.
        if (!isMaxed) Assert.Equal(cost, pet.GetCost());

        // The list starts with the experience for level 1, hence the minus 1. Before the purchase
        // and at the maximum level the pet needs none.
        int xpForNextLevel = level is > 0 and < 6 ? pet.xpLevels[level - 1] : 0;
        Assert.Equal(xpForNextLevel, pet.GetXP()[1]);
    }

    [Fact]
    public void Ancient_Grimoire_raises_the_maximum_spell_level_from_5_to_10()
    {
        var spell = new SpellDef { id = 3 };
        // The entry is the level of the spell and not just a mark that the hero owns it.
        hero.ownedSpells[SpellId.Fireball] = 5;
        Assert.True(spell.GetIsMaxed());

        hero.KeyItemInfo.keyItems[KeyItemId.AncientGrimoire] = 1;
        Assert.False(spell.GetIsMaxed());

        hero.ownedSpells[SpellId.Fireball] = 10;
        Assert.True(spell.GetIsMaxed());
    }

    [Fact]
    public void Item_is_unlocked_only_when_all_its_requirements_are_met()
    {
        var item = new UseItemDef { id = 0, specialUnlockID = 4, reqLevel = 10, costType = 1, reqLegendLevel = 2 };
        Action[] meetRequirement =
        [
            () => hero.specialUnlocks[4] = 1,
            () => hero.level = 10,
            () => hero.KeyItemInfo.keyItems[KeyItemId.EpicKey] = 1,
            () => hero.LegendInfo.legendLevel = 2,
        ];
        foreach (var meetNext in meetRequirement)
        {
            // Checked before each step, so the item must still be locked when three of the four
            // requirements are met.
            Assert.False(item.GetIsUnlocked());
            meetNext();
        }
        Assert.True(item.GetIsUnlocked());

        // Everything else is still met, so an entry above 0 isn't enough for this item: with 2 it
        // is locked again.
        hero.KeyItemInfo.keyItems[KeyItemId.EpicKey] = 2;
        Assert.False(item.GetIsUnlocked());
    }

    [Fact]
    public void Only_items_spells_and_gear_in_the_heros_slots_count_as_equipped()
    {
        hero.curUseItems[2] = ItemId.NRGDrink;
        hero.curSpells[0] = SpellId.Holy;

        // The item slots contain id 7 and the spell slots id 8. Each id is also tried with the
        // other kind, which would fail if the slots were mixed up.
        Assert.True(new UseItemDef { id = 7 }.GetIsEquipped());
        Assert.False(new UseItemDef { id = 8 }.GetIsEquipped());

        Assert.False(new SpellDef { id = 7 }.GetIsEquipped());
        Assert.True(new SpellDef { id = 8 }.GetIsEquipped());

        // A new hero starts with the gear 0 and 36.
        var gear = Game.Data.gear.gearData;
        Assert.True(gear[0].GetIsEquipped());
        Assert.True(gear[36].GetIsEquipped());
        Assert.False(gear[1].GetIsEquipped());
    }

    [Theory]
    [InlineData(0, 7, false)]
    [InlineData(1, 8, false)]
    [InlineData(2, 9, true)]
    [InlineData(5, 7, false)]
    public void Key_item_has_the_value_of_its_level(int level, int value, bool isMaxed)
    {
        var item = new KeyItemDef(1, "", "", [7, 8, 9], [0, 10, 20], 0, 0);
        // The level is an index into the values, starting at 0, so level 2 is the last of three.
        // Level 5 lies outside and falls back to the first value, 7, without counting as the
        // maximum.
        hero.KeyItemInfo.keyItemLevels[KeyItemId.Leash] = level;

        Assert.Equal(value, item.GetValue());
        Assert.Equal(isMaxed, item.GetIsMaxed());
    }

    [Fact]
    public void Ad_removal_is_sold_once_per_device_and_other_offers_up_to_their_limit_per_hero()
    {
        hero.iapCounts[StoreItemId.RemoveAds] = 3;
        hero.iapCounts[StoreItemId.PetOrbSm] = 3;

        // The three purchases in the hero's counter don't matter for the ad removal, even with a
        // limit of 1. Only the setting decides, which isn't part of a hero. The orbs do use the
        // counter, but without a limit they are never sold out.
        Assert.False(new StoreItemDef { id = StoreItemId.RemoveAds, purchaseLimit = 1 }.IsMaxed);
        Assert.False(new StoreItemDef { id = StoreItemId.PetOrbSm }.IsMaxed);
        Assert.True(new StoreItemDef { id = StoreItemId.PetOrbSm, purchaseLimit = 3 }.IsMaxed);

        SaveDataManager.Settings.purchaseRemovedAds = true;
        Assert.True(new StoreItemDef { id = StoreItemId.RemoveAds }.IsMaxed);
    }

    [Fact]
    public void Next_prize_of_a_map_node_is_the_first_one_that_the_hero_has_not_won()
    {
        // The order in this list counts, not the size of the ids. With 5 and 9 won, the 3 between
        // them is next.
        var node = new MapNodeDef(0, "", E.NodeType.Minigame, -1, -1, 0) { mapNodePrizes = [5, 3, 9] };
        hero.MapInfo.prizesCollected[5] = 1;
        hero.MapInfo.prizesCollected[9] = 1;
        Assert.Equal(3, node.GetNextPrizeDef()!.id);
        // The first number is how many prizes the node has, the second how many of them the hero
        // has won.
        Assert.Equal([3, 2], node.GetPrizesCollected());

        hero.MapInfo.prizesCollected[3] = 1;
        Assert.Null(node.GetNextPrizeDef());

        var nodeWithoutPrizes = new MapNodeDef(0, "", E.NodeType.Shop, -1, -1, 0);
        Assert.Equal([0, 0], nodeWithoutPrizes.GetPrizesCollected());
    }

    [Fact]
    public void Item_description_shows_the_value_at_every_placeholder()
    {
        // The shown value is the fourth of the props. Both placeholders must be replaced, each
        // with its own color tags.
        var item = new UseItemDef { desc = "[value] and [value]", props = [0, 0, 0, 2.5f, 0] };
        Assert.Equal("[00ff00]2.5[-] and [00ff00]2.5[-]", item.FinalDesc);
    }
}
