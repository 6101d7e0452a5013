namespace Tormalyn;

/// <summary>Plays every moving prop below it, where no section does.</summary>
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
            FXManager.FXInitAnimatedSprite(animation, prop.Transform.Parent!, prop.Get<SpriteRenderer>()!, prop.Sprites);
            return animation;
        });
    }

    protected override void OnFrame()
    {
        foreach (var animation in Animations) FXManager.FXUpdateAnimatedSprite(animation);
    }
}
