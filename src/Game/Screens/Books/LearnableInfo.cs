namespace Tormalyn;

/// <summary>What is told of the chosen one of the things that can be learned.</summary>
public abstract class LearnableInfo : Component
{
    public Label labelName, labelDesc, labelLevel, labelNext, labelNextTitle, labelButton;
    public Picture spriteIcon;

    protected override void OnCreate()
    {
        labelName = Get<Label>("labelName");
        labelDesc = Get<Label>("labelDesc");
        labelLevel = Get<Label>("labelLevel");
        labelNext = Get<Label>("labelNext");
        labelNextTitle = Get<Label>("labelNextTitle");
        spriteIcon = Get<Picture>("tile/spriteIcon");
    }
}
