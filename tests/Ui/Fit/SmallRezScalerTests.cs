/*
 * Checks that an object with the scaler has three quarters of its size after one frame.
 */
using Tormalyn;

namespace Tests.Ui;

public class SmallRezScalerTests : TestBase
{
    [Fact]
    public void SmallRezScaler_shrinks_its_object_on_the_screen_of_the_game()
    {
        var sceneObject = new Node("thing") { With<SmallRezScaler>() }.Build();
        RunFrames(1);
        Assert.Equal(new Vector3(0.75f), sceneObject.Transform.LocalScale);
    }
}
