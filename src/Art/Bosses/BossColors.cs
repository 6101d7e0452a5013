/*
 * Holds colors as static fields that are set once and then read by drawing code. One static
 * initializer sets all of them, and CompiledCode adds it to the hash of code that reads a field
 * here, so changing a single color changes the hash of every function whose code uses any color of
 * this class.
 */
namespace Art;

/// <summary>Colors that several bosses and projectiles share.</summary>
static class BossColors
{
    public static readonly Tone Gold = Tone.FromRgb(0xf6b92c, 0.5f);
    public static readonly Tone Steel = Tone.FromRgb(0xb4bfd4, 0.5f);
    public static readonly Tone Ruby = Tone.FromRgb(0xe0304c, 0.9f);
    public static readonly Tone Bone = Tone.FromRgb(0xfff0cf);
    public static readonly Tone Wood = Tone.FromRgb(0xa8683a);
    public static readonly Tone Stone = Tone.FromRgb(0x9b93a8);
    public static readonly Tone Flame = Tone.FromRgb(0xff6a2a);
    public static readonly Tone FlameHeart = Tone.FromRgb(0xffd84a);
    public static readonly Tone Fleece = Tone.FromRgb(0xf4efff);
    public static readonly Tone Ermine = Tone.FromRgb(0xfff4e2);
    public static readonly Tone Spirit = Tone.FromRgb(0x3fe08a);
    public static readonly Tone Lace = Tone.FromRgb(0xffeef4);
    public static readonly Tone Frost = Tone.FromRgb(0x8fdcff, 0.8f);
    public static readonly Tone Pink = Tone.FromRgb(0xff6fb0);
    public static readonly Tone Blood = Tone.FromRgb(0xd62f45);
    public static readonly Tone SpiritHeart = Tone.FromRgb(0xd8ffd0);
    public static readonly Tone Cream = Tone.FromRgb(0xfff3dc);
    public static readonly Tone Mud = Tone.FromRgb(0x8f6a38, 0.25f);
    public static readonly Tone Moss = Tone.FromRgb(0x8fae3c);
    public static readonly Tone Claw = Tone.FromRgb(0xbdf6ff, 0.3f);

    /// <summary>
    /// SKColor takes the alpha from the first two hex digits, so the ff is needed to make these
    /// opaque; the tones above are given as red, green and blue only.
    /// </summary>
    public static readonly SKColor EyeWhite = new(0xfffffbee);
    public static readonly SKColor MouthColor = new(0xff5a1830);
    public static readonly SKColor Tongue = new(0xffe8607a);
    public static readonly SKColor Ember = new(0xffffc83a);
    public static readonly SKColor IceGlow = new(0xff8df5ff);
}
