using Tormalyn;

namespace Tests.Core;

public class ObjectTests : TestBase
{
    [Theory]
    [InlineData("title", "Sale")]
    [InlineData("offer/price", "50")]
    [InlineData("price", null)]
    [InlineData("offer", null)]
    public void A_component_is_looked_for_on_that_child_and_no_deeper(string path, string? text)
    {
        var screen = new Node("screen") { new Text("title", "Sale"), new Box("offer") { new Text("price", "50") } }.Build();
        Assert.Equal(text, ZelkUtils.GetComponentInChild<Label>(screen.Transform, path)?.Text);
    }

    [Fact]
    public void An_object_is_made_with_its_component_in_the_middle_of_its_parent()
    {
        var parent = ZelkUtils.CreateGoWithMb<Widget>("parent").Transform;
        (parent.Position, parent.LocalScale) = (new(3, 4, 0), new(2));
        var label = ZelkUtils.CreateGoWithMb<Label>("child", out var made, parent);
        Assert.Null(parent.Parent);
        Assert.Same(made, Assert.Single(parent.Children).Object);
        Assert.Equal((made, parent.Position, Vector3.One), (label.Object, made.Transform.Position, made.Transform.LocalScale));
        Assert.Same(ZelkUtils.AddComponent<TouchArea>(made.Transform), made.Get<TouchArea>());
    }
}
