namespace Art;

public static partial class Hero
{
    enum ArmorStyle { Cloth, Leather, Scale, Plate, Robe, Fur, Bone, Dragon, Leaf, Crystal }
    enum Headgear
    {
        None, Cap, Hood, Beast, Horned, Winged, Crown, Mask, Feather, Wizard, Helm, Skull, Antlers, Goggles, Toadstool, Pot, Turban,
    }

    enum ShoulderPads { None, Round, Spikes, Fur, Leaves, Skulls, Gems }
    enum BackItem { None, Cape, Torn, Wings, BatWings, Shell }

    /// <summary>
    /// The look of the hero in one armor: its style and three colors, and what he wears on head, shoulders and back.
    /// Capes and wings have the main color, unless <c>BackColor</c> is set. He always wears his scarf.
    /// </summary>
    sealed record Outfit(
        int Id, string Name, ArmorStyle Build, uint Main, uint Second, uint Accent, Headgear Head = Headgear.None,
        ShoulderPads Pads = ShoulderPads.None, BackItem Back = BackItem.None, uint? BackColour = null)
    {
        static readonly Tone Hide = Tone.FromRgb(0x9a5a34), Trousers = Tone.FromRgb(0x5d4a63);

        bool Hard => Build is ArmorStyle.Plate or ArmorStyle.Crystal or ArmorStyle.Dragon;
        float Shine =>
            Build switch { ArmorStyle.Plate => 0.7f, ArmorStyle.Crystal => 0.9f, ArmorStyle.Dragon => 0.35f, _ => 0 };

        public Tone Cloth => Tone.FromRgb(Main, Shine);
        public Tone Trim => Tone.FromRgb(Second, Hard ? 0.4f : 0);
        public Tone Mark => Tone.FromRgb(Accent, 0.4f);
        public Tone Behind => Tone.FromRgb(BackColour ?? Main);
        public Tone Sleeve =>
            Build is ArmorStyle.Leather or ArmorStyle.Bone or ArmorStyle.Leaf ? Trim : Tone.FromRgb(Main);
        public Tone Glove => Hard ? Trim : Hide;
        public Tone Legs => Hard || Build == ArmorStyle.Fur ? Cloth.Darker(0.25f) : Trousers;
        public Tone Boots =>
            Build switch
            {
                ArmorStyle.Cloth or ArmorStyle.Robe or ArmorStyle.Leaf => Hide.Darker(0.08f),
                ArmorStyle.Leather => Trim.Darker(0.2f),
                ArmorStyle.Bone => Cloth.Darker(0.2f),
                _ => Cloth.Darker(0.12f),
            };
        public Tone Rim => Hard ? Trim : Tone.FromRgb(0xb9c4d6, 0.5f);

        /// <summary>The color of the emblem on his shield: light on a dark shield, dark on a light one.</summary>
        public SKColor Emblem =>
            Mark.Base.Red * 0.3f + Mark.Base.Green * 0.6f + Mark.Base.Blue * 0.1f > 185
                ? Trim.Darker(0.3f).Base
                : new(0xffffedc4);

        /// <summary>How much of the hair is visible, from 0 to 1.</summary>
        public float Hair => Head switch
        {
            Headgear.None or Headgear.Crown or Headgear.Mask or Headgear.Goggles or Headgear.Antlers => 1,
            Headgear.Hood or Headgear.Beast or Headgear.Helm or Headgear.Turban => 0.66f,
            _ => 0.8f,
        };
    }
}
