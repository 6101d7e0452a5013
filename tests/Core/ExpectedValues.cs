using System.Runtime.CompilerServices;

namespace Tests.Core;

/// <summary>Rows of a call, what it gave and what it should; each is named for its call.</summary>
public sealed class ExpectedValues<T> : TheoryData<string, T, T>
{
    public void Add(T made, T expected, [CallerArgumentExpression(nameof(made))] string call = "") => Add(call, made, expected);
}
