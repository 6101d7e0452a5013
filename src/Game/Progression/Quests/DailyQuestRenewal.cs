namespace Tormalyn;

/// <summary>Each hero who has daily quests gets three new ones when their time is over.</summary>
static class DailyQuestRenewal
{
    public static void RenewIfDue(GameServerSettings settings, bool isTimeKnown)
    {
        var now = isTimeKnown ? settings.CurrentTimeUTC : Device.UtcNow;
        int hours = isTimeKnown ? settings.Misc.crusadeHourRequirement : CrusadeManager.defaultHoursActive;
        bool isRenewed = false;
        for (int slot = 0; slot < SaveDataManager.HeroCount; slot++)
        {
            var hero = SaveDataManager.SaveData.Players[slot];
            Game.GetInventory(hero).InitInventory();
            if (!Invariant.TryParseDate(hero.lastCrusadeTimeStamp, out var last))
            {
                Log.Error($"Couldnt Parse time on Player Slot {slot}");
                last = new DateTime(2000, 1, 1, 12, 0, 0);
            }
            // A clock that was ahead once must not keep new quests away until that day comes.
            if (last > now) hero.lastCrusadeTimeStamp = Invariant.Format(now);
            if (hero.KeyItemInfo.keyItemLevels[KeyItemId.QuestScroll] != 1 || last.AddHours(hours) > now) continue;
            hero.lastCrusadeTimeStamp = Invariant.Format(now);
            // Those that he has finished wait for him to fetch what they give.
            hero.crusades = [.. hero.crusades.Where(static quest => quest.status == CrusadeStatus.completed),
                .. CrusadeManager.GenerateDailyCrusades(hero, Rng.Range(1, 1000))];
            isRenewed = true;
        }
        if (isRenewed) SaveDataManager.SavePlayerData();
    }
}
