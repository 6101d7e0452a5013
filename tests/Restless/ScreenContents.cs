using System.Globalization;
using System.Text.RegularExpressions;
using Tests.Bot;
using Tormalyn;

namespace Tests.Restless;

/// <summary>A number next to the icon of a currency, such as a price.</summary>
readonly record struct CurrencyAmount(Label Label, string Icon, int Number);

/// <summary>Reads what players see on the screens.</summary>
static partial class ScreenContents
{
    /// <summary>The icon of each currency, and how much of it a hero has.</summary>
    public static readonly Dictionary<string, Func<PlayerDef, int>> Currencies = new()
    {
        ["icon_coin"] = hero => hero.currentGold,
        ["icon_epicCoin"] = hero => hero.currencyEpicCoins,
        ["icon_challengeTickets"] = hero => hero.currencyChallengeTickets,
        ["icon_petorb"] = hero => hero.PetInfo.petOrbs,
    };

    /// <summary>
    /// How the names of widgets begin that change by themselves: lights that pulse, an arrow that moves up and down,
    /// marks that disappear when the player has seen them, and the animals on the map.
    /// </summary>
    static readonly string[] ignoredWidgets = ["spriteFlash", "spriteArrow", "newLabel", "prop_"];

    /// <summary>The popup in front or, without a popup, the panel.</summary>
    public static SceneObject FrontScreen =>
        ScreenState.FindOpenPopup()
            ?? Game.UI.panelObjects.ElementAtOrDefault((int)Game.UI.curPanel)
            ?? Game.UI.uiCamera.Object;

    /// <summary>Returns the visible widgets among an object and its descendants.</summary>
    public static IEnumerable<T> FindVisible<T>(SceneObject root) where T : Widget =>
        root.All<T>().Where(widget => widget.Opacity > 0.01f);

    /// <summary>Returns the pictures in the same container as a label, and the container if it is a picture.</summary>
    public static IEnumerable<Picture> GetNeighbors(Label label)
    {
        var container = label.Transform.Parent!;
        return container.Children.Append(container).Select(child => child.Object.Get<Picture>()).OfType<Picture>();
    }

    public static IEnumerable<CurrencyAmount> FindAmounts(SceneObject root) =>
        from label in FindVisible<Label>(root)
        let icon = GetNeighbors(label).Select(picture => picture.SpriteName).FirstOrDefault(Currencies.ContainsKey)
        let number = ParseNumber(label.Text)
        where icon is not null && number is not null
        select new CurrencyAmount(label, icon, number.Value);

    /// <summary>Returns null if the text isn't a whole number.</summary>
    public static int? ParseNumber(string text)
    {
        const NumberStyles style = NumberStyles.AllowThousands;
        return int.TryParse(text, style, CultureInfo.InvariantCulture, out int number) ? number : null;
    }

    /// <summary>
    /// Describes all visible pictures and labels of an object and its descendants, with their positions and colors.
    /// </summary>
    public static IEnumerable<string> Describe(SceneObject root)
    {
        foreach (var widget in FindVisible<Widget>(root))
        {
            if (ignoredWidgets.Any(widget.Object.Name.StartsWith)) continue;

            string? content = widget switch
            {
                Picture picture => $"{picture.SpriteName} {picture.FillAmount:0.0}",
                Label label => TimeLeft().Replace(label.Text, "#"),
                _ => null,
            };
            if (content is null) continue;

            var position = GetPosition(widget.Transform);
            var color = widget.Color;
            yield return $"{widget.Transform.Parent?.Object.Name}/{widget.Object.Name} at {Round(position.X)}, "
                + $"{Round(position.Y)} in {color.R:0.0} {color.G:0.0} {color.B:0.0}: \"{content}\"";
        }
    }

    /// <summary>Lists the first lines that were removed or added. Returns "" if there are none.</summary>
    public static string DescribeChanges(IEnumerable<string> before, IEnumerable<string> after)
    {
        const int maxChanges = 8;
        var removed = before.Except(after).Select(line => "- " + line);
        var added = after.Except(before).Select(line => "+ " + line);
        return string.Join("\n", removed.Concat(added).Take(maxChanges));
    }

    /// <summary>
    /// Adds up the positions of an object and its ancestors. Ignores their scale, since some of them pulse.
    /// </summary>
    static Vector3 GetPosition(Transform transform)
    {
        var position = transform.LocalPosition;
        return transform.Parent is { } parent ? position + GetPosition(parent) : position;
    }

    /// <summary>Rounds in a way that doesn't depend on tiny differences between integers or halves.</summary>
    static int Round(float value) => (int)MathF.Floor(value + 0.3f);

    [GeneratedRegex(@"\d+(:\d\d)+|\d+[wdhm]\b")]
    private static partial Regex TimeLeft();
}
