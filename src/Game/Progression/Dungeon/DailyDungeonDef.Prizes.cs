namespace Tormalyn;

/// <summary>
/// Gives the prizes of the daily dungeon: one after a third of the day's target distance, one after two thirds, and the
/// final prize at its end.
/// </summary>
public partial class DailyDungeonDef
{
    /// <summary>Meters between the hero and a new prize chest.</summary>
    const float metersAhead = 4;
    const int prizeCount = 3;
    const int firstRandomPrizeId = (int)E.OtherPrizes.TwoxWarlocksTonic;
    const int lastRandomPrizeId = (int)E.OtherPrizes.FiveHolyBomb;
    const int metersBetweenSaves = 1000;

    /// <summary>
    /// Gives a prize if the hero has reached one, and saves the game every 1000 meters. Called each time the hero
    /// moves. Gives only one prize per call, so if the hero has passed two, he gets the second one with the next call.
    /// </summary>
    public void CheckPrizesAndSaveProgress()
    {
        var info = Game.CurDungeonInfo;
        bool hasPrizesLeft = info.AwardedPrizes < prizeCount && targetDistance > 0;
        if (hasPrizesLeft)
        {
            float progress = totalAccumulatedDist / targetDistance + metersAhead / (targetDistance + 0.5f);
            if (progress >= 1)
            {
                GiveFinalPrize();
                return;
            }

            bool reachedFirstPrize = info.AwardedPrizes == 0 && progress >= 0.333f;
            bool reachedSecondPrize = info.AwardedPrizes == 1 && progress >= 0.666f;
            if (reachedFirstPrize || reachedSecondPrize)
            {
                GiveRandomPrize();
                return;
            }
        }

        int meters = (int)(currentAccumulatedDist + 0.5f);
        if (meters > 0 && meters % metersBetweenSaves == 0) SaveDataManager.SavePlayerData();
    }

    void GiveFinalPrize()
    {
        Game.CurDungeonInfo.AwardedPrizes = prizeCount;
        Game.CurPlayerInv.AddItemEvenIfFull(UseableItemType.LootChestTier3);
        SpawnPrizeChest(itemId, isFinalPrize: true);
        SaveDataManager.SavePlayerData();
    }

    void GiveRandomPrize()
    {
        Game.CurDungeonInfo.AwardedPrizes++;
        int prizeId = Rng.Range(firstRandomPrizeId, lastRandomPrizeId + 1);
        Game.AwardPrize(prizeId, popup: false);
        SpawnPrizeChest(prizeId, isFinalPrize: false);
        SaveDataManager.SavePlayerData();
    }

    /// <summary>
    /// Spawns the chest that announces a prize. The chest isn't spawned as an object of the current wave, because some
    /// waves allow only one object and have already spawned it.
    /// </summary>
    public void SpawnPrizeChest(int prizeId, bool isFinalPrize)
    {
        int chestId = (int)(isFinalPrize ? E.Misc.EpicChest : E.Misc.SilverChest);
        var definition = Game.Data.battleObjects.battleObjectData[chestId];
        if (Game.GetOrInstantiateEnemy(definition, Game.LevelM.spawnPos, 1) is not { } chest) return;
        chest.Object.GetOrAdd<DungeonPrizeChest>().Init(prizeId, isFinalPrize);
        chest.ignoreLootDrop = true;
    }

    /// <summary>Gives the gear of the final prize if the hero doesn't own it yet.</summary>
    public void CheckTheyGotPrize()
    {
        int gearId = Game.DungeonSettings.ActiveItemId;
        if (!Game.GearM.OwnsGear(gearId)) Game.GearM.UpgradeLegendaryGear(gearId);
    }
}
