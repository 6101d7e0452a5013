/*
 * Tests the routines that the game runs by recording their side effects in a list, string or
 * counter and comparing these after some frames. The iterators are local functions that capture
 * the variables of their test. A started routine runs up to its first yield within the call that
 * starts it, and the expected step counts depend on this.
 */
using Tormalyn;

namespace Tests.Core;

public class RoutineTests : RootTestBase
{
    [Fact]
    public void Delayed_functions_run_after_their_delay_even_during_a_pause()
    {
        var log = new List<string>();
        Game.DelayedFunction(0, () => log.Add("next frame"));
        // The first function runs before the call returns, the second one after 0.5 seconds.
        Game.DelayedFunction(0.5f, () => log.Add("start"), () => log.Add("end"));
        Assert.Equal(["start"], log);

        Game.Clock.Pause();
        RunFrames(1);
        Assert.Equal(["start", "next frame"], log);
        // 29 frames have passed after this, or 0.483 seconds; the 30th completes the half second.
        RunFrames(28);
        Assert.Equal(2, log.Count);
        RunFrames(1);
        Assert.Equal("end", log[^1]);
    }

    [Fact]
    public void CustomWait_counts_time_only_while_its_condition_is_true()
    {
        bool isCounting = false;
        bool hasEnded = false;
        IEnumerator<Wait> WaitOneSecond()
        {
            yield return new CustomWait(1, () => isCounting);
            hasEnded = true;
        }

        Game.StartCR(WaitOneSecond());
        RunSeconds(3);
        isCounting = true;
        RunSeconds(0.9f);
        Assert.False(hasEnded);
        RunSeconds(0.2f);
        Assert.True(hasEnded);
    }

    [Theory]
    [InlineData(-1, "abc")]
    [InlineData(0, "bc")]
    [InlineData(1, "ac")]
    public void Routines_waiting_for_the_same_routine_continue_in_order_except_for_stopped_ones(int stoppedIndex,
        string expected)
    {
        string continued = "";
        IEnumerator<Wait> WaitShortly()
        {
            yield return Wait.Seconds(0.1f);
        }
        var awaited = Game.StartCR(WaitShortly());
        IEnumerator<Wait> ContinueAfterwards(char name)
        {
            yield return Wait.For(awaited);
            continued += name;
        }

        Routine[] waiting = [.. "abc".Select(name => Game.StartCR(ContinueAfterwards(name)))];
        // For index -1 ElementAtOrDefault returns null, so nothing is stopped.
        waiting.ElementAtOrDefault(stoppedIndex)?.Stop();
        RunSeconds(0.2f);
        Assert.Equal(expected, continued);
    }

    [Fact]
    public void StopCR_stops_a_routine_by_reference_and_by_name()
    {
        int steps = 0;
        IEnumerator<Wait> Endless()
        {
            while (true)
            {
                steps++;
                yield return Wait.Frame;
            }
        }

        Routine? routine = Game.StartCR(Endless());
        RunFrames(3);
        Game.StopCR(ref routine);
        // The reference is already null here, which must be accepted.
        Game.StopCR(ref routine);
        RunFrames(3);
        Assert.Null(routine);
        // One step at the start and one in each of three frames make 4. The second routine below
        // adds only its first step, as it is stopped before the next frame.
        Assert.Equal(4, steps);

        Game.StartCR(Endless());
        Game.StopCR("Endless");
        RunFrames(3);
        Assert.Equal(5, steps);
    }
}
