namespace Tormalyn;

/// What is told of the chosen one of the things that can be learned.
public abstract class BookInfo : Component
{
    public Label labelName, labelDesc, labelLevel, labelNext, labelNextTitle, labelButton;
    public Picture spriteIcon;

    protected override void OnCreate()
    {
        labelName = Part<Label>("labelName");
        labelDesc = Part<Label>("labelDesc");
        labelLevel = Part<Label>("labelLevel");
        labelNext = Part<Label>("labelNext");
        labelNextTitle = Part<Label>("labelNextTitle");
        spriteIcon = Part<Picture>("tile/spriteIcon");
    }
}
