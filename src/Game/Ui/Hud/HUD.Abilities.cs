namespace Tormalyn;

/// <summary>The buttons for items, spells, the pet and skills.</summary>
public partial class HUD
{
    /// <summary>Distance between the lower edges of two buttons in a column.</summary>
    public const int buttonSpacing = 240;

    const int magicBelowNext = 80;

    /// <summary>Below this level, an arrow points to the skills button.</summary>
    const int knowsSkillsFrom = 6;

    /// <summary>Updates all item, spell and pet buttons. Stacks the buttons in use without gaps.</summary>
    public void SetSpellsAndItems()
    {
        float y = buttonUseItems[0].Transform.LocalPosition.Y;
        for (int i = 0; i < slots; i++)
        {
            buttonUseItems[i].Init();
            Place(buttonUseItems[i], ref y, buttonUseItems[i].item is not null);
        }

        buttonSpecialItem.InitSpecial();

        y = buttonUseSpells[0].Transform.LocalPosition.Y;
        for (int i = 0; i < slots; i++)
        {
            buttonUseSpells[i].Init();
            Place(buttonUseSpells[i], ref y, buttonUseSpells[i].spell is not null);
        }

        containerMagic.Transform.LocalPosition = new Vector3(10, y - magicBelowNext, 0);
        containerMagic.SetActive(Game.SpellM.GetEquippedSpellCount() > 0);

        buttonUsePet.Init();
        CheckUseArrows();
        if (Game.GetRule(ModeRules.NoUseSpells))
        {
            containerMagic.SetActive(false);
            foreach (var button in buttonUseSpells) button.Object.SetActive(false);
        }

        if (!Game.GetRule(ModeRules.NoUseItems)) return;

        foreach (var button in buttonUseItems) button.Object.SetActive(false);
        buttonSpecialItem.Object.SetActive(false);
    }

    static void Place(ButtonOvi button, ref float y, bool isFilled)
    {
        button.Transform.LocalPosition = new Vector3(button.Transform.LocalPosition.X, y, 0);
        if (isFilled) y += buttonSpacing;
    }

    public void UpdateItems()
    {
        foreach (var button in buttonUseItems) button.UpdateQuantity();
    }

    public void UpdateSpells()
    {
        foreach (var button in buttonUseSpells)
            if (button.Object.IsActive) button.UpdateCooldown();
        CheckUseArrows();
    }

    public void CheckUseArrows()
    {
        int item = CurPlayer.curUseItems[0];
        bool usedItems = CurPlayer.statsOverall[(int)E.StatsOverall.ItemsUsed] != 0;
        spriteUseArrows[0].Object.SetActive(item != -1 && !usedItems && Game.UseItemM.GetItemQuantity(item) > 0);
        spriteUseArrows[1].Object.SetActive(CurPlayer.statsOverall[(int)E.StatsOverall.SpellsUsed] == 0);
        spriteUseArrows[2].Object.SetActive(CurPlayer.statsOverall[(int)E.StatsOverall.PetActions] == 0);
    }

    public void EvaluateSkillButton()
    {
        containerSkills.SetActive(Game.SkillM.CanLearnSkill && Mode != E.GameModes.Minigame);
        spriteSkillArrow.Object.SetActive(CurPlayer.skillPoints > 0 && CurPlayer.level < knowsSkillsFrom);
    }

    public void SetGooedEffect(bool isGooed)
    {
        for (int i = 0; i < slots; i++)
        {
            if (CurPlayer.curUseItems[i] != ItemId.Antidote) buttonUseItems[i].SetMudGoop(isGooed);
            if (CurPlayer.curSpells[i] != SpellId.Recover) buttonUseSpells[i].SetMudGoop(isGooed);
        }

        buttonSpecialItem.SetMudGoop(isGooed);
    }

    public void SetFrozenEffect(bool isFrozen)
    {
        foreach (var button in buttonUseItems) button.SetFrozen(isFrozen);
        foreach (var button in buttonUseSpells) button.SetFrozen(isFrozen);
        buttonSpecialItem.SetFrozen(isFrozen);
        buttonUsePet.SetFrozen(isFrozen);
        tapVellContainer.SetActive(isFrozen);
    }
}
