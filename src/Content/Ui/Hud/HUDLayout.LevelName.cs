namespace Tormalyn.Content;

static partial class HUDLayout
{
    static Node LevelName => new Box("containerLevelName", at: (0, 250))
    {
        new Title("labelLevelName", "", size: 124, box: (1200, 260)),
        new Box("containerBuffs", at: (0, -220)),
    };

    /// <summary>The icon for an active buff. The flame appears at the end of the icon's animation.</summary>
    public static Node ActiveBuff => new Box("cmpBuff", size: (150, 150))
    {
        new Icon("Flame", "fxFire_0", at: (0, 34), size: 210)
        {
            With<FlipBook>(b =>
            {
                b.SpritePrefix = "fxFire";
                b.SecondsPerFrame = 0.08f;
            }),
        },
        new Icon("sprite", "icon_buff_0", size: 140),
    };
}
