namespace Engine;

/// Lays all that is on one sheet on top of each other as it stands in the tree, hidden things too.
/// That is only done when the sheet has grown.
static class Stacking
{
    /// Widgets that have been switched on without a place.
    public static readonly List<Widget> Newcomers = [];

    /// Comes before anybody asks what lies on top.
    public static void Settle()
    {
        foreach (var widget in Newcomers)
            if (widget.Exists() && !widget.IsStacked) Stack(SheetOf(widget));
        Newcomers.Clear();
    }

    /// The outermost thing around it that belongs to the interface.
    static Transform SheetOf(Widget widget)
    {
        var sheet = widget.Transform;
        for (var at = sheet.Parent; at is not null; at = at.Parent)
            if (at.Object.Get<Layer>() is not null || at.Object.Get<Widget>() is not null) sheet = at;
        return sheet;
    }

    static void Stack(Transform at)
    {
        foreach (var part in at.Object.Parts)
        {
            if (part is Renderer renderer) renderer.Age = Renderer.NextAge();
            if (part is Widget widget) widget.IsStacked = true;
            if (part is TouchArea area) area.Age = Renderer.NextAge();
        }
        for (int i = 0; i < at.Count; i++) Stack(at[i]);
    }
}
