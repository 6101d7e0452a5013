namespace Tormalyn;

public class DailyRewardItemDef(int id, string name)
{
    /// <summary>Id of the prize.</summary>
    public int Id = id;
    public string Name = name;
}

/// <summary>
/// Gives a prize for each day on which the player starts the game, and gold for many days in a row. Uses the server's
/// time.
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

    /// <summary>
    /// Gives today's prize and returns true. If the server's time isn't known yet, requests it and returns false.
    /// </summary>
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

    /// <summary>Gives the prize and the streak bonus if at least 22 hours have passed since the last prize.</summary>
    public static void CheckLoginStreak(PlayerDef player, DateTime now)
    {
        var info = player.LoginInfo;
        if (!Invariant.TryParseDate(info.LastLoginTime, out var lastLogin))
        {
            Log.Info($"[Daily login] Couldn't parse login time: {info.LastLoginTime}");
            lastLogin = now.AddHours(-kDayHours - 1);
            info.LoginStreak = -1;
        }

        // If the last login is in the future, the clock was wrong at that time. Without this correction, the hero would
        // get no prize until that date.
        var elapsed = now - lastLogin;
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

        // The streak bonus increases every five days. On the day when it increases, the hero gets one increment more.
        int day = info.LoginStreak % kRewardCount;
        int gold = GetStreakGoldBonus(info.LoginStreak);
        if (day == 0 && info.LoginStreak > 0) gold = Math.Min(gold + kGoldIncrement, kGoldMax);

        AwardPrize(DailyRewardData[day].Id);
        if (gold > 0) Game.PlayerM.IncreaseCurrency(E.Currency.Gold, gold);
        SaveDataManager.SavePlayerData();
        ShowPopup(info, day);
    }

    public static int GetStreakGoldBonus(int streak)
    {
        int increments = Math.Min(streak / kRewardCount, kGoldMax / kGoldIncrement);
        return increments * kGoldIncrement;
    }

    public static void AwardPrize(int prizeId) => Game.MapM.AwardPrize(prizeId, showPopup: false);

    /// <summary>Opens the popup with the prizes of all five days.</summary>
    /// <param name="index">Index of today's prize.</param>
    public static void ShowPopup(DailyLoginInfo info, int index)
    {
        if (Game.PopupM.SetActivePopup(E.PopupList.DailyLogin)?.GetBelow<PopupDailyLogin>() is not { } popup) return;
        int currentBonus = GetStreakGoldBonus(info.LoginStreak);
        int nextBonus = Math.Min(currentBonus + kGoldIncrement, kGoldMax);
        string color = $"[{GameDetails.UIColors[(int)E.UIColors.Yellow]}]";

        popup.labelStreak.Text = currentBonus == 0
            ? "Streak Bonus"
            : $"Streak Bonus {color}x{info.LoginStreak / kRewardCount}[-]";
        popup.SetStreakText(info.LoginCycle, kRewardCount, color);
        popup.UpdateProgress(currentBonus, nextBonus, info.LoginCycle);
        popup.SetUnlocked(DailyRewardData[index], index);
        for (int day = 0; day < kRewardCount; day++)
        {
            if (day < index) popup.SetClaimed(day);
            if (day > index) popup.SetLocked(day);
        }
    }
}
