using System.Text.RegularExpressions;
using Tests.Bot;
using Tormalyn;

namespace Tests.Restless;

/// <summary>Reads what players see on the screens, and finds labels that never show a text.</summary>
sealed partial class ScreenContents
{
    /// <summary>Labels that were seen less often may have had no chance to show a text.</summary>
    const int minReadings = 10;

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
    /// Returns the name of the screen in front, and its texts and sprites. Digits are replaced, since some numbers
    /// change with the time.
    /// </summary>
    public (string Screen, string[] Contents) Read()
    {
        var screen = FrontScreen;
        List<string> contents = [];
        foreach (var widget in screen.All<Widget>().Where(widget => widget.Opacity > 0))
        {
            var parent = widget.Transform.Parent;
            string path = $"{parent?.Parent?.Object.Name}/{parent?.Object.Name}/{widget.Object.Name}";
            if (widget is Picture picture) contents.Add($"{path}: {picture.SpriteName}");
            if (widget is not Label label) continue;

            contents.Add($"{path}: {Digits().Replace(label.Text, "#")}");
            CheckForText(Digits().Replace(path, "#"), label.Text);
        }
        return (screen.Name, [.. contents]);
    }

    void CheckForText(string label, string text)
    {
        bool isEmpty = string.IsNullOrWhiteSpace(text);
        if (isEmpty) emptyReadings[label] = emptyReadings.GetValueOrDefault(label) + 1;
        else filledLabels.Add(label);
    }

    [GeneratedRegex(@"\d+")]
    private static partial Regex Digits();
}
