using Tests.Bot;
using Tormalyn;

namespace Tests.Restless;

/// <summary>Whom the restless player finds on his machine, and what of them must outlast a night.</summary>
static class RandomHeroes
{
    const int keyItemsOfTheRoad = 23;

    /// <summary>One who has never run, one who can buy everything, and one near the end of the map.</summary>
    public static void Create(Random mood)
    {
        PlayerManager.SetCurrentPlayer(1);
        Grow(mood, level: mood.Next(2, 30), purse: 5_000_000, travelled: mood.NextSingle() / 2);
        PlayerManager.SetCurrentPlayer(2);
        Grow(mood, level: mood.Next(40, GameDetails.maxLevel + 1), purse: mood.Next(200_000), travelled: 1);
    }

    static void Grow(Random mood, int level, int purse, float travelled)
    {
        HeroSetup.CreateHero(level);
        var hero = PlayerManager.CurPlayer;
        foreach (var worn in hero.curGear.OfType<GearDef>()) hero.ownedGear[worn.id] = true;
        (hero.currentGold, hero.currencyEpicCoins, hero.giftPieces) = (purse, purse / 100, purse / 1000);
        (hero.currencyChallengeTickets, hero.PetInfo.petOrbs, hero.skillPoints) = (mood.Next(10), purse / 1000, mood.Next(20));
        hero.statsOverall[(int)E.StatsOverall.TotalVellTime] = 600 * level;
        for (int id = 0; id < keyItemsOfTheRoad; id++)
            if (mood.NextSingle() < 0.7f + travelled) hero.KeyItemInfo.keyItems[id] = 1;
        foreach (int node in GameDetails.mapNodePath.Take((int)(travelled * GameDetails.mapNodePath.Length)))
            (hero.MapInfo.nodeStatus[node], hero.MapInfo.curNode) = (1, node);
        for (int i = 0; i < 6; i++) Game.CurPlayerInv.AddItem(mood.GetItems(Enum.GetValues<UseableItemType>()[..^1], 1)[0]);
    }

    /// <summary>What all three have, a line for each kind of thing.</summary>
    public static string[] DescribePossessions() =>
        [.. SaveDataManager.SaveData.Players.SelectMany((hero, slot) => Of(hero).Select(line => $"hero {slot} {line}"))];

    static string[] Of(PlayerDef hero) =>
    [
        Line("purse", [hero.currentGold, hero.currencyEpicCoins, hero.currencyChallengeTickets, hero.PetInfo.petOrbs, hero.giftPieces]),
        Line("growth", [hero.level, hero.xp, hero.skillPoints, hero.LegendInfo.legendLevel, hero.LegendInfo.perkPoints]),
        Line("gear", hero.ownedGear), Line("worn", hero.curGear.Select(gear => gear?.id)), Line("legends", hero.legendaryGearLevels),
        Line("skills", hero.ownedSkills), Line("perks", hero.LegendInfo.perkLevels), Line("spells", hero.ownedSpells),
        Line("items", hero.ownedUseItems), Line("belt", hero.curUseItems.Concat(hero.curSpells)),
        Line("key items", hero.KeyItemInfo.keyItems),
        Line("pets", hero.PetInfo.petLevels.Concat(hero.PetInfo.petCharms).Append(hero.PetInfo.curPet)),
        Line("map", hero.MapInfo.nodeStatus),
        Line("runes", [hero.inventoryRunes.Count, hero.equippedRunes.Count(rune => rune is not null)]),
        Line("chests", hero.lootChests.Select(chest => chest?.tier)),
        Line("bag", (hero.useItemInventory?.items ?? []).OfType<UseableItem>().Select(thing => thing.itemType)),
    ];

    static string Line<T>(string name, IEnumerable<T> values) => $"{name}: {string.Join(",", values)}";
}
