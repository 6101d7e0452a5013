namespace Tormalyn;

/// An item that the hero took along, or the one that he bought on the way.
public sealed class ButtonHUDUseItem : AbilityButton
{
    static readonly Color active = Color.Of(0xFFEB04);

    /// His slot from 0 to 2; for the special item its own number.
    public int itemIndex;
    public bool isSpecialItem;

    /// How many there are.
    public Label labelQuantity;
    public UseItemDef? item;

    int SlotItem => Slot.curUseItems[itemIndex];
    int Owned => item is null ? 0 : Slot.ownedUseItems[item.id];
    Color QuantityColor => Owned > 0 ? Color.White : GameDetails.GetColor(E.Colors.DamageRed);

    /// What took effect when it was bought has no use left.
    static bool SpecialIsWaiting => Hero.specialItemParameter != 0;

    protected override float Remaining => isSpecialItem ? Hero.specialItemCooldown : Hero.GetCooldown(E.PlayerHUDActions.Item, itemIndex);
    protected override float Full => Game.UseItemM.GetItemCooldown(isSpecialItem ? Hero.specialItemId : SlotItem);

    protected override void OnCreate()
    {
        base.OnCreate();
        labelQuantity = Get<Label>("labelQuantity");
    }

    public void Init()
    {
        if (Show(SlotItem))
        {
            ShowQuantity();
            spriteIcon.Color = IconColor(Game.UseItemM.GetItemQuantity(SlotItem) != 0);
        }
        ShowNew();
    }

    public void InitSpecial()
    {
        if (Show(Hero.specialItemId))
        {
            itemIndex = Hero.specialItemId;
            labelQuantity.Text = SpecialIsWaiting ? "" : "ACTIVE";
            labelQuantity.Color = active;
        }
        ShowNew();
    }

    /// False when there is no such item.
    bool Show(int id)
    {
        item = Game.UseItemM.GetItemById(id);
        SetMudGoop(false);
        Object.SetActive(item is not null);
        if (item is null) return false;
        spriteIcon.SpriteName = "itemIcon_" + Plain.Text(id);
        ShowUsable(usable: true);
        return true;
    }

    /// One that cools down goes on with that.
    public void UpdateQuantity()
    {
        ShowQuantity();
        if (isActive) Recheck();
    }

    void ShowQuantity()
    {
        labelQuantity.Text = Plain.Text(Owned);
        labelQuantity.Color = QuantityColor;
    }

    protected override void OnFrame()
    {
        if (!isSpecialItem || Hero.specialItemId != -1) base.OnFrame();
    }

    protected override void Recheck()
    {
        ShowUsable(isSpecialItem ? SpecialIsWaiting : Owned > 0);
        // It is the number that tells why.
        spriteIcon.Color = Color.White;
        labelQuantity.Color = isSpecialItem ? Color.White : QuantityColor;
    }

    protected override void Use()
    {
        if (isSpecialItem && SpecialIsWaiting)
        {
            Game.UseItemM.UseSpecialItem(Hero.specialItemId);
            UsedSpecial();
        }
        else if (!isSpecialItem && Owned > 0 && Game.UseItemM.IsOfUse(SlotItem))
        {
            Game.UseItemM.UseItem(SlotItem);
            UsedItem();
        }
    }

    public void UsedItem()
    {
        ShowQuantity();
        Hero.ResetCooldown(E.PlayerHUDActions.Item, itemIndex, setReady: false);
        ShowUsed(E.SoundList.PlayerUseItem);
    }

    public void UsedSpecial()
    {
        Hero.ResetSpecialCoolDown();
        ShowUsed(E.SoundList.PlayerUseItem);
    }
}
