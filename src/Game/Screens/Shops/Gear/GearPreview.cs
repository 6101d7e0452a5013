namespace Tormalyn;

/// <summary>The hero as he would look in a piece of gear, whether it is his or not.</summary>
public sealed class GearPreview : Component
{
    /// <summary>Wears what he wears, but for the piece that is tried on.</summary>
    PlayerDef image;
    PlayerAnimation figure;
    Picture piece;

    protected override void OnCreate() =>
        (image, figure, piece) = (new PlayerDef(), Object.GetBelow<PlayerAnimation>(inactive: true)!, Get<Picture>("spritePiece"));

    public void TryOn(GearDef gear)
    {
        Game.CurPlayer.curGear.CopyTo(image.curGear, 0);
        // Accessories are too small to be seen on him: he holds one up in place of his weapon.
        bool isWorn = gear.gearType != E.GearTypes.Accessory;
        image.curGear[(int)(isWorn ? gear.gearType : E.GearTypes.Weapon)] = isWorn ? gear : null;
        piece.SpriteName = isWorn ? "" : $"gearIcon_{gear.id}";
        figure.Object.SetActive(true);
        figure.SetPlayer(image);
    }

    public void Cheer() => figure.Get<Animator>()?.Trigger("cheer");
}
