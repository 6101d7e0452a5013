namespace Tormalyn;

/// <summary>The hero screen, which is shown between two runs. It has five tabs.</summary>
public sealed class PanelPlayer : Panel, IRefreshable
{
    const int tabCount = 5;
    const int consumablesTab = 4;
    const int chestTierCount = 12;

    static readonly string[] tabNames = ["cmpPlayer", "cmpInventory", "cmpPets", "cmpPrestige", "cmpRelics"];

    public int curTabIndex;
    public bool isShowing;
    public Widget containerMain, containerTabs, containerActive;

    /// <summary>Covers a tab that requires a key item which the hero hasn't found.</summary>
    public SceneObject containerLocked;

    /// <summary>Notification icon on the legend tab.</summary>
    public Picture spriteLegendNotification;

    /// <summary>Notification icon on the button of the premium shop.</summary>
    public Picture spriteShopNotif;

    /// <summary>Notification icon on the tab for consumables.</summary>
    public SceneObject notifItems;

    public CmpHeader cmpHeader;
    public readonly CmpActiveTab[] cmpActiveTabs = new CmpActiveTab[tabCount];
    public readonly ButtonPlayerTab[] buttonPlayerTab = new ButtonPlayerTab[tabCount];

    public SceneObject buttonPromo, buttonBundle, partyQuestNotif;
    public ButtonOvi buttonPartyQuest, buttonVIP, buttonHolidayShop, backButton;
    public Grid sideButtonGrid;

    /// <summary>
    /// True after the server was asked for a gift from the developers, which happens once per start of the game.
    /// </summary>
    public bool checkedForGift;

    protected override void OnCreate()
    {
        base.OnCreate();
        containerMain = Get<Widget>("containerMain");
        containerTabs = Get<Widget>("containerMain/containerTabs");
        containerActive = Get<Widget>("containerMain/containerActive");
        containerLocked = containerTabs.GetChild("containerLocked");
        cmpHeader = Get<CmpHeader>("cmpHeader");
        cmpHeader.SetContent(this);
        backButton = Get<ButtonOvi>("cmpHeader/buttonBack");

        sideButtonGrid = containerTabs.Get<Grid>("sideButtonGrid");
        buttonPromo = sideButtonGrid.GetChild("buttonPromo");
        buttonBundle = sideButtonGrid.GetChild("buttonBundle");
        buttonPartyQuest = FindSideButton("buttonPartyQuest", PopupManager.ShowPartyQuestPopup);
        buttonVIP = FindSideButton("buttonVIP", PopupManager.ShowVIP);
        buttonHolidayShop = FindSideButton("buttonHolidayShop", PopupManager.ShowHolidayShop);

        partyQuestNotif = buttonPartyQuest.GetChild("Notif");
        buttonPromo.SetActive(false);

        for (int i = 0; i < tabCount; i++)
        {
            cmpActiveTabs[i] = containerActive.Get<CmpActiveTab>(tabNames[i]);
            cmpActiveTabs[i].Object.SetActive(false);
            buttonPlayerTab[i] = containerTabs.Get<ButtonPlayerTab>("buttonTab" + i);
            buttonPlayerTab[i].panelPlayer = this;
        }

        spriteLegendNotification = buttonPlayerTab[3].Get<Picture>("spritePoints");
        notifItems = buttonPlayerTab[consumablesTab].GetChild("notifItems");
        spriteShopNotif = cmpActiveTabs[0].Get<Picture>("containerShops/buttonGoldShop/spriteNotif");
    }

    ButtonOvi FindSideButton(string name, Action onClick)
    {
        var button = sideButtonGrid.Get<ButtonOvi>(name);
        button.ClickCallback = onClick;
        return button;
    }

    protected override void OnEnable()
    {
        if (!Game.UI.Exists()) return;

        Game.UI.SetBundleState(BundleManager.HasOffer);
        buttonHolidayShop.Object.SetActive(Game.ServerSettings.ActiveEvent.EventType == E.EventType.Christmas);
        SetInvNotif();
    }

    /// <summary>Opens the tab with the index "Tab" in <paramref name="ctx"/>, or the first one.</summary>
    public override void Init(Context? ctx = null)
    {
        int tab = ctx is null ? 0 : ctx["Tab"];
        base.Init();
        isShowing = true;
        Object.SetActive(true);

        if (Game.CurPlayer.freeChest is null) LootChestManager.NewFreeChest(isFirst: true);
        if (Subscriptions.IsSubscribed && Game.CurPlayer.vipChest is null) LootChestManager.NewVIPChest(isFirst: true);
        UpdateTabButtons();
        SetActiveTab(tab);

        MetricTicker.SendOverMetrics();
        var saveData = SaveDataManager.SaveData;
        bool isInPartyQuest = saveData.goalInformation is not null && ServerManager.CurrentGlobalGoal is not null;
        if (isInPartyQuest) ServerManager.SendInProgressUpdate();

        saveData.aquiredChestCounts ??= [];
        while (saveData.aquiredChestCounts.Count < chestTierCount) saveData.aquiredChestCounts.Add(0);

        if (!checkedForGift) ServerManager.CheckForDevGift();
        checkedForGift = true;
        Game.droppingSnow = false;
        UpdateHeader();
    }

    public override void Hide()
    {
        isShowing = false;
        Object.SetActive(false);
    }

    public void SetActiveTab(int index)
    {
        if (!cmpActiveTabs[index].Object.ActiveSelf)
        {
            curTabIndex = index;
            for (int i = 0; i < tabCount; i++) cmpActiveTabs[i].Object.SetActive(i == index);
            UpdateTabButtons();
        }

        BundleManager.TryToApplyABundle();
        if (index == consumablesTab) _ = Game.CurPlayerInv;
        UpdateTab(index);
        SetLegendaryMark();
        CheckRequiresKeyItem();
        SetInvNotif();
    }

    void UpdateTab(int tab)
    {
        cmpActiveTabs[tab].panelPlayer = this;
        cmpActiveTabs[tab].Init();
    }

    /// <summary>Updates a tab if it is open. Other tabs are updated when they are opened.</summary>
    public void RefreshTab(int tab)
    {
        // Updating a tab resets the hero's attributes, which must not happen during a run.
        if (Game.UI.curPanel != UIManager.Panels.Player) return;

        UpdateHeader();
        if (tab == curTabIndex) UpdateTab(tab);
    }

    public void Refresh() => UpdateHeader();

    public void UpdateTabButtons()
    {
        for (int i = 0; i < tabCount; i++) buttonPlayerTab[i].SetState(i == curTabIndex);
    }

    public void UpdateHeader()
    {
        cmpHeader.UpdateHeader();
        SetInvNotif();
        SetLegendaryMark();
    }

    /// <summary>Shows a notification icon on the legend tab if the hero can start over as a legend.</summary>
    public void SetLegendaryMark() =>
        spriteLegendNotification.Object.SetActive(Game.PrestigeM.GetPotentialPerkPoints() > 0);

    /// <summary>Updates the notification icons for new items and for chests that can be opened.</summary>
    public void SetInvNotif()
    {
        bool canOpenVipChest = Subscriptions.IsSubscribed && CanOpen(LootChestManager.CurPlayerVIPChest);
        spriteShopNotif.Object.SetActive(canOpenVipChest || CanOpen(LootChestManager.CurPlayerFreeChest));

        bool hasNewItems = Game.CurPlayer.useItemInventory is { HasNew: true } || Game.CurPlayer.aquiredNewConsumables;
        notifItems.SetActive(hasNewItems || LootChestManager.HasChestToOpen);
    }

    /// <summary>
    /// True if the chest can be opened. A missing chest counts as ready, because a new one is created when it is
    /// needed.
    /// </summary>
    static bool CanOpen(LootChest? chest) => (int)LootChestManager.GetTimeLeftOnChest(chest).TotalSeconds <= 0;

    /// <summary>Locks the current tab if it requires a key item that the hero hasn't found.</summary>
    public void CheckRequiresKeyItem()
    {
        var button = buttonPlayerTab[curTabIndex];
        var requiredItem = button.requireKeyItem == -1 ? null : Game.KeyItemM.GetKeyItemByID(button.requireKeyItem);
        containerLocked.SetActive(requiredItem is not null && !Game.KeyItemM.Owned(requiredItem.id));
        if (requiredItem is null) return;

        containerLocked.Get<Picture>("spriteIcon").SpriteName = "keyItemIcon_" + Invariant.Format(requiredItem.id);
        containerLocked.Get<Label>("labelDesc").Text =
            $"You require the [00FF00]{requiredItem.name}[-] key item to unlock {button.desc}.";
    }

    protected override void OnFrame()
    {
        if (Game.CanBackOutPanel(Object)) backButton.OnClick();
    }

    protected override void OnLateFrame() => sideButtonGrid.Reposition();
}
