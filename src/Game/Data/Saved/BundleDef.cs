using System.Text.Json.Serialization;

namespace Tormalyn;

public enum LocalBundleType { StarterBundle, StarterBundleII, StarterBundleIII, COUNT }
public enum BundleType { Local, Server }
public enum BundleTimingType { Time, Level }

/// <summary>A pack of many things that is offered for a while.</summary>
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

    /// <summary>What it is said to be worth.</summary>
    public int value;
    public int[]? UseItemIds, UseItemAmounts, GearUnlockIds, PetUnlocks;

    /// <summary>0 is none.</summary>
    public int keyItemUnlockId;
    public bool hasTimedBuff, useCurrencyItems;
    public int storeItemId = -1;
}

/// <summary>Levels, ends included, of heroes who have begun anew or of those who have not.</summary>
public class LevelStipulation
{
    public bool prestiged;
    public int start, end;

    public LevelStipulation() { }
    public LevelStipulation(bool prestige, int startLvl, int endLvl) => (prestiged, start, end) = (prestige, startLvl, endLvl);
}
