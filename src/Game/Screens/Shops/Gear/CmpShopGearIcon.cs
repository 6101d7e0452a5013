/*
 * Draws a gear tile from the hero's levels, ownership and unlocks, and passes taps on it to the
 * shop popup. SetContents stores the id, derives the locks, frame and price, and hands the gear to
 * the tile's ButtonSelectGear. SetSelect and SetEquipped change the marks later without a full
 * redraw. On a tap, the button has the popup show the gear's details and select the tile by its
 * id.
 */
namespace Tormalyn;

/// <summary>A tile for a piece of gear in the gear shop.</summary>
public sealed class CmpShopGearIcon : Component
{
    public int id = -1;
    public Picture spriteGearIcon, spriteLock, spriteLegendLock, spriteSelected, spriteEquipped, spriteFrame;
    public Picture buttonSelect;
    /// <summary>
    /// labelLegendLevel is the legend level that the hero needs, shown on the lock, while
    /// labelLegendaryLevel is the upgrade level of the legendary gear itself.
    /// </summary>
    public Label labelLegendLevel, labelLegendaryLevel;
    public ButtonSelectGear buttonGear;
    Picture background;
    Label price;

    protected override void OnCreate()
    {
        spriteGearIcon = Get<Picture>("spriteGearIcon");
        spriteLock = Get<Picture>("spriteLock");
        spriteLegendLock = Get<Picture>("spriteLegendLock");
        labelLegendLevel = spriteLegendLock.Get<Label>("labelLevel");
        labelLegendaryLevel = Get<Label>("labelLegendaryLevel");
        labelLegendaryLevel.Color = GameDetails.GetColor(E.Colors.CautionYellow);

        spriteSelected = Get<Picture>("spriteSelected");
        spriteEquipped = Get<Picture>("spriteEquipped");
        spriteFrame = Get<Picture>("spriteFrame");

        buttonSelect = Get<Picture>("buttonSelect");
        buttonGear = buttonSelect.Get<ButtonSelectGear>()!;

        background = Get<Picture>("spriteBoard");
        price = Get<Label>("labelPrice");
    }

    public void SetContents(GearDef gear, PopupShopGear? popup)
    {
        id = gear.id;
        spriteGearIcon.SpriteName = $"gearIcon_{id}";
        var hero = Game.CurPlayer;
        bool isLegendary = GearManager.IsLegendary(gear);
        bool isOwned = gear.GetIsOwned();
        // The && binds first: gear for level 10 is locked for a hero of level 5, and legendary
        // gear is locked until it is owned, whatever the hero's level.
        bool isLocked = hero.level < gear.reqLevel || isLegendary && !isOwned;
        int level = PlayerManager.GetLegendaryGearLevel(id);
        labelLegendaryLevel.Object.SetActive(isLegendary && !isLocked);
        labelLegendaryLevel.Text = level == GearManager.maxLegendaryLevel ? "MAX!" : $"LV.{level}";

        // A special unlock replaces the result above instead of adding to it, so once it is
        // fulfilled, neither a low level nor missing ownership counts as locked here.
        if (gear.specialUnlockID != -1) isLocked = Game.PlayerM.GetSpecialLocked(gear.specialUnlockID);
        int heroLegendLevel = hero.LegendInfo.legendLevel;
        bool needsLegendLevel = heroLegendLevel < gear.reqLegendLevel;
        spriteLock.SpriteName = ShopStyle.GetLockIcon(gear);
        spriteLock.Object.SetActive(isLocked && heroLegendLevel > gear.reqLegendLevel);
        labelLegendLevel.Text = Invariant.Format(gear.reqLegendLevel);
        spriteLegendLock.Object.SetActive(needsLegendLevel);

        bool isAvailable = !isLocked && !needsLegendLevel;
        bool isSpecial = isLegendary || gear.costType == CostType.Epic;
        if (!isAvailable) background.SpriteName = "frame_gear_locked";
        else background.SpriteName = isSpecial ? "frame_gear_legend" : "frame_gear";

        // Gear with a cost of 0 shows no price.
        price.Object.SetActive(isAvailable && !isOwned && gear.cost > 0);
        price.Text = Invariant.FormatWithCommas(gear.cost);
        // Needs the id set above, as it looks up ownership by id to colour the icon and the frame.
        SetEquipped(false);
        buttonGear.SetGear(gear, popup);
    }

    public void SetSelect(bool on) => spriteSelected.Object.SetActive(on);

    /// <summary>Shows or hides the mark for equipped gear, and updates the tile if the gear was just bought.</summary>
    public void SetEquipped(bool equipped)
    {
        spriteEquipped.Object.SetActive(equipped);
        bool isOwned = Game.GearM.OwnsGear(id);
        spriteGearIcon.Color = ShopStyle.GetIconColor(isOwned);
        spriteFrame.Color = ShopStyle.GetFrameColor(isOwned);
        // Can hide the price but not bring it back, which is left to SetContents.
        if (isOwned) price.Object.SetActive(false);
    }
}

/// <summary>Selects the gear of its tile and scrolls to the tile.</summary>
public sealed class ButtonSelectGear : ButtonOvi
{
    public CmpShopGearIcon cmpGear;
    public GearDef thisGear;
    public PopupShopGear? parentPopup;

    protected override void OnCreate()
    {
        base.OnCreate();
        hasOver = false;
        // The button's object must be a direct child of the tile's object, or the tile isn't
        // found.
        cmpGear = Transform.Parent!.Object.Get<CmpShopGearIcon>()!;
    }

    public void SetGear(GearDef gear, PopupShopGear? popup)
    {
        thisGear = gear;
        parentPopup = popup;
    }

    public override void OnClick()
    {
        // The click animation enlarges the button, so the list must be measured for scrolling before it starts.
        if (parentPopup.Exists())
        {
            parentPopup.UpdateGearInformation(thisGear);
            parentPopup.SetSelectedIcon(cmpGear.id);
        }

        base.OnClick();
    }
}
