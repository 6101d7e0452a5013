namespace Tormalyn.Content;

/// <summary>Shows chests, prizes and quests, for example <c>--screen chest0</c>.</summary>
static class PrizeTryout
{
    /// <summary>
    /// Opens a chest with the number of its <see cref="LootChestTier"/>. Returns false if the tier doesn't exist.
    /// </summary>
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

    /// <summary>
    /// Shows the daily reward after a number of days in a row, for example with <c>--screen login4</c>. Returns false
    /// if the text is not a number.
    /// </summary>
    public static bool TryShowDailyLogin(string days)
    {
        if (!int.TryParse(days, out int streak) || streak < 0) return false;
        int reward = streak % DailyLoginManager.kRewardCount;
        DailyLoginManager.ShowPopup(new DailyLoginInfo { LoginStreak = streak }, reward);
        return true;
    }

    /// <summary>Shows the prize for the last day of the daily rewards.</summary>
    public static void ShowDailyPrize()
    {
        var reward = DailyLoginManager.DailyRewardData[^1];
        Game.PopupM.Open<PopupDailyPrize>(E.PopupList.DailyPrize)?.SetValue(Game.MapM.GetPrizeDefByID(reward.Id),
            reward.Name, "itemIcon_21", "UI/WorldMap/cmpContainerChestTier4", onChestPostOpen: null);
    }

    /// <summary>
    /// Shows the popup for equipping a rune. The popup needs the rune shop, since it equips the rune selected there.
    /// </summary>
    public static void ShowRuneSlots()
    {
        RuneManager.AddRuneToPlayerInventory(RuneRarity.Epic);
        RuneManager.EquipUnlockStatus[0] = 1;
        RuneManager.EquipUnlockStatus[1] = 1;
        PopupManager.ShowRuneShop();
        PopupRuneShop.Instance!.clickedInvRuneDef = RuneManager.GetRuneDefFromInv(0);
        PopupManager.ShowRuneEquip();
    }

    /// <summary>Shows a pet charm that the hero can afford.</summary>
    public static void ShowPetCharm()
    {
        var pet = Game.PetM.GetPetByID(0)!;
        var charm = Game.PetM.GetPetCharmByID(pet.charmIds[0])!;
        Game.CurPlayer.PetInfo.petLevels[pet.id] = Math.Max(1, charm.reqLevel);
        Game.CurPlayer.currentGold = charm.cost;
        Game.PopupM.Open<PopupPetCharm>(E.PopupList.PetCharm)?.SetContent(charm, pet);
    }

    /// <summary>
    /// Shows three quests (one whose reward was collected, one that is completed, and a new one) and two active buffs.
    /// </summary>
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

    /// <summary>Opens a popup during a party quest in which the hero has reached half of the second tier.</summary>
    public static void OpenWithPartyQuest(Action openPopup)
    {
        const string quest = "id=7|Goal_Type=DISTALL|Name=The Long Way Home"
            + "|Description=Run, run, and run some more. In any mode.|Active=True|Goal=90000|Current=61500"
            + "|PersonalGoal1=10000|PersonalGoal2=10000|PersonalGoal3=10000|SecondsLeft=200000";
        ServerManager.CurrentGlobalGoal = new GlobalGoal(quest);
        SaveDataManager.SaveData.goalInformation =
            new GlobalGoalInfo(ServerManager.CurrentGlobalGoal) { fullProgress = 15000 };
        openPopup();
    }
}
