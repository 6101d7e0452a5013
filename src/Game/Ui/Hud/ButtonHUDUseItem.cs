namespace Tormalyn;

/// <summary>
/// The button for an item that the hero has equipped, or for the special item that he bought during the run.
/// </summary>
public sealed class ButtonHUDUseItem : AbilityButton
{
    static readonly Color activeTextColor = Color.FromRgb(0xFFEB04);

    /// <summary>The item slot from 0 to 2, or the item's id for the special item.</summary>
    public int itemIndex;

    public bool isSpecialItem;

    /// <summary>The number of items left.</summary>
    public Label labelQuantity;

    public UseItemDef? item;

    int SlotItemId => CurPlayer.curUseItems[itemIndex];
    int OwnedCount => item is null ? 0 : CurPlayer.ownedUseItems[item.id];
    Color QuantityColor => OwnedCount > 0 ? Color.White : GameDetails.GetColor(E.Colors.DamageRed);

    /// <summary>
    /// False if the special item took effect when it was bought, so that there is nothing left to use.
    /// </summary>
    static bool CanUseSpecial => Hero.specialItemParameter != 0;

    protected override float RemainingCooldown =>
        isSpecialItem ? Hero.specialItemCooldown : Hero.GetCooldown(E.PlayerHUDActions.Item, itemIndex);

    protected override float TotalCooldown =>
        Game.UseItemM.GetItemCooldown(isSpecialItem ? Hero.specialItemId : SlotItemId);

    protected override void OnCreate()
    {
        base.OnCreate();
        labelQuantity = Get<Label>("labelQuantity");
    }

    public void Init()
    {
        if (TryShowItem(SlotItemId))
        {
            ShowQuantity();
            spriteIcon.Color = GetIconColor(Game.UseItemM.GetItemQuantity(SlotItemId) != 0);
        }

        OnContentChanged();
    }

    public void InitSpecial()
    {
        if (TryShowItem(Hero.specialItemId))
        {
            itemIndex = Hero.specialItemId;
            labelQuantity.Text = CanUseSpecial ? "" : "ACTIVE";
            labelQuantity.Color = activeTextColor;
        }

        OnContentChanged();
    }

    /// <summary>Shows the item's icon. If there is no such item, hides the button and returns false.</summary>
    bool TryShowItem(int id)
    {
        item = Game.UseItemM.GetItemById(id);
        SetMudGoop(false);
        Object.SetActive(item is not null);
        if (item is null) return false;

        spriteIcon.SpriteName = "itemIcon_" + Invariant.Format(id);
        SetUsable(isUsable: true);
        return true;
    }

    /// <summary>Updates the number of items. Doesn't interrupt a cooldown.</summary>
    public void UpdateQuantity()
    {
        ShowQuantity();
        if (isActive) UpdateUsability();
    }

    void ShowQuantity()
    {
        labelQuantity.Text = Invariant.Format(OwnedCount);
        labelQuantity.Color = QuantityColor;
    }

    protected override void OnFrame()
    {
        if (!isSpecialItem || Hero.specialItemId != -1) base.OnFrame();
    }

    protected override void UpdateUsability()
    {
        SetUsable(isSpecialItem ? CanUseSpecial : OwnedCount > 0);

        // The red number already shows that no items are left, so the icon stays bright.
        spriteIcon.Color = Color.White;
        labelQuantity.Color = isSpecialItem ? Color.White : QuantityColor;
    }

    protected override void Use()
    {
        if (isSpecialItem && CanUseSpecial)
        {
            Game.UseItemM.UseSpecialItem(Hero.specialItemId);
            UsedSpecial();
        }
        else if (!isSpecialItem && OwnedCount > 0 && Game.UseItemM.WouldHaveEffect(SlotItemId))
        {
            Game.UseItemM.UseItem(SlotItemId);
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
