namespace Tormalyn;

/// <summary>A game in the list of the gallery.</summary>
public sealed class cmpGameMode
{
    public readonly int index;
    public readonly SceneObject root;
    public readonly Picture mainFrame, mainIcon;
    public readonly SceneObject selectedFrame;
    public readonly bool locked;

    public cmpGameMode(SceneObject root, int index, MapNodeDef node, Action<int> click)
    {
        (this.root, this.index, locked) = (root, index, !node.GetIsUnlocked());
        mainFrame = root.Get<Picture>()!;
        selectedFrame = root.GetChild("Selected");
        mainIcon = root.Get<Picture>("Icon");
        (mainIcon.SpriteName, mainIcon.Color) = ("icon_Minigame_" + Invariant.Format(index), locked ? Color.Black : Color.White);
        root.Get<Picture>("Lock").Alpha = locked ? 1 : 0;
        root.Get<ButtonOvi>()!.ClickCallback = () => click(index);
    }

    public void SetSelected(bool isSelected)
    {
        selectedFrame.SetActive(isSelected);
        root.Get<ButtonOvi>()!.SetButtonSprite(isSelected ? "frame_petIcon_selected" : "frame_petIcon");
    }
}

/// <summary>Something that can be won there.</summary>
public sealed class cmpPrizeItem
{
    public readonly int index;
    public readonly Picture mainFrame, mainIcon;
    public readonly string name, description;

    public cmpPrizeItem(SceneObject root, int index, string icon, string name, string description, Action<int> click)
    {
        (this.index, this.name, this.description) = (index, name, description);
        mainFrame = root.Get<Picture>()!;
        mainIcon = root.Get<Picture>("Icon");
        mainIcon.SpriteName = icon;
        root.Get<ButtonOvi>()!.ClickCallback = () => click(index);
    }
}

/// <summary>What challenges and small games can bring, as the gallery tells it.</summary>
static class MiniGamePrizes
{
    static readonly int[] gear = [GearId.GoblinsToolkit, GearId.VenomGland, GearId.YetiHood, GearId.SkullPendant];
    static readonly int[] items =
    [
        0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 14, 15, 16, 19, 20, 21, 22, 25, 32, 35, 29, 30, 23, 24, 26, 46,
        27, 28, 31, 33, 34, 36, 37, 38, 41, 42, 43, 44, 48,
    ];

    public static IEnumerable<(string Icon, string Name, string Description)> All =>
    [
        .. gear.Select(id => Game.GearM.GetGearByID(id) is var found ? ($"gearIcon_{id}", found?.name ?? "", found?.desc ?? "") : default),
        Game.KeyItemM.GetKeyItemByID(KeyItemId.GoblinKingPlush) is var key
            ? ($"keyItemIcon_{KeyItemId.GoblinKingPlush}", key?.name ?? "", key?.desc ?? "")
            : default,
        ("icon_shop_gold02", "Gold", "Various amounts of Gold."),
        .. items.Select(id => ($"itemIcon_{id}", Game.UseItemM.GetItemById(id)?.name ?? "", Game.UseItemM.GetItemDesc(id))),
    ];
}
