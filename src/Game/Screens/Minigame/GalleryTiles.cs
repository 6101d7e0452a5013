/*
 * Fills the two kinds of tiles in the mini-game gallery and lists the prizes that it shows. A tile
 * wraps a scene object that the caller has already built, and passes its index to the click
 * callback, so the index must match the tile's position in the caller's list. MiniGamePrizes
 * supplies the picture and texts for the prize tiles, in display order.
 */
namespace Tormalyn;

/// <summary>The tile of a game in the mini-game gallery.</summary>
public sealed class cmpGameMode
{
    public readonly int index;
    public readonly SceneObject root;
    public readonly Picture mainFrame, mainIcon;
    public readonly SceneObject selectedFrame;
    public readonly bool locked;

    public cmpGameMode(SceneObject root, int index, MapNodeDef node, Action<int> onClick)
    {
        this.root = root;
        this.index = index;
        // Read once, when the tile is built. The tile keeps this state even if the node is
        // unlocked later.
        locked = !node.GetIsUnlocked();
        mainFrame = root.Get<Picture>()!;
        selectedFrame = root.GetChild("Selected");
        mainIcon = root.Get<Picture>("Icon");
        mainIcon.SpriteName = "icon_Minigame_" + Invariant.Format(index);
        // Black tints the icon down to its silhouette, so a locked game is only hinted at.
        mainIcon.Color = locked ? Color.Black : Color.White;
        root.Get<Picture>("Lock").Alpha = locked ? 1 : 0;
        root.Get<ButtonOvi>()!.ClickCallback = () => onClick(index);
    }

    public void SetSelected(bool isSelected)
    {
        selectedFrame.SetActive(isSelected);
        root.Get<ButtonOvi>()!.SetButtonSprite(isSelected ? "frame_petIcon_selected" : "frame_petIcon");
    }
}

/// <summary>The tile of a possible prize in the mini-game gallery.</summary>
public sealed class cmpPrizeItem
{
    public readonly int index;
    public readonly Picture mainFrame, mainIcon;
    public readonly string name, description;

    public cmpPrizeItem(SceneObject root, int index, string icon, string name, string description, Action<int> onClick)
    {
        this.index = index;
        this.name = name;
        this.description = description;
        mainFrame = root.Get<Picture>()!;
        mainIcon = root.Get<Picture>("Icon");
        mainIcon.SpriteName = icon;
        root.Get<ButtonOvi>()!.ClickCallback = () => onClick(index);
    }
}

/// <summary>The possible prizes of challenges and mini-games, as listed in the gallery.</summary>
static class MiniGamePrizes
{
    static readonly int[] gearIds = [GearId.GoblinsToolkit, GearId.VenomGland, GearId.YetiHood, GearId.SkullPendant];

    /// <summary>
    /// The order here is the display order, which is why the ids aren't sorted. Each id also
    /// selects the icon: 14 gives "itemIcon_14".
    /// </summary>
    static readonly int[] itemIds =
    [
        0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 14, 15, 16, 19, 20, 21, 22, 25, 32, 35, 29, 30, 23, 24, 26, 46,
        27, 28, 31, 33, 34, 36, 37, 38, 41, 42, 43, 44, 48,
    ];

    /// <summary>
    /// Runs anew for each enumeration, looking up the texts as it goes. The four pieces of gear
    /// take positions 0 to 3, the plush 4, gold 5, and the items follow from 6.
    /// </summary>
    public static IEnumerable<(string Icon, string Name, string Description)> All
    {
        get
        {
            foreach (int id in gearIds)
            {
                // An id without a definition still yields an entry, with empty texts, so the
                // positions of later prizes don't shift.
                var gear = Game.GearM.GetGearByID(id);
                yield return ($"gearIcon_{id}", gear?.name ?? "", gear?.desc ?? "");
            }

            var plush = Game.KeyItemM.GetKeyItemByID(KeyItemId.GoblinKingPlush);
            yield return ($"keyItemIcon_{KeyItemId.GoblinKingPlush}", plush?.name ?? "", plush?.desc ?? "");

            yield return ("icon_shop_gold02", "Gold", "Various amounts of Gold.");

            foreach (int id in itemIds)
            {
                string name = Game.UseItemM.GetItemById(id)?.name ?? "";
                yield return ($"itemIcon_{id}", name, Game.UseItemM.GetItemDesc(id));
            }
        }
    }
}
