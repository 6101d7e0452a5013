using Tormalyn;

namespace Tests.Ui;

public class ContextTests : TestBase
{
    [Fact]
    public void A_bag_gives_back_what_was_put_in_and_says_when_nothing_was()
    {
        var thing = new SceneObject("thing");
        var bag = Context.Get().Set("whole", 2).Set("part", -2.9f).Set("yes", true).Set("no", false)
            .Set("text", "hello").Set("thing", thing).Set("Item2", 7);
        Assert.Equal((2, -2, true, false), ((int)bag["whole"], (int)bag["part"], (bool)bag["yes"], (bool)bag["no"]));
        Assert.Equal(("hello", true, Parameter.Uninitialized), ((string?)bag["text"], (bool)bag["text"], (int)bag["text"]));
        Assert.Equal(thing, (SceneObject?)bag["thing"]);
        Assert.Equal(7, (int)bag.GetAt("Item", 2));
        Assert.Equal((-1, false, null), ((int)bag["none"], (bool)bag["none"], (string?)bag["none"]));
        Assert.True(bag["whole"] == 2 && bag["text"] == "hello" && bag["whole"].Equals(new Parameter(2)));
        Assert.Equal(new Parameter(2).GetHashCode(), bag["whole"].GetHashCode());

        bag.Dispose();
        Assert.Same(bag, Context.Get());
        Assert.False(bag.Has("whole"));
    }

    [Theory]
    [InlineData("10.05:30:00", "1w 3d 5h", "1w 3d")]
    [InlineData("7.00:01:00", "1w 0d 0h", "1w 0d")]
    [InlineData("7.00:00:00", "7d 0h 0m", "7d 0h")]
    [InlineData("2.03:04:59", "2d 3h 4m", "2d 3h")]
    [InlineData("03:04:05", "03:04:05", "03:04:05")]
    [InlineData("-00:00:01", "", "")]
    public void What_is_left_of_a_time(string left, string all, string firstTwo)
    {
        var time = TimeSpan.Parse(left, System.Globalization.CultureInfo.InvariantCulture);
        Assert.Equal((all, firstTwo), (Game.TimeLeftString(time), Game.TimeLeftString(time, onlyShowFirstTwo: true)));
        if (all == "") Assert.Equal("00:00:00", Game.TimeLeftString(time, nothingAtZero: false));
    }
}
