namespace Tormalyn.Content;

/// Opens a chest of any tier: `--screen chest0`. 3 to 6 are pouches, 9 and 10 the boxes of the road.
static class PrizeTrial
{
    /// False when there is no such chest.
    public static bool Open(string number)
    {
        if (!int.TryParse(number, out int tier) || !Enum.IsDefined((LootChestTier)tier)) return false;
        var boxes = Game.BonusBoxSettings;
        switch ((LootChestTier)tier)
        {
            case LootChestTier.BonusBoxMini: boxes.miniDef.ShowPopup(); break;
            case LootChestTier.BonusBoxMega: boxes.megaDef.ShowPopup(); break;
            default: LootChestManager.RewardPlayer((LootChestTier)tier); break;
        }
        return true;
    }

    /// After so many days in a row: `--screen login4`. False when that is no number.
    public static bool ComeBack(string days)
    {
        if (!int.TryParse(days, out int streak)) return false;
        DailyLoginManager.ShowPopup(new DailyLoginInfo { LoginStreak = streak }, streak % DailyLoginManager.kRewardCount);
        return true;
    }

    /// One has been collected, one can be, and one has just begun; two boosts are running.
    public static void ShowQuests()
    {
        var hero = Game.CurPlayer;
        hero.crusades = [.. CrusadeManager.GenerateDailyCrusades(hero, 3)];
        (hero.crusades[0].status, hero.crusades[1].status) = (CrusadeStatus.collectedAward, CrusadeStatus.completed);
        hero.lastCrusadeTimeStamp = Plain.Text(Game.ServerSettings.Now);
        TimedBuffManager.AddTimedBuffOfType(TimedBuffTypes.Defence);
        TimedBuffManager.AddTimedBuffOfType(TimedBuffTypes.BonusGold);
        TimedBuffManager.ModMins(hero.curBuffs[(int)TimedBuffTypes.BonusGold]!, -50);
        Game.QuestM.ShowQuestPopup(null);
    }

    /// In the middle of the second tier.
    public static void ShowParty(Action open)
    {
        const string quest = "id=7|Goal_Type=DISTALL|Name=The Long Way Round|Description=Run, run, and run some more. In any mode.|Active=True"
            + "|Goal=90000|Current=61500|PersonalGoal1=10000|PersonalGoal2=10000|PersonalGoal3=10000|SecondsLeft=200000";
        ServerManager.CurrentGlobalGoal = new GlobalGoal(quest);
        SaveDataManager.SaveData.goalInformation = new GlobalGoalInfo(ServerManager.CurrentGlobalGoal) { fullProgress = 15000 };
        open();
    }
}
