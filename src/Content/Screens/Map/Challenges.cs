/*
 * Builds the popup that offers a ticket run and the popup that shows its result. Challenge and
 * Minigame both go through Offer, which lays out the shared window and makes room for a list of
 * rules if it gets one. Offer and Result both take their play button from Pay, so a change there
 * shows up before and after a run. Number is the sunken plate with a caption that Offer puts
 * behind its two scores.
 */
namespace Tormalyn.Content;

/// Runs for tickets: what they ask for, and how they went.
static class Challenges
{
    const int mostRules = 4, chests = 5;

    /// <summary>
    /// Places the rules in two columns, filled row by row. The minus binds before the division, and
    /// integer division rounds toward zero, so -i / 2 gives 0, 0, -1, -1 for i from 0 to 3. The
    /// labels land at (-205, 0), (205, 0), (-205, -62) and (205, -62), relative to the box.
    /// </summary>
    public static Node Challenge => Offer("popupNodeChallenge", "popUpHeader_level", new Box("containerConditions", at: (150, 150))
    {
        Each(Enumerable.Range(0, mostRules).Select(i => new Line("labelCondition" + i, "", at: (i % 2 * 410 - 205, -i / 2 * 62), size: 46, box: (390, 60), color: Shades.Red))),
    });

    public static Node Minigame => Offer("popupNodeMinigame", "popUpHeader_miniGame");

    /// <summary>
    /// Without rules, the description is centered at 240 and 320 high. With rules, it moves up to
    /// 300 and shrinks to 190, which leaves the space below it for them. The empty list given to
    /// Each stands for no rules, so no null node is added.
    /// </summary>
    static Node Offer(string name, string header, Node? rules = null) => new Popup(name)
    {
        With<PopupNodeChallenge>(),
        new Window("containerBG", size: (1280, Stages.Height), at: (0, Stages.Middle))
        {
            new Image("spriteHeader", header, at: (0, 560), size: (960, 200), set: p => p.KeepsShape = true),
            new Title("labelTitle", "", at: (0, 568), size: 84, box: (600, 120), color: Shades.Gold),
            new Image("frameIcon", "frame_gear", at: (-420, 240), size: (320, 320)),
            new Icon("spriteIcon", "", at: (-420, 240), size: 240),
            new Line("labelDesc", "", at: (150, rules is null ? 240 : 300), size: 52, box: (760, rules is null ? 320 : 190), align: Align.Center),
            Each(rules is null ? [] : [rules]),
            new Number("plateBest", "Best score", at: (-285, -70)),
            new Title("labelBest", "0", at: (-285, -95), size: 80, box: (500, 100), color: Shades.Gold),
            new Number("plateNext", "Next prize at", at: (285, -70)),
            new Box("containerPrize", at: (285, -95)) { new Title("labelNextScore", "", size: 80, box: (500, 100), color: Shades.Green) },
            new Button<ButtonPopupNodeLeaderboard>("buttonLeaderboard", "RANKS", at: (-370, -370), size: (400, 170), look: "button_game_blue"),
            Pay(at: (210, -370)),
            Stages.Close(at: (600, 545)),
        },
    };

    /// A place for a number, and what it is.
    sealed class Number : Image
    {
        /// <summary>
        /// The caption is a child, so it moves with the plate: for a plate at y -70 it sits at -15.
        /// The score itself is not part of the plate; Offer places it separately at -95.
        /// </summary>
        public Number(string name, string caption, (float X, float Y) at) : base(name, "panel_sunk", at, (550, 210)) =>
            Add(new Line("labelCaption", caption, at: (0, 55), size: 44, color: Shades.Brown));
    }

    /// The price is on the key: tickets, and how many.
    static Node Pay((float X, float Y) at, string caption = "PLAY") => new Button<ButtonPopupNodeChallenge>("buttonPlay", "1", at, size: (660, 190), letters: 84, set: null)
    {
        new Title("labelPlay", caption, at: (-110, 8), size: 84, box: (340, 120)),
        new Icon("spriteTicket", "icon_challengeTickets", at: (130, 8), size: 110),
        Do(key => key.Child("label").Transform.LocalPosition = new Vector3(235, 8, 0)),
    };

    /// <summary>
    /// The chests are 248 apart, and i - 2 centers five of them: x runs from -496 to 496, with
    /// number 2 in the middle. If the count changes, the 2 has to change with it. The burst starts
    /// behind the middle position, and labelNewBest starts inactive.
    /// </summary>
    public static Node Result => new Popup("popupChallengeOver")
    {
        With<PopupChallengeOver>(),
        new Window("containerBG", size: (1400, 1560))
        {
            new Image("spriteHeader", "popUpHeader_level", at: (0, 760), size: (960, 200), set: p => p.KeepsShape = true),
            new Title("labelTitle", "", at: (0, 768), size: 84, box: (600, 120), color: Shades.Gold),
            new Line("labelCaption", "Your score", at: (0, 580), size: 56, color: Shades.Brown),
            new Title("labelScore", "0", at: (0, 465), size: 170, box: (1200, 200), color: Shades.Gold),
            new Title("labelNewBest", "NEW BEST!", at: (0, 325), size: 70, color: Shades.Green, active: false) { With<ScaleTween>(t => (t.To, t.Duration, t.Style) = (new(1.1f), 0.4f, Style.PingPong)) },
            new Image("chestsBack", "panel_sunk", at: (0, 90), size: (1290, 340)),
            new Box("containerChests", at: (0, 90))
            {
                new Image("spriteBurst", "fxRays", size: (330, 330), color: Shades.Gold) { With<RotationTween>(t => (t.To, t.Duration, t.Style) = (new(0, 0, 360), 8, Style.Loop)) },
                Each(Enumerable.Range(0, chests).Select(i => new Icon("spritePrize" + i, "prizeChest_" + i, at: ((i - 2) * 248, 0), size: 225))),
            },
            new Line("labelNext", "Next prize at", at: (-30, -155), size: 56, color: Shades.Brown, pivot: Pivot.Right),
            new Box("containerPrize", at: (10, -155)) { new Title("labelNextScore", "", size: 80, box: (500, 100), color: Shades.Green, pivot: Pivot.Left) },
            Pay(at: (0, -350), "AGAIN"),
            new Box("containerButtons", at: (0, -590))
            {
                With<Grid>(g => (g.CellWidth, g.Pivot) = (580, Pivot.Center)),
                new Button<ButtonTweet>("buttonTweet", "SHARE", size: (500, 150), look: "button_game_blue"),
                new Button<ButtonPopupNodeLeaderboard>("buttonLeaderboard", "RANKS", size: (500, 150), look: "button_game_blue"),
            },
            Stages.Close(at: (660, 740)),
        },
    };
}
