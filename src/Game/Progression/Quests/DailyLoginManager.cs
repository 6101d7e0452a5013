namespace Tormalyn;

public class DailyRewardItemDef(int id, string name)
{
    /// <summary>Of the prize.</summary>
    public int Id = id;
    public string Name = name;
}

/// <summary>
/// A prize for each day on which the hero comes back, and gold for those who come back every day. The server's clock
/// counts.
/// </summary>
public static class DailyLoginManager
{
    public const int kRewardCount = 5, kGoldIncrement = 500, kGoldMax = 2500, kDayHours = 22, kTotalHours = 48;

    public static readonly DailyRewardItemDef[] DailyRewardData =
    [
        new(PrizeId.LoginDay1, "500 Gold"),
        new(PrizeId.LoginDay2, "3x Warrior's Drink"),
        new(PrizeId.LoginDay3, "5x Throwing Axes"),
        new(PrizeId.LoginDay4, "Elixir"),
        new(PrizeId.LoginDay5, "Skill Point Potion"),
    ];

    /// <summary>False while nobody knows the time; it is asked for then.</summary>
    public static bool LoginCheck(PlayerDef player)
    {
        if (Game.ServerSettings.EstablishedValidTime)
        {
            CheckLoginStreak(player, Game.ServerSettings.CurrentTimeUTC);
            return true;
        }
        Game.Server.PingServerForTime();
        return false;
    }

    public static void CheckLoginStreak(PlayerDef player, DateTime now)
    {
        var info = player.LoginInfo;
        if (!Invariant.TryParseDate(info.LastLoginTime, out var last))
        {
            Log.Info($"[Daily login] Couldn't parse login time: {info.LastLoginTime}");
            (last, info.LoginStreak) = (now.AddHours(-kDayHours - 1), -1);
        }
        var elapsed = now - last;
        // A clock that was ahead once must not shut him out until that day comes.
        if (elapsed < TimeSpan.Zero) info.LastLoginTime = Invariant.Format(now);
        if (elapsed < TimeSpan.FromHours(kDayHours)) return;

        info.LastLoginTime = Invariant.Format(now);
        if (elapsed > TimeSpan.FromHours(kTotalHours))
        {
            info.LoginStreak = -1;
            Game.AchievementM.ResetProgress(AchievementGoal.LoginStreak);
        }
        info.LoginStreak++;
        Game.AchievementM.UpdateProgress(AchievementGoal.LoginStreak, info.LoginStreak + 1, forceEqualValue: true);

        int day = info.LoginStreak % kRewardCount, gold = GetStreakGoldBonus(info.LoginStreak);
        // Every fifth day brings what the next ones will.
        if (day == 0 && info.LoginStreak > 0) gold = Math.Min(gold + kGoldIncrement, kGoldMax);
        AwardPrize(DailyRewardData[day].Id);
        if (gold > 0) Game.PlayerM.IncreaseCurrency(E.Currency.Gold, gold);
        SaveDataManager.SavePlayerData();
        ShowPopup(info, day);
    }

    public static int GetStreakGoldBonus(int streak) => Math.Min(streak / kRewardCount, kGoldMax / kGoldIncrement) * kGoldIncrement;

    public static void AwardPrize(int prizeId) => Game.MapM.AwardPrize(prizeId, showPopup: false);

    public static void ShowPopup(DailyLoginInfo info, int index)
    {
        if (Game.PopupM.SetActivePopup(E.PopupList.DailyLogin)?.GetBelow<PopupDailyLogin>() is not { } popup) return;
        int current = GetStreakGoldBonus(info.LoginStreak), target = Math.Min(current + kGoldIncrement, kGoldMax);
        string color = $"[{GameDetails.UIColors[(int)E.UIColors.Yellow]}]";
        popup.labelStreak.Text = current == 0 ? "Streak Bonus" : $"Streak Bonus {color}x{info.LoginStreak / kRewardCount}[-]";
        popup.SetStreakText(info.LoginCycle, kRewardCount, color);
        popup.UpdateProgress(current, target, info.LoginCycle);
        popup.SetUnlocked(DailyRewardData[index], index);
        for (int day = 0; day < kRewardCount; day++)
        {
            if (day < index) popup.SetClaimed(day);
            if (day > index) popup.SetLocked(day);
        }
    }
}
