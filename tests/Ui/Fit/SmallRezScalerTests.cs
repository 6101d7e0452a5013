using Tormalyn;

namespace Tests.Ui;

public class SmallRezScalerTests : TestBase
{
    [Fact]
    public void Object_is_scaled_down_on_the_default_screen()
    {
        var sceneObject = new Node("thing") { With<SmallRezScaler>() }.Build();
        RunFrames(1);
        Assert.Equal(new Vector3(0.75f), sceneObject.Transform.LocalScale);
    }
}
