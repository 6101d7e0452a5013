namespace Tormalyn;

/// What saving asks of the rest of the game.
public static class SaveHost
{
    public static Func<bool> CanSaveToCloud = () => false;
    public static Action<byte[]> SaveToCloud = _ => { };
    public static Action<Action<byte[]?>> LoadFromCloud = answer => answer(null);

    /// Title and text.
    public static Action<string, string> Notice = (_, _) => { };
    public static Action<string, string, Action> Question = (_, _, _) => { };

    public static Action<float> SetMusicVolume = _ => { }, SetSfxVolume = _ => { };
    public static Action ReportLogin = () => { }, ShowMainMenu = () => { }, CacheBonuses = () => { };
}
