namespace Tormalyn;

public partial class UIManager
{
    /// <summary>
    /// Shows or hides the button for the party quest. The button has a notification icon while there is a reward that
    /// the player hasn't seen.
    /// </summary>
    public void SetPartyQuestState(bool state)
    {
        panelPlayer?.buttonPartyQuest.Object.SetActive(state);
        if (!state) return;

        bool hasNewReward = false;
        if (SaveDataManager.SaveData?.goalInformation is { } progress)
        {
            int tier = progress.GetTier();
            bool areAllTiersFinished = progress.IsTierFinished(3);
            bool isTier1RewardNew = tier == 2 && !progress.sawTier1RewardNotif;
            bool isTier2RewardNew = tier == 3 && !areAllTiersFinished && !progress.sawTier2RewardNotif;
            bool isTier3RewardNew = areAllTiersFinished && !progress.sawTier3RewardNotif;
            bool isGlobalRewardNew = progress.IsGoalReached && !progress.sawGlobalGoalRewardNotif;
            hasNewReward = isTier1RewardNew || isTier2RewardNew || isTier3RewardNew || isGlobalRewardNew;

            // The notice for the last reward replaces the notice before it.
            if (isTier3RewardNew) progress.sawTier2RewardNotif = true;
        }

        panelPlayer?.partyQuestNotif?.SetActive(hasNewReward);
    }
}
