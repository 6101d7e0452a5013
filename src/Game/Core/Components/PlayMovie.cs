namespace Tormalyn;

/// <summary>
/// Opens the game's scene, with an intro movie in front of it. The game itself starts with <see cref="PlayMovie2"/>
/// instead.
/// </summary>
public sealed class PlayMovie : Component
{
    public string SceneToLoad = "sceneGame";
    public bool LoadSelectedScene = true;

    protected override void OnCreate()
    {
        if (LoadSelectedScene && Resources.FindTemplate(SceneToLoad) is { } scene) World.Clone(scene);
    }

    protected override void OnStart()
    {
        Movie.Show("zelkintro.mp4");
        Game.ZelkDestroy(Object);
    }
}

/// <summary>Shows the intro movie for the current platform.</summary>
public sealed class PlayMovie2 : Component
{
    protected override void OnCreate()
    {
        if (Device.Platform == Platform.Android) Movie.Show("zelkintro_android.mp4");
        else if (Device.Platform == Platform.Apple) Movie.Show("zelkintro_apple.mp4");
    }
}

/// <summary>
/// A movie that covers the screen until the player taps, or until its template removes it. Each movie is a template
/// with the name of a movie file.
/// </summary>
public sealed class Movie : Component
{
    static Movie? current;

    public static bool IsShown => current.Exists();

    public static void Show(string name)
    {
        if (Resources.FindTemplate(name) is { } movie) current = World.Clone(movie).GetOrAdd<Movie>();
        else Log.Error($"There is no movie {name}.");
    }

    protected override void OnFrame()
    {
        if (Input.WasPointerPressed || Input.WasPressed(Key.Escape)) Object.Destroy();
    }

    protected override void OnDisable() => PopupManager.IgnoreDoubleTap();
}
