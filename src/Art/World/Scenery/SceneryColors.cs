/*
 * Holds shared tones, which Tone.FromRgb derives from one color each, in some cases with a second
 * argument.
 */
using static Art.Brushes;

namespace Art;

/// <summary>Colors of materials that several areas share.</summary>
static class SceneryColors
{
    public static readonly Tone Red = Tone.FromRgb(0xd9503a);
    public static readonly Tone Gold = Tone.FromRgb(0xf2b632, 0.5f);
    public static readonly Tone Bone = Tone.FromRgb(0xf3e6c4);
    public static readonly Tone Rope = Tone.FromRgb(0xc9a46a);
    public static readonly Tone Iron = Tone.FromRgb(0x8b8fa3, 0.4f);
    public static readonly Tone Oak = Tone.FromRgb(0xa06a3e);
    public static readonly Tone Straw = Tone.FromRgb(0xe6bd5c);
    /// <summary>
    /// Replaces two derived colors, so snow turns blue in shade and pure white in light.
    /// </summary>
    public static readonly Tone Snow = Tone.FromRgb(0xeaf4fb) with { Shade = Rgb(0xa9c4e2), Light = Rgb(0xffffff) };
}
