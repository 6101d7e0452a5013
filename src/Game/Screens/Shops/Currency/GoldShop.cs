namespace Tormalyn;

/// <summary>The shop for gold and permanent upgrades. In debug mode, it lists the upgrades bought so far.</summary>
public sealed class GoldShop() : CurrencyShop(7, GameDetails.watchAdForGold)
{
    protected override void OnStart()
    {
        base.OnStart();
        if (!Dbg.IsDebug) return;

        var settings = SaveDataManager.Settings;
        string purchases = $"XP: {settings.purchaseDoubleXP}\nAds: {settings.purchaseRemovedAds}\n"
            + $"Epic: {settings.purchaseEpicCoinDoubler}";
        Game.PopupM.CreateConfirmation(["Status", purchases]);
    }
}
