namespace Tormalyn;

/// <summary>Rules that make a game mode harder.</summary>
public enum ModeRules
{
    NoBlock, NoAttack, NoUseItems, NoUseSpells, NoPets, PlayerTakeDoubleDamage, PlayerDealsHalfDamage, NoArmor,
    PainfulMagic, PainfulItems, NoCharge, EnvironmentDamage, Dehydration, FreezeDamage, END,
}

/// <summary>A game mode: its levels in order, its rewards and its rules.</summary>
public class GameModeDef(int id, E.GameModes gameType, float goldMultiple, float xpMultiple)
{
    public int id = id;
    public E.GameModes gameType = gameType;
    public float goldMultiple = goldMultiple, xpMultiple = xpMultiple;

    /// <summary>Added to the level of all enemies each time the levels start again.</summary>
    public int enemyLevelGrowth = 1;
    public float loopSpawnMultiplier = 1;
    public int[]? levelIds;
    public bool loopAllowed;

    /// <summary>If this is 1, bosses give epic coins instead of gold.</summary>
    public int currency;
    public bool enemiesDropGold = true, showAreaComplete;

    /// <summary>The status that the map node gets when the hero completes the run.</summary>
    public int finishStatus = 1;
    public int finishPrizeID = -1, masteredPrizeID = -1, minigameID = -1;
    public bool isMaster;
    public string? leaderboardID_IOS, leaderboardID_ANDROID;

    /// <summary>1 for each active rule, indexed by <see cref="ModeRules"/>.</summary>
    public int[] modeRules = new int[(int)ModeRules.END];

    public string? GetLeaderboardID() => Device.Platform == Platform.Apple ? leaderboardID_IOS : leaderboardID_ANDROID;
}

/// <summary>The template of a popup.</summary>
public class PopupDef
{
    public E.PopupList popup;
    public string path = "";
}

/// <summary>A mini-game.</summary>
public class MinigameDef(int id, string name)
{
    public int id = id;
    public string name = name;
}
