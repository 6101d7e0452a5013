namespace Tormalyn;

/// <summary>Applies the bonuses of the current promotion.</summary>
public static class PromoManager
{
    /// <summary>The distance of the current run for which the hero already got his reward.</summary>
    static int rewardedDistance;

    /// <summary>The hero's epic coins in this run at the last call of <see cref="CheckGoldAndEpic"/>.</summary>
    static int lastEpicCoins;

    /// <summary>Returns the value of an attribute, multiplied if the promotion raises this attribute.</summary>
    public static float GetPromoValueForAttribute(E.Attribs attr, float current)
    {
        if (Game.Server?.Settings?.CurrentPromo is not { Active: true } promo) return current;

        const int noAttribute = -1;
        if (promo.Attribute != attr || (int)promo.Attribute == noAttribute) return current;

        bool isLimitedToMode = attr == E.Attribs.Damage;
        if (isLimitedToMode && Game.ActiveGameMode?.gameType != promo.GameType) return current;

        return promo.Value * current;
    }

    public static void ResetForNewRun()
    {
        rewardedDistance = 0;
        lastEpicCoins = 0;
    }

    /// <summary>
    /// Grants the promotion's reward for the distance covered and the epic coins collected since the last call. Called
    /// at the end of each level and of the run.
    /// </summary>
    public static void CheckGoldAndEpic()
    {
        var promo = Game.ServerSettings.CurrentPromo;
        if (!promo.Active) return;
        if (Game.ActiveGameMode is not { gameType: E.GameModes.Endless or E.GameModes.Hero } mode) return;

        if (promo.IsTotalDistanceGoldReward) GiveGoldForDistance();
        if (promo.IsBonusEpicReward && mode.gameType == E.GameModes.Hero) MultiplyNewEpicCoins((int)promo.Value);
    }

    static void GiveGoldForDistance()
    {
        int distance = Game.PlayerM.GetDistance();
        int newDistance = distance - rewardedDistance;
        if (newDistance < 1) return;

        Game.PlayerM.ModifyGold(newDistance);
        rewardedDistance = distance;
    }

    static void MultiplyNewEpicCoins(int multiplier)
    {
        Game.PlayerM.UpdateCurrencies();
        int newCoins = Game.PlayerM.currencyEpicCoins - lastEpicCoins;
        Game.PlayerM.AddEpicBonus(newCoins * (multiplier - 1));
        lastEpicCoins = Game.PlayerM.currencyEpicCoins;
    }
}
