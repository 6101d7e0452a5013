namespace Tormalyn.Content;

/// <summary>
/// A button with a caption. Available sprites: buttonMainGame (green), buttonMainGame_purple, buttonMainGame_orange,
/// button_game_blue, buttonRed and buttonFancy (gold).
/// <code>
///     new Button&lt;ButtonOptions&gt;("buttonOptions", "OPTIONS", at: (0, -400), sprite: "button_game_blue")
/// </code>
/// </summary>
class Button<T> : Image where T : ButtonOvi, new()
{
    public Button(string name, string caption, (float X, float Y) at = default, (int Width, int Height)? size = null,
        string sprite = "buttonMainGame", string? icon = null, int fontSize = 58, string label = "label",
        bool active = true, Action<T>? setUp = null)
        : base(name, sprite, at, size ?? (500, 150), active: active)
    {
        // The front of the button is drawn slightly above the center of the sprite.
        const int faceY = 8;
        const int margin = 36;

        var (width, height) = size ?? (500, 150);
        Add(With<TouchArea>());
        Add(With(setUp));

        int spaceForIcon = 0;
        if (icon is not null)
        {
            int iconSize = height * 3 / 5;
            spaceForIcon = iconSize + 16;
            Add(new Icon("spriteIcon", icon, at: (margin + iconSize / 2f - width / 2f, faceY), size: iconSize));
        }

        bool hasLabel = caption != "" || label != "label";
        if (!hasLabel) return;
        (int, int) labelBox = (width - 2 * margin - spaceForIcon, height - 2 * margin);
        Add(new Title(label, caption, at: (spaceForIcon / 2f, faceY), size: fontSize, box: labelBox));
    }
}

/// <summary>
/// A button with an icon, a price and an optional caption. Glows while its child "spriteFlash" is active.
/// </summary>
class CostButton<T> : Image where T : ButtonOvi, new()
{
    public CostButton(string name, string icon, (float X, float Y) at = default, (int Width, int Height)? size = null,
        string caption = "", string sprite = "buttonMainGame", string iconName = "spriteIcon",
        string label = "labelCost", bool active = true, Action<T>? setUp = null)
        : base(name, sprite, at, size ?? (400, 130), active: active)
    {
        // The front of the button is drawn slightly above the center of the sprite.
        const int faceY = 8;
        const int margin = 34;

        var (width, height) = size ?? (400, 130);
        int fontSize = height * 2 / 5;
        int iconSize = height * 3 / 5;
        int captionWidth = caption == "" ? 0 : (width - 2 * margin) * 2 / 5;
        float iconLeft = margin + captionWidth - width / 2f;

        Add(With<TouchArea>());
        Add(With(setUp));
        Add(new Image("spriteFlash", sprite + "_over", size: (width, height), active: false)
        {
            With<AlphaTween>(t =>
            {
                t.From = 0;
                t.To = 1;
                t.Duration = 0.6f;
                t.RepeatMode = RepeatMode.PingPong;
            }),
        });
        if (caption != "")
        {
            Add(new Title("label", caption, at: (margin - width / 2f, faceY), size: fontSize,
                box: (captionWidth - 14, fontSize * 3 / 2), pivot: Pivot.Left));
        }
        Add(new Icon(iconName, icon, at: (iconLeft + iconSize / 2f, faceY), size: iconSize));

        // The price fills the space between the icon and the right margin.
        float priceX = (iconLeft + iconSize + width / 2f - margin) / 2;
        int priceWidth = width / 2 - margin - iconSize - (int)iconLeft;
        Add(new Title(label, "", at: (priceX, faceY), size: fontSize + 4, box: (priceWidth, fontSize * 3 / 2)));
    }
}

/// <summary>A round button with an icon, or with a text of one or two characters.</summary>
class RoundButton<T> : Image where T : ButtonOvi, new()
{
    public RoundButton(string name, string iconOrLetters, (float X, float Y) at = default, int size = 130,
        string sprite = "buttonMainGame_orange_round", bool active = true, Action<T>? setUp = null)
        : base(name, sprite, at, (size, size * 148 / 136), active: active)
    {
        Add(With<TouchArea>());
        Add(With(setUp));

        float faceY = size * 0.06f;
        bool isIcon = iconOrLetters.Length > 2;
        if (isIcon) Add(new Icon("spriteIcon", iconOrLetters, at: (0, faceY), size: size * 3 / 5));
        else Add(new Title("label", iconOrLetters, at: (0, faceY), size: size * 3 / 5));
    }
}

/// <summary>The back button at the left end of a panel's header.</summary>
class BackButton<T>(string name, bool active = true, Action<T>? setUp = null)
    : RoundButton<T>(name, "<", at: (-684, 0), size: 116, active: active, setUp: setUp) where T : ButtonOvi, new();

/// <summary>A back button that opens another panel.</summary>
class BackButton(UIManager.Panels panel) : BackButton<ButtonBack>("buttonBack", setUp: b => b.panel = panel)
{
    /// <summary>
    /// The Y position of the header in all panels, so that the back button is always in the same place.
    /// </summary>
    public const int HeaderY = 942;
}

/// <summary>The red close button in the corner of a popup. The Escape key triggers it too.</summary>
class CloseButton((float X, float Y) at, string name = "buttonClose", bool active = true)
    : RoundButton<ButtonClosePopup>(
        name, "×", at, sprite: "buttonRed_round", active: active, setUp: b => b.hasAutoBackout = true);
