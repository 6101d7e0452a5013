namespace Tormalyn;

/// The merchant tells something.
public sealed class PopupSquire : Component
{
    public string storyString = "";
    public Label? Story;

    protected override void OnCreate() => Story = Find("SlideOutStory/Story")?.Get<Label>();

    public void SetContent(string story)
    {
        storyString = story;
        if (Story is not null) Story.Text = story;
    }
}
