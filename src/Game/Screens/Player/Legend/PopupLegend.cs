namespace Tormalyn;

/// <summary>
/// Resets the hero to the first level and makes him a legend. The player has to confirm this twice, since the hero
/// loses nearly everything.
/// </summary>
public sealed class PopupLegend : OviPopup
{
    public Label labelDesc;
    public ButtonOvi buttonYes;

    static int NextLevel => Game.CurPlayer.LegendInfo.legendLevel + 1;
    static int Points => Game.PrestigeM.GetPotentialPerkPoints();

    protected override void OnCreate()
    {
        base.OnCreate();
        labelDesc = Get<Label>("containerBG/labelDesc");
        buttonYes = Get<ButtonOvi>("containerBG/buttonYes");
        buttonYes.ClickCallback = ConfirmAgain;
    }

    protected override void OnStart()
    {
        base.OnStart();
        labelDesc.Text = labelDesc.Text
            .Replace("[value1]", Invariant.Format(NextLevel))
            .Replace("[value]", Invariant.Format(Points));
    }

    public void ConfirmAgain()
    {
        string question = "This will reset EVERYTHING but Key Items, Dozu Voded and Perks. "
            + $"You'll become [FF00FF]Legend {NextLevel}[-], earn [FF00FF]{Points}[-] Perk Points and a level bonus. "
            + "Are you sure?";
        Game.PopupM.CreateConfirmation(["Confirm", question], callBackYes: Confirmed);
    }

    public void Confirmed()
    {
        this.ClosePopup();
        Game.PrestigeM.Prestige();
    }
}
