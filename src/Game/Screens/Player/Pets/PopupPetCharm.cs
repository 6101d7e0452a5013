/*
 * Presents one charm as for sale, owned with a switch, or locked. SetContent chooses among three
 * containers by the charm's status and the pet's level, and hands the charm to the buy and toggle
 * buttons, which use it when tapped. It must therefore run before either button can work. Buying
 * turns the charm on and closes the popup, while toggling leaves it open and asks it to refresh
 * the status label.
 */
namespace Tormalyn;

/// <summary>The popup for buying a charm, or for switching it on and off.</summary>
public sealed class PopupPetCharm : OviPopup
{
    // Indices in the list of containers, of which only one is visible.
    const int buyContainer = 0;
    const int toggleContainer = 1;
    const int lockedContainer = 2;

    public Label labelTitle, labelDesc, labelStatus;
    public Picture spriteIcon;
    public readonly SceneObject[] containers = new SceneObject[3];

    protected override void OnCreate()
    {
        base.OnCreate();
        var background = GetChild("containerBG");
        labelTitle = background.Get<Label>("labelTitle");
        labelDesc = background.Get<Label>("labelDesc");
        spriteIcon = background.Get<Picture>("spriteIcon");
        // The children are named "container0" to "container2", matching the constants above. They
        // stay hidden until SetContent picks one.
        for (int i = 0; i < containers.Length; i++)
        {
            containers[i] = background.GetChild("container" + i);
            containers[i].SetActive(false);
        }

        // Must follow the loop, which fills the array that this line reads.
        labelStatus = containers[toggleContainer].Get<Label>("labelStatus");
    }

    public void SetContent(PetCharmDef charm, PetDef pet)
    {
        labelTitle.Text = charm.name;
        labelDesc.Text = charm.desc;
        spriteIcon.SpriteName = "petCharmIcon_" + Invariant.Format(charm.id);

        // A charm that is switched off still counts as owned.
        bool isOwned = charm.GetStatus() != PetCharmStatus.NotBought;
        // With a reqLevel of 5, an owned pet at level 4 leaves the charm locked and one at level 5
        // unlocks it.
        bool isUnlocked = pet.GetIsOwned() && pet.GetLevel() >= charm.reqLevel;
        var buyPart = containers[buyContainer];
        var togglePart = containers[toggleContainer];
        var lockedPart = containers[lockedContainer];
        // Exactly one of the three conditions holds. Ownership wins, so a bought charm can be
        // switched even if the pet does not meet the level.
        buyPart.SetActive(isUnlocked && !isOwned);
        togglePart.SetActive(isOwned);
        lockedPart.SetActive(!isUnlocked && !isOwned);

        buyPart.Get<Label>("buttonBuy/labelCost").Text = Invariant.Format(charm.cost);
        buyPart.Get<ButtonBuyCharm>("buttonBuy").charm = charm;

        var toggleButton = togglePart.Get<ButtonToggleCharm>("buttonOkay");
        toggleButton.charm = charm;
        toggleButton.popup = this;
        SetStatusLabel(charm);

        lockedPart.Get<Label>("label").Text = pet.GetIsOwned()
            ? $"Requires {pet.name} level {charm.reqLevel}"
            : $"Requires you own {pet.name}";
    }

    /// <summary>
    /// Every status but On reads as "Off". That includes a charm not yet bought, but its label is
    /// then in a hidden container.
    /// </summary>
    public void SetStatusLabel(PetCharmDef charm) =>
        labelStatus.Text = "Charm is: " + (charm.GetStatus() == PetCharmStatus.On ? "[4CFF4C]On[-]" : "[FF5454]Off[-]");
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
        if (!Game.PlayerM.HasCurrency(E.Currency.Gold, charm.cost))
        {
            Game.UI.ShowNotEnoughGoldPopup();
        }
        else
        {
            charm.SetStatus(PetCharmStatus.On);
            Game.PlayerM.DecreaseCurrency(E.Currency.Gold, charm.cost);
            // Saved after both the status and the gold have changed, so that one save holds the
            // charm together with its payment.
            SaveDataManager.SavePlayerData();
            ServerManager.ReportMetricV2(nameof(E.MetricType.BoughtCharmGold));
            Game.SoundM.Play2DSound(E.SoundList.UIPurchase);
            // Only a successful purchase closes the popup. Without enough gold it stays open
            // behind the warning.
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
        BulgeCallback = Toggle;
    }

    void Toggle()
    {
        // Without this check, a tap could turn on a charm that was never paid for, because the
        // switch below turns everything but On into On.
        if (charm.GetStatus() == PetCharmStatus.NotBought) return;

        charm.SetStatus(charm.GetStatus() == PetCharmStatus.On ? PetCharmStatus.Off : PetCharmStatus.On);
        // The label reads the status back from the charm, so it has to be refreshed after
        // SetStatus.
        popup.SetStatusLabel(charm);
        Game.SoundM.Play2DSound(E.SoundList.UIEquip);
    }
}
