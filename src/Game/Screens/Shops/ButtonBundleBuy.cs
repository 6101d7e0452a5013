/*
 * The first click with a store item hands it to StoreItemM and runs onPurchaseCallBack;
 * onOkayClick follows on that click and on later ones.
 */
namespace Tormalyn;

/// Takes a pack, once.
public sealed class ButtonBundleBuy : ButtonOvi
{
    public StoreItemDef? storeItem;
    public bool purchased;
    public Action? onPurchaseCallBack, onOkayClick;

    public override void OnClick()
    {
        base.OnClick();
        if (storeItem is not null && !purchased)
        {
            Game.StoreItemM.HandlePurchaseSucceded(storeItem);
            onPurchaseCallBack?.Invoke();
            purchased = true;
        }
        onOkayClick?.Invoke();
    }
}
