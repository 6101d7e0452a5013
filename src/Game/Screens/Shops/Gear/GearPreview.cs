namespace Tormalyn;

/// <summary>Shows the hero with a piece of gear equipped, even if he doesn't own it.</summary>
public sealed class GearPreview : Component
{
    /// <summary>A copy of the hero's gear in which one piece is replaced by the selected one.</summary>
    PlayerDef image;
    PlayerAnimation figure;
    Picture piece;

    protected override void OnCreate()
    {
        image = new PlayerDef();
        figure = Object.GetBelow<PlayerAnimation>(inactive: true)!;
        piece = Get<Picture>("spritePiece");
    }

    public void TryOn(GearDef gear)
    {
        Game.CurPlayer.curGear.CopyTo(image.curGear, 0);
        // Accessories are too small to be visible on the hero, so he holds the accessory in place of his weapon.
        bool isWorn = gear.gearType != E.GearTypes.Accessory;
        image.curGear[(int)(isWorn ? gear.gearType : E.GearTypes.Weapon)] = isWorn ? gear : null;
        piece.SpriteName = isWorn ? "" : $"gearIcon_{gear.id}";
        figure.Object.SetActive(true);
        figure.SetPlayer(image);
    }

    public void Cheer() => figure.Get<Animator>()?.Trigger("cheer");
}
