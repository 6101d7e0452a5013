namespace Tormalyn;

public enum ModeRules
{
    NoBlock, NoAttack, NoUseItems, NoUseSpells, NoPets, PlayerTakeDoubleDamage, PlayerDealsHalfDamage, NoArmor, PainfulMagic, PainfulItems,
    NoCharge, EnvironmentDamage, Dehydration, FreezeDamage, END,
}

/// <summary>A kind of run: its levels in order, what it pays, and its handicaps.</summary>
public class GameModeDef(int id, E.GameModes gameType, float goldMultiple, float xpMultiple)
{
    public int id = id;
    public E.GameModes gameType = gameType;
    public float goldMultiple = goldMultiple, xpMultiple = xpMultiple;

    /// <summary>Added to the level of all enemies each time the levels begin again.</summary>
    public int enemyLevelGrowth = 1;
    public float loopSpawnMultiplier = 1;
    public int[]? levelIds;
    public bool loopAllowed;

    /// <summary>With 1, the gold of bosses is Dozu Voded.</summary>
    public int currency;
    public bool enemiesDropGold = true, showAreaComplete;

    /// <summary>What the place on the map becomes when the run is finished.</summary>
    public int finishStatus = 1;
    public int finishPrizeID = -1, masteredPrizeID = -1, minigameID = -1;
    public bool isMaster;
    public string? leaderboardID_IOS, leaderboardID_ANDROID;

    /// <summary>By <see cref="ModeRules"/>. Only a 1 switches a rule on.</summary>
    public int[] modeRules = new int[(int)ModeRules.END];

    public string? GetLeaderboardID() => Device.Platform == Platform.Apple ? leaderboardID_IOS : leaderboardID_ANDROID;
}

public class PopupDef
{
    public E.PopupList popup;
    public string path = "";
}

public class MinigameDef(int id, string name)
{
    public int id = id;
    public string name = name;
}
