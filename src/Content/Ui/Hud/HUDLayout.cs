namespace Tormalyn.Content;

/// <summary>
/// The HUD during a run. The counters are at the top and the ability buttons at the sides, to keep the center clear.
/// </summary>
static partial class HUDLayout
{
    /// <summary>Horizontal distance between the center of the screen and the ability buttons.</summary>
    const int abilityX = 636;

    /// <summary>The Y position of the lowest ability buttons.</summary>
    const int lowestAbilityY = -890;

    /// <summary>The whole HUD. Later children are drawn in front of earlier ones.</summary>
    public static Node Panel => new FullScreenPanel("panelHUD", LayerDepths.Hud)
    {
        With<HUD>(),
        Each(ScreenFlashes),
        Each(ScreenSplats),
        Each(Announcements),
        Each(Hints),
        Each(Counters),
        Each(WeatherEffects),
        Each(Abilities),
        Each(Dungeon),
        Each(Offers),
        Each(DebugInfo),
    };

    static Node[] Offers =>
    [
        new("containerOffer", at: (655, 530)) { CmpShoutoutOfferLayout.Box },
        new("containerPromo", at: (-678, 740))
        {
            new Icon("buttonPromo", "icon_shop_boost", size: 170) { With<TouchArea>(), With<ButtonHUDPromo>() },
        },
    ];

    static Node[] DebugInfo =>
    [
        new("containerDebugText", at: (-740, 480))
        {
            new BodyText("labelText", "", size: 32, box: (620, 0), color: UiColors.Cream, pivot: Pivot.TopLeft,
                setUp: l =>
                {
                    l.AutoHeight = true;
                    l.Outline = UiColors.DarkPurple;
                }),
        },
        new("containerCheat"),
        new BodyText("labelFPS", "", at: (-540, -996), size: 30, setUp: l => l.Outline = UiColors.DarkPurple),
    ];
}
