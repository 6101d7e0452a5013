using System.Text.RegularExpressions;
using Tormalyn;

namespace Tests.Restless;

/// <summary>Finds labels that never show a text.</summary>
sealed partial class LabelUsage
{
    /// <summary>Labels that were seen less often may have had no chance to show a text.</summary>
    const int minReadings = 10;

    /// <summary>How often each label was visible without a text.</summary>
    readonly Dictionary<string, int> emptyReadings = [];
    readonly HashSet<string> filledLabels = [];

    /// <summary>The labels that never showed a text, with "#" in place of any number.</summary>
    public IEnumerable<string> EmptyLabels =>
        emptyReadings.Where(label => label.Value >= minReadings).Select(label => label.Key).Except(filledLabels);

    /// <summary>Remembers which labels of the screen in front show a text.</summary>
    public void CheckLabels()
    {
        foreach (var label in ScreenContents.FindVisible<Label>(ScreenContents.FrontScreen))
        {
            var parent = label.Transform.Parent;
            string path = $"{parent?.Parent?.Object.Name}/{parent?.Object.Name}/{label.Object.Name}";
            string name = Digits().Replace(path, "#");
            bool isEmpty = string.IsNullOrWhiteSpace(label.Text);
            if (isEmpty) emptyReadings[name] = emptyReadings.GetValueOrDefault(name) + 1;
            else filledLabels.Add(name);
        }
    }

    [GeneratedRegex(@"\d+")]
    private static partial Regex Digits();
}
