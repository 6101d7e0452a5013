using Tormalyn;

namespace Tests.Core;

public class RoutineTests : RootTestBase
{
    [Fact]
    public void A_delayed_call_comes_on_time_and_never_inside_the_asking()
    {
        var log = new List<string>();
        Game.DelayedFunction(0, () => log.Add("next frame"));
        Game.DelayedFunction(0.5f, () => log.Add("start"), () => log.Add("end"));
        Assert.Equal(["start"], log);
        Game.Clock.Pause();
        RunFrames(1);
        Assert.Equal(["start", "next frame"], log);
        RunFrames(28);
        Assert.Equal(2, log.Count);
        RunFrames(1);
        Assert.Equal("end", log[^1]);
    }

    [Fact]
    public void A_custom_wait_counts_only_while_its_condition_holds()
    {
        bool counts = false, isOver = false;
        IEnumerator<Wait> Waiting()
        {
            yield return new CustomWait(1, () => counts);
            isOver = true;
        }
        Game.StartCR(Waiting());
        RunSeconds(3);
        counts = true;
        RunSeconds(0.9f);
        Assert.False(isOver);
        RunSeconds(0.2f);
        Assert.True(isOver);
    }

    [Theory]
    [InlineData(-1, "abc")]
    [InlineData(0, "bc")]
    [InlineData(1, "ac")]
    public void All_who_wait_for_one_routine_go_on_in_their_order(int stopped, string expected)
    {
        string went = "";
        IEnumerator<Wait> Slow() { yield return Wait.Seconds(0.1f); }
        var slow = Game.StartCR(Slow());
        IEnumerator<Wait> After(char name) { yield return Wait.For(slow); went += name; }
        Routine[] waiters = [.. "abc".Select(name => Game.StartCR(After(name)))];
        waiters.ElementAtOrDefault(stopped)?.Stop();
        RunSeconds(0.2f);
        Assert.Equal(expected, went);
    }

    [Fact]
    public void A_held_routine_is_stopped_and_forgotten()
    {
        int steps = 0;
        IEnumerator<Wait> Endless() { while (true) { steps++; yield return Wait.Frame; } }
        Routine? held = Game.StartCR(Endless());
        RunFrames(3);
        Game.StopCR(ref held);
        Game.StopCR(ref held);
        RunFrames(3);
        Assert.Null(held);
        Assert.Equal(4, steps);

        Game.StartCR(Endless());
        Game.StopCR("Endless");
        RunFrames(3);
        Assert.Equal(5, steps);
    }
}
