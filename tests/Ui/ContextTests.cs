/*
 * Checks how a context converts its stored values, what it answers for missing names, and that a
 * disposed context is handed out again empty.
 */
using Tormalyn;

namespace Tests.Ui;

public class ContextTests : TestBase
{
    [Fact]
    public void Context_returns_its_stored_values_and_a_default_for_names_without_a_value()
    {
        var sceneObject = new SceneObject("thing");
        var context = Context.Get().Set("whole", 2).Set("part", -2.9f).Set("yes", true).Set("no", false)
            .Set("text", "hello").Set("thing", sceneObject).Set("Item2", 7);
        Assert.Equal(2, (int)context["whole"]);
        // The fraction is cut off towards zero: -2.9 gives -2, where rounding would give -3.
        Assert.Equal(-2, (int)context["part"]);
        Assert.True((bool)context["yes"]);
        Assert.False((bool)context["no"]);
        Assert.Equal("hello", (string?)context["text"]);
        Assert.True((bool)context["text"]);
        // A text counts as true, but has no number.
        Assert.Equal(Parameter.Uninitialized, (int)context["text"]);
        Assert.Equal(sceneObject, (SceneObject?)context["thing"]);
        // The name and the number are joined to "Item2".
        Assert.Equal(7, (int)context.GetAt("Item", 2));
        Assert.Equal(-1, (int)context["none"]);
        Assert.False((bool)context["none"]);
        Assert.Null((string?)context["none"]);
        Assert.True(context["whole"] == 2 && context["text"] == "hello" && context["whole"].Equals(new Parameter(2)));
        Assert.Equal(new Parameter(2).GetHashCode(), context["whole"].GetHashCode());

        context.Dispose();
        // Get must return the very object just disposed, without its old values.
        Assert.Same(context, Context.Get());
        Assert.False(context.Has("whole"));
    }
}
