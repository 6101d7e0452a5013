namespace Tormalyn.Content;

/// A key with a caption, which is its child "label":
///
///     new Button&lt;ButtonShowPopup>("buttonShop", "SHOP", at: (0, -400), set: b => b.popup = E.PopupList.ItemShop)
///
/// Its looks: buttonMainGame (green), buttonMainGame_purple, buttonMainGame_orange, button_game_blue, buttonRed and buttonFancy (gold).
class Button<T> : Image where T : ButtonOvi, new()
{
    public Button(string name, string caption, (float X, float Y) at = default, (int Width, int Height)? size = null,
        string look = "buttonMainGame",
        string? icon = null, int letters = 58, string label = "label", bool active = true, Action<T>? set = null)
            : base(name, look, at, size ?? (500, 150), active: active)
    {
        var (width, height) = size ?? (500, 150);
        Add(With<TouchArea>());
        Add(With(set));
        // The caption stands on the face of the key, which is a little above its middle.
        const int lift = 8, margin = 36;
        int iconSize = height * 3 / 5, left = icon is null ? 0 : iconSize + 16;
        if (icon is not null) Add(new Icon("spriteIcon", icon, at: (margin + iconSize / 2f - width / 2f, lift), size: iconSize));
        if (caption != "" || label != "label")
            Add(new Title(label, caption, at: (left / 2f, lift), size: letters, box: (width - 2 * margin - left, height - 2 * margin)));
    }
}

/// A key that says what it does and what that costs. Its child "spriteFlash" makes it glow, for as long as that is switched on.
class CostButton<T> : Image where T : ButtonOvi, new()
{
    public CostButton(string name, string icon, (float X, float Y) at = default, (int Width, int Height)? size = null,
        string caption = "", string look = "buttonMainGame",
        string iconName = "spriteIcon", string label = "labelCost", bool active = true, Action<T>? set = null)
            : base(name, look, at, size ?? (400, 130), active: active)
    {
        var (width, height) = size ?? (400, 130);
        const int lift = 8, margin = 34;
        int letters = height * 2 / 5, sign = height * 3 / 5, words = caption == "" ? 0 : (width - 2 * margin) * 2 / 5;
        float left = margin + words - width / 2f;
        Add(With<TouchArea>());
        Add(With(set));
        Add(new Image("spriteFlash", look + "_over", size: (width, height), active: false)
        {
            With<AlphaTween>(t => (t.From, t.To, t.Duration, t.Style) = (0, 1, 0.6f, Style.PingPong)),
        });
        if (caption != "")
            Add(new Title("label", caption, at: (margin - width / 2f, lift), size: letters,
                box: (words - 14, letters * 3 / 2), pivot: Pivot.Left));
        Add(new Icon(iconName, icon, at: (left + sign / 2f, lift), size: sign));
        Add(new Title(label, "", at: ((left + sign + width / 2f - margin) / 2, lift), size: letters + 4,
            box: (width / 2 - margin - sign - (int)left, letters * 3 / 2)));
    }
}

/// A round key with a sign: an icon, or else letters.
class RoundButton<T> : Image where T : ButtonOvi, new()
{
    public RoundButton(string name, string sign, (float X, float Y) at = default, int size = 130,
        string look = "buttonMainGame_orange_round", bool active = true, Action<T>? set = null) :
        base(name, look, at, (size, size * 148 / 136), active: active)
    {
        Add(With<TouchArea>());
        Add(With(set));
        float lift = size * 0.06f;
        if (sign.Length > 2) Add(new Icon("spriteIcon", sign, at: (0, lift), size: size * 3 / 5));
        else Add(new Title("label", sign, at: (0, lift), size: size * 3 / 5));
    }
}

/// The way back from a panel, at the left end of its header. Every header lies at the same height, so it is always in the same place.
class BackButton<T> : RoundButton<T> where T : ButtonOvi, new()
{
    public BackButton(string name, bool active = true, Action<T>? set = null)
        : base(name, "<", at: (-684, 0), size: 116, active: active, set: set) { }
}

class BackButton : BackButton<ButtonBack>
{
    public const int HeaderHeight = 942;

    public BackButton(UIManager.Panels panel) : base("buttonBack", set: b => b.panel = panel) { }
}

/// The red cross in the corner of a popup. The back key presses it too.
class CloseButton : RoundButton<ButtonClosePopup>
{
    public CloseButton((float X, float Y) at, string name = "buttonClose", bool active = true) :
        base(name, "×", at, look: "buttonRed_round", active: active, set: b => b.hasAutoBackout = true) { }
}
