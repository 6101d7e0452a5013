namespace Tormalyn;

/// <summary>
/// The arena beside the hero's house: the endless road, or that of heroes for who has found their key.
/// </summary>
public sealed class PopupNodeEndless : NodePopup
{
    public Widget containerClassic, containerHeroMode;
    public ButtonPopupNodeBattle buttonNormal, buttonHero;
    public ButtonClose buttonClose;

    protected override void OnCreate()
    {
        base.OnCreate();
        var board = GetChild("containerBG");
        buttonClose = board.Get<ButtonClose>("buttonClose");
        containerClassic = board.Get<Widget>("containerClassic");
        containerHeroMode = board.Get<Widget>("containerHeroMode");
        buttonNormal = containerClassic.Get<ButtonPopupNodeBattle>("buttonNormal");
        buttonHero = containerHeroMode.Get<ButtonPopupNodeBattle>("containerActive/buttonHeromode");
    }

    public override void Init()
    {
        if (nodeDef is not { } node) return;
        bool isHeroOpen = Game.GetHeroModeUnlocked();
        containerHeroMode.GetChild("containerLocked").SetActive(false);
        containerHeroMode.GetChild("containerActive").SetActive(isHeroOpen);
        containerClassic.Object.SetActive(!isHeroOpen);
        if (isHeroOpen) Game.CheckTip(TipId.HeroMode);
        if (Game.KeyItemM.GetKeyItemValue(KeyItemId.EpicWallet) <= PlayerManager.CurPlayer.currencyEpicCoins)
            Game.PopupM.Open<PopupInfo>(E.PopupList.Info)?.SetValues("Dozu Voded", PanelGameMode.WalletFullMessage, "keyItemIcon_0");
        buttonHero.SetValue(node, this);
        buttonNormal.SetValue(node, this);
        buttonHero.Object.SetActive(node.subTypeIDMaster != -1);
        buttonHero.ClickCallback = buttonNormal.ClickCallback = buttonClose.ClickCallback = CloseTip;
        CollectItemAndShowTip();
    }

    public override void CloseTip() => Game.UI.CloseTipText("");
}
