namespace Tormalyn;

/// <summary>The popup for buying a charm, or for switching it on and off.</summary>
public sealed class PopupPetCharm : OviPopup
{
    const int toBuy = 0;
    const int toSwitch = 1;
    const int outOfReach = 2;

    public Label labelTitle, labelDesc, labelStatus;
    public Picture spriteIcon;
    public readonly SceneObject[] containers = new SceneObject[3];

    protected override void OnCreate()
    {
        base.OnCreate();
        var board = GetChild("containerBG");
        labelTitle = board.Get<Label>("labelTitle");
        labelDesc = board.Get<Label>("labelDesc");
        spriteIcon = board.Get<Picture>("spriteIcon");
        for (int i = 0; i < containers.Length; i++) (containers[i] = board.GetChild("container" + i)).SetActive(false);
        labelStatus = containers[toSwitch].Get<Label>("labelStatus");
    }

    public void SetContent(PetCharmDef charm, PetDef pet)
    {
        labelTitle.Text = charm.name;
        labelDesc.Text = charm.desc;
        spriteIcon.SpriteName = "petCharmIcon_" + Invariant.Format(charm.id);
        bool isOwned = charm.GetStatus() > 0;
        bool isReached = pet.GetIsOwned() && pet.GetLevel() >= charm.reqLevel;
        containers[toBuy].SetActive(isReached && !isOwned);
        containers[toSwitch].SetActive(isOwned);
        containers[outOfReach].SetActive(!isReached && !isOwned);

        containers[outOfReach].Get<Label>("label").Text = pet.GetIsOwned()
            ? $"Requires {pet.name} level {charm.reqLevel}"
            : $"Requires you own {pet.name}";
        containers[toBuy].Get<Label>("buttonBuy/labelCost").Text = Invariant.Format(charm.cost);
        containers[toBuy].Get<ButtonBuyCharm>("buttonBuy").charm = charm;
        var toggle = containers[toSwitch].Get<ButtonToggleCharm>("buttonOkay");
        toggle.charm = charm;
        toggle.popup = this;
        SetStatusLabel(charm);
    }

    public void SetStatusLabel(PetCharmDef charm) =>
        labelStatus.Text = "Charm is: " + (charm.GetStatus() == 1 ? "[4CFF4C]On[-]" : "[FF5454]Off[-]");
}

public sealed class ButtonBuyCharm : ButtonOvi
{
    public PetCharmDef charm;

    protected override void OnCreate()
    {
        base.OnCreate();
        BulgeCallback = Buy;
    }

    void Buy()
    {
        if (!Game.PlayerM.HasCurrency(E.Currency.Gold, charm.cost)) Game.UI.ShowNotEnoughGoldPopup();
        else
        {
            charm.SetStatus(1);
            Game.PlayerM.DecreaseCurrency(E.Currency.Gold, charm.cost);
            SaveDataManager.SavePlayerData();
            ServerManager.ReportMetricV2(nameof(E.MetricType.BoughtCharmGold));
            Game.SoundM.Play2DSound(E.SoundList.UIPurchase);
            this.ClosePopup();
        }

        Game.UI.UpdatePlayerHeader();
    }
}

public sealed class ButtonToggleCharm : ButtonOvi
{
    public PetCharmDef charm;
    public PopupPetCharm popup;

    protected override void OnCreate()
    {
        base.OnCreate();
        BulgeCallback = Switch;
    }

    void Switch()
    {
        if (charm.GetStatus() == 0) return;

        charm.SetStatus(charm.GetStatus() == 1 ? 2 : 1);
        popup.SetStatusLabel(charm);
        Game.SoundM.Play2DSound(E.SoundList.UIEquip);
    }
}
