namespace Engine;

/// <summary>
/// Finds the topmost touch area under the pointer, and sends the pointer's events to the components there.
/// </summary>
public static class Touch
{
    /// <summary>
    /// A pressed pointer that moves less than this is not being dragged, since a finger is never quite still. In screen
    /// pixels.
    /// </summary>
    const float dragThreshold = 40;

    static TouchArea? areaUnderPointer;
    static TouchArea? hoveredArea;
    static TouchArea? pressedArea;
    static TouchArea? lastAreaInDrag;       // the one that was under the pointer in the last step of a drag
    static ScrollView? scrolledView;
    static Vector2 pressPosition;
    static Vector2 lastPosition;
    static Vector2 dragDistance;            // since the last step
    static bool isDragging;

    /// <summary>
    /// Returns true if a press at this position should be ignored, because the last tap has just changed the screen
    /// there and the player can't have noticed yet. Set by the game, and used by sliders and scroll bars.
    /// </summary>
    public static Func<Vector2, bool> ShouldIgnorePress = static _ => false;

    /// <summary>The object whose touch area is under the pointer, or null if there is only the game world.</summary>
    public static SceneObject? ObjectUnderPointer =>
        areaUnderPointer.Exists() && areaUnderPointer.IsOn ? areaUnderPointer.Object : null;

    /// <summary>
    /// True if the step began with a touch area under the pointer, even if that has disappeared since: a tap that
    /// closes a window must not reach the game world behind it.
    /// </summary>
    public static bool IsOverWidget => areaUnderPointer is not null;

    /// <summary>True if the pointer was pressed in this step, on the game world and not on a widget.</summary>
    public static bool IsWorldPressed => Input.WasPointerPressed && !IsOverWidget;

    /// <summary>Returns the topmost object with a touch area at a point of the screen, or null.</summary>
    public static SceneObject? At(Vector2 screen) => FindTopArea(screen)?.Object;

    /// <summary>Returns the position of the pointer in the local coordinates of <paramref name="transform"/>.</summary>
    public static Vector2 LocalPointer(Transform transform)
    {
        var camera = transform.Object.GetAbove<Camera>() ?? Camera.Main;
        return camera is null ? default : transform.WorldToLocal2D(camera.ScreenToWorld(Input.PointerPosition));
    }

    internal static void Step()
    {
        var pointer = Input.PointerPosition;
        areaUnderPointer = FindTopArea(pointer);

        bool isPressContinuing = (Input.IsPointerHeld || Input.WasPointerReleased) && !Input.WasPointerPressed;
        if (!isPressContinuing) Hover(areaUnderPointer);
        if (Input.WasPointerPressed) Press(pointer);
        else if (pressedArea is not null) Move(pointer);
        if (Input.WasPointerReleased) Release();
        if (Input.WheelNotches != 0 && areaUnderPointer.Exists())
        {
            FindScrollView(areaUnderPointer)?.ScrollByWheel(Input.WheelNotches);
        }
        lastPosition = pointer;
    }

    internal static void Reset()
    {
        TouchArea.All.Clear();
        areaUnderPointer = null;
        hoveredArea = null;
        pressedArea = null;
        lastAreaInDrag = null;
        scrolledView = null;
        isDragging = false;
        ShouldIgnorePress = static _ => false;
    }

    static TouchArea? FindTopArea(Vector2 screen)
    {
        StackingOrder.Update();
        TouchArea? topArea = null;
        ulong topKey = 0;
        foreach (var area in TouchArea.All)
        {
            if (!area.Contains(screen) || !area.IsTouchable) continue;
            ulong key = area.SortKey;
            if (topArea is not null && key <= topKey) continue;
            topArea = area;
            topKey = key;
        }
        return topArea;
    }

    static void Hover(TouchArea? area)
    {
        if (area == hoveredArea) return;
        var previousArea = hoveredArea;
        hoveredArea = area;

        // Notify the previous area even if it was hidden while the pointer was over it. Otherwise, it would look
        // hovered when it is shown again.
        if (previousArea.Exists()) Notify(previousArea, static (touchable, _) => touchable.OnHover(false));
        if (area.Exists()) Notify(area, static (touchable, _) => touchable.OnHover(true));
    }

    static void Press(Vector2 pointer)
    {
        pressedArea = areaUnderPointer;
        lastAreaInDrag = areaUnderPointer;
        pressPosition = pointer;
        lastPosition = pointer;
        isDragging = false;
        scrolledView = null;
        if (areaUnderPointer is null) return;

        if (!areaUnderPointer.BlocksScrolling) scrolledView = FindScrollView(areaUnderPointer);
        scrolledView?.BeginPress();
        Notify(areaUnderPointer, static (touchable, _) => touchable.OnPress(true));
    }

    static void Move(Vector2 pointer)
    {
        if (!pressedArea.Exists())
        {
            pressedArea = null;
            scrolledView = null;
            return;
        }

        if (!isDragging)
        {
            if (Vector2.Distance(pointer, pressPosition) < dragThreshold) return;
            isDragging = true;
            lastPosition = pressPosition;
            Notify(pressedArea, static (touchable, _) => touchable.OnDragStart());
        }
        if (pointer != lastPosition)
        {
            dragDistance = pointer - lastPosition;
            Notify(pressedArea, static (touchable, _) => touchable.OnDrag(dragDistance));
            if (scrolledView.Exists()) scrolledView.Drag(dragDistance);
        }

        if (areaUnderPointer == lastAreaInDrag) return;
        if (lastAreaInDrag.Exists())
        {
            Notify(lastAreaInDrag, static (touchable, dragged) => touchable.OnDragOut(dragged));
        }
        lastAreaInDrag = areaUnderPointer;
    }

    static void Release()
    {
        var releasedArea = pressedArea;
        var targetArea = Input.WasPointerCanceled ? null : areaUnderPointer;
        bool wasDragged = isDragging;

        if (scrolledView.Exists() && wasDragged) scrolledView.EndDrag();
        if (releasedArea.Exists())
        {
            Notify(releasedArea, static (touchable, _) => touchable.OnPress(false));

            // There is no click if another area has covered this one since the press, or if `OnPress` has disabled it.
            bool isClick = !wasDragged && releasedArea == targetArea && releasedArea.Exists() && releasedArea.IsOn;
            bool isDrop = wasDragged && releasedArea != targetArea && targetArea.Exists() && targetArea.IsOn;
            if (isClick) Notify(releasedArea, static (touchable, _) => touchable.OnClick());
            else if (isDrop) Notify(targetArea!, static (touchable, _) => touchable.OnDrop());
        }

        pressedArea = null;
        scrolledView = null;
        lastAreaInDrag = null;
        isDragging = false;
    }

    static ScrollView? FindScrollView(TouchArea area) =>
        area.Object.GetAbove<ScrollView>() is { IsOn: true } view ? view : null;

    /// <summary>
    /// Calls <paramref name="callback"/> with each touchable component of the area's object, and with the object that
    /// was pressed.
    /// </summary>
    static void Notify(TouchArea area, Action<ITouchable, SceneObject> callback)
    {
        var components = area.Object.ComponentList;
        var pressedObject = pressedArea?.Object ?? area.Object;
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is not ITouchable touchable || !components[i].Exists()) continue;
            try { callback(touchable, pressedObject); }
            catch (Exception exception) { Log.ErrorOnce(components[i], exception); }
        }
    }
}
