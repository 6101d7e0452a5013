namespace Tormalyn.Content;

/// <summary>The tile of a skill or spell, with a bar for its level.</summary>
class LearnableTile : Image
{
    public const int Size = 236, CellSize = 250;

    // The depths are explicit, because the tiles of skills and spells add parts that are drawn between the parts of
    // this class.
    const int selectionDepth = 1, contentDepth = 2;
    public const int BadgeDepth = 5;

    public LearnableTile(string name, string iconName) : base(name, "frame_gear", size: (Size, Size))
    {
        Add(LockOverlay("spriteLock", "frame_gear_locked", "icon_lock"));
        Add(new Image("spriteSelected", "frame_gear_chosen", size: (Size, Size), depth: selectionDepth, active: false));
        Add(new Icon(iconName, "", at: (0, 20), size: 140, depth: contentDepth));
        Add(new Box("containerLevel", at: (0, -76))
        {
            new Image("spriteFillBG", "bar_frame", size: (184, 46), depth: contentDepth)
            {
                new Image("spriteFill", "bar_fill_experience", size: (164, 26), depth: contentDepth + 1),
                new Image("spriteDivider", "white", size: (4, 20), color: UiColors.DarkPurple,
                    depth: contentDepth + 2, alpha: 0.4f),
            },
        });
        Add(new Image("spriteFlash", "white", size: (Size - 44, Size - 44), depth: BadgeDepth + 1, alpha: 0));
    }

    public static Node LockOverlay(string name, string frame, string lockIcon) =>
        new Image(name, frame, size: (Size, Size))
        {
            new Icon("sign", lockIcon, at: (66, 62), size: 84, depth: BadgeDepth),
        };

    /// <summary>An invisible button that covers the whole tile.</summary>
    public static Node SelectButton<T>() where T : ButtonOvi, new() =>
        new Box("buttonSelect", size: (Size, Size))
        {
            With<TouchArea>(),
            With<T>(b => b.popParentOnClick = true),
        };
}
