namespace Tormalyn;

/// A part of a section that looks different each time the section comes back. It changes when the section is gone,
/// so that the next picture is known before it is needed.
public abstract class Changing : Component
{
    public abstract void Change();
}

/// Shows its views in turn.
public sealed class OtherViews : Changing
{
    public Sprite[] views = [];
    int shown = -1;

    public override void Change()
    {
        shown = (shown + 1) % views.Length;
        Get<SpriteRenderer>()!.Sprite = views[shown];
    }
}

/// A place beside the road where something else stands each time, or nothing.
public sealed class RoadsideProp : Changing
{
    /// The frames of each thing that may stand here.
    public List<Sprite>[] choices = [];

    /// How many times in a hundred the place is free.
    public int freeChance = 40;

    /// How far up or down the road it may be moved.
    public float stray = 0.6f;

    float y;

    protected override void OnCreate() => y = Transform.LocalPosition.Y;

    public override void Change()
    {
        var (picture, movement) = (Get<SpriteRenderer>()!, Get<EnviroAnimSprite>()!);
        picture.Enabled = !ZelkUtils.RollChance(freeChance);
        movement.Sprites = choices[Chance.Range(0, choices.Length)];
        picture.Sprite = movement.Sprites[0];
        Transform.LocalPosition = Transform.LocalPosition with { Y = y + Chance.Range(-stray, stray) };
    }
}
