using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

[assembly: TestFramework("Tests.SharedWork", "Tests")]

namespace Tests;

/// <summary>
/// There is one world in a process, so tests run side by side only in several. Processes that are given the same folder
/// in TORMALYN_TESTS_TAKEN all go through all tests, and each runs those for which it is the first to lay a file there.
/// </summary>
public sealed class SharedWork(IMessageSink notes) : XunitTestFramework(notes)
{
    static readonly string? taken = Environment.GetEnvironmentVariable("TORMALYN_TESTS_TAKEN");

    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName name) =>
        taken is null ? base.CreateExecutor(name) : new Executor(name, SourceInformationProvider, DiagnosticMessageSink);

    static bool Take(IXunitTestCase test)
    {
        string mark = Path.Combine(taken!, test.UniqueID);
        try
        {
            File.Open(mark, FileMode.CreateNew).Dispose();
            return true;
        }
        catch (IOException) when (File.Exists(mark)) { return false; }
    }

    sealed class Executor(AssemblyName name, ISourceInformationProvider sources, IMessageSink notes)
        : XunitTestFrameworkExecutor(name, sources, notes)
    {
        protected override async void RunTestCases(IEnumerable<IXunitTestCase> tests, IMessageSink results,
            ITestFrameworkExecutionOptions options)
        {
            using var runner = new Runner(TestAssembly, tests, DiagnosticMessageSink, results, options);
            await runner.RunAsync();
        }
    }

    sealed class Runner(ITestAssembly assembly, IEnumerable<IXunitTestCase> tests, IMessageSink notes,
        IMessageSink results, ITestFrameworkExecutionOptions options)
        : XunitTestAssemblyRunner(assembly, tests, notes, results, options)
    {
        /// <summary>The slow ones first, so that none is left to a single process at the end.</summary>
        protected override async Task<RunSummary> RunTestCollectionsAsync(IMessageBus bus, CancellationTokenSource stop)
        {
            var summary = new RunSummary();
            foreach (var test in TestCases.OrderByDescending(test => test.Traits.ContainsKey("Speed")).Where(Take))
                summary.Aggregate(await RunTestCollectionAsync(bus, test.TestMethod.TestClass.TestCollection, [test], stop));
            return summary;
        }
    }
}
