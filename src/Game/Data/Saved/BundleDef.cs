using System.Text.Json.Serialization;

namespace Tormalyn;

public enum LocalBundleType { StarterBundle, StarterBundleII, StarterBundleIII, COUNT }
public enum BundleType { Local, Server }
public enum BundleTimingType { Time, Level }

/// <summary>A bundle of several items and currencies that is offered for a limited time.</summary>
public class BundleDef
{
    public LocalBundleType localType;
    public BundleType type;
    public int id;
    public string name, desc;
    public bool watchedStory, Purchased;
    public E.Currency costType;
    public int cost;

    public BundleTimingType timingType;
    public LevelStipulation?[]? levelStipulations;
    public int hoursActive;
    public DateTime expiryTime;
    public string serverStartTime, serverEndTime;
    [NonSerialized, JsonIgnore] public TimeSpan serverTimeRemaining;

    public int gold, epicCoins, skillPoints, perkPoints, petOrbs, challengeTickets, commonRunes, epicRunes;

    /// <summary>The price that the contents would have separately, as shown to the player.</summary>
    public int value;
    public int[]? UseItemIds, UseItemAmounts, GearUnlockIds, PetUnlocks;

    /// <summary>The id of the key item in the bundle, or 0 if there is none.</summary>
    public int keyItemUnlockId;
    public bool hasTimedBuff, useCurrencyItems;
    public int storeItemId = -1;
}

/// <summary>
/// A range of levels, including its ends. Depending on <see cref="prestiged"/>, it is for legends or for other heroes.
/// </summary>
public class LevelStipulation
{
    public bool prestiged;
    public int start, end;

    public LevelStipulation() { }

    public LevelStipulation(bool prestige, int startLvl, int endLvl)
    {
        prestiged = prestige;
        start = startLvl;
        end = endLvl;
    }
}
