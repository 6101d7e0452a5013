namespace Tormalyn;

/// <summary>Everything that a save may hold.</summary>
static class ValueSerializers
{
    static readonly HashSet<string> recordNames = [];

    public static IReadOnlySet<string> RecordNames
    {
        get
        {
            if (recordNames.Count == 0) RegisterAll();
            return recordNames;
        }
    }

    public static void RegisterAll()
    {
        Leaf<float>(ZS_SerializedType.Float, (writer, value) => writer.Write(value), data => data.AsFloat);
        Leaf<int>(ZS_SerializedType.Int, (writer, value) => writer.Write(value), data => data.AsInt);
        Leaf<bool>(ZS_SerializedType.Bool, (writer, value) => writer.Write(value), data => data);
        Leaf<string>(ZS_SerializedType.String, (writer, value) => writer.Write(value ?? ""), data =>
        {
            ZelkSerializer.CheckSavedSize(0, data.AsString?.Length ?? 0);
            return data.AsString;
        });
        Leaf<ulong>(ZS_SerializedType.UInt64, (writer, value) => writer.Write(value), data => data.AsUInt64);
        ValueSerializer<DateTime>.Instance = new DateTimeSerializer();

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

        Record<SettingsDef>(SharedFields.ReadOrWriteSettings);
        Record<GameSaveData>(SharedFields.ReadOrWriteSave);
        Record<GlobalGoalInfo>(SharedFields.ReadOrWriteGoalProgress);
        Record<GlobalGoal>(SharedFields.ReadOrWriteGoal);
        Record<PlayerServerData>(SharedFields.ReadOrWriteStatistics);
        Record<PlayerSeverEntry>(SharedFields.ReadOrWriteStatistic);
        List<PlayerSeverEntry>();

        Record<PlayerDef>(HeroFields.ReadOrWrite);
        // A hero is large, and a damaged file could name thousands of empty ones.
        ValueSerializer<PlayerDef?[]>.Instance = new ArraySerializer<PlayerDef>(longest: SaveDataManager.HeroCount);

        Record<PetInfo>(ProgressFields.ReadOrWritePets);
        Record<KeyItemInfo>(ProgressFields.ReadOrWriteKeyItems);
        Record<MapInfo>(ProgressFields.ReadOrWriteMap);
        Record<LegendInfo>(ProgressFields.ReadOrWriteLegend);
        Record<DailyLoginInfo>(ProgressFields.ReadOrWriteLogin);
        Record<DailyDungeonInfo>(ProgressFields.ReadOrWriteDungeon);
        Record<QuestDef>(ProgressFields.ReadOrWriteQuest);
        Record<CrusadeDef>(ProgressFields.ReadOrWriteCrusade);
        Record<Reward>(ProgressFields.ReadOrWriteReward);
        List<CrusadeDef>();

        Record<GearDef>(PossessionFields.ReadOrWriteGear);
        Record<RuneDef>(PossessionFields.ReadOrWriteRune);
        Record<LootChest>(PossessionFields.ReadOrWriteChest);
        Record<UseItemInventory>(PossessionFields.ReadOrWriteInventory);
        Record<UseableItem>(PossessionFields.ReadOrWriteItem);
        Record<TimedBuff>(PossessionFields.ReadOrWriteBuff);
        Record<BundleDef>(PossessionFields.ReadOrWriteBundle);
        Record<LevelStipulation>(PossessionFields.ReadOrWriteLevels);
        Array<GearDef>();
        Array<LevelStipulation>();
        List<RuneDef>();
        List<LootChest>();
        List<UseableItem>();
        List<TimedBuff>();
    }

    static void Leaf<T>(ZS_SerializedType type, Action<BinaryWriter, T?> write, Func<ZS_SerializedValue, T?> read) =>
        ValueSerializer<T>.Instance = new SimpleValueSerializer<T>(type, write, read);

    static void Enum<T>() where T : struct, Enum => ValueSerializer<T>.Instance = new EnumSerializer<T>();

    static void Record<T>(Action<T, FieldSerializer> keys) where T : class, new()
    {
        ValueSerializer<T>.Instance = new RecordSerializer<T>(keys);
        recordNames.Add(typeof(T).Name);
    }

    static void List<T>() => ValueSerializer<List<T?>>.Instance = new ListSerializer<T>();
    static void Array<T>() => ValueSerializer<T?[]>.Instance = new ArraySerializer<T>();
}
