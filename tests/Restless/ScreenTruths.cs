using System.Text.RegularExpressions;
using Tests.Bot;
using Tormalyn;

namespace Tests.Restless;

/// <summary>
/// Checks that the screens show what the game knows, and that the hero only pays prices that the player has seen.
/// </summary>
sealed partial class ScreenTruths
{
    const int framesBetweenChecks = 6;

    /// <summary>The HUD shows damage and the score only once per second.</summary>
    const int maxDelay = 90;

    /// <summary>Labels by their path, and whether they have ever shown a text.</summary>
    readonly Dictionary<string, bool> hasText = [];

    /// <summary>The numbers on the screen before each of the last taps.</summary>
    readonly Queue<HashSet<string>> shownNumbers = [];

    /// <summary>Since when each wrong text on the HUD has stayed the same.</summary>
    readonly Dictionary<Label, (string Text, long Frame)> wrongTexts = [];

    (PlayerDef? Hero, int LegendLevel, int[] Amounts) previous;

    public IEnumerable<string> EmptyLabels => hasText.Where(label => !label.Value).Select(label => label.Key);

    static SceneObject Screen => ScreenState.FindOpenPopup()
        ?? Game.UI.panelObjects.ElementAtOrDefault((int)Game.UI.curPanel)
        ?? Game.UI.uiCamera.Object;

    static IEnumerable<Label> VisibleLabels => Screen.All<Label>().Where(label => label.Opacity > 0);

    /// <summary>Call this after the test has changed the hero.</summary>
    public void ForgetHero() => previous = default;

    /// <summary>Call this before each tap.</summary>
    public void RememberNumbers()
    {
        if (shownNumbers.Count == 3) shownNumbers.Dequeue();
        var texts = VisibleLabels.Select(label => Markup().Replace(label.Text, "").Replace(",", ""));
        shownNumbers.Enqueue([.. texts.SelectMany(text => Number().Matches(text)).Select(number => number.Value)]);
    }

    /// <summary>
    /// Refreshes the screen, which must not change any text except countdowns, since the screen should already be up to
    /// date. Call this before each tap.
    /// </summary>
    public string? FindOutdatedText()
    {
        string[] shown = GetTexts();
        Screen.RefreshComponents();
        string[] refreshed = GetTexts();
        if (shown.SequenceEqual(refreshed)) return null;
        return $"The screen shows {string.Join(", ", shown.Except(refreshed))} "
            + $"instead of {string.Join(", ", refreshed.Except(shown))}.";
    }

    string[] GetTexts() => [.. VisibleLabels.Select(GetText)];

    string GetText(Label label)
    {
        var parent = label.Transform.Parent;
        string path = Number().Replace($"{parent?.Parent?.Object.Name}/{parent?.Object.Name}/{label.Object.Name}", "#");
        hasText[path] = hasText.GetValueOrDefault(path) || label.Text.Trim() != "";
        return $"{path}: {Countdown().Replace(label.Text, "")}";
    }

    /// <summary>Call this after each action.</summary>
    public string? FindUnknownPrice()
    {
        var hero = PlayerManager.CurPlayer;
        int[] amounts =
        [
            hero.currentGold, hero.currencyEpicCoins, hero.currencyChallengeTickets, hero.PetInfo.petOrbs,
            hero.giftPieces, hero.skillPoints, hero.LegendInfo.perkPoints,
        ];
        var last = previous;
        previous = (hero, hero.LegendInfo.legendLevel, amounts);

        // Legends start again without gold.
        if (last.Hero != hero || last.LegendLevel != previous.LegendLevel) return null;

        foreach (var (before, after) in last.Amounts.Zip(amounts))
        {
            string price = Invariant.Format(before - after);
            if (after < before && after > 0 && !shownNumbers.Any(numbers => numbers.Contains(price)))
                return $"The hero has paid {price}, which was not on the screen.";
        }
        return null;
    }

    /// <summary>Compares the HUD with the hero's values. Call this in each frame.</summary>
    public string? FindWrongNumber()
    {
        if (Time.FrameCount % framesBetweenChecks != 0) return null;

        var hud = Game.UI.hud;
        var hero = Game.PlayerM;
        if (!Game.playerActive || Game.Clock.isPaused || !hero.isAlive || !hud.Object.IsActive)
        {
            wrongTexts.Clear();
            return null;
        }

        return Check(hud.labelHP, (int)MathF.Ceiling(MathF.Max(hero.stamina, 0)), maxFrames: maxDelay)
            ?? Check(hud.labelMagic, (int)hero.magic)
            ?? Check(hud.labelGold, hero.gold)
            ?? Check(hud.labelEpic, hero.currencyEpicCoins)
            ?? Check(hud.labelScore, hero.score, maxFrames: maxDelay)
            ?? Check(hud.labelDistance, hero.GetDistance())
            ?? CheckAbilities(hud, hero.Controller);
    }

    string? Check(Label label, int value, int maxFrames = framesBetweenChecks)
    {
        bool isRight = !label.Object.IsActive || label.Text.Replace(" m", "") == Invariant.FormatWithCommas(value);
        if (isRight || !wrongTexts.TryGetValue(label, out var wrong) || wrong.Text != label.Text)
        {
            wrongTexts[label] = (isRight ? "" : label.Text, Time.FrameCount);
            return null;
        }
        bool isLate = Time.FrameCount - wrong.Frame > maxFrames;
        return isLate ? $"The HUD shows {label.Text} instead of {value} in {label.Object.Name}." : null;
    }

    static string? CheckAbilities(HUD hud, PlayerController hero)
    {
        E.StatsOverall[] uses = [E.StatsOverall.ItemsUsed, E.StatsOverall.SpellsUsed, E.StatsOverall.PetActions];
        foreach (var (arrow, use) in hud.spriteUseArrows.Zip(uses))
        {
            bool isKnown = Game.CurPlayer.statsOverall[(int)use] > 0;
            if (isKnown && arrow.Object.IsActive) return $"The HUD still explains what the hero has done: {use}.";
        }
        foreach (var button in hud.Object.All<AbilityButton>())
        {
            if (button.spriteMudGoop.Object.IsActive && !hero.isGooed) return $"{button.Object.Name} is muddy.";
            if (button.spriteFrozen.Object.IsActive && !hero.isFrozen) return $"{button.Object.Name} is frozen.";
        }
        return null;
    }

    [GeneratedRegex(@"\d+(:\d\d)+")]
    private static partial Regex Countdown();

    [GeneratedRegex(@"\d+")]
    private static partial Regex Number();

    /// <summary>Matches tags for colors, such as [FF0000] and [-].</summary>
    [GeneratedRegex(@"\[[^\]]*\]")]
    private static partial Regex Markup();
}
