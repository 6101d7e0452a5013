namespace Tormalyn;

/// <summary>Marks named blocks of code for an external profiler. The class doesn't measure anything.</summary>
public sealed class Benchmark : IDisposable
{
    public static readonly Benchmark Instance = new();

    public static IDisposable Block(string SampleName) => Instance;

    public void Dispose() { }
}
