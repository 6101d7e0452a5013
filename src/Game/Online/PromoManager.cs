namespace Tormalyn;

/// <summary>Applies the bonuses of the current promotion.</summary>
public static class PromoManager
{
    /// <summary>The distance and the epic coins of the current run that were already rewarded.</summary>
    static int rewardedDistance, rewardedEpicCoins;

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
        rewardedEpicCoins = 0;
    }

    /// <summary>
    /// Rewards the distance and the epic coins since the last call. Called at the end of each level and of the run.
    /// </summary>
    public static void CheckGoldAndEpic()
    {
        var promo = Game.ServerSettings.CurrentPromo;
        if (!promo.Active) return;
        if (Game.ActiveGameMode is not { gameType: E.GameModes.Endless or E.GameModes.Hero } mode) return;

        if (promo.IsTotalDistanceGoldReward) RewardDistance();
        if (promo.IsBonusEpicReward && mode.gameType == E.GameModes.Hero) RewardEpicCoins((int)promo.Value);
    }

    static void RewardDistance()
    {
        int distance = Game.PlayerM.GetDistance();
        int newDistance = distance - rewardedDistance;
        if (newDistance < 1) return;

        Game.PlayerM.ModifyGold(newDistance);
        rewardedDistance = distance;
    }

    static void RewardEpicCoins(int multiplier)
    {
        Game.PlayerM.UpdateCurrencies();
        int newCoins = Game.PlayerM.currencyEpicCoins - rewardedEpicCoins;
        Game.PlayerM.AddEpicBonus(newCoins * (multiplier - 1));
        rewardedEpicCoins = Game.PlayerM.currencyEpicCoins;
    }
}
