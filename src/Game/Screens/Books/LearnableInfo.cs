/*
 * Finds the labels and the icon that the skill and spell panels share; each panel calls this
 * OnCreate first and then sets labelButton itself, because that label belongs to its button.
 */
namespace Tormalyn;

/// <summary>Base class for the description of the selected skill or spell.</summary>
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
