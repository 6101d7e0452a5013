namespace Tormalyn.Content;

/// Where the hero learns, and where he looks up what he has done and whom he has met.
static class Books
{
    /// All of them fill the screen.
    public const int Width = 1440, Height = 1860, Top = 900, Left = -648, Inner = 1296;

    public static void Register()
    {
        Resources.Add("UI/Popups/popupSkills", () => SkillBook.Popup);
        Resources.Add("UI/Cmps/cmpSkillIcon", () => SkillBook.Tile);
        Resources.Add("UI/Popups/popupSpells", () => SpellBook.Popup);
        Resources.Add("UI/Cmps/cmpShopSpellIcon", () => SpellBook.Tile);
        Resources.Add("UI/Popups/popupAchievements", () => DeedBook.Achievements);
        Resources.Add("UI/Cmps/cmpAchievement", () => DeedBook.Achievement);
        Resources.Add("UI/Popups/popupStats", () => DeedBook.Stats);
        Resources.Add("UI/Popups/popupBeastiary", () => BeastBook.Popup);
    }

    public static Node Board(string title, string ribbon = "ribbon") => new Window("containerBG", (Width, Height), title, at: (0, Top - Height / 2), ribbon: ribbon);

    public static Node Close => new CloseButton(at: (650, 905));
}

/// What can be learned, in a frame, with a bar that shows how well it is known.
class BookTile : Image
{
    public const int Size = 236, Pitch = 250;

    /// Depths, as its kinds add parts of their own in between.
    const int chosen = 1, content = 2;
    public const int Signs = 5;

    public BookTile(string name, string icon) : base(name, "frame_gear", size: (Size, Size))
    {
        Add(Lock("spriteLock", "frame_gear_locked", "icon_lock"));
        Add(new Image("spriteSelected", "frame_gear_chosen", size: (Size, Size), depth: chosen, active: false));
        Add(new Icon(icon, "", at: (0, 20), size: 140, depth: content));
        Add(new Box("containerLevel", at: (0, -76))
        {
            new Image("spriteFillBG", "bar_frame", size: (184, 46), depth: content)
            {
                new Image("spriteFill", "bar_fill_experience", size: (164, 26), depth: content + 1),
                new Image("spriteDivider", "white", size: (4, 20), color: Shades.Night, depth: content + 2, alpha: 0.4f),
            },
        });
        Add(new Image("spriteFlash", "white", size: (Size - 44, Size - 44), depth: Signs + 1, alpha: 0));
    }

    public static Node Lock(string name, string frame, string sign) => new Image(name, frame, size: (Size, Size))
    {
        new Icon("sign", sign, at: (66, 62), size: 84, depth: Signs),
    };

    /// Takes the taps for the whole tile.
    public static Node Select<T>() where T : ButtonOvi, new() => new Box("buttonSelect", size: (Size, Size)) { With<TouchArea>(), With<T>(b => b.popParentOnClick = true) };
}

/// A dark board for the one that is chosen: its picture, its name and what it does.
class BookCard : Box
{
    public const int Text = -290, Right = 606;

    public BookCard(string name, int height) : base(name, size: (Books.Inner, height))
    {
        float top = height / 2f;
        Add(new Image("spriteBG", "panel_dark", size: (Books.Inner, height)));
        Add(new Tile("tile", "", at: (-470, top - 190), size: 300));
        Add(new Title("labelName", "", at: (Text, top - 80), size: 70, box: (600, 90), color: Shades.Gold, pivot: Pivot.Left));
        Add(new Title("labelLevel", "", at: (Right, top - 80), size: 48, box: (290, 70), pivot: Pivot.Right));
        Add(new Line("labelDesc", "", at: (Text, top - 130), size: 48, box: (Right - Text, 120), color: Shades.Cream, pivot: Pivot.TopLeft));
        Add(new Line("labelNextTitle", "Next:", at: (Text, top - 278), size: 46, color: Shades.Gold, pivot: Pivot.Left));
        Add(new Line("labelNext", "", at: (Text + 140, top - 278), size: 46, box: (750, 60), color: Shades.Cream, pivot: Pivot.Left));
    }
}
