/*
 * Handles the taps on the pet tab: choosing a pet, buying or equipping it, raising its level,
 * getting orbs and opening a charm. Each button stores its action in BulgeCallback, in OnCreate or
 * just before base.OnClick, and leaves running it to ButtonOvi. SetContents has to supply the tab
 * and the pet before the buy and upgrade buttons can act. After acting, those two call
 * UpdateInformation on the tab, so that it reflects the new state.
 */
namespace Tormalyn;

public sealed class ButtonSelectPet : ButtonOvi
{
    public int petID = -1;
    public CmpPets tab;

    public override void OnClick()
    {
        // -1 means that no pet is assigned. Returning here also skips base.OnClick, so the base
        // class does not handle the tap at all.
        if (petID == -1) return;

        BulgeCallback = () => tab.UpdateSelected(petID);
        base.OnClick();
    }
}

/// <summary>Buys the selected pet, or equips or unequips it if the hero already owns it.</summary>
public sealed class ButtonEquipPet : ButtonOvi
{
    public CmpPets tab;
    public PetDef? petDef;

    protected override void OnCreate()
    {
        base.OnCreate();
        BulgeCallback = BuyOrEquip;
    }

    public void SetContents(CmpPets tab, int id)
    {
        this.tab = tab;
        petDef = Game.PetM.GetPetByID(id)!;
        bool isOwned = petDef.GetIsOwned();
        // Ownership is checked first, which leaves three looks: not owned (teal, cost, flash),
        // owned (blue, "Equip", flash) and equipped (red, "Unequip", no flash).
        bool isEquipped = isOwned && petDef.GetIsEquipped();

        var equip = Get<Label>("labelEquip");
        var cost = Get<Label>("labelCost");
        var flash = Get<Picture>("spriteFlash");

        equip.Text = isEquipped ? "Unequip" : "Equip";
        cost.Text = Invariant.Format(petDef.cost);
        equip.Object.SetActive(isOwned);
        cost.Object.SetActive(!isOwned);
        flash.Object.SetActive(!isEquipped);

        var color = E.UIColors.Teal;
        if (isEquipped) color = E.UIColors.Red;
        else if (isOwned) color = E.UIColors.Blue;
        SetButtonColor(GameDetails.UIColors[(int)color]);

        flash.Color = sprite!.Color;
        // A locked pet hides the whole button, whatever was set above.
        Object.SetActive(petDef.GetIsUnlocked());
    }

    void BuyOrEquip()
    {
        if (petDef is null) return;

        // A tap does one thing only: for a pet that is not owned it tries to buy, and EquipPet is
        // left for a later tap.
        if (!petDef.GetIsOwned()) Buy(petDef);
        else if (petDef.GetIsEquipped()) Game.PetM.UnequipPet();
        else Game.PetM.EquipPet(petDef.id);
        tab.UpdateInformation(petDef);
        Game.SoundM.Play2DSound(E.SoundList.UIEquip);
    }

    void Buy(PetDef pet)
    {
        if (!Game.PlayerM.HasCurrency(E.Currency.Gold, pet.cost))
        {
            Game.UI.ShowNotEnoughGoldPopup();
            return;
        }

        ShopStyle.Bounce(tab.labelLevel.Transform);
        // BuyPet is told to take the gold itself, so nothing is deducted here. The balance must be
        // checked before this call.
        Game.PetM.BuyPet(pet.id, removeGold: true);
    }
}

/// <summary>Raises the level of a pet that has enough experience.</summary>
public sealed class ButtonUpgradePet : ButtonOvi
{
    public CmpPets tab;
    public PetDef? petDef;

    protected override void OnCreate()
    {
        base.OnCreate();
        BulgeCallback = Upgrade;
    }

    public void SetContents(CmpPets tab, int id)
    {
        this.tab = tab;
        petDef = Game.PetM.GetPetByID(id);
        if (petDef is not { } pet || !pet.GetIsOwned()) return;

        // Levels start at 1 but the array at 0, so a pet at level 1 reads upgradeCost[0], the
        // price of reaching level 2.
        tab.labelUpgradeCost.Text = Invariant.Format(pet.upgradeCost[pet.GetLevel() - 1]);
    }

    void Upgrade()
    {
        // The tests run from left to right and rule out a pet at its maximum level before its next
        // price is looked up.
        if (petDef is not { } pet || !pet.GetIsOwned() || pet.GetIsMaxLevel()) return;

        // Only having fewer orbs is refused: with a price of 50, a player with exactly 50 can
        // upgrade.
        if (Game.CurPlayer.PetInfo.petOrbs < pet.upgradeCost[pet.GetLevel() - 1])
        {
            Game.UI.ShowNotEnoughPetOrbPopup();
        }
        else
        {
            ServerManager.ReportMetricV2(nameof(E.MetricType.BoughtPetGold));
            foreach (var label in new[] { tab.labelLevel, tab.labelOrbs }) ShopStyle.Bounce(label.Transform);
            Game.PetM.AddPetLevel(pet.id, removeOrbs: true);
            Game.SoundM.Play2DSound(E.SoundList.UIAchievementComplete);
        }

        tab.UpdateInformation(pet);
    }
}

/// <summary>Opens the shop for Pet Orbs. In debug mode, the hero also gets some for free.</summary>
public sealed class ButtonGetOrbs : ButtonOvi
{
    const int debugOrbs = 100;

    public CmpPets tab;

    protected override void OnCreate()
    {
        base.OnCreate();
        BulgeCallback = OpenShop;
    }

    void OpenShop()
    {
        PopupPremiumShop.Open(PopupPremiumShop.orbsAndTicketsTab);
        if (!Dbg.IsDebug) return;

        // Reached in debug mode only. The orbs are added before Init, so that the tab starts from
        // the new amount.
        Game.CurPlayer.PetInfo.petOrbs += debugOrbs;
        tab.Init();
    }
}

public sealed class ButtonSelectCharm : ButtonOvi
{
    public CmpPetCharmIcon charmIcon;

    public override void OnClick()
    {
        BulgeCallback = ShowCharm;
        base.OnClick();
    }

    void ShowCharm()
    {
        // The pattern also fails if the icon, its tab, the charm or the selected pet is null, and
        // then the tap opens nothing.
        if (charmIcon is { petCharmDef: { } charm, tab.selectedPet: { } pet })
        {
            Game.PopupM.SetActivePopup(E.PopupList.PetCharm)?.Get<PopupPetCharm>()?.SetContent(charm, pet);
        }
    }
}
