namespace Tormalyn.Content;

/// <summary>
/// A button that opens a popup, with an icon above its caption. Glows while its child "spriteFlash" is active.
/// </summary>
class PopupButton : Image
{
    /// <summary>Depth for symbols on top of the button, such as a lock.</summary>
    public const int IconDepth = 3;

    public PopupButton(
        string name, string caption, string icon, E.PopupList popup, (int Width, int Height) size, string sprite,
        Node? button = null, (float X, float Y) at = default) : base(name, sprite, at, size)
    {
        var (width, height) = size;
        int fontSize = height / 4;
        Add(With<TouchArea>());
        Add(button ?? With<ButtonShowPopup>(b =>
        {
            b.popup = popup;
            b.buttonClickIndex = 0;
        }));
        Add(new Image("spriteFlash", sprite + "_over", size: size, active: false)
        {
            With<AlphaTween>(t =>
            {
                t.From = 0;
                t.To = 1;
                t.Duration = 0.6f;
                t.RepeatMode = RepeatMode.PingPong;
            }),
        });
        Add(new Icon("spriteIcon", icon, at: (0, height * 0.17f), size: height / 2, depth: 1));
        Add(new Title("label", caption, at: (0, height * -0.24f), size: fontSize, box: (width - 24, fontSize * 3 / 2), depth: 1));
    }

    public static Node Notification(string name, (int Width, int Height) size) =>
        new Icon(name, "notifybig", at: (size.Width / 2 - 24, size.Height / 2 - 24), size: 70, depth: IconDepth, active: false);
}
