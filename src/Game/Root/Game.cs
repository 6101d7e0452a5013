namespace Tormalyn;

/// <summary>
/// The root component of the game. It starts and updates the game, and begins and ends each run. All other classes get
/// the managers and the current run from its static members.
/// </summary>
[RootComponent]
public partial class Game : Component
{
    public static Game Instance;

    // The managers. Each of them is created once when the game starts.
    public static UIManager UI;

    /// <summary>
    /// The game's data tables. They exist before the game starts, since tests and tools use them too.
    /// </summary>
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

    /// <summary>Animation curves that several parts of the user interface use.</summary>
    public static Curves curves;
    public static CameraFollow cameraFollow;

    /// <summary>The areas in which the hero can move and in which his spells can hit.</summary>
    public static Bounds bounds, boundsSpells;

    /// <summary>Objects that fall below this position are removed.</summary>
    public static Transform dummyDeath;

    /// <summary>The edges and the size of the area that the main camera shows.</summary>
    public static float maxX, minX, maxY, minY, camH, camW;

    /// <summary>The edges and the size of the area that the camera of the user interface shows.</summary>
    public static float UImaxX, UIminX, UImaxY, UIminY, UIcamH, UIcamW;

    /// <summary>True during a run.</summary>
    public static bool playerActive;

    /// <summary>True while the tutorial is shown.</summary>
    public static bool instructionsActive;

    /// <summary>The game mode of the current run or, in the menus, of the last one.</summary>
    public static GameModeDef? ActiveGameMode;

    /// <summary>The map node of the run, or null if the run wasn't started from the map.</summary>
    public static MapNodeDef? ActiveMapNode;
    public static bool consolationPrizeAwarded;

    /// <summary>The weather effect in the scene, or null.</summary>
    public static SceneObject? spawnedInEnviroEffectPrefab;

    /// <summary>Objects that are destroyed when the next run begins.</summary>
    public static List<SceneObject> cleanupDestroyList = [];
    public static bool showingQuitConfirmation;
    public static bool droppingSnow, droppingSnowComplete = true;

    public static string curDropTableFileName = "DropTables_0";
    public static string dropTablePath => "LootTable/" + curDropTableFileName;
    public static DropTables? curDropTables;

    /// <summary>The items that the last defeated enemy has dropped.</summary>
    public static List<Item> curLootDrops = [];

    public static bool UsingMiniGameTimer;
    public static float curMiniGameTimer;

    /// <summary>
    /// The player's rank on the leaderboard of the daily dungeon, and the number of players on it. Both are 0 until the
    /// server has sent them.
    /// </summary>
    public static int curDailyDungeonRank, curDailyDungeonTotal;

    /// <summary>Seconds until the rank can be requested again.</summary>
    public static float curLBGetRankTime;

    /// <summary>The minimum time between two requests of the rank, in seconds.</summary>
    public static readonly float LBGetRankTime = 100;
    public const int kDungeonSecondsPerMeter = 4;

    public static DailyDungeonShop? DungeonShop;
    public static DailyDungeonDef? DailyDungeon;

    /// <summary>Frames and seconds since the debug label with the frame rate was last updated.</summary>
    public static int updatesPerSec;
    public static float curUpdateTime;

    /// <summary>The name of the routine for each <see cref="EnviroEventType"/>.</summary>
    public string[] eventCoroutines = [];
}
