namespace Engine;

/// Receives the pointer events of the `TouchArea` on the same object. Implement only the methods you need, and copy
/// their signatures exactly: a method with another signature compiles, but is never called.
/// Disabled components get the events too. To stop the events, disable the touch area or the object.
public interface ITouchable
{
    /// Called when the pointer moves onto the area, and when it leaves.
    void OnHover(bool isOver) { }

    /// Called when the pointer is pressed on the area, and when it is released, wherever it is by then.
    void OnPress(bool pressed) { }

    /// Called after `OnPress(false)` if the pointer was released on the same area and not dragged.
    void OnClick() { }

    void OnDragStart() { }

    /// `distance` is the movement since the last step, in pixels of the screen.
    void OnDrag(Vector2 distance) { }

    /// Called when a dragged object leaves the area. That can be this object itself.
    void OnDragOut(SceneObject dragged) { }

    /// Called when another object was dragged onto the area and released there.
    void OnDrop() { }
}
