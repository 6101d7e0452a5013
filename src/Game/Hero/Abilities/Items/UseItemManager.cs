namespace Tormalyn;

/// <summary>The hero's items, and the slots for the items that he can use during a run.</summary>
public sealed partial class UseItemManager : Component
{
    const float minCooldown = 0.1f;

    public UseItemData useItemData => Game.Data.useItems;

    static PlayerManager Hero => Game.PlayerM;
    static PlayerDef SavedHero => PlayerManager.CurPlayer;
    static HUD Hud => Game.UI.hud;

    /// <summary>
    /// Returns an item's data, or null if there is no such item. Logs an error in this case, unless the id is -1.
    /// </summary>
    public UseItemDef? GetItemById(int id)
    {
        foreach (var item in useItemData.useItemData)
        {
            if (item.id == id) return item;
        }

        if (id != -1) Log.Error($"[Error] Item doesn't exist. Id: {id}");
        return null;
    }

    public int GetItemQuantity(int id) => SavedHero.ownedUseItems[id];

    /// <summary>Returns the time in seconds that the hero has to wait after using an item.</summary>
    public float GetItemCooldown(int id)
    {
        float cooldown = useItemData.useItemData[id].props[(int)E.ItemProps.cooldown] * cooldownFactor
            * (1 + Game.GetAttrib(E.Attribs.ItemCooldown));
        return MathF.Max(cooldown, minCooldown);
    }

    public string GetItemDesc(int id)
    {
        if (GetItemById(id) is not { } item) return "";
        return item.desc.Replace("[value]", Invariant.Format(GetValue(item)));
    }

    /// <summary>Returns the first empty slot that the hero has unlocked, or -1.</summary>
    public int GetEmptySlot()
    {
        int slot = Array.IndexOf(SavedHero.curUseItems, -1);
        return Game.GetAttrib(E.Attribs.ItemSlots) > slot ? slot : -1;
    }

    /// <summary>Returns the slot in which an item is equipped, or -1.</summary>
    public int IsItemEquipped(int id) => Array.IndexOf(SavedHero.curUseItems, id);

    /// <summary>Equips an item in a slot, or in the first empty one if <paramref name="index"/> is -1.</summary>
    public void EquipItem(UseItemDef item, int index)
    {
        if (index == -1) index = Array.IndexOf(SavedHero.curUseItems, -1);
        if (index == -1) return;

        SavedHero.curUseItems[index] = item.id;
        SaveDataManager.SavePlayerData();
        if (Game.UI.curPanel == UIManager.Panels.HUD) Hud.SetSpellsAndItems();
    }

    public void UnEquipItem(int index)
    {
        SavedHero.curUseItems[index] = -1;
        SaveDataManager.SavePlayerData();
    }

    static float GetValue(UseItemDef item) => item.props[(int)E.ItemProps.value];
}
