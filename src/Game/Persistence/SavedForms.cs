/*
 * Registers how each type in a save is written and read, by setting SavedForm<T>.Known for it.
 * Prepare does this in one go, when a form is asked for that isn't set yet or when RecordNames is
 * read too early. Lists, arrays and records look up the forms of their contents only while writing
 * or reading, so the registrations may stand in any order. A type without a registration makes
 * SavedForm<T>.Known throw a NotSupportedException.
 */
namespace Tormalyn;

/// Everything that a save may hold.
static class SavedForms
{
    /// <summary>
    /// Empty means that Prepare hasn't run yet. Record adds plain type names without a namespace,
    /// such as GearDef.
    /// </summary>
    static readonly HashSet<string> recordNames = [];

    public static IReadOnlySet<string> RecordNames
    {
        get
        {
            if (recordNames.Count == 0) Prepare();
            return recordNames;
        }
    }

    /// <summary>
    /// May run more than once: it replaces the forms and adds the same names, which the set
    /// ignores.
    /// </summary>
    public static void Prepare()
    {
        Leaf<float>(ZS_SerializedType.Float, (writer, value) => writer.Write(value), data => data.AsFloat);
        Leaf<int>(ZS_SerializedType.Int, (writer, value) => writer.Write(value), data => data.AsInt);
        Leaf<bool>(ZS_SerializedType.Bool, (writer, value) => writer.Write(value), data => data);
        Leaf<string>(ZS_SerializedType.String, (writer, value) => writer.Write(value ?? ""), data =>
        {
            ZelkSerializer.Count(0, data.AsString?.Length ?? 0);
            return data.AsString;
        });
        Leaf<ulong>(ZS_SerializedType.UInt64, (writer, value) => writer.Write(value), data => data.AsUInt64);
        SavedForm<DateTime>.Known = new SavedMoment();

        List<bool>();
        List<int>();
        List<float>();
        List<string>();
        List<E.Attribs>();
        Array<int>();
        Array<float>();
        Array<E.Attribs>();

        Enum<E.GearTypes>();
        Enum<E.SoundList>();
        Enum<DamageType>();
        Enum<E.GearSubType>();
        Enum<Rarity>();
        Enum<E.ShopItemTypes>();
        Enum<E.Attribs>();
        Enum<LocalBundleType>();
        Enum<BundleType>();
        Enum<E.Currency>();
        Enum<BundleTimingType>();
        Enum<CrusadeType>();
        Enum<CrusadeStatus>();
        Enum<RewardType>();
        Enum<RuneRarity>();
        Enum<LootChestTier>();
        Enum<UseableItemType>();
        Enum<TimedBuffTypes>();
        Enum<GlobalGoalType>();

        Record<SettingsDef>(SavedRoots.Settings);
        Record<GameSaveData>(SavedRoots.Save);
        Record<GlobalGoalInfo>(SavedRoots.GoalProgress);
        Record<GlobalGoal>(SavedRoots.Goal);
        Record<PlayerServerData>(SavedRoots.Statistics);
        Record<PlayerSeverEntry>(SavedRoots.Statistic);
        // A record kept in a list needs two registrations, one for itself and one for the list.
        List<PlayerSeverEntry>();

        // The array form set below reads at most 3 heroes: 5 saved ones are cut to 3, while 2 stay
        // 2 until SaveDataManager fills the empty slot.
        Record<PlayerDef>(SavedHero.Keys);
        // A hero is large, and a damaged file could name thousands of empty ones.
        SavedForm<PlayerDef?[]>.Known = new SavedArray<PlayerDef>(longest: SaveDataManager.HeroCount);

        Record<PetInfo>(SavedProgress.Pets);
        Record<KeyItemInfo>(SavedProgress.KeyItems);
        Record<MapInfo>(SavedProgress.Map);
        Record<LegendInfo>(SavedProgress.Legend);
        Record<DailyLoginInfo>(SavedProgress.Login);
        Record<DailyDungeonInfo>(SavedProgress.Dungeon);
        Record<QuestDef>(SavedProgress.Quest);
        Record<CrusadeDef>(SavedProgress.Crusade);
        Record<Reward>(SavedProgress.Reward);
        List<CrusadeDef>();

        Record<GearDef>(SavedBelongings.Gear);
        Record<RuneDef>(SavedBelongings.Rune);
        Record<LootChest>(SavedBelongings.Chest);
        Record<UseItemInventory>(SavedBelongings.Bag);
        Record<UseableItem>(SavedBelongings.Item);
        Record<TimedBuff>(SavedBelongings.Buff);
        Record<BundleDef>(SavedBelongings.Bundle);
        Record<LevelStipulation>(SavedBelongings.Levels);
        Array<GearDef>();
        Array<LevelStipulation>();
        List<RuneDef>();
        List<LootChest>();
        List<UseableItem>();
        List<TimedBuff>();
    }

    static void Leaf<T>(ZS_SerializedType type, Action<BinaryWriter, T?> write, Func<ZS_SerializedValue, T?> read) =>
        SavedForm<T>.Known = new SavedLeaf<T>(type, write, read);

    /// <summary>
    /// Enums are saved as their int value, so members must keep their numbers for existing saves.
    /// The enum must be four bytes wide, since Unsafe.BitCast throws for other sizes.
    /// </summary>
    static void Enum<T>() where T : struct, Enum => SavedForm<T>.Known = new SavedEnum<T>();

    /// <summary>
    /// T needs a parameterless constructor because reading into a null field creates the object
    /// first and then fills in the saved keys.
    /// </summary>
    static void Record<T>(Action<T, SavedKeys> keys) where T : class, new()
    {
        SavedForm<T>.Known = new SavedRecord<T>(keys);
        recordNames.Add(typeof(T).Name);
    }

    /// <summary>
    /// With 3 entries saved, a list that already holds 5 keeps its last 2.
    /// </summary>
    static void List<T>() => SavedForm<List<T?>>.Known = new SavedList<T>();
    /// <summary>
    /// No limit is passed, so the saved length decides.
    /// </summary>
    static void Array<T>() => SavedForm<T?[]>.Known = new SavedArray<T>();
}
