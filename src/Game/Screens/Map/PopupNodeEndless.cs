namespace Tormalyn;

/// <summary>The arena, which starts an endless run: in classic mode, or in hero mode once that is unlocked.</summary>
public sealed class PopupNodeEndless : NodePopup
{
    public Widget containerClassic, containerHeroMode;
    public ButtonPopupNodeBattle buttonNormal, buttonHero;
    public ButtonClose buttonClose;

    protected override void OnCreate()
    {
        base.OnCreate();
        var container = GetChild("containerBG");
        buttonClose = container.Get<ButtonClose>("buttonClose");
        containerClassic = container.Get<Widget>("containerClassic");
        containerHeroMode = container.Get<Widget>("containerHeroMode");
        buttonNormal = containerClassic.Get<ButtonPopupNodeBattle>("buttonNormal");
        buttonHero = containerHeroMode.Get<ButtonPopupNodeBattle>("containerActive/buttonHeromode");
    }

    public override void Init()
    {
        if (nodeDef is not { } node) return;

        // The popup shows only one of the two modes, so the lock for hero mode is never needed.
        bool isHeroModeUnlocked = Game.GetHeroModeUnlocked();
        containerHeroMode.GetChild("containerLocked").SetActive(false);
        containerHeroMode.GetChild("containerActive").SetActive(isHeroModeUnlocked);
        containerClassic.Object.SetActive(!isHeroModeUnlocked);
        if (isHeroModeUnlocked) Game.CheckTip(TipId.HeroMode);

        WarnIfWalletIsFull();

        buttonHero.SetValue(node, this);
        buttonNormal.SetValue(node, this);
        buttonHero.Object.SetActive(node.subTypeIDMaster != -1);
        buttonHero.ClickCallback = CloseTip;
        buttonNormal.ClickCallback = CloseTip;
        buttonClose.ClickCallback = CloseTip;
        CollectItemAndShowTip();
    }

    public override void CloseTip() => Game.UI.CloseTipText("");

    /// <summary>Explains that the hero can't earn any more epic coins if his wallet is full.</summary>
    static void WarnIfWalletIsFull()
    {
        float walletSize = Game.KeyItemM.GetKeyItemValue(KeyItemId.EpicWallet);
        if (PlayerManager.CurPlayer.currencyEpicCoins < walletSize) return;

        Game.PopupM.Open<PopupInfo>(E.PopupList.Info)?
            .SetValues("Dozu Voded", PanelGameMode.WalletFullMessage, "keyItemIcon_0");
    }
}
