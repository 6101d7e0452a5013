using System.Text.RegularExpressions;
using Tormalyn;

namespace Tests.Restless;

/// <summary>Something that has an icon, a name or a description on the screens, such as an item or an enemy.</summary>
sealed record CatalogEntry(string Icon, string Name, string Description)
{
    /// <summary>Returns the price of the next one. Null if it isn't sold.</summary>
    public Func<int>? GetPrice { get; init; }

    /// <summary>The icon of the currency for which it is sold.</summary>
    public string Coin { get; init; } = "icon_coin";

    /// <summary>Returns how many of them the hero has, or their level. Null if the game doesn't count them.</summary>
    public Func<int>? GetOwned { get; init; }

    /// <summary>True if the game marks it with the color purple: it costs epic coins, or is an epic rune.</summary>
    public bool IsEpic { get; init; }

    /// <summary>The first part of the icon's name, which is the same for everything of the same kind.</summary>
    public string Kind => Icon.Split('_')[0];
}

/// <summary>Finds out what the texts and icons on a screen belong to.</summary>
sealed partial class Catalog
{
    static readonly CatalogEntry[] none = [];

    readonly ILookup<string, CatalogEntry> entriesByIcon;
    readonly ILookup<string, CatalogEntry> entriesByName;
    readonly ILookup<string, CatalogEntry> entriesByDescription;

    public Catalog()
    {
        CatalogEntry[] entries = [.. CreateEntries()];
        entriesByIcon = entries.ToLookup(entry => entry.Icon);
        entriesByName = entries.ToLookup(entry => entry.Name, StringComparer.OrdinalIgnoreCase);
        entriesByDescription = entries.Where(entry => entry.Description != "")
            .ToLookup(entry => RemoveNumbers(entry.Description));
    }

    public CatalogEntry[] FindByIcon(Picture picture)
    {
        string icon = picture.SpriteName ?? "";
        return icon == "" ? none : [.. entriesByIcon[icon.Replace("_gold", "")]];
    }

    /// <summary>
    /// Returns everything that has this name, or whose name is highlighted in a longer text. The name of a rune ends
    /// with its level, such as "+3".
    /// </summary>
    public CatalogEntry[] FindByName(Label label)
    {
        if (label.Text == "") return none;
        var highlight = Highlight().Match(label.Text);
        return [.. entriesByName[highlight.Success ? highlight.Groups[1].Value : RuneLevel().Replace(label.Text, "")]];
    }

    public CatalogEntry[] FindByDescription(Label label) =>
        label.Text == "" ? none : [.. entriesByDescription[RemoveNumbers(label.Text)]];

    static IEnumerable<CatalogEntry> CreateEntries()
    {
        var data = Game.Data;
        return
        [
            .. data.useItems.useItemData.Select(item => Create("itemIcon", item, item.GetQuantity)),
            .. data.gear.gearData.Select(gear => Create("gearIcon", gear)),
            .. data.spells.spellData.Select(spell => Create("spellIcon", spell, spell.GetLevel)),
            .. data.skills.skillData.Select(skill => Create("skillIcon", skill, skill.GetLevel)),
            .. data.perkData.data.Select(perk => Create("perkIcon", perk, perk.GetLevel)),
            .. data.pets.petData.Select(pet => Create("petIcon", pet, pet.GetLevel)),
            .. data.keyItems.keyItemData.Select(item => Create("keyItemIcon", item)),
            .. data.petCharms.petCharmData.Select(charm =>
                new CatalogEntry($"petCharmIcon_{charm.id}", charm.name, charm.desc) { GetPrice = () => charm.cost }),
            .. data.battleObjects.battleObjectData.Select((enemy, id) =>
                new CatalogEntry($"enemy_{id}", enemy?.GetName() ?? "", "")),
            .. data.achievements.achievementData.Select(achievement =>
                new CatalogEntry(achievement.iconName, "", achievement.desc)),
            .. data.mapNodeData.mapData.Where(node => node.challengeIcon is not null).Select(node =>
                new CatalogEntry(node.challengeIcon!, node.name, node.desc!)
                {
                    GetPrice = () => node.challengeTicketCost,
                    Coin = "icon_challengeTickets",
                }),
            .. RuneManager.runeData.Select(rune => new CatalogEntry($"runeIcon_{rune.id}_0", rune.Name, rune.desc)),
            .. RuneManager.runeData.Select(rune =>
                new CatalogEntry($"runeIconEpic_{rune.id}_0", rune.Name, rune.desc) { IsEpic = true }),
        ];
    }

    static CatalogEntry Create(string iconPrefix, BaseItemDef item, Func<int>? getOwned = null)
    {
        // Instead of a description, weapons and armor have attributes.
        bool hasDescription = item is not GearDef { gearType: not E.GearTypes.Accessory };
        return new($"{iconPrefix}_{item.id}", item.name, hasDescription ? item.desc : "")
        {
            GetPrice = item.GetCost,
            GetOwned = getOwned,
            Coin = item.costType == CostType.Epic ? "icon_epicCoin" : "icon_coin",
            IsEpic = item.costType == CostType.Epic,
        };
    }

    /// <summary>Removes the color codes from a description, and the numbers, since they depend on the hero.</summary>
    static string RemoveNumbers(string description) => ColorsAndNumbers().Replace(description, "");

    [GeneratedRegex(@"\[value\d*\]|\[-\]|\[[0-9A-Fa-f]{6,8}\]|[+\d.]")]
    private static partial Regex ColorsAndNumbers();

    [GeneratedRegex(@"\[[0-9A-Fa-f]{6,8}\]([^\[]+)\[-\]")]
    private static partial Regex Highlight();

    [GeneratedRegex(@" \+\d+$")]
    private static partial Regex RuneLevel();
}
