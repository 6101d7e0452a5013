namespace Tormalyn.Desktop;

/// Turns the uneven time between two pictures into even steps.
struct Pace()
{
    /// When a picture took longer than these, the rest of its time is dropped.
    const int Most = 4;

    // Half a step in hand: on a screen that draws sixty pictures a second, each gets its one step however unevenly they come.
    const float Reserve = 0.5f;

    float owed = Reserve;

    public int StepsAfter(float seconds)
    {
        owed += seconds / Time.StepLength;
        int steps = (int)owed;
        owed = steps > Most ? Reserve : owed - steps;
        return Math.Min(steps, Most);
    }
}
