namespace Tormalyn;

/// The hero's purses: what he owns, and what a run has brought so far.
public partial class PlayerManager
{
    /// Collected in this run, and how much of it he owns already.
    public int gold, goldGranted, currencyEpicCoins, currencyEpicCoinsGranted;

    /// Granted since the last land. It takes no room in the wallet before the next, however often the run is saved.
    int epicOfLand;

    /// Since the display was last brought up to date.
    public int totaledGoldAccum, totaledEpicAccum, totaledScoreAccum;

    public bool HasCurrency(E.Currency currency, int amount) => Owned(currency) is { } owned && owned >= Math.Abs(amount);

    static int? Owned(E.Currency currency)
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

    public void IncreaseCurrency(E.Currency currency, int amount) => Internal_ModifyCurrency(currency, Math.Abs(amount));
    public void DecreaseCurrency(E.Currency currency, int amount) => Internal_ModifyCurrency(currency, -Math.Abs(amount));

    public void Internal_ModifyCurrency(E.Currency currency, int value)
    {
        if (Owned(currency) is not { } owned) return;
        int sum = (int)Math.Clamp((long)owned + value, int.MinValue, int.MaxValue);
        Set(currency, currency is E.Currency.Orbs or E.Currency.Perks ? sum : Math.Max(0, sum));
    }

    static void Set(E.Currency currency, int amount)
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

    public void ResetCurrency(E.Currency currency)
    {
        if (Owned(currency) is not null) Set(currency, 0);
        SaveDataManager.SavePlayerData_V2();
    }

    /// For buttons of shops. What costs neither gold nor Dozu Voded is checked when it is bought.
    public bool GetHasEnoughCurrency(int _cost, int _costType) => _costType switch
    {
        CostType.Epic => CurPlayer.CurrencyEpicCoins >= _cost,
        CostType.LikeUs or CostType.Follow => true,
        _ => CurPlayer.CurrencyGold >= _cost,
    };

    /// Each round of the dungeon pays more than the last, until the run's purse can hold no more.
    public void ModifyGold(int value) => totaledGoldAccum += Math.Min(Math.Max(value, 0), int.MaxValue - gold - totaledGoldAccum);

    /// The wallet takes no more than it holds.
    public void ModifyEpicCoins(int value)
    {
        if (value > 0 && HasRoomForEpicCoins) totaledEpicAccum += value;
    }

    /// A multiple of what is in the run's purse already. The doublers have had their turn with it.
    public void AddEpicBonus(int bonus)
    {
        if (bonus <= 0 || !HasRoomForEpicCoins) return;
        currencyEpicCoins += bonus;
        Count(RunStat.Epic, bonus);
    }

    bool HasRoomForEpicCoins => CurPlayer.CurrencyEpicCoins - epicOfLand < Game.KeyItemM.GetKeyItemValue(KeyItemId.EpicWallet);

    public void ModifyScore(int value, bool set)
    {
        score = set ? value : score + value;
        totaledScoreAccum = score;
    }

    /// Brings what was picked up into the run's purse and onto the screen.
    public void UpdateCurrencies()
    {
        if (totaledGoldAccum > 0)
        {
            int found = totaledGoldAccum;
            totaledGoldAccum = 0;
            gold += found;
            Count(RunStat.Gold, found);
            if (Game.ActiveGameMode?.currency == (int)E.Currency.Gold) Hud.PopGold(PopSize(found));
        }
        if (totaledEpicAccum > 0)
        {
            int found = MultipliedEpicCoins(totaledEpicAccum);
            totaledEpicAccum = 0;
            currencyEpicCoins += found;
            Count(RunStat.Epic, found);
            if (Game.ActiveGameMode?.currency == (int)E.Currency.Epic) Hud.PopEpic(PopSize(found));
        }
        if (totaledScoreAccum <= 0) return;
        totaledScoreAccum = 0;
        Hud.UpdateScore();
    }

    void Count(int stat, int found)
    {
        areaStats[stat] += found;
        runStats[stat] += found;
        Hud.UpdateGold();
    }

    static float PopSize(int found) => 0.2f + MathF.Min(found / 50, 0.5f);

    static int MultipliedEpicCoins(int found)
    {
        if (SaveDataManager.Settings.purchaseEpicCoinDoubler) found *= 2;
        bool isHeroMode = Game.ActiveGameMode?.gameType == E.GameModes.Hero;
        return isHeroMode && Subscriptions.active is { } vip ? (int)(found * vip.epicMultiplier) : found;
    }

    /// Makes what the run has brought so far his own: after each land, and `onTheWay`, since nobody knows how the program will end.
    public void GiveCurrency(bool onTheWay = false)
    {
        // What fell in the last moment counts as well.
        UpdateCurrencies();
        int newGold = gold - goldGranted, newEpic = currencyEpicCoins - currencyEpicCoinsGranted;
        if (newGold > 0)
        {
            goldGranted = gold;
            CrusadeManager.UpdateProgress(CrusadeType.AquireGold, newGold);
            IncreaseCurrency(E.Currency.Gold, newGold);
        }
        if (newEpic > 0)
        {
            currencyEpicCoinsGranted = currencyEpicCoins;
            IncreaseCurrency(E.Currency.Epic, newEpic);
        }
        epicOfLand = onTheWay ? epicOfLand + Math.Max(newEpic, 0) : 0;
        if (onTheWay || newGold > 0 || newEpic > 0) SaveDataManager.SavePlayerData_V2();
    }

    public void CollectItem(CollectItemDef _collectItem)
    {
        int amount = (int)_collectItem.value;
        switch (_collectItem.itemType)
        {
            case E.CollectItemTypes.Gold: ModifyGold(amount); break;
            case E.CollectItemTypes.XP: ModifyXP(amount); break;
            case E.CollectItemTypes.Item when Game.UseItemM.GetItemById(amount) is { } item:
                Game.UseItemM.BoughtItem(item, deductGold: false, 1);
                break;
            case E.CollectItemTypes.HP: ModifyStamina(_collectItem.value); break;
            case E.CollectItemTypes.MP: ModifyMagic(_collectItem.value); break;
            case E.CollectItemTypes.EpicCoins: ModifyEpicCoins(amount); break;
            case E.CollectItemTypes.PetOrb: IncreaseCurrency(E.Currency.Orbs, amount); break;
        }
    }
}
