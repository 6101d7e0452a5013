namespace Tormalyn;

/// <summary>
/// Manages key items, which unlock permanent abilities and features. The player can switch them off without losing
/// them.
/// </summary>
public class KeyItemManager
{
    static KeyItemInfo Info => PlayerManager.CurPlayer.KeyItemInfo;

    static KeyItemInfo GetInfo(int playerIndex) => SaveDataManager.GetPlayerData(playerIndex).KeyItemInfo;

    public KeyItemDef? GetKeyItemByID(int id) => Game.Data.keyItems.keyItemData.ElementAtOrDefault(id);

    public int GetKeyItemLevel(int id) => Info.keyItemLevels[id];

    /// <summary>Returns a value of <see cref="KeyItemStatus"/>: 0 is not found, 1 is on, 2 is off.</summary>
    public int GetKeyItemStatus(int id) => Info.keyItems[id];
    public int GetKeyItemStatus(int id, int playerIndex) => GetInfo(playerIndex).keyItems[id];

    public void SetKeyItemStatus(int id, int status) => Info.keyItems[id] = status;
    public void SetKeyItemStatus(int id, int status, int playerIndex) => GetInfo(playerIndex).keyItems[id] = status;

    public bool Owned(int id) => GetKeyItemStatus(id) != KeyItemStatus.NotFound;
    public bool Owned(int id, int playerIndex) => GetKeyItemStatus(id, playerIndex) != KeyItemStatus.NotFound;
    public bool OwnedAndOn(int id) => Info.IsOn(id);
    public bool IsToggledOn(int id) => Info.IsOn(id);

    /// <summary>
    /// Gives a key item to the hero, or levels it up if he has it. The caller must check that he can afford it.
    /// </summary>
    public void AddKeyItemLevel(int id, bool removeCurrency)
    {
        if (GetKeyItemByID(id) is not { enabled: true } item) return;

        int level = GetKeyItemLevel(id);
        bool isMaxLevel = level >= item.values.Length - 1;
        if (!isMaxLevel)
        {
            if (removeCurrency) Game.PlayerM.DecreaseCurrency(item.GetCurrency(), item.costLevels[level]);
            SetKeyItemStatus(id, KeyItemStatus.On);
            Info.keyItemLevels[id] = level + 1;

            // The hero finds the Epic Key together with his first Dozu Voded, often while another popup is open. In
            // this case, the key isn't announced.
            bool interruptsOtherPopup = id == KeyItemId.EpicKey && PopupManager.activePopup is not null;
            if (level == 0 && item.shouldShowTip && !interruptsOtherPopup) ShowFoundPopup(item);
            if (Game.UI.curPanel == UIManager.Panels.Player) Game.UI.panelPlayer.UpdateTabButtons();
        }
        SaveDataManager.SavePlayerData();
    }

    void ShowFoundPopup(KeyItemDef item)
    {
        var popup = Game.PopupM.SetActivePopup(E.PopupList.Info, pausesGame: true)?.Get<PopupInfo>();
        string desc = GetKeyItemDesc(item.id, isUpgradeDesc: false);
        popup?.SetValues($"{item.name} Found!", desc, $"keyItemIcon_{item.id}");
    }

    /// <summary>Returns the description of a key item, or of its next level.</summary>
    public string GetKeyItemDesc(int id, bool isUpgradeDesc)
    {
        if (GetKeyItemByID(id) is not { } item) return "";
        if (!isUpgradeDesc) return InsertValue(item.desc, item.GetValue());

        int nextLevel = GetKeyItemLevel(id) + 1;
        bool hasNextLevel = nextLevel < item.values.Length;
        return hasNextLevel ? InsertValue(item.upgradeText, item.values[nextLevel]) : item.upgradeText;

        static string InsertValue(string text, int value) => text.Replace("[value]", $"[4CFF4C]{value}[-]");
    }

    public float GetKeyItemValue(int id, bool returnMaxValue = false)
    {
        var item = Game.Data.keyItems.keyItemData[id];
        return returnMaxValue ? item.values[^1] : item.GetValue();
    }

    /// <summary>Returns the number of key items that the hero owns and the number of all key items.</summary>
    public int[] GetKeyItemsCollected()
    {
        var enabledItems = Game.Data.keyItems.keyItemData.Where(item => item.enabled);
        return [enabledItems.Count(item => Owned(item.id)), enabledItems.Count()];
    }

    /// <summary>Returns the total bonus of all active key items for an attribute.</summary>
    public float GetAttribValue(E.Attribs attrib)
    {
        float sum = 0;
        foreach (var item in Game.Data.keyItems.keyItemData)
        {
            if (item.attribs is not null && Info.IsOn(item.id)) sum += item.attribs[(int)attrib];
        }
        return sum;
    }

    public void RemoveKeyItemLevels()
    {
        for (int id = 0; id < Info.keyItems.Count; id++)
        {
            Info.keyItemLevels[id] = 0;
            Info.keyItems[id] = KeyItemStatus.NotFound;
        }
    }
}
