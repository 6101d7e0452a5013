namespace Tormalyn;

/// <summary>The buttons for items, spells, the pet and skills.</summary>
public partial class HUD
{
    /// <summary>Distance between the lower edges of two buttons in a column.</summary>
    public const int buttonSpacing = 240;

    const int manaBarDistance = 80;

    /// <summary>Below this level, an arrow points to the skills button.</summary>
    const int experiencedLevel = 6;

    /// <summary>
    /// Updates the buttons for items, spells and the pet. Empty slots are hidden and leave no gaps between the buttons.
    /// </summary>
    public void SetSpellsAndItems()
    {
        float y = buttonUseItems[0].Transform.LocalPosition.Y;
        for (int i = 0; i < slotCount; i++)
        {
            buttonUseItems[i].Init();
            PlaceInColumn(buttonUseItems[i], ref y, buttonUseItems[i].item is not null);
        }

        buttonSpecialItem.InitSpecial();
        y = buttonUseSpells[0].Transform.LocalPosition.Y;
        for (int i = 0; i < slotCount; i++)
        {
            buttonUseSpells[i].Init();
            PlaceInColumn(buttonUseSpells[i], ref y, buttonUseSpells[i].spell is not null);
        }

        containerMagic.Transform.LocalPosition = new Vector3(10, y - manaBarDistance, 0);
        containerMagic.SetActive(Game.SpellM.GetEquippedSpellCount() > 0);

        buttonUsePet.Init();
        if (Game.PlayerM.Controller is { IsGooed: true }) SetGooedEffect(true);
        CheckUseArrows();

        if (Game.GetRule(ModeRules.NoUseSpells))
        {
            containerMagic.SetActive(false);
            foreach (var button in buttonUseSpells) button.Object.SetActive(false);
        }

        if (Game.GetRule(ModeRules.NoUseItems))
        {
            foreach (var button in buttonUseItems) button.Object.SetActive(false);
            buttonSpecialItem.Object.SetActive(false);
        }
    }

    /// <summary>
    /// Moves a button to the height <paramref name="y"/>. If the button is in use, increases <paramref name="y"/> to
    /// the height of the next one.
    /// </summary>
    static void PlaceInColumn(ButtonOvi button, ref float y, bool isUsed)
    {
        button.Transform.LocalPosition = new Vector3(button.Transform.LocalPosition.X, y, 0);
        if (isUsed) y += buttonSpacing;
    }

    public void UpdateItems()
    {
        foreach (var button in buttonUseItems) button.UpdateQuantity();
    }

    public void UpdateSpells()
    {
        foreach (var button in buttonUseSpells)
        {
            if (button.Object.IsActive) button.UpdateCooldown();
        }

        CheckUseArrows();
    }

    /// <summary>
    /// Shows arrows that point to the first item, the first spell and the pet until the hero uses them.
    /// </summary>
    public void CheckUseArrows()
    {
        int firstItemId = CurPlayer.curUseItems[0];
        bool hasUsedItems = CurPlayer.statsOverall[(int)E.StatsOverall.ItemsUsed] != 0;
        bool shouldUseItem = firstItemId != -1 && !hasUsedItems && Game.UseItemM.GetItemQuantity(firstItemId) > 0;
        spriteUseArrows[0].Object.SetActive(shouldUseItem);
        spriteUseArrows[1].Object.SetActive(CurPlayer.statsOverall[(int)E.StatsOverall.SpellsUsed] == 0);
        spriteUseArrows[2].Object.SetActive(CurPlayer.statsOverall[(int)E.StatsOverall.PetActions] == 0);
    }

    /// <summary>Shows the skills button if the hero can learn a skill.</summary>
    public void EvaluateSkillButton()
    {
        containerSkills.SetActive(Game.SkillM.CanLearnSkill && Mode != E.GameModes.Minigame);
        spriteSkillArrow.Object.SetActive(CurPlayer.skillPoints > 0 && CurPlayer.level < experiencedLevel);
    }

    /// <summary>
    /// Covers the items and spells with mud, except for those that remove it: the antidote and the recover spell.
    /// </summary>
    public void SetGooedEffect(bool isGooed)
    {
        for (int i = 0; i < slotCount; i++)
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
