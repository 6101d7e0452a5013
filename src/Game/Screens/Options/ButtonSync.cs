namespace Tormalyn;

/// <summary>
/// Replaces the heroes with those from the cloud. Shows the levels of the cloud heroes first and asks for confirmation.
/// </summary>
public sealed class ButtonSync : ButtonOvi
{
    public static bool IsAvailable
    {
        get
        {
            bool isInRun = Game.playerActive || Game.UI.curPanel == UIManager.Panels.HUD;
            return !isInRun && SaveDataManager.IsCloudSupported() && ZelkSOCIAL.IsLoggedIn();
        }
    }

    protected override void OnStart() => Object.SetActive(IsAvailable);

    public override void OnClick()
    {
        BulgeCallback = () => Game.PopupM.CreateConfirmation(
            ["Cloud Sync", "Would you like to restore player data from the cloud? It will overwrite your current saved data."],
            callBackYes: LoadCallback);
        base.OnClick();
    }

    /// <summary>Downloads the saved game from the cloud.</summary>
    public void LoadCallback()
    {
        this.ClosePopup();
        SaveCallbacks.LoadFromCloud(OnReceivedCloudData);
    }

    /// <summary>Shows the cloud heroes' levels, or an error message if the data can't be read.</summary>
    public void OnReceivedCloudData(byte[]? bytes)
    {
        string savedGame = bytes is null ? "" : Convert.ToBase64String(bytes);
        var heroes = savedGame == "" ? null : SaveDataManager.LoadPlayerData(savedGame)?.Players;
        if (heroes is null)
        {
            ShowLoadErrorMessage();
            return;
        }

        string levels = $"{heroes[0].level}, {heroes[1].level} and {heroes[2].level}";
        Game.PopupM.CreateConfirmation(
            ["Confirm", $"Cloud save was found with player levels: {levels}. Do you wish to load it?"],
            callBackYes: () => ReplaceHeroes(savedGame));
    }

    void ReplaceHeroes(string savedGame)
    {
        if (!SaveDataManager.LoadDataFromCloud(savedGame))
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

/// <summary>Shows the folder that is used as the cloud, and whether the last copy failed.</summary>
public sealed class CloudStatusNote : Component
{
    protected override void OnStart()
    {
        Get<Label>("labelPlace").Text = Services.Cloud.Location;
        if (ZelkCLOUD.HasLastSaveFailed)
        {
            Get<Label>("labelWhat").Text = "[FF8070]Your heroes couldn't be copied to this folder:[-]";
        }
        Object.SetActive(ButtonSync.IsAvailable);
    }
}
