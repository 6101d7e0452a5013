namespace Tormalyn;

/// <summary>Selects a tab of the gear shop.</summary>
public sealed class ButtonSelectTab : ButtonOvi
{
    public PopupShopGear popup;
    public int tabIndex;
    public bool isEpicShopTab, isSelected;

    /// <summary>
    /// Covers the icon of the tab until the hero owns the Epic Key. The tab can be opened nevertheless.
    /// </summary>
    public Picture? spriteLock;

    public Picture spriteButton, spriteIcon, spriteHighlight;
    public string origSpriteName, origSpriteHighlightName;

    protected override void OnCreate()
    {
        base.OnCreate();
        spriteButton = Get<Picture>()!;
        spriteIcon = Get<Picture>("spriteTabIcon");
        spriteHighlight = Get<Picture>("spriteHighlight");
        origSpriteName = spriteIcon.SpriteName;
        origSpriteHighlightName = spriteHighlight.SpriteName;
    }

    public void SetState(bool isOn)
    {
        spriteIcon.SpriteName = isOn ? origSpriteName + "_active" : origSpriteName;
        bool isHighlighted = isOn && origSpriteHighlightName != "";
        spriteHighlight.SpriteName = isHighlighted ? origSpriteHighlightName + "_active" : origSpriteHighlightName;
        SetButtonSprite(isOn ? "frame_tabWhite_active" : "frame_tabWhite");
        isSelected = isOn;
        spriteLock?.Object.SetActive(!AchievementComplete());
    }

    /// <summary>True if the hero owns the Epic Key.</summary>
    public bool AchievementComplete() => Game.KeyItemM.GetKeyItemStatus(KeyItemId.EpicKey) > 0;

    public override void OnClick()
    {
        if (isSelected) return;

        base.OnClick();
        if (isEpicShopTab && Game.CurPlayer.tipsSeen[TipId.EpicShop] == 0)
        {
            Game.CheckTip(TipId.EpicShop);
            var achievement = Game.Data.achievements.achievementData[AchievementId.ItsEpicTime];
            Game.AchievementM.UpdateProgress(AchievementGoal.VisitEpicShop, 1, row: achievement);
        }

        popup.StartRoutine(popup.SwitchTabs(tabIndex));
    }
}

/// <summary>A gear slot on the hero screen. Opens the gear shop with the tab for this slot.</summary>
public sealed class ButtonGearShop : ButtonOvi
{
    /// <summary>Index of the tab in the gear shop.</summary>
    public int index;

    /// <summary>Index of the gear slot, or -1.</summary>
    public int gearClickIndex = -1;

    /// <summary>The object of the gear shop that this button has opened.</summary>
    public SceneObject? pop;

    /// <summary>The main component of <see cref="pop"/>.</summary>
    public PopupShopGear? popup;

    protected override void OnCreate()
    {
        base.OnCreate();
        popParentOnClick = true;
    }

    public override void OnClick()
    {
        base.OnClick();
        pop = Game.PopupM.SetActivePopup(E.PopupList.GearShop);
        popup = pop?.Get<PopupShopGear>();
        if (popup is not null) popup.StartRoutine(OpenTab(popup));
    }

    IEnumerator<Wait> OpenTab(PopupShopGear shop)
    {
        yield return Wait.FrameEnd;
        shop.gearClickedIndex = gearClickIndex;
        yield return Wait.For(shop.SwitchTabs(index));
    }
}

/// <summary>
/// Closes a shop in which the hero's attributes may have changed, and saves the game. The back key triggers this button
/// too.
/// </summary>
public sealed class ButtonShopGearClose : ButtonOvi
{
    public OviPopup? popup;

    protected override void OnCreate()
    {
        base.OnCreate();
        popup = Object.GetAbove<OviPopup>();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (popup.Exists() && Game.CanBackOutPopup(popup.Object)) OnClick();
    }

    public override void OnClick()
    {
        BulgeCallback = Close;
        base.OnClick();
    }

    void Close()
    {
        Game.PlayerM.CacheStaticAttribs();
        SaveDataManager.SavePlayerData();
        this.ClosePopup();
        if (Game.UI.curPanel == UIManager.Panels.Player) Game.UI.panelPlayer.Init();
    }
}
