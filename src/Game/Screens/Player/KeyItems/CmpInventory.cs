/*
 * Shows key items in a grid, with details, a toggle and an upgrade for the selected one. Init
 * creates the cells when the tab first opens, selects the first and updates the count.
 * UpdateSelected stores the selection in selectedID and selectedItem, repaints the cells and calls
 * UpdateInformation, which fills the details from these two fields. A selection must therefore
 * exist before UpdateInformation or Refresh is called. Cells and details take their icon color
 * from the same method, based on the status of the key item.
 */
namespace Tormalyn;

/// <summary>
/// The tab for key items. Lists all key items, even those that the hero hasn't found yet, and shows the details of the
/// selected one.
/// </summary>
public sealed class CmpInventory : CmpActiveTab, IRefreshable
{
    /// <summary>Index of yellow in <see cref="GameDetails.UIColors"/>.</summary>
    const int yellowIndex = 3;

    static readonly Color switchedOffColor = new(0.8f, 0.8f, 0.8f);
    static readonly Color notFoundColor = new(0.3f, 0.3f, 0.3f);
    static readonly Color dimmedFrameColor = new(0.4f, 0.4f, 0.4f);

    public int selectedID;
    public KeyItemDef selectedItem;
    public Widget containerInfo, containerUpgrade, containerFind;
    public Layer containerSelect;
    public ScrollView scrollView;
    public Grid grid;
    public Label labelCollected, labelName, labelDesc, labelLevel, labelUpgrade, labelFind;
    public Picture spriteIcon, spriteIconBG;
    public ButtonToggleKeyItem buttonToggle;
    public ButtonUpgradeKeyItem buttonUpgrade;

    /// <summary>The cells, which are only created once. Their colors are updated for the current hero.</summary>
    public readonly List<CmpKeyItemIcon> gridItems = [];

    protected override void OnCreate()
    {
        containerInfo = Get<Widget>("containerInfo");
        containerUpgrade = Get<Widget>("containerUpgrade");
        containerFind = Get<Widget>("containerFind");
        containerSelect = Get<Layer>("containerSelect");

        // The same object carries both the layer above and this scroll view.
        scrollView = Get<ScrollView>("containerSelect");
        grid = Get<Grid>("containerSelect/panelGrid");

        labelCollected = Get<Label>("labelCollected");
        labelName = Get<Label>("containerInfo/labelName");
        labelDesc = Get<Label>("containerInfo/labelDesc");
        labelLevel = Get<Label>("containerInfo/labelLevel");
        labelUpgrade = Get<Label>("containerUpgrade/labelUpgrade");
        labelFind = Get<Label>("containerFind/labelFind");
        spriteIcon = Get<Picture>("containerInfo/spriteIcon");
        spriteIconBG = Get<Picture>("containerInfo/spriteFrame/Sprite");

        buttonToggle = Get<ButtonToggleKeyItem>("containerInfo/buttonToggle");
        buttonUpgrade = Get<ButtonUpgradeKeyItem>("containerUpgrade/buttonUpgrade");
    }

    public override void Init()
    {
        // Later openings keep the cells and only repaint them through UpdateSelected. The list of
        // key items must not be empty, because the first cell is read right after this.
        if (gridItems.Count == 0) Populate(Game.Data.keyItems.keyItemsSorted);
        UpdateSelected(gridItems[0].keyItemDef.id);
        SetCollected();
        Game.CheckTip(TipId.KeyItems);
    }

    /// <summary>
    /// Returns the tab's own list, not a copy, so changes made by a caller affect the tab.
    /// </summary>
    public List<CmpKeyItemIcon> Populate(List<KeyItemDef> items)
    {
        grid.Fill(gridItems, "UI/Cmps/cmpKeyItemIcon", items, (cell, item) => cell.SetContent(this, item.id));
        return gridItems;
    }

    /// <summary>Shows how many key items the hero has found.</summary>
    public void SetCollected()
    {
        int[] counts = Game.KeyItemM.GetKeyItemsCollected();
        int foundCount = counts[0];
        int totalCount = counts[1];
        // A total of 0 doesn't count as complete, so 0/0 stays white, while 12/12 turns yellow.
        bool hasAll = totalCount > 0 && foundCount == totalCount;
        labelCollected.Text = $"Key Items Found: {foundCount}/{totalCount}";
        labelCollected.Color = hasAll ? ZelkUtils.HexToColor(GameDetails.UIColors[yellowIndex]) : Color.White;
    }

    /// <summary>Selects a key item and shows its details. With -1, the selection stays the same.</summary>
    public override void UpdateSelected(int id)
    {
        // Passing -1 repaints everything after a change of status or level. It needs an earlier
        // call with a real id, because the details read selectedItem.
        if (id != -1)
        {
            selectedID = id;
            selectedItem = Game.KeyItemM.GetKeyItemByID(id)!;
        }

        foreach (var cell in gridItems) cell.SetSelected(cell.keyItemDef.id == selectedID);
        UpdateInformation();
    }

    /// <summary>
    /// Updates only the details. The cells keep their old colors and labels until UpdateSelected
    /// runs, for which -1 is enough.
    /// </summary>
    public void Refresh() => UpdateInformation();

    public void UpdateInformation()
    {
        int level = selectedItem.GetLevel();
        int status = selectedItem.GetStatus();
        labelName.Text = selectedItem.name;
        labelDesc.Text = Game.KeyItemM.GetKeyItemDesc(selectedID, isUpgradeDesc: false);
        labelLevel.Text = Invariant.Format(level);
        labelLevel.Object.SetActive(level > 0);

        spriteIcon.SpriteName = "keyItemIcon_" + Invariant.Format(selectedID);
        spriteIcon.Color = GetIconColor(status);
        // The background only tells whether the key item is on. The icon above also separates
        // switched off from not found.
        spriteIconBG.Color = status == KeyItemStatus.On ? Color.White : dimmedFrameColor;

        buttonUpgrade.SetContent(this, selectedID);
        // The last index of values is the highest level. With four values, the upgrade shows at
        // levels 1 and 2, but not at 3 or for a key item at level 0.
        containerUpgrade.Object.SetActive(level > 0 && level < selectedItem.values.Length - 1);
        labelUpgrade.Text = Game.KeyItemM.GetKeyItemDesc(selectedID, isUpgradeDesc: true);

        buttonToggle.SetContent(selectedItem, this);
        // One label serves two cases: the findText of a key item that isn't found yet, and the
        // note about the highest level. In between, findText is still written, but the container
        // is hidden below.
        labelFind.Text = selectedItem.GetIsMaxLevel()
            ? $"{selectedItem.name} is at [{GameDetails.UIColors[yellowIndex]}]max level[-]"
            : selectedItem.findText;
        containerFind.Object.SetActive(status == KeyItemStatus.NotFound || selectedItem.GetIsMaxLevel());
    }

    /// <summary>
    /// Shared with the cells, so that an icon has the same color in the grid and in the details. A
    /// status other than NotFound and On gets the light gray.
    /// </summary>
    internal static Color GetIconColor(int status) => status switch
    {
        KeyItemStatus.NotFound => notFoundColor,
        KeyItemStatus.On => Color.White,
        _ => switchedOffColor,
    };
}

/// <summary>A cell for a key item. Key items that the hero hasn't found are dark.</summary>
public sealed class CmpKeyItemIcon : Component
{
    static readonly Color foundFrameColor = new(0.3f, 0.3f, 0.3f);

    public Label labelOff;
    public Picture spriteIcon, spriteSelected, spriteFrame;
    public CmpInventory cmpInventory;
    public ButtonSelectKeyItem buttonSelectKeyItem;
    public KeyItemDef keyItemDef;

    protected override void OnCreate()
    {
        labelOff = Get<Label>("labelOff");
        spriteIcon = Get<Picture>("spriteIcon");
        spriteSelected = Get<Picture>("spriteSelected");
        spriteFrame = Get<Picture>("spriteFrame");
        buttonSelectKeyItem = Get<ButtonSelectKeyItem>("buttonSelect");
    }

    public void SetContent(CmpInventory cmp, int id)
    {
        cmpInventory = cmp;
        // If there is no key item with this id, the cell keeps the definition that it had before.
        keyItemDef = Game.KeyItemM.GetKeyItemByID(id) ?? keyItemDef;
        spriteIcon.SpriteName = "keyItemIcon_" + Invariant.Format(keyItemDef.id);
        // Only possible once keyItemDef is set, because SetSelected reads its status.
        SetSelected(false);
        buttonSelectKeyItem.itemID = id;
        buttonSelectKeyItem.cmpInventory = cmp;
    }

    /// <summary>
    /// Also updates the label and the colors from the current status, so a call with an unchanged
    /// selection still refreshes the cell.
    /// </summary>
    public void SetSelected(bool on)
    {
        spriteSelected.Object.SetActive(on);
        labelOff.Object.SetActive(keyItemDef.GetStatus() == KeyItemStatus.Off);
        SetColor();
    }

    public void SetColor()
    {
        int status = keyItemDef.GetStatus();
        spriteIcon.Color = CmpInventory.GetIconColor(status);
        // Found key items share one frame color whether they are on or off; labelOff and the icon
        // show the difference.
        spriteFrame.Color = status == KeyItemStatus.NotFound ? Color.Black : foundFrameColor;
    }
}
