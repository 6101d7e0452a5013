namespace Tormalyn;

/// <summary>
/// Lets the hero start over as a legend, after two confirmations, since he loses nearly everything he has.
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
        labelDesc.Text = labelDesc.Text.Replace("[value1]", Invariant.Format(NextLevel)).Replace("[value]", Invariant.Format(Points));
    }

    public void ConfirmAgain() => Game.PopupM.CreateConfirmation(
    [
        "Confirm",
        $"This will reset EVERYTHING but Key Items, Dozu Voded and Perks. You'll become [FF00FF]Legend {NextLevel}[-], earn [FF00FF]{Points}[-] Perk Points and a level bonus. Are you sure?",
    ], callBackYes: Confirmed);

    public void Confirmed()
    {
        this.ClosePopup();
        Game.PrestigeM.Prestige();
    }
}
