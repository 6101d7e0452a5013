using System.Diagnostics.CodeAnalysis;

namespace Tormalyn;

/// <summary>Adds entries for new items, skills and so on to heroes from earlier versions of the game.</summary>
public partial class PlayerDef
{
    const int runeSlotCount = 4;

    public PlayerDef()
    {
        EquipStartingGear();
        InitAll();
    }

    /// <summary>Replaces the hero's gear with that of a new hero.</summary>
    internal void EquipStartingGear()
    {
        curGear = new GearDef?[curGear.Length];
        for (int slot = 0; slot < GameDetails.startingGear.Length; slot++)
        {
            int id = GameDetails.startingGear[slot];
            if (id >= 0) curGear[slot] = Game.Data.gear.gearData[id];
        }
    }

    public void InitAll()
    {
        InitSlots();
        InitGear();
        InitLists();
        InitRecords();
        InitPossessions();
    }

    /// <summary>
    /// Makes sure that there are slots for gear, items and spells. They can be missing in damaged saves or saves from
    /// other versions.
    /// </summary>
    void InitSlots()
    {
        const int gearSlotCount = 5, itemSlotCount = 3, emptySlot = -1;
        Array.Resize(ref curGear, gearSlotCount);
        ResizeSlots(ref curUseItems);
        ResizeSlots(ref curSpells);

        static void ResizeSlots(ref int[] slots)
        {
            int oldLength = slots?.Length ?? 0;
            Array.Resize(ref slots, itemSlotCount);
            for (int i = oldLength; i < slots.Length; i++) slots[i] = emptySlot;
        }
    }

    void InitGear()
    {
        var gearData = Game.Data.gear.gearData;
        EnsureCount(ref ownedGear, gearData.Length);
        EnsureCount(ref legendaryGearLevels, gearData.Length);
        foreach (int id in GameDetails.startingGear)
        {
            if (id >= 0) ownedGear[id] = true;
        }

        // Only the ids of the saved gear count, and they may be invalid. Replace the gear with the rows of the table.
        for (int slot = 0; slot < curGear.Length; slot++)
        {
            if (curGear[slot] is { } savedGear) curGear[slot] = gearData.ElementAtOrDefault(savedGear.id);
        }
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
        EnsureCount(ref specialUnlocks, tables.specialUnlocks.data.Length, fillValue: -1);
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

    void InitPossessions()
    {
        const string distantPast = "1/1/2000 12:00:00 PM";
        if (string.IsNullOrEmpty(lastCrusadeTimeStamp)) lastCrusadeTimeStamp = distantPast;
        crusades ??= [];
        curQuest = null;

        EnsureCount(ref equippedRunes, runeSlotCount);
        inventoryRunes ??= [];
        if (runesSlotsUnlocked is null) EnsureCount(ref runesSlotsUnlocked, runeSlotCount, fillValue: -1);
        if (lootChests is null) EnsureCount(ref lootChests, GameDetails.chestSlots);
        EnsureCount(ref curBuffs, (int)TimedBuffTypes.COUNT);
    }

    /// <summary>Adds entries to a list until it has the given length. Existing entries don't change.</summary>
    internal static void EnsureCount<T>([NotNull] ref List<T>? list, int count, T fillValue = default!)
    {
        list ??= [];
        while (list.Count < count) list.Add(fillValue);
    }
}
