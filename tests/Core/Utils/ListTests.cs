using Tormalyn;

namespace Tests.Core;

public class ListTests : TestBase
{
    static List<char> Abc => ['a', 'b', 'c'];

    static string Changed(Action<List<char>> change)
    {
        var list = Abc;
        change(list);
        return string.Concat(list);
    }

    public static readonly ExpectedValues<string> Orders = new()
    {
        { Changed(list => ZelkUtils.Shift(list, forward: true)), "cab" },
        { Changed(list => ZelkUtils.Shift(list, forward: false)), "bca" },
        { Changed(list => ZelkUtils.MoveElementDown(list, 2)), "cba" },
        { Changed(list => ZelkUtils.MoveElementUp(list, 0)), "cba" },
        { Changed(list => ZelkUtils.RemoveAllExcept(list, 1)), "b" },
        { Changed(list => ZelkUtils.RemoveAllExcept(list, 3)), "" },
        { Changed(list => ZelkUtils.AddUniqueRange(list, "dcdb")), "abcd" },
        { Changed(list => ZelkUtils.AdjustSize(list, 1, list.RemoveAt, () => list.Add('x'))), "a" },
        { Changed(list => ZelkUtils.AdjustSize(list, 5, list.RemoveAt, () => list.Add('x'))), "abcxx" },
        { string.Concat(ZelkUtils.IntersectAll(["abbc", "cb"])), "bc" },
        { string.Join(" ", ZelkUtils.GetDuplicates("xyxzyx").Select(duplicate => $"{duplicate.First}{string.Concat(duplicate.Indices)}")), "x025 y14" },
    };

    [Theory, MemberData(nameof(Orders))]
    public void Lists_change_as_they_say(string call, string made, string expected) =>
        Assert.True(Equals(expected, made), $"{call} is {made}");

    [Fact]
    public void A_filled_list_grows_to_its_room_and_no_further()
    {
        var list = new List<int>(8) { 1, 2 };
        ZelkUtils.FillToCapacity(list);
        Assert.Equal(8, list.Count);
    }

    [Fact]
    public void What_was_destroyed_counts_as_nothing()
    {
        var gone = new SceneObject("gone");
        gone.Destroy();
        Assert.False(ZelkUtils.AddIfNotNull([], gone));
        Assert.Empty(ZelkUtils.ClearNulls<SceneObject?>([gone, null]));
    }

    [Fact]
    public void An_answer_is_kept_but_a_failure_is_not()
    {
        int asked = 0;
        var answer = ZelkUtils.Memoize(() => ++asked == 1 ? throw new InvalidOperationException() : asked);
        Assert.Throws<InvalidOperationException>(() => answer());
        Assert.Equal((2, 2), (answer(), answer()));
    }

    [Fact]
    public void A_copied_rune_has_levels_of_its_own_and_none_of_the_tables_texts()
    {
        var rune = new RuneDef { id = 3, stackAmount = 5, Name = "Rune", attribsApplied =
            [E.Attribs.MoveSpeedMax], attribsAppliedLevel = [2], toggle = true };
        var copy = ZelkUtils.DeepCopy(rune);
        copy.stackAmount = 1;
        copy.attribsAppliedLevel!.Add(9);
        Assert.Equal((5, 1), (rune.stackAmount, rune.attribsAppliedLevel.Count));
        Assert.Equal((3, null, false, E.Attribs.MoveSpeedMax), (copy.id, copy.Name, copy.toggle, copy.attribsApplied![0]));
    }

    sealed class Ring
    {
        public Ring? Next;
        public Dictionary<string, int[]> Data = [];
        public DateTime When;
    }

    [Fact]
    public void A_copy_keeps_what_is_shared_and_what_goes_in_circles()
    {
        int[] shared = [1, 2];
        var ring = new Ring { When = new(2026, 8, 6), Data = { ["a"] = shared, ["b"] = shared } };
        ring.Next = new Ring { Next = ring };
        var copy = ZelkUtils.DeepCopy(ring);
        Assert.Same(copy, copy.Next!.Next);
        Assert.Same(copy.Data["a"], copy.Data["b"]);
        Assert.NotSame(shared, copy.Data["a"]);
        Assert.Equal((ring.When, 2), (copy.When, copy.Data["b"][1]));
    }
}
