namespace Tormalyn;

/// <summary>The currencies that the hero owns, and those that he has collected during the current run.</summary>
public partial class PlayerManager
{
    /// <summary>
    /// The gold and epic coins that the hero has collected during this run, and how much of them has already been added
    /// to his saved data.
    /// </summary>
    public int gold, goldGranted, currencyEpicCoins, currencyEpicCoinsGranted;

    /// <summary>
    /// Gold, epic coins and score since the last update of the HUD. <see cref="UpdateCurrencies"/> adds them to the
    /// run's totals.
    /// </summary>
    public int totaledGoldAccum, totaledEpicAccum, totaledScoreAccum;

    /// <summary>
    /// The epic coins from the current area that have already been saved. They don't count toward the wallet's limit
    /// until the hero leaves the area, so the limit doesn't depend on how often the run was saved.
    /// </summary>
    int epicCoinsGrantedInArea;

    bool HasRoomForEpicCoins =>
        CurPlayer.CurrencyEpicCoins - epicCoinsGrantedInArea < Game.KeyItemM.GetKeyItemValue(KeyItemId.EpicWallet);

    public bool HasCurrency(E.Currency currency, int amount) =>
        GetCurrency(currency) is { } owned && owned >= Math.Abs(amount);

    public void IncreaseCurrency(E.Currency currency, int amount) =>
        Internal_ModifyCurrency(currency, Math.Abs(amount));

    public void DecreaseCurrency(E.Currency currency, int amount) =>
        Internal_ModifyCurrency(currency, -Math.Abs(amount));

    public void Internal_ModifyCurrency(E.Currency currency, int value)
    {
        if (GetCurrency(currency) is not { } owned) return;

        int newAmount = (int)Math.Clamp((long)owned + value, int.MinValue, int.MaxValue);
        bool canBeNegative = currency is E.Currency.Orbs or E.Currency.Perks;
        SetCurrency(currency, canBeNegative ? newAmount : Math.Max(0, newAmount));
    }

    public void ResetCurrency(E.Currency currency)
    {
        if (GetCurrency(currency) is not null) SetCurrency(currency, 0);
        SaveDataManager.SavePlayerData_V2();
    }

    /// <summary>
    /// Returns true if the hero can pay a price in gold or epic coins. Gifts for players who like or follow the game
    /// cost nothing.
    /// </summary>
    public bool GetHasEnoughCurrency(int _cost, int _costType) => _costType switch
    {
        CostType.Epic => CurPlayer.CurrencyEpicCoins >= _cost,
        CostType.LikeUs or CostType.Follow => true,
        _ => CurPlayer.CurrencyGold >= _cost,
    };

    /// <summary>
    /// Adds gold to the run's total, which is limited to <see cref="int.MaxValue"/>: in the dungeon, each round pays
    /// more than the one before.
    /// </summary>
    public void ModifyGold(int value)
    {
        int room = int.MaxValue - gold - totaledGoldAccum;
        totaledGoldAccum += Math.Min(Math.Max(value, 0), room);
    }

    /// <summary>Adds epic coins to the run's total, unless the wallet is full.</summary>
    public void ModifyEpicCoins(int value)
    {
        if (value > 0 && HasRoomForEpicCoins) totaledEpicAccum += value;
    }

    /// <summary>
    /// Adds the epic coins of a promotion. The epic coin doubler and the VIP multiplier don't apply to them, because
    /// the bonus was calculated from coins that these have already increased.
    /// </summary>
    public void AddEpicBonus(int bonus)
    {
        if (bonus <= 0 || !HasRoomForEpicCoins) return;

        currencyEpicCoins += bonus;
        AddToStats(RunStat.Epic, bonus);
    }

    public void ModifyScore(int value, bool set)
    {
        score = set ? value : score + value;
        totaledScoreAccum = score;
    }

    /// <summary>Adds what the hero has picked up to the run's totals and shows them on the HUD.</summary>
    public void UpdateCurrencies()
    {
        if (totaledGoldAccum > 0)
        {
            int amount = totaledGoldAccum;
            totaledGoldAccum = 0;
            gold += amount;
            AddToStats(RunStat.Gold, amount);
            if (Game.ActiveGameMode?.currency == (int)E.Currency.Gold) Hud.PopGold(GetPopScale(amount));
        }

        if (totaledEpicAccum > 0)
        {
            int amount = MultiplyEpicCoins(totaledEpicAccum);
            totaledEpicAccum = 0;
            currencyEpicCoins += amount;
            AddToStats(RunStat.Epic, amount);
            if (Game.ActiveGameMode?.currency == (int)E.Currency.Epic) Hud.PopEpic(GetPopScale(amount));
        }

        if (totaledScoreAccum > 0)
        {
            totaledScoreAccum = 0;
            Hud.UpdateScore();
        }
    }

    /// <summary>
    /// Adds the gold and epic coins that the hero has collected since the last call to his saved data, and saves it.
    /// </summary>
    /// <param name="isMidArea">
    /// True if the area hasn't ended yet. The run is also saved then, so that nothing is lost if the game crashes.
    /// </param>
    public void GiveCurrency(bool isMidArea = false)
    {
        // Include the coins that were picked up since the last update of the HUD.
        UpdateCurrencies();

        int newGold = gold - goldGranted;
        int newEpicCoins = currencyEpicCoins - currencyEpicCoinsGranted;
        if (newGold > 0)
        {
            goldGranted = gold;
            CrusadeManager.UpdateProgress(CrusadeType.AquireGold, newGold);
            IncreaseCurrency(E.Currency.Gold, newGold);
        }

        if (newEpicCoins > 0)
        {
            currencyEpicCoinsGranted = currencyEpicCoins;
            IncreaseCurrency(E.Currency.Epic, newEpicCoins);
        }

        epicCoinsGrantedInArea = isMidArea ? epicCoinsGrantedInArea + Math.Max(newEpicCoins, 0) : 0;

        if (isMidArea || newGold > 0 || newEpicCoins > 0) SaveDataManager.SavePlayerData_V2();
    }

    public void CollectItem(CollectItemDef _collectItem)
    {
        int amount = (int)_collectItem.value;
        switch (_collectItem.itemType)
        {
            case E.CollectItemTypes.Gold: ModifyGold(amount); break;
            case E.CollectItemTypes.XP: ModifyXP(amount); break;
            // For an item, the amount is its id.
            case E.CollectItemTypes.Item when Game.UseItemM.GetItemById(amount) is { } item:
                Game.UseItemM.BoughtItem(item, deductGold: false, 1);
                break;
            case E.CollectItemTypes.HP: ModifyStamina(_collectItem.value); break;
            case E.CollectItemTypes.MP: ModifyMagic(_collectItem.value); break;
            case E.CollectItemTypes.EpicCoins: ModifyEpicCoins(amount); break;
            case E.CollectItemTypes.PetOrb: IncreaseCurrency(E.Currency.Orbs, amount); break;
        }
    }

    static int? GetCurrency(E.Currency currency)
    {
        switch (currency)
        {
            case E.Currency.Gold: return CurPlayer.CurrencyGold;
            case E.Currency.Epic: return CurPlayer.CurrencyEpicCoins;
            case E.Currency.Tickets: return CurPlayer.CurrencyChallengeTickets;
            case E.Currency.Orbs: return CurPlayer.PetInfo.PetOrbs;
            case E.Currency.Perks: return CurPlayer.LegendInfo.perkPoints;
            default:
                Log.Error($"[Error] Unknown currency: {currency}");
                return null;
        }
    }

    static void SetCurrency(E.Currency currency, int amount)
    {
        switch (currency)
        {
            case E.Currency.Gold: CurPlayer.Internal_SetCurrencyGold(amount); break;
            case E.Currency.Epic: CurPlayer.Internal_SetCurrencyEpicCoins(amount); break;
            case E.Currency.Tickets: CurPlayer.Internal_SetCurrencyChallengeTickets(amount); break;
            case E.Currency.Orbs: CurPlayer.PetInfo.PetOrbs = amount; break;
            case E.Currency.Perks: CurPlayer.LegendInfo.perkPoints = amount; break;
        }
    }

    void AddToStats(int stat, int amount)
    {
        areaStats[stat] += amount;
        runStats[stat] += amount;
        Hud.UpdateGold();
    }

    /// <summary>Returns how far a currency's icon on the HUD grows when the hero picks up this amount.</summary>
    static float GetPopScale(int amount) => 0.2f + MathF.Min(amount / 50, 0.5f);

    static int MultiplyEpicCoins(int amount)
    {
        if (SaveDataManager.Settings.purchaseEpicCoinDoubler) amount *= 2;
        bool isHeroMode = Game.ActiveGameMode?.gameType == E.GameModes.Hero;
        return isHeroMode && Subscriptions.active is { } vip ? (int)(amount * vip.epicMultiplier) : amount;
    }
}
