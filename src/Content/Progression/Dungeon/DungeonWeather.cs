namespace Tormalyn.Content;

/// <summary>How fast each weather comes over a level, and the colors of its meter.</summary>
static class DungeonWeather
{
    public static EnviroEffectSettings CreateSettings(EnviroEffectType type) => type switch
    {
        //                                  a second  storms  hurts  from        to
        EnviroEffectType.Freeze =>    Make(type, 0.6f,   5,     10,   0xb8ecff,   0x2a7fff),
        EnviroEffectType.Dehydrate => Make(type, 0.5f,   5,     10,   0xffe27a,   0xff3b1f),
        EnviroEffectType.Cursed =>    Make(type, 0,      0,     10,   0xd9a6ff,   0x8a1fd0),
        _ =>                          Make(type, 0.5f,   8,      0,   0xe6eef2,   0x8fa3ad),
    };

    public static string GetName(EnviroEffectType type) => type switch
    {
        EnviroEffectType.Freeze => "Snow Storms",
        EnviroEffectType.Dehydrate => "Sand Storms",
        EnviroEffectType.Cursed => "Curses",
        _ => "Fog",
    };

    static EnviroEffectSettings Make(EnviroEffectType type, float increment, float storms, float damage, uint from, uint to) => new()
    {
        useEnviroEffect = true, type = type, increment = increment, prefabSpawnChance = storms, damageAtMax = damage,
        hudColorStart = Color.FromRgb(from), hudColorEnd = Color.FromRgb(to),
    };
}
