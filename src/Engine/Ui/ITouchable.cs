namespace Engine;

/// What a component beside a touch area hears of the pointer. Implement only what you need, with exactly these names and values.
/// It hears them also while it is switched off itself: to stop taps switch off the area, the object, or lay something over it.
public interface ITouchable
{
    /// The pointer came over it, or left.
    void OnHover(bool isOver) { }

    /// It is held down, or let go, wherever the pointer is by then.
    void OnPress(bool pressed) { }

    /// It was pressed and let go without being dragged. Comes after `OnPress(false)`.
    void OnClick() { }

    void OnDragStart() { }

    /// In pixels of the screen since the last step.
    void OnDrag(Vector2 by) { }

    /// Something that is dragged, perhaps this itself, has left it.
    void OnDragOut(SceneObject dragged) { }

    /// Something else that was dragged was let go over it.
    void OnDrop() { }
}
