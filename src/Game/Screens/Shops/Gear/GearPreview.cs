namespace Tormalyn;

/// <summary>Shows the hero with a piece of gear equipped, even if he doesn't own it.</summary>
public sealed class GearPreview : Component
{
    /// <summary>A copy of the hero who wears the selected piece of gear.</summary>
    PlayerDef previewHero;

    PlayerAnimation heroAnimation;
    Picture accessoryIcon;

    protected override void OnCreate()
    {
        previewHero = new PlayerDef();
        heroAnimation = Object.GetBelow<PlayerAnimation>(inactive: true)!;
        accessoryIcon = Get<Picture>("spritePiece");
    }

    public void TryOn(GearDef gear)
    {
        Game.CurPlayer.curGear.CopyTo(previewHero.curGear, 0);

        // Accessories are too small to be visible on the hero, so he holds the accessory in place of his weapon.
        bool isVisibleOnHero = gear.gearType != E.GearTypes.Accessory;
        var slot = isVisibleOnHero ? gear.gearType : E.GearTypes.Weapon;
        previewHero.curGear[(int)slot] = isVisibleOnHero ? gear : null;
        accessoryIcon.SpriteName = isVisibleOnHero ? "" : $"gearIcon_{gear.id}";
        heroAnimation.Object.SetActive(true);
        heroAnimation.SetPlayer(previewHero);
    }

    public void Cheer() => heroAnimation.Get<Animator>()?.Trigger("cheer");
}
