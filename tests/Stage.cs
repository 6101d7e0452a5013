[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Tests;

/// An empty world for each test. Whatever the game logs as an error fails the test, unless it says that it expects it.
public abstract class Stage : IDisposable
{
    /// Noon of a Wednesday with no promo, sale or feast.
    public static readonly DateTime PlainDay = new(2026, 3, 4, 12, 0, 0, DateTimeKind.Utc);

    /// What the machine's clock shows. It stands still until a test moves it.
    protected static DateTime Now;

    protected readonly List<string> Errors = [];
    protected bool ExpectsErrors;

    protected Stage()
    {
        Now = PlainDay;
        Device.Clock = () => Now;
        Device.Zone = TimeZoneInfo.Utc;
        Log.Written += Note;
        World.Reset();
    }

    void Note(bool isError, string line)
    {
        if (isError) Errors.Add(line);
    }

    /// Plays frames, or seconds at sixty frames each.
    protected internal static void Frames(int count)
    {
        for (int i = 0; i < count; i++) World.Step();
    }

    protected static void Seconds(float seconds) => Frames((int)MathF.Round(seconds * 60));

    /// How much memory something asks for. The least of three times counts, since a collection in between looks like memory too.
    protected static long MemoryOf(Action play)
    {
        long least = long.MaxValue;
        for (int i = 0; i < 3 && least > 0; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            play();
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
