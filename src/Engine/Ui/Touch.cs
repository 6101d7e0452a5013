namespace Engine;

/// Brings the pointer to the screens. Once a step it finds the topmost area under it and tells the components there.
public static class Touch
{
    /// In pixels of the screen: a finger is never quite still.
    const float DragStart = 40;

    static TouchArea? over, hovered, pressed, lastUnderDrag;
    static ScrollView? scrolled;
    static Vector2 pressedAt, last, moved;
    static bool isDragging;

    /// Whether a press there was meant for what has just gone. The game knows; bars, which follow a press at once, ask.
    public static Func<Vector2, bool> IsStray = static _ => false;

    /// What lies under the pointer, or none where the game's own world is touched.
    public static SceneObject? Over => over.Exists() && over.IsOn ? over.Object : null;

    /// Also when that has gone in this very step: the tap that closes a window is not for the world.
    public static bool IsOverWidget => over is not null;

    /// The pointer has just been pressed where the game's own world is touched.
    public static bool PressedWorld => Input.PointerPressed && !IsOverWidget;

    /// The topmost thing that can be touched at a point of the screen, as it is now.
    public static SceneObject? At(Vector2 screen) => Find(screen)?.Object;

    /// Where the pointer is as an object sees it.
    public static Vector2 LocalPointer(Transform from)
    {
        if ((from.Object.GetAbove<Camera>() ?? Camera.Main) is not { } camera) return default;
        return from.ToFlat(camera.ScreenToWorld(Input.Pointer));
    }

    internal static void Step()
    {
        var at = Input.Pointer;
        over = Find(at);
        if (!Input.PointerHeld && !Input.PointerReleased || Input.PointerPressed) Hover(over);
        if (Input.PointerPressed) Press(at);
        else if (pressed is not null) Move(at);
        if (Input.PointerReleased) Release();
        if (Input.Wheel != 0 && over.Exists()) ViewOver(over)?.Turn(Input.Wheel);
        last = at;
    }

    internal static void Reset()
    {
        TouchArea.All.Clear();
        (over, hovered, pressed, lastUnderDrag, scrolled, isDragging) = (null, null, null, null, null, false);
        IsStray = static _ => false;
    }

    static TouchArea? Find(Vector2 screen)
    {
        Stacking.Settle();
        TouchArea? top = null;
        ulong rank = 0;
        foreach (var area in TouchArea.All)
            if (area.Covers(screen) && area.IsFelt && area.Rank is var its && (top is null || its > rank)) (top, rank) = (area, its);
        return top;
    }

    static void Hover(TouchArea? now)
    {
        if (now == hovered) return;
        var before = hovered;
        hovered = now;
        // One that was hidden meanwhile hears it too, or it would come back looking touched.
        if (before.Exists()) Tell(before, static (part, _) => part.OnHover(false));
        if (now.Exists()) Tell(now, static (part, _) => part.OnHover(true));
    }

    static void Press(Vector2 at)
    {
        (pressed, pressedAt, last, isDragging, lastUnderDrag) = (over, at, at, false, over);
        scrolled = null;
        if (over is null) return;
        scrolled = over.KeepsDrags ? null : ViewOver(over);
        scrolled?.Hold();
        Tell(over, static (part, _) => part.OnPress(true));
    }

    static void Move(Vector2 at)
    {
        if (!pressed.Exists()) { pressed = null; scrolled = null; return; }
        if (!isDragging)
        {
            if (Vector2.Distance(at, pressedAt) < DragStart) return;
            isDragging = true;
            last = pressedAt;
            Tell(pressed, static (part, _) => part.OnDragStart());
        }
        if (at != last)
        {
            moved = at - last;
            Tell(pressed, static (part, _) => part.OnDrag(moved));
            if (scrolled.Exists()) scrolled.Drag(moved);
        }
        if (over == lastUnderDrag) return;
        if (lastUnderDrag.Exists()) Tell(lastUnderDrag, static (part, thing) => part.OnDragOut(thing));
        lastUnderDrag = over;
    }

    static void Release()
    {
        var (held, wasDragged, under) = (pressed, isDragging, Input.PointerLost ? null : over);
        if (scrolled.Exists() && wasDragged) scrolled.LetGo();
        if (held.Exists())
        {
            Tell(held, static (part, _) => part.OnPress(false));
            // What was hidden, switched off or covered since it was pressed is not clicked.
            if (!wasDragged && held == under && held.Exists() && held.IsOn) Tell(held, static (part, _) => part.OnClick());
            else if (wasDragged && under != held && under.Exists() && under.IsOn) Tell(under, static (part, _) => part.OnDrop());
        }
        (pressed, scrolled, lastUnderDrag, isDragging) = (null, null, null, false);
    }

    static ScrollView? ViewOver(TouchArea area) => area.Object.GetAbove<ScrollView>() is { IsOn: true } view ? view : null;

    static void Tell(TouchArea area, Action<ITouchable, SceneObject> call)
    {
        var parts = area.Object.Parts;
        var dragged = pressed?.Object ?? area.Object;
        for (int i = 0; i < parts.Count; i++)
            if (parts[i] is ITouchable touchable && parts[i].Exists())
                try { call(touchable, dragged); }
                catch (Exception fault) { Log.Fault(parts[i], fault); }
    }
}
