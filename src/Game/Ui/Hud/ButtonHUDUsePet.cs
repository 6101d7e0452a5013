/*
 * Lets the player trigger the pet's action and shows when it is ready. Init picks the pet and
 * decides whether the button appears. From then on OnFrame compares the button's state with
 * IsReady, which combines the cooldown kept by Hero with PetM's permission to act. Use starts the
 * action, then UsedPet restarts the cooldown.
 */
namespace Tormalyn;

/// <summary>Makes the pet perform its special action.</summary>
public sealed class ButtonHUDUsePet : AbilityButton
{
    public PetDef? petDef;

    bool IsReady => RemainingCooldown <= 0 && Game.PetM.CanPetAct;

    /// <summary>
    /// The pet has no numbered slot and passes -1. UsedPet must reset with the same arguments, or
    /// this would read a different cooldown.
    /// </summary>
    protected override float RemainingCooldown => Hero.GetCooldown(E.PlayerHUDActions.Pet, -1);
    protected override float TotalCooldown => Game.PetM.GetPetCooldown(getMax: true);

    public void Init()
    {
        petDef = Game.PetM.GetPetByID(CurPlayer.PetInfo.curPet);
        SetMudGoop(false);

        bool isVisible = petDef is not null
            && Game.PetM.GetDoesPetHaveAction()
            && Game.KeyItemM.GetKeyItemStatus(KeyItemId.PetWhistle) == KeyItemStatus.On
            && !Game.GetRule(ModeRules.NoPets);
        Object.SetActive(isVisible);

        if (petDef is not null) spriteIcon.SpriteName = "petIcon_" + Invariant.Format(petDef.id);
        UpdateCooldown();
        OnContentChanged();
    }

    public void UpdateCooldown() => SetUsable(IsReady);

    /// <summary>
    /// Also updates the button between two uses, because the pet can't act while it moves to the next area.
    /// </summary>
    protected override void OnFrame()
    {
        if (canUse != IsReady) UpdateCooldown();
        base.OnFrame();
    }

    protected override void UpdateUsability() => UpdateCooldown();

    protected override void Use()
    {
        Game.PetM.DoPetAction();
        UsedPet();
    }

    public void UsedPet()
    {
        Hero.ResetCooldown(E.PlayerHUDActions.Pet, -1, setReady: false);
        OnUsed(E.SoundList.PlayerUseSpell);
    }
}
