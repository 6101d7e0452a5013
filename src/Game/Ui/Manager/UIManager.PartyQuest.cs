namespace Tormalyn;

public partial class UIManager
{
    /// <summary>
    /// Shows or hides the party quest button, with a notification icon if there is a reward that the player hasn't seen
    /// yet.
    /// </summary>
    public void SetPartyQuestState(bool state)
    {
        panelPlayer?.buttonPartyQuest.Object.SetActive(state);
        if (!state) return;

        bool isNew = false;
        if (SaveDataManager.SaveData?.goalInformation is { } own)
        {
            int tier = own.GetTier();
            bool isDone = own.IsTierFinished(3);
            isNew = tier == 2 && !own.sawTier1RewardNotif || tier == 3 && !isDone && !own.sawTier2RewardNotif
                || isDone && !own.sawTier3RewardNotif || own.IsGoalReached && !own.sawGlobalGoalRewardNotif;
            if (isDone && !own.sawTier3RewardNotif) own.sawTier2RewardNotif = true;
        }

        panelPlayer?.partyQuestNotif?.SetActive(isNew);
    }
}
