/*
 * Lays out the fountain popup: a floating girl before turning rays, a title, and a row of chests
 * made by Chest, one for each of GameDetails.chestSlots. Glow, prize, price, the appear effect and
 * the close button all start inactive, so the popup opens with closed chests and no close button
 * until run-time code turns these on.
 */
namespace Tormalyn.Content;

/// <summary>The fountain in the dungeon's rest area: a girl who offers three chests.</summary>
static class PopupFountainLayout
{
    public static Node Popup => new Popup("popupDungeonFountain")
    {
        With<PopupFountain>(),
        new Box("spawnPos", at: (0, 520)),
        new Box("centerPos", at: (0, -60)),
        new Box("container")
        {
            new Image("spriteRays", "fxRays", at: (0, 560), size: (1300, 1300), color: UiColors.Blue, alpha: 0.35f)
            {
                Showcase.ContinuousRotation(),
            },
            new Box("ChooseTitle", at: (0, -520))
            {
                new Image("spriteRibbon", "ribbon_blue", at: (0, 0), size: (1120, 150)),
                new Title("labelTitle", "CHOOSE A CHEST", at: (0, 7), size: 80, box: (760, 110), color: UiColors.Gold),
                new Title("labelsub", "", at: (0, -140), size: 62, box: (1300, 80)),
            },
            new Box("parentChests")
            {
                new Icon("spriteGirl", "fountainGirl", at: (0, 610), size: 620)
                {
                    // The movement starts at the icon's own position, so there is no jump when it
                    // begins, and PingPong carries her 30 up and back again. If the icon is moved,
                    // both ends have to move with it.
                    With<PositionTween>(t =>
                    {
                        t.From = new(0, 610, 0);
                        t.To = new(0, 640, 0);
                        t.Duration = 1.4f;
                        t.RepeatMode = RepeatMode.PingPong;
                    }),
                },
                Each(Enumerable.Range(0, GameDetails.chestSlots).Select(Chest)),
                new Image("fxPetAppear", "fxAppear_0", at: (0, -60), size: (760, 760), depth: 3, active: false)
                {
                    With<FlipBook>(f =>
                    {
                        f.SpritePrefix = "fxAppear";
                        f.SecondsPerFrame = 0.08f;
                        // Finished has to come for the effect to hide itself, so the frames must
                        // not loop. To play it again, the object has to be made active again.
                        f.Loops = false;
                        f.Finished = () => f.Object.SetActive(false);
                    }),
                },
            },
            new CloseButton(at: (660, 900), active: false),
        },
    };

    /// <summary>
    /// Subtracting 1 centres a row of three: indexes 0, 1 and 2 land at -480, 0 and 480. Another
    /// number of slots would need another offset.
    /// </summary>
    static Node Chest(int index) => new Box("chest" + index, at: ((index - 1) * 480, -160))
    {
        // Glow and prize are children of the chest's box, not of the chest picture, so the picture
        // can be hidden without hiding them. Touch and button sit on the picture itself.
        new Image("glow", "fxRays", size: (520, 520), color: UiColors.Gold, alpha: 0.5f, active: false)
        {
            Showcase.ContinuousRotation(secondsPerTurn: 10),
        },
        new Icon("spriteBG", "lootchest_icon_3_0", size: 360, depth: 1)
        {
            With<TouchArea>(),
            With<ButtonOvi>(b => b.hasOver = false),
        },
        new Icon("spritePrize", "", size: 190, depth: 2, active: false)
        {
            new Image("Shine", "fxRays", size: (380, 380), color: UiColors.Gold, depth: 1, active: false),
            new Title("amount", "", at: (70, -70), size: 64, depth: 3),
        },
        new Title("price", "", at: (36, -235), size: 68, active: false)
        {
            new Icon("coin", "icon_epicCoin", at: (-130, 0), size: 90),
        },
    };
}
