/*
 * Follows the ids stored in the game's tables and checks that the rows they point to exist and fit
 * their use, and that the sprites and sounds named by the tables have been generated. The tables
 * are loaded once into static fields that all tests share, so a test must not change a row. Most
 * checks pass a text naming the referring row to the AssertExists helpers, so that a failure shows
 * both ends of the broken reference. Others index a table directly, where an id out of range fails
 * the test with an exception. Ids that may be -1 go through WithoutNone first.
 */
using System.Runtime.CompilerServices;
using Tormalyn;

namespace Tests.Data;

/// <summary>Tests that the ids in each table refer to existing rows of the other tables.</summary>
public class TableReferenceTests : TestBase
{
    /// <summary>
    /// Must stay above the fields that read it, because static initializers run from top to bottom
    /// and it would still be null for them.
    /// </summary>
    static readonly DataManager tables = new();

    static readonly BattleObjectDef[] objects = tables.battleObjects.battleObjectData;
    static readonly LevelDef[] levels = new LevelData().levelData;
    static readonly WaveDef[] waves = new WaveData().waveData;
    static readonly EnviroDef[] areas = new EnviroData().data;
    static readonly GearDef[] gear = tables.gear.gearData;
    static readonly SpellDef[] spells = tables.spells.spellData;
    static readonly UseItemDef[] items = tables.useItems.useItemData;
    static readonly KeyItemDef[] keyItems = tables.keyItems.keyItemData;
    static readonly PetDef[] pets = tables.pets.petData;

    /// <summary>
    /// The compiler fills in tableName with the source text of the table argument, so passing waves
    /// gives a message like "Level 3 refers to waves[999]". The range is tested before the row is
    /// read, so a bad id gives this message instead of an index exception. A null row counts as
    /// missing.
    /// </summary>
    static void AssertExists<T>(
        string source, int id, T?[] table, [CallerArgumentExpression(nameof(table))] string tableName = "")
    {
        bool exists = id >= 0 && id < table.Length && table[id] is not null;
        Assert.True(exists, $"{source} refers to {tableName}[{id}], which doesn't exist");
    }

    /// <summary>
    /// Takes the argument text itself and passes it on. Without that, each message would call the
    /// table "table", the name of the parameter here. A null list counts as empty, so optional
    /// lists need no check by the caller.
    /// </summary>
    static void AssertAllExist<T>(
        string source, IEnumerable<int>? ids, T?[] table,
        [CallerArgumentExpression(nameof(table))] string tableName = "")
    {
        foreach (int id in ids ?? []) AssertExists(source, id, table, tableName);
    }

    /// <summary>
    /// An id alone is ambiguous, since 0 is a valid index in several tables, so the type selects
    /// the table to search.
    /// </summary>
    static void AssertItemExists(string source, E.ShopItemTypes type, int id)
    {
        switch (type)
        {
            case E.ShopItemTypes.Gear:
                AssertExists(source, id, gear);
                break;
            case E.ShopItemTypes.Item:
                AssertExists(source, id, items);
                break;
            case E.ShopItemTypes.Spell:
                AssertExists(source, id, spells);
                break;
            case E.ShopItemTypes.KeyItem:
                AssertExists(source, id, keyItems);
                break;
            case E.ShopItemTypes.Pet:
                AssertExists(source, id, pets);
                break;
            default:
                // Fails instead of skipping the check, so a new item type needs its own case here
                // before a table can use it.
                Assert.Fail($"{source} refers to an unexpected type: {type}");
                break;
        }
    }

    /// <summary>Removes -1, which the tables use for "none".</summary>
    static IEnumerable<int> WithoutNone(IEnumerable<int> ids) => ids.Where(id => id != -1);

    [Fact]
    public void Game_modes_levels_and_waves_refer_to_existing_rows()
    {
        foreach (var mode in tables.gameModes.gameModeData)
        {
            string source = $"Mode {mode.id}";
            // Level ids aren't filtered, so -1 is an error here, unlike for the prizes and the
            // minigame below.
            AssertAllExist(source, mode.levelIds, levels);
            AssertAllExist(source, WithoutNone([mode.finishPrizeID, mode.masteredPrizeID]), tables.prizeData.data);
            AssertAllExist(source, WithoutNone([mode.minigameID]), tables.minigameData.data);
        }

        foreach (var level in levels) CheckLevel(level);
        foreach (var wave in waves) CheckWave(wave);

        static void CheckLevel(LevelDef level)
        {
            string source = $"Level {level.id} \"{level.name}\"";
            // Must come before the sum below, which uses the same ids as indexes into the waves.
            AssertAllExist(source, level.waveIDs, waves);
            AssertExists(source, level.enviroPrefabIndex, areas);

            // Boss waves and end waves don't add to the length. Waves of 100 and 150 followed by a
            // boss wave give 250, so a trigger at 249 passes and one at 250 fails.
            float length = level.waveIDs.Select(id => waves[id])
                .Where(wave => !wave.isBossWave && !wave.isEndWave)
                .Sum(wave => wave.GetDistance());
            foreach (var trigger in level.eventTriggers ?? [])
            {
                AssertExists(source, trigger.eventId, tables.events.eventData);
                Assert.True(
                    trigger.triggerDistance < length,
                    $"{source} ends at {length}, before event {trigger.eventId} at {trigger.triggerDistance}");
            }
        }

        static void CheckWave(WaveDef wave)
        {
            string source = $"Wave {wave.id}";
            // Both lists are checked first because the code below indexes objects with their ids.
            AssertAllExist(source, WithoutNone(wave.spawnIDS), objects);
            AssertAllExist(source, WithoutNone(wave.staticIDS), objects);

            // Two rows are empty.
            if (wave.GetDistance() == 0) return;

            // With a distance of 100, a rate of 100 still counts as spawning, but 101 doesn't. The
            // spawn ids of such a wave must exist, but may be of any kind.
            bool spawnsEnemies = wave.GetRate() <= wave.GetDistance();
            if (spawnsEnemies)
            {
                // A boss wave contains only bosses, and other waves contain none.
                Assert.All(WithoutNone(wave.spawnIDS), id => Assert.True(
                    objects[id].IsBoss() == wave.isBossWave && !objects[id].IsStationary(),
                    $"{source} has {objects[id].GetName()} among its enemies"));
            }
            // Applies to waves with and without enemies, since the obstacles come from a separate
            // list.
            Assert.All(WithoutNone(wave.staticIDS), id => Assert.True(
                objects[id].IsStationary(),
                $"{source} has {objects[id].GetName()} among its obstacles"));
        }
    }

    [Fact]
    public void Map_nodes_refer_to_existing_game_modes_prizes_and_items()
    {
        var nodes = tables.mapNodeData.mapData;
        AssertAllExist("The path", GameDetails.mapNodePath, nodes);
        foreach (var node in nodes)
        {
            string source = $"Node {node.id} \"{node.name}\"";
            AssertAllExist(source, WithoutNone([node.subTypeID, node.subTypeIDMaster]), tables.gameModes.gameModeData);

            // The array is two-dimensional, with one required node per row and its id in column 0.
            // GetLength(0) is the number of rows, and a null array counts as 0.
            int requiredNodeCount = node.requiredNodes?.GetLength(0) ?? 0;
            for (int i = 0; i < requiredNodeCount; i++) AssertExists(source, node.requiredNodes![i, 0], nodes);

            // In this list and the three prize lists below, null means that there is nothing to
            // check, but -1 is an error.
            AssertAllExist(source, node.requiredKeyItems, keyItems);
            AssertAllExist(source, node.mapNodePrizes, tables.prizeData.data);
            AssertAllExist(source, node.mapFoundPrize, tables.prizeData.data);
            AssertAllExist(source, node.tierRewards?.Cast<int>(), tables.prizeData.data);
            foreach (var item in node.mapShopInfo?.items ?? []) AssertItemExists(source, item.itemType, item.id);
        }
    }

    [Fact]
    public void Prizes_events_and_enemies_give_existing_rewards()
    {
        foreach (var prize in tables.prizeData.data)
        {
            string source = $"Prize {prize.id}";
            // The value is an id only for some types of prizes, so it is used as an index only
            // after the type has selected a table.
            int id = (int)prize.prizeValue;
            // Handled separately because AssertItemExists has no table for special unlocks.
            if (prize.prizeType == PrizeTypes.SpecialUnlock) AssertExists(source, id, tables.specialUnlocks.data);
            // The types are matched by name, so PrizeTypes.Gear becomes ShopItemTypes.Gear.
            // Renaming a member in just one of the enums would turn off the check for that type.
            if (FindItemType(prize.prizeType) is { } type) AssertItemExists(source, type, id);
        }

        foreach (var row in tables.events.eventData)
        {
            string source = $"Event {row.id}";
            AssertAllExist(source, WithoutNone([row.dialogId]), tables.dialog.dialogData);
            AssertAllExist(source, row.reqKeyItems, keyItems);
            AssertAllExist(source, row.reqEvents, tables.events.eventData);
            foreach (var gift in row.eventContents)
            {
                if (FindItemType(gift.eventContent) is { } type) AssertItemExists(source, type, gift.id);
            }
        }

        foreach (var row in objects)
        {
            string source = row.GetName();
            AssertAllExist(source, WithoutNone(row.bonusLootDropIDs), items);
            AssertAllExist(source, WithoutNone(row.spawnOnDeathIDs), objects);
        }

        // The types of rewards have the same names in all enums. Returns null for gold and other rewards without an id.
        static E.ShopItemTypes? FindItemType<T>(T rewardType) where T : struct, Enum =>
            Enum.TryParse<E.ShopItemTypes>(rewardType.ToString(), out var type) ? type : null;
    }

    /// <summary>
    /// In debug mode, these tables check their own rows when they are created. Any logged error makes a test fail.
    /// </summary>
    [Fact]
    public void Tables_log_no_errors_when_they_check_themselves_in_debug_mode()
    {
        // Has to be set before the tables are created, because they check themselves while being
        // constructed.
        Dbg.IsDebug = true;
        try
        {
            _ = new BattleObjectData();
            _ = new MapNodeData();
            _ = new WaveData();
        }
        finally
        {
            // The flag is static, so it is reset even after an exception. Otherwise debug mode
            // would stay on for the tests that run later.
            Dbg.IsDebug = false;
        }
    }

    /// <summary>Requires the sprites and sounds that <c>src/Art</c> and <c>src/Sound</c> generate.</summary>
    [Fact, Trait("Speed", "Slow")]
    public void Sprites_and_sounds_that_the_tables_use_exist()
    {
        // The name is the part of each line before the first space.
        var spriteNames = File.ReadLines(Folders.GetBuildOutput("art/index.txt"))
            .Select(line => line.Split(' ')[0])
            .ToHashSet();

        foreach (var level in levels.Where(level => level.bossIcon != ""))
        {
            // At least one hit sprite is required, even if the level states 0 hits. With 3 hits,
            // the icon needs the suffixes _hit1, _hit2 and _hit3 in addition to the plain and the
            // _dead sprite.
            int hitCount = Math.Max(level.bossIconHits, 1);
            var hitSprites = Enumerable.Range(1, hitCount).Select(hit => $"{level.bossIcon}_hit{hit}");
            AssertSpritesExist(level.name, [level.bossIcon, level.bossIcon + "_dead", .. hitSprites]);
        }

        foreach (var node in tables.mapNodeData.mapData)
        {
            if (node.spriteChanges)
            {
                // The suffix is the status number, and no sprites are required for 3, 4 and 5.
                int[] statuses = [0, 1, 2, 6];
                AssertSpritesExist(node.name, [.. statuses.Select(status => $"{node.spriteName}_{status}")]);
            }
            else
            {
                AssertSpritesExist(node.name, node.spriteName);
            }

            var tipSprites = (node.mapNodeTipInfo ?? []).Select(tip => tip.spriteName);
            // The prefix keeps the name of the area sprite from being empty, so each node must
            // have one. An empty challenge icon or tip sprite is accepted.
            AssertSpritesExist(node.name, [$"areaSprite_{node.areaSprite}", node.challengeIcon, .. tipSprites]);
        }

        foreach (var row in objects.Where(row => row.projPrefab != ""))
        {
            AssertSpritesExist(row.GetName(), row.projPrefab + "_0");
        }
        foreach (var dialog in tables.dialog.dialogData) AssertSpritesExist($"Dialog {dialog.id}", dialog.iconName);
        foreach (var row in tables.achievements.sortedAchieves) AssertSpritesExist(row.name, row.iconName);
        foreach (var tip in tables.tips.tipData) AssertSpritesExist(tip.title, tip.iconName);

        // Fills SoundData.Data. Each test that reads the sounds calls this itself, so none depends
        // on another having run before.
        SoundData.Init();
        foreach (var sound in SoundData.Data.Where(sound => sound.path != ""))
        {
            // A sound without variants uses its plain path. With 3 variants, the files end in _1,
            // _2 and _3, and the plain path isn't required.
            if (sound.variants == 0) AssertSoundExists(sound.sound, sound.path);
            for (int i = 1; i <= sound.variants; i++) AssertSoundExists(sound.sound, $"{sound.path}_{i}");
        }
        foreach (var track in tables.music.musicData) AssertSoundExists(track.musicTrack, "music/" + track.path);

        void AssertSpritesExist(string source, params string?[] names) => Assert.All(names, name =>
        {
            // An empty or null name means that the row uses no sprite, so callers can pass
            // optional names unfiltered.
            bool exists = string.IsNullOrEmpty(name) || spriteNames.Contains(name);
            Assert.True(exists, $"{source} uses the sprite \"{name}\", which doesn't exist");
        });

        static void AssertSoundExists(object source, string path)
        {
            string file = Folders.GetBuildOutput($"sound/{GameDetails.PATH_SOUNDS}{path}.qoa");
            Assert.True(File.Exists(file), $"{source} uses the sound \"{path}\", which doesn't exist");
        }
    }

    [Fact]
    public void Prize_descriptions_name_the_item_and_the_quantity_that_the_hero_gets()
    {
        for (int i = 0; i < tables.prizeData.data.Length; i++)
        {
            var prize = tables.prizeData.data[i];
            // Other tests look up prizes by using the id as the index, so both must match.
            Assert.Equal(i, prize.id);
            // Prizes of other types have no item name to look for, so only their quantity is
            // checked.
            if (FindItemName(prize) is { } itemName)
            {
                string message = $"Prize {i} is described as {prize.desc}, but gives {itemName}";
                // For "Hunter's Bow", the description must contain "Hunte" or "Bow". Apostrophes
                // are ignored on both sides, but case matters.
                Assert.True(IsMentioned(itemName, prize.desc), message);
            }
            // A quantity of 1 doesn't have to be stated.
            if (prize.quantity > 1) Assert.Contains(prize.quantity.ToString(), prize.desc);
        }

        static string? FindItemName(PrizeDef prize) => prize.prizeType switch
        {
            PrizeTypes.Item => items[(int)prize.prizeValue].name,
            PrizeTypes.Gear => gear[(int)prize.prizeValue].name,
            PrizeTypes.KeyItem => keyItems[(int)prize.prizeValue].name,
            PrizeTypes.Pet => pets[(int)prize.prizeValue].name,
            _ => null,
        };

        // Some descriptions have an older name of the item, so it is enough if one word begins with the same letters.
        static bool IsMentioned(string itemName, string description) =>
            itemName.Replace("'", "").Split(' ')
                .Any(word => description.Replace("'", "").Contains(word[..Math.Min(5, word.Length)]));
    }

    [Fact]
    public void Achievements_refer_to_existing_goals_and_rewards()
    {
        foreach (var achievement in tables.achievements.achievementData)
        {
            int goalId = achievement.GetGoalID();
            // The type of goal decides which table the id belongs to. A negative id for the two
            // defeat goals names no specific enemy, so it falls through to the default. The
            // default returns the achievement itself, which is never null here, so goals without a
            // reference pass. NotNull then catches empty rows.
            object? goal = (AchievementGoal)achievement.GetGoalType() switch
            {
                AchievementGoal.DefeatEnemies when goalId >= 0 => objects[goalId],
                AchievementGoal.DefeatEnemiesInHeroMode when goalId >= 0 => objects[goalId],
                AchievementGoal.UseSpecificItem => items[goalId],
                AchievementGoal.WinPrize => tables.prizeData.data[goalId],
                _ => achievement,
            };
            Assert.NotNull(goal);

            int rewardId = achievement.GetRewardID();
            // Works like the goal above: rewards without a table row yield the achievement itself
            // and pass.
            object? reward = (AchievementData.RewardKind)achievement.GetRewardType() switch
            {
                AchievementData.RewardKind.Item => items[rewardId],
                AchievementData.RewardKind.Unlock => tables.specialUnlocks.data[rewardId],
                AchievementData.RewardKind.KeyItem => keyItems[rewardId],
                _ => achievement,
            };
            Assert.NotNull(reward);
        }
    }

    [Fact]
    public void Every_special_unlock_is_given_once_and_unlocks_at_least_one_item()
    {
        var unlockIds = tables.specialUnlocks.data.Select(row => row.id);

        var achievementUnlocks = tables.achievements.achievementData
            .Where(achievement => achievement.GetRewardType() == (int)AchievementData.RewardKind.Unlock)
            .Select(achievement => achievement.GetRewardID());
        var prizeUnlocks = tables.prizeData.data
            .Where(prize => prize.prizeType == PrizeTypes.SpecialUnlock)
            .Select(prize => (int)prize.prizeValue);
        // Sorting the combined list makes it comparable with the ids in table order. An unlock
        // given by both an achievement and a prize would appear twice, and one that nothing gives
        // would be missing, so both fail.
        Assert.Equal(unlockIds, achievementUnlocks.Concat(prizeUnlocks).Order());

        BaseItemDef[] allItems = [.. gear, .. spells, .. items, .. pets];
        // Negative ids mean that the item needs no unlock. Several items may share one unlock, so
        // [-1, 0, 0, 1] is reduced to [0, 1] before the comparison.
        var requiredUnlocks = allItems.Select(item => item.specialUnlockID).Where(id => id >= 0).Distinct();
        Assert.Equal(unlockIds, requiredUnlocks.Order());
    }

    /// <summary>The game finds both items by the constants in <see cref="KeyItemId"/>.</summary>
    [Fact]
    public void Epic_Key_and_Ancient_Grimoire_have_the_ids_2_and_6()
    {
        Assert.Equal("Epic Key", keyItems[2].name);
        Assert.Equal("Ancient Grimoire", keyItems[6].name);
    }

    [Fact]
    public void Sounds_and_music_are_at_the_index_of_their_enum_value()
    {
        SoundData.Init();
        foreach (var sound in Enum.GetValues<E.SoundList>())
        {
            Assert.Equal(sound, SoundData.Data[(int)sound].sound);

            bool isSilent = sound is E.SoundList.None or E.SoundList.EnemyDamage;
            // Works in both directions: the two silent sounds must have an empty path, and all
            // others must have one.
            Assert.Equal(isSilent, SoundData.Data[(int)sound].path == "");
        }
        // GetValues returns the values in ascending order, so the rows must have the same order,
        // with one row for each track.
        Assert.Equal(Enum.GetValues<E.MusicList>(), tables.music.musicData.Select(row => row.musicTrack));
    }
}
