namespace Tormalyn;

/// Calls on the pet to do its trick.
public sealed class ButtonHUDUsePet : AbilityButton
{
    public PetDef? petDef;

    bool IsReady => Remaining <= 0 && Game.PetM.PetCanAct;

    protected override float Remaining => Hero.GetCooldown(E.PlayerHUDActions.Pet, -1);
    protected override float Full => Game.PetM.GetPetCooldown(getMax: true);

    public void Init()
    {
        petDef = Game.PetM.GetPetByID(Slot.PetInfo.curPet);
        SetMudGoop(false);
        Object.SetActive(petDef is not null && Game.PetM.GetDoesPetHaveAction()
            && Game.KeyItemM.GetKeyItemStatus(KeyItemId.PetWhistle) == KeyItemStatus.On && !Game.GetRule(ModeRules.NoPets));
        if (petDef is not null) spriteIcon.SpriteName = "petIcon_" + Plain.Text(petDef.id);
        UpdateCooldown();
        ShowNew();
    }

    public void UpdateCooldown() => ShowUsable(IsReady);

    /// The pet comes and goes while the button stays.
    protected override void OnFrame()
    {
        if (canUse != IsReady) UpdateCooldown();
        base.OnFrame();
    }

    protected override void Recheck() => UpdateCooldown();

    protected override void Use()
    {
        Game.PetM.DoPetAction();
        UsedPet();
    }

    public void UsedPet()
    {
        Hero.ResetCooldown(E.PlayerHUDActions.Pet, -1, setReady: false);
        ShowUsed(E.SoundList.PlayerUseSpell);
    }
}
