namespace Tormalyn;

/// <summary>
/// The hero's bag: what he has of each item, and what he carries in the slots that he can reach in a run.
/// </summary>
public sealed partial class UseItemManager : Component
{
    public UseItemData useItemData => Game.Data.useItems;

    static PlayerManager Hero => Game.PlayerM;
    static PlayerDef Saved => PlayerManager.CurPlayer;
    static HUD Hud => Game.UI.hud;
    static float ValueOf(UseItemDef item) => item.props[(int)E.ItemProps.value];

    public UseItemDef? GetItemById(int id)
    {
        foreach (var item in useItemData.useItemData)
            if (item.id == id) return item;
        if (id != -1) Log.Error($"[Error] Item doesn't exist. Id: {id}");
        return null;
    }

    public int GetItemQuantity(int id) => Saved.ownedUseItems[id];

    /// <summary>In seconds.</summary>
    public float GetItemCooldown(int id)
    {
        const float least = 0.1f;
        return MathF.Max(useItemData.useItemData[id].props[(int)E.ItemProps.cooldown] * restFactor
            * (1 + Game.GetAttrib(E.Attribs.ItemCooldown)), least);
    }

    public string GetItemDesc(int id) => GetItemById(id) is { } item ? item.desc.Replace("[value]", Invariant.Format(ValueOf(item))) : "";

    /// <summary>The first slot that is his and holds nothing, or -1.</summary>
    public int GetEmptySlot()
    {
        int slot = Array.IndexOf(Saved.curUseItems, -1);
        return Game.GetAttrib(E.Attribs.ItemSlots) > slot ? slot : -1;
    }

    /// <summary>The slot that holds it, or -1.</summary>
    public int IsItemEquipped(int id) => Array.IndexOf(Saved.curUseItems, id);

    /// <summary>Without a slot it takes the first empty one.</summary>
    public void EquipItem(UseItemDef item, int index)
    {
        if (index == -1) index = Array.IndexOf(Saved.curUseItems, -1);
        if (index == -1) return;
        Saved.curUseItems[index] = item.id;
        SaveDataManager.SavePlayerData();
        if (Game.UI.curPanel == UIManager.Panels.HUD) Hud.SetSpellsAndItems();
    }

    public void UnEquipItem(int index)
    {
        Saved.curUseItems[index] = -1;
        SaveDataManager.SavePlayerData();
    }
}
