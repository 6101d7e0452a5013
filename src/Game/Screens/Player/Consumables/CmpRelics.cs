/*
 * Shows the inventory as a grid of cells, and the details of the one selected item or chest slot.
 * OnCreate collects the widgets by name and connects the buttons. Init organizes the inventory,
 * rebuilds the cells and selects the first one. A click on a cell goes through HandleClickItem to
 * Select, which clears the old details, and then to ShowButtonFor, which shows the fitting button.
 * Using an item ends in Init again, so that the cells match the changed inventory.
 */
namespace Tormalyn;

/// <summary>
/// The tab for consumables: an inventory with chests, pouches and buffs, and three slots for chests that can be opened
/// after some time.
/// </summary>
public sealed partial class CmpRelics : CmpActiveTab
{
    const int chestSlotCount = 3;
    const float cellScale = 0.95f;

    public Dictionary<string, Component> components = [];

    /// <summary>One cell for each slot of the inventory, in the same order.</summary>
    public List<cmpInvUseItem> cmpListItems = [];

    /// <summary>Index of the selected item, or -1.</summary>
    public int selectedInvUseItem = -1;

    /// <summary>Index of the selected chest slot, or -1.</summary>
    public int selectedChestIndex = -1;

    public SceneObject invPrefab = Resources.FindTemplate("UI/Cmps/cmpUseInvItem")!;

    Grid inventoryGrid;
    ScrollView inventoryView;
    ButtonOvi useButton, claimButton, openButton, openNowButton;
    Label nameLabel, descLabel, claimLabel, openNowLabel, openNowHint;
    Picture icon, iconFrame, timeFill, dim;
    readonly ChestSlot[] chests = new ChestSlot[chestSlotCount];

    static UseItemInventory Inventory => Game.CurPlayerInv;

    T GetComponentNamed<T>(string name) where T : Component => components.GetRequired<T>(name);

    protected override void OnCreate()
    {
        // Has to come first, because GetComponentNamed, and with it FindButton, reads from this
        // dictionary.
        Game.DicAll(Object, out components);
        inventoryGrid = GetComponentNamed<Grid>("InventoryGrid");
        inventoryView = GetComponentNamed<ScrollView>("Inventory");

        nameLabel = GetComponentNamed<Label>("Desc_Name");
        descLabel = GetComponentNamed<Label>("Desc_Desc");
        icon = GetComponentNamed<Picture>("Desc_Icon");
        iconFrame = GetComponentNamed<Picture>("Desc_IconFrameInner");
        timeFill = GetComponentNamed<Picture>("Desc_TimeFill");
        dim = GetComponentNamed<Picture>("Desc_Dim");

        claimLabel = GetComponentNamed<Label>("ClaimButton_label");
        openNowLabel = GetComponentNamed<Label>("OpenNowButton_label");
        openNowHint = GetComponentNamed<Label>("Desc_OpenNow");

        useButton = FindButton("UseButton", UseSelectedItem);
        claimButton = FindButton("ClaimButton", TryClaimSelectedItem);
        openButton = FindButton("OpenButton", OpenSelectedChest);
        openNowButton = FindButton("OpenNowButton", PayAndOpenChest);

        for (int i = 0; i < chestSlotCount; i++)
        {
            // The click handler needs its own copy: a lambda that captured i would see its final
            // value, 3, at each click. Slots count from 0 but widget names from 1, so slot 0
            // belongs to Chest1.
            int slot = i;
            string chest = "Chest" + (slot + 1);
            FindButton(chest, () => HandleChestSlotClick(slot));
            chests[slot] = new(
                GetComponentNamed<Picture>(chest + "_Icon"),
                GetComponentNamed<Picture>(chest + "_TimeFill"),
                GetComponentNamed<Label>(chest + "_TimeAmount"),
                GetComponentNamed<Picture>(chest + "_Selected"),
                GetComponentNamed<Picture>(chest + "_Empty"));
        }
    }

    ButtonOvi FindButton(string name, Action onClick)
    {
        var button = GetComponentNamed<ButtonOvi>(name);
        button.ClickCallback = onClick;
        return button;
    }

    /// <summary>
    /// Also runs after an item was used or a chest was opened, so the selection then returns to the
    /// first cell.
    /// </summary>
    public override void Init()
    {
        // A cell refers to its item by position, so the inventory must be organized before the
        // cells are built.
        Inventory.Organize();
        Game.CurPlayer.aquiredNewConsumables = false;
        panelPlayer.notifItems.SetActive(false);

        CreateCells();
        HandleClickItem(0);

        if (!SaveDataManager.SaveData.sawConsumableInventory)
        {
            SaveDataManager.SaveData.sawConsumableInventory = true;
            Game.PopupM.ShowNotice("Inventory", "Items that can be used outside of gameplay will appear in here.");
        }

        // The grid can only be arranged once the cells exist, and the scroll view is reset after
        // that.
        inventoryGrid.Reposition();
        inventoryView.ResetPosition();
    }

    void CreateCells()
    {
        // Starting from an empty list keeps cell i in step with Inventory.items[i], which
        // UseSelectedItem relies on when it clears a slot.
        foreach (var cell in cmpListItems) cell.go.Destroy();
        cmpListItems.Clear();
        for (int i = 0; i < Inventory.items!.Count; i++)
        {
            int index = i;
            var cell = new cmpInvUseItem(invPrefab.TemplateNode!.BuildAsChildOf(inventoryGrid.Transform), index);

            var scale = new Vector3(cellScale, cellScale, 0);
            cell.button.startingScale = scale;
            cell.go.Transform.LocalScale = scale;

            FillCell(cell, Inventory.items[index]);
            // Must follow FillCell, because the color depends on the content: here buffs get a
            // gray frame, other items and empty slots a black one.
            cell.SetFrameColor(false);
            cell.button.ClickCallback = () => HandleClickItem(index);
            cmpListItems.Add(cell);
        }
    }

    /// <summary>
    /// A null item is an empty slot. It keeps its cell, with texts for the details and an invisible
    /// icon, and newLabel stays hidden as the constructor left it.
    /// </summary>
    static void FillCell(cmpInvUseItem cell, UseableItem? item)
    {
        cell.item = item;
        if (item is null)
        {
            cell.name = "Empty Slot";
            cell.description = "Empty item slot";
            cell.mainIcon.SpriteName = "";
            cell.mainIcon.Alpha = 0;
            return;
        }

        cell.newLabel.Object.SetActive(item.isNew);
        if (TimedBuffManager.IsTimedBuffType(item))
        {
            // SetFromDef also sets timedBuffDef and the inner frame, which ShowButtonFor needs for
            // the frame in the details.
            cell.SetFromDef(TimedBuffManager.DefFromUseableItem(item));
        }
        else
        {
            cell.name = UseItemInventory.GetName(item);
            cell.description = UseItemInventory.GetDesc(item);
            cell.mainIcon.SpriteName = UseItemInventory.GetIcon(item);
        }
    }

    /// <summary>
    /// Selects either an item or a chest slot, and shows its details. The other index is -1. Hides all buttons.
    /// </summary>
    void Select(int itemIndex, int chestIndex, string name, string description, string iconName)
    {
        selectedInvUseItem = itemIndex;
        selectedChestIndex = chestIndex;
        nameLabel.Text = name;
        descLabel.Text = description;
        icon.SpriteName = iconName;
        icon.Alpha = iconName == "" ? 0 : 1;

        // Callers show what fits the selection after this, so Select must come first. The two
        // buttons for opening chests aren't in the list because ApplyChestInfo, called below,
        // switches them according to selectedChestIndex.
        foreach (var component in new Component[] { dim, iconFrame, useButton, claimButton, openNowHint })
        {
            component.Object.SetActive(false);
        }

        // For a chest slot itemIndex is -1, which matches no cell, so no item stays highlighted.
        foreach (var cell in cmpListItems) cell.SetFrameColor(cell.index == itemIndex);
        ApplyChestInfo();
    }

    public void HandleClickItem(int index)
    {
        // An index without a cell changes nothing, as when Init selects 0 in an empty inventory.
        if (cmpListItems.ElementAtOrDefault(index) is not { } cell) return;

        Select(index, -1, cell.name, cell.description, cell.mainIcon.SpriteName);
        claimLabel.Text = "USE";
        if (cell.item is { } item) ShowButtonFor(cell, item);
        // Comes after ShowButtonFor, which has just cleared isNew of the selected item.
        panelPlayer.SetInvNotif();
    }

    /// <summary>
    /// Shows the button for using the selected item. Small chests can only be used if a chest slot is free.
    /// </summary>
    void ShowButtonFor(cmpInvUseItem cell, UseableItem item)
    {
        item.isNew = false;
        cell.newLabel.Object.SetActive(false);
        // Relies on the order of the enum: values below LootChestTier3 are the small chests, and
        // values above it are used directly. The case with the condition must stand before the one
        // without, which then only catches small chests while no slot is free.
        switch (item.itemType)
        {
            case UseableItemType.LootChestTier3:
                claimLabel.Text = "OPEN";
                claimButton.Object.SetActive(true);
                break;
            case < UseableItemType.LootChestTier3 when LootChestManager.CanAquireNewChest:
                claimButton.Object.SetActive(true);
                break;
            case < UseableItemType.LootChestTier3:
                descLabel.Text = "[FF0B15]No available slots right now![-]";
                break;
            default:
                iconFrame.Object.SetActive(cell.timedBuffDef is not null);
                iconFrame.SpriteName = cell.innerFrame.SpriteName;
                useButton.Object.SetActive(true);
                break;
        }
    }

    public void TryClaimSelectedItem()
    {
        // The largest chest passes even if no slot is free. The list is indexed directly here, so
        // an item must be selected.
        if (!LootChestManager.CanAquireNewChest
            && cmpListItems[selectedInvUseItem].item is not { itemType: UseableItemType.LootChestTier3 })
        {
            Game.PopupM.ShowNotice("Sorry!", "No Gifting slots available at this time.");
            return;
        }

        UseSelectedItem();
    }

    public void UseSelectedItem()
    {
        var item = cmpListItems.ElementAtOrDefault(selectedInvUseItem)?.item;
        // Without a selection, or on an empty slot, item is null and HandleUse isn't called.
        bool wasUsed = item is not null && Inventory.HandleUse(item);
        if (wasUsed)
        {
            // The slot is emptied rather than removed, so the positions of the other items hold
            // until Init organizes the inventory. If the item wasn't used, nothing is saved, but
            // the tab is still rebuilt.
            Inventory.items![selectedInvUseItem] = null;
            SaveDataManager.SavePlayerData();
        }

        Init();

        // The next item is selected now, and a second tap on USE would use it by accident.
        PopupManager.IgnoreDoubleTap();
    }
}
