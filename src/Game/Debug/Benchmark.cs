namespace Tormalyn;

/// <summary>Marks a stretch of code by a name, for a profiler to hook into. By itself it measures nothing.</summary>
public sealed class Benchmark : IDisposable
{
    public static readonly Benchmark Instance = new();

    public static IDisposable Block(string SampleName) => Instance;

    public void Dispose() { }
}
