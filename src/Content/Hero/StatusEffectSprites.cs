namespace Tormalyn.Content;

/// <summary>
/// Animations on the hero that show his status effects, such as poison or haste. Their sprites are drawn relative to
/// the hero's feet.
/// </summary>
static class StatusEffectSprites
{
    public static IEnumerable<Node> All =>
    [
        Animation("fxStunned"),
        Animation("fxPoison"),
        Animation("fxFreezing"),
        Animation("fxBurning"),
        Animation("fxSlow"),
        Animation("fxGooed"),
        Animation("fxHaste"),
        Animation("fxDodge"),
        Animation("fxCurse"),
        new("fxFreeze", at: (0, HeroTemplates.FeetY - 0.03f), active: false)
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = "Freeze_FX_0";
                s.Color = Color.White.WithAlpha(0.85f);
            }),
            With<SortOnLayer>(s =>
            {
                s.useParentTransform = true;
                s.offSetY = -0.3f;
            }),
        },
    ];

    static Node Animation(string name) => new(name, at: (0, HeroTemplates.FeetY), active: false, scale: 1.3f)
    {
        With<SpriteRenderer>(s => s.Sprite = name + "_0"),
        With<Animator>(a => a.Clips = [new("Idle", name, 0.5f) { Loops = true }]),
        With<SortOnLayer>(s =>
        {
            s.useParentTransform = true;
            s.offSetY = -0.2f;
        }),
    };
}
