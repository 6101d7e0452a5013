/*
 * Builds the node tree for choosing a game mode: a backdrop, six cards, a shield and a header,
 * with the PanelGameMode component on the root. Daily Dungeon and Story Mode stand behind
 * ClickShield2 in rows 1 and 2, and Classic and Hero Mode take the same rows in front of it. A
 * card's constructor adds the common parts, and the entries in braces after it are then added to
 * the same card. Reading Panel builds a new tree, so nothing is shared between two reads.
 */
namespace Tormalyn.Content;

/// <summary>The panel with a card for each game mode.</summary>
static class PanelGameModeLayout
{
    /// <summary>
    /// Row r is centred at 610 - r * 425, so rows 0 to 3 lie at 610, 185, -240 and -665. The
    /// spacing exceeds the card height by 25, which is the gap between rows. The lowest card ends
    /// at -865, still inside the backdrop's edge at -1050; a fifth row would be centred at -1090
    /// and fall outside.
    /// </summary>
    const int cardWidth = 1400, cardHeight = 400, cardSpacing = 425, firstCardY = 610;

    /// <summary>
    /// ClickShield2 has a touch area as large as the backdrop, so whatever must stay usable while
    /// it is active needs InFrontOfShield. In Story Mode the number ends at x -130 and "% explored"
    /// begins at -128, so the two read as one text however many digits there are.
    /// </summary>
    public static Node Panel => new FullScreenPanel("panelGameMode")
    {
        With<PanelGameMode>(),
        new Image("spriteBG", "white", size: (1600, 2100), color: UiColors.Backdrop) { With<TouchArea>() },
        new Card("containerEndless", 0, "areaSprite_0", "ENDLESS", "Run as far as your feet will carry you"),
        new Card("containerDailyDungeon", 1, "dungeonMap_0", "DAILY DUNGEON", "", "icon_levelFlag", opensDungeon: true),
        new Card("containerAdventure", 2, "areaSprite_4", "STORY MODE", "Travel the world and beat its bosses")
        {
            new Icon("spriteRecord", "nodeCamp", at: (-275, -110), size: 70),
            new BodyText("labelProgress", "", at: (-130, -110), size: 54, box: (104, 66), pivot: Pivot.Right),
            new BodyText("labelShare", "% explored", at: (-128, -110), size: 54, pivot: Pivot.Left),
        },
        new Card("containerMiniGames", 3, "targetBasic", "MINI-GAMES", "Find them in Story Mode and win big prizes"),
        new Image("ClickShield2", "white", size: (1600, 2100), color: UiColors.Backdrop, active: false)
        {
            With<TouchArea>(),
        },
        new Card("containerClassic", 1, "loop1", "CLASSIC", "All lands, one after the other, again and again",
            "icon_levelFlag")
        {
            InFrontOfShield,
        },
        new Card("containerHeroMode", 2, "tipIcon_heroMode", "HERO MODE", "Harder enemies, but bosses drop Dozu Voded",
            "icon_levelFlag")
        {
            InFrontOfShield,
            new Box("containerLocked", active: false)
            {
                new Image("plate", "panel_dark", size: (cardWidth - 30, cardHeight - 30)),
                new Icon("spriteLock", "icon_lock", at: (-490, 0), size: 200),
                new Title("labelLocked", "HERO MODE", at: (-330, 60), size: 76, pivot: Pivot.Left),
                new BodyText("labelHow", "Beat the Lich for the Epic Key", at: (-330, -40), size: 46,
                    box: (940, 60), color: UiColors.Cream, pivot: Pivot.Left),
            },
        },
        new Box("cmpHeader", at: (0, BackButton.HeaderY))
        {
            InFrontOfShield,
            new Image("spriteRibbon", "ribbon", size: (1000, 136)),
            new Title("labelTitle", "CHOOSE A MODE", at: (0, 7), size: 76, box: (700, 110), color: UiColors.Gold),
            new BackButton(UIManager.Panels.Player),
            new BackButton<ButtonOvi>("buttonBack2", active: false),
        },
    };

    /// <summary>Puts a card or the header in front of "ClickShield2", which covers the other cards.</summary>
    static Node InFrontOfShield => With<Layer>(l => l.Depth = LayerDepths.Panel + 1);

    /// <summary>
    /// Parts are placed from the card's centre: the icon at x -490, the texts from -310, the button
    /// at 470. Positions in a caller's braces count from the same centre.
    /// </summary>
    sealed class Card : Box
    {
        /// <param name="row">The card's row from the top. Cards that are never shown together can share a row.</param>
        /// <param name="recordIcon">The icon beside the best result, or null if the card doesn't show one.</param>
        public Card(string name, int row, string icon, string title, string description, string? recordIcon = null,
            bool opensDungeon = false)
            : base(name, at: (0, firstCardY - row * cardSpacing), size: (cardWidth, cardHeight))
        {
            Add(new Image("spriteBG", "popUp_frame", size: (cardWidth, cardHeight)));
            Add(new Image("frameIcon", "frame_gear", at: (-490, 0), size: (290, 290)));
            Add(new Icon("spriteIcon", icon, at: (-490, 0), size: 226));
            Add(new BodyText("labelName", title, at: (-310, 95), size: 76, box: (590, 90), pivot: Pivot.Left));
            Add(new BodyText("labelDesc", description, at: (-310, -5), size: 42, box: (560, 120), color: UiColors.Brown,
                pivot: Pivot.Left));
            // The icon is a child of the result label, so it moves with it. It lands at -225 - 50
            // = -275, the x that Story Mode gives its own record icon.
            if (recordIcon is not null)
            {
                Add(new BodyText("labelBest", "", at: (-225, -110), size: 54, pivot: Pivot.Left)
                {
                    new Icon("spriteRecord", recordIcon, at: (-50, 0), size: 70),
                });
            }
            // GoButton returns Node for either button type, which lets one expression choose
            // between them.
            Add(opensDungeon ? GoButton<ButtonDungeon>() : GoButton<ButtonOvi>());
        }

        /// <summary>
        /// The node is called "buttonGo" for both types, so a lookup by name needn't know which
        /// kind a card has.
        /// </summary>
        static Node GoButton<T>() where T : ButtonOvi, new() =>
            new Button<T>("buttonGo", "GO", at: (470, -10), size: (330, 190), fontSize: 90);
    }
}
