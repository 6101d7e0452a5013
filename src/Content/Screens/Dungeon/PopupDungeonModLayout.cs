namespace Tormalyn.Content;

/// <summary>The popup with the rules of the dungeon. Rules that apply to the current floor are highlighted.</summary>
static class PopupDungeonModLayout
{
    public static Node Popup => new Popup("popupDungeonMod")
    {
        With<PopupDungeonMod>(),
        new Window("container", size: (1120, 1060), title: "RULES", ribbon: "ribbon_purple")
        {
            new BodyText("labelHint", "Rules in yellow apply on this floor.", at: (0, 370), size: 50, box: (960, 70)),
            new Image("plate", "panel_dark", at: (0, 50), size: (980, 480)),
            RuleList.Create("labelDesc", at: (0, 50), columns: 1),
            new Button<ButtonClosePopup>("buttonOkay", "OKAY", at: (0, -380), size: (500, 150),
                setUp: b => b.hasAutoBackout = true),
        },
    };
}
