namespace Tormalyn;

/// <summary>Opens a tab of the player's panel. The open one stands out.</summary>
public sealed class ButtonPlayerTab : ButtonOvi
{
    public int tabIndex;

    /// <summary>Without this key item the tab stays closed; -1 for none. The words say what it is for.</summary>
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

    /// <summary>The panel may ask for its state before it has ever been seen.</summary>
    void FindParts()
    {
        if (spriteButton is not null) return;
        spriteButton = Get<Picture>()!;
        spriteIcon = Get<Picture>("spriteIcon");
        spriteLock = Get<Picture>("spriteLock");
        spriteHighlight = Get<Picture>("spriteHighlight");
        (origSpriteName, origSpriteHighlightName) = (spriteIcon.SpriteName, spriteHighlight.SpriteName);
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
