namespace Tormalyn.Content;

/// <summary>What hops out of the dead: one object that can be any of nine things.</summary>
static class CollectItemTemplate
{
    // The large ones heal at once.
    static readonly (string Child, string Picture, float Scale)[] looks =
    [
        ("sprite0", "coinGold_0", 0.7f),
        ("sprite1", "icon_levelUp", 0.5f),
        ("sprite2", "icon_smallItem", 0.6f),
        ("sprite3_large", "pickupHeart", 1),
        ("sprite4_large", "pickupMana", 1),
        ("sprite5", "coinEpic_0", 0.7f),
        ("sprite6", "icon_petorb", 0.5f),
        ("sprite7", "lootChest_0_Icon", 0.5f),
        ("sprite8", "lootChest_1_Icon", 0.5f),
    ];

    public static Node Pickup => new("CollectItem")
    {
        With<CollectItem>(),
        Each(looks.Select(look => new Node(look.Child, active: false, scale: look.Scale)
        {
            With<SpriteRenderer>(s => s.Sprite = look.Picture),
            With<SortOnLayer>(s => s.useParentTransform = true),
        })),
    };
}
