namespace Tormalyn;

/// <summary>An item that the hero took along, or the one that he bought on the way.</summary>
public sealed class ButtonHUDUseItem : AbilityButton
{
    static readonly Color active = Color.FromRgb(0xFFEB04);

    /// <summary>His slot from 0 to 2; for the special item its own number.</summary>
    public int itemIndex;
    public bool isSpecialItem;

    /// <summary>How many there are.</summary>
    public Label labelQuantity;
    public UseItemDef? item;

    int SlotItem => CurPlayer.curUseItems[itemIndex];
    int Owned => item is null ? 0 : CurPlayer.ownedUseItems[item.id];
    Color QuantityColor => Owned > 0 ? Color.White : GameDetails.GetColor(E.Colors.DamageRed);

    /// <summary>What took effect when it was bought has no use left.</summary>
    static bool SpecialIsWaiting => Hero.specialItemParameter != 0;

    protected override float RemainingCooldown => isSpecialItem ? Hero.specialItemCooldown : Hero.GetCooldown(E.PlayerHUDActions.Item, itemIndex);
    protected override float TotalCooldown => Game.UseItemM.GetItemCooldown(isSpecialItem ? Hero.specialItemId : SlotItem);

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
            spriteIcon.Color = GetIconColor(Game.UseItemM.GetItemQuantity(SlotItem) != 0);
        }
        OnContentChanged();
    }

    public void InitSpecial()
    {
        if (Show(Hero.specialItemId))
        {
            itemIndex = Hero.specialItemId;
            labelQuantity.Text = SpecialIsWaiting ? "" : "ACTIVE";
            labelQuantity.Color = active;
        }
        OnContentChanged();
    }

    /// <summary>False when there is no such item.</summary>
    bool Show(int id)
    {
        item = Game.UseItemM.GetItemById(id);
        SetMudGoop(false);
        Object.SetActive(item is not null);
        if (item is null) return false;
        spriteIcon.SpriteName = "itemIcon_" + Invariant.Format(id);
        SetUsable(isUsable: true);
        return true;
    }

    /// <summary>One that cools down goes on with that.</summary>
    public void UpdateQuantity()
    {
        ShowQuantity();
        if (isActive) UpdateUsability();
    }

    void ShowQuantity()
    {
        labelQuantity.Text = Invariant.Format(Owned);
        labelQuantity.Color = QuantityColor;
    }

    protected override void OnFrame()
    {
        if (!isSpecialItem || Hero.specialItemId != -1) base.OnFrame();
    }

    protected override void UpdateUsability()
    {
        SetUsable(isSpecialItem ? SpecialIsWaiting : Owned > 0);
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
        else if (!isSpecialItem && Owned > 0 && Game.UseItemM.WouldHaveEffect(SlotItem))
        {
            Game.UseItemM.UseItem(SlotItem);
            UsedItem();
        }
    }

    public void UsedItem()
    {
        ShowQuantity();
        Hero.ResetCooldown(E.PlayerHUDActions.Item, itemIndex, setReady: false);
        OnUsed(E.SoundList.PlayerUseItem);
    }

    public void UsedSpecial()
    {
        Hero.ResetSpecialCoolDown();
        OnUsed(E.SoundList.PlayerUseItem);
    }
}
