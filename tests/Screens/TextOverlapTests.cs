using Tormalyn;

namespace Tests.Screens;

public class TextOverlapTests : PanelPlayerTestBase
{
    /// <summary>
    /// How far two texts may overlap, as a fraction of the height of the smaller one. This height includes the empty
    /// space above and below the letters, so the letters don't touch yet.
    /// </summary>
    const float maxOverlap = 0.5f;

    [Fact]
    public void Texts_do_not_cover_each_other_on_any_popup()
    {
        SetUpHero(60);
        List<string> overlaps = [];
        foreach (var popup in Enum.GetValues<E.PopupList>())
        {
            // This popup exists only in debug mode.
            if (popup == E.PopupList.Cheats) continue;

            var screen = Open("popup" + popup);
            RunSeconds(1.5f);
            overlaps.AddRange(FindOverlaps(screen).Select(overlap => $"{popup}: {overlap}"));
            SimulatedRun.ClosePopups();
        }
        Assert.Empty(overlaps);
    }

    /// <summary>Describes each pair of visible texts that cover each other.</summary>
    internal static IEnumerable<string> FindOverlaps(SceneObject screen)
    {
        Label[] labels = [.. screen.All<Label>().Where(label => label.Opacity > 0.5f && label.Text.Trim() != "")];
        for (int i = 0; i < labels.Length; i++)
        {
            foreach (var other in labels.Skip(i + 1))
            {
                if (Overlap(labels[i], other)) yield return $"\"{labels[i].Text}\" and \"{other.Text}\"";
            }
        }
    }

    static bool Overlap(Label first, Label second)
    {
        // A list may scroll its texts behind those around it, so only texts of the same list are compared.
        bool isSameList = first.Object.GetAbove<ScrollView>() == second.Object.GetAbove<ScrollView>();

        // Texts with the same number of lines are columns of a table.
        bool isTable = first.LineCount > 1 && first.LineCount == second.LineCount;
        if (!isSameList || isTable || first.Text == second.Text) return false;

        Bounds firstBounds = GetTextBounds(first), secondBounds = GetTextBounds(second);
        var overlap = Vector3.Min(firstBounds.Max, secondBounds.Max) - Vector3.Max(firstBounds.Min, secondBounds.Min);
        return MathF.Min(overlap.X, overlap.Y) > maxOverlap * MathF.Min(firstBounds.Size.Y, secondBounds.Size.Y);
    }

    /// <summary>Returns the bounds of the text itself, which is often smaller than its label.</summary>
    static Bounds GetTextBounds(Label label)
    {
        // -1 for texts on the left side of their label, 0 for the center and 1 for the right side.
        int side = label.Align switch
        {
            Align.Left => -1,
            Align.Center => 0,
            Align.Right => 1,
            _ => (int)label.Pivot % 3 - 1,
        };
        var bounds = label.Bounds;
        var scale = Vector2.Min(label.TextSize / label.Size, Vector2.One);
        float textWidth = bounds.Size.X * scale.X;
        float centerX = bounds.Center.X + side * (bounds.Size.X - textWidth) / 2;
        return new Bounds(bounds.Center with { X = centerX }, new Vector3(textWidth, bounds.Size.Y * scale.Y, 0) / 2);
    }
}
