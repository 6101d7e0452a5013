/*
 * Fills the static Instance of ValueSerializer<T> for the types that a save can contain, and
 * collects the names of the record classes. RegisterAll runs on demand, when an Instance is
 * requested that isn't set or when RecordNames is read while empty. Lists, arrays and records look
 * up the serializers of their contents only while reading or writing, so the order of registration
 * is free.
 */
namespace Tormalyn;

/// <summary>Registers a serializer for each type that a save can contain.</summary>
static class ValueSerializers
{
    /// <summary>
    /// Filled by AddRecord alone, so enums, lists and arrays don't appear in it.
    /// </summary>
    static readonly HashSet<string> recordNames = [];

    /// <summary>The names of all classes that a save can contain.</summary>
    public static IReadOnlySet<string> RecordNames
    {
        get
        {
            if (recordNames.Count == 0) RegisterAll();
            return recordNames;
        }
    }

    /// <summary>
    /// Can run more than once: each run replaces the instances with equivalent ones, and the set
    /// ignores names it already has.
    /// </summary>
    public static void RegisterAll()
    {
        AddSimple<float>(ZS_SerializedType.Float, (writer, value) => writer.Write(value), data => data.AsFloat);
        AddSimple<int>(ZS_SerializedType.Int, (writer, value) => writer.Write(value), data => data.AsInt);
        // Relies on the implicit conversion of ZS_SerializedValue to bool, where the other types
        // use a named property.
        AddSimple<bool>(ZS_SerializedType.Bool, (writer, value) => writer.Write(value), data => data);
        // BinaryWriter throws when given a null string, hence the fallback.
        AddSimple<string>(ZS_SerializedType.String, (writer, value) => writer.Write(value ?? ""), ReadText);
        AddSimple<ulong>(ZS_SerializedType.UInt64, (writer, value) => writer.Write(value), data => data.AsUInt64);
        ValueSerializer<DateTime>.Instance = new DateTimeSerializer();

        AddList<bool>();
        AddList<int>();
        AddList<float>();
        AddList<string>();
        // Works although the serializer for E.Attribs itself is registered further down, because
        // the list asks for it only when it handles an element.
        AddList<E.Attribs>();
        AddArray<int>();
        AddArray<float>();
        AddArray<E.Attribs>();

        // Enums are saved as numbers, not names, so renumbering the members changes the meaning of
        // existing saves.
        AddEnum<E.GearTypes>();
        AddEnum<E.SoundList>();
        AddEnum<DamageType>();
        AddEnum<E.GearSubType>();
        AddEnum<Rarity>();
        AddEnum<E.ShopItemTypes>();
        AddEnum<E.Attribs>();
        AddEnum<LocalBundleType>();
        AddEnum<BundleType>();
        AddEnum<E.Currency>();
        AddEnum<BundleTimingType>();
        AddEnum<CrusadeType>();
        AddEnum<CrusadeStatus>();
        AddEnum<RewardType>();
        AddEnum<RuneRarity>();
        AddEnum<LootChestTier>();
        AddEnum<UseableItemType>();
        AddEnum<TimedBuffTypes>();
        AddEnum<GlobalGoalType>();

        AddRecord<SettingsDef>(SharedFields.ReadOrWriteSettings);
        AddRecord<GameSaveData>(SharedFields.ReadOrWriteSave);
        AddRecord<GlobalGoalInfo>(SharedFields.ReadOrWriteGoalProgress);
        AddRecord<GlobalGoal>(SharedFields.ReadOrWriteGoal);
        AddRecord<PlayerServerData>(SharedFields.ReadOrWriteStatistics);
        AddRecord<PlayerSeverEntry>(SharedFields.ReadOrWriteStatistic);
        AddList<PlayerSeverEntry>();

        // Adding AddArray<PlayerDef>() after this group would replace the limited array serializer
        // with an unlimited one.
        AddRecord<PlayerDef>(HeroFields.ReadOrWrite);

        // A hero takes a lot of memory, and a damaged file could contain thousands of them.
        ValueSerializer<PlayerDef?[]>.Instance = new ArraySerializer<PlayerDef>(maxLength: SaveDataManager.HeroCount);

        AddRecord<PetInfo>(ProgressFields.ReadOrWritePets);
        AddRecord<KeyItemInfo>(ProgressFields.ReadOrWriteKeyItems);
        AddRecord<MapInfo>(ProgressFields.ReadOrWriteMap);
        AddRecord<LegendInfo>(ProgressFields.ReadOrWriteLegend);
        AddRecord<DailyLoginInfo>(ProgressFields.ReadOrWriteLogin);
        AddRecord<DailyDungeonInfo>(ProgressFields.ReadOrWriteDungeon);
        AddRecord<QuestDef>(ProgressFields.ReadOrWriteQuest);
        AddRecord<CrusadeDef>(ProgressFields.ReadOrWriteCrusade);
        AddRecord<Reward>(ProgressFields.ReadOrWriteReward);
        AddList<CrusadeDef>();

        AddRecord<GearDef>(PossessionFields.ReadOrWriteGear);
        AddRecord<RuneDef>(PossessionFields.ReadOrWriteRune);
        AddRecord<LootChest>(PossessionFields.ReadOrWriteChest);
        AddRecord<UseItemInventory>(PossessionFields.ReadOrWriteInventory);
        AddRecord<UseableItem>(PossessionFields.ReadOrWriteItem);
        AddRecord<TimedBuff>(PossessionFields.ReadOrWriteBuff);
        AddRecord<BundleDef>(PossessionFields.ReadOrWriteBundle);
        AddRecord<LevelStipulation>(PossessionFields.ReadOrWriteLevels);
        AddArray<GearDef>();
        AddArray<LevelStipulation>();
        AddList<RuneDef>();
        AddList<LootChest>();
        AddList<UseableItem>();
        AddList<TimedBuff>();
    }

    /// <summary>
    /// Passes the length of the text to CheckSavedSize before the text reaches the field, with null
    /// counting as 0. The value count is 0 because only text is reported here.
    /// </summary>
    static string? ReadText(ZS_SerializedValue data)
    {
        ZelkSerializer.CheckSavedSize(0, data.AsString?.Length ?? 0);
        return data.AsString;
    }

    static void AddSimple<T>(
        ZS_SerializedType type, Action<BinaryWriter, T?> write, Func<ZS_SerializedValue, T?> read) =>
        ValueSerializer<T>.Instance = new SimpleValueSerializer<T>(type, write, read);

    /// <summary>
    /// The enum must be four bytes wide, as the default int is. For another size Unsafe.BitCast
    /// throws, though only on the first read or write, not here.
    /// </summary>
    static void AddEnum<T>() where T : struct, Enum => ValueSerializer<T>.Instance = new EnumSerializer<T>();

    static void AddRecord<T>(Action<T, FieldSerializer> readOrWriteFields) where T : class, new()
    {
        ValueSerializer<T>.Instance = new RecordSerializer<T>(readOrWriteFields);
        // The name has no namespace, so renaming a class changes what RecordNames contains.
        recordNames.Add(typeof(T).Name);
    }

    static void AddList<T>() => ValueSerializer<List<T?>>.Instance = new ListSerializer<T>();

    /// <summary>
    /// Unlike a list, an array takes the saved length: five elements in memory and three in the
    /// save give a new array of three.
    /// </summary>
    static void AddArray<T>() => ValueSerializer<T?[]>.Instance = new ArraySerializer<T>();
}
