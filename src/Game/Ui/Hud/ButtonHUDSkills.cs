namespace Tormalyn;

/// <summary>Pauses the run and opens the skills popup. Visible while the hero has skill points to spend.</summary>
public sealed class ButtonHUDSkills : ButtonOvi
{
    /// <summary>Below this level, a message explains the skill points first.</summary>
    const int experiencedLevel = 4;

    public override void OnClick()
    {
        base.OnClick();
        Analytics.ReportEvent("Gameplay - Skill Button", "Skill menu opened in game?", true);
        if (PlayerManager.CurPlayer.level >= experiencedLevel) Dialog();
        else Game.PopupM.ShowNotice("LEVEL UP!", "You can now choose some skill upgrades", Dialog);
    }

    public void Dialog() => Game.PopupM.SetActivePopup(E.PopupList.Skills, callBack: Unpause, pausesGame: true);

    /// <summary>Called when the skills popup is closed. Applies the skills that the hero has just learned.</summary>
    public void Unpause()
    {
        Game.UI.hud.EvaluateSkillButton();
        Game.PlayerM.UpdateFinalAttribValues();
        Game.UI.hud.UpdateAll();
    }
}
