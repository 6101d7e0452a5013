/*
 * Tests which button a tap reaches and in which order its events arrive. Screen builds the camera
 * and the buttons, and Tap turns a position into pointer input and runs the frames that deliver
 * it. The Ear on a button notes the events in the static list Heard, which Listen compares and
 * empties, so successive taps in a test are checked separately.
 */
namespace Tests.Engine;

/// A screen on a camera of its own, in pixels of the canvas, with a pointer that can be sent about.
public abstract class Screen : Stage
{
    protected readonly Transform Root;

    protected static readonly List<string> Heard = [];

    protected Screen()
    {
        Heard.Clear();
        Root = new Node("UI Root", scale: 2f / 2048) { new Node("Camera") { With<Camera>(c => c.Size = 1) } }.Build().Find("Camera")!.Transform;
    }

    /// Writes down what it hears.
    protected sealed class Ear : Component, ITouchable
    {
        void Note(string what) => Heard.Add($"{Object.Name} {what}");
        public Action? Clicked;
        public void OnHover(bool isOver) => Note(isOver ? "over" : "out");
        public void OnPress(bool pressed) => Note(pressed ? "down" : "up");
        public void OnClick() { Note("click"); Clicked?.Invoke(); }
        public void OnDragStart() => Note("drag");
        public void OnDragOut(SceneObject dragged) => Note($"left by {dragged.Name}");
        public void OnDrop() => Note("drop");
    }

    protected static Node Button(string name, (float, float) at, (int, int) size, int depth = 0) =>
        new Box(name, at, size, depth: depth) { With<TouchArea>(), With<Ear>() };

    /// From the middle of the canvas.
    protected static void Point(float x, float y) => Input.MovePointer(new(768 + x, 1024 + y));

    protected static void Tap(float x, float y)
    {
        // The pointer moves first, so hover events come before the press. Press and release are
        // queued together, and the frames afterwards handle them.
        Point(x, y);
        Input.PressPointer();
        Input.ReleasePointer();
        Frames(3);
    }

    protected static void Listen(params string[] lines)
    {
        Assert.Equal(lines, Heard);
        Heard.Clear();
    }
}

public class UiTests : Screen
{
    [Fact]
    public void A_tap_is_let_go_before_it_is_a_click_and_reaches_only_what_is_on_top()
    {
        Button("below", (0, 0), (400, 400)).BuildIn(Root);
        Button("above", (100, 0), (200, 200)).BuildIn(Root);
        // At x = 50, both buttons lie under the pointer, and the one added later wins.
        Tap(50, 0);
        Listen("above over", "above down", "above up", "above click");
        // At x = -100 there is only the larger button, so hover passes to it before it is pressed.
        Tap(-100, 0);
        Listen("above out", "below over", "below down", "below up", "below click");
    }
}
