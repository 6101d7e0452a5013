namespace Tormalyn;

public sealed class ButtonSelectKeyItem : ButtonOvi
{
    public int itemID = -1;
    public CmpInventory cmpInventory;

    public override void OnClick()
    {
        if (itemID == -1) return;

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
        BulgeCallback = Switch;
    }

    public void SetContent(KeyItemDef def, CmpInventory cmp)
    {
        keyItemDef = def;
        this.cmp = cmp;
        int status = def.GetStatus();
        label.Text = status == KeyItemStatus.On ? "on" : "off";
        Object.SetActive(def.canToggle && status != 0);
        SetButtonColor(GameDetails.UIColors[(int)(status == KeyItemStatus.Off ? E.UIColors.Red : E.UIColors.Teal)]);
    }

    void Switch()
    {
        if (keyItemDef is not { } item || item.GetStatus() == 0) return;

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
        BulgeCallback = TryToBuy;
    }

    public void SetContent(CmpInventory cmp, int id)
    {
        cmpInventory = cmp;
        keyItemDef = Game.KeyItemM.GetKeyItemByID(id)!;
        spriteCoinIcon.SpriteName = keyItemDef.costType == CostType.Epic ? "icon_epicCoin" : "icon_coin";
        if (keyItemDef.GetLevel() is var level && level > 0 && level < keyItemDef.costLevels.Length)
        {
            labelCost.Text = Invariant.Format(keyItemDef.costLevels[level]);
        }
    }

    void TryToBuy()
    {
        if (keyItemDef is not { } item || item.GetLevel() is not (> 0 and var level) || item.GetIsMaxLevel()) return;

        bool isEpic = item.costType == CostType.Epic;
        if (Game.PlayerM.HasCurrency(isEpic ? E.Currency.Epic : E.Currency.Gold, item.costLevels[level])) BuyKeyItem();
        else Game.UI.ShowNotEnoughCurrencyPopup(gold: !isEpic);
        cmpInventory.UpdateSelected(item.id);
    }

    public void BuyKeyItem()
    {
        ShopStyle.Bounce(cmpInventory.labelLevel.Transform);
        Game.KeyItemM.AddKeyItemLevel(keyItemDef!.id, removeCurrency: true);
        cmpInventory.UpdateSelected(keyItemDef.id);
        Game.SoundM.Play2DSound(E.SoundList.UIAchievementComplete);
        Game.UI.UpdatePlayerHeader();
    }
}
