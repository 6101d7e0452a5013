namespace Tormalyn.Content;

/// <summary>
/// Templates for items on the road that trigger an event, and for the flag at the hero's best distance.
/// </summary>
static class EventItems
{
    static readonly string[] names =
    [
        "Hero", "Mage", "Knight", "Note", "Quest", "Revive", "RuneTablet",
        "KeyItemLeash", "KeyItemWhistle", "KeyItemEpicWallet",
        "KeyItemGladiatorsCoin", "KeyItemSorcerersMark", "KeyItemWanderersTrinket", "KeyItemWorldMap",
    ];

    public static void Register()
    {
        foreach (string name in names) Resources.Add("Prefabs/EventItem_" + name, () => Item("EventItem_" + name));
        Resources.Add("Prefabs/prefabBestDistance", () => BestDistanceFlag);
    }

    static Node Item(string name) => new(name, tag: "Event")
    {
        With<EventItem>(),
        With<BoxCollider>(box => box.Size = new(1, 0.8f)),
        new("spriteItem")
        {
            With<SpriteRenderer>(s => s.Sprite = name),
            With<SortOnLayer>(s => s.useParentTransform = true),
        },
    };

    /// <summary>The flag stands beside the road, so that the hero doesn't run into it.</summary>
    static Node BestDistanceFlag => new("prefabBestDistance")
    {
        With<StayOnGround>(),
        new("flag", at: (2.3f, 0), scale: 1.2f)
        {
            With<SpriteRenderer>(s => s.Sprite = "prop_flag_best_0"),
            With<Animator>(a => a.Clips = [new("Idle", "prop_flag_best", 0.6f) { Loops = true }]),
            With<SortOnLayer>(),
        },
    };
}
