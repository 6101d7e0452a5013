namespace Tormalyn;

/// <summary>
/// The tab for consumables: an inventory with chests, pouches and buffs, and three slots for chests that can be opened
/// after some time.
/// </summary>
public sealed partial class CmpRelics : CmpActiveTab
{
    const int chestSlots = 3;
    const float cellScale = 0.95f;

    public Dictionary<string, Component> components = [];

    /// <summary>One cell for each slot of the inventory, in the same order.</summary>
    public List<cmpInvUseItem> cmpListItems = [];

    /// <summary>Index of the selected item, or -1.</summary>
    public int selectedInvUseItem = -1;

    /// <summary>Index of the selected chest slot, or -1.</summary>
    public int selectedChestIndex = -1;

    public SceneObject invPrefab = Resources.FindTemplate("UI/Cmps/cmpUseInvItem")!;

    Grid bag;
    ScrollView bagView;
    ButtonOvi use, claim, open, openNow;
    Label name, desc, claimLabel, openNowLabel, openNowHint;
    Picture icon, iconFrame, timeFill, dim;
    readonly ChestSlot[] chests = new ChestSlot[chestSlots];

    static UseItemInventory Bag => Game.CurPlayerInv;

    T Named<T>(string name) where T : Component => components.GetRequired<T>(name);

    protected override void OnCreate()
    {
        Game.DicAll(Object, out components);
        bag = Named<Grid>("InventoryGrid");
        bagView = Named<ScrollView>("Inventory");
        name = Named<Label>("Desc_Name");
        desc = Named<Label>("Desc_Desc");
        icon = Named<Picture>("Desc_Icon");
        iconFrame = Named<Picture>("Desc_IconFrameInner");
        timeFill = Named<Picture>("Desc_TimeFill");
        dim = Named<Picture>("Desc_Dim");
        claimLabel = Named<Label>("ClaimButton_label");
        openNowLabel = Named<Label>("OpenNowButton_label");
        openNowHint = Named<Label>("Desc_OpenNow");
        use = Key("UseButton", UseSelectedItem);
        claim = Key("ClaimButton", TryClaimSelectedItem);
        open = Key("OpenButton", OpenSelectedChest);
        openNow = Key("OpenNowButton", PayAndOpenChest);
        for (int i = 0; i < chestSlots; i++)
        {
            int slot = i;
            string chest = "Chest" + (slot + 1);
            Key(chest, () => HandleChestSlotClick(slot));
            chests[slot] = new(Named<Picture>(chest + "_Icon"), Named<Picture>(chest + "_TimeFill"), Named<Label>(chest + "_TimeAmount"),
                Named<Picture>(chest + "_Selected"), Named<Picture>(chest + "_Empty"));
        }
    }

    ButtonOvi Key(string name, Action click)
    {
        var button = Named<ButtonOvi>(name);
        button.ClickCallback = click;
        return button;
    }

    public override void Init()
    {
        Bag.Organize();
        Game.CurPlayer.aquiredNewConsumables = false;
        panelPlayer.notifItems.SetActive(false);
        FillBag();
        HandleClickItem(0);
        if (!SaveDataManager.SaveData.sawConsumableInventory)
        {
            SaveDataManager.SaveData.sawConsumableInventory = true;
            Game.PopupM.ShowNotice("Inventory", "Items that can be used outside of gameplay will appear in here.");
        }

        bag.Reposition();
        bagView.ResetPosition();
    }

    void FillBag()
    {
        foreach (var cell in cmpListItems) cell.go.Destroy();
        cmpListItems.Clear();
        for (int i = 0; i < Bag.items!.Count; i++)
        {
            int index = i;
            var cell = new cmpInvUseItem(invPrefab.TemplateNode!.BuildAsChildOf(bag.Transform), index);
            cell.go.Transform.LocalScale = cell.button.startingScale = new(cellScale, cellScale, 0);
            Fill(cell, Bag.items[index]);
            cell.SetFrameColor(false);
            cell.button.ClickCallback = () => HandleClickItem(index);
            cmpListItems.Add(cell);
        }
    }

    static void Fill(cmpInvUseItem cell, UseableItem? item)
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
        if (TimedBuffManager.IsTimedBuffType(item)) cell.SetFromDef(TimedBuffManager.DefFromUseableItem(item));
        else
        {
            cell.name = UseItemInventory.GetName(item);
            cell.description = UseItemInventory.GetDesc(item);
            cell.mainIcon.SpriteName = UseItemInventory.GetIcon(item);
        }
    }

    /// <summary>Selects an item or a chest slot, shows its name, description and icon, and hides all buttons.</summary>
    void Look(int item, int chest, string name, string desc, string icon)
    {
        selectedInvUseItem = item;
        selectedChestIndex = chest;
        this.name.Text = name;
        this.desc.Text = desc;
        this.icon.SpriteName = icon;
        this.icon.Alpha = icon == "" ? 0 : 1;
        foreach (var part in new Component[] { dim, iconFrame, use, claim, openNowHint }) part.Object.SetActive(false);
        foreach (var cell in cmpListItems) cell.SetFrameColor(cell.index == item);
        ApplyChestInfo();
    }

    public void HandleClickItem(int index)
    {
        if (cmpListItems.ElementAtOrDefault(index) is not { } cell) return;

        Look(index, -1, cell.name, cell.description, cell.mainIcon.SpriteName);
        claimLabel.Text = "USE";
        if (cell.item is { } item) Offer(cell, item);
        panelPlayer.SetInvNotif();
    }

    void Offer(cmpInvUseItem cell, UseableItem item)
    {
        item.isNew = false;
        cell.newLabel.Object.SetActive(false);
        switch (item.itemType)
        {
            case UseableItemType.LootChestTier3:
                claimLabel.Text = "OPEN";
                claim.Object.SetActive(true);
                break;
            case < UseableItemType.LootChestTier3 when LootChestManager.CanAquireNewChest:
                claim.Object.SetActive(true);
                break;
            case < UseableItemType.LootChestTier3:
                desc.Text = "[FF0B15]No available slots right now![-]";
                break;
            default:
                iconFrame.Object.SetActive(cell.timedBuffDef is not null);
                iconFrame.SpriteName = cell.innerFrame.SpriteName;
                use.Object.SetActive(true);
                break;
        }
    }

    public void TryClaimSelectedItem()
    {
        if (!LootChestManager.CanAquireNewChest
            && cmpListItems[selectedInvUseItem].item is not { itemType: UseableItemType.LootChestTier3 })
            Game.PopupM.ShowNotice("Sorry!", "No Gifting slots available at this time.");
        else UseSelectedItem();
    }

    public void UseSelectedItem()
    {
        if (cmpListItems.ElementAtOrDefault(selectedInvUseItem) is { item: { } item } && Bag.HandleUse(item))
        {
            Bag.items![selectedInvUseItem] = null;
            SaveDataManager.SavePlayerData();
        }

        Init();

        // The next item is selected now, and a second tap on USE would use it by accident.
        PopupManager.IgnoreDoubleTap();
    }
}
