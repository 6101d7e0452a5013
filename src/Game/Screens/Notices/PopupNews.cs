/*
 * Looks up its labels and link button once in OnCreate, and SetContents then fills them with
 * whatever texts and link the caller passes.
 */
namespace Tormalyn;

/// <summary>Shows news from the publisher. A tap on the text opens a web page.</summary>
public sealed class PopupNews : Component
{
    public Label labelDate, labelTitle, labelDesc;
    public ButtonLink buttonLink;

    protected override void OnCreate()
    {
        labelDate = Get<Label>("containerBG/labelDate");
        labelTitle = Get<Label>("containerBG/labelTitle");
        // The label and the link button are components of this same object.
        var text = GetChild("containerBG/scrollView/labelDesc");
        labelDesc = text.Get<Label>()!;
        buttonLink = text.Get<ButtonLink>()!;
    }

    public void SetContents(string date, string title, string desc, string link)
    {
        labelDate.Text = date;
        labelTitle.Text = title;
        labelDesc.Text = desc;
        buttonLink.link = link;
    }
}
