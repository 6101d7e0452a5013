using System.Runtime.CompilerServices;

namespace Tests.Core;

/// <summary>
/// Test cases that each consist of an expression, its actual value and the expected value. The source code of the
/// expression is the name of the case.
/// </summary>
public sealed class ExpectedValues<T> : TheoryData<string, T, T>
{
    public void Add(T actual, T expected, [CallerArgumentExpression(nameof(actual))] string expression = "") =>
        Add(expression, actual, expected);
}
