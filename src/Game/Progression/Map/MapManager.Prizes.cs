namespace Tormalyn;

/// <summary>Gives prizes. Map nodes, daily logins and the daily dungeon all use these methods.</summary>
public partial class MapManager
{
    const float foundTipSeconds = 3;

    /// <summary>The last consolation prize. The next one is always different.</summary>
    public int lastPrizeWon = -1;

    /// <summary>
    /// Messages that explain why the hero couldn't carry all items of a prize, by the id of the prize. They are saved
    /// here because the popup that shows them may open much later.
    /// </summary>
    public readonly Dictionary<int, string?> noRoomTexts = [];

    static PrizeDef[] Prizes => Game.Data.prizeData.data;

    public PrizeDef GetPrizeDefByID(int id)
    {
        if (Prizes.ElementAtOrDefault(id) is { } prize) return prize;
        Log.Error($"[Prize] Invalid prize id: {id}");
        return Prizes[0];
    }

    public bool GetPrizeCollected(int id) => id >= 0 && id < Prizes.Length && Info.prizesCollected[id] == 1;

    public int GetNextPrizeIndex(int nodeId)
    {
        int[] prizeIds = GetMapNodeByID(nodeId)?.mapNodePrizes ?? [];
        return Array.FindIndex(prizeIds, id => !GetPrizeCollected(id));
    }

    /// <summary>
    /// Gives a prize. Returns false if the hero already has it and it is given only once. Items that are given only
    /// once ignore the limit of what the hero can carry. Other items do so only if <paramref name="ignoreLimit"/> is
    /// true.
    /// </summary>
    public bool AwardPrize(int id, bool showPopup, bool ignoreLimit = false)
    {
        var prize = GetPrizeDefByID(id);
        if (GetPrizeCollected(prize.id) && !prize.awardedMultipleTimes) return false;

        Info.prizesCollected[prize.id] = 1;
        if (!prize.awardedMultipleTimes) ignoreLimit = true;
        noRoomTexts[prize.id] = ignoreLimit ? null : GetNoRoomText(prize);
        if (showPopup) Game.PopupM.Open<PopupPrize>(E.PopupList.Prize)?.SetValue(prize, playSound: true);
        Game.AchievementM.UpdateProgress(AchievementGoal.WinPrize, 1, prize.id, forceEqualValue: true);
        GivePrize(prize, ignoreLimit);
        return true;
    }

    /// <summary>Returns why the hero can't carry all items of a prize, or null if he can.</summary>
    static string? GetNoRoomText(PrizeDef prize)
    {
        if (prize.prizeType != PrizeTypes.Item) return null;
        var item = Game.Data.useItems.useItemData[(int)prize.prizeValue];
        return Game.UseItemM.GetNoRoomText(item, prize.quantity);
    }

    static void GivePrize(PrizeDef prize, bool ignoreLimit)
    {
        var hero = PlayerManager.CurPlayer;

        // Depending on the type, this is an amount or an id.
        int value = (int)prize.prizeValue;
        switch (prize.prizeType)
        {
            case PrizeTypes.Gold:
                Game.PlayerM.IncreaseCurrency(E.Currency.Gold, value);
                break;
            case PrizeTypes.EpicCoins:
                Game.PlayerM.IncreaseCurrency(E.Currency.Epic, value);
                break;
            case PrizeTypes.ChallengeTickets:
                Game.PlayerM.IncreaseCurrency(E.Currency.Tickets, value);
                break;
            case PrizeTypes.PetOrbs:
                Game.PlayerM.IncreaseCurrency(E.Currency.Orbs, value);
                break;
            case PrizeTypes.Item:
                var item = Game.Data.useItems.useItemData[value];
                Game.UseItemM.BoughtItem(item, deductGold: false, prize.quantity, ignoreLimit);
                break;
            case PrizeTypes.Gear:
                Game.GearM.BoughtGear(Game.Data.gear.gearData[value], deductGold: false);
                break;
            case PrizeTypes.KeyItem:
                Game.KeyItemM.AddKeyItemLevel(value, removeCurrency: false);
                break;
            case PrizeTypes.Spell:
                Game.SpellM.AcquiredSpell(Game.Data.spells.spellData[value], deductGold: false);
                break;
            case PrizeTypes.SpecialUnlock:
                if (value >= 0 && value < hero.specialUnlocks.Count) hero.specialUnlocks[value] = 1;
                break;
            case PrizeTypes.Pet:
                bool ownsPet = Game.PetM.GetPetLevel(value) > 0;
                if (ownsPet) Game.PetM.AddPetLevel(value, removeOrbs: false);
                else Game.PetM.BuyPet(value, removeGold: false);
                break;
            case PrizeTypes.XP:
                hero.xp += value;
                break;
        }
    }

    /// <summary>
    /// Gives the next prize of a map node if the score of the run is high enough. A run wins only one prize, even if
    /// the score would be enough for several.
    /// </summary>
    public bool CheckNodePrize(MapNodeDef? node)
    {
        if (node?.GetNextPrizeDef() is not { } nextPrize) return false;
        if (Game.PlayerM.score < nextPrize.scoreRequired) return false;
        return AwardPrize(nextPrize.id, showPopup: true);
    }

    /// <summary>
    /// Gives a small random prize if the run hasn't won a normal one. Higher scores give better prizes.
    /// </summary>
    public bool CheckForConsolationPrize(MapNodeDef node)
    {
        int score = Game.PlayerM.score;
        if (node.scoreNeeded is not { } scoreRanges) return false;
        if (node.GetNextPrizeDef() is { } nextPrize && score >= nextPrize.scoreRequired) return false;

        for (int tier = 0; tier < scoreRanges.GetLength(0); tier++)
        {
            int minScore = scoreRanges[tier, 0];
            int maxScore = scoreRanges[tier, 1];
            if (score < minScore || score > maxScore) continue;

            lastPrizeWon = RollConsolationPrize(GetRow(node.tierRewards!, tier), GetRow(node.prizeChances!, tier));
            var popup = Game.PopupM.Open<PopupConsolationPrize>(E.PopupList.ConsolationPrize);
            popup?.SetValue(GetPrizeDefByID(lastPrizeWon), tier + 1);
            AwardPrize(lastPrizeWon, showPopup: false);
            return true;
        }
        return false;
    }

    /// <summary>
    /// Draws a random prize. Repeats the draw if the prize isn't available, unless there is no other prize.
    /// </summary>
    int RollConsolationPrize(int[] prizeIds, int[] chances)
    {
        bool hasAvailablePrize = false;
        for (int i = 0; i < prizeIds.Length; i++)
        {
            if (chances[i] > 0 && IsAvailable(prizeIds[i])) hasAvailablePrize = true;
        }

        int prizeId = ZelkUtils.GetWeightedChoice(prizeIds, chances);
        while (hasAvailablePrize && !IsAvailable(prizeId))
        {
            prizeId = ZelkUtils.GetWeightedChoice(prizeIds, chances);
        }
        return prizeId;

        bool IsAvailable(int id)
        {
            // Some prizes are given only once. If one of them was drawn again, the hero would get nothing.
            bool wouldGiveNothing = GetPrizeCollected(id) && !Prizes[id].awardedMultipleTimes;
            return id != lastPrizeWon && !wouldGiveNothing;
        }
    }

    static int[] GetRow(int[,] table, int rowIndex)
    {
        int[] row = new int[table.GetLength(1)];
        for (int i = 0; i < row.Length; i++) row[i] = table[rowIndex, i];
        return row;
    }

    /// <summary>Gives the prizes that the hero finds on his first visit to a map node.</summary>
    public void CheckForFoundItem(MapNodeDef node)
    {
        foreach (int id in node.mapFoundPrize ?? [])
        {
            if (GetPrizeCollected(id)) continue;
            var prize = GetPrizeDefByID(id);
            AwardPrize(prize.id, showPopup: false);
            if (!prize.showPopup) continue;

            string text = "Found " + prize.desc;
            if (noRoomTexts.GetValueOrDefault(prize.id) is { } noRoomText) text += "\n" + noRoomText;
            Game.UI.ShowTipText(new MapNodeTipInfo(text, foundTipSeconds, "popUp_chest"));
        }
    }

    public void AwardAllPrizes()
    {
        foreach (var node in Nodes)
        {
            foreach (int id in node.mapNodePrizes ?? []) AwardPrize(id, showPopup: false);
        }
    }
}
