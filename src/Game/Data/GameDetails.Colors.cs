namespace Tormalyn;

/// <summary>The colors that other code selects by their enum values.</summary>
public static partial class GameDetails
{
    /// <summary>Color codes for texts, indexed by <see cref="E.UIColors"/>.</summary>
    public static readonly string[] UIColors = ["FFFFFF", "1BB6FF", "FF0B15", "FFC407", "13FFAA", "B25BFFFF"];

    /// <summary>Colors indexed by <see cref="E.Colors"/>.</summary>
    public static readonly Color[] globalColors =
    [
        Colors.DamageRed, Colors.HealGreen, Colors.ManaBlue, Colors.CautionYellow, Colors.Pink,
        Colors.Green, Colors.Red, Colors.DarkPurple, Colors.Brown, Colors.Grey,
    ];

    /// <summary>
    /// The colors of damage numbers, from yellow for little damage to red for a lot, with the damage from which each is
    /// used.
    /// </summary>
    static readonly (float MinDamage, Color Color)[] damageColors =
    [
        (0, new(0.93f, 0.66f, 0.11f)),
        (24, new(0.94f, 0.5f, 0.11f)),
        (74, new(0.94f, 0.29f, 0.11f)),
        (100, new(0.95f, 0.18f, 0.18f)),
    ];

    public static Color GetColor(E.Colors col) => globalColors[(int)col];

    public static Color GetDamageColor(float value)
    {
        int index = damageColors.Length - 1;
        while (index > 0 && value < damageColors[index].MinDamage) index--;
        return damageColors[index].Color;
    }
}
