/*
 * Passes the back key on to the okay button, which is looked up by path on creation; without that
 * button, the key does nothing here.
 */
namespace Tormalyn;

/// <summary>Explains what the hero's attributes mean.</summary>
public sealed class popupAttributes : OviPopup
{
    public ButtonOptionsOkay? button;

    protected override void OnCreate()
    {
        base.OnCreate();
        button = Find("containerBG/buttonOkay")?.Get<ButtonOptionsOkay>();
    }

    protected override void OnFrame()
    {
        if (button is not null && Game.CanBackOutPopup(Object)) button.OnClick();
    }
}
