using System.Text.RegularExpressions;
using Tormalyn;

namespace Tests.Restless;

/// <summary>What the player sees on the screen in front, and what the hero has, at one moment.</summary>
/// <param name="Contents">The texts and sprites with their positions and colors.</param>
/// <param name="Amounts">The numbers next to the icon of a currency, such as prices.</param>
/// <param name="Currencies">How much the hero has of each currency.</param>
sealed partial record ScreenView(SceneObject Screen, HashSet<string> Contents, CurrencyAmount[] Amounts,
    PlayerDef Hero, Dictionary<string, int> Currencies, string[] Possessions)
{
    public static ScreenView Capture()
    {
        var screen = ScreenContents.FrontScreen;
        var currencies = ScreenContents.Currencies.ToDictionary(
            currency => currency.Key, currency => currency.Value(Game.CurPlayer));
        return new(screen, [.. ScreenContents.Describe(screen)], [.. ScreenContents.FindAmounts(screen)],
            Game.CurPlayer, currencies, HeroPossessions.Describe());
    }

    public bool HasSamePossessions(ScreenView other) => Possessions.SequenceEqual(other.Possessions);

    public bool Equals(ScreenView? other) =>
        other is not null && Screen == other.Screen && HasSamePossessions(other) && Contents.SetEquals(other.Contents);

    public override int GetHashCode() => Screen.GetHashCode();

    /// <summary>
    /// Returns true if a price is on the screen. Some prices in texts have no icon, but none has the wrong one.
    /// </summary>
    public bool ShowsPrice(string icon, int price)
    {
        var amounts = Amounts.Where(amount => amount.Number == price).ToList();
        return amounts.Count > 0 ? amounts.Exists(amount => amount.Icon == icon) : ShowsNumber(price);
    }

    /// <summary>Returns true if the number is part of a text on the screen.</summary>
    public bool ShowsNumber(int number) => Contents.Any(content =>
        Number().Matches(content[content.IndexOf('"')..])
            .Any(match => ScreenContents.ParseNumber(match.Value) == number));

    [GeneratedRegex(@"\d[\d,]*")]
    private static partial Regex Number();
}
