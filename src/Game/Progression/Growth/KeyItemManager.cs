namespace Tormalyn;

/// <summary>Finds that change the rules for good. One that is switched off is still owned, but does nothing.</summary>
public class KeyItemManager
{
    static KeyItemInfo Info => PlayerManager.CurPlayer.KeyItemInfo;
    static KeyItemInfo InfoOf(int playerIndex) => SaveDataManager.GetPlayerData(playerIndex).KeyItemInfo;

    public KeyItemDef? GetKeyItemByID(int id) => Game.Data.keyItems.keyItemData.ElementAtOrDefault(id);

    public int GetKeyItemLevel(int id) => Info.keyItemLevels[id];

    /// <summary>0 not found, 1 on, 2 off.</summary>
    public int GetKeyItemStatus(int id) => Info.keyItems[id];
    public int GetKeyItemStatus(int id, int playerIndex) => InfoOf(playerIndex).keyItems[id];

    public void SetKeyItemStatus(int id, int status) => Info.keyItems[id] = status;
    public void SetKeyItemStatus(int id, int status, int playerIndex) => InfoOf(playerIndex).keyItems[id] = status;

    public bool Owned(int id) => GetKeyItemStatus(id) != KeyItemStatus.NotFound;
    public bool Owned(int id, int playerIndex) => GetKeyItemStatus(id, playerIndex) != 0;
    public bool OwnedAndOn(int id) => Info.IsOn(id);
    public bool IsToggledOn(int id) => Info.IsOn(id);

    /// <summary>Finds the item, or raises it. Whether the hero can pay is asked before.</summary>
    public void AddKeyItemLevel(int id, bool removeCurrency)
    {
        if (GetKeyItemByID(id) is not { enabled: true } item) return;
        int level = GetKeyItemLevel(id);
        if (level < item.values.Length - 1)
        {
            if (removeCurrency) Game.PlayerM.DecreaseCurrency(item.GetCurrency(), item.costLevels[level]);
            SetKeyItemStatus(id, KeyItemStatus.On);
            Info.keyItemLevels[id] = level + 1;
            // The key comes with the first Dozu Voded, often in the midst of something else.
            if (level == 0 && item.shouldShowTip && (id != KeyItemId.EpicKey || PopupManager.activePopup is null)) TellOfFind(item);
            if (Game.UI.curPanel == UIManager.Panels.Player) Game.UI.panelPlayer.UpdateTabButtons();
        }
        SaveDataManager.SavePlayerData();
    }

    void TellOfFind(KeyItemDef item)
    {
        Game.PopupM.SetActivePopup(E.PopupList.Info, pausesGame: true)?.Get<PopupInfo>()
            ?.SetValues($"{item.name} Found!", GetKeyItemDesc(item.id, isUpgradeDesc: false), $"keyItemIcon_{item.id}");
    }

    /// <summary>What it does, or what its next level would do.</summary>
    public string GetKeyItemDesc(int id, bool isUpgradeDesc)
    {
        if (GetKeyItemByID(id) is not { } item) return "";
        if (!isUpgradeDesc) return Fill(item.desc, item.GetValue());
        int next = GetKeyItemLevel(id) + 1;
        return next < item.values.Length ? Fill(item.upgradeText, item.values[next]) : item.upgradeText;

        static string Fill(string text, int value) => text.Replace("[value]", $"[4CFF4C]{value}[-]");
    }

    public float GetKeyItemValue(int id, bool returnMaxValue = false)
    {
        var item = Game.Data.keyItems.keyItemData[id];
        return returnMaxValue ? item.values[^1] : item.GetValue();
    }

    /// <summary>How many the hero has, and how many there are.</summary>
    public int[] GetKeyItemsCollected()
    {
        var all = Game.Data.keyItems.keyItemData.Where(item => item.enabled);
        return [all.Count(item => Owned(item.id)), all.Count()];
    }

    public float GetAttribValue(E.Attribs attrib)
    {
        float sum = 0;
        foreach (var item in Game.Data.keyItems.keyItemData)
            if (item.attribs is not null && Info.IsOn(item.id)) sum += item.attribs[(int)attrib];
        return sum;
    }

    public void RemoveKeyItemLevels()
    {
        for (int id = 0; id < Info.keyItems.Count; id++) Info.keyItems[id] = Info.keyItemLevels[id] = 0;
    }
}
