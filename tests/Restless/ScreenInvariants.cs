using System.Globalization;
using System.Text.RegularExpressions;
using Tests.Bot;
using Tormalyn;

namespace Tests.Restless;

/// <summary>
/// Checks conditions that must be true on every screen, whatever it shows. Call <see cref="FindViolation"/> when the
/// screen has stopped moving.
/// </summary>
sealed partial class ScreenInvariants
{
    /// <summary>A smaller amount could be equal to another number on the screen by chance.</summary>
    const int minUniqueAmount = 1000;

    /// <summary>The labels that have shown how much of a currency the hero has, and must always do so.</summary>
    readonly HashSet<Label> balanceLabels = [];

    /// <summary>Returns a description of the first problem, or null if everything is all right.</summary>
    public string? FindViolation()
    {
        var screen = ScreenContents.FrontScreen;
        var labelProblems = ScreenContents.FindVisible<Label>(screen)
            .Select(label => CheckText(label) ?? CheckProgress(label));
        var amountProblems = ScreenContents.FindAmounts(screen).Select(CheckAmount);
        if (labelProblems.Concat(amountProblems).FirstOrDefault(problem => problem is not null) is { } problem)
            return problem;

        var unreachable = screen.All<TouchArea>().FirstOrDefault(area => !CanScrollTo(area.Object));
        if (unreachable is not null) return $"The player can't scroll to {unreachable.Object.Name}.";

        // During a fight, damage numbers and health bars can be anywhere.
        bool isFight = screen == Game.UI.hud.Object;
        return isFight ? null : LayoutInvariants.FindProblem(screen);
    }

    /// <summary>Finds names from the code, such as "icon_coin", and placeholders that were never replaced.</summary>
    static string? CheckText(Label label)
    {
        // The options show the path of a folder, which can contain any characters.
        bool isPath = Path.IsPathRooted(label.Text);
        bool isInternal = !isPath && InternalText().IsMatch(label.Text);
        return isInternal ? Describe(label, "this is a name or a placeholder from the code.") : null;
    }

    /// <summary>Checks a text such as "3 / 10", and the progress bar next to it.</summary>
    static string? CheckProgress(Label label)
    {
        var match = Progress().Match(label.Text);
        if (!match.Success) return null;

        float value = float.Parse(match.Groups["value"].Value, CultureInfo.InvariantCulture);
        float goal = float.Parse(match.Groups["goal"].Value, CultureInfo.InvariantCulture);
        if (goal == 0) return Describe(label, "a goal can't be 0.");

        float fraction = MathF.Min(value / goal, 1);
        var bar = ScreenContents.GetNeighbors(label).FirstOrDefault(picture => picture.FillAmount < 1);
        bool isBarWrong = bar is not null && MathF.Abs(bar.FillAmount - fraction) > 1 / goal;
        return isBarWrong ? Describe(label, $"the bar is filled to {bar!.FillAmount}.") : null;
    }

    /// <summary>
    /// Checks a number next to the icon of a currency. On a button, it is a price. Elsewhere, it can be the amount that
    /// the hero has.
    /// </summary>
    string? CheckAmount(CurrencyAmount amount)
    {
        var (label, icon, number) = amount;
        bool isPrice = label.Transform.Parent!.Object.Get<TouchArea>() is not null;
        if (isPrice) return number == 0 ? Describe(label, "a price can't be 0.") : null;

        // During a run, the hero doesn't have his new gold yet.
        if (Game.playerActive) return null;

        var currencies = ScreenContents.Currencies;
        bool isBalance = number >= minUniqueAmount && currencies.Values.Any(get => get(Game.CurPlayer) == number);
        if (isBalance) balanceLabels.Add(label);

        int balance = currencies[icon](Game.CurPlayer);
        bool isWrong = balanceLabels.Contains(label) && number != balance;
        return isWrong ? Describe(label, $"the hero has {balance} of {icon}.") : null;
    }

    static string Describe(Label label, string problem) =>
        $"{label.Transform.Parent!.Object.Name} shows \"{label.Text}\", but {problem}";

    /// <summary>Returns false for a button beside the visible part of a list that only scrolls vertically.</summary>
    static bool CanScrollTo(SceneObject button)
    {
        if (button.Transform.Parent?.Object.GetAbove<ScrollView>() is not { Horizontal: false } list) return true;

        var visiblePart = list.Get<Layer>()!;
        float x = list.Transform.WorldToLocal2D(button.Transform.Position).X - visiblePart.ClipOffset.X;
        return MathF.Abs(x) <= visiblePart.Width / 2f;
    }

    [GeneratedRegex(@"\w_\w|[{}]|\[value|\bNaN\b")]
    private static partial Regex InternalText();

    [GeneratedRegex(@"(?<value>\d+) ?/ ?(?<goal>\d+)")]
    private static partial Regex Progress();
}
