using System.Diagnostics.CodeAnalysis;

namespace Tormalyn;

/// <summary>Brings a hero up to the tables of today, when made and after each load.</summary>
public partial class PlayerDef
{
    const int runeSlots = 4;

    public PlayerDef()
    {
        EquipStartingGear();
        InitAll();
    }

    /// <summary>In what every hero begins with.</summary>
    internal void EquipStartingGear()
    {
        curGear = new GearDef?[curGear.Length];
        for (int i = 0; i < GameDetails.startingGear.Length; i++)
            if (GameDetails.startingGear[i] is var id and >= 0) curGear[i] = Game.Data.gear.gearData[id];
    }

    public void InitAll()
    {
        InitPlaces();
        InitGear();
        InitLists();
        InitRecords();
        InitBelongings();
    }

    /// <summary>A save from elsewhere may have fewer places, or none.</summary>
    void InitPlaces()
    {
        Array.Resize(ref curGear, 5);
        Fit(ref curUseItems);
        Fit(ref curSpells);

        static void Fit(ref int[] places)
        {
            int known = places?.Length ?? 0;
            Array.Resize(ref places, 3);
            for (int i = known; i < places.Length; i++) places[i] = -1;
        }
    }

    void InitGear()
    {
        var rows = Game.Data.gear.gearData;
        EnsureCount(ref ownedGear, rows.Length);
        EnsureCount(ref legendaryGearLevels, rows.Length);
        foreach (int id in GameDetails.startingGear)
            if (id >= 0) ownedGear[id] = true;

        // What was saved is only a likeness.
        for (int i = 0; i < curGear.Length; i++) curGear[i] = curGear[i] is { } worn ? rows.ElementAtOrDefault(worn.id) : null;
    }

    void InitLists()
    {
        var tables = Game.Data;
        EnsureCount(ref ownedUseItems, tables.useItems.useItemData.Length);
        EnsureCount(ref ownedSpells, tables.spells.spellData.Length);
        EnsureCount(ref ownedSkills, tables.skills.skillData.Length);
        EnsureCount(ref iapCounts, tables.storeItems.storeItemData.Length);
        EnsureCount(ref achievementProgress, tables.achievements.achievementData.Length);
        EnsureCount(ref achievementRewarded, tables.achievements.achievementData.Length);
        EnsureCount(ref specialUnlocks, tables.specialUnlocks.data.Length, -1);
        EnsureCount(ref spawnItemCounts, tables.battleObjects.battleObjectData.Length);
        EnsureCount(ref tipsSeen, tables.tips.tipData.Length);
        EnsureCount(ref eventsTriggered, tables.events.eventData.Length);
        EnsureCount(ref dialogSeen, tables.dialog.dialogData.Length);

        EnsureCount(ref staticAttribs, GameDetails.attribCount);
        EnsureCount(ref statsOverall, GameDetails.statsOverallText.Length);
        EnsureCount(ref buttonsClicked, GameDetails.buttonClickCounter);
        EnsureCount(ref metricTrackers, GameDetails.metricTrackers);
        EnsureCount(ref optionToggles, (int)E.MoreOptions.COUNT);
        EnsureCount(ref bundlesGiven, (int)LocalBundleType.COUNT);
        EnsureCount(ref purhchasedBundles, (int)LocalBundleType.COUNT);
    }

    void InitRecords()
    {
        (PetInfo ??= new()).Init();
        (KeyItemInfo ??= new()).Init();
        (MapInfo ??= new()).Init();
        (LegendInfo ??= new()).Init();
        LoginInfo ??= new();
        DungeonInfo ??= new();
    }

    void InitBelongings()
    {
        if (string.IsNullOrEmpty(lastCrusadeTimeStamp)) lastCrusadeTimeStamp = "1/1/2000 12:00:00 PM";
        crusades ??= [];
        curQuest = null;

        EnsureCount(ref equippedRunes, runeSlots);
        inventoryRunes ??= [];
        if (runesSlotsUnlocked is null) EnsureCount(ref runesSlotsUnlocked, runeSlots, -1);
        if (lootChests is null) EnsureCount(ref lootChests, GameDetails.chestSlots);
        EnsureCount(ref curBuffs, (int)TimedBuffTypes.COUNT);
    }

    /// <summary>Adds entries until there are enough. What is there stays.</summary>
    internal static void EnsureCount<T>([NotNull] ref List<T>? list, int count, T fillValue = default!)
    {
        list ??= [];
        while (list.Count < count) list.Add(fillValue);
    }
}
