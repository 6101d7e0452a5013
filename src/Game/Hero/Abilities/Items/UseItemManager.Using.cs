namespace Tormalyn;

/// <summary>The hero reaches into his bag.</summary>
public sealed partial class UseItemManager
{
    const float painOfItems = 5, manaFromItems = 5;

    /// <summary>
    /// What is forced comes from somewhere else: it costs nothing and counts for nothing. With
    /// <paramref name="preInstantiate"/> nothing happens that anybody notices: the item only gets ready.
    /// </summary>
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
            if (Saved.ownedUseItems[id] <= 0) return;
            if (Game.GetRule(ModeRules.PainfulItems)) Hero.TakeNonLethalDamage(painOfItems);
        }
        if (id == ItemId.Bomb && Game.GetAttrib(E.Attribs.MegaBombChance) > Rng.Range(0, 100)) AddMegaBomb(!forceUse);
        if (ZelkUtils.RollChance(Game.GetAttrib(E.Attribs.UseItemMana))) Hero.ModifyMagic(manaFromItems);
        Hero.Controller.AnimItem();
        if (!forceUse) Spend(id);
        HandleUseItemExecution(id);
    }

    /// <summary>It takes a second bomb, if there is one beside the bomb that flies anyway.</summary>
    void AddMegaBomb(bool isPaid)
    {
        if (isPaid && Saved.ownedUseItems[ItemId.Bomb] > 1) Saved.ownedUseItems[ItemId.Bomb]--;
        UseItem(ItemId.MegaBomb, forceUse: true);
        Hud.ShowEffectText("Mega Bomb!", GameDetails.GetColor(E.Colors.CautionYellow));
    }

    void Spend(int id)
    {
        float draw = Rng.Range(0, 100) - Game.GetAttrib(E.Attribs.Luck) / 2;
        if (useItemData.useItemData[id].canBeDuped && Game.GetAttrib(E.Attribs.ItemDupeChance) > draw)
            Hud.ShowEffectText("Item Duped!", GameDetails.GetColor(E.Colors.CautionYellow));
        else Saved.ownedUseItems[id]--;
        Saved.statsOverall[(int)E.StatsOverall.ItemsUsed]++;
        Game.AchievementM.UpdateProgress(AchievementGoal.UseItems, 1);
        Game.AchievementM.UpdateProgress(AchievementGoal.UseSpecificItem, 1, id);
        CrusadeManager.UpdateProgress(CrusadeType.Use, 1);
    }

    /// <summary>From the extra slot of the dungeons, where nothing is used up.</summary>
    public void UseSpecialItem(int id) => HandleUseItemExecution(id);
}
