using System.Text.RegularExpressions;
using Tests.Bot;
using Tormalyn;

namespace Tests.Restless;

/// <summary>Reads what players see on the screens, and finds labels that never show a text.</summary>
sealed partial class ScreenContents
{
    /// <summary>Labels that were seen less often may have had no chance to show a text.</summary>
    const int minReadings = 10;

    /// <summary>Widgets that only show what the player has selected or can tap.</summary>
    static readonly string[] highlights = ["spriteFlash", "spriteSelect", "spriteSelected"];

    /// <summary>How often each label was visible without a text.</summary>
    readonly Dictionary<string, int> emptyReadings = [];
    readonly HashSet<string> filledLabels = [];

    /// <summary>The popup in front or, without a popup, the panel.</summary>
    public static SceneObject FrontScreen =>
        ScreenState.FindOpenPopup()
            ?? Game.UI.panelObjects.ElementAtOrDefault((int)Game.UI.curPanel)
            ?? Game.UI.uiCamera.Object;

    public IEnumerable<string> EmptyLabels =>
        emptyReadings.Where(label => label.Value >= minReadings).Select(label => label.Key).Except(filledLabels);

    /// <summary>
    /// Returns the texts and sprites of the screen in front, except for effects, highlights and the time left, which
    /// change by themselves.
    /// </summary>
    public static string[] Read()
    {
        List<string> contents = [FrontScreen.Name];
        foreach (var widget in FrontScreen.All<Widget>().Where(widget => !highlights.Contains(widget.Object.Name)))
        {
            string? content = widget switch
            {
                Label label => TimeLeft().Replace(label.Text, "#"),
                Picture picture when !picture.SpriteName.StartsWith("fx") => picture.SpriteName.Replace("_over", ""),
                _ => null,
            };
            var color = widget.Color with { A = 1 };
            if (content is not null) contents.Add($"{GetPath(widget)}: {content} {color}");
        }
        return [.. contents];
    }

    /// <summary>Remembers which labels of the screen in front show a text.</summary>
    public void CheckLabels()
    {
        foreach (var label in FrontScreen.All<Label>().Where(label => label.Opacity > 0))
        {
            CheckForText(Digits().Replace(GetPath(label), "#"), label.Text);
        }
    }

    static string GetPath(Widget widget)
    {
        var parent = widget.Transform.Parent;
        return $"{parent?.Parent?.Object.Name}/{parent?.Object.Name}/{widget.Object.Name}";
    }

    void CheckForText(string label, string text)
    {
        bool isEmpty = string.IsNullOrWhiteSpace(text);
        if (isEmpty) emptyReadings[label] = emptyReadings.GetValueOrDefault(label) + 1;
        else filledLabels.Add(label);
    }

    [GeneratedRegex(@"\d+")]
    private static partial Regex Digits();

    [GeneratedRegex(@"\d+(:\d\d)+|\d+[wdhm]\b")]
    private static partial Regex TimeLeft();
}
