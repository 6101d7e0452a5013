using System.Diagnostics;

namespace Tormalyn.Desktop;

/// Turns the uneven time between two pictures into even steps.
sealed class Pace
{
    /// When a picture took longer than these, the rest of its time is dropped.
    const int Most = 4;

    // Half a step in hand: on a screen that draws sixty pictures a second, each gets its one step however unevenly they come.
    const float Reserve = 0.5f;

    // A little faster than the screen, which sets the pace itself where it can.
    readonly TimeSpan shortest = TimeSpan.FromSeconds(1 / (MathF.Max(60, Window.RefreshRate) * 1.1));
    readonly Stopwatch frame = new();
    float owed = Reserve;

    /// Begins a frame: how many steps have fallen due since the last.
    public int Steps()
    {
        owed += (float)frame.Elapsed.TotalSeconds / Time.StepLength;
        frame.Restart();
        int steps = (int)owed;
        owed = steps > Most ? Reserve : owed - steps;
        return Math.Min(steps, Most);
    }

    /// Sleeps away what is left of the frame.
    public void Wait()
    {
        if (shortest - frame.Elapsed is { Ticks: > 0 } left) SDL.SDL3.SDL_DelayNS((ulong)left.TotalNanoseconds);
    }
}
