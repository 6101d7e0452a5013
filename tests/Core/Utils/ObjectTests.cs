/*
 * Checks the ZelkUtils helpers that find a component below an object or create an object together
 * with one. Each test builds a small tree of objects and compares what the helper returns with
 * what the tree contains.
 */
using Tormalyn;

namespace Tests.Core;

public class ObjectTests : TestBase
{
    [Theory]
    [InlineData("title", "Sale")]
    [InlineData("offer/price", "50")]
    [InlineData("price", null)]
    [InlineData("offer", null)]
    public void GetComponentInChild_searches_only_the_child_at_the_given_path(string path, string? text)
    {
        // The path starts at the screen, so "price" alone finds nothing, as that text lies below
        // the offer. "offer" exists, but has no Label of its own.
        var screen = new Node("screen")
        {
            new Text("title", "Sale"),
            new Box("offer") { new Text("price", "50") },
        }.Build();
        Assert.Equal(text, ZelkUtils.GetComponentInChild<Label>(screen.Transform, path)?.Text);
    }

    [Fact]
    public void Object_created_together_with_a_component_starts_at_the_position_of_its_parent()
    {
        var parent = ZelkUtils.CreateGoWithMb<Widget>("parent").Transform;
        parent.Position = new(3, 4, 0);
        parent.LocalScale = new(2);
        var label = ZelkUtils.CreateGoWithMb<Label>("child", out var child, parent);

        Assert.Null(parent.Parent);
        Assert.Same(child, Assert.Single(parent.Children).Object);
        // The parent is moved and scaled to 2 first, so a child left at the origin would be
        // noticed. Its local scale stays 1.
        Assert.Equal((child, parent.Position, Vector3.One),
            (label.Object, child.Transform.Position, child.Transform.LocalScale));
        Assert.Same(ZelkUtils.AddComponent<TouchArea>(child.Transform), child.Get<TouchArea>());
    }
}
