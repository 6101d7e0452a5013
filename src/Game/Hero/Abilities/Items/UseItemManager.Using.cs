namespace Tormalyn;

/// <summary>The costs and side effects of using an item.</summary>
public sealed partial class UseItemManager
{
    const float painfulItemDamage = 5, manaPerItem = 5;

    /// <summary>Uses an item.</summary>
    /// <param name="forceUse">
    /// True if the player didn't choose the item, for example if the hero's gear triggers it. The item then costs
    /// nothing and isn't counted in his statistics.
    /// </param>
    /// <param name="preInstantiate">If true, only creates the objects that the item needs, without using it.</param>
    public void UseItem(int id, bool forceUse = false, bool preInstantiate = false)
    {
        if (id == -1) return;

        if (preInstantiate)
        {
            HandleUseItemExecution(id, preInstantiate: true);
            return;
        }

        if (!forceUse)
        {
            if (SavedHero.ownedUseItems[id] <= 0) return;

            if (Game.GetRule(ModeRules.PainfulItems)) Hero.TakeNonLethalDamage(painfulItemDamage);
        }

        bool addsMegaBomb = id == ItemId.Bomb && Game.GetAttrib(E.Attribs.MegaBombChance) > Rng.Range(0, 100);
        if (addsMegaBomb) ThrowExtraMegaBomb(costsBomb: !forceUse);
        if (ZelkUtils.RollChance(Game.GetAttrib(E.Attribs.UseItemMana))) Hero.ModifyMagic(manaPerItem);
        Hero.Controller.AnimItem();
        if (!forceUse) ConsumeItem(id);
        HandleUseItemExecution(id);
    }

    /// <summary>Uses the item in the extra slot that the hero has in dungeons. The item isn't consumed.</summary>
    public void UseSpecialItem(int id) => HandleUseItemExecution(id);

    /// <summary>Throws a Mega Bomb in addition to the normal bomb that the hero uses.</summary>
    /// <param name="costsBomb">If true, the hero loses a second bomb for it, unless he has only one.</param>
    void ThrowExtraMegaBomb(bool costsBomb)
    {
        if (costsBomb && SavedHero.ownedUseItems[ItemId.Bomb] > 1) SavedHero.ownedUseItems[ItemId.Bomb]--;
        UseItem(ItemId.MegaBomb, forceUse: true);
        Hud.ShowEffectText("Mega Bomb!", GameDetails.GetColor(E.Colors.CautionYellow));
    }

    /// <summary>
    /// Takes a used item away from the hero, unless his attributes let him keep it. Counts the use in his statistics.
    /// </summary>
    void ConsumeItem(int id)
    {
        float roll = Rng.Range(0, 100) - Game.GetAttrib(E.Attribs.Luck) / 2;
        bool keepsItem = useItemData.useItemData[id].canBeDuped && Game.GetAttrib(E.Attribs.ItemDupeChance) > roll;
        if (keepsItem) Hud.ShowEffectText("Item Duped!", GameDetails.GetColor(E.Colors.CautionYellow));
        else SavedHero.ownedUseItems[id]--;

        SavedHero.statsOverall[(int)E.StatsOverall.ItemsUsed]++;
        Game.AchievementM.UpdateProgress(AchievementGoal.UseItems, 1);
        Game.AchievementM.UpdateProgress(AchievementGoal.UseSpecificItem, 1, id);
        CrusadeManager.UpdateProgress(CrusadeType.Use, 1);
    }
}
