using static Art.Logo;

namespace Art;

/// <summary>
/// Images that are composed of sprites from the other groups: the logo, the story at the start of the game, and the
/// world map.
/// </summary>
static class Scenes
{
    public static IEnumerable<Sprite> All =>
        [new("logo", DrawLogo) { Sheet = "logo" }, .. Story.Panels, .. WorldMap.Areas];
}
