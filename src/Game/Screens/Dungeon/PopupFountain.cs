namespace Tormalyn;

/// <summary>
/// The fountain in the dungeon's rest area. Three chests are shown with their prizes and then shuffled. The hero may
/// open one for free and the others for epic coins. The order in which he gets the prizes is decided beforehand, and
/// doesn't depend on which chests he opens.
/// </summary>
public sealed partial class PopupFountain : OviPopup
{
    const int bestTier = 2;
    const string chooseAnotherText = "You may choose another!";

    static readonly int[] legendaryPrizes =
        GetIdRange(PrizeId.FirstLegendaryFountainPrize, PrizeId.FirstOtherBestFountainPrize - 1);

    static readonly int[] otherBestPrizes =
        GetIdRange(PrizeId.FirstOtherBestFountainPrize, PrizeId.LastFountainPrize);

    /// <summary>The ids of the possible prizes in each tier: common, rare and best.</summary>
    static readonly int[][] tierPrizes =
    [
        GetIdRange(PrizeId.FirstCommonFountainPrize, PrizeId.FirstRareFountainPrize - 1),
        GetIdRange(PrizeId.FirstRareFountainPrize, PrizeId.FirstLegendaryFountainPrize - 1),
        [.. legendaryPrizes, .. otherBestPrizes],
    ];

    static readonly int[][] possibleOrders =
    [
        GameDetails.fountainChance1, GameDetails.fountainChance2, GameDetails.fountainChance3,
        GameDetails.fountainChance4, GameDetails.fountainChance5, GameDetails.fountainChance6,
    ];

    /// <summary>
    /// The chests of the current visit to the rest area. They stay the same if the hero closes the popup and returns.
    /// </summary>
    public static readonly Chest[] chests = [new(), new(), new()];

    /// <summary>The tiers of the first, the second and the third prize that the hero gets.</summary>
    public static int[] orderOfChestsToAward = [];

    /// <summary>True if the prizes for this visit to the rest area have been chosen.</summary>
    public static bool shownOnceInHub;

    public static int chestsLeft => chests.Count(chest => !chest._awarded);

    /// <summary>The price of the second or third chest in epic coins. The first one is free.</summary>
    static int Price => chestsLeft == 2 ? GameDetails.firstChestCost : GameDetails.secondChestCost;

    public bool canInteractWithChests;

    public sealed class Chest
    {
        public int _prizeId;
        public bool _awarded;
        public PrizeDef _prizeDef => Game.MapM.GetPrizeDefByID(_prizeId);
    }

    public void Init()
    {
        // Credits the money from the last floor, so that the hero can spend it on chests.
        Game.PlayerM.GiveCurrency();

        bool isFirstVisit = !shownOnceInHub;
        if (isFirstVisit) ChoosePrizes();
        FindComponents();
        Game.SoundM.Play2DSound(E.SoundList.UIAchievementComplete);
        if (isFirstVisit) StartRoutine(ShowChestsCR());
        else ShowChestsFromLastVisit();
    }

    static void ChoosePrizes()
    {
        for (int tier = 0; tier < chests.Length; tier++)
        {
            chests[tier]._prizeId = GetRandTierPrize(tier);
            chests[tier]._awarded = false;
        }
        int order = ZelkUtils.GetWeightedChoice(GameDetails.fountainChoices, GameDetails.fountainChances);
        orderOfChestsToAward = possibleOrders[order];
        shownOnceInHub = true;
    }

    /// <summary>Returns the id of a random prize from a tier.</summary>
    public static int GetRandTierPrize(int tier)
    {
        if (tier != bestTier) return ZelkUtils.RandomElement(tierPrizes[tier]);

        bool isLegendary = Rng.Range(1, 101) < GameDetails.firstLegendaryChance;
        return ZelkUtils.RandomElement(isLegendary ? legendaryPrizes : otherBestPrizes);
    }

    /// <summary>Returns the closed chest that contains a prize of this tier, if there is one.</summary>
    public static Chest? GetChestOfTier(int tier) =>
        Array.Find(chests, chest => !chest._awarded && tierPrizes[tier].Contains(chest._prizeId));

    public static void SwapChestContents(Chest a, Chest b) => (a._prizeId, b._prizeId) = (b._prizeId, a._prizeId);

    /// <summary>Opens the chest that the player has tapped. The first one is free.</summary>
    void OpenChest(int index)
    {
        var chest = chests[index];
        if (!canInteractWithChests || chest._awarded) return;

        canInteractWithChests = false;
        int openedCount = chests.Length - chestsLeft;

        // Puts the next prize into the chest that the player has tapped.
        var chestWithNextPrize = GetChestOfTier(orderOfChestsToAward[openedCount]);
        if (chestWithNextPrize is not null) SwapChestContents(chest, chestWithNextPrize);

        if (openedCount == 0)
        {
            ServerManager.ReportMetricV2(nameof(E.MetricType.FountainUsed), 1);
            GivePrize(chest, index);
        }
        else
        {
            OpenAnotherChest(chest, index);
        }
    }

    /// <summary>
    /// Opens a chest for epic coins. Intended: if the hero doesn't have enough, he can't open any more chests until he
    /// returns to the fountain.
    /// </summary>
    void OpenAnotherChest(Chest chest, int index)
    {
        if (!Game.PlayerM.HasCurrency(E.Currency.Epic, Price))
        {
            Game.SoundM.Play2DSound(E.SoundList.PlayerDamage);
            ShowNotEnoughCoins();
            return;
        }

        ServerManager.ReportMetricV2(nameof(E.MetricType.FountainChestsBought), 1);
        Game.PlayerM.DecreaseCurrency(E.Currency.Epic, Price);
        GivePrize(chest, index);
    }

    /// <summary>
    /// Gives the prize and saves immediately, so that a chest that was paid for can't be lost. The hero gets the whole
    /// prize even if he already carries the maximum.
    /// </summary>
    void GivePrize(Chest chest, int index)
    {
        chest._awarded = true;
        Game.MapM.AwardPrize(chest._prizeId, showPopup: false, ignoreLimit: true);
        SaveDataManager.SavePlayerData();
        StartRoutine(AwardChest(chest, index));
    }

    static int[] GetIdRange(int first, int last) => [.. Enumerable.Range(first, last - first + 1)];
}
