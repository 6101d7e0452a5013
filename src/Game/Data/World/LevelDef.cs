namespace Tormalyn;

/// <summary>A stretch of road with its surroundings, its waves and its boss.</summary>
public class LevelDef
{
    public int id;
    public string name = "level";
    public float totalDistance = 1;
    public int[] waveIDs = [1];

    /// <summary>The wave to begin with when the level comes round again.</summary>
    public int loopWaveIndex;
    public bool isSpecial, lastLevOfSet;
    public int dailyDungeonLev;
    public int enviroPrefabIndex;
    public string bossIcon = "";

    /// <summary>How many pictures of being hit the boss has.</summary>
    public int bossIconHits;
    public int charScreenIconID;

    /// <summary>Seconds above which each of the four ratings is given.</summary>
    public int[] ratingTimes = [0, 25, 30, 35];
    public E.MusicList musicTrack = E.MusicList.Adv1;
    public EventTrigger[]? eventTriggers;
    public EnviroEffectSettings? enviroEffectSettings;

    /// <summary>Rolled for every kill, besides the enemy's own.</summary>
    public int[]? lootTableIds;
    public bool ignoreStartSection;
}

public enum EnviroEffectType { Freeze = 1, Dehydrate, Cursed, Fogged }

/// <summary>The weather of a level.</summary>
public class EnviroEffectSettings
{
    public bool useEnviroEffect;
    public EnviroEffectType type;

    /// <summary>The meter rises by <see cref="increment"/> every <see cref="incrementSpeed"/> seconds.</summary>
    public float incrementSpeed = 1, increment = 0.5f;
    public float prefabSpawnChance = 5;
    public Color hudColorStart = Color.Blue, hudColorEnd = Color.Blue;
    public float damageAtMax = 10;
}
