namespace Tormalyn;

/// <summary>
/// The game at the fountain of the daily dungeon: three chests change places, and the hero may open one. Another one
/// costs him. What he wins doesn't depend on the chest that he touches: the order of the prizes is drawn before.
/// </summary>
public sealed partial class PopupFountain : OviPopup
{
    const int common = 0, rare = 1, best = 2;
    const string another = "You may choose another!";

    static readonly int[] legendaryPrizes = Ids(PrizeId.FirstLegendaryFountainPrize, PrizeId.FirstOtherBestFountainPrize - 1);
    static readonly int[] otherBestPrizes = Ids(PrizeId.FirstOtherBestFountainPrize, PrizeId.LastFountainPrize);
    static readonly int[][] tierPrizes =
    [
        Ids(PrizeId.FirstCommonFountainPrize, PrizeId.FirstRareFountainPrize - 1),
        Ids(PrizeId.FirstRareFountainPrize, PrizeId.FirstLegendaryFountainPrize - 1),
        [.. legendaryPrizes, .. otherBestPrizes],
    ];
    static readonly int[][] orders =
    [
        GameDetails.fountainChance1, GameDetails.fountainChance2, GameDetails.fountainChance3,
        GameDetails.fountainChance4, GameDetails.fountainChance5, GameDetails.fountainChance6,
    ];

    /// <summary>They last for one rest, however often the hero comes back to them.</summary>
    public static readonly Chest[] chests = [new(), new(), new()];

    /// <summary>The tiers of the first, the second and the third prize.</summary>
    public static int[] orderOfChestsToAward = [];

    /// <summary>The prizes of this rest have been dealt.</summary>
    public static bool shownOnceInHub;

    public static int chestsLeft => chests.Count(chest => !chest._awarded);
    static int Price => chestsLeft == 2 ? GameDetails.firstChestCost : GameDetails.secondChestCost;

    public bool canInteractWithChests;

    public sealed class Chest
    {
        public int _prizeId;
        public bool _awarded;
        public PrizeDef _prizeDef => Game.MapM.GetPrizeDefByID(_prizeId);
    }

    static int[] Ids(int first, int last) => [.. Enumerable.Range(first, last - first + 1)];

    public void Init()
    {
        // What the last floor has brought pays for chests too.
        Game.PlayerM.GiveCurrency();
        bool isNew = !shownOnceInHub;
        if (isNew) Deal();
        Bind();
        Game.SoundM.Play2DSound(E.SoundList.UIAchievementComplete);
        if (isNew) StartRoutine(ShowChestsCR());
        else ShowAgain();
    }

    static void Deal()
    {
        for (int tier = 0; tier < chests.Length; tier++) (chests[tier]._prizeId, chests[tier]._awarded) = (GetRandTierPrize(tier), false);
        orderOfChestsToAward = orders[ZelkUtils.GetWeightedChoice(GameDetails.fountainChoices, GameDetails.fountainChances)];
        shownOnceInHub = true;
    }

    public static int GetRandTierPrize(int tier) => ZelkUtils.RandomElement(
        tier != best ? tierPrizes[tier] : Rng.Range(1, 101) < GameDetails.firstLegendaryChance ? legendaryPrizes : otherBestPrizes);

    public static Chest? GetChestOfTier(int tier) =>
        Array.Find(chests, chest => !chest._awarded && tierPrizes[tier].Contains(chest._prizeId));

    public static void SwapChestContents(Chest a, Chest b) => (a._prizeId, b._prizeId) = (b._prizeId, a._prizeId);

    /// <summary>The first one is free.</summary>
    void Choose(int index)
    {
        var chest = chests[index];
        if (!canInteractWithChests || chest._awarded) return;
        canInteractWithChests = false;
        if (GetChestOfTier(orderOfChestsToAward[chests.Length - chestsLeft]) is { } due) SwapChestContents(chest, due);
        if (chestsLeft == chests.Length)
        {
            ServerManager.ReportMetricV2(nameof(E.MetricType.FountainUsed), 1);
            Award(chest, index);
        }
        else OpenAnotherChest(chest, index);
    }

    /// <summary>Who can't pay has lost his chance until he comes back.</summary>
    void OpenAnotherChest(Chest chest, int index)
    {
        if (!Game.PlayerM.HasCurrency(E.Currency.Epic, Price))
        {
            Game.SoundM.Play2DSound(E.SoundList.PlayerDamage);
            ShowTooPoor();
            return;
        }
        ServerManager.ReportMetricV2(nameof(E.MetricType.FountainChestsBought), 1);
        Game.PlayerM.DecreaseCurrency(E.Currency.Epic, Price);
        Award(chest, index);
    }

    /// <summary>Paid, given and kept in one step, so that nothing can come between, not even a full bag.</summary>
    void Award(Chest chest, int index)
    {
        chest._awarded = true;
        Game.MapM.AwardPrize(chest._prizeId, showPopup: false, ignoreLimit: true);
        SaveDataManager.SavePlayerData();
        StartRoutine(AwardChest(chest, index));
    }
}
