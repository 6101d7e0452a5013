namespace Tormalyn.Content;

/// <summary>
/// Template for the items that a defeated enemy drops. It has a child for each type of item, and the game activates one
/// of them.
/// </summary>
static class CollectItemTemplate
{
    // Items with "_large" in the name take effect as soon as they are collected.
    static readonly (string ChildName, string Sprite, float Scale)[] children =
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

    public static Node CollectItem => new("CollectItem")
    {
        With<CollectItem>(),
        Each(children.Select(child => new Node(child.ChildName, active: false, scale: child.Scale)
        {
            With<SpriteRenderer>(s => s.Sprite = child.Sprite),
            With<SortOnLayer>(s => s.useParentTransform = true),
        })),
    };
}
