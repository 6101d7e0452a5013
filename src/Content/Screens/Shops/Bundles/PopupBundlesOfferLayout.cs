/*
 * Builds the popup with the list of bundles, without the cards themselves. PopupBundlesOffer gets
 * the templates for the cards and their items, together with the sizes it needs to place them and
 * to extend the background.
 */
namespace Tormalyn.Content;

/// <summary>The list of bundles for beginners. Its background grows with the number of cards.</summary>
static class PopupBundlesOfferLayout
{
    const int width = 1400;

    /// <summary>Height that each large card adds to the background, in units of five pixels.</summary>
    const int largeSteps = BundleCardsLayout.LargeHeight / 5;

    /// <summary>Height that each small card adds to the background, in units of five pixels.</summary>
    const int smallSteps = BundleCardsLayout.SmallHeight / 5;

    public static Node Popup => new FullScreenPanel("popupBundlesOffer")
    {
        With<PopupBundlesOffer>(p =>
        {
            // Just below the description, whose box ends at -235 - 100 = -335, so the cards start
            // 35 further down.
            p.topY = -370;
            // A large card counts 112 steps and a small one 74, so one of each adds 186 steps, or
            // 930 pixels.
            p.cmpLargeAmount = largeSteps;
            p.cmpSmallAmount = smallSteps;
            // The three templates have to be registered before this popup is built. The ! only
            // silences the compiler, so a template that isn't found ends in an exception here.
            p.lrgBundleOfferPrefab = Resources.FindTemplate("UI/Cmps/CmpLrgBundleOffer")!.Get<CmpLrgBundleOffer>()!;
            p.smlBundleOfferPrefab = Resources.FindTemplate("UI/Cmps/CmpSmlBundleOffer")!.Get<CmpSmlBundleOffer>()!;
            p.bundleItem = Resources.FindTemplate("UI/Cmps/CmpBundleItem")!.Get<CmpBundleItem>()!;
        }),
        new Image("spriteClickShield", "white", size: (1600, 2100), color: UiColors.DarkPurple, alpha: 0)
        {
            With<TouchArea>(),
        },
        new Box("Main")
        {
            new Image("BG", "popUp_frame_epic", size: (width, 470), pivot: Pivot.Top),
            new Image("spriteRibbon", "ribbon_purple", at: (0, -10), size: (1080, 136)),
            new Title("Title", "ADVENTURER'S PACKS", at: (0, -3), size: 76, box: (800, 110), color: UiColors.Gold),
            new Icon("buttonMerchant", "merchant", at: (-430, -236), size: 370)
            {
                With<TouchArea>(),
                With<ButtonPersonalBundle>(),
                new Icon("spriteHint", "notifybig", at: (130, 110), size: 100)
                {
                    With<ScaleTween>(t =>
                    {
                        // The hint swells to 1.2 times its size and back, with 0.4 seconds for
                        // each direction.
                        t.To = new(1.2f);
                        t.Duration = 0.4f;
                        t.RepeatMode = RepeatMode.PingPong;
                    }),
                },
            },
            new BodyText("labelDesc", "All a hero needs on the road!\nOnly one of each!", at: (170, -235),
                size: 54, box: (820, 200), align: Align.Center),
            new CloseButton(at: (width / 2 - 30, -30)),
        },
    };
}
