using System.Diagnostics.CodeAnalysis;

namespace Tormalyn;

/// Brings a hero up to the tables of today, when made and after each load.
public partial class PlayerDef
{
    const int runeSlots = 4;

    public PlayerDef() => InitAll();

    public void InitAll()
    {
        InitLists();
        InitRecords();
        InitBelongings();
    }

    void InitLists()
    {
        Grow(ref staticAttribs, GameDetails.attribCount);
        Grow(ref statsOverall, GameDetails.statsOverallText.Length);
        Grow(ref buttonsClicked, GameDetails.buttonClickCounter);
        Grow(ref metricTrackers, GameDetails.metricTrackers);
        Grow(ref optionToggles, (int)E.MoreOptions.COUNT);
        Grow(ref bundlesGiven, (int)LocalBundleType.COUNT);
        Grow(ref purhchasedBundles, (int)LocalBundleType.COUNT);
    }

    void InitRecords()
    {
        PetInfo ??= new();
        KeyItemInfo ??= new();
        MapInfo ??= new();
        LegendInfo ??= new();
        LoginInfo ??= new();
        DungeonInfo ??= new();
    }

    void InitBelongings()
    {
        if (string.IsNullOrEmpty(lastCrusadeTimeStamp)) lastCrusadeTimeStamp = "1/1/2000 12:00:00 PM";
        crusades ??= [];
        curQuest = null;

        Grow(ref equippedRunes, runeSlots);
        inventoryRunes ??= [];
        if (runesSlotsUnlocked is null) Grow(ref runesSlotsUnlocked, runeSlots, -1);
        if (lootChests is null) Grow(ref lootChests, GameDetails.chestSlots);
        Grow(ref curBuffs, (int)TimedBuffTypes.COUNT);
    }

    /// Adds entries until there are enough. What is there stays.
    internal static void Grow<T>([NotNull] ref List<T>? list, int count, T fill = default!)
    {
        list ??= [];
        while (list.Count < count) list.Add(fill);
    }
}
