namespace Tormalyn;

/// <summary>
/// A part of a section that looks different each time the section comes back. It changes when the section is gone, so
/// that the next picture is known before it is needed.
/// </summary>
public abstract class VariableSectionPart : Component
{
    public abstract void ChangeAppearance();
}

/// <summary>Shows its views in turn.</summary>
public sealed class SpriteCycler : VariableSectionPart
{
    public Sprite[] sprites = [];
    int shown = -1;

    public override void ChangeAppearance()
    {
        shown = (shown + 1) % sprites.Length;
        Get<SpriteRenderer>()!.Sprite = sprites[shown];
    }
}

/// <summary>A place beside the road where something else stands each time, or nothing.</summary>
public sealed class RoadsideProp : VariableSectionPart
{
    /// <summary>The frames of each thing that may stand here.</summary>
    public List<Sprite>[] choices = [];

    /// <summary>How many times in a hundred the place is free.</summary>
    public int emptyChance = 40;

    /// <summary>How far up or down the road it may be moved.</summary>
    public float maxOffsetY = 0.6f;

    float y;

    protected override void OnCreate() => y = Transform.LocalPosition.Y;

    public override void ChangeAppearance()
    {
        var (picture, movement) = (Get<SpriteRenderer>()!, Get<EnviroAnimSprite>()!);
        picture.Enabled = !ZelkUtils.RollChance(emptyChance);
        movement.Sprites = choices[Rng.Range(0, choices.Length)];
        picture.Sprite = movement.Sprites[0];
        Transform.LocalPosition = Transform.LocalPosition with { Y = y + Rng.Range(-maxOffsetY, maxOffsetY) };
    }
}
