namespace Tests.Engine;

/// <summary>
/// A screen with its own camera, and buttons that record the events they receive. Positions are in pixels from the
/// center.
/// </summary>
public abstract class WidgetTestBase : TestBase
{
    protected static readonly List<string> RecordedEvents = [];
    protected readonly Transform Root;

    protected WidgetTestBase()
    {
        RecordedEvents.Clear();
        Root = new Node("UI Root", scale: 2f / 2048)
        {
            new Node("Camera") { With<Camera>(c => c.Size = 1) },
        }.Build().GetChild("Camera").Transform;
    }

    protected sealed class EventRecorder : Component, ITouchable
    {
        public Action? Pressed, Clicked;

        void Note(string what) => RecordedEvents.Add($"{Object.Name} {what}");
        public void OnHover(bool isOver) => Note(isOver ? "over" : "out");
        public void OnClick() { Note("click"); Clicked?.Invoke(); }
        public void OnDragStart() => Note("drag");
        public void OnDragOut(SceneObject dragged) => Note($"left by {dragged.Name}");
        public void OnDrop() => Note("drop");

        public void OnPress(bool pressed)
        {
            Note(pressed ? "down" : "up");
            if (pressed) Pressed?.Invoke();
        }
    }

    protected static Node CreateButton(string name, (float, float) at = default, (int, int)? size = null, int depth = 0) =>
        new Box(name, at, size ?? (200, 200), depth: depth) { With<TouchArea>(), With<EventRecorder>() };

    protected SceneObject Add(Node node) => node.BuildAsChildOf(Root);

    /// <summary>Converts a position relative to the center into one on the screen.</summary>
    protected static Vector2 ToScreen(float x, float y) => new(768 + x, 1024 + y);

    protected static string GetTopmostName(float x, float y) => Touch.At(ToScreen(x, y))?.Name ?? "nothing";

    protected static void AssertEvents(params string[] lines)
    {
        Assert.Equal(lines, RecordedEvents);
        RecordedEvents.Clear();
    }
}
