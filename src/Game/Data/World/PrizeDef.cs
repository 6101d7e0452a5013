namespace Tormalyn;

public enum PrizeTypes { Gold, EpicCoins, PetOrbs, Item, Gear, KeyItem, Spell, ChallengeTickets, SpecialUnlock, Pet, XP }

public class PrizeDef(
    int id, int scoreRequired, PrizeTypes prizeType, float prizeValue, string desc, bool showPopup = true, string popupTitle = "",
    bool awardedMultipleTimes = false)
{
    public int id = id, scoreRequired = scoreRequired;
    public PrizeTypes prizeType = prizeType;

    /// <summary>How much, or which one.</summary>
    public float prizeValue = prizeValue;
    public string desc = desc;
    public bool showPopup = showPopup, awardedMultipleTimes = awardedMultipleTimes;
    public int quantity = 1;
    public string popupTitle = popupTitle;
}

/// <summary>A deed that opens things in the shops, and the words that tell of it there.</summary>
public class SpecialLockDef(int id, string unlockDesc)
{
    public int id = id;
    public string unlockDesc = unlockDesc;
}
