namespace Tormalyn;

/// <summary>One of the hero's switches, or that of the device for reminders.</summary>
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
