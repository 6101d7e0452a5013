namespace Tormalyn;

/// <summary>Shows an ad and rewards the player for watching it to the end.</summary>
public sealed class ButtonWatchAd : ButtonOvi
{
    static readonly int[] itemIds = [ItemId.HPPotion, ItemId.ManaPot, ItemId.Antidote, ItemId.Elixir];

    /// <summary>The chance of each item, relative to the others.</summary>
    static readonly int[] chances = [20, 20, 20, 5];

    /// <summary>The type of the reward: 0 for gold, 1 for an item, 2 for Pet Orbs, 3 for tickets.</summary>
    public int rewardType;

    /// <summary>If true, the player gets <see cref="goldOverrideAmount"/> gold instead of a random amount.</summary>
    public bool useOverrideGoldAmount;

    public int goldOverrideAmount;

    /// <summary>Runs after the ad. The argument is true if the player has watched the ad to the end.</summary>
    public Action<bool>? onFinishedWatching;

    public override void OnClick()
    {
        ServerManager.ReportMetricV2(nameof(E.MetricType.WatchedAdGoldshop), 1);
        base.OnClick();
        Action<bool>? giveReward = rewardType switch
        {
            0 => RewardGold,
            1 => RewardItem,
            2 => RewardPetOrb,
            3 => RewardTickets,
            _ => null,
        };
        if (giveReward is not null) ZelkADS.ShowRewardedAd(giveReward, "default");
    }

    public void RewardGold(bool watched)
    {
        if (watched)
        {
            int amount = Rng.Range(200, 600);
            if (useOverrideGoldAmount) amount = goldOverrideAmount;

            ShowReward($"{amount} gold!");
            Game.PlayerM.IncreaseCurrency(E.Currency.Gold, amount);
            Game.PlayerM.MetricTrigger(MetricId.AdForGold);
        }

        OnAdFinished("Gold" + (useOverrideGoldAmount ? " EndBonus" : ""), watched);
    }

    public void RewardItem(bool watched)
    {
        if (watched)
        {
            int id = Game.UseItemM.ChooseAdReward(itemIds, chances);
            var item = Game.UseItemM.GetItemById(id)!;
            bool wasReceived = Game.UseItemM.BoughtItem(item, deductGold: false, 1);
            if (wasReceived) ShowReward($"1x {item.name}!");
            else ShowMessage($"Thanks for watching! But you can't carry another {item.name}.");
            Game.PlayerM.MetricTrigger(MetricId.AdForItem);
        }

        OnAdFinished("Item", watched);
    }

    public void RewardPetOrb(bool watched)
    {
        if (watched)
        {
            int amount = Rng.Range(1, 3);
            ShowReward($"{amount}x Pet Orb!");
            Game.PlayerM.IncreaseCurrency(E.Currency.Orbs, amount);
            Game.PlayerM.MetricTrigger(MetricId.AdForPetOrb);
        }

        OnAdFinished("Pet Orb", watched);
    }

    public void RewardTickets(bool watched)
    {
        if (watched)
        {
            int amount = Rng.Range(1, 3);
            ShowReward($"{amount}x Tickets!");
            Game.PlayerM.IncreaseCurrency(E.Currency.Tickets, amount);
            Game.PlayerM.MetricTrigger(MetricId.AdForTickets);
        }

        OnAdFinished("Tickets", watched);
    }

    static void ShowReward(string reward) => ShowMessage("Thanks for watching! You earned " + reward);
    static void ShowMessage(string message) => Game.StartCR(Game.Instance.Delayed(message));

    void OnAdFinished(string rewardName, bool watched)
    {
        Analytics.ReportEvent("Ad Watch - " + rewardName, "Did They Watch it?", watched);
        onFinishedWatching?.Invoke(watched);
    }
}
