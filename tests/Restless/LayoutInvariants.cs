using Tormalyn;
using Tormalyn.Content;

namespace Tests.Restless;

/// <summary>
/// Finds texts, pictures and lists whose position or size must be wrong: they leave the screen, stick out of the frame
/// on which they lie, or hardly fit their box. Call <see cref="FindProblem"/> when the screen has stopped moving.
/// </summary>
static class LayoutInvariants
{
    /// <summary>A text must not be shrunk to less than this fraction of its font size.</summary>
    const float minTextScale = 0.5f;

    /// <summary>Shorter texts can be badges such as "x10", which lie on the corner of a frame.</summary>
    const int minTextLength = 5;

    /// <summary>Smaller pictures, such as the close button, can lie on the corner of a frame.</summary>
    const float minPanelSize = 150 * Scene.UnitsPerPixel;

    /// <summary>How far shadows and ornaments can cross the edge of the screen or of a frame.</summary>
    const float screenTolerance = 30 * Scene.UnitsPerPixel, frameTolerance = 4 * Scene.UnitsPerPixel;

    /// <summary>A visible text, picture or list.</summary>
    /// <param name="Index">Items with a higher index are usually in front of the others.</param>
    /// <param name="List">The list that contains the item, or null.</param>
    sealed record Item(Component Component, int Index, Bounds Bounds, ScrollView? List)
    {
        public Transform Transform => Component.Transform;
        public Label? Label => Component as Label;

        /// <summary>False for texts and icons.</summary>
        public bool IsPanel => Component is Picture { KeepsAspectRatio: false } or ScrollView;

        public override string ToString()
        {
            string? content = Label?.Text ?? (Component as Picture)?.SpriteName;
            return $"{Transform.Parent?.Object.Name}/{Component.Object.Name} \"{content}\"";
        }
    }

    /// <summary>Returns a description of the first problem, or null if everything is all right.</summary>
    public static string? FindProblem(SceneObject screen)
    {
        var components = screen.All<Component>().Where(IsVisible);
        Item[] items =
        [
            .. components.Select((component, i) => new Item(
                component, i, GetBounds(component), component.Transform.Parent!.Object.GetAbove<ScrollView>())),
        ];
        var panels = items.Where(item => item.IsPanel).ToList();
        panels.RemoveAll(panel =>
            panels.Exists(other => other.Index > panel.Index && Contains(other.Bounds, panel.Bounds)));

        foreach (var item in items)
        {
            if (item.Label is { } label && label.FittedFontSize < minTextScale * label.FontSize)
                return $"{item} is too long for its box.";
            if (item.List is null && !IsOnScreen(item, items))
                return $"{item} leaves the screen.";
            if (panels.Find(panel => panel.List == item.List && SticksOut(item, panel)) is { } panel)
                return $"{item} sticks out of {panel}.";
        }
        return null;
    }

    static bool IsVisible(Component component) => component switch
    {
        Label label => label.Opacity > 0.3f && label.Text.Trim() != "",
        Picture picture => picture.Opacity > 0.3f && picture.SpriteName != "" && !picture.SpriteName.StartsWith("fx"),
        ScrollView list => list.Get<Layer>() is { Opacity: > 0.3f, Width: > 0 },
        _ => false,
    };

    /// <summary>Returns the visible area of a list, or the bounds of a widget.</summary>
    static Bounds GetBounds(Component component)
    {
        if (component is not Label label)
            return component is Widget widget ? widget.Bounds : component.Get<Layer>()!.ClipBounds;

        // The text itself is often smaller than its label.
        var bounds = label.Bounds;
        var scale = Vector2.Min(label.TextSize / label.Size, Vector2.One);
        var size = bounds.Size * new Vector3(scale, 0);
        int alignX = label.Align switch
        {
            Align.Left => -1,
            Align.Center => 0,
            Align.Right => 1,
            _ => (int)label.Pivot % 3 - 1,
        };
        int alignY = 1 - (int)label.Pivot / 3;
        return new(bounds.Center + (bounds.Size - size) * new Vector3(alignX, alignY, 0) / 2, size / 2);
    }

    /// <summary>
    /// Returns false if an item crosses the edge of the screen, or lies outside although its siblings are visible.
    /// Whole windows can wait outside until they slide in.
    /// </summary>
    static bool IsOnScreen(Item item, Item[] items)
    {
        var screen = new Bounds(Game.UI.uiCamera.Transform.Position, new(Camera.Aspect, 1, 0));
        var bounds = item.Bounds;
        if (screen.Contains(bounds.Center))
        {
            bool isBackground = Contains(bounds, screen);
            var allowedArea = screen with { Extents = screen.Extents + new Vector3(screenTolerance) };
            return isBackground || Contains(allowedArea, bounds);
        }

        bool isWindow = item.Transform.Count > 1;
        return isWindow || !items.Any(other =>
            other.Transform.Parent == item.Transform.Parent && screen.Contains(other.Bounds.Center));
    }

    /// <summary>
    /// Returns true if an item lies on a panel, but crosses its left, right or lower edge. Titles can cross the upper
    /// edge. The caption of a button must not cross any edge, but a text such as a price can lie below the button.
    /// </summary>
    static bool SticksOut(Item item, Item panel)
    {
        Bounds inner = item.Bounds, outer = panel.Bounds;

        // The height of a text includes empty space above and below the letters.
        float emptyHeight = item.Label is null ? 0 : 0.2f * inner.Size.Y / item.Label.LineCount;
        bool crossesSide = inner.Min.X < outer.Min.X - frameTolerance || inner.Max.X > outer.Max.X + frameTolerance;
        bool crossesBottom = inner.Min.Y < outer.Min.Y - frameTolerance - emptyHeight;
        bool crossesTop = inner.Max.Y > outer.Max.Y + frameTolerance + emptyHeight;

        bool isOnButton = item.Transform.Parent == panel.Transform && panel.Component.Get<ButtonOvi>() is not null;
        bool isCaption = isOnButton && item.Label is not null && outer.Overlaps(inner);
        if (isCaption) return crossesSide || crossesBottom || crossesTop;

        // A window in front can cover a part of others.
        bool isOnPanel = panel.Index < item.Index || panel.Transform.Parent == item.Transform.Parent;
        if (!isOnPanel || !outer.Contains(inner.Center)) return false;

        // The lines of a table can have stripes behind them.
        bool isTable = item.Label?.LineCount > 1 && inner.Size.Y > outer.Size.Y;
        bool isLongText = item.Label?.Text.Length >= minTextLength;

        bool isLargePanel = item.IsPanel && MathF.Max(inner.Size.X, inner.Size.Y) >= minPanelSize;
        bool isNarrower = inner.Size.X < 0.9f * outer.Size.X;
        bool mustFit = (isLongText && !isTable) || (isLargePanel && isNarrower);
        return mustFit && (crossesSide || crossesBottom);
    }

    static bool Contains(in Bounds outer, in Bounds inner) => outer.Contains(inner.Min) && outer.Contains(inner.Max);
}
