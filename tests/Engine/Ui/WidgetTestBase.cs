namespace Tests.Engine;

/// <summary>
/// Base class for tests of widgets. It creates a screen with its own camera, and buttons that record their events. All
/// positions are in pixels from the center of the screen.
/// </summary>
public abstract class WidgetTestBase : TestBase
{
    /// <summary>The events of all buttons, such as "button click".</summary>
    protected static readonly List<string> RecordedEvents = [];

    /// <summary>The parent of all widgets.</summary>
    protected readonly Transform Root;

    protected WidgetTestBase()
    {
        RecordedEvents.Clear();
        Root = new Node("UI Root", scale: 2f / 2048)
        {
            new Node("Camera") { With<Camera>(camera => camera.Size = 1) },
        }.Build().GetChild("Camera").Transform;
    }

    protected sealed class EventRecorder : Component, ITouchable
    {
        public Action? Pressed;
        public Action? Clicked;

        public void OnHover(bool isOver) => Record(isOver ? "over" : "out");
        public void OnDragStart() => Record("drag");
        public void OnDragOut(SceneObject dragged) => Record($"left by {dragged.Name}");
        public void OnDrop() => Record("drop");

        public void OnPress(bool pressed)
        {
            Record(pressed ? "down" : "up");
            if (pressed) Pressed?.Invoke();
        }

        public void OnClick()
        {
            Record("click");
            Clicked?.Invoke();
        }

        void Record(string name) => RecordedEvents.Add($"{Object.Name} {name}");
    }

    protected static Node CreateButton(
        string name, (float, float) at = default, (int, int)? size = null, int depth = 0) =>
        new Box(name, at, size ?? (200, 200), depth: depth) { With<TouchArea>(), With<EventRecorder>() };

    protected SceneObject Add(Node node) => node.BuildAsChildOf(Root);

    /// <summary>Converts a position relative to the center into one on the screen.</summary>
    protected static Vector2 ToScreen(float x, float y) =>
        new(Camera.ScreenWidth / 2 + x, Camera.ScreenHeight / 2 + y);

    /// <summary>Returns the name of the object that a tap at this position would hit, or "nothing".</summary>
    protected static string GetTopmostName(float x, float y) => Touch.At(ToScreen(x, y))?.Name ?? "nothing";

    /// <summary>Checks which events were recorded since the last call of this method.</summary>
    protected static void AssertEvents(params string[] expectedEvents)
    {
        Assert.Equal(expectedEvents, RecordedEvents);
        RecordedEvents.Clear();
    }
}
