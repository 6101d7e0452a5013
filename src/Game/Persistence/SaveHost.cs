/*
 * Holds replaceable delegates through which saving reaches the cloud, the sound and the menus; the
 * static constructor fills them through Disconnect, so callers need no null checks.
 */
namespace Tormalyn;

/// What saving asks of the rest of the game. Without a game nobody answers.
public static class SaveHost
{
    public static Func<bool> CanSaveToCloud;
    public static Action<byte[]> SaveToCloud;
    public static Action<Action<byte[]?>> LoadFromCloud;

    /// Title and text.
    public static Action<string, string> Notice;
    public static Action<string, string, Action> Question;

    public static Action<float> SetMusicVolume, SetSfxVolume;
    public static Action ReportLogin, ClosePopup, ShowMainMenu, CacheBonuses, TakeInFetched;

    static SaveHost() => Disconnect();

    public static void Disconnect()
    {
        CanSaveToCloud = () => false;
        SaveToCloud = _ => { };
        // Answers at once with null, so a caller that waits for cloud data still goes on.
        LoadFromCloud = answer => answer(null);
        Notice = (_, _) => { };
        // The action is dropped, so whatever depends on the answer doesn't happen.
        Question = (_, _, _) => { };
        SetMusicVolume = SetSfxVolume = _ => { };
        ReportLogin = ClosePopup = ShowMainMenu = CacheBonuses = TakeInFetched = () => { };
    }
}
