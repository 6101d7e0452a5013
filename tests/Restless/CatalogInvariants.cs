using System.Text.RegularExpressions;
using Tormalyn;
using static Tests.Restless.ScreenContents;

namespace Tests.Restless;

/// <summary>
/// Checks that everything that a screen shows about an item, a spell, an enemy and so on belongs to the same one. Texts
/// and icons belong together if they are in the same container as a name.
/// </summary>
sealed partial class CatalogInvariants
{
    /// <summary>
    /// If the player taps the slot of another equipped spell, this screen highlights that spell, but still describes
    /// the previous one.
    /// </summary>
    const string screenWithWrongHighlight = "popupSpells";

    readonly Catalog catalog = new();

    /// <summary>Returns a description of the first problem, or null if everything is all right.</summary>
    public string? FindViolation(SceneObject screen)
    {
        List<CatalogEntry> namedEntries = [];
        foreach (var label in FindVisible<Label>(screen))
        {
            var container = label.Transform.Parent!.Object;
            var entries = catalog.FindByName(label);
            if (IsOtherKind(container, entries)) continue;

            namedEntries.AddRange(entries);
            string? problem = entries.Length > 0
                ? CheckIcon(container, entries) ?? CheckTexts(label, entries) ?? CheckPrice(container, entries)
                : CheckPriceOfTile(label);
            if (problem is not null) return $"The screen shows {problem} next to \"{label.Text}\".";
        }
        return CheckSelection(screen, namedEntries);
    }

    /// <summary>
    /// Returns true if a container only has icons of other kinds. For example, "Luck" is the name of a skill, but can
    /// also describe an item.
    /// </summary>
    bool IsOtherKind(SceneObject container, CatalogEntry[] entries)
    {
        var kinds = entries.Select(entry => entry.Kind).ToHashSet();
        var icons = FindVisible<Picture>(container).SelectMany(catalog.FindByIcon).ToList();
        return kinds.Count > 0 && icons.Count > 0 && !icons.Exists(icon => kinds.Contains(icon.Kind));
    }

    string? CheckIcon(SceneObject container, CatalogEntry[] entries)
    {
        var icon = FindUnrelated(FindVisible<Picture>(container), catalog.FindByIcon, entries);
        return icon is null ? null : $"the icon {icon.SpriteName}";
    }

    /// <summary>Checks the color of a name, and the other texts in its container.</summary>
    string? CheckTexts(Label name, CatalogEntry[] entries)
    {
        var color = name.Color with { A = 1 };
        bool hasRarityColor = color == Colors.UIPurple || color == Colors.UIYellow;
        if (hasRarityColor && entries.All(entry => entry.IsEpic != (color == Colors.UIPurple)))
            return "the color of another rarity";

        var container = name.Transform.Parent!.Object;
        Label[] texts = [.. FindVisible<Label>(container).Where(label => label != name)];
        if (FindUnrelated(texts, catalog.FindByDescription, entries) is { } text) return $"\"{text.Text}\"";

        string[] sentences = [.. texts.Select(label => label.Text).Where(text => SeveralWords().IsMatch(text))];
        var repeated = sentences.GroupBy(text => text).FirstOrDefault(group => group.Count() > 1);
        if (repeated is not null) return $"the text \"{repeated.Key}\" twice";

        // A screen that only shows the name has no empty label.
        bool hasEmptyLabel = texts.Any(label => label.Text == "");
        bool hasIcon = FindVisible<Picture>(container).Any(icon => catalog.FindByIcon(icon).Length > 0);
        bool isOnlyName = !name.Text.Contains('[');
        bool needsDescription = hasEmptyLabel && hasIcon && isOnlyName
            && entries.All(entry => SeveralWords().IsMatch(entry.Description));
        if (needsDescription && sentences.Length == 0) return "no description";

        return texts.Select(label => CheckOwned(label.Text, entries)).FirstOrDefault(problem => problem is not null);
    }

    /// <summary>Checks a text such as "Lv. 2/5" or "QTY 3/10".</summary>
    static string? CheckOwned(string text, CatalogEntry[] entries)
    {
        var match = LevelOrQuantity().Match(text);
        int[] owned = [.. entries.Select(entry => entry.GetOwned?.Invoke()).OfType<int>()];
        if (!match.Success || owned.Length == 0) return null;

        int shown = int.Parse(match.Groups["owned"].Value);
        return owned.Contains(shown) ? null : $"\"{text}\" instead of {owned[0]}";
    }

    /// <summary>Checks the button that buys something.</summary>
    static string? CheckPrice(SceneObject container, CatalogEntry[] entries)
    {
        var offers = entries.Where(entry => entry.GetPrice is not null).ToList();
        if (offers.Count == 0) return null;

        var buttons = container.Transform.Children.Select(child => child.Object)
            .Where(child => child.IsActive && child.Get<TouchArea>() is not null);
        foreach (var (_, icon, price) in buttons.SelectMany(FindAmounts))
        {
            bool isCorrect = offers.Exists(entry => icon == entry.Coin && IsPrice(price, entry));
            if (!isCorrect) return $"the price {price} {icon}";
        }
        return null;
    }

    /// <summary>Checks the price of an item in a list, which only has an icon.</summary>
    string? CheckPriceOfTile(Label label)
    {
        if (label.Object.Name != "labelPrice" || ParseNumber(label.Text) is not { } price) return null;

        var icons = FindVisible<Picture>(label.Transform.Parent!.Object);
        var offers = icons.SelectMany(catalog.FindByIcon).Where(entry => entry.GetPrice is not null).ToList();
        bool isWrong = offers.Count > 0 && !offers.Exists(entry => IsPrice(price, entry));
        return isWrong ? $"the icon of {offers[0].Name}, which costs {offers[0].GetPrice!()}," : null;
    }

    /// <summary>Returns true for the price of one or several.</summary>
    static bool IsPrice(int price, CatalogEntry entry)
    {
        int singlePrice = entry.GetPrice!();
        return singlePrice > 0 && price % singlePrice == 0;
    }

    /// <summary>Checks that the screen describes what is highlighted in a list.</summary>
    string? CheckSelection(SceneObject screen, List<CatalogEntry> namedEntries)
    {
        if (screen.Name == screenWithWrongHighlight) return null;

        foreach (var frame in FindVisible<Picture>(screen).Where(IsHighlight))
        {
            var icons = FindVisible<Picture>(frame.Transform.Parent!.Object);
            var highlighted = icons.SelectMany(catalog.FindByIcon).ToList();
            var named = namedEntries.FindAll(entry => highlighted.Exists(other => other.Kind == entry.Kind));
            if (named.Count > 0 && !named.Intersect(highlighted).Any())
                return $"{highlighted[0].Name} is highlighted, but the screen describes {named[0].Name}.";
        }
        return null;
    }

    /// <summary>Returns true for the frame around a selected icon, unless it has moved off the screen.</summary>
    static bool IsHighlight(Picture picture)
    {
        bool isFrame = picture.SpriteName is { } name && (name.EndsWith("_chosen") || name.EndsWith("_Selected"));
        if (!isFrame) return false;

        var position = Finger.On(picture.Object);
        return position == Vector2.Clamp(position, Vector2.Zero, new(Camera.ScreenWidth, Camera.ScreenHeight));
    }

    /// <summary>
    /// Returns the first widget that belongs to something else. Returns null if one of the widgets belongs to one of
    /// the entries, because a container can also show other icons, such as those of the equipped items.
    /// </summary>
    static T? FindUnrelated<T>(IEnumerable<T> widgets, Func<T, CatalogEntry[]> find, CatalogEntry[] entries)
        where T : Widget
    {
        T[] knownWidgets = [.. widgets.Where(widget => find(widget).Length > 0)];
        bool hasRelated = knownWidgets.Any(widget => find(widget).Intersect(entries).Any());
        return hasRelated ? null : knownWidgets.FirstOrDefault();
    }

    [GeneratedRegex(@"\p{L}{3}.* .*\p{L}{2}")]
    private static partial Regex SeveralWords();

    [GeneratedRegex(@"^(lv|qty)[. ]+(?<owned>\d+)", RegexOptions.IgnoreCase)]
    private static partial Regex LevelOrQuantity();
}
