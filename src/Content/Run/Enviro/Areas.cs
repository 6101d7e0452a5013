/*
 * Holds the fixed data that gives each area its look: ground color, number of sections, props and
 * floating particles. It is a plain table without logic; each entry is an Area record, and what an
 * entry leaves out falls back to the defaults of Area and AirParticles. The name is also the start
 * of the names of the ground sprites, so renaming an area means renaming those sprites as well.
 * Props are listed by full sprite name and aren't tied to one area: prop_barrel stands in five of
 * them, and the bridge borrows the banner of the castle.
 */
namespace Tormalyn.Content;

/// <summary>
/// All areas that the hero runs through, with the ids of <see cref="E.LevelEnviro"/>. The sprites of the props are
/// created by src/Art.
/// </summary>
static class Areas
{
    /// <summary>
    /// Find an area by its Id and not by its position, because the ids 6 and 7 have no entry: snow
    /// has the id 12 but the index 10. Areas that set no counts have two loop sections and no event
    /// sections. A negative FallSpeed makes particles rise, as the sparks of lava do at 1.4 units
    /// per second, while snow falls at 1.2. The array and its records are shared by all readers,
    /// and readonly protects only the reference, so don't change the elements at run time.
    /// </summary>
    public static readonly Area[] All =
    [
        new(0, "hills", 0xd6bb96)
        {
            // Event sections are counted apart from the loop sections, so the hills need three
            // sections in total: the two loop sections of the default and this one. Raising a
            // count calls for ground sprites for the added section.
            EventSectionCount = 1,
            Props =
            [
                "prop_hills_banner", "prop_hills_mushrooms", "prop_sign", "prop_barrel", "prop_torch",
                "prop_hills_bush",
            ],
            AirParticles = new("fxSparkle", 0xfff6c8, Rate: 1.2f, FallSpeed: 0.25f, Size: 0.3f),
        },
        new(1, "forest", 0x76989a)
        {
            EventSectionCount = 1,
            Props = ["prop_forest_mushrooms", "prop_forest_lantern", "prop_forest_rune"],
            AirParticles = new("fxSparkle", 0x9cffdc, Rate: 4, FallSpeed: -0.15f, Size: 0.4f),
        },
        new(2, "caverns", 0x9488b4)
        {
            EventSectionCount = 2,
            Props =
            [
                "prop_caverns_stalagmite", "prop_caverns_crystals_blue", "prop_caverns_crystals_pink",
                "prop_caverns_cart",
            ],
            AirParticles = new("fxSparkle", 0xe0b8ff, Rate: 2, FallSpeed: 0.5f, Size: 0.3f),
        },
        new(3, "marsh", 0xa89a78)
        {
            Props = ["prop_marsh_torch", "prop_marsh_reeds", "prop_barrel"],
            AirParticles = new("fxSparkle", 0xd2ff8a, Rate: 3, FallSpeed: -0.2f, Size: 0.35f),
        },
        new(4, "castle", 0xd9bd96)
        {
            Props = ["prop_castle_banner", "prop_castle_armour", "prop_castle_column", "prop_barrel", "prop_crate"],
            AirParticles = new("fxSparkle", 0xfff0c0, Rate: 1.5f, FallSpeed: 0.1f, Size: 0.25f),
        },
        new(5, "dark", 0x776c88)
        {
            Props = ["prop_dark_torch", "prop_dark_banner", "prop_dark_cage", "prop_dark_column"],
            AirParticles = new("fxSparkle", 0xff6a7a, Rate: 2.5f, FallSpeed: -0.5f, Size: 0.3f),
        },
        new(8, "catacombs", 0x9c9280)
        {
            Props = ["prop_catacombs_candles", "prop_catacombs_urn", "prop_bones"],
            AirParticles = new("fxSparkle", 0xb8ffc8, Rate: 1.5f, FallSpeed: -0.2f, Size: 0.3f),
        },
        new(9, "ruins", 0xa8b8a4)
        {
            Props = ["prop_ruins_column", "prop_ruins_coral"],
            AirParticles = new("fxBubble_0", 0xe0fff8, Rate: 2.5f, FallSpeed: -0.9f, Size: 0.16f, Spin: 0, Alpha: 0.6f),
        },
        new(10, "lava", 0x8a7078)
        {
            Props = ["prop_lava_obelisk", "prop_lava_idol", "prop_torch"],
            AirParticles = new("fxSparkle", 0xff9a3a, Rate: 8, FallSpeed: -1.4f, Size: 0.32f, Spin: 120, Alpha: 1),
        },
        new(11, "desert", 0xcfa284)
        {
            Props = ["prop_desert_urn", "prop_desert_cactus", "prop_bones", "prop_desert_obelisk"],
            AirParticles = new("fxDust_2", 0xffe8b8, Rate: 0.8f, FallSpeed: 0.1f, Size: 0.8f, Spin: 10, Alpha: 0.35f),
        },
        new(12, "snow", 0xa4cbe2)
        {
            LoopSectionCount = 3,
            Props = ["prop_snow_ice", "prop_snow_snowman", "prop_sign"],
            AirParticles = new("fxSnowflake", 0xffffff, Rate: 9, FallSpeed: 1.2f, Size: 0.22f, Spin: 90, Alpha: 0.9f),
        },
        new(13, "graves", 0x9c90a4)
        {
            LoopSectionCount = 6,
            Props = ["prop_graves_pumpkin", "prop_graves_cross", "prop_graves_tomb", "prop_torch"],
            AirParticles = new("fxSparkle", 0xd8c8ff, Rate: 2, FallSpeed: -0.3f, Size: 0.35f),
        },
        new(14, "mountain", 0xc4b49c)
        {
            LoopSectionCount = 6,
            Props = ["prop_mountain_cairn", "prop_rock", "prop_sign"],
            AirParticles = new("fxSnowflake", 0xffffff, Rate: 3, FallSpeed: 0.9f, Size: 0.16f, Spin: 90, Alpha: 0.8f),
        },
        new(15, "bridge", 0xc8bcac)
        {
            LoopSectionCount = 6,
            Props = ["prop_castle_banner", "prop_barrel", "prop_crate"],
            AirParticles = new("fxDust_2", 0xffffff, Rate: 0.7f, FallSpeed: 0.3f, Size: 1.2f, Spin: 8, Alpha: 0.35f),
        },
        new(16, "harbour", 0x8b98a6)
        {
            LoopSectionCount = 6,
            Props = ["prop_harbour_torch", "prop_harbour_anchor", "prop_harbour_bollard", "prop_barrel", "prop_crate"],
            AirParticles = new("fxSparkle", 0x9cffd8, Rate: 2.5f, FallSpeed: -0.25f, Size: 0.35f),
        },
    ];
}
