/*
 * Checks the list helpers of ZelkUtils, and also Memoize and DeepCopy. The short cases are rows of
 * Changes: ChangeAbc hands a new list to the helper and joins what is left to a text, which the
 * theory compares with the expected one. Cases that depend on capacity, destroyed objects, call
 * counts or references can't be seen in such a text, so they have tests of their own.
 */
using Tormalyn;

namespace Tests.Core;

public class ListTests : TestBase
{
    /// <summary>Applies a change to the list a, b, c and returns the result as a text.</summary>
    static string ChangeAbc(Action<List<char>> change)
    {
        List<char> list = ['a', 'b', 'c'];
        change(list);
        return string.Concat(list);
    }

    /// <summary>
    /// The rows are calculated when this static field is initialized, so a helper that throws here
    /// stops the whole class and not just one case. Moving the last item down or the first one up
    /// swaps it with the item at the other end, abc to cba. An index outside the list, such as 3,
    /// makes RemoveAllExcept clear it. GetDuplicates leaves out z, which occurs once, and lists x
    /// with its indexes 0, 2 and 5.
    /// </summary>
    public static readonly ExpectedValues<string> Changes = new()
    {
        { ChangeAbc(list => ZelkUtils.Shift(list, forward: true)), "cab" },
        { ChangeAbc(list => ZelkUtils.Shift(list, forward: false)), "bca" },
        { ChangeAbc(list => ZelkUtils.MoveElementDown(list, 2)), "cba" },
        { ChangeAbc(list => ZelkUtils.MoveElementUp(list, 0)), "cba" },
        { ChangeAbc(list => ZelkUtils.RemoveAllExcept(list, 1)), "b" },
        { ChangeAbc(list => ZelkUtils.RemoveAllExcept(list, 3)), "" },
        { ChangeAbc(list => ZelkUtils.AddUniqueRange(list, "dcdb")), "abcd" },
        { ChangeAbc(list => ZelkUtils.AdjustSize(list, 1, list.RemoveAt, () => list.Add('x'))), "a" },
        { ChangeAbc(list => ZelkUtils.AdjustSize(list, 5, list.RemoveAt, () => list.Add('x'))), "abcxx" },
        { string.Concat(ZelkUtils.IntersectAll(["abbc", "cb"])), "bc" },
        { string.Join(" ", ZelkUtils.GetDuplicates("xyxzyx").Select(d => $"{d.First}{string.Concat(d.Indices)}")), "x025 y14" },
    };

    [Theory, MemberData(nameof(Changes))]
    public void Moving_adding_or_removing_list_items_returns_the_expected_list(string expression, string actual, string expected) =>
        Assert.True(Equals(expected, actual), $"{expression} is {actual}");

    [Fact]
    public void FillToCapacity_adds_items_up_to_the_capacity_without_increasing_it()
    {
        var list = new List<int>(8) { 1, 2 };
        ZelkUtils.FillToCapacity(list);
        // Six items are added to the two. A ninth would force the list to grow, and the count
        // would no longer be 8.
        Assert.Equal(8, list.Count);
    }

    [Fact]
    public void Destroyed_object_is_treated_like_null()
    {
        var destroyed = new SceneObject("gone");
        destroyed.Destroy();
        // The variable still refers to an object after Destroy, so the helper can't rely on the
        // reference alone. It returns false because it added nothing.
        Assert.False(ZelkUtils.AddIfNotNull([], destroyed));
        Assert.Empty(ZelkUtils.ClearNulls<SceneObject?>([destroyed, null]));
    }

    [Fact]
    public void Memoize_caches_a_result_but_not_an_exception()
    {
        int callCount = 0;
        var getValue = ZelkUtils.Memoize(() => ++callCount == 1 ? throw new InvalidOperationException() : callCount);
        Assert.Throws<InvalidOperationException>(() => getValue());
        // The first call threw at a count of 1, so the function runs again and returns 2. Without
        // the cache the second value would be 3.
        Assert.Equal((2, 2), (getValue(), getValue()));
    }

    [Fact]
    public void Changing_a_copied_rune_does_not_change_the_original()
    {
        var rune = new RuneDef
        {
            id = 3, stackAmount = 5, Name = "Rune",
            attribsApplied = [E.Attribs.MoveSpeedMax], attribsAppliedLevel = [2], toggle = true,
        };
        var copy = ZelkUtils.DeepCopy(rune);
        copy.stackAmount = 1;
        // Changes the list itself and not only a field: if both runes shared it, the original
        // would now have two levels.
        copy.attribsAppliedLevel!.Add(9);

        Assert.Equal((5, 1), (rune.stackAmount, rune.attribsAppliedLevel.Count));
        // Name and toggle are marked NonSerialized, so they aren't copied.
        Assert.Equal((3, null, false, E.Attribs.MoveSpeedMax),
            (copy.id, copy.Name, copy.toggle, copy.attribsApplied![0]));
    }

    /// <summary>
    /// Combines a link to its own type, a dictionary with arrays and a struct, so that one copy
    /// covers all of them.
    /// </summary>
    sealed class Ring
    {
        public Ring? Next;
        public Dictionary<string, int[]> Data = [];
        public DateTime When;
    }

    [Fact]
    public void Copy_preserves_shared_and_circular_references()
    {
        int[] shared = [1, 2];
        var ring = new Ring { When = new(2026, 8, 6), Data = { ["a"] = shared, ["b"] = shared } };
        // Closes a circle of two rings. A copy that didn't remember the objects it has already
        // visited would never end here.
        ring.Next = new Ring { Next = ring };
        var copy = ZelkUtils.DeepCopy(ring);

        Assert.Same(copy, copy.Next!.Next);
        Assert.Same(copy.Data["a"], copy.Data["b"]);
        Assert.NotSame(shared, copy.Data["a"]);
        Assert.Equal((ring.When, 2), (copy.When, copy.Data["b"][1]));
    }
}
