/*
 * Builds sprite names from the rows of the data tables and looks each one up in the sprite index
 * of the build output. Some names come straight from a table, others are put together from a
 * prefix, an id and a frame number or suffix. The single test loads the index, collects the names
 * and reports all missing ones in one message.
 */
using Tormalyn;
using Tormalyn.Content;

namespace Tests.Content;

/// <summary>
/// Tests that the sprites named in the data tables exist. Needs the sprites that <c>./test</c> and <c>./play</c>
/// create.
/// </summary>
[Trait("Speed", "Slow")]
public class SpriteTests : TestBase
{
    static readonly DataManager tables = new();

    [Fact]
    public void Every_sprite_named_in_the_data_tables_exists()
    {
        // The index has to be loaded and the names registered before the query below runs, because
        // it asks Sprites.Has for each name.
        Sprites.Load(Folders.GetBuildOutput("art/index.txt"));
        Names.Register();
        // Empty names count as "no sprite" and are skipped. Distinct reports a sprite once even if
        // several rows share it.
        var missing = GetNamesInTables().Where(name => name != "" && !Sprites.Has(name)).Distinct().ToList();
        Assert.True(missing.Count == 0, $"Missing sprites: {string.Join(", ", missing)}");
    }

    /// <summary>
    /// A new table column with sprites needs its own entry here, or the test doesn't cover it.
    /// Levels without a boss icon are filtered out before the suffixes are added, since an empty
    /// icon would otherwise yield "_hit1", which the test doesn't skip. Battle objects are numbered
    /// by their position in the table, not by an id field.
    /// </summary>
    static IEnumerable<string> GetNamesInTables() =>
    [
        .. tables.gear.gearData.Select(gear => $"gearIcon_{gear.id}"),
        .. tables.gear.gearData.Where(gear => gear.gearType == E.GearTypes.Weapon)
            .SelectMany(gear => GetFrameNames($"weapon{gear.id}", 4)),
        .. tables.gear.gearData.Where(gear => gear.gearType == E.GearTypes.Armor)
            .SelectMany(gear => GetFrameNames($"player_gear{gear.id}_run", 8)),
        .. tables.useItems.useItemData.Select(item => $"itemIcon_{item.id}"),
        .. tables.keyItems.keyItemData.Select(item => $"keyItemIcon_{item.id}"),
        .. tables.spells.spellData.SelectMany(spell => new[] { $"spellIcon_{spell.id}", $"spellIcon_{spell.id}_gold" }),
        .. tables.skills.skillData.SelectMany(skill => new[] { $"skillIcon_{skill.id}", $"skillIcon_{skill.id}_gold" }),
        .. tables.perkData.data.SelectMany(perk => new[] { $"perkIcon_{perk.id}", $"perkIcon_{perk.id}_gold" }),
        .. tables.pets.petData.SelectMany(pet => GetFrameNames($"pet_{pet.id}_walk", 6).Append($"petIcon_{pet.id}")),
        .. tables.petCharms.petCharmData.Select(charm => $"petCharmIcon_{charm.id}"),
        .. tables.achievements.achievementData.Select(achievement => achievement.iconName),
        .. tables.tips.tipData.Select(tip => tip.iconName),
        .. tables.dialog.dialogData.Select(dialog => dialog.iconName),
        .. tables.events.eventData.Select(item => item.prefab),
        .. tables.mapNodeData.mapData.Select(mapNode => $"areaSprite_{mapNode.areaSprite}"),
        .. new LevelData().levelData.Where(level => level.bossIcon is not (null or ""))
            .SelectMany(level => new[] { "", "_hit1", "_dead" }.Select(suffix => level.bossIcon + suffix)),
        .. new LevelData().levelData.Select(level => $"charScreen_area{level.charScreenIconID}"),
        .. tables.battleObjects.battleObjectData.Select((_, id) => $"enemy_{id}"),
    ];

    /// <summary>
    /// Frames count from 0, so the name "pet_3_walk" with a count of 6 gives "pet_3_walk_0" to
    /// "pet_3_walk_5".
    /// </summary>
    static IEnumerable<string> GetFrameNames(string name, int count) =>
        Enumerable.Range(0, count).Select(frame => $"{name}_{frame}");
}
