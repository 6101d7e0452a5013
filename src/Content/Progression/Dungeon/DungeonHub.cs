namespace Tormalyn.Content;

/// <summary>
/// Templates for the fountain and the shop in the rest area of the daily dungeon. When they are created, their
/// components place them near the edges of the screen.
/// </summary>
public static class DungeonHub
{
    public static Node Fountain => new("Fountain")
    {
        With<FountainAccess>(),
        With<BoxCollider>(box =>
        {
            box.Size = new(1.6f, 1.6f);
            box.Offset = new(0, 0.6f);
        }),
        new("fountainOptions")
        {
            With<SpriteRenderer>(s => s.Sprite = "prop_fountain_0"),
            With<Animator>(a => a.Clips = [new("Idle", "prop_fountain", 0.5f) { Loops = true }]),
            With<SortOnLayer>(s => s.useParentTransform = true),
        },
        new("fountainEmpty", active: false)
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = "prop_fountain_0";
                s.Color = new(0.55f, 0.55f, 0.62f);
            }),
            With<SortOnLayer>(s => s.useParentTransform = true),
        },
    };

    public static Node ShopStand => new("dungeonShop", at: (0, 3.5f))
    {
        With<DungeonShopTrigger>(),
        With<BoxCollider>(box => box.Size = new(1.1f, 1.2f)),
        new("sprite", scale: 1.3f)
        {
            With<SpriteRenderer>(s => s.Sprite = "nodeMerchant"),
            With<SortOnLayer>(s => s.useParentTransform = true),
        },
    };
}
