namespace Tormalyn;

/// <summary>Scales its object down on screens with fewer pixels than the canvas.</summary>
public sealed class AutoScaleToRes : Component
{
    /// <summary>
    /// If true, scales the object at the end of the frame, so that other components can set its scale first.
    /// </summary>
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

/// <summary>Scales a widget of one pixel to the size of the screen.</summary>
public sealed class ScaleToScreenOvi : Component
{
    protected override void OnStart()
    {
        if (Get<Widget>() is not null) Transform.LocalScale = new Vector3(Camera.ScreenWidth, Camera.ScreenHeight, 0);
    }
}

/// <summary>Scales its object down on screens that are not much higher than wide.</summary>
public sealed class SmallRezScaler : Component
{
    const float minAspectRatio = 1.5f;

    public float aspectRatio, scalef = 0.75f;

    protected override void OnStart() => setScale();

    public void setScale()
    {
        aspectRatio = Camera.ScreenHeight / Camera.ScreenWidth;
        Transform.LocalScale = new Vector3(aspectRatio < minAspectRatio ? scalef : 1);
    }
}

/// <summary>
/// Stores the position of an object that would have to move on screens with a notch. The game doesn't run on any such
/// screen.
/// </summary>
public sealed class NotchAdjuster : Component
{
    public enum Direction { x, y }

    public Direction dir;
    public float offset = 100;
    public float pos;

    protected override void OnStart()
    {
        pos = dir == Direction.x ? Transform.LocalPosition.X : Transform.LocalPosition.Y;
    }

    public static bool IsIphoneX() => false;
}
