namespace Tormalyn;

/// <summary>Constants for the ids in <see cref="AchievementData"/>, with the names of the rows.</summary>
public static class AchievementId
{
    public const int
        OutForAStroll = 0, TrueHero = 18, ItsEpicTime = 32, Navigator = 40, DarkForestExplorer = 47,
        ANewChallengeAwaits = 52, SafeForNow = 53, FloorMaster = 54, WraithWrecker = 55, LearningToRun = 56,
        RunningIsEasy = 57, MasterRunner = 58;
}
