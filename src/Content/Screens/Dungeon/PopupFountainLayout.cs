namespace Tormalyn.Content;

/// <summary>A lady in a fountain, with three presents.</summary>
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
                With<RotationTween>(t => (t.To, t.Duration, t.RepeatMode) = (new(0, 0, 360), 24, RepeatMode.Loop)),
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
                    With<PositionTween>(t => (t.From, t.To, t.Duration, t.RepeatMode) = (new(0, 610, 0), new(0, 640, 0), 1.4f, RepeatMode.PingPong)),
                },
                Each(Enumerable.Range(0, GameDetails.chestSlots).Select(Chest)),
                new Image("fxPetAppear", "fxAppear_0", at: (0, -60), size: (760, 760), depth: 3, active: false)
                {
                    With<FlipBook>(f =>
                    {
                        (f.Frames, f.SecondsPerFrame, f.Loops) = ("fxAppear", 0.08f, false);
                        f.Finished = () => f.Object.SetActive(false);
                    }),
                },
            },
            new CloseButton(at: (660, 900), active: false),
        },
    };

    static Node Chest(int place) => new Box("chest" + place, at: ((place - 1) * 480, -160))
    {
        new Image("glow", "fxRays", size: (520, 520), color: UiColors.Gold, alpha: 0.5f, active: false)
        {
            With<RotationTween>(t => (t.To, t.Duration, t.RepeatMode) = (new(0, 0, 360), 10, RepeatMode.Loop)),
        },
        new Icon("spriteBG", "lootchest_icon_3_0", size: 360, depth: 1) { With<TouchArea>(), With<ButtonOvi>(b => b.hasOver = false) },
        new Icon("spritePrize", "", size: 190, depth: 2, active: false)
        {
            new Image("Shine", "fxRays", size: (380, 380), color: UiColors.Gold, depth: 1, active: false),
            new Title("amount", "", at: (70, -70), size: 64, depth: 3),
        },
        new Title("price", "", at: (36, -235), size: 68, active: false) { new Icon("coin", "icon_epicCoin", at: (-130, 0), size: 90) },
    };
}
