using System.Text.RegularExpressions;
using Tormalyn;

namespace Tests.Restless;

/// <summary>What the player sees on the screen in front, and what the hero has, at one moment.</summary>
/// <param name="Contents">The texts and sprites with their positions and colors.</param>
/// <param name="Amounts">The numbers next to the icon of a currency, such as prices.</param>
/// <param name="Currencies">How much the hero has of each currency.</param>
sealed partial record ScreenView(SceneObject Screen, HashSet<string> Contents,
    HashSet<(string Icon, int Amount)> Amounts, PlayerDef Hero, Dictionary<string, int> Currencies,
    string[] Possessions)
{
    /// <summary>
    /// Lights that pulse, an arrow that moves up and down, and marks that disappear when the player has seen them.
    /// </summary>
    static readonly string[] ignoredWidgets = ["spriteFlash", "spriteArrow", "newLabel"];

    public static ScreenView Capture()
    {
        var screen = ScreenContents.FrontScreen;
        var currencies = ScreenInvariants.Currencies.ToDictionary(
            currency => currency.Key, currency => currency.Value(Game.CurPlayer));
        return new(screen, [.. Describe(screen)], [.. FindAmounts(screen)],
            Game.CurPlayer, currencies, HeroPossessions.Describe());
    }

    public bool HasSamePossessions(ScreenView other) => Possessions.SequenceEqual(other.Possessions);

    public bool Equals(ScreenView? other) =>
        other is not null && Screen == other.Screen && HasSamePossessions(other) && Contents.SetEquals(other.Contents);

    public override int GetHashCode() => Screen.GetHashCode();

    /// <summary>Returns up to three differences as text.</summary>
    public string Compare(ScreenView other) => string.Join(", ",
        other.Contents.Except(Contents).Select(content => "+ " + content)
            .Concat(Contents.Except(other.Contents).Select(content => "- " + content)).Take(3));

    /// <summary>
    /// Returns true if a price is on the screen. Some prices in texts have no icon, but none has the wrong one.
    /// </summary>
    public bool ShowsPrice(string icon, int price)
    {
        bool hasIcon = Amounts.Any(amount => amount.Amount == price);
        return hasIcon ? Amounts.Contains((icon, price)) : ShowsNumber(price);
    }

    /// <summary>Returns true if the number is part of a text on the screen.</summary>
    public bool ShowsNumber(int number) => Contents.Any(content =>
        Number().Matches(content[content.IndexOf('"')..]).Any(match => match.Value.Replace(",", "") == $"{number}"));

    /// <summary>Returns the visible numbers next to the icon of a currency.</summary>
    public static IEnumerable<(string Icon, int Amount)> FindAmounts(SceneObject root)
    {
        foreach (var label in root.All<Label>().Where(label => label.Opacity > 0))
        {
            string? icon = ScreenInvariants.GetNeighbors(label).Select(picture => picture.SpriteName)
                .FirstOrDefault(ScreenInvariants.Currencies.ContainsKey);
            bool isNumber = int.TryParse(label.Text.Replace(",", ""), out int amount);
            if (icon is not null && isNumber) yield return (icon, amount);
        }
    }

    /// <summary>Describes all visible pictures and labels of an object and its descendants.</summary>
    public static IEnumerable<string> Describe(SceneObject root)
    {
        foreach (var widget in root.All<Widget>())
        {
            bool isVisible = widget.Opacity > 0.01f && !ignoredWidgets.Contains(widget.Object.Name);
            string? content = widget switch
            {
                Picture picture => $"{picture.SpriteName} {picture.FillAmount:0.0}",
                Label label => label.Text,
                _ => null,
            };
            if (!isVisible || content is null) continue;

            var position = GetPosition(widget.Transform);
            var color = widget.Color;
            yield return $"{widget.Transform.Parent?.Object.Name}/{widget.Object.Name} at {Round(position.X)}, "
                + $"{Round(position.Y)} in {color.R:0.0} {color.G:0.0} {color.B:0.0}: \"{content}\"";
        }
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

    [GeneratedRegex(@"\d[\d,]*")]
    private static partial Regex Number();
}
