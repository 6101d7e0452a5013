namespace Tormalyn;

/// <summary>Prizes at a third, at two thirds and at the end of the way that a hero has to run in a day.</summary>
public partial class DailyDungeonDef
{
    /// <summary>The chest stands a little ahead of him.</summary>
    const float metresAhead = 4;

    const int allPrizes = 3, metresBetweenSaves = 1000;
    const int greatChest = (int)E.Misc.EpicChest, smallChest = (int)E.Misc.SilverChest;

    /// <summary>
    /// Asked with every step. One prize at a time: who runs past two gets the second with the next step.
    /// </summary>
    public void CheckPrizesAndSaveProgress()
    {
        var info = Game.CurDungeonInfo;
        // Without settings there is no way to go, and nothing to win.
        if (info.AwardedPrizes < allPrizes && targetDistance > 0)
        {
            float way = totalAccumulatedDist / targetDistance + metresAhead / (targetDistance + 0.5f);
            if (way >= 1)
            {
                info.AwardedPrizes = allPrizes;
                Game.CurPlayerInv.AddItemEvenIfFull(UseableItemType.LootChestTier3);
                SpawnPrizeChest(itemId, isFinalPrize: true);
                SaveDataManager.SavePlayerData();
                return;
            }
            if (info.AwardedPrizes == 1 && way >= 0.666f || info.AwardedPrizes == 0 && way >= 0.333f)
            {
                info.AwardedPrizes++;
                int prize = Rng.Range((int)E.OtherPrizes.TwoxWarlocksTonic, (int)E.OtherPrizes.FiveHolyBomb + 1);
                Game.AwardPrize(prize, popup: false);
                SpawnPrizeChest(prize, isFinalPrize: false);
                SaveDataManager.SavePlayerData();
                return;
            }
        }
        if ((int)(currentAccumulatedDist + 0.5f) is var metres && metres > 0 && metres % metresBetweenSaves == 0)
            SaveDataManager.SavePlayerData();
    }

    /// <summary>It comes beside the wave: a stretch with a find has room for only one thing of its own.</summary>
    public void SpawnPrizeChest(int prizeId, bool isFinalPrize)
    {
        var row = Game.Data.battleObjects.battleObjectData[isFinalPrize ? greatChest : smallChest];
        if (Game.GetOrInstantiateEnemy(row, Game.LevelM.spawnPos, 1) is not { } chest) return;
        chest.Object.GetOrAdd<DungeonPrizeChest>().Init(prizeId, isFinalPrize);
        chest.ignoreLootDrop = true;
    }

    public void CheckTheyGotPrize()
    {
        int gear = Game.DungeonSettings.ActiveItemId;
        if (!Game.GearM.OwnsGear(gear)) Game.GearM.UpgradeLegendaryGear(gear);
    }
}
