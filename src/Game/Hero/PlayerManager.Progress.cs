/*
 * Reads and writes the flag and counter lists of whichever hero CurPlayerIndex selects, using ids
 * as list indexes. Ids outside a list are ignored or give a default, and IsValidId also logs them.
 * TriggeredEvent saves at once, while changes to dialogs, metrics and unlocks stay in memory until
 * the next save.
 */
namespace Tormalyn;

/// <summary>Flags and counters of the saved hero: events, dialogs, metrics, options and unlocks.</summary>
public partial class PlayerManager
{
    public bool HasEventTriggered(int id) =>
        IsValidId(CurPlayer.eventsTriggered, id, "event") && CurPlayer.eventsTriggered[id] == 1;

    public void TriggeredEvent(int id)
    {
        if (!IsValidId(CurPlayer.eventsTriggered, id, "event")) return;

        CurPlayer.eventsTriggered[id] = 1;
        // Triggering this event again replaces the current crusades, because nothing checks
        // whether the flag was already set.
        if (id == EventId.QuestScroll)
        {
            CurPlayer.crusades = [.. CrusadeManager.GenerateDailyCrusades(CurPlayer, Rng.Range(1, 1000))];
            CurPlayer.lastCrusadeTimeStamp = Invariant.Format(Device.UtcNow);
        }

        // Saving last puts the flag, the new crusades and their UTC timestamp into the same save.
        SaveDataManager.SavePlayerData_V2();
    }

    public bool HasSeenDialog(int id) => (uint)id < CurPlayer.dialogSeen.Count && CurPlayer.dialogSeen[id] == 1;

    public void SawDialog(int id)
    {
        if (IsValidId(CurPlayer.dialogSeen, id, "dialog")) CurPlayer.dialogSeen[id] = 1;
    }

    public void MetricTrigger(int id)
    {
        if ((uint)id < CurPlayer.metricTrackers.Count) CurPlayer.metricTrackers[id]++;
    }

    public int GetMetricCount(int id) =>
        IsValidId(CurPlayer.metricTrackers, id, "metric") ? CurPlayer.metricTrackers[id] : 0;

    public bool GetSettingsValue(E.MoreOptions option) => CurPlayer.optionToggles[(int)option];

    /// <summary>
    /// Only -1 means locked, so an entry of 0 or an id outside the list counts as not locked.
    /// </summary>
    public bool GetSpecialLocked(int id) =>
        (uint)id < CurPlayer.specialUnlocks.Count && CurPlayer.specialUnlocks[id] == -1;

    public void SetSpecialUnlock(int id, bool result)
    {
        if (IsValidId(CurPlayer.specialUnlocks, id, "unlock")) CurPlayer.specialUnlocks[id] = result ? 1 : -1;
    }

    public void UnlockKeyItem(int id) => Game.KeyItemM.SetKeyItemStatus(id, KeyItemStatus.On);
    public void LockKeyItem(int id) => Game.KeyItemM.SetKeyItemStatus(id, KeyItemStatus.NotFound);

    /// <summary>Returns false and logs an error if a list has no entry for this id.</summary>
    static bool IsValidId<T>(List<T> list, int id, string listName)
    {
        // The cast turns a negative id into a huge number, such as -1 into 4294967295, so one
        // comparison checks both bounds.
        if ((uint)id < list.Count) return true;

        Log.Error($"[Error] That {listName} ID doesn't exist");
        return false;
    }
}
