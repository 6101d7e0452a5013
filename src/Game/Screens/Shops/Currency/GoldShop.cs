namespace Tormalyn;

public sealed class GoldShop() : CurrencyShop(7, GameDetails.watchAdForGold)
{
    protected override void OnStart()
    {
        base.OnStart();
        if (!Dbg.IsDebug) return;

        var settings = SaveDataManager.Settings;
        Game.PopupM.CreateConfirmation(
            ["Status", $"XP: {settings.purchaseDoubleXP}\nAds: {settings.purchaseRemovedAds}\nEpic: {settings.purchaseEpicCoinDoubler}"]);
    }
}
