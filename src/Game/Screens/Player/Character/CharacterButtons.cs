namespace Tormalyn;

/// <summary>A gear slot on the hero screen.</summary>
public sealed class CmpGearIcon : Component
{
    /// <summary>Index in <see cref="PlayerDef.curGear"/>.</summary>
    public int gearIndex;

    public Picture spriteIcon, spriteBG;

    public void SetContents()
    {
        spriteIcon ??= Get<Picture>("spriteIcon");
        spriteBG ??= Get<Picture>("spriteBG");
        var gear = Game.CurPlayer.curGear[gearIndex];
        Get<Picture>()!.SpriteName = gear is { legendaryLevelCount: > 0 } ? "frame_gear_legend" : "frame_gear";
        if (gear is not null) spriteIcon.SpriteName = "gearIcon_" + Invariant.Format(gear.id);

        spriteIcon.Object.SetActive(gear is not null);
        spriteBG.Object.SetActive(gear is null);
    }
}

/// <summary>
/// Opens the choice of game modes. If the hero has no world map yet, there is only one mode, which starts immediately.
/// </summary>
public sealed class ButtonCharacterPlay : ButtonOvi
{
    protected override void OnCreate()
    {
        base.OnCreate();
        overrideClickSound = E.SoundList.UIPlayButton;
    }

    public override void OnClick()
    {
        BulgeCallback = static () =>
        {
            if (Game.playerActive) return;

            Game.UI.HidePanel();
            if (Game.KeyItemM.GetKeyItemStatus(KeyItemId.WorldMap) > 0) Game.UI.ShowPanel(UIManager.Panels.GameMode);
            else Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        };
        base.OnClick();
    }
}

/// <summary>Shows what a bonus is for, and which level the hero has reached.</summary>
public sealed class ButtonBonus : ButtonOvi
{
    public int tipID, bonusID;

    public override void OnClick()
    {
        var tip = Game.Data.tips.tipData[tipID];
        int level = Game.BonusM.GetBonusStatus((E.PlayerBonuses)bonusID);
        string title = level > 1 ? $"{tip.title} {ZelkUtils.ConvertIntToRomanNumeral(level)}" : tip.title;
        Game.PopupM.Open<PopupInfo>(E.PopupList.Info)?.SetValues(title, tip.desc, tip.iconName);
    }
}

/// <summary>Covers a shop button until the hero has reached the level for the shop.</summary>
public sealed class ButtonShopLocked : ButtonOvi
{
    /// <summary>Index in <see cref="GameDetails.shopUnlockLevels"/>.</summary>
    public int unlockIndex;

    public string shopName = "Shop";

    public override void OnClick()
    {
        int requiredLevel = GameDetails.shopUnlockLevels[unlockIndex];
        Game.PopupM.ShowNotice("LOCKED", $"The {shopName} shop unlocks at level {requiredLevel}");
    }
}
