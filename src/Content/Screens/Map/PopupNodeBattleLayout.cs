namespace Tormalyn.Content;

/// <summary>A stage, how far it is mastered, and the two ways to fight it.</summary>
static class PopupNodeBattleLayout
{
    public static Node Popup => new Popup("popupNodeBattle")
    {
        With<PopupNodeBattle>(),
        new Window("containerBG", size: (1280, MapPopup.Height), at: (0, MapPopup.CenterY))
        {
            new Image("spriteHeader", "popUpHeader_level", at: (0, 560), size: (960, 210), set: p => p.KeepsAspectRatio = true),
            new Title("labelTitle", "", at: (0, 575), size: 110, box: (700, 140), color: UiColors.Gold),
            new Icon("spriteArea", "areaSprite_0", at: (-400, 265), size: 340),
            new BodyText("labelArea", "", at: (-200, 360), size: 76, box: (780, 96), pivot: Pivot.Left),
            new BodyText("labelDesc", "", at: (-200, 205), size: 50, box: (780, 200), color: UiColors.Brown, pivot: Pivot.Left),
            new Row("containerMastery", at: (0, -20), size: (1130, 176))
            {
                new Title("label", "Mastery:", at: (-510, 0), size: 60, box: (350, 80), pivot: Pivot.Left),
                new Image("spriteEmpty", "popUp_difficultySkull5", at: (190, 0), size: (620, 128),
                    set: p => p.Look = Look.Highlight(Color.FromRgb(0xD9C19A), 0.9f)),
                new Image("spriteFill", "popUp_difficultySkull5", at: (190, 0), size: (620, 128)),
            },
            Way("buttonNormal", "FIGHT", "Win the stage", at: (-285, -325), "buttonMainGame", "nodeBattle_0", mark: "dailyLogin_checkmark"),
            Way("buttonMaster", "MASTER", "Harder each time", at: (285, -325), "buttonMainGame_purple",
                "nodeBattle_6", mark: "icon_lock", isMaster: true),
        },
        MapPopup.CloseButton(at: (600, MapPopup.CenterY + 545)),
    };

    /// <summary>The mark says that it has been won, or that it has to wait; what waits takes no tap.</summary>
    static Node Way(string name, string caption, string meaning, (float X, float Y) at, string look,
        string icon, string mark, bool isMaster = false) =>
        new Button<ButtonPopupNodeBattle>(name, caption, at, size: (540, 370), sprite: look, fontSize: 76, set: b => b.isMaster = isMaster)
        {
            new Box("spriteFrame")
            {
                new Icon("spriteIcon", icon, at: (0, 95), size: 140),
                new Icon("spriteLocked", mark, at: (170, 100), size: 96)
                {
                    Each(isMaster ? [With<TouchArea>(t => (t.Size, t.Offset) = (new(540, 370), new(-170, -100)))] : []),
                },
            },
            new BodyText("labelMeaning", meaning, at: (0, -108), size: 42, box: (450, 54), color: UiColors.Cream),
            Do(key => key.GetChild("label").Transform.LocalPosition = new Vector3(0, -35, 0)),
        };
}
