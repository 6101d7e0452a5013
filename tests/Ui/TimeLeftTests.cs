/*
 * Checks the text that Game.TimeLeftString makes of a time span, in full and cut to two units.
 */
using Tormalyn;

namespace Tests.Ui;

public class TimeLeftTests : TestBase
{
    /// <summary>
    /// Weeks start above seven days: exactly 7 days gives 7d 0h 0m, one minute more gives 1w 0d 0h.
    /// </summary>
    [Theory]
    [InlineData("10.05:30:00", "1w 3d 5h", "1w 3d")]
    [InlineData("7.00:01:00", "1w 0d 0h", "1w 0d")]
    [InlineData("7.00:00:00", "7d 0h 0m", "7d 0h")]
    [InlineData("2.03:04:59", "2d 3h 4m", "2d 3h")]
    [InlineData("1.00:00:00", "1d 0h 0m", "1d 0h")]
    [InlineData("03:04:05", "03:04:05", "03:04:05")]
    [InlineData("-00:00:01", "", "")]
    public void Remaining_time_is_formatted_with_its_two_or_three_largest_units(
        string timeLeft, string full, string firstTwoUnits)
    {
        var time = TimeSpan.Parse(timeLeft, System.Globalization.CultureInfo.InvariantCulture);
        Assert.Equal(full, Game.TimeLeftString(time));
        Assert.Equal(firstTwoUnits, Game.TimeLeftString(time, onlyShowFirstTwo: true));
        if (full == "") Assert.Equal("00:00:00", Game.TimeLeftString(time, nothingAtZero: false));
    }
}
