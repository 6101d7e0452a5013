namespace Art;

enum ArmorStyle { Cloth, Leather, Scale, Plate, Robe, Fur, Bone, Dragon, Leaf, Crystal }

enum Headgear
{
    None, Cap, Hood, Beast, Horned, Winged, Crown, Mask, Feather, Wizard, Helm, Skull, Goggles, Toadstool, Pot, Turban,
}

enum ShoulderPads { None, Round, Spikes, Fur, Leaves, Skulls, Gems }

enum BackItem { None, Cape, Torn, Wings, BatWings, Shell }

/// <summary>
/// The look of the hero in one suit of armor: its style and three colors, and the items on his head, shoulders and
/// back. Capes and wings have the main color, unless <paramref name="BackColor"/> is set. The hero always wears his
/// scarf.
/// </summary>
sealed record Outfit(
    int Id, string Name, ArmorStyle Style, uint Main, uint Second, uint Accent, Headgear Head = Headgear.None,
    ShoulderPads Pads = ShoulderPads.None, BackItem Back = BackItem.None, uint? BackColor = null)
{
    static readonly Tone hide = Tone.FromRgb(0x9a5a34);
    static readonly Tone trousers = Tone.FromRgb(0x5d4a63);

    bool IsHard => Style is ArmorStyle.Plate or ArmorStyle.Crystal or ArmorStyle.Dragon;

    float Gloss => Style switch
    {
        ArmorStyle.Plate => 0.7f,
        ArmorStyle.Crystal => 0.9f,
        ArmorStyle.Dragon => 0.35f,
        _ => 0,
    };

    public Tone Cloth => Tone.FromRgb(Main, Gloss);
    public Tone Trim => Tone.FromRgb(Second, IsHard ? 0.4f : 0);
    public Tone AccentTone => Tone.FromRgb(Accent, 0.4f);
    public Tone BackTone => Tone.FromRgb(BackColor ?? Main);
    public Tone Glove => IsHard ? Trim : hide;
    public Tone Legs => IsHard || Style == ArmorStyle.Fur ? Cloth.Darker(0.25f) : trousers;
    public Tone ShieldRim => IsHard ? Trim : Tone.FromRgb(0xb9c4d6, 0.5f);

    public Tone Sleeve => Style switch
    {
        ArmorStyle.Leather or ArmorStyle.Bone or ArmorStyle.Leaf => Trim,
        _ => Tone.FromRgb(Main),
    };

    public Tone Boots => Style switch
    {
        ArmorStyle.Cloth or ArmorStyle.Robe or ArmorStyle.Leaf => hide.Darker(0.08f),
        ArmorStyle.Leather => Trim.Darker(0.2f),
        ArmorStyle.Bone => Cloth.Darker(0.2f),
        _ => Cloth.Darker(0.12f),
    };

    /// <summary>The color of the emblem on the hero's shield: dark on a light shield, light on a dark one.</summary>
    public SKColor Emblem
    {
        get
        {
            var accent = AccentTone.Base;
            float brightness = accent.Red * 0.3f + accent.Green * 0.6f + accent.Blue * 0.1f;
            return brightness > 185 ? Trim.Darker(0.3f).Base : new(0xffffedc4);
        }
    }

    /// <summary>The height of the hair under the headgear, from 0 to 1.</summary>
    public float HairHeight => Head switch
    {
        Headgear.None or Headgear.Crown or Headgear.Mask or Headgear.Goggles => 1,
        Headgear.Hood or Headgear.Beast or Headgear.Helm or Headgear.Turban => 0.66f,
        _ => 0.8f,
    };
}
