namespace Tormalyn;

/// Makes its object smaller where the screen has fewer pixels than the canvas.
public sealed class AutoScaleToRes : Component
{
    /// Leaves its size to others until this frame is over.
    public bool ShouldDelay;

    protected override void OnStart()
    {
        if (ShouldDelay) StartRoutine(ScaleLater());
        else Scale();
    }

    void Scale() => Transform.LocalScale = new Vector3(GameDetails.GetAutoScale());

    IEnumerator<Wait> ScaleLater()
    {
        yield return Wait.FrameEnd;
        Scale();
    }
}

/// Makes a widget of one pixel as large as the screen.
public sealed class ScaleToScreenOvi : Component
{
    protected override void OnStart()
    {
        if (Get<Widget>() is not null) Transform.LocalScale = new Vector3(Camera.ScreenWidth, Camera.ScreenHeight, 0);
    }
}

/// Makes its object smaller on squat screens.
public sealed class SmallRezScaler : Component
{
    const float squat = 1.5f;

    public float aspectRatio, scalef = 0.75f;

    protected override void OnStart() => setScale();

    public void setScale()
    {
        aspectRatio = Camera.ScreenHeight / Camera.ScreenWidth;
        Transform.LocalScale = new Vector3(aspectRatio < squat ? scalef : 1);
    }
}

/// Keeps in mind where something lies that would have to make room for a cut-out of the screen. No screen here has one.
public sealed class NotchAdjuster : Component
{
    public enum Direction { x, y }

    public Direction dir;
    public float offset = 100, pos;

    protected override void OnStart() => pos = dir == Direction.x ? Transform.LocalPosition.X : Transform.LocalPosition.Y;

    public static bool IsIphoneX() => false;
}
