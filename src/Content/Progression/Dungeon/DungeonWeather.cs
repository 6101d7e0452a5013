#pragma warning disable format // Keep the columns of the tables.
namespace Tormalyn.Content;

/// <summary>
/// The effects of each type of weather, and the colors of its bar on the HUD. Most types get stronger every
/// second, up to a strength of 100. At full strength, they can damage the hero.
/// </summary>
static class DungeonWeather
{
    public static EnviroEffectSettings CreateSettings(EnviroEffectType type) => type switch
    {
        //                            strength per second  storm chance  damage  first color  last color
        EnviroEffectType.Freeze =>    CreateSettings(type, 0.6f,     5,     10,   0xb8ecff,   0x2a7fff),
        EnviroEffectType.Dehydrate => CreateSettings(type, 0.5f,     5,     10,   0xffe27a,   0xff3b1f),
        EnviroEffectType.Cursed =>    CreateSettings(type, 0,        0,     10,   0xd9a6ff,   0x8a1fd0),
        _ =>                          CreateSettings(type, 0.5f,     8,      0,   0xe6eef2,   0x8fa3ad),
    };

    static EnviroEffectSettings CreateSettings(EnviroEffectType type, float increment, float stormChance, float damage,
        uint firstColor, uint lastColor) => new()
        {
            useEnviroEffect = true,
            type = type,
            increment = increment,
            prefabSpawnChance = stormChance,
            damageAtMax = damage,
            hudColorStart = Color.FromRgb(firstColor),
            hudColorEnd = Color.FromRgb(lastColor),
        };

    public static string GetName(EnviroEffectType type) => type switch
    {
        EnviroEffectType.Freeze => "Snowstorms",
        EnviroEffectType.Dehydrate => "Sandstorms",
        EnviroEffectType.Cursed => "Curses",
        _ => "Fog",
    };
}
