[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Tests;

/// <summary>
/// Base class of tests that need a <see cref="World"/>. Each test starts with an empty world. A test fails if the game
/// logs an error, unless the test sets <see cref="ExpectsErrors"/>.
/// </summary>
public abstract class TestBase : IDisposable
{
    /// <summary>A Wednesday at noon without any promotion, sale or holiday.</summary>
    public static readonly DateTime DayWithoutEvents = new(2026, 3, 4, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>The system time, which only changes when a test changes it.</summary>
    protected static DateTime Now;

    /// <summary>The errors that the game has logged.</summary>
    protected readonly List<string> Errors = [];
    protected bool ExpectsErrors;

    protected TestBase()
    {
        Now = DayWithoutEvents;
        Device.Clock = () => Now;
        Device.TimeZone = TimeZoneInfo.Utc;
        Log.Written += CollectError;
        World.Reset();
    }

    protected internal static void RunFrames(int count)
    {
        for (int i = 0; i < count; i++) World.Step();
    }

    /// <summary>Runs 60 frames for each second.</summary>
    protected static void RunSeconds(float seconds) => RunFrames((int)MathF.Round(seconds * 60));

    /// <summary>
    /// Returns how much memory an action allocates. Runs the action three times and returns the lowest result, since a
    /// garbage collection can add to the others.
    /// </summary>
    protected static long MeasureAllocatedBytes(Action action)
    {
        long minBytes = long.MaxValue;
        for (int i = 0; i < 3 && minBytes > 0; i++)
        {
            long bytesBefore = GC.GetAllocatedBytesForCurrentThread();
            action();
            minBytes = Math.Min(minBytes, GC.GetAllocatedBytesForCurrentThread() - bytesBefore);
        }
        return minBytes;
    }

    public virtual void Dispose()
    {
        if (Sprites.IsLoaded) UnloadSprites();
        World.Reset();
        Log.Written -= CollectError;
        Assert.True(ExpectsErrors || Errors.Count == 0, "The game has logged errors:\n" + string.Join("\n", Errors));
        GC.SuppressFinalize(this);
    }

    /// <summary>Removes the sprites that a test has loaded, because the other tests run without them.</summary>
    static void UnloadSprites()
    {
        string emptyIndex = Path.GetTempFileName();
        Sprites.Load(emptyIndex);
        File.Delete(emptyIndex);
    }

    void CollectError(bool isError, string line)
    {
        if (isError) Errors.Add(line);
    }
}
