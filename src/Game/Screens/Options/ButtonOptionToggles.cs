namespace Tormalyn;

/// <summary>
/// The checkbox for an option. All options belong to the current hero, except for reminders, which are switched off for
/// the whole device.
/// </summary>
public sealed class ButtonOptionToggles : ButtonCheckbox
{
    public E.MoreOptions option;

    protected override bool IsChecked
    {
        get =>
            option == E.MoreOptions.HidePushNotifications
                ? SaveDataManager.SaveData.noPushNotifications
                : Game.CurPlayer.optionToggles[(int)option];
        set
        {
            if (option != E.MoreOptions.HidePushNotifications)
            {
                Game.CurPlayer.optionToggles[(int)option] = value;
                return;
            }
            SaveDataManager.SaveData.noPushNotifications = value;
            SaveDataManager.SavePlayerData();
        }
    }
}
