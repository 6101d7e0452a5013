namespace Tormalyn;

/// <summary>Selects a tab of the hero screen.</summary>
public sealed class ButtonPlayerTab : ButtonOvi
{
    public int tabIndex;

    /// <summary>The id of the key item that unlocks the tab, or -1.</summary>
    public int requireKeyItem = -1;

    public string desc = "";

    public PanelPlayer panelPlayer;
    public Picture spriteButton, spriteIcon, spriteLock, spriteHighlight;
    public string origSpriteName, origSpriteHighlightName;

    protected override void OnCreate()
    {
        base.OnCreate();
        FindParts();
    }

    /// <summary>
    /// Finds the sprites. Also called by <see cref="SetState"/>, because the panel may update its tabs before they were
    /// ever active.
    /// </summary>
    void FindParts()
    {
        if (spriteButton is not null) return;

        spriteButton = Get<Picture>()!;
        spriteIcon = Get<Picture>("spriteIcon");
        spriteLock = Get<Picture>("spriteLock");
        spriteHighlight = Get<Picture>("spriteHighlight");
        origSpriteName = spriteIcon.SpriteName;
        origSpriteHighlightName = spriteHighlight.SpriteName;
    }

    public void SetState(bool isOn)
    {
        FindParts();
        string state = isOn ? "_active" : "";
        SetButtonSprite("frame_tab" + state);
        spriteIcon.SpriteName = origSpriteName + state;
        spriteHighlight.SpriteName = origSpriteHighlightName == "" ? "" : origSpriteHighlightName + state;
        (spriteIcon.Width, spriteIcon.Height) = isOn ? (112, 104) : (96, 88);
        (spriteButton.Depth, spriteIcon.Depth, spriteHighlight.Depth) = isOn ? (2, 3, 4) : (3, 4, 6);
        spriteLock.Object.SetActive(false);
    }

    public override void OnClick()
    {
        if (panelPlayer.curTabIndex == tabIndex) return;

        base.OnClick();
        panelPlayer.SetActiveTab(tabIndex);
    }
}
