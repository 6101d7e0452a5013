namespace Tormalyn;

/// The hero as he would look in a piece of gear, whether it is his or not.
public sealed class Mirror : Component
{
    /// Wears what he wears, but for the piece that is tried on.
    PlayerDef image;
    PlayerAnimation figure;

    protected override void OnCreate() => (image, figure) = (new PlayerDef(), Object.GetBelow<PlayerAnimation>(inactive: true)!);

    public void TryOn(GearDef gear)
    {
        Game.CurPlayer.curGear.CopyTo(image.curGear, 0);
        if (gear.gearType != E.GearTypes.Accessory) image.curGear[(int)gear.gearType] = gear;
        figure.Object.SetActive(true);
        figure.Wear(image);
    }

    public void Cheer() => figure.Get<Animator>()?.Trigger("cheer");
}
