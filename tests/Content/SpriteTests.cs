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
    static readonly DataManager Tables = new();

    [Fact]
    public void Every_sprite_named_in_the_data_tables_exists()
    {
        Sprites.Load(Folders.GetBuildOutput("art/index.txt"));
        Names.Register();
        var missing = GetNamesInTables().Where(name => name != "" && !Sprites.Has(name)).Distinct().ToList();
        Sprites.Load(Path.GetTempFileName());
        Assert.True(missing.Count == 0, $"Missing sprites: {string.Join(", ", missing)}");
    }

    static IEnumerable<string> GetNamesInTables() =>
    [
        .. Tables.gear.gearData.Select(gear => $"gearIcon_{gear.id}"),
        .. Tables.gear.gearData.Where(gear => gear.gearType == E.GearTypes.Weapon)
            .SelectMany(gear => GetFrameNames($"weapon{gear.id}", 4)),
        .. Tables.gear.gearData.Where(gear => gear.gearType == E.GearTypes.Armor)
            .SelectMany(gear => GetFrameNames($"player_gear{gear.id}_run", 8)),
        .. Tables.useItems.useItemData.Select(item => $"itemIcon_{item.id}"),
        .. Tables.keyItems.keyItemData.Select(item => $"keyItemIcon_{item.id}"),
        .. Tables.spells.spellData.SelectMany(spell => new[] { $"spellIcon_{spell.id}", $"spellIcon_{spell.id}_gold" }),
        .. Tables.skills.skillData.SelectMany(skill => new[] { $"skillIcon_{skill.id}", $"skillIcon_{skill.id}_gold" }),
        .. Tables.perkData.data.SelectMany(perk => new[] { $"perkIcon_{perk.id}", $"perkIcon_{perk.id}_gold" }),
        .. Tables.pets.petData.SelectMany(pet => GetFrameNames($"pet_{pet.id}_walk", 6).Append($"petIcon_{pet.id}")),
        .. Tables.petCharms.petCharmData.Select(charm => $"petCharmIcon_{charm.id}"),
        .. Tables.achievements.achievementData.Select(achievement => achievement.iconName),
        .. Tables.tips.tipData.Select(tip => tip.iconName),
        .. Tables.dialog.dialogData.Select(dialog => dialog.iconName),
        .. Tables.events.eventData.Select(item => item.prefab),
        .. Tables.mapNodeData.mapData.Select(mapNode => $"areaSprite_{mapNode.areaSprite}"),
        .. new LevelData().levelData.Where(level => level.bossIcon is not (null or ""))
            .SelectMany(level => new[] { "", "_hit1", "_dead" }.Select(suffix => level.bossIcon + suffix)),
        .. new LevelData().levelData.Select(level => $"charScreen_area{level.charScreenIconID}"),
        .. Tables.battleObjects.battleObjectData.Select((_, id) => $"enemy_{id}"),
    ];

    static IEnumerable<string> GetFrameNames(string name, int count) =>
        Enumerable.Range(0, count).Select(frame => $"{name}_{frame}");
}
