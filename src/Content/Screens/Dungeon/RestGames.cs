/*
 * Builds the two popups of the rest place, the shop and the fountain. Shop puts together Money,
 * Item, Refill and Pay, while Fountain repeats Chest for each of GameDetails.chestSlots. Both put
 * their component on the root and start with blank texts and hidden parts, such as locks, prizes
 * and prices, for run-time code to fill and show. The trees are made anew at each read, and the
 * methods share nothing but the constants.
 */
namespace Tormalyn.Content;

/// What there is at the rest place of the daily dungeon: a stand, and a lady in a fountain with three presents.
static class RestGames
{
    /// <summary>
    /// Changing items also moves the epic frame, which goes to the last place, and changing refills
    /// moves the row whose icon is called spriteItem. The row of goods starts at a fixed -480, so
    /// it is centred only for four.
    /// </summary>
    const int items = 4, refills = 3, width = 1420, height = 1780;

    /// <summary>
    /// One description and one buy button serve all the goods, so they have to follow whichever
    /// item is chosen. Each refill row has a button of its own.
    /// </summary>
    public static Node Shop => new Popup("popupDungeonShop")
    {
        With<PopupDungeonShop>(),
        new Window("container", size: (width, height), at: (0, -60))
        {
            Money("icon_coin", "labelGold", x: -250), Money("icon_epicCoin", "labelEpic", x: 170),
            new Box("parentShop", at: (0, 430))
            {
                new Title("labelTitle", "CHOOSE ONE", at: (0, 340), size: 72, color: Shades.Gold),
                new Box("parentItems", at: (-480, 160)) { Each(Enumerable.Range(0, items).Select(Item)) },
                new Image("plate", "panel_dark", at: (0, -170), size: (1300, 330)),
                new Icon("spriteIcon", "", at: (-510, -170), size: 220),
                new Line("labelItemName", "", at: (-370, -75), size: 64, box: (960, 80), color: Shades.Gold, pivot: Pivot.Left),
                new Line("labelItemDesc", "", at: (-370, -205), size: 46, box: (560, 160), color: Color.White, pivot: Pivot.Left, align: Align.Left),
                Pay("buttonBuy", "spriteGold", at: (420, -215), size: (400, 150)),
            },
            new Title("labelRefill", "REFILL", at: (0, 5), size: 72, color: Shades.Gold),
            new Box("parentRefill", at: (0, -160)) { Each(Enumerable.Range(0, refills).Select(Refill)) },
            new CloseButton(at: (width / 2 - 20, height / 2 - 20)),
        },
    };

    /// <summary>
    /// The label's name is added to purse and coin, which keeps the node names of the two
    /// currencies apart. The amount has a right pivot, so a longer number grows towards the coin on
    /// the left.
    /// </summary>
    static Node Money(string icon, string label, int x) => Node.Each(
    [
        new Image("purse" + label, "notice", at: (x, height / 2 + 10), size: (380, 100)),
        new Icon("coin" + label, icon, at: (x - 175, height / 2 + 10), size: 110),
        new Line(label, "", at: (x + 160, height / 2 + 10), size: 52, box: (260, 70), color: Shades.Gold, pivot: Pivot.Right),
    ]);

    /// <summary>
    /// Border and touch area are both 270, wider than the icon's 180, and with steps of 320
    /// neighbours stay 50 apart, so their touch areas do not overlap.
    /// </summary>
    static Node Item(int place) => new Icon("item" + place, "", at: (place * 320, 0), size: 180, depth: 1)
    {
        With<TouchArea>(t => t.Size = new(270, 270)),
        With<ButtonOvi>(b => b.hasOver = false),
        new Image("spriteBorder", place == items - 1 ? "dungeonHub_Frame_Epic" : "dailyLogin_frame_White", size: (270, 270)),
        new Image("spritePlate", "panel_sunk", size: (226, 226)),
    };

    /// <summary>
    /// Row 0 shows the heart and the others the spell icon. In the last row the node is called
    /// spriteItem instead of spriteSign, so code that looks for either name must know which row it
    /// is in.
    /// </summary>
    static Node Refill(int row) => new Row("refill" + row, at: (0, -row * 222), size: (1300, 205))
    {
        new Icon(row == refills - 1 ? "spriteItem" : "spriteSign", row == 0 ? "pickupHeart" : "icon_smallSpell", at: (-545, 0), size: 130),
        new Line("labelRefill", "", at: (-450, 0), size: 54, box: (680, 150), pivot: Pivot.Left, align: Align.Left),
        Pay("buttonRefill", "spriteCoin", at: (435, 0), size: (380, 140)),
    };

    /// The price gives way to a lock.
    static Node Pay(string name, string coin, (float X, float Y) at, (int Width, int Height) size) => new CostButton<ButtonOvi>(name, "icon_coin", at, size, iconName: coin, label: "labelGold")
    {
        new Icon("spriteLock", "icon_lock", at: (0, 8), size: 86, depth: 2, active: false),
    };

    /// <summary>
    /// The close button starts inactive, so it offers no way out until it is switched on. The
    /// appear effect stands at (0, -60), the same spot as centerPos; move one and the other should
    /// follow.
    /// </summary>
    public static Node Fountain => new Popup("popupDungeonFountain")
    {
        With<PopupFountain>(),
        new Box("spawnPos", at: (0, 520)),
        new Box("centerPos", at: (0, -60)),
        new Box("container")
        {
            new Image("spriteRays", "fxRays", at: (0, 560), size: (1300, 1300), color: Shades.Blue, alpha: 0.35f) { With<RotationTween>(t => (t.To, t.Duration, t.Style) = (new(0, 0, 360), 24, Style.Loop)) },
            new Box("ChooseTitle", at: (0, -520))
            {
                new Image("spriteRibbon", "ribbon_blue", at: (0, 0), size: (1120, 150)),
                new Title("labelTitle", "CHOOSE A CHEST", at: (0, 7), size: 80, box: (760, 110), color: Shades.Gold),
                new Title("labelsub", "", at: (0, -140), size: 62, box: (1300, 80)),
            },
            new Box("parentChests")
            {
                new Icon("spriteGirl", "fountainGirl", at: (0, 610), size: 620) { With<PositionTween>(t => (t.From, t.To, t.Duration, t.Style) = (new(0, 610, 0), new(0, 640, 0), 1.4f, Style.PingPong)) },
                Each(Enumerable.Range(0, GameDetails.chestSlots).Select(Chest)),
                new Image("fxPetAppear", "fxAppear_0", at: (0, -60), size: (760, 760), depth: 3, active: false)
                {
                    With<FlipBook>(f =>
                    {
                        (f.Frames, f.SecondsPerFrame, f.Loops) = ("fxAppear", 0.08f, false);
                        // Runs once the frames have played through, which needs Loops to be false,
                        // and hides the effect's own object. It must be set active again before
                        // another showing.
                        f.Finished = () => f.Object.SetActive(false);
                    }),
                },
            },
            new CloseButton(at: (660, 900), active: false),
        },
    };

    /// <summary>
    /// The middle chest, place 1, stands at 0 and its neighbours 480 to either side. Only the chest
    /// picture takes touches; the prize and the price declare none.
    /// </summary>
    static Node Chest(int place) => new Box("chest" + place, at: ((place - 1) * 480, -160))
    {
        // The glow is inactive at first, and a full turn of 360 degrees ends in the pose it began
        // with, so the loop looks unbroken.
        new Image("glow", "fxRays", size: (520, 520), color: Shades.Gold, alpha: 0.5f, active: false) { With<RotationTween>(t => (t.To, t.Duration, t.Style) = (new(0, 0, 360), 10, Style.Loop)) },
        new Icon("spriteBG", "lootchest_icon_3_0", size: 360, depth: 1) { With<TouchArea>(), With<ButtonOvi>(b => b.hasOver = false) },
        new Icon("spritePrize", "", size: 190, depth: 2, active: false)
        {
            new Image("Shine", "fxRays", size: (380, 380), color: Shades.Gold, depth: 1, active: false),
            new Title("amount", "", at: (70, -70), size: 64, depth: 3),
        },
        new Title("price", "", at: (36, -235), size: 68, active: false) { new Icon("coin", "icon_epicCoin", at: (-130, 0), size: 90) },
    };
}
