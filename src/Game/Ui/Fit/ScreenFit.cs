namespace Tormalyn;

/// <summary>Makes its object smaller where the screen has fewer pixels than the canvas.</summary>
public sealed class AutoScaleToRes : Component
{
    /// <summary>Leaves its size to others until this frame is over.</summary>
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

/// <summary>Makes a widget of one pixel as large as the screen.</summary>
public sealed class ScaleToScreenOvi : Component
{
    protected override void OnStart()
    {
        if (Get<Widget>() is not null) Transform.LocalScale = new Vector3(Camera.ScreenWidth, Camera.ScreenHeight, 0);
    }
}

/// <summary>Makes its object smaller on squat screens.</summary>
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

/// <summary>
/// Keeps in mind where something lies that would have to make room for a cut-out of the screen. No screen here has one.
/// </summary>
public sealed class NotchAdjuster : Component
{
    public enum Direction { x, y }

    public Direction dir;
    public float offset = 100, pos;

    protected override void OnStart() => pos = dir == Direction.x ? Transform.LocalPosition.X : Transform.LocalPosition.Y;

    public static bool IsIphoneX() => false;
}
