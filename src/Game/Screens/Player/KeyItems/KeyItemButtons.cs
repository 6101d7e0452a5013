/*
 * Lets the player select, switch and upgrade key items from the inventory. Each button puts its
 * work into BulgeCallback and reports the result through UpdateSelected on its CmpInventory. The
 * toggle and upgrade buttons keep a keyItemDef that stays null until SetContent has run, and a tap
 * does nothing before that.
 */
namespace Tormalyn;

public sealed class ButtonSelectKeyItem : ButtonOvi
{
    public int itemID = -1;
    public CmpInventory cmpInventory;

    public override void OnClick()
    {
        if (itemID == -1) return;

        // The lambda reads itemID when it runs, not when it is created, and it has to be in place
        // before base.OnClick().
        BulgeCallback = () => cmpInventory.UpdateSelected(itemID);
        base.OnClick();
    }
}

/// <summary>Switches a key item on or off.</summary>
public sealed class ButtonToggleKeyItem : ButtonOvi
{
    public Label label;
    public KeyItemDef? keyItemDef;
    public CmpInventory cmp;

    protected override void OnCreate()
    {
        base.OnCreate();
        label = Get<Label>("label");
        BulgeCallback = Toggle;
    }

    public void SetContent(KeyItemDef def, CmpInventory cmp)
    {
        keyItemDef = def;
        this.cmp = cmp;
        int status = def.GetStatus();
        label.Text = status == KeyItemStatus.On ? "on" : "off";
        Object.SetActive(def.canToggle && status != KeyItemStatus.NotFound);

        var color = status == KeyItemStatus.Off ? E.UIColors.Red : E.UIColors.Teal;
        SetButtonColor(GameDetails.UIColors[(int)color]);
    }

    void Toggle()
    {
        if (keyItemDef is not { } item || item.GetStatus() == KeyItemStatus.NotFound) return;

        item.SetStatus(item.GetStatus() == KeyItemStatus.On ? KeyItemStatus.Off : KeyItemStatus.On);
        cmp.UpdateSelected(item.id);
        Game.SoundM.Play2DSound(E.SoundList.UIEquip);
    }
}

/// <summary>Buys the next level of a key item.</summary>
public sealed class ButtonUpgradeKeyItem : ButtonOvi
{
    public Label labelCost;
    public Picture spriteCoinIcon;
    public CmpInventory cmpInventory;
    public KeyItemDef? keyItemDef;

    protected override void OnCreate()
    {
        base.OnCreate();
        labelCost = Get<Label>("labelOkay");
        spriteCoinIcon = Get<Picture>("spriteIcon");
        BulgeCallback = TryBuy;
    }

    public void SetContent(CmpInventory cmp, int id)
    {
        cmpInventory = cmp;
        keyItemDef = Game.KeyItemM.GetKeyItemByID(id)!;
        spriteCoinIcon.SpriteName = keyItemDef.costType == CostType.Epic ? "icon_epicCoin" : "icon_coin";

        int level = keyItemDef.GetLevel();
        // The entry at index level is the price of the step to level + 1: at level 2,
        // costLevels[2] buys level 3. Level 0 has no price here, just as TryBuy refuses it.
        if (level > 0 && level < keyItemDef.costLevels.Length)
        {
            labelCost.Text = Invariant.Format(keyItemDef.costLevels[level]);
        }
    }

    void TryBuy()
    {
        if (keyItemDef is not { } item) return;

        int level = item.GetLevel();
        if (level <= 0 || item.GetIsMaxLevel()) return;

        bool isEpic = item.costType == CostType.Epic;
        var currency = isEpic ? E.Currency.Epic : E.Currency.Gold;
        // HasCurrency only checks the balance. The price is taken in BuyKeyItem, by
        // AddKeyItemLevel with removeCurrency.
        if (Game.PlayerM.HasCurrency(currency, item.costLevels[level])) BuyKeyItem();
        else Game.UI.ShowNotEnoughCurrencyPopup(gold: !isEpic);
        cmpInventory.UpdateSelected(item.id);
    }

    /// <summary>
    /// Checks neither the level nor the balance, so callers have to do what TryBuy does first, and
    /// keyItemDef must be set.
    /// </summary>
    public void BuyKeyItem()
    {
        ShopStyle.Bounce(cmpInventory.labelLevel.Transform);
        Game.KeyItemM.AddKeyItemLevel(keyItemDef!.id, removeCurrency: true);
        cmpInventory.UpdateSelected(keyItemDef.id);
        Game.SoundM.Play2DSound(E.SoundList.UIAchievementComplete);
        Game.UI.UpdatePlayerHeader();
    }
}
