/*
 * Looks for probable typing errors in the game's data by comparing rows with each other, not with
 * a list of expected values. The tests share the static tables, waves and levels and only read
 * them, so they can run in any order. Two tests search for outliers in numbers: one compares the
 * steps within a list, the other the ends of a sorted column with their neighbours. Both skip the
 * names in exceptions, and their messages give the exact name to add. The remaining tests find
 * repeated texts and follow ids from one table to another, such as from a map node to its game
 * mode, levels and waves.
 */
using System.Text.RegularExpressions;
using Tormalyn;

namespace Tests.Data;

/// <summary>
/// Finds typing errors in the tables: numbers that don't fit in with the numbers next to them, and texts that belong to
/// another row.
/// </summary>
public partial class TableTypoTests : TestBase
{
    /// <summary>
    /// Unusual values that are intended, such as "Satyr: speed". The message of the failed test says what to add here.
    /// </summary>
    static readonly string[] exceptions = [];

    static readonly DataManager tables = new();
    /// <summary>
    /// The waveIDs of a level are positions in this array, so the order of its rows matters. The
    /// same holds for levels and the levelIds of a game mode.
    /// </summary>
    static readonly WaveDef[] waves = new WaveData().waveData;
    static readonly LevelDef[] levels = new LevelData().levelData;

    /// <summary>
    /// Most lists of spells, pets, key items and bonuses have one number for each level. Each list either rises or
    /// falls, and no step is much larger than the others.
    /// </summary>
    [Fact]
    public void Values_and_prices_of_upgrades_change_steadily_from_level_to_level()
    {
        // Shorter lists are skipped. Five values give at most three steps, because the first value
        // is left out below.
        const int minLevelCount = 5;
        const float maxStepRatio = 15;

        object[] upgradableThings =
        [
            .. tables.spells.spellData, .. tables.pets.petData, .. tables.keyItems.keyItemData,
            .. tables.bonuses.bonusData,
        ];
        // Reflection finds the public fields, so a new list of numbers in a row class is checked
        // without a change here. The rows of a two-dimensional table share one name, so an
        // exception for that name covers the whole table.
        var series =
            from row in upgradableThings
            from field in row.GetType().GetFields()
            where !field.Name.EndsWith("Ids") && field.Name != "attribs"
            from values in GetSeries(field.GetValue(row))
            let name = $"{row.GetType().GetField("name")!.GetValue(row)}: {field.Name}"
            where values.Length >= minLevelCount && !exceptions.Contains(name)
            select (Name: name, Values: values);
        Assert.All(series, series =>
        {
            // The first value is often for heroes who don't have the spell or pet yet.
            var steps = series.Values.Skip(1).Zip(series.Values.Skip(2), (value, next) => next - value)
                .Where(step => step != 0).Order().ToList();
            // If all values after the first are equal, there is no direction to check, and the
            // accesses by index below would fail.
            if (steps.Count == 0) return;

            // The steps are sorted, so these are the lowest and the highest. Their product is
            // positive only if both have the same sign, and then the steps between them have it
            // too.
            bool hasOneDirection = steps[0] * steps[^1] > 0;
            // The middle step is hardly affected by a single wrong value. For 5, 10, 20, 30, 400
            // the steps are 10, 10, 370. The typical step is 10, so the limit is 150 and the list
            // fails.
            float typicalStep = MathF.Abs(steps[steps.Count / 2]);
            bool isSteady = steps.Max(MathF.Abs) <= maxStepRatio * typicalStep;
            Assert.True(hasOneDirection && isSteady, $"{series.Name} doesn't change steadily: "
                + $"{string.Join(", ", series.Values)}. {GetAdvice(series.Name)}");
        });

        // Each row of a two-dimensional table becomes a series of its own. Null and fields of
        // other types give no series, which removes them from the query.
        static IEnumerable<float[]> GetSeries(object? value) => value switch
        {
            int[] values => [Array.ConvertAll(values, number => (float)number)],
            float[] values => [values],
            float[,] table => Enumerable.Range(0, table.GetLength(0))
                .Select(row => Enumerable.Range(0, table.GetLength(1)).Select(column => table[row, column]).ToArray()),
            _ => [],
        };
    }

    /// <summary>
    /// Finds misplaced decimal points and missing zeros. For example, no enemy is more than 2.5 times as fast as all
    /// others. How fast the enemies' health grows, and how much gold they drop, is compared with their other values.
    /// </summary>
    [Fact]
    public void No_number_of_an_enemy_wave_item_or_spell_is_far_from_those_of_all_others()
    {
        // Applies only to neighbours in the sorted column, so the whole column may cover a much
        // wider range.
        const float maxRatio = 2.5f;
        const int minCount = 8;

        var enemies = tables.battleObjects.battleObjectData.Where(row => !row.IsStationary()).ToList();
        Check(enemies, "health", row => row.AttribHP);
        Check(enemies, "growth of health", row => row.GrowthHP);
        // A ratio finds a value that looks normal in its own column but doesn't belong to the
        // other number in its row.
        Check(enemies, "health compared with its growth", row => row.AttribHP / row.GrowthHP);
        Check(enemies, "damage", row => row.AttribDamage);
        Check(enemies, "growth of damage", row => row.GrowthDamage);
        Check(enemies, "damage compared with its growth", row => row.AttribDamage / row.GrowthDamage);
        Check(enemies, "seconds between attacks", row => row.AttribAttackRate);
        Check(enemies, "speed", row => row.AttribSpeed);
        Check(enemies, "gold compared with experience", row => row.loot[1] / row.loot[0]);
        // The first enemy determines the number of columns, so the other enemies need at least as
        // many abilities.
        for (int i = 0; i < enemies[0].abilities.Length; i++) Check(enemies, $"ability {i}", row => row.abilities[i]);

        var fights = waves.Where(IsFight).ToList();
        Check(fights, "length", wave => wave.GetDistance());
        Check(fights, "distance between enemies", wave => wave.GetRate());
        Check(fights, "minimum level", wave => wave.spawnMinLevel[0]);
        Check(fights, "maximum level", wave => wave.spawnMaxLevel[0]);
        // The cast prevents a division of integers: levels 7 and 4 give 1.75 instead of 1.
        Check(fights, "range of levels", wave => (float)wave.spawnMaxLevel[0] / wave.spawnMinLevel[0]);

        var items = tables.useItems.useItemData;
        Check(items, "cooldown", item => item.props[(int)E.ItemProps.cooldown]);
        Check(items, "duration", item => item.props[(int)E.ItemProps.duration]);
        Check(tables.spells.spellData, "mana", spell => spell.magicCost);
        Check(tables.spells.spellData, "cooldown", spell => spell.cooldown);

        // Sorts a column and compares only its lowest and highest value with the next one. If the
        // highest values are 4 and 40, the test fails because 40 is more than 2.5 times 4. Zero,
        // negative and infinite values and NaN are left out, so a row without a cooldown, for
        // example, doesn't count.
        static void Check<T>(IEnumerable<T> rows, string column, Func<T, float> getValue)
        {
            var values = rows.Select(row => (Name: $"{GetName(row)}: {column}", Value: getValue(row)))
                .Where(entry => entry.Value > 0 && float.IsFinite(entry.Value) && !exceptions.Contains(entry.Name))
                .OrderBy(entry => entry.Value).ToList();
            // Too few values say little about what is normal. This also ensures that the second
            // value from either end exists.
            if (values.Count < minCount) return;

            AssertIsNear(values[0], values[1]);
            AssertIsNear(values[^1], values[^2]);
        }

        // The first entry is the suspect that the message names. It can be the lower or the higher
        // one, so the two are put in order before they are compared.
        static void AssertIsNear((string Name, float Value) entry, (string Name, float Value) next)
        {
            float lower = MathF.Min(entry.Value, next.Value);
            float higher = MathF.Max(entry.Value, next.Value);
            Assert.True(higher <= maxRatio * lower, $"{entry.Name} is {entry.Value}, but the nearest other value is "
                + $"{next.Value} ({next.Name}). {GetAdvice(entry.Name)}");
        }

        // The result is the first part of the names in exceptions, so a change here also changes
        // which entries match. Waves are identified by their id.
        static string GetName(object? row) => row switch
        {
            BattleObjectDef enemy => enemy.GetName(),
            WaveDef wave => $"Wave {wave.id}",
            BaseItemDef item => item.name,
            _ => "",
        };
    }

    /// <summary>
    /// Finds texts that belong to another row. Only gear and usable items sometimes have the same description.
    /// </summary>
    [Fact]
    public void Names_and_descriptions_are_never_used_twice()
    {
        BaseItemDef[] describedItems =
        [
            .. tables.spells.spellData, .. tables.pets.petData, .. tables.keyItems.keyItemData, .. tables.perkData.data,
        ];
        BaseItemDef[] items = [.. tables.gear.gearData, .. tables.useItems.useItemData, .. describedItems];
        var charms = tables.petCharms.petCharmData;
        var achievements = tables.achievements.achievementData;

        // The Goblin King is a boss, and also appears as a normal enemy.
        var enemies = tables.battleObjects.battleObjectData.Where(row => !row.IsBoss());
        // The type is part of the text, so items of different types may have the same name.
        AssertAllDiffer(items.Select(item => $"{item.itemType} {item.name}"));
        AssertAllDiffer(charms.Select(charm => charm.name));
        AssertAllDiffer(achievements.Select(achievement => achievement.name));
        AssertAllDiffer(enemies.Select(enemy => enemy.GetName()));
        // These descriptions are checked together, so a charm can't have the text of an
        // achievement or a spell either.
        AssertAllDiffer(
        [
            .. describedItems.Select(item => item.desc), .. charms.Select(charm => charm.desc),
            .. achievements.Select(achievement => achievement.desc),
        ]);
        AssertAllDiffer(GameDetails.conditionsText);
        AssertAllDiffer(GameDetails.statsOverallText);
        AssertAllDiffer([.. GameDetails.areaText, .. GameDetails.dungeonAreaText]);

        static void AssertAllDiffer(IEnumerable<string> texts)
        {
            var groups = texts.GroupBy(text => text).Where(group => group.Count() > 1);
            string repeatedTexts = string.Join("\n", groups.Select(group => group.Key));
            Assert.True(repeatedTexts == "", $"Used more than once: {repeatedTexts}");
        }
    }

    /// <summary>"HP II" raises the same attribute as "HP", and requires it.</summary>
    [Fact]
    public void Numbered_skill_continues_the_skill_of_the_same_name()
    {
        var skills = tables.skills.skillData;
        // Selects endings such as II, IV and VII. A name that ends in X isn't checked.
        Assert.All(skills.Where(skill => skill.name.EndsWith('I') || skill.name.EndsWith('V')), skill =>
        {
            // The ids in skillsReq are positions in the table. A disabled skill doesn't count as
            // the predecessor.
            var requiredSkills = skill.skillsReq.Select(id => skills[id]).Where(skill => skill.enabled);
            Assert.Contains(Describe(skill), requiredSkills.Select(Describe));
        });

        // Removes the numeral and the space before it, so "HP II" and "HP IV" both become "HP".
        // The attribute is added so that a skill with the same name but another attribute doesn't
        // match.
        static string Describe(SkillDef skill) => $"{skill.name.TrimEnd('I', 'V', ' ')} for {skill.GetPropsAttrib()}";
    }

    [Fact]
    public void Heroes_can_reach_the_level_that_gear_spells_and_skills_require()
    {
        BaseItemDef[] items = [.. tables.gear.gearData, .. tables.spells.spellData, .. tables.skills.skillData];
        // A required level of maxLevel + 1 is still accepted, and maxLevel + 2 is not.
        Assert.Empty(items.Where(item => item.reqLevel > GameDetails.maxLevel + 1).Select(item => item.name));
    }

    [Fact]
    public void Number_in_the_text_of_an_achievement_is_its_goal() =>
        Assert.All(tables.achievements.achievementData, achievement =>
        {
            // Only unbroken digits form a number. "1,000" would be read as 1 and 0 and not match a
            // goal of 1000, so the texts have to do without separators.
            var numbers = Number().Matches(achievement.desc).Select(match => int.Parse(match.Value)).ToList();
            bool isMilestone = achievement.GetGoalType() == (int)AchievementGoal.ReachMilestone;
            // One matching number is enough, since a text can contain others. Texts without
            // numbers and milestones pass.
            bool isCorrect = numbers.Count == 0 || isMilestone || numbers.Contains(achievement.GetGoalQuantity());
            Assert.True(isCorrect, $"\"{achievement.desc}\" requires {achievement.GetGoalQuantity()}");
        });

    [Fact]
    public void Later_stages_are_harder_and_give_more_gold_and_higher_scores_win_better_prizes()
    {
        var nodes = tables.mapNodeData.mapData;
        // The path determines the order in which the stages are compared, not their position in
        // the table.
        var stages = GameDetails.mapNodePath.Select(id => nodes[id])
            .Where(node => node.nodeType == E.NodeType.Battle).ToList();
        AssertRising("difficulties of the stages", stages.Select(node => node.difficulty));
        // Grouping keeps the order of the path within an area. Prizes are compared per area, so
        // they may drop where a new area begins.
        foreach (var area in stages.GroupBy(node => node.areaSprite))
        {
            string name = $"prizes in gold in {area.Key}";
            AssertRising(name, GetGold(area.Select(node => GetMode(node.subTypeID).finishPrizeID)));
            AssertRising(name, GetGold(area.Select(node => GetMode(node.subTypeIDMaster).finishPrizeID)));
            AssertRising(name, GetGold(area.Select(node => GetMode(node.subTypeIDMaster).masteredPrizeID)));
        }
        foreach (var node in nodes.Where(node => node.mapNodePrizes is not null))
        {
            var scores = node.mapNodePrizes!.Select(id => (float)tables.prizeData.data[id].scoreRequired);
            AssertRising($"scores for the prizes of {node.name}", scores);
        }

        static GameModeDef GetMode(int id) => tables.gameModes.gameModeData[id];

        // Prizes of other types are left out, so the stages before and after them are compared
        // directly.
        static IEnumerable<float> GetGold(IEnumerable<int> prizeIds) =>
            prizeIds.Select(id => tables.prizeData.data[id])
                .Where(prize => prize.prizeType == PrizeTypes.Gold).Select(prize => (float)prize.prizeValue);

        // Equal neighbours are allowed: 100, 100, 200 passes, but 100, 300, 200 fails because its
        // sorted form differs. Lists with one value or none pass.
        static void AssertRising(string name, IEnumerable<float> values) =>
            Assert.True(values.SequenceEqual(values.Order()), $"The {name} don't rise: {string.Join(", ", values)}");
    }

    /// <summary>Finds waves with the wrong enemy levels, and waves of other areas.</summary>
    [Fact]
    public void Enemies_in_all_waves_of_a_stage_have_similar_levels()
    {
        // Follows the ids from each battle node to its normal and master game mode, and from there
        // to the levels.
        var stages = tables.mapNodeData.mapData.Where(node => node.nodeType == E.NodeType.Battle)
            .SelectMany(node => new[] { node.subTypeID, node.subTypeIDMaster })
            .SelectMany(id => tables.gameModes.gameModeData[id].levelIds!)
            .Select(id => levels[id]);
        Assert.All(stages, stage =>
        {
            // Each stage needs at least one fight, because Max and Min throw an exception for an
            // empty list.
            var fights = stage.waveIDs.Select(id => waves[id]).Where(IsFight).ToList();
            int highestMinimum = fights.Max(wave => wave.spawnMinLevel.Max());
            int lowestMaximum = fights.Min(wave => wave.spawnMaxLevel.Min());
            // If the lowest maximum is 20, a minimum of 30 in another wave is accepted, but 31 is
            // not.
            Assert.True(highestMinimum <= 1.5f * lowestMaximum,
                $"{stage.name}: one wave has enemies from level {highestMinimum}, another one up to {lowestMaximum}");
        });
    }

    /// <summary>
    /// The name has to be the same text that the tests look up in exceptions, or the advice would
    /// have no effect.
    /// </summary>
    static string GetAdvice(string name) =>
        $"Correct the value. If it is intended, add \"{name}\" to {nameof(TableTypoTests)}.{nameof(exceptions)}.";

    /// <summary>Returns false for bosses, and for the parts of a level without enemies.</summary>
    static bool IsFight(WaveDef wave)
    {
        // A wave with this distance between enemies, or a larger one, counts as a part without
        // enemies.
        const int minDistanceWithoutEnemies = 100;
        return wave.spawnIDS[0] >= 0 && !wave.isBossWave && wave.GetDistance() > 0
            && wave.GetRate() < minDistanceWithoutEnemies;
    }

    [GeneratedRegex(@"\d+")]
    private static partial Regex Number();
}
