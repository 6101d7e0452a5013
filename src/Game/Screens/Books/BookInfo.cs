namespace Tormalyn;

/// What is told of the chosen one of the things that can be learned.
public abstract class BookInfo : Component
{
    public Label labelName, labelDesc, labelLevel, labelNext, labelNextTitle, labelButton;
    public Picture spriteIcon;

    protected override void OnCreate()
    {
        labelName = Object.Part<Label>("labelName");
        labelDesc = Object.Part<Label>("labelDesc");
        labelLevel = Object.Part<Label>("labelLevel");
        labelNext = Object.Part<Label>("labelNext");
        labelNextTitle = Object.Part<Label>("labelNextTitle");
        spriteIcon = Object.Part<Picture>("tile/spriteIcon");
    }
}
