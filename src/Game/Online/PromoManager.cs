namespace Tormalyn;

/// <summary>What a running promotion changes in the game.</summary>
public static class PromoManager
{
    static int paidDistance, paidEpic;

    public static float GetPromoValueForAttribute(E.Attribs attr, float current)
    {
        if (Game.Server?.Settings?.CurrentPromo is not { Active: true } promo || promo.Attribute != attr || (int)promo.Attribute == -1)
            return current;
        return attr == E.Attribs.Damage && Game.ActiveGameMode?.gameType != promo.GameType ? current : promo.Value * current;
    }

    /// <summary>A new run has not been paid for yet.</summary>
    public static void ResetForNewRun() => (paidDistance, paidEpic) = (0, 0);

    /// <summary>Pays for the way since the last time: at the end of each level, and of the run.</summary>
    public static void CheckGoldAndEpic()
    {
        var promo = Game.ServerSettings.CurrentPromo;
        if (!promo.Active || Game.ActiveGameMode is not { gameType: E.GameModes.Endless or E.GameModes.Hero } mode) return;
        if (promo.IsTotalDistanceGoldReward)
        {
            int distance = Game.PlayerM.GetDistance();
            if (distance - paidDistance >= 1)
            {
                Game.PlayerM.ModifyGold(distance - paidDistance);
                paidDistance = distance;
            }
        }
        if (mode.gameType != E.GameModes.Hero || !promo.IsBonusEpicReward) return;
        Game.PlayerM.UpdateCurrencies();
        Game.PlayerM.AddEpicBonus((Game.PlayerM.currencyEpicCoins - paidEpic) * ((int)promo.Value - 1));
        paidEpic = Game.PlayerM.currencyEpicCoins;
    }
}
