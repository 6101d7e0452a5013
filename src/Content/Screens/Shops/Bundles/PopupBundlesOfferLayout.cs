namespace Tormalyn.Content;

/// <summary>The packs for beginners: a sheet that grows with its cards.</summary>
static class PopupBundlesOfferLayout
{
    const int width = 1400;

    /// <summary>The heights that the sheet gets for its cards, in its steps of five pixels.</summary>
    const int largeSteps = BundleCardsLayout.LargeHeight / 5, smallSteps = BundleCardsLayout.SmallHeight / 5;

    public static Node Popup => new FullScreenPanel("popupBundlesOffer")
    {
        With<PopupBundlesOffer>(p =>
        {
            (p.topY, p.cmpLargeAmount, p.cmpSmallAmount) = (-370, largeSteps, smallSteps);
            p.lrgBundleOfferPrefab = Resources.FindTemplate("UI/Cmps/CmpLrgBundleOffer")!.Get<CmpLrgBundleOffer>()!;
            p.smlBundleOfferPrefab = Resources.FindTemplate("UI/Cmps/CmpSmlBundleOffer")!.Get<CmpSmlBundleOffer>()!;
            p.bundleItem = Resources.FindTemplate("UI/Cmps/CmpBundleItem")!.Get<CmpBundleItem>()!;
        }),
        new Image("spriteClickShield", "white", size: (1600, 2100), color: UiColors.DarkPurple, alpha: 0) { With<TouchArea>() },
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
                    With<ScaleTween>(t => (t.To, t.Duration, t.RepeatMode) = (new(1.2f), 0.4f, RepeatMode.PingPong)),
                },
            },
            new BodyText("labelDesc", "All a hero needs on the road!\nOnly one of each!", at: (170, -235),
                size: 54, box: (820, 200), align: Align.Center),
            new CloseButton(at: (width / 2 - 30, -30)),
        },
    };
}
