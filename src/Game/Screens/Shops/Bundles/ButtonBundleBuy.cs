namespace Tormalyn;

/// <summary>
/// Buys a bundle, once. <see cref="onPurchaseCallBack"/> runs when the hero has received the contents.
/// </summary>
public sealed class ButtonBundleBuy : ButtonOvi
{
    public StoreItemDef? storeItem;
    public bool purchased;

    /// <summary>Runs after the purchase.</summary>
    public Action? onPurchaseCallBack;

    /// <summary>Runs after each click, including the one that buys the bundle.</summary>
    public Action? onOkayClick;

    public override void OnClick()
    {
        base.OnClick();
        if (storeItem is not null && !purchased)
        {
            Game.StoreItemM.TakeOffer(storeItem,
                onStart: () => purchased = true,
                onDone: () => onPurchaseCallBack?.Invoke());
        }

        onOkayClick?.Invoke();
    }
}
