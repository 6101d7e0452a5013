namespace Tormalyn;

/// A stretch of road with its surroundings, its waves and its boss.
public class LevelDef
{
    public int id;
    public string name = "level";
    public float totalDistance = 1;
    public int[] waveIDs = [1];

    /// The wave to begin with when the level comes round again.
    public int loopWaveIndex;
    public bool isSpecial, lastLevOfSet;
    public int dailyDungeonLev;
    public int enviroPrefabIndex;
    public string bossIcon = "";

    /// How many pictures of being hit the boss has.
    public int bossIconHits;
    public int charScreenIconID;

    /// Seconds above which each of the four ratings is given.
    public int[] ratingTimes = [0, 25, 30, 35];
    public E.MusicList musicTrack = E.MusicList.Adv1;
    public EventTrigger[]? eventTriggers;
    public EnviroEffectSettings? enviroEffectSettings;

    /// Rolled for every kill, besides the enemy's own.
    public int[]? lootTableIds;
    public bool ignoreStartSection;
}

public enum EnviroEffectType { Freeze = 1, Dehydrate, Cursed, Fogged }

/// The weather of a level.
public class EnviroEffectSettings
{
    public bool useEnviroEffect;
    public EnviroEffectType type;

    /// The meter rises by `increment` every `incrementSpeed` seconds.
    public float incrementSpeed = 1, increment = 0.5f;
    public float prefabSpawnChance = 5;
    public Color hudColorStart = Color.Blue, hudColorEnd = Color.Blue;
    public float damageAtMax = 10;
}
