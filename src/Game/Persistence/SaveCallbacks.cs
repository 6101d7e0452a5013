namespace Tormalyn;

/// <summary>What saving asks of the rest of the game. Without a game nobody answers.</summary>
public static class SaveCallbacks
{
    public static Func<bool> CanSaveToCloud;
    public static Action<byte[]> SaveToCloud;
    public static Action<Action<byte[]?>> LoadFromCloud;

    /// <summary>Title and text.</summary>
    public static Action<string, string> ShowNotice;
    public static Action<string, string, Action> ShowQuestion;

    public static Action<float> SetMusicVolume, SetSfxVolume;
    public static Action ReportLogin, ClosePopup, ShowMainMenu, CacheBonuses, OnCloudHeroesLoaded;

    static SaveCallbacks() => Reset();

    public static void Reset()
    {
        CanSaveToCloud = () => false;
        SaveToCloud = _ => { };
        LoadFromCloud = answer => answer(null);
        ShowNotice = (_, _) => { };
        ShowQuestion = (_, _, _) => { };
        SetMusicVolume = SetSfxVolume = _ => { };
        ReportLogin = ClosePopup = ShowMainMenu = CacheBonuses = OnCloudHeroesLoaded = () => { };
    }
}
