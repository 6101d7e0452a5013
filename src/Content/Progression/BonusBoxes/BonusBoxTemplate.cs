namespace Tormalyn.Content;

/// <summary>Template for the bonus box, a present that the hero finds on the road.</summary>
static class BonusBoxTemplate
{
    public static void Register() => Resources.Add("Prefabs/BonusBox", () => Box);

    static Node Box => new("BonusBox")
    {
        With<BonusBox>(box =>
        {
            box.miniChestSprite = "lootchest_icon_3_0";
            box.megaChestSprite = "lootchest_icon_4_0";
        }),
        new("Renderer", scale: 0.7f)
        {
            With<SpriteRenderer>(s => s.Sprite = "lootchest_icon_3_0"),
            With<SortOnLayer>(s => s.useParentTransform = true),
        },
    };
}
