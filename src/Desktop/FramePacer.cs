using System.Diagnostics;

namespace Tormalyn.Desktop;

/// <summary>Decides how many world steps the game loop runs in each frame, and limits the frame rate.</summary>
sealed class FramePacer
{
    /// <summary>Maximum number of world steps in a frame. After a longer delay, the game doesn't catch up.</summary>
    const int maxStepsPerFrame = 4;

    /// <summary>
    /// Starts the accumulator halfway between two steps. On a 60 Hz screen, every frame then runs exactly one step,
    /// even if its length varies slightly.
    /// </summary>
    const float initialAccumulator = 0.5f;

    /// <summary>
    /// Slightly shorter than the screen's refresh interval, so that vertical sync sets the frame rate if the driver
    /// supports it.
    /// </summary>
    readonly TimeSpan minFrameDuration = TimeSpan.FromSeconds(1 / (MathF.Max(60, Window.RefreshRate) * 1.1));
    readonly Stopwatch frameTime = new();

    /// <summary>Number of world steps that are due. The fraction is left for the next frame.</summary>
    float stepAccumulator = initialAccumulator;

    /// <summary>Starts timing a new frame, and returns the number of world steps that are due.</summary>
    public int BeginFrame()
    {
        stepAccumulator += (float)frameTime.Elapsed.TotalSeconds / Time.StepLength;
        frameTime.Restart();

        int stepCount = (int)stepAccumulator;
        if (stepCount > maxStepsPerFrame)
        {
            stepAccumulator = initialAccumulator;
            return maxStepsPerFrame;
        }

        stepAccumulator -= stepCount;
        return stepCount;
    }

    /// <summary>Sleeps until the frame has lasted for <see cref="minFrameDuration"/>.</summary>
    public void WaitForFrameEnd()
    {
        var remaining = minFrameDuration - frameTime.Elapsed;
        if (remaining > TimeSpan.Zero) SDL.SDL3.SDL_DelayNS((ulong)remaining.TotalNanoseconds);
    }
}
