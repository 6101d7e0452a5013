namespace Tormalyn;

/// <summary>A level: its environment, its waves of enemies and its boss.</summary>
public class LevelDef
{
    public int id;
    public string name = "level";
    public float totalDistance = 1;
    public int[] waveIDs = [1];

    /// <summary>
    /// The index of the wave with which the level starts when the hero reaches it again in the same run.
    /// </summary>
    public int loopWaveIndex;
    public bool isSpecial;

    /// <summary>True for the last of the levels that a daily dungeon combines into a set.</summary>
    public bool lastLevOfSet;

    /// <summary>The number of the level in a daily dungeon.</summary>
    public int dailyDungeonLev;

    /// <summary>The environment of the level, as in <see cref="E.LevelEnviro"/>.</summary>
    public int enviroPrefabIndex;
    public string bossIcon = "";

    /// <summary>Number of images that show the boss being hit.</summary>
    public int bossIconHits;

    /// <summary>The number of the background on the hero screen if this is the hero's furthest level.</summary>
    public int charScreenIconID;

    /// <summary>
    /// The lowest time in seconds for each rating in <see cref="GameDetails.areaRatings"/>. A faster hero gets a better
    /// one.
    /// </summary>
    public int[] ratingTimes = [0, 25, 30, 35];
    public E.MusicList musicTrack = E.MusicList.Adv1;
    public EventTrigger[]? eventTriggers;
    public EnviroEffectSettings? enviroEffectSettings;

    /// <summary>Drop tables for all enemies in this level, in addition to their own ones.</summary>
    public int[]? lootTableIds;

    /// <summary>If true, the level begins without the start section of its environment.</summary>
    public bool ignoreStartSection;
}

/// <summary>Environment effects that hurt or hinder the hero.</summary>
public enum EnviroEffectType { Freeze = 1, Dehydrate, Cursed, Fogged }

/// <summary>Settings for the environment effect of a level, such as cold.</summary>
public class EnviroEffectSettings
{
    public bool useEnviroEffect;
    public EnviroEffectType type;

    /// <summary>The effect grows by <see cref="increment"/> every <see cref="incrementSpeed"/> seconds.</summary>
    public float incrementSpeed = 1, increment = 0.5f;
    public float prefabSpawnChance = 5;
    public Color hudColorStart = Color.Blue, hudColorEnd = Color.Blue;
    public float damageAtMax = 10;
}
