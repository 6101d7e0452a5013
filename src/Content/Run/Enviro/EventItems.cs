namespace Tormalyn.Content;

/// <summary>What lies on the road with a story of its own, and the flag where the hero's best run ended.</summary>
static class EventItems
{
    static readonly string[] stories =
    [
        "Hero", "Mage", "Knight", "Note", "Quest", "Revive", "RuneTablet", "KeyItemLeash", "KeyItemWhistle", "KeyItemEpicWallet",
        "KeyItemGladiatorsCoin", "KeyItemSorcerersMark", "KeyItemWanderersTrinket", "KeyItemWorldMap",
    ];

    public static void Register()
    {
        foreach (string story in stories) Resources.Add("Prefabs/EventItem_" + story, () => Story("EventItem_" + story));
        Resources.Add("Prefabs/prefabBestDistance", () => BestFlag);
    }

    static Node Story(string name) => new(name, tag: "Event")
    {
        With<EventItem>(),
        With<BoxCollider>(box => box.Size = new(1, 0.8f)),
        new("spriteItem")
        {
            With<SpriteRenderer>(s => s.Sprite = name),
            With<SortOnLayer>(s => s.useParentTransform = true),
        },
    };

    /// <summary>At the roadside, where nobody runs into it.</summary>
    static Node BestFlag => new("prefabBestDistance")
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
