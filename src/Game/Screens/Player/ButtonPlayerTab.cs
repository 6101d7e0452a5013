namespace Tormalyn;

/// <summary>Selects a tab of the hero screen.</summary>
public sealed class ButtonPlayerTab : ButtonOvi
{
    public int tabIndex;

    /// <summary>The id of the key item that unlocks the tab, or -1.</summary>
    public int requireKeyItem = -1;

    /// <summary>The name of the feature that the key item unlocks.</summary>
    public string desc = "";

    public PanelPlayer panelPlayer;
    public Picture spriteButton, spriteIcon, spriteLock, spriteHighlight;
    public string origSpriteName, origSpriteHighlightName;

    protected override void OnCreate()
    {
        base.OnCreate();
        FindSprites();
    }

    /// <summary>
    /// Finds the sprites. Also called by <see cref="SetState"/>, because the panel may update its tabs before they were
    /// ever active.
    /// </summary>
    void FindSprites()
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
        FindSprites();
        string state = isOn ? "_active" : "";
        SetButtonSprite("frame_tab" + state);
        spriteIcon.SpriteName = origSpriteName + state;
        spriteHighlight.SpriteName = origSpriteHighlightName == "" ? "" : origSpriteHighlightName + state;

        spriteIcon.Width = isOn ? 112 : 96;
        spriteIcon.Height = isOn ? 104 : 88;
        spriteButton.Depth = isOn ? 2 : 3;
        spriteIcon.Depth = isOn ? 3 : 4;
        spriteHighlight.Depth = isOn ? 4 : 6;
        spriteLock.Object.SetActive(false);
    }

    public override void OnClick()
    {
        if (panelPlayer.curTabIndex == tabIndex) return;

        base.OnClick();
        panelPlayer.SetActiveTab(tabIndex);
    }
}
