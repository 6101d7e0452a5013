namespace Tormalyn;

/// <summary>Freezes the game. The S key turns this on and off, and the N key runs a single frame.</summary>
public sealed class FrameStepper : Component
{
    /// <summary>True while the game is frozen.</summary>
    public new bool IsOn;

    /// <summary>True if the frozen game has to run one frame.</summary>
    public bool IsStepping;

    protected override bool RunsWhilePaused => true;

    public void Toggle() => IsOn = !IsOn;
    public void Step() => IsStepping = true;

    protected override void OnFrame()
    {
        if (Input.WasPressed(Key.S)) Toggle();
        else if (Input.WasPressed(Key.N)) Step();

        bool isFrozen = IsOn && !IsStepping;
        Time.Scale = isFrozen ? 0 : 1;
        IsStepping = false;
    }
}
