namespace Tormalyn;

public static partial class GameDetails
{
    /// <summary>By <see cref="E.UIColors"/>.</summary>
    public static readonly string[] UIColors = ["FFFFFF", "1BB6FF", "FF0B15", "FFC407", "13FFAA", "B25BFFFF"];

    /// <summary>By <see cref="E.Colors"/>.</summary>
    public static readonly Color[] globalColors =
    [
        Colors.DamageRed, Colors.HealGreen, Colors.ManaBlue, Colors.CautionYellow, Colors.Pink,
        Colors.Green, Colors.Red, Colors.DarkPurple, Colors.Brown, Colors.Grey,
    ];

    /// <summary>From yellow for small hits to red for great ones.</summary>
    static readonly (float from, Color color)[] damageColors =
    [
        (0, new(0.93f, 0.66f, 0.11f)),
        (24, new(0.94f, 0.5f, 0.11f)),
        (74, new(0.94f, 0.29f, 0.11f)),
        (100, new(0.95f, 0.18f, 0.18f)),
    ];

    public static Color GetColor(E.Colors col) => globalColors[(int)col];

    public static Color GetDamageColor(float value)
    {
        int i = damageColors.Length - 1;
        while (i > 0 && value < damageColors[i].from) i--;
        return damageColors[i].color;
    }
}
