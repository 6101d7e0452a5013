namespace Tormalyn;

public enum PrizeTypes
{
    Gold, EpicCoins, PetOrbs, Item, Gear, KeyItem, Spell, ChallengeTickets, SpecialUnlock, Pet, XP,
}

/// <summary>A prize for a completed level, a score, a login and so on.</summary>
public class PrizeDef(
    int id, int scoreRequired, PrizeTypes prizeType, float prizeValue, string desc, bool showPopup = true,
    string popupTitle = "", bool awardedMultipleTimes = false)
{
    public int id = id, scoreRequired = scoreRequired;
    public PrizeTypes prizeType = prizeType;

    /// <summary>The amount or the id of the prize, depending on its type.</summary>
    public float prizeValue = prizeValue;
    public string desc = desc;
    public bool showPopup = showPopup, awardedMultipleTimes = awardedMultipleTimes;
    public int quantity = 1;
    public string popupTitle = popupTitle;
}

/// <summary>
/// Something that the hero must achieve to unlock certain items, and the text that explains it in the shops.
/// </summary>
public class SpecialLockDef(int id, string unlockDesc)
{
    public int id = id;
    public string unlockDesc = unlockDesc;
}
