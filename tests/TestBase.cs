[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Tests;

/// <summary>
/// An empty world for each test. Whatever the game logs as an error fails the test, unless it says that it expects it.
/// </summary>
public abstract class TestBase : IDisposable
{
    /// <summary>Noon of a Wednesday with no promo, sale or feast.</summary>
    public static readonly DateTime DayWithoutEvents = new(2026, 3, 4, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>What the machine's clock shows. It stands still until a test moves it.</summary>
    protected static DateTime Now;

    protected readonly List<string> Errors = [];
    protected bool ExpectsErrors;

    protected TestBase()
    {
        Now = DayWithoutEvents;
        Device.Clock = () => Now;
        Device.TimeZone = TimeZoneInfo.Utc;
        Log.Written += Note;
        World.Reset();
    }

    void Note(bool isError, string line)
    {
        if (isError) Errors.Add(line);
    }

    /// <summary>Plays frames, or seconds at sixty frames each.</summary>
    protected internal static void RunFrames(int count)
    {
        for (int i = 0; i < count; i++) World.Step();
    }

    protected static void RunSeconds(float seconds) => RunFrames((int)MathF.Round(seconds * 60));

    /// <summary>
    /// How much memory something asks for. The least of three times counts, since a collection in between looks like
    /// memory too.
    /// </summary>
    protected static long MeasureAllocatedBytes(Action action)
    {
        long least = long.MaxValue;
        for (int i = 0; i < 3 && least > 0; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            action();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }

    public virtual void Dispose()
    {
        World.Reset();
        Log.Written -= Note;
        if (!ExpectsErrors) Assert.Empty(Errors);
        GC.SuppressFinalize(this);
    }
}
