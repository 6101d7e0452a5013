namespace Tormalyn;

/// A part of a section that looks different each time the section comes back. It changes when the section is gone,
/// so that the next picture is known before it is needed.
public abstract class VariableSectionPart : Component
{
    public abstract void ChangeAppearance();
}

/// Shows its views in turn.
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

/// A place beside the road where something else stands each time, or nothing.
public sealed class RoadsideProp : VariableSectionPart
{
    /// The frames of each thing that may stand here.
    public List<Sprite>[] choices = [];

    /// How many times in a hundred the place is free.
    public int emptyChance = 40;

    /// How far up or down the road it may be moved.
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
