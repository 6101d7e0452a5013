namespace Tormalyn.Content;

/// <summary>
/// Opens a chest of any tier: <c>--screen chest0</c>. 3 to 6 are pouches, 9 and 10 the boxes of the road.
/// </summary>
static class PrizeTryout
{
    /// <summary>False when there is no such chest.</summary>
    public static bool TryOpenChest(string number)
    {
        if (!int.TryParse(number, out int tier) || tier is < 0 or >= (int)LootChestTier.COUNT) return false;
        var boxes = Game.BonusBoxSettings;
        switch ((LootChestTier)tier)
        {
            case LootChestTier.BonusBoxMini:
                boxes.miniDef.ShowPopup();
                break;
            case LootChestTier.BonusBoxMega:
                boxes.megaDef.ShowPopup();
                break;
            default:
                LootChestManager.RewardPlayer((LootChestTier)tier);
                break;
        }
        return true;
    }

    /// <summary>After so many days in a row: <c>--screen login4</c>. False when that is no number.</summary>
    public static bool TryShowDailyLogin(string days)
    {
        if (!int.TryParse(days, out int streak) || streak < 0) return false;
        DailyLoginManager.ShowPopup(new DailyLoginInfo { LoginStreak = streak }, streak % DailyLoginManager.kRewardCount);
        return true;
    }

    public static void ShowDailyPrize()
    {
        var last = DailyLoginManager.DailyRewardData[^1];
        Game.PopupM.Open<PopupDailyPrize>(E.PopupList.DailyPrize)?.SetValue(Game.MapM.GetPrizeDefByID(last.Id), last.Name, "itemIcon_21",
            "UI/WorldMap/cmpContainerChestTier4", onChestPostOpen: null);
    }

    /// <summary>It lies over the page of the runes, and sets the one that is looked at there.</summary>
    public static void ShowRuneSlots()
    {
        RuneManager.AddRuneToPlayerInventory(RuneRarity.Epic);
        RuneManager.EquipUnlockStatus[0] = RuneManager.EquipUnlockStatus[1] = 1;
        PopupManager.ShowRuneShop();
        PopupRuneShop.Instance!.clickedInvRuneDef = RuneManager.GetRuneDefFromInv(0);
        PopupManager.ShowRuneEquip();
    }

    /// <summary>One that can be bought.</summary>
    public static void ShowPetCharm()
    {
        var pet = Game.PetM.GetPetByID(0)!;
        var charm = Game.PetM.GetPetCharmByID(pet.charmIds[0])!;
        Game.CurPlayer.PetInfo.petLevels[pet.id] = Math.Max(1, charm.reqLevel);
        Game.CurPlayer.currentGold = charm.cost;
        Game.PopupM.Open<PopupPetCharm>(E.PopupList.PetCharm)?.SetContent(charm, pet);
    }

    /// <summary>One has been collected, one can be, and one has just begun; two buffs are running.</summary>
    public static void ShowQuests()
    {
        var hero = Game.CurPlayer;
        hero.crusades = [.. CrusadeManager.GenerateDailyCrusades(hero, 3)];
        hero.crusades[0].status = CrusadeStatus.collectedAward;
        hero.crusades[1].status = CrusadeStatus.completed;
        hero.lastCrusadeTimeStamp = Invariant.Format(Game.ServerSettings.Now);
        TimedBuffManager.AddTimedBuffOfType(TimedBuffTypes.Defence);
        TimedBuffManager.AddTimedBuffOfType(TimedBuffTypes.BonusGold);
        TimedBuffManager.ModMins(hero.curBuffs[(int)TimedBuffTypes.BonusGold]!, -50);
        Game.QuestM.ShowQuestPopup(null);
    }

    /// <summary>In the middle of the second tier.</summary>
    public static void OpenWithPartyQuest(Action openPopup)
    {
        const string quest = "id=7|Goal_Type=DISTALL|Name=The Long Way Round|Description=Run, run, and run some more. In any mode.|Active=True"
            + "|Goal=90000|Current=61500|PersonalGoal1=10000|PersonalGoal2=10000|PersonalGoal3=10000|SecondsLeft=200000";
        ServerManager.CurrentGlobalGoal = new GlobalGoal(quest);
        SaveDataManager.SaveData.goalInformation = new GlobalGoalInfo(ServerManager.CurrentGlobalGoal) { fullProgress = 15000 };
        openPopup();
    }
}
