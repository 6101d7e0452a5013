namespace Tormalyn;

/// <summary>
/// The root of the game: everybody reaches the managers and the run in progress through its static fields. It starts
/// the game, steps it, and begins and ends each run. All else that is called on it leads elsewhere: see Game.Doors.cs.
/// </summary>
[RunsFirst]
public partial class Game : Component
{
    public static Game Instance;

    // The managers, each made once at the start and never replaced.
    public static UIManager UI;
    /// <summary>Here from the beginning: heroes are also read where no game runs.</summary>
    public static DataManager Data = new();
    public static PopupManager PopupM;
    public static GearManager GearM;
    public static SkillManager SkillM;
    public static AchievementManager AchievementM;
    public static StoreItemManager StoreItemM;
    public static QuestManager QuestM;
    public static PetManager PetM;
    public static KeyItemManager KeyItemM;
    public static BonusManager BonusM;
    public static MapManager MapM;
    public static PrestigeManager PrestigeM;
    public static StatusEffectManager StatusEffectM;
    public static EnvironmentManager EnviroM;
    public static SoundManager SoundM;
    public static UseItemManager UseItemM;
    public static LevelManager LevelM;
    public static PlayerManager PlayerM;
    public static SpellManager SpellM;
    public static BattleEffectManager BattleEffectM;
    public static ServerManager Server;

    public static Clock Clock;

    /// <summary>Shared movements of the interface.</summary>
    public static Curves curves;
    public static CameraFollow cameraFollow;

    /// <summary>Where the hero and his spells can reach.</summary>
    public static Bounds bounds, boundsSpells;

    /// <summary>What falls below this is lost.</summary>
    public static Transform dummyDeath;

    /// <summary>The edges and the size of the view, in the world and in the interface.</summary>
    public static float maxX, minX, maxY, minY, camH, camW;
    public static float UImaxX, UIminX, UImaxY, UIminY, UIcamH, UIcamW;

    public static bool playerActive, instructionsActive;

    /// <summary>The run in progress, or the last one.</summary>
    public static GameModeDef? ActiveGameMode;
    public static MapNodeDef? ActiveMapNode;
    public static bool consolationPrizeAwarded;

    /// <summary>The weather that was put into the scene. There is one at a time.</summary>
    public static SceneObject? spawnedInEnviroEffectPrefab;

    /// <summary>Goes when the next run begins.</summary>
    public static List<SceneObject> cleanupDestroyList = [];
    public static bool showingQuitConfirmation;
    public static bool droppingSnow, droppingSnowComplete = true;

    public static string curDropTableFileName = "DropTables_0";
    public static string dropTablePath => "LootTable/" + curDropTableFileName;
    public static DropTables? curDropTables;

    /// <summary>What the enemy that died last has left.</summary>
    public static List<Item> curLootDrops = [];

    public static bool UsingMiniGameTimer;
    public static float curMiniGameTimer;

    /// <summary>
    /// The place in the daily dungeon's list, until then 0; and how long it is kept before it is asked for again.
    /// </summary>
    public static int curDailyDungeonRank, curDailyDungeonTotal;
    public static float curLBGetRankTime;
    public static readonly float LBGetRankTime = 100;
    public const int kDungeonSecondsPerMeter = 4;

    public static DailyDungeonShop? DungeonShop;
    public static DailyDungeonDef? DailyDungeon;

    /// <summary>For the label that tells how fast the game runs.</summary>
    public static int updatesPerSec;
    public static float curUpdateTime;

    /// <summary>The routine of each thing that can happen along the road.</summary>
    public string[] eventCoroutines = [];
}
