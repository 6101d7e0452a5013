/*
 * Gives widget tests a scene and a log of touch events. Nodes from Button go under the camera
 * through Add. When a touch reaches one, its Ear appends the object's name and the event to Heard,
 * and Wrote compares that log and empties it. Heard is static, so the constructor clears what an
 * earlier test left behind.
 */
namespace Tests.Engine;

/// A screen with its own camera, and buttons that record the events they receive.
/// Positions are in pixels from the centre.
public abstract class WidgetStage : Stage
{
    protected static readonly List<string> Heard = [];
    protected readonly Transform Root;

    protected WidgetStage()
    {
        Heard.Clear();
        // The scale makes 1024 local units one world unit, so widgets under the camera can be
        // placed in pixels.
        Root = new Node("UI Root", scale: 2f / 2048)
        {
            new Node("Camera") { With<Camera>(c => c.Size = 1) },
        }.Build().GetChild("Camera").Transform;
    }

    protected sealed class Ear : Component, ITouchable
    {
        public Action? Pressed, Clicked;

        void Note(string what) => Heard.Add($"{Object.Name} {what}");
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

    protected static Node Button(string name, (float, float) at = default, (int, int)? size = null, int depth = 0) =>
        new Box(name, at, size ?? (200, 200), depth: depth) { With<TouchArea>(), With<Ear>() };

    protected SceneObject Add(Node node) => node.BuildIn(Root);

    /// Converts a position relative to the centre into one on the screen.
    protected static Vector2 At(float x, float y) => new(768 + x, 1024 + y);

    protected static string Under(float x, float y) => Touch.At(At(x, y))?.Name ?? "nothing";

    protected static void Wrote(params string[] lines)
    {
        // The whole log must match, in order, so an unexpected extra event fails too.
        Assert.Equal(lines, Heard);
        Heard.Clear();
    }
}
