namespace Tormalyn.Content;

/// <summary>The popup of a stage, with buttons for normal and master mode.</summary>
static class PopupNodeBattleLayout
{
    public static Node Popup => new Popup("popupNodeBattle")
    {
        With<PopupNodeBattle>(),
        new Window("containerBG", size: (1280, MapPopup.Height), at: (0, MapPopup.CenterY))
        {
            new Image("spriteHeader", "popUpHeader_level", at: (0, 560), size: (960, 210), setUp: p => p.KeepsAspectRatio = true),
            new Title("labelTitle", "", at: (0, 575), size: 110, box: (700, 140), color: UiColors.Gold),
            new Icon("spriteArea", "areaSprite_0", at: (-400, 265), size: 340),
            new BodyText("labelArea", "", at: (-200, 360), size: 76, box: (780, 96), pivot: Pivot.Left),
            new BodyText("labelDesc", "", at: (-200, 205), size: 50, box: (780, 200), color: UiColors.Brown,
                pivot: Pivot.Left),
            new Row("containerMastery", at: (0, -20), size: (1130, 176))
            {
                new Title("label", "Mastery:", at: (-510, 0), size: 60, box: (350, 80), pivot: Pivot.Left),
                new Image("spriteEmpty", "popUp_difficultySkull5", at: (190, 0), size: (620, 128),
                    setUp: p => p.Look = Look.Highlight(Color.FromRgb(0xD9C19A), 0.9f)),
                new Image("spriteFill", "popUp_difficultySkull5", at: (190, 0), size: (620, 128)),
            },
            ModeButton("buttonNormal", "FIGHT", "Win the stage", at: (-285, -325), "buttonMainGame",
                "nodeBattle_0", statusIcon: "dailyLogin_checkmark"),
            ModeButton("buttonMaster", "MASTER", "Harder each time", at: (285, -325), "buttonMainGame_purple",
                "nodeBattle_6", statusIcon: "icon_lock", isMaster: true),
        },
        MapPopup.CloseButton(at: (600, MapPopup.CenterY + 545)),
    };

    /// <summary>The button that starts the stage in one of its two modes.</summary>
    /// <param name="statusIcon">
    /// A check mark for a stage that has been won, or a lock for master mode as long as it is locked.
    /// </param>
    static Node ModeButton(string name, string caption, string description, (float X, float Y) at, string sprite,
        string icon, string statusIcon, bool isMaster = false) =>
        new Button<ButtonPopupNodeBattle>(name, caption, at, size: (540, 370), sprite: sprite, fontSize: 76,
            setUp: b => b.isMaster = isMaster)
        {
            new Box("spriteFrame")
            {
                new Icon("spriteIcon", icon, at: (0, 95), size: 140),
                new Icon("spriteLocked", statusIcon, at: (170, 100), size: 96)
                {
                    Each(isMaster ? [TouchBlocker] : []),
                },
            },
            new BodyText("labelMeaning", description, at: (0, -108), size: 42, box: (450, 54), color: UiColors.Cream),
            Do(button => button.GetChild("label").Transform.LocalPosition = new Vector3(0, -35, 0)),
        };

    /// <summary>Makes the lock cover the whole button, so that the button can't be tapped while it is locked.</summary>
    static Node TouchBlocker => With<TouchArea>(t =>
    {
        t.Size = new(540, 370);
        t.Offset = new(-170, -100);
    });
}
