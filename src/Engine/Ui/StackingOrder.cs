namespace Engine;

/// <summary>
/// Makes widgets of equal depth overlap in the order in which they are written in the tree, no matter when each of them
/// was created or activated. To do so, it numbers all objects of a screen again whenever the screen gets a new widget.
/// </summary>
static class StackingOrder
{
    /// <summary>Widgets that were activated and have no number yet.</summary>
    public static readonly List<Widget> NewWidgets = [];

    /// <summary>
    /// Numbers the new widgets. Call this before drawing, and before looking for the topmost widget at a point.
    /// </summary>
    public static void Update()
    {
        foreach (var widget in NewWidgets)
        {
            if (widget.Exists() && !widget.IsInStackingOrder) AssignSequenceNumbers(FindScreen(widget));
        }
        NewWidgets.Clear();
    }

    /// <summary>Returns the outermost object around the widget that has a widget or a layer.</summary>
    static Transform FindScreen(Widget widget)
    {
        var screen = widget.Transform;
        for (var current = screen.Parent; current is not null; current = current.Parent)
        {
            if (current.Object.Get<Layer>() is not null || current.Object.Get<Widget>() is not null) screen = current;
        }
        return screen;
    }

    /// <summary>Numbers the renderers and touch areas of an object and its descendants, in the tree's order.</summary>
    static void AssignSequenceNumbers(Transform transform)
    {
        foreach (var component in transform.Object.ComponentList)
        {
            if (component is Renderer renderer) renderer.SequenceNumber = Renderer.NextSequenceNumber();
            if (component is Widget widget) widget.IsInStackingOrder = true;
            if (component is TouchArea area) area.SequenceNumber = Renderer.NextSequenceNumber();
        }
        for (int i = 0; i < transform.Count; i++) AssignSequenceNumbers(transform[i]);
    }
}
