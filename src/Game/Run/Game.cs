namespace Tormalyn;

/// The root of the game: everybody reaches the managers and the run in progress through its static fields.
[GoesFirst]
public partial class Game : Component
{
    public static Game Instance;
    public static Clock Clock;
    /// Here from the beginning: heroes are also read where no game runs.
    public static DataManager Data = new();
    public static PlayerManager PlayerM;

    /// Shared movements of the interface.
    public static Curves curves;
    public static CameraFollow cameraFollow;

    /// What falls below this is lost.
    public static Transform dummyDeath;

    /// Goes when the next run begins.
    public static List<SceneObject> cleanupDestroyList = [];

    protected override void OnCreate()
    {
        Instance = this;
        Clock = new Clock();
        Data = new DataManager();
        PlayerM = Object.Add<PlayerManager>();
        PlayerManager.SetCurrentPlayer(0);
        CR.Init(this);
        cleanupDestroyList = [];
        InitPools();
    }

    protected override void OnFrame() => Clock.Tick();

    /// The one way in which objects of the scene are destroyed.
    public static void ZelkDestroy(Entity? obj) => World.Destroy(obj);

    public static void LogError(object? message) => Log.Error($"[Error]: {message}");
}
