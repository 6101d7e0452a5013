/*
 * Holds fixed colors that other code reads by name, and two methods that pick or build one. The
 * colors are written in two notations: a hexadecimal number for FromRgb, or fractions between 0
 * and 1 for the constructor. RGBA connects the two scales by dividing each channel by 255f without
 * limiting it, so 255 gives 1 and 510 would give 2. The fields are set once, when the class is
 * initialized, and can't be assigned again.
 */
namespace Tormalyn;

/// <summary>The colors of the interface, of hits and of runes.</summary>
public static class Colors
{
    public static readonly Color UIDefault = Color.White;
    public static readonly Color UIBlue = Color.FromRgb(0x1BB6FF);
    /// <summary>
    /// Each channel takes two hexadecimal digits, red first, so this is red 255, green 11 and blue
    /// 21.
    /// </summary>
    public static readonly Color UIRed = Color.FromRgb(0xFF0B15);
    public static readonly Color UIYellow = Color.FromRgb(0xFFC407);
    public static readonly Color UIYellowOL = Color.FromRgb(0x4B3901);
    public static readonly Color UITeal = Color.FromRgb(0x13FFAA);
    public static readonly Color UIPurple = Color.FromRgb(0xB25BFF);
    public static readonly Color UISelectedFrame = Color.FromRgb(0x1DFF00);
    public static readonly Color UIFillBarBG = Color.FromRgb(0x0C7B67);
    public static readonly Color UIFillBar = Color.FromRgb(0x15DFBA);

    public static readonly Color DamageRed = new(1, 0.33f, 0.33f);
    /// <summary>
    /// This is also the default deathColor of BattleObjectDef, so a change here reaches definitions
    /// that don't set their own.
    /// </summary>
    public static readonly Color HealGreen = new(0.3f, 1, 0.3f);
    public static readonly Color ManaBlue = new(0.2f, 0.33f, 0.95f);
    public static readonly Color CautionYellow = new(1, 0.8f, 0.2f);
    public static readonly Color Orange = Color.FromRgb(0xFF4500);
    public static readonly Color Pink = new(0.85f, 0.6f, 0.85f);
    public static readonly Color Green = new(0.33f, 0.6f, 0.05f);
    public static readonly Color Red = new(0.4f, 0.18f, 0.18f);
    public static readonly Color DarkPurple = new(0.65f, 0.4f, 0.65f);
    public static readonly Color Brown = new(0.3f, 0.2f, 0.15f);
    public static readonly Color Grey = new(0.35f, 0.35f, 0.35f);

    public static readonly Color DamageColor = Color.FromRgb(0xDD1D1D);
    public static readonly Color DamageColorPoison = Color.FromRgb(0x00D30F);
    public static readonly Color DamageColorFrost = Color.FromRgb(0x41FCFC);
    public static readonly Color DamageColorBurn = Color.FromRgb(0xFF6B02);
    public static readonly Color FrozenOutLineColor = Color.FromRgb(0x99F2FF);
    public static readonly Color CursedColorStart = Color.White;
    public static readonly Color CursedColorEnd = Color.FromRgb(0x6600FF);

    /// <summary>Opacity of the black background behind the last popup of a run.</summary>
    public const float FinalFadeDim = 151 / 255f;

    /// <summary>
    /// The numbers have gaps: 2, 7 and 8 have no color, so code can't count through them.
    /// </summary>
    public static readonly Color Rune_0 = Color.FromRgb(0x85CC0A);
    public static readonly Color Rune_1 = Color.FromRgb(0xCD20D8);
    public static readonly Color Rune_3 = Color.FromRgb(0xCB8A2D);
    public static readonly Color Rune_4 = Color.FromRgb(0xDF8450);
    public static readonly Color Rune_5 = Color.FromRgb(0xCD1B1B);
    public static readonly Color Rune_6 = Color.FromRgb(0x0257C0);
    public static readonly Color Rune_9 = Color.FromRgb(0x47D9A7);

    public static readonly Color[] ConfettiColors =
    [
        Color.FromRgb(0xFF0000), Color.FromRgb(0xFF7F00), Color.FromRgb(0xFFFF00), Color.FromRgb(0x00FF00),
        Color.FromRgb(0x0099FF), Color.FromRgb(0xFF66FF), Color.FromRgb(0x8F00FF),
    ];

    /// <summary>
    /// The length is passed as the upper bound, which relies on Rng.Range excluding it: seven
    /// colors give indexes 0 to 6. Colors added to the array are included automatically.
    /// </summary>
    public static Color RandConfettiColor() => ConfettiColors[Rng.Range(0, ConfettiColors.Length)];

    /// <summary>Creates a color from values between 0 and 255.</summary>
    public static Color RGBA(int r, int g, int b, int a) => new(r / 255f, g / 255f, b / 255f, a / 255f);
}
