using Tests.Bot;
using Tormalyn;

namespace Tests.Restless;

/// <summary>Creates the heroes for the random tests.</summary>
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
}
