namespace Engine;

/// <summary>
/// Receives the pointer events of the <see cref="TouchArea"/> on the same object. Implement only the methods you need,
/// and copy their signatures exactly: a method with another signature compiles, but is never called. Disabled
/// components get the events too. To stop the events, disable the touch area or the object.
/// </summary>
public interface ITouchable
{
    /// <summary>Called when the pointer moves onto the area, and when it leaves.</summary>
    void OnHover(bool isOver) { }

    /// <summary>
    /// Called when the pointer is pressed on the area, and when it is released, even if it is outside the area by then.
    /// </summary>
    void OnPress(bool pressed) { }

    /// <summary>
    /// Called after <c>OnPress(false)</c> if the pointer was released on the same area and not dragged.
    /// </summary>
    void OnClick() { }

    void OnDragStart() { }

    /// <summary><paramref name="distance"/> is the movement since the last step, in screen pixels.</summary>
    void OnDrag(Vector2 distance) { }

    /// <summary>Called when a dragged object leaves the area. That can be this object itself.</summary>
    void OnDragOut(SceneObject dragged) { }

    /// <summary>Called when another object was dragged onto the area and released there.</summary>
    void OnDrop() { }
}
