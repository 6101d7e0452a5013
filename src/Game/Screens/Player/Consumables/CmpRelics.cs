namespace Tormalyn;

/// <summary>
/// The bag with chests, pouches and buffs, and the three places where chests wait until they can be opened.
/// </summary>
public sealed partial class CmpRelics : CmpActiveTab
{
    const int chestSlots = 3;
    const float cellScale = 0.95f;

    public Dictionary<string, Component> components = [];

    /// <summary>One for each place in the bag, in its order.</summary>
    public List<cmpInvUseItem> cmpListItems = [];

    /// <summary>One of them is looked at; the other is -1.</summary>
    public int selectedInvUseItem = -1, selectedChestIndex = -1;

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
        (bag, bagView) = (Named<Grid>("InventoryGrid"), Named<ScrollView>("Inventory"));
        (name, desc) = (Named<Label>("Desc_Name"), Named<Label>("Desc_Desc"));
        (icon, iconFrame, timeFill, dim) = (Named<Picture>("Desc_Icon"), Named<Picture>("Desc_IconFrameInner"),
            Named<Picture>("Desc_TimeFill"), Named<Picture>("Desc_Dim"));
        (claimLabel, openNowLabel, openNowHint) =
            (Named<Label>("ClaimButton_label"), Named<Label>("OpenNowButton_label"), Named<Label>("Desc_OpenNow"));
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
            (cell.name, cell.description, cell.mainIcon.SpriteName, cell.mainIcon.Alpha) = ("Empty Slot", "Empty item slot", "", 0);
            return;
        }
        cell.newLabel.Object.SetActive(item.isNew);
        if (TimedBuffManager.IsTimedBuffType(item)) cell.SetFromDef(TimedBuffManager.DefFromUseableItem(item));
        else
            (cell.name, cell.description, cell.mainIcon.SpriteName) =
                (UseItemInventory.GetName(item), UseItemInventory.GetDesc(item), UseItemInventory.GetIcon(item));
    }

    /// <summary>What is told of something new begins with what is the same for all.</summary>
    void Look(int item, int chest, string name, string desc, string icon)
    {
        (selectedInvUseItem, selectedChestIndex) = (item, chest);
        (this.name.Text, this.desc.Text, this.icon.SpriteName, this.icon.Alpha) = (name, desc, icon, icon == "" ? 0 : 1);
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
        // The next thing in the bag is chosen now, and a second tap on USE was not meant for it.
        PopupManager.IgnoreDoubleTap();
    }
}
