namespace Tormalyn;

/// <summary>What the publisher has to tell. A tap on the text leads further.</summary>
public sealed class PopupNews : Component
{
    public Label labelDate, labelTitle, labelDesc;
    public ButtonLink buttonLink;

    protected override void OnCreate()
    {
        labelDate = Get<Label>("containerBG/labelDate");
        labelTitle = Get<Label>("containerBG/labelTitle");
        var text = GetChild("containerBG/scrollView/labelDesc");
        (labelDesc, buttonLink) = (text.Get<Label>()!, text.Get<ButtonLink>()!);
    }

    public void SetContents(string date, string title, string desc, string link) =>
        (labelDate.Text, labelTitle.Text, labelDesc.Text, buttonLink.link) = (date, title, desc, link);
}
