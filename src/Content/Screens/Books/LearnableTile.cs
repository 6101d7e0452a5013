namespace Tormalyn.Content;

/// <summary>What can be learned, in a frame, with a bar that shows how well it is known.</summary>
class LearnableTile : Image
{
    public const int Size = 236, CellSize = 250;

    /// <summary>Depths, as its kinds add parts of their own in between.</summary>
    const int chosen = 1, content = 2;
    public const int BadgeDepth = 5;

    public LearnableTile(string name, string icon) : base(name, "frame_gear", size: (Size, Size))
    {
        Add(LockOverlay("spriteLock", "frame_gear_locked", "icon_lock"));
        Add(new Image("spriteSelected", "frame_gear_chosen", size: (Size, Size), depth: chosen, active: false));
        Add(new Icon(icon, "", at: (0, 20), size: 140, depth: content));
        Add(new Box("containerLevel", at: (0, -76))
        {
            new Image("spriteFillBG", "bar_frame", size: (184, 46), depth: content)
            {
                new Image("spriteFill", "bar_fill_experience", size: (164, 26), depth: content + 1),
                new Image("spriteDivider", "white", size: (4, 20), color: UiColors.DarkPurple, depth: content + 2, alpha: 0.4f),
            },
        });
        Add(new Image("spriteFlash", "white", size: (Size - 44, Size - 44), depth: BadgeDepth + 1, alpha: 0));
    }

    public static Node LockOverlay(string name, string frame, string lockIcon) => new Image(name, frame, size: (Size, Size))
    {
        new Icon("sign", lockIcon, at: (66, 62), size: 84, depth: BadgeDepth),
    };

    /// <summary>Takes the taps for the whole tile.</summary>
    public static Node SelectButton<T>() where T : ButtonOvi, new() =>
        new Box("buttonSelect", size: (Size, Size)) { With<TouchArea>(), With<T>(b => b.popParentOnClick = true) };
}
