[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Tests;

/// An empty world for each test. Whatever the game logs as an error fails the test, unless it says that it expects it.
public abstract class TestBase : IDisposable
{
    /// Noon of a Wednesday with no promo, sale or feast.
    public static readonly DateTime DayWithoutEvents = new(2026, 3, 4, 12, 0, 0, DateTimeKind.Utc);

    /// What the machine's clock shows. It stands still until a test moves it.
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

    /// Plays frames, or seconds at sixty frames each.
    protected internal static void RunFrames(int count)
    {
        for (int i = 0; i < count; i++) World.Step();
    }

    protected static void RunSeconds(float seconds) => RunFrames((int)MathF.Round(seconds * 60));

    /// How much memory something asks for. The least of three times counts, since a collection in between looks like memory too.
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
