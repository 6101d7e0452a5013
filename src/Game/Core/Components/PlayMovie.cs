namespace Tormalyn;

/// <summary>
/// Opens the game's scene and shows the film before it. A film is a template of that name. The game begins with
/// <see cref="PlayMovie2"/>.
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

public sealed class PlayMovie2 : Component
{
    protected override void OnCreate()
    {
        if (Device.Platform == Platform.Android) Movie.Show("zelkintro_android.mp4");
        else if (Device.Platform == Platform.Apple) Movie.Show("zelkintro_apple.mp4");
    }
}

/// <summary>Covers the screen until it is touched, or until its template takes it away.</summary>
public sealed class Movie : Component
{
    static Movie? shown;

    public static bool IsShown => shown.Exists();

    public static void Show(string name)
    {
        if (Resources.FindTemplate(name) is { } film) shown = World.Clone(film).GetOrAdd<Movie>();
        else Log.Error($"There is no film {name}.");
    }

    protected override void OnFrame()
    {
        if (Input.WasPointerPressed || Input.WasPressed(Key.Escape)) Object.Destroy();
    }

    protected override void OnDisable() => PopupManager.IgnoreDoubleTap();
}
