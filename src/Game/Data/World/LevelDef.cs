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
    public bool isSpecial, lastLevOfSet;
    public int dailyDungeonLev;
    public int enviroPrefabIndex;
    public string bossIcon = "";

    /// <summary>Number of images that show the boss being hit.</summary>
    public int bossIconHits;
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
