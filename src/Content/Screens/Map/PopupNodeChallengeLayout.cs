/*
 * Builds two popups from one template. CreatePopup makes the shared window with the description,
 * best score, next prize and start button, and Popup hands it the Rules node as an extra part.
 * Minigame passes none, so its tree has no containerConditions, and its description takes over
 * that space. Both roots carry the same PopupNodeChallenge component.
 */
namespace Tormalyn.Content;

/// <summary>The popups of challenges and mini-games. Only challenges have special rules.</summary>
static class PopupNodeChallengeLayout
{
    const int maxRuleCount = 4;

    public static Node Popup => CreatePopup("popupNodeChallenge", "popUpHeader_level", Rules);
    public static Node Minigame => CreatePopup("popupNodeMinigame", "popUpHeader_miniGame");

    /// <summary>
    /// Two columns of two. The minus binds before the division, and integer division rounds toward
    /// zero, so for i = 0 to 3 the term -i / 2 gives 0, 0, -1, -1, and y is 0, 0, -62, -62.
    /// </summary>
    static Node Rules => new Box("containerConditions", at: (150, 150))
    {
        Each(Enumerable.Range(0, maxRuleCount).Select(i =>
            new BodyText("labelCondition" + i, "", at: (i % 2 * 390 - 195, -i / 2 * 62), size: 44, box: (370, 60),
                color: UiColors.Red))),
    };

    /// <summary>
    /// With rules, the description moves up from 240 to 300 and its box shrinks from 320 to 190,
    /// which clears the rows of rules at heights 150 and 88.
    /// </summary>
    static Node CreatePopup(string name, string header, Node? rules = null) => new Popup(name)
    {
        With<PopupNodeChallenge>(),
        new Window("containerBG", size: (1280, MapPopup.Height), at: (0, MapPopup.CenterY))
        {
            new Image("spriteHeader", header, at: (0, 560), size: (960, 200), setUp: p => p.KeepsAspectRatio = true),
            new Title("labelTitle", "", at: (0, 568), size: 84, box: (600, 120), color: UiColors.Gold),
            new Image("frameIcon", "frame_gear", at: (-420, 240), size: (320, 320)),
            new Icon("spriteIcon", "", at: (-420, 240), size: 240),
            new BodyText("labelDesc", "", at: (150, rules is null ? 240 : 300), size: 52,
                box: (760, rules is null ? 320 : 190), align: Align.Center),
            Each(rules is null ? [] : [rules]),
            new NumberBox("plateBest", "Best score", at: (-285, -70)),
            new Title("labelBest", "0", at: (-285, -95), size: 80, box: (500, 100), color: UiColors.Gold),
            new NumberBox("plateNext", "Next run's prize at", at: (285, -70)),
            new Box("containerPrize", at: (285, -95))
            {
                new Title("labelNextScore", "", size: 80, box: (500, 100), color: UiColors.Green),
            },
            new Button<ButtonPopupNodeLeaderboard>("buttonLeaderboard", "RANKS", at: (-370, -370),
                size: (400, 170), sprite: "button_game_blue"),
            TicketButton.Create(at: (210, -370)),
            MapPopup.CloseButton(at: (600, 545)),
        },
    };

    /// <summary>The background for a number, with a caption at the top.</summary>
    sealed class NumberBox : Image
    {
        /// <summary>
        /// Only the caption is a child of the plate. The number is placed separately in the window,
        /// 25 units below the plate's centre, so whoever moves a plate must move its number too.
        /// </summary>
        public NumberBox(string name, string caption, (float X, float Y) at)
            : base(name, "panel_sunk", at, (550, 210)) =>
            Add(new BodyText("labelCaption", caption, at: (0, 55), size: 44, color: UiColors.Brown));
    }
}
