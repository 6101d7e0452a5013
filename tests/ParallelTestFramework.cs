using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

[assembly: TestFramework("Tests.ParallelTestFramework", "Tests")]

namespace Tests;

/// <summary>
/// Distributes the tests to several processes. They can't run in parallel in the same process, since there is only one
/// <see cref="World"/> in it. All processes get the same folder in the environment variable TORMALYN_TESTS_TAKEN. For
/// each test, the first process that creates a file in this folder runs the test.
/// </summary>
public sealed class ParallelTestFramework(IMessageSink messages) : XunitTestFramework(messages)
{
    /// <summary>If a test takes longer than this, its process ends, so that ./test never waits forever.</summary>
    static readonly TimeSpan maxTestDuration = TimeSpan.FromMinutes(15);

    static readonly string? sharedFolder = Environment.GetEnvironmentVariable("TORMALYN_TESTS_TAKEN");

    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName name)
    {
        RemoveGameSettings();
        return sharedFolder is null
            ? base.CreateExecutor(name)
            : new Executor(name, SourceInformationProvider, DiagnosticMessageSink);
    }

    /// <summary>Removes the developer's own settings for the game, such as a server, from the environment.</summary>
    static void RemoveGameSettings()
    {
        foreach (string name in Environment.GetEnvironmentVariables().Keys)
        {
            bool isForTests = name.StartsWith("TORMALYN_TEST");
            if (name.StartsWith("TORMALYN_") && !isForTests) Environment.SetEnvironmentVariable(name, null);
        }
    }

    /// <summary>Returns false if another process runs this test, or has already run it.</summary>
    static bool TryClaim(IXunitTestCase test)
    {
        string file = Path.Combine(sharedFolder!, test.UniqueID);
        try
        {
            File.Open(file, FileMode.CreateNew).Dispose();
            return true;
        }
        catch (IOException) when (File.Exists(file))
        {
            return false;
        }
    }

    sealed class Executor(AssemblyName name, ISourceInformationProvider sources, IMessageSink messages)
        : XunitTestFrameworkExecutor(name, sources, messages)
    {
        protected override async void RunTestCases(IEnumerable<IXunitTestCase> tests, IMessageSink results,
            ITestFrameworkExecutionOptions options)
        {
            using var runner = new Runner(TestAssembly, tests, DiagnosticMessageSink, results, options);
            await runner.RunAsync();
        }
    }

    sealed class Runner(ITestAssembly assembly, IEnumerable<IXunitTestCase> tests, IMessageSink messages,
        IMessageSink results, ITestFrameworkExecutionOptions options)
        : XunitTestAssemblyRunner(assembly, tests, messages, results, options)
    {
        /// <summary>
        /// Runs the slow tests first. Otherwise, a process could start a slow test when the others have almost
        /// finished, and everything would have to wait for this process.
        /// </summary>
        protected override async Task<RunSummary> RunTestCollectionsAsync(IMessageBus bus, CancellationTokenSource stop)
        {
            var summary = new RunSummary();
            foreach (var test in TestCases.OrderByDescending(test => test.Traits.ContainsKey("Speed")))
            {
                if (!TryClaim(test)) continue;
                using var deadline = new Timer(_ => Environment.FailFast($"{test.DisplayName} doesn't end."),
                    null, maxTestDuration, Timeout.InfiniteTimeSpan);
                var collection = test.TestMethod.TestClass.TestCollection;
                summary.Aggregate(await RunTestCollectionAsync(bus, collection, [test], stop));
            }
            return summary;
        }
    }
}
