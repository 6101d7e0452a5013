namespace Tormalyn.Content;

/// People and letters along the road. What they say appears letter by letter; a touch shows all of it.
static class Encounters
{
    /// Letters are read faster than people talk: all of it is there when the first touch may close it.
    const int written = 150, spoken = 50;

    public static Node Story => new Popup("popupNodeStory")
    {
        With<PopupNodeStory>(),
        new Box("containerBG", size: (1340, 1240))
        {
            new Image("spriteBG", "popUp_paper_Fancy", size: (1340, 1240)),
            new Icon("spriteIcon", "nodeCamp", at: (0, 700), size: 340),
            Said(at: (0, 20), size: (1140, 940), letters: 66, written, Align.Left),
        },
        Stages.Close(at: (630, 590)),
    };

    public static Node Merchant => new Popup("popupNodeMerchant")
    {
        With<PopupNodeMerchant>(),
        new Box("containerBG", size: (1340, 900))
        {
            new Window("board", size: (1340, 900)),
            new Icon("spriteMerchant", "nodeMerchant", at: (0, 560), size: 480),
            Said(at: (0, 110), size: (1140, 420), letters: 70, spoken),
            new Button<ButtonOvi>("buttonNo", "NO", at: (-300, -280), size: (520, 170), look: "buttonRed", letters: 80),
            new Button<ButtonOvi>("buttonYes", "YES", at: (300, -280), size: (520, 170), letters: 80),
        },
        Stages.Close(at: (630, 420)),
    };

    static Node Said((float X, float Y) at, (int Width, int Height) size, int letters, int speed, Align align = Align.Center) => new Line("labelDesc", "", at, letters, size, align: align, set: l => l.Object.Add<Typewriter>().LettersPerSecond = speed)
    {
        new Box("buttonText", size: (1500, 2000)) { With<TouchArea>(), With<Hurry>() },
    };

    /// For those who read faster.
    sealed class Hurry : Component, ITouchable
    {
        public void OnClick() => Transform.Parent!.Object.Get<Typewriter>()!.Finish();
    }
}
