using Tests.Bot;
using Tormalyn;

namespace Tests.Restless;

/// <summary>
/// Creates the heroes for the random tests. Also lists their possessions as text, so that the tests can check that a
/// restart doesn't change them.
/// </summary>
static class RandomHeroes
{
    /// <summary>The key items with a lower id are found during runs.</summary>
    const int foundKeyItemCount = 23;

    /// <summary>
    /// Leaves the first hero as he is, and creates two more: one who can buy everything, and one near the end of the
    /// map.
    /// </summary>
    public static void Create(Random random)
    {
        PlayerManager.SetCurrentPlayer(1);
        int firstLevel = random.Next(2, 30);
        CreateHero(random, firstLevel, gold: 5_000_000, mapProgress: random.NextSingle() / 2);

        PlayerManager.SetCurrentPlayer(2);
        int secondLevel = random.Next(40, GameDetails.maxLevel + 1);
        CreateHero(random, secondLevel, gold: random.Next(200_000), mapProgress: 1);
    }

    /// <param name="mapProgress">The fraction of the map that the hero has completed.</param>
    static void CreateHero(Random random, int level, int gold, float mapProgress)
    {
        HeroSetup.CreateHero(level);
        var hero = PlayerManager.CurPlayer;
        foreach (var gear in hero.curGear.OfType<GearDef>()) hero.ownedGear[gear.id] = true;
        hero.currentGold = gold;
        hero.currencyEpicCoins = gold / 100;
        hero.giftPieces = gold / 1000;
        hero.currencyChallengeTickets = random.Next(10);
        hero.PetInfo.petOrbs = gold / 1000;
        hero.skillPoints = random.Next(20);
        hero.statsOverall[(int)E.StatsOverall.TotalVellTime] = 600 * level;

        for (int id = 0; id < foundKeyItemCount; id++)
        {
            bool hasKeyItem = random.NextSingle() < 0.7f + mapProgress;
            if (hasKeyItem) hero.KeyItemInfo.keyItems[id] = 1;
        }
        int completedNodeCount = (int)(mapProgress * GameDetails.mapNodePath.Length);
        foreach (int node in GameDetails.mapNodePath.Take(completedNodeCount))
        {
            hero.MapInfo.nodeStatus[node] = 1;
            hero.MapInfo.curNode = node;
        }

        LootChestManager.GiveNewChestOfTier(LootChestTier.LootChestTier2);
        var itemTypes = Enum.GetValues<UseableItemType>()[..^1];
        for (int i = 0; i < 6; i++) Game.CurPlayerInv.AddItem(random.GetItems(itemTypes, 1)[0]);
    }

    /// <summary>Returns a text line for each hero and each kind of possession, such as gear or spells.</summary>
    public static string[] DescribePossessions() =>
    [
        .. SaveDataManager.SaveData.Players
            .SelectMany((hero, slot) => DescribePossessions(hero).Select(line => $"hero {slot} {line}")),
    ];

    static string[] DescribePossessions(PlayerDef hero)
    {
        var bag = (hero.useItemInventory?.items ?? []).OfType<UseableItem>();
        return
        [
            Describe("currencies", [hero.currentGold, hero.currencyEpicCoins, hero.currencyChallengeTickets]),
            Describe("other currencies", [hero.PetInfo.petOrbs, hero.giftPieces]),
            Describe("progress", [hero.level, hero.xp, hero.skillPoints]),
            Describe("legend progress", [hero.LegendInfo.legendLevel, hero.LegendInfo.perkPoints]),
            Describe("gear", hero.ownedGear),
            Describe("equipped gear", hero.curGear.Select(gear => gear?.id)),
            Describe("legendary gear", hero.legendaryGearLevels),
            Describe("skills", hero.ownedSkills),
            Describe("perks", hero.LegendInfo.perkLevels),
            Describe("spells", hero.ownedSpells),
            Describe("items", hero.ownedUseItems),
            Describe("equipped items and spells", hero.curUseItems.Concat(hero.curSpells)),
            Describe("key items", hero.KeyItemInfo.keyItems),
            Describe("pets", hero.PetInfo.petLevels.Concat(hero.PetInfo.petCharms).Append(hero.PetInfo.curPet)),
            Describe("map", hero.MapInfo.nodeStatus),
            Describe("runes", [hero.inventoryRunes.Count, hero.equippedRunes.Count(rune => rune is not null)]),
            Describe("chests", hero.lootChests.Select(chest => chest?.tier)),
            Describe("bag", bag.Select(item => item.itemType)),
        ];
    }

    static string Describe<T>(string name, IEnumerable<T> values) => $"{name}: {string.Join(",", values)}";
}
