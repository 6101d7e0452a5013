namespace Tormalyn;

/// <summary>The button for an equipped spell. Usable if the cooldown has ended and the hero has enough mana.</summary>
public sealed class ButtonHUDUseSpell : AbilityButton
{
    /// <summary>The spell slot from 0 to 2.</summary>
    public int itemIndex;

    public Label labelCost;
    public SpellDef? spell;

    /// <summary>The mana cost in <see cref="labelCost"/>. The text is only created again if this changes.</summary>
    int shownCost;

    int SlotSpellId => CurPlayer.curSpells[itemIndex];
    bool HasEnoughMana => Hero.magic >= Game.SpellM.GetSpellCost(SlotSpellId);

    protected override float RemainingCooldown => Hero.GetCooldown(E.PlayerHUDActions.Spell, itemIndex);
    protected override float TotalCooldown => Game.SpellM.GetSpellCooldown(SlotSpellId);

    protected override void OnCreate()
    {
        base.OnCreate();
        labelCost = Get<Label>("labelCost");
    }

    public void Init()
    {
        spell = Game.SpellM.GetSpellById(SlotSpellId);
        SetMudGoop(false);
        Object.SetActive(spell is not null);
        if (spell is not null) spriteIcon.SpriteName = "spellIcon_" + Invariant.Format(spell.id);
        UpdateCooldown();
        OnContentChanged();
    }

    public void UpdateCooldown()
    {
        SetUsable(SlotSpellId != -1 && HasEnoughMana && RemainingCooldown <= 0);
        labelCost.Color = canUse ? Color.White : GameDetails.GetColor(E.Colors.DamageRed);

        int cost = SlotSpellId == -1 ? 0 : Game.SpellM.GetSpellCost(SlotSpellId);
        if (cost == shownCost) return;

        shownCost = cost;
        labelCost.Text = cost > 0 ? Invariant.Format(cost) : "";
    }

    protected override void UpdateUsability() => UpdateCooldown();

    protected override void Use()
    {
        if (CurPlayer.ownedSpells[SlotSpellId] <= 0 || !HasEnoughMana) return;

        Game.SpellM.UseSpell(SlotSpellId);
        UsedSpell();
    }

    public void UsedSpell()
    {
        Hero.ResetCooldown(E.PlayerHUDActions.Spell, itemIndex, setReady: false);
        OnUsed(E.SoundList.PlayerUseSpell);
        Game.UI.hud.UpdateSpells();
    }
}
