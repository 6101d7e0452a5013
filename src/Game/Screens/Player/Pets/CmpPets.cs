/*
 * Shows the pets, the progress and charms of the selected one, and the buttons to equip or upgrade
 * it. Init fills the pet icons and selects the equipped pet. UpdateSelected and Refresh both lead
 * to UpdateInformation, which redraws everything for selectedID. The charm icons read selectedPet
 * through their tab, so it is set before they are filled. The panel must have set panelPlayer
 * before Init, because each redraw also updates its header.
 */
namespace Tormalyn;

/// <summary>The tab for pets: their levels and charms, and which pet accompanies the hero.</summary>
public sealed class CmpPets : CmpActiveTab, IRefreshable
{
    const int petIconCount = 8;
    const int charmIconCount = 5;
    static readonly Vector3 neededXPPosition = new(0, -397, 0);

    public int selectedID;
    public PetDef? selectedPet;
    public readonly CmpPetIcon[] cmpPetIcons = new CmpPetIcon[petIconCount];
    public readonly CmpPetCharmIcon[] cmpPetCharmIcons = new CmpPetCharmIcon[charmIconCount];
    public Label labelName, labelDesc, labelLevel, labelXP;
    public Label labelUpgrade, labelNeed, labelUpgradeCost, labelFind, labelOrbs;
    public Picture spriteLevelFrame, spritePetIcon, spritePetFrame, spriteBarFill;
    public SceneObject containerUpgrade, containerFind;
    public ButtonEquipPet buttonEquip;
    public ButtonUpgradePet buttonUpgrade;

    protected override void OnCreate()
    {
        for (int i = 0; i < petIconCount; i++) cmpPetIcons[i] = Get<CmpPetIcon>("containerPetSelect/cmpPetIcon" + i);
        for (int i = 0; i < charmIconCount; i++)
        {
            cmpPetCharmIcons[i] = Get<CmpPetCharmIcon>("containerCharms/cmpPetCharmIcon" + i);
        }

        var info = GetChild("containerPetInfo");
        labelName = info.Get<Label>("labelName");
        labelDesc = info.Get<Label>("labelDesc");
        labelLevel = info.Get<Label>("labelLevel");
        labelXP = info.Get<Label>("labelXP");

        spriteLevelFrame = info.Get<Picture>("spriteFrame");
        spriteBarFill = info.Get<Picture>("spriteBarFill");
        spritePetIcon = info.Get<Picture>("spritePetIcon");
        spritePetFrame = info.Get<Picture>("spritePetFrame");

        containerUpgrade = GetChild("containerUpgrade");
        containerFind = GetChild("containerFind");
        labelUpgrade = containerUpgrade.Get<Label>("labelUpgrade");
        // Not the label of the same name in containerUpgrade: this one sits directly on the tab,
        // so it can be visible while that container is hidden.
        labelNeed = Get<Label>("labelUpgrade");
        labelFind = containerFind.Get<Label>("labelFind");
        buttonUpgrade = containerUpgrade.Get<ButtonUpgradePet>("buttonUpgrade");
        labelUpgradeCost = buttonUpgrade.Get<Label>("labelOkay");

        labelOrbs = Get<Label>("containerOrbs/labelOrbs");
        Get<ButtonGetOrbs>("containerOrbs/buttonOrbs").tab = this;
        buttonEquip = Get<ButtonEquipPet>("buttonEquip");
    }

    public override void Init()
    {
        // Has to come first, because SetContent looks up the pictures that UpdateSelected then
        // switches on and off.
        foreach (var icon in cmpPetIcons) icon.SetContent(this);
        // Without an equipped pet, the pet with id 0 is selected.
        UpdateSelected(Game.PetM.GetEquippedPetDef()?.id ?? 0);
        if (Game.KeyItemM.GetKeyItemStatus(KeyItemId.Leash) > 0) Game.CheckTip(TipId.Pets);
    }

    public override void UpdateSelected(int id)
    {
        selectedID = id;
        UpdateInfoSelected();
    }

    public void Refresh() => UpdateInfoSelected();

    /// <summary>
    /// Looks the pet up again from selectedID, which must be the id of an existing pet.
    /// </summary>
    public void UpdateInfoSelected() => UpdateInformation(Game.PetM.GetPetByID(selectedID)!);

    public void UpdateInformation(PetDef pet)
    {
        // Set before the charm icons are filled, since they compare this pet's level with the
        // level each charm requires.
        selectedPet = pet;
        ShowPet(pet);
        ShowProgress(pet);
        buttonEquip.SetContents(this, selectedID);
        SetSelectedAndEquipped();
        labelOrbs.Text = Invariant.Format(Game.CurPlayer.PetInfo.petOrbs);
        // Needs at least five entries in charmIds. An id of -1 leaves the icon without a charm.
        for (int i = 0; i < charmIconCount; i++) cmpPetCharmIcons[i].SetContent(this, pet.charmIds[i]);
        panelPlayer.UpdateHeader();
    }

    void ShowPet(PetDef pet)
    {
        bool isUnlocked = pet.GetIsUnlocked();
        bool isMaxed = pet.GetIsMaxLevel();

        labelName.Text = pet.name;
        // A locked pet with a special unlock shows how to get it instead of its description. An id
        // of -1 means that there is no such unlock, and it must not be used as an index.
        labelDesc.Text = isUnlocked || pet.specialUnlockID == -1
            ? pet.desc
            : Game.Data.specialUnlocks.data[pet.specialUnlockID].unlockDesc;
        labelDesc.Color = isUnlocked ? Color.White : Color.Red;

        labelLevel.Text = Invariant.Format(pet.GetLevel());
        labelLevel.Object.SetActive(pet.GetIsOwned());
        spriteLevelFrame.Object.SetActive(pet.GetIsOwned());
        spriteLevelFrame.SpriteName = isMaxed ? "frame_petLevel_purple" : "frame_petLevel";

        spritePetFrame.SpriteName = isMaxed ? "frame_pet_purple" : "frame_pet";
        spritePetIcon.SpriteName = "petIcon_" + Invariant.Format(pet.id);
    }

    /// <summary>
    /// Shows the pet's experience, or the price in Pet Orbs for the next level if the pet has enough experience.
    /// </summary>
    void ShowProgress(PetDef pet)
    {
        bool isOwned = pet.GetIsOwned();
        bool isMaxed = pet.GetIsMaxLevel();
        // The experience that is still missing: 0 or less means that the pet has enough for the
        // next level.
        int neededXP = Game.PetM.GetXPNeeded(pet.id);
        // At most one of the two flags is true. An owned pet below its highest level shows the bar
        // if 30 xp are missing and the upgrade if 0 are. A pet that is maxed or not owned has
        // neither, and containerFind is shown instead.
        bool needsXP = isOwned && !isMaxed && neededXP > 0;
        bool canUpgrade = isOwned && !isMaxed && neededXP <= 0;

        int[] xp = pet.GetXP();
        int currentXP = xp[0];
        int requiredXP = xp[1];
        labelXP.Text = $"{currentXP}/{requiredXP}";
        labelXP.Object.SetActive(needsXP);
        spriteBarFill.Object.SetActive(needsXP);
        // The cast prevents an integer division: 30 of 120 xp fills 0.25 of the bar instead of 0.
        if (needsXP) spriteBarFill.FillAmount = (float)currentXP / requiredXP;

        containerUpgrade.SetActive(canUpgrade);
        if (canUpgrade)
        {
            // The texts start at level 1, so a pet at level 1 uses entry 0. The lookup stays
            // inside this check because there is no upgrade to describe otherwise.
            labelUpgrade.Text = pet.upgradeText[pet.GetLevel() - 1];
            buttonUpgrade.SetContents(this, pet.id);
        }

        labelNeed.Object.SetActive(needsXP);
        labelNeed.Transform.LocalPosition = neededXPPosition;
        labelNeed.Text = $"requires [4CFF4C]{neededXP}[-] xp to level up";
        containerFind.SetActive(!isOwned || isMaxed);
        labelFind.Text = isMaxed ? pet.name + " is at max level" : "You don't own this pet yet";
        labelFind.Color = isMaxed ? GameDetails.GetColor(E.Colors.CautionYellow) : Color.White;
    }

    public void SetSelectedAndEquipped()
    {
        var equippedPet = Game.PetM.GetEquippedPetDef();
        for (int i = 0; i < petIconCount; i++)
        {
            // Compares the position of the icon with pet ids, so icon i must be the one for the
            // pet with id i.
            cmpPetIcons[i].spriteSelected.Object.SetActive(i == selectedID);
            // Without an equipped pet the id is null and equals no index, so no icon is marked and
            // GetIsOwned isn't called.
            cmpPetIcons[i].spriteEquipped.Object.SetActive(i == equippedPet?.id && equippedPet.GetIsOwned());
            cmpPetIcons[i].SetColor();
        }
    }
}

/// <summary>The icon of a pet.</summary>
public sealed class CmpPetIcon : Component
{
    static readonly Color notOwnedColor = new(0.8f, 0.8f, 0.8f);
    static readonly Color lockedColor = new(0.3f, 0.3f, 0.3f);

    /// <summary>The id of the pet, or -1 if the icon isn't used.</summary>
    public int petID = -1;

    public PetDef? petDef;
    public CmpPets tab;
    public Picture spriteIcon, spriteSelected, spriteEquipped, spriteLock;

    /// <summary>
    /// Runs on every Init, so pets that were unlocked or found since then show up. petID must be
    /// set before, and an icon that stays hidden returns before its button is set up.
    /// </summary>
    public void SetContent(CmpPets tab)
    {
        this.tab = tab;
        spriteIcon = Get<Picture>("spriteIcon");
        spriteSelected = Get<Picture>("spriteSelected");
        spriteEquipped = Get<Picture>("spriteEquipped");
        spriteLock = Get<Picture>("spriteLock");
        petDef = Game.PetM.GetPetByID(petID);
        // Pets that are missing or disabled are hidden, and so are those with hiddenUntilOwned
        // until the hero owns them.
        bool isShown = petDef is { enabled: true } && (!petDef.hiddenUntilOwned || petDef.GetIsOwned());
        Object.SetActive(isShown);
        if (!isShown) return;

        spriteIcon.SpriteName = "petIcon_" + Invariant.Format(petID);
        spriteLock.Object.SetActive(!petDef!.GetIsUnlocked());
        var button = Get<ButtonSelectPet>()!;
        button.tab = tab;
        button.petID = petID;
        SetColor();
    }

    public void SetColor()
    {
        // SetSelectedAndEquipped calls this for hidden icons too, and those may have no pet.
        if (petDef is null) return;

        // The lock is checked first, so a locked pet gets the darkest color whether or not it is
        // owned.
        if (!petDef.GetIsUnlocked()) spriteIcon.Color = lockedColor;
        else spriteIcon.Color = petDef.GetIsOwned() ? Color.White : notOwnedColor;
    }
}

/// <summary>The icon of a charm of the selected pet. Pulses if the charm can be bought.</summary>
public sealed class CmpPetCharmIcon : Component
{
    static readonly Color notOwnedColor = new(0.2f, 0.2f, 0.2f);
    static readonly Color switchedOffColor = new(0.5f, 0.5f, 0.5f);

    /// <summary>The charm, or null if the pet has fewer charms than there are icons.</summary>
    public PetCharmDef? petCharmDef;

    public CmpPets tab;
    public Picture spriteIcon, spriteSelect, spriteLock;

    public void SetContent(CmpPets tab, int id)
    {
        this.tab = tab;
        spriteIcon = Get<Picture>("spriteIcon");
        spriteSelect = Get<Picture>("spriteSelect");
        spriteLock = Get<Picture>("spriteLock");
        // The icon is reused for each selected pet, so an id of -1 has to clear the charm of the
        // pet before.
        petCharmDef = id == -1 ? null : Game.PetM.GetPetCharmByID(id);
        spriteIcon.SpriteName = petCharmDef is null ? "" : "petCharmIcon_" + Invariant.Format(id);
        spriteIcon.Get<ButtonSelectCharm>()!.charmIcon = this;
        SetColor();
    }

    public void SetColor()
    {
        // An icon without a charm counts as On, which gives it the normal color and keeps it from
        // pulsing as something to buy.
        int status = petCharmDef?.GetStatus() ?? PetCharmStatus.On;
        int level = tab.selectedPet?.GetLevel() ?? 0;
        // With a pet at level 2, a charm that requires level 3 is locked, and one that requires
        // level 2 isn't.
        bool isLocked = petCharmDef is not null && level < petCharmDef.reqLevel;
        // A pet at level 0 can't buy charms, even one that requires level 0.
        bool canBuy = status == PetCharmStatus.NotBought && level > 0 && !isLocked;
        spriteIcon.Color = status switch
        {
            PetCharmStatus.NotBought => notOwnedColor,
            PetCharmStatus.On => Color.White,
            _ => switchedOffColor,
        };

        spriteSelect.Object.SetActive(canBuy);
        // Each redraw starts the pulse from the beginning, after the picture has been switched on.
        if (canBuy) spriteSelect.Get<AlphaTween>()!.Restart();
        spriteLock.Object.SetActive(isLocked);
    }
}
