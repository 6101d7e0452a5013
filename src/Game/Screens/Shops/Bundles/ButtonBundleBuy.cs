namespace Tormalyn;

/// <summary>Takes a pack, once. What is to happen then waits until it is really there.</summary>
public sealed class ButtonBundleBuy : ButtonOvi
{
    public StoreItemDef? storeItem;
    public bool purchased;

    /// <summary>When the pack has been taken, and with every other click.</summary>
    public Action? onPurchaseCallBack, onOkayClick;

    public override void OnClick()
    {
        base.OnClick();
        if (storeItem is not null && !purchased)
            Game.StoreItemM.TakeOffer(storeItem, onStart: () => purchased = true, onDone: () => onPurchaseCallBack?.Invoke());
        onOkayClick?.Invoke();
    }
}
