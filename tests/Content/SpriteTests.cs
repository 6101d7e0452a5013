using Tormalyn;
using Tormalyn.Content;

namespace Tests.Content;

/// <summary>
/// Whatever a table names must have been drawn. Needs the pictures, which ./test and ./play have drawn.
/// </summary>
[Trait("Speed", "Slow")]
public class SpriteTests : TestBase
{
    static readonly DataManager Tables = new();

    [Fact]
    public void All_that_the_tables_name_is_drawn()
    {
        Sprites.Load(Folders.GetBuildOutput("art/index.txt"));
        Names.Register();
        var missing = Named().Where(name => name != "" && !Sprites.Has(name)).Distinct().ToList();
        Sprites.Load(Path.GetTempFileName());
        Assert.True(missing.Count == 0, $"Nobody has drawn {string.Join(", ", missing)}");
    }

    static IEnumerable<string> Named() =>
    [
        .. Tables.gear.gearData.Select(gear => $"gearIcon_{gear.id}"),
        .. Tables.gear.gearData.Where(gear => gear.gearType == E.GearTypes.Weapon).SelectMany(gear => Frames($"weapon{gear.id}", 4)),
        .. Tables.gear.gearData.Where(gear => gear.gearType == E.GearTypes.Armor)
        .SelectMany(gear => Frames($"player_gear{gear.id}_run", 8)),
        .. Tables.useItems.useItemData.Select(item => $"itemIcon_{item.id}"),
        .. Tables.keyItems.keyItemData.Select(item => $"keyItemIcon_{item.id}"),
        .. Tables.spells.spellData.SelectMany(spell => new[] { $"spellIcon_{spell.id}", $"spellIcon_{spell.id}_gold" }),
        .. Tables.skills.skillData.SelectMany(skill => new[] { $"skillIcon_{skill.id}", $"skillIcon_{skill.id}_gold" }),
        .. Tables.perkData.data.SelectMany(perk => new[] { $"perkIcon_{perk.id}", $"perkIcon_{perk.id}_gold" }),
        .. Tables.pets.petData.SelectMany(pet => Frames($"pet_{pet.id}_walk", 6).Append($"petIcon_{pet.id}")),
        .. Tables.petCharms.petCharmData.Select(charm => $"petCharmIcon_{charm.id}"),
        .. Tables.achievements.achievementData.Select(deed => deed.iconName),
        .. Tables.tips.tipData.Select(tip => tip.iconName),
        .. Tables.dialog.dialogData.Select(dialog => dialog.iconName),
        .. Tables.events.eventData.Select(find => find.prefab),
        .. Tables.mapNodeData.mapData.Select(place => $"areaSprite_{place.areaSprite}"),
        .. new LevelData().levelData.Where(level => level.bossIcon is not (null or ""))
        .SelectMany(level => new[] { "", "_hit1", "_dead" }.Select(mood => level.bossIcon + mood)),
        .. new LevelData().levelData.Select(level => $"charScreen_area{level.charScreenIconID}"),
        .. Tables.battleObjects.battleObjectData.Select((_, id) => $"enemy_{id}"),
    ];

    static IEnumerable<string> Frames(string name, int count) => Enumerable.Range(0, count).Select(frame => $"{name}_{frame}");
}
