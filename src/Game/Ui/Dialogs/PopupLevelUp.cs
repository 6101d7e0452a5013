/*
 * Ties the clock's pause to the popup's object, so neither the back key nor ButtonLevelUpClose has
 * to resume the game when it closes the popup.
 */
namespace Tormalyn;

public sealed class PopupLevelUp : OviPopup
{
    protected override void OnStart()
    {
        base.OnStart();
        Game.Clock.PauseWhileExists(Object);
    }

    protected override void OnFrame()
    {
        // Closes the popup directly, without going through a button's OnClick.
        if (Game.CanBackOutPopup(Object)) this.ClosePopup();
    }
}

public sealed class ButtonLevelUpClose : ButtonOvi
{
    public override void OnClick()
    {
        base.OnClick();
        this.ClosePopup();
    }
}

/// <summary>Opens the skills popup on top of the level-up popup, which stays open.</summary>
public sealed class ButtonLevelUpSkills : ButtonOvi
{
    public override void OnClick()
    {
        base.OnClick();
        Game.PopupM.SetActivePopup(E.PopupList.Skills);
    }
}
