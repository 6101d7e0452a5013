namespace Tormalyn;

/// <summary>
/// Functions of the rest of the game that saving and loading need. They do nothing until <see cref="Game"/> sets them,
/// so saves can also be used without a running game.
/// </summary>
public static class SaveCallbacks
{
    public static Func<bool> CanSaveToCloud;
    public static Action<byte[]> SaveToCloud;

    /// <summary>Loads the cloud save and passes its bytes to the callback, or null if there is none.</summary>
    public static Action<Action<byte[]?>> LoadFromCloud;

    /// <summary>Shows a message. The parameters are its title and its text.</summary>
    public static Action<string, string> ShowNotice;

    /// <summary>
    /// Asks a yes-or-no question. The parameters are its title, its text and the function to call if the player says
    /// yes.
    /// </summary>
    public static Action<string, string, Action> ShowQuestion;

    public static Action<float> SetMusicVolume, SetSfxVolume;
    public static Action ReportLogin, ClosePopup, ShowMainMenu, CacheBonuses, OnCloudHeroesLoaded;

    static SaveCallbacks() => Reset();

    public static void Reset()
    {
        CanSaveToCloud = () => false;
        SaveToCloud = _ => { };
        LoadFromCloud = onLoaded => onLoaded(null);
        ShowNotice = (_, _) => { };
        ShowQuestion = (_, _, _) => { };
        SetMusicVolume = _ => { };
        SetSfxVolume = _ => { };
        ReportLogin = () => { };
        ClosePopup = () => { };
        ShowMainMenu = () => { };
        CacheBonuses = () => { };
        OnCloudHeroesLoaded = () => { };
    }
}
