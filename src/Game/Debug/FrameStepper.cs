namespace Tormalyn;

/// <summary>
/// Freezes time and lets it go on one frame at a time: S freezes and frees it, N gives the next frame.
/// </summary>
public sealed class FrameStepper : Component
{
    public new bool IsOn;
    public bool IsStepping;

    protected override bool RunsWhilePaused => true;

    public void Toggle() => IsOn = !IsOn;
    public void Step() => IsStepping = true;

    protected override void OnFrame()
    {
        if (Input.WasPressed(Key.S)) Toggle();
        else if (Input.WasPressed(Key.N)) Step();
        Time.Scale = IsOn && !IsStepping ? 0 : 1;
        IsStepping = false;
    }
}
