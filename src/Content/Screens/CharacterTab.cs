/*
 * Builds the character screen as one tree of nodes under a window of the size the caller passes
 * in. Tab lays out gear slots, portrait, experience bar, stats and play button, and calls the
 * small helpers for the parts that repeat. CmpCharacter sits on the root, while the level,
 * experience and stat labels start with empty text and show nothing until they are filled at run
 * time.
 */
namespace Tormalyn.Content;

/// The hero before the last land he has seen, with all that he wears and is worth.
static class CharacterTab
{
    /// <summary>
    /// The portrait's frame is 50 larger than the picture, 670 against 620, which leaves a border
    /// of 25 on each side.
    /// </summary>
    const int pictureSize = 620, letters = 56;

    /// Weapon, armour and the two accessories.
    static readonly (int Place, string Empty, int X, int Y)[] gear =
    [
        (0, "icon_smallSword", -530, 560), (2, "icon_smallArmor", -530, 270),
        (3, "icon_smallAccessory", 530, 560), (4, "icon_smallAccessory", 530, 270),
    ];

    public static Node Tab(int width, int height) => new Window("cmpPlayer", (width, height))
    {
        With<CmpCharacter>(),
        new Box("containerGear") { Each(gear.Select(Gear)) },
        new Box("containerPlayerIcon", at: (0, 415))
        {
            new Image("spriteAreaFrame", "frame_pet", size: (pictureSize + 50, pictureSize + 50)),
            new Image("spriteAreaBG", "charScreen_area0", size: (pictureSize, pictureSize)),
            Figure.Hero("spritePlayer", at: (0, -210), size: 2.3f),
            new Icon("spriteLoop", "loop1", at: (240, 240), size: 110),
            new Icon("spriteIcon", "icon_shield", at: (-310, -310), size: 190),
            new Title("labelLevel", "", at: (-310, -300), size: 74, box: (120, 90)),
        },
        new Box("containerXP", at: (40, 30))
        {
            new Image("spriteBarFrame", "frame_xp", size: (640, 84)),
            new Image("spriteBarFill", "bar_fill_experience", size: (612, 56)),
            new Title("labelXP", "", size: 46, box: (560, 60)),
        },
        new Box("containerStats", at: (0, -310))
        {
            Worth("pickupHeart", "Health", at: (-330, 225)),
            Worth("pickupMana", "Mana", at: (330, 225)),
            Captions("Damage\nDefence\nSpeed\nMagic\nLuck", at: (-330, -65)),
            Captions("Delay\nRange\nCritical\nDodge\nResistance", at: (330, -65)),
            Value("labelHP", at: (-50, 225)),
            Value("labelMP", at: (610, 225)),
            Value("labelStatValues", at: (-50, -65)),
            Value("labelStatValuesTwo", at: (610, -65)),
        },
        new Button<ButtonCharacterPlay>("buttonPlay", "PLAY", at: (0, -720), size: (680, 190), letters: 100),
    };

    /// <summary>
    /// The node's name counts table rows, but gearIndex takes Place, and Place skips 1: the second
    /// row becomes cmpGear1 with gearIndex 2. Reordering the table therefore changes names without
    /// changing which gear a slot shows.
    /// </summary>
    static Node Gear((int Place, string Empty, int X, int Y) slot, int i) => new Image("cmpGear" + i, "frame_gear", at: (slot.X, slot.Y), size: (250, 250))
    {
        With<CmpGearIcon>(g => g.gearIndex = slot.Place),
        new Icon("spriteBG", slot.Empty, size: 150, alpha: 0.2f),
        new Icon("spriteIcon", "", size: 190),
    };

    static Node Worth(string icon, string name, (float X, float Y) at) => new Row("row" + name, at, size: (640, 120))
    {
        new Icon("spriteIcon", icon, at: (-255, 0), size: 80),
        new Line("labelName", name, at: (-195, 0), size: letters, pivot: Pivot.Left),
    };

    /// <summary>
    /// All names share one label, split by line breaks, so a value column lines up only if its text
    /// has the same five lines in the same order, at the same letter size and height.
    /// </summary>
    static Node Captions(string names, (float X, float Y) at) => new Row("rowStats", at, size: (640, 430))
    {
        new Line("labelNames", names, at: (-280, 0), size: letters, pivot: Pivot.Left),
    };

    static Node Value(string name, (float X, float Y) at) => new Title(name, "", at, size: letters, color: Shades.Gold, pivot: Pivot.Right);
}
