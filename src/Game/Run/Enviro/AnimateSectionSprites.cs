namespace Tormalyn;

/// <summary>
/// Animates all props among the children of this object. Used for backgrounds that have no <see cref="EnviroSection"/>.
/// </summary>
public sealed class AnimateSectionSprites : Component
{
    public EnviroAnimSprite[] SpriteGroups = [];
    public FXAnimatedSprite[] Animations = [];

    protected override void OnCreate()
    {
        SpriteGroups = [.. Object.All<EnviroAnimSprite>(inactive: true)];
        Animations = Array.ConvertAll(SpriteGroups, static prop =>
        {
            var animation = new FXAnimatedSprite();
            var renderer = prop.Get<SpriteRenderer>()!;
            FXManager.FXInitAnimatedSprite(animation, prop.Transform.Parent!, renderer, prop.Sprites);
            return animation;
        });
    }

    protected override void OnFrame()
    {
        foreach (var animation in Animations) FXManager.FXUpdateAnimatedSprite(animation);
    }
}
