namespace Tormalyn.Content;

/// <summary>
/// What shows on the hero that something is wrong with him, or very right. All of it is drawn for one who stands on his
/// own feet.
/// </summary>
static class StatusEffectSprites
{
    public static IEnumerable<Node> All =>
    [
        Mark("fxStunned"), Mark("fxPoison"), Mark("fxFreezing"), Mark("fxBurning"), Mark("fxSlow"),
        Mark("fxGooed"), Mark("fxHaste"), Mark("fxDodge"), Mark("fxCurse"),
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

    static Node Mark(string name) => new(name, at: (0, HeroTemplates.FeetY), active: false, scale: 1.3f)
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
