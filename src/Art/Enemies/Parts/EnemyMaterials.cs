namespace Art;

/// <summary>The colors of what the weapons and the equipment of the enemies are made of.</summary>
static class EnemyMaterials
{
    public static readonly Tone Wood = Tone.FromRgb(0x9a5f34);
    public static readonly Tone Steel = Tone.FromRgb(0xb9c4d6, 0.7f);
    public static readonly Tone Bone = Tone.FromRgb(0xf3e6c4);
    public static readonly Tone Leather = Tone.FromRgb(0x7a4630);
}
