namespace Tormalyn;

/// <summary>
/// Buys a bundle. After that, the button can't buy anything else, but still runs <see cref="onOkayClick"/>.
/// </summary>
public sealed class ButtonBundleBuy : ButtonOvi
{
    public StoreItemDef? storeItem;

    /// <summary>True as soon as the purchase has started.</summary>
    public bool purchased;

    /// <summary>Runs when the hero has received the contents of the bundle.</summary>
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
