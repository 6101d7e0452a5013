namespace Tormalyn;

/// <summary>Prizes. Whatever gives one, the map, a login or the dungeon, gives it here.</summary>
public partial class MapManager
{
    const float foundTipSeconds = 3;

    /// <summary>The same consolation never comes twice in a row.</summary>
    public int lastPrizeWon = -1;

    /// <summary>
    /// By prize, what there was to say of the bag when it was last given. Its popup may come much later.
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

    public int GetNextPrizeIndex(int nodeId) => Array.FindIndex(GetMapNodeByID(nodeId)?.mapNodePrizes ?? [], id => !GetPrizeCollected(id));

    /// <summary>
    /// False when the hero has it already and it is given only once. Such a prize comes whole; other items stop at what
    /// he can carry, unless <paramref name="ignoreLimit"/>.
    /// </summary>
    public bool AwardPrize(int id, bool showPopup, bool ignoreLimit = false)
    {
        var prize = GetPrizeDefByID(id);
        if (GetPrizeCollected(prize.id) && !prize.awardedMultipleTimes) return false;
        Info.prizesCollected[prize.id] = 1;
        ignoreLimit |= !prize.awardedMultipleTimes;
        noRoomTexts[prize.id] = prize.prizeType != PrizeTypes.Item || ignoreLimit ? null
            : Game.UseItemM.GetNoRoomText(Game.Data.useItems.useItemData[(int)prize.prizeValue], prize.quantity);
        if (showPopup) Game.PopupM.Open<PopupPrize>(E.PopupList.Prize)?.SetValue(prize, playSound: true);
        Game.AchievementM.UpdateProgress(AchievementGoal.WinPrize, 1, prize.id, forceEqualValue: true);
        Grant(prize, ignoreLimit);
        return true;
    }

    static void Grant(PrizeDef prize, bool pastLimit)
    {
        var hero = PlayerManager.CurPlayer;
        int value = (int)prize.prizeValue;
        switch (prize.prizeType)
        {
            case PrizeTypes.Gold: Game.PlayerM.IncreaseCurrency(E.Currency.Gold, value); break;
            case PrizeTypes.EpicCoins: Game.PlayerM.IncreaseCurrency(E.Currency.Epic, value); break;
            case PrizeTypes.ChallengeTickets: Game.PlayerM.IncreaseCurrency(E.Currency.Tickets, value); break;
            case PrizeTypes.PetOrbs: Game.PlayerM.IncreaseCurrency(E.Currency.Orbs, value); break;
            case PrizeTypes.Item:
                Game.UseItemM.BoughtItem(Game.Data.useItems.useItemData[value], deductGold: false, prize.quantity, pastLimit);
                break;
            case PrizeTypes.Gear: Game.GearM.BoughtGear(Game.Data.gear.gearData[value], deductGold: false); break;
            case PrizeTypes.KeyItem: Game.KeyItemM.AddKeyItemLevel(value, removeCurrency: false); break;
            case PrizeTypes.Spell: Game.SpellM.AcquiredSpell(Game.Data.spells.spellData[value], deductGold: false); break;
            case PrizeTypes.SpecialUnlock: if (value >= 0 && value < hero.specialUnlocks.Count) hero.specialUnlocks[value] = 1; break;
            case PrizeTypes.Pet when Game.PetM.GetPetLevel(value) > 0: Game.PetM.AddPetLevel(value, removeOrbs: false); break;
            case PrizeTypes.Pet: Game.PetM.BuyPet(value, removeGold: false); break;
            case PrizeTypes.XP: hero.xp += value; break;
        }
    }

    /// <summary>A run wins the next prize of its place at most, even when the score would do for later ones.</summary>
    public bool CheckNodePrize(MapNodeDef? node) =>
        node?.GetNextPrizeDef() is { } next && Game.PlayerM.score >= next.scoreRequired && AwardPrize(next.id, showPopup: true);

    /// <summary>For a run that wins no prize: something small, drawn by how good it was.</summary>
    public bool CheckForConsolationPrize(MapNodeDef node)
    {
        int score = Game.PlayerM.score;
        if (node.scoreNeeded is not { } bands || node.GetNextPrizeDef() is { } next && score >= next.scoreRequired) return false;
        for (int tier = 0; tier < bands.GetLength(0); tier++)
        {
            if (score < bands[tier, 0] || score > bands[tier, 1]) continue;
            lastPrizeWon = DrawConsolation(Row(node.tierRewards!, tier), Row(node.prizeChances!, tier));
            Game.PopupM.Open<PopupConsolationPrize>(E.PopupList.ConsolationPrize)?.SetValue(GetPrizeDefByID(lastPrizeWon), tier + 1);
            AwardPrize(lastPrizeWon, showPopup: false);
            return true;
        }
        return false;
    }

    int DrawConsolation(int[] prizes, int[] chances)
    {
        bool hasOthers = false;
        for (int i = 0; i < prizes.Length; i++) hasOthers |= chances[i] > 0 && !IsSpent(prizes[i]);
        int drawn;
        do drawn = ZelkUtils.GetWeightedChoice(prizes, chances);
        while (IsSpent(drawn) && hasOthers);
        return drawn;

        // A few are given only once, and would leave the chest empty.
        bool IsSpent(int id) => id == lastPrizeWon || GetPrizeCollected(id) && !Prizes[id].awardedMultipleTimes;
    }

    static int[] Row(int[,] table, int row)
    {
        int[] entries = new int[table.GetLength(1)];
        for (int i = 0; i < entries.Length; i++) entries[i] = table[row, i];
        return entries;
    }

    /// <summary>What lies about at a place and is found by whoever comes first.</summary>
    public void CheckForFoundItem(MapNodeDef node)
    {
        foreach (int id in node.mapFoundPrize ?? [])
        {
            if (GetPrizeCollected(id)) continue;
            var prize = GetPrizeDefByID(id);
            AwardPrize(prize.id, showPopup: false);
            string noRoom = noRoomTexts.GetValueOrDefault(prize.id) is { } text ? "\n" + text : "";
            if (prize.showPopup) Game.UI.ShowTipText(new MapNodeTipInfo("Found " + prize.desc + noRoom, foundTipSeconds, "popUp_chest"));
        }
    }

    public void AwardAllPrizes()
    {
        foreach (var node in Nodes)
            foreach (int id in node.mapNodePrizes ?? []) AwardPrize(id, showPopup: false);
    }
}
