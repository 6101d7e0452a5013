using System.Runtime.CompilerServices;
using Tormalyn;

namespace Tests.Data;

/// <summary>What one table names must be in the other.</summary>
public class TableReferenceTests : TestBase
{
    static readonly DataManager Tables = new();

    static readonly BattleObjectDef[] objects = Tables.battleObjects.battleObjectData;
    static readonly LevelDef[] levels = new LevelData().levelData;
    static readonly WaveDef[] waves = new WaveData().waveData;
    static readonly EnviroDef[] places = new EnviroData().data;
    static readonly GearDef[] gear = Tables.gear.gearData;
    static readonly SpellDef[] spells = Tables.spells.spellData;
    static readonly UseItemDef[] items = Tables.useItems.useItemData;
    static readonly KeyItemDef[] keyItems = Tables.keyItems.keyItemData;
    static readonly PetDef[] pets = Tables.pets.petData;

    static void Leads<T>(string who, int id, T?[] table, [CallerArgumentExpression(nameof(table))] string name = "") =>
        Assert.True(id >= 0 && id < table.Length && table[id] is not null, $"{who} leads to {name}[{id}], which is nowhere");

    static void LeadAll<T>(string who, IEnumerable<int>? ids, T?[] table, [CallerArgumentExpression(nameof(table))] string name = "")
    {
        foreach (int id in ids ?? []) Leads(who, id, table, name);
    }

    static IEnumerable<int> Real(IEnumerable<int> ids) => ids.Where(id => id != -1);

    [Fact]
    public void From_a_mode_to_its_levels_their_waves_and_all_who_come_in_them()
    {
        foreach (var mode in Tables.gameModes.gameModeData)
        {
            string who = $"Mode {mode.id}";
            LeadAll(who, mode.levelIds, levels);
            LeadAll(who, Real([mode.finishPrizeID, mode.masteredPrizeID]), Tables.prizeData.data);
            LeadAll(who, Real([mode.minigameID]), Tables.minigameData.data);
        }

        foreach (var level in levels)
        {
            string who = $"Level {level.id} \"{level.name}\"";
            LeadAll(who, level.waveIDs, waves);
            Leads(who, level.enviroPrefabIndex, places);
            float end = level.waveIDs.Select(id => waves[id]).Where(wave => !wave.isBossWave && !wave.isEndWave)
                .Sum(wave => wave.GetDistance());
            foreach (var find in level.eventTriggers ?? [])
            {
                Leads(who, find.eventId, Tables.events.eventData);
                Assert.True(find.triggerDistance < end, $"{who} ends at {end} metres, before event {find.eventId} at {find.triggerDistance}");
            }
        }

        foreach (var wave in waves)
        {
            string who = $"Wave {wave.id}";
            LeadAll(who, Real(wave.spawnIDS), objects);
            LeadAll(who, Real(wave.staticIDS), objects);
            // What walks and what lies about come in different ways; a boss alone may end a level. Two rows were never filled.
            if (wave.GetDistance() == 0) continue;
            bool spawns = wave.GetRate() <= wave.GetDistance();
            Assert.All(Real(wave.spawnIDS), id => Assert.True(!spawns || objects[id].IsBoss() == wave.isBossWave && !objects[id].IsStationary(), $"{who} lets {objects[id].GetName()} walk"));
            Assert.All(Real(wave.staticIDS), id => Assert.True(objects[id].IsStationary(), $"{who} plants {objects[id].GetName()}"));
        }
    }

    [Fact]
    public void From_a_place_on_the_map_to_its_runs_prizes_and_wares()
    {
        var map = Tables.mapNodeData.mapData;
        LeadAll("The path", GameDetails.mapNodePath, map);
        foreach (var node in map)
        {
            string who = $"Place {node.id} \"{node.name}\"";
            LeadAll(who, Real([node.subTypeID, node.subTypeIDMaster]), Tables.gameModes.gameModeData);
            for (int i = 0; i < (node.requiredNodes?.GetLength(0) ?? 0); i++) Leads(who, node.requiredNodes![i, 0], map);
            LeadAll(who, node.requiredKeyItems, keyItems);
            LeadAll(who, node.mapNodePrizes, Tables.prizeData.data);
            LeadAll(who, node.mapFoundPrize, Tables.prizeData.data);
            LeadAll(who, node.tierRewards?.Cast<int>(), Tables.prizeData.data);
            foreach (var ware in node.mapShopInfo?.items ?? []) LeadsTo(who, ware.itemType, ware.id);
        }
    }

    void LeadsTo(string who, E.ShopItemTypes type, int id)
    {
        switch (type)
        {
            case E.ShopItemTypes.Gear: Leads(who, id, gear); break;
            case E.ShopItemTypes.Item: Leads(who, id, items); break;
            case E.ShopItemTypes.Spell: Leads(who, id, spells); break;
            case E.ShopItemTypes.KeyItem: Leads(who, id, keyItems); break;
            case E.ShopItemTypes.Pet: Leads(who, id, pets); break;
            default: Assert.Fail($"{who} leads to a {type}"); break;
        }
    }

    [Fact]
    public void From_whatever_gives_to_what_it_gives()
    {
        foreach (var prize in Tables.prizeData.data)
        {
            string who = $"Prize {prize.id}";
            int id = (int)prize.prizeValue;
            if (prize.prizeType == PrizeTypes.SpecialUnlock) Leads(who, id, Tables.specialUnlocks.data);
            if (Ware(prize.prizeType) is { } type) LeadsTo(who, type, id);
        }

        foreach (var find in Tables.events.eventData)
        {
            string who = $"Event {find.id}";
            LeadAll(who, Real([find.dialogId]), Tables.dialog.dialogData);
            LeadAll(who, find.reqKeyItems, keyItems);
            LeadAll(who, find.reqEvents, Tables.events.eventData);
            foreach (var gift in find.eventContents)
                if (Ware(gift.eventContent) is { } type) LeadsTo(who, type, gift.id);
        }

        foreach (var thing in objects)
        {
            string who = thing.GetName();
            LeadAll(who, Real(thing.bonusLootDropIDs), items);
            LeadAll(who, Real(thing.spawnOnDeathIDs), objects);
        }

        // The kinds of gifts have the same names wherever they are given; gold and the like are no wares.
        static E.ShopItemTypes? Ware<T>(T kind) where T : struct, Enum =>
            Enum.TryParse<E.ShopItemTypes>(kind.ToString(), out var type) ? type : null;
    }

    /// <summary>
    /// While the debug switch is on they look over their own lists, and an error in the log fails any test.
    /// </summary>
    [Fact]
    public void The_tables_find_nothing_wrong_with_themselves()
    {
        Dbg.IsDebug = true;
        try
        {
            _ = (new BattleObjectData(), new MapNodeData(), new WaveData());
        }
        finally
        {
            Dbg.IsDebug = false;
        }
    }

    /// <summary>Needs what <c>src/Art</c> and <c>src/Sound</c> make.</summary>
    [Fact, Trait("Speed", "Slow")]
    public void Pictures_and_sounds_are_there()
    {
        var drawn = File.ReadLines(Folders.GetBuildOutput("art/index.txt")).Select(line => line.Split(' ')[0]).ToHashSet();
        void Drawn(string who, params string?[] names) =>
            Assert.All(names, name => Assert.True(string.IsNullOrEmpty(name) || drawn.Contains(name), $"{who} wants a picture \"{name}\""));

        foreach (var level in levels.Where(level => level.bossIcon != ""))
            Drawn(level.name, [level.bossIcon, level.bossIcon + "_dead", .. Enumerable.Range(1, Math.Max(level.bossIconHits, 1)).Select(hit => $"{level.bossIcon}_hit{hit}")]);
        foreach (var node in Tables.mapNodeData.mapData)
        {
            Drawn(node.name, node.spriteChanges ? [.. new[] { 0, 1, 2, 6 }.Select(status => $"{node.spriteName}_{status}")] : [node.spriteName]);
            Drawn(node.name, [$"areaSprite_{node.areaSprite}", node.challengeIcon, .. (node.mapNodeTipInfo ?? []).Select(tip => tip.spriteName)]);
        }
        foreach (var dialog in Tables.dialog.dialogData) Drawn($"Dialog {dialog.id}", dialog.iconName);
        foreach (var thing in objects.Where(thing => thing.projPrefab != "")) Drawn(thing.GetName(), thing.projPrefab + "_0");
        foreach (var deed in Tables.achievements.sortedAchieves) Drawn(deed.name, deed.iconName);
        foreach (var tip in Tables.tips.tipData) Drawn(tip.title, tip.iconName);

        SoundData.Init();
        foreach (var sound in SoundData.Data.Where(sound => sound.path != ""))
            for (int i = Math.Min(sound.variants, 1); i <= sound.variants; i++)
                Played(sound.sound, sound.path + (i == 0 ? "" : $"_{i}"));
        foreach (var track in Tables.music.musicData) Played(track.musicTrack, "music/" + track.path);

        static void Played(object who, string path) =>
            Assert.True(File.Exists(Folders.GetBuildOutput($"sound/{GameDetails.PATH_SOUNDS}{path}.qoa")), $"{who} wants a sound \"{path}\"");
    }

    static string? NameOf(PrizeDef prize) => prize.prizeType switch
    {
        PrizeTypes.Item => Tables.useItems.useItemData[(int)prize.prizeValue].name,
        PrizeTypes.Gear => Tables.gear.gearData[(int)prize.prizeValue].name,
        PrizeTypes.KeyItem => Tables.keyItems.keyItemData[(int)prize.prizeValue].name,
        PrizeTypes.Pet => Tables.pets.petData[(int)prize.prizeValue].name,
        _ => null,
    };

    [Fact]
    public void Prizes_are_in_their_places_and_give_what_they_say()
    {
        for (int i = 0; i < Tables.prizeData.data.Length; i++)
        {
            var prize = Tables.prizeData.data[i];
            Assert.Equal(i, prize.id);
            if (NameOf(prize) is { } name) Assert.True(IsSaid(prize.desc, name), $"{i} says {prize.desc} and gives {name}");
            if (prize.quantity > 1) Assert.Contains(prize.quantity.ToString(), prize.desc);
        }

        // Some have older names, without an apostrophe or with another word. One word begins the same.
        static bool IsSaid(string text, string name) =>
            name.Replace("'", "").Split(' ').Any(word => text.Replace("'", "").Contains(word[..Math.Min(5, word.Length)]));
    }

    [Fact]
    public void Achievements_ask_for_and_give_what_there_is()
    {
        foreach (var deed in Tables.achievements.achievementData)
        {
            object? asked = ((AchievementGoal)deed.GetGoalType(), deed.GetGoalID()) switch
            {
                (AchievementGoal.DefeatEnemies or AchievementGoal.DefeatEnemiesInHeroMode, >= 0 and var id) => Tables.battleObjects.battleObjectData[id],
                (AchievementGoal.UseSpecificItem, var id) => Tables.useItems.useItemData[id],
                (AchievementGoal.WinPrize, var id) => Tables.prizeData.data[id],
                _ => deed,
            };
            object? given = ((AchievementData.RewardKind)deed.GetRewardType(), deed.GetRewardID()) switch
            {
                (AchievementData.RewardKind.Item, var id) => Tables.useItems.useItemData[id],
                (AchievementData.RewardKind.Unlock, var id) => Tables.specialUnlocks.data[id],
                (AchievementData.RewardKind.KeyItem, var id) => Tables.keyItems.keyItemData[id],
                _ => deed,
            };
            Assert.NotNull(asked);
            Assert.NotNull(given);
        }
    }

    [Fact]
    public void Every_lock_has_one_key_and_something_behind_it()
    {
        var keys = Tables.achievements.achievementData.Where(deed => deed.GetRewardType() == (int)AchievementData.RewardKind.Unlock)
            .Select(deed => deed.GetRewardID())
            .Concat(Tables.prizeData.data.Where(prize => prize.prizeType == PrizeTypes.SpecialUnlock)
            .Select(prize => (int)prize.prizeValue));
        Assert.Equal(Tables.specialUnlocks.data.Select(row => row.id), keys.Order());

        BaseItemDef[] things = [.. Tables.gear.gearData, .. Tables.spells.spellData,
            .. Tables.useItems.useItemData, .. Tables.pets.petData];
        Assert.Equal(Tables.specialUnlocks.data.Select(row => row.id), things.Select(thing => thing.specialUnlockID).Where(id => id >= 0).Distinct().Order());
    }

    [Fact]
    public void Rules_that_name_a_key_item_mean_the_right_one() =>
        Assert.Equal(("Epic Key", "Ancient Grimoire"), (Tables.keyItems.keyItemData[2].name, Tables.keyItems.keyItemData[6].name));

    [Fact]
    public void Sounds_are_in_their_places()
    {
        SoundData.Init();
        foreach (var sound in Enum.GetValues<E.SoundList>())
        {
            Assert.Equal(sound, SoundData.Data[(int)sound].sound);
            Assert.Equal(sound is E.SoundList.None or E.SoundList.EnemyDamage, SoundData.Data[(int)sound].path == "");
        }
        Assert.Equal(Enum.GetValues<E.MusicList>(), Tables.music.musicData.Select(row => row.musicTrack));
    }
}
