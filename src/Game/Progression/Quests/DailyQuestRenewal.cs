namespace Tormalyn;

/// <summary>Gives new daily quests to all heroes who have unlocked them.</summary>
static class DailyQuestRenewal
{
    /// <summary>Replaces the quests of each hero whose quests have expired.</summary>
    /// <param name="isTimeKnown">If false, the server's time and settings haven't been downloaded yet.</param>
    public static void RenewIfDue(GameServerSettings settings, bool isTimeKnown)
    {
        var now = isTimeKnown ? settings.CurrentTimeUTC : Device.UtcNow;
        int hoursActive = isTimeKnown ? settings.Misc.crusadeHourRequirement : CrusadeManager.defaultHoursActive;
        bool hasNewQuests = false;
        for (int playerIndex = 0; playerIndex < SaveDataManager.HeroCount; playerIndex++)
        {
            var hero = SaveDataManager.SaveData.Players[playerIndex];
            Game.GetInventory(hero).InitInventory();
            if (!Invariant.TryParseDate(hero.lastCrusadeTimeStamp, out var lastRenewal))
            {
                Log.Error($"Couldnt Parse time on Player Slot {playerIndex}");
                lastRenewal = new DateTime(2000, 1, 1, 12, 0, 0);
            }

            // If the time is in the future, the clock was wrong. Without this correction, the hero would get no new
            // quests until that date.
            if (lastRenewal > now) hero.lastCrusadeTimeStamp = Invariant.Format(now);

            bool hasUnlockedQuests = hero.KeyItemInfo.keyItemLevels[KeyItemId.QuestScroll] == 1;
            bool areExpired = lastRenewal.AddHours(hoursActive) <= now;
            if (!hasUnlockedQuests || !areExpired) continue;

            // Completed quests stay until the player collects their rewards.
            var completedQuests = hero.crusades.Where(static quest => quest.status == CrusadeStatus.completed);
            hero.lastCrusadeTimeStamp = Invariant.Format(now);
            hero.crusades = [.. completedQuests, .. CrusadeManager.GenerateDailyCrusades(hero, Rng.Range(1, 1000))];
            hasNewQuests = true;
        }
        if (hasNewQuests) SaveDataManager.SavePlayerData();
    }
}
