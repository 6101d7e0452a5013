namespace Tormalyn;

/// Brings back the heroes from the cloud, after the player has seen which they are.
public sealed class ButtonSync : ButtonOvi
{
    protected override void OnStart() =>
        Object.SetActive(Game.UI.curPanel != UIManager.Panels.HUD && SaveDataManager.IsCloudSupported() && ZelkSOCIAL.IsLoggedIn());

    public override void OnClick()
    {
        BulgeCallback = () => Game.PopupM.CreateConfirmation(
            ["Cloud Sync", "Would you like to restore player data from the cloud? It will overwrite your current saved data."], callBackYes: LoadCallback);
        base.OnClick();
    }

    public void LoadCallback()
    {
        this.ClosePopup();
        ZelkCLOUD.LoadData(OnReceivedCloudData);
    }

    /// What can't be read is no hero, and takes nobody's place.
    public void OnReceivedCloudData(byte[]? bytes)
    {
        string text = bytes is { Length: > 0 } ? Convert.ToBase64String(bytes) : "";
        if (text == "" || SaveDataManager.LoadPlayerData(text) is not { Players: { } heroes })
        {
            ShowLoadErrorMessage();
            return;
        }
        Game.PopupM.CreateConfirmation(
            ["Confirm", $"Cloud save was found with player levels: {heroes[0].level}, {heroes[1].level} and {heroes[2].level}. Do you wish to load it?"],
            callBackYes: () => Restore(text));
    }

    /// The heroes of this machine are kept beside those that take their place.
    void Restore(string text)
    {
        SafeFile.Write(Path.Combine(Device.Folder, "tyd.before-cloud.dat"), SaveDataManager.SavePlayerDataToBytes());
        if (!SaveDataManager.LoadDataFromCloud(text))
        {
            ShowLoadErrorMessage();
            return;
        }
        Game.PopupM.Notice("Success!", "Your saved data has successfully been loaded.");
        SaveDataManager.Init();
        BundleManager.TryToApplyABundle();
        Game.UI.panelPlayer.Init();
        Game.UI.ShowPanel(UIManager.Panels.MainMenu);
    }

    public void ShowLoadErrorMessage() => Game.PopupM.Notice("Failed", "We couldn't load your Cloud data.");
}
