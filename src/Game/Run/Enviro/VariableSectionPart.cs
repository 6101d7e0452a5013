namespace Tormalyn;

/// <summary>
/// A part of a section that looks different each time the section appears. It changes when the section is hidden, so
/// that the new texture can be loaded in time.
/// </summary>
public abstract class VariableSectionPart : Component
{
    public abstract void ChangeAppearance();
}

/// <summary>Shows its sprites one after the other.</summary>
public sealed class SpriteCycler : VariableSectionPart
{
    public Sprite[] sprites = [];
    int currentIndex = -1;

    public override void ChangeAppearance()
    {
        currentIndex = (currentIndex + 1) % sprites.Length;
        Get<SpriteRenderer>()!.Sprite = sprites[currentIndex];
    }
}

/// <summary>Shows a random prop next to the road, or nothing.</summary>
public sealed class RoadsideProp : VariableSectionPart
{
    /// <summary>The animation frames of each possible prop.</summary>
    public List<Sprite>[] choices = [];

    /// <summary>Percent chance that there is no prop.</summary>
    public int emptyChance = 40;

    /// <summary>Maximum distance by which the prop is moved up or down.</summary>
    public float maxOffsetY = 0.6f;

    float originalY;

    protected override void OnCreate() => originalY = Transform.LocalPosition.Y;

    public override void ChangeAppearance()
    {
        var renderer = Get<SpriteRenderer>()!;
        var animation = Get<EnviroAnimSprite>()!;
        renderer.Enabled = !ZelkUtils.RollChance(emptyChance);
        animation.Sprites = choices[Rng.Range(0, choices.Length)];
        renderer.Sprite = animation.Sprites[0];

        float y = originalY + Rng.Range(-maxOffsetY, maxOffsetY);
        Transform.LocalPosition = Transform.LocalPosition with { Y = y };
    }
}
