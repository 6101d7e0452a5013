/*
 * Checks that CompiledCode.Hash gives a function a new hash when the code or data behind it
 * changes, and the same hash otherwise. Old.Code and New.Code are parallel classes, and each row
 * of changes pairs a function that uses the first with the same function on the second. One test
 * demands different hashes for these pairs, another demands equal hashes for DrawTree, and the
 * last varies only a captured value. A new case needs a member in both classes and a row in
 * changes.
 */
namespace Tests.Art;

public class CompiledCodeTests
{
    /// <summary>Functions that use the same code, before and after a change.</summary>
    static readonly (string ChangedCode, Func<object> Old, Func<object> New)[] changes =
    [
        ("constant", () => Old.Code.Width, () => New.Code.Width),
        ("table", () => Old.Code.Names, () => New.Code.Names),
        ("list of numbers", () => Old.Code.GetSizes(), () => New.Code.GetSizes()),
        ("overridden method", () => Old.Code.GetAnimal().Draw(), () => New.Code.GetAnimal().Draw()),
        ("operator", () => new Old.Code.Size(1) + new Old.Code.Size(2), () => new New.Code.Size(1) + new New.Code.Size(2)),
        ("conversion", () => (float)new Old.Code.Size(1), () => (float)new New.Code.Size(1)),
        ("iterator", () => string.Concat(Old.Code.Count()), () => string.Concat(New.Code.Count())),
        ("lambda", () => Old.Code.Square, () => New.Code.Square),
        ("type argument", () => Create<Old.Code.Dog>(), () => Create<New.Code.Dog>()),
        ("name in an enum", () => $"{default(Old.Code.Color)}", () => $"{default(New.Code.Color)}"),
        ("type of a variable", () => Old.Code.Round(0.1), () => New.Code.Round(0.1)),
    ];

    [Fact]
    public void Image_is_drawn_again_after_any_change_in_the_code_that_it_uses()
    {
        // Keeps the pairs whose hashes are equal, so that a failure lists the names of all missed
        // changes instead of stopping at the first.
        var missedChanges = changes.Where(change => CompiledCode.Hash(change.Old) == CompiledCode.Hash(change.New));
        Assert.Empty(missedChanges.Select(change => change.ChangedCode));
    }

    /// <summary>
    /// Complements the test above, which would also pass if the hash differed for every function.
    /// </summary>
    [Fact]
    public void Image_is_not_drawn_again_after_changes_in_other_code() =>
        Assert.Equal(CompiledCode.Hash(Old.Code.DrawTree), CompiledCode.Hash(New.Code.DrawTree));

    [Fact]
    public void Sound_is_created_again_after_a_change_in_its_row_of_a_table()
    {
        // Both functions come from the same lambda and differ only in the loudness they capture,
        // so the hash has to include captured values.
        string[] hashes = [.. new[] { -20, -21 }.Select(loudness => CompiledCode.Hash(() => loudness))];
        Assert.NotEqual(hashes[0], hashes[1]);
    }

    /// <summary>
    /// The body is the same for both Dog classes, so only the type argument leads to the changed
    /// Name.
    /// </summary>
    static T Create<T>() where T : new() => new();

    static class Old
    {
        public static class Code
        {
            public const int Width = 1;
            public static readonly string[] Names = ["oak"];
            public static readonly Func<int, int> Square = number => number * number;

            public static int[] GetSizes() => [1, 2, 3, 4, 5];
            public static IEnumerable<int> Count() { yield return 1; }
            public static object Round(double number) { float rounded = (float)number; return (double)rounded; }
            /// <summary>
            /// The return type is the abstract Animal, so a call to Draw doesn't name the class
            /// whose override differs.
            /// </summary>
            public static Animal GetAnimal() => new Cat();
            /// <summary>
            /// Must stay the same as in New.Code. Its lambda, its local function and the captured
            /// height must not make the hashes of equal code differ. Both versions return "2463".
            /// </summary>
            public static string DrawTree()
            {
                int height = 3;
                return string.Concat(Enumerable.Range(1, 3).Select(branch => branch * 2)) + DrawLeaf(1);

                string DrawLeaf(int branch) => $"{branch * height}";
            }

            public abstract class Animal { public abstract string Draw(); }
            sealed class Cat : Animal { public override string Draw() => "cat"; }
            public sealed class Dog { public string Name = "Rex"; }
            public enum Color { Red }

            public readonly record struct Size(float Width)
            {
                public static Size operator +(Size a, Size b) => new(a.Width + b.Width);
                public static explicit operator float(Size size) => size.Width;
            }
        }
    }

    // The classes have the same names as above, since a hash also changes with a name.
    static class New
    {
        public static class Code
        {
            public const int Width = 2;
            public static readonly string[] Names = ["elm"];
            /// <summary>
            /// Gives the same results as the old lambda, so the hash has to follow the code and not
            /// what it returns.
            /// </summary>
            public static readonly Func<int, int> Square = number => number * number * 1;

            public static int[] GetSizes() => [1, 2, 3, 4, 6];
            public static IEnumerable<int> Count() { yield return 2; }
            /// <summary>
            /// Only the type of the local variable matters here: a float turns 0.1 into about
            /// 0.1000000015, while a double keeps it.
            /// </summary>
            public static object Round(double number) { double rounded = (double)number; return (double)rounded; }
            public static Animal GetAnimal() => new Cat();
            public static string DrawTree()
            {
                int height = 3;
                return string.Concat(Enumerable.Range(1, 3).Select(branch => branch * 2)) + DrawLeaf(1);

                string DrawLeaf(int branch) => $"{branch * height}";
            }

            public abstract class Animal { public abstract string Draw(); }
            sealed class Cat : Animal { public override string Draw() => "tomcat"; }
            public sealed class Dog { public string Name = "Bello"; }
            /// <summary>
            /// Red and Green both have the value 0, so only the name tells the two defaults apart.
            /// </summary>
            public enum Color { Green }

            public readonly record struct Size(float Width)
            {
                public static Size operator +(Size a, Size b) => new(a.Width - b.Width);
                public static explicit operator float(Size size) => size.Width + 1;
            }
        }
    }
}
