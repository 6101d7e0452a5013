namespace Tormalyn;

/// <summary>Brings back the heroes from the cloud, after the player has seen which they are.</summary>
public sealed class ButtonSync : ButtonOvi
{
    public static bool IsAvailable =>
        !Game.playerActive && Game.UI.curPanel != UIManager.Panels.HUD && SaveDataManager.IsCloudSupported() && ZelkSOCIAL.IsLoggedIn();

    protected override void OnStart() => Object.SetActive(IsAvailable);

    public override void OnClick()
    {
        BulgeCallback = () => Game.PopupM.CreateConfirmation(
            ["Cloud Sync", "Would you like to restore player data from the cloud? It will overwrite your current saved data."],
            callBackYes: LoadCallback);
        base.OnClick();
    }

    public void LoadCallback()
    {
        this.ClosePopup();
        SaveCallbacks.LoadFromCloud(OnReceivedCloudData);
    }

    /// <summary>What can't be read is no hero, and takes nobody's place.</summary>
    public void OnReceivedCloudData(byte[]? bytes)
    {
        string text = bytes is { Length: > 0 } ? Convert.ToBase64String(bytes) : "";
        if (text == "" || SaveDataManager.LoadPlayerData(text) is not { Players: { } heroes })
        {
            ShowLoadErrorMessage();
            return;
        }
        Game.PopupM.CreateConfirmation(
            ["Confirm",
                $"Cloud save was found with player levels: {heroes[0].level}, {heroes[1].level} and {heroes[2].level}. Do you wish to load it?"],
            callBackYes: () => Restore(text));
    }

    void Restore(string text)
    {
        if (!SaveDataManager.LoadDataFromCloud(text))
        {
            ShowLoadErrorMessage();
            return;
        }
        Game.PopupM.ShowNotice("Success!", "Your saved data has successfully been loaded.");
        SaveDataManager.Init();
        SaveCallbacks.ClosePopup();
        SaveCallbacks.OnCloudHeroesLoaded();
        BundleManager.TryToApplyABundle();
        Game.UI.ShowPanel(UIManager.Panels.MainMenu);
    }

    public void ShowLoadErrorMessage() => Game.PopupM.ShowNotice("Failed", "We couldn't load your Cloud data.");
}

/// <summary>Says what the cloud is on this machine, and when the last copy did not get there.</summary>
public sealed class CloudStatusNote : Component
{
    protected override void OnStart()
    {
        Get<Label>("labelPlace").Text = Services.Cloud.Location;
        if (ZelkCLOUD.HasLastSaveFailed) Get<Label>("labelWhat").Text = "[FF8070]The last copy of your heroes was not written to[-]";
        Object.SetActive(ButtonSync.IsAvailable);
    }
}
