namespace Tormalyn;

/// <summary>Stops the run to choose skills. It is there while the hero has points for them.</summary>
public sealed class ButtonHUDSkills : ButtonOvi
{
    /// <summary>Until then he is told what the points are for.</summary>
    const int knowsSkillsFrom = 4;

    public override void OnClick()
    {
        base.OnClick();
        Analytics.ReportEvent("Gameplay - Skill Button", "Skill menu opened in game?", true);
        if (PlayerManager.CurPlayer.level >= knowsSkillsFrom) Dialog();
        else Game.PopupM.ShowNotice("LEVEL UP!", "You can now choose some skill upgrades", Dialog);
    }

    public void Dialog() => Game.PopupM.SetActivePopup(E.PopupList.Skills, callBack: Unpause, pausesGame: true);

    /// <summary>What he has learned takes effect at once.</summary>
    public void Unpause()
    {
        Game.UI.hud.EvaluateSkillButton();
        Game.PlayerM.UpdateFinalAttribValues();
        Game.UI.hud.UpdateAll();
    }
}
