/*
 * Tests which saves from the cloud SaveDataManager offers to the player and when it loads them.
 * The constructor replaces the question dialog with a callback that records the text in questions
 * and keeps the consent in acceptQuestion, so a test decides when the player says yes.
 */
using Tormalyn;
using static Tormalyn.SaveDataManager;

namespace Tests.Persistence;

public class CloudSyncTests : SaveTestBase
{
    readonly List<string> questions = [];
    Action acceptQuestion = () => { };

    public CloudSyncTests()
    {
        SaveCallbacks.ShowQuestion = (_, text, onYes) =>
        {
            questions.Add(text);
            acceptQuestion = onYes;
        };
        Init();
    }

    /// <summary>
    /// Changes a separately loaded save, not SaveData. The first test relies on this when it still
    /// finds level 1 before the question is accepted.
    /// </summary>
    static byte[] CreateCloudSave(float playedSeconds, int level)
    {
        var save = LoadPlayerData()!;
        save.Players[0].statsOverall[(int)E.StatsOverall.TotalVellTime] = playedSeconds;
        save.Players[0].level = level;
        return SaveToBytes_V2(save, () => { });
    }

    [Fact]
    public void Cloud_save_is_loaded_only_if_it_is_newer_and_the_player_agrees()
    {
        InitialSync_ReceivedGoogleData(CreateCloudSave(playedSeconds: 0, level: 5));
        InitialSync_ReceivedGoogleData(null);

        Assert.Empty(questions);

        InitialSync_ReceivedGoogleData(CreateCloudSave(playedSeconds: 500, level: 12));

        const string question =
            "Possible more recent cloud data was found with player levels: 12, 1 and 1. Do you wish to load it?";
        Assert.Equal([question], questions);
        Assert.Equal(1, SaveData.Players[0].level);

        acceptQuestion();
        Assert.Equal(12, SaveData.Players[0].level);
        Assert.Equal(["Success!"], Notices);

        // The restart shows that the accepted save was also stored, not just put into memory.
        Restart();
        Assert.Equal(12, SaveData.Players[0].level);
    }

    [Fact]
    public void Damaged_cloud_save_is_not_loaded()
    {
        ExpectsErrors = true;
        byte[] cloudSave = CreateCloudSave(playedSeconds: 500, level: 12);
        // Undamaged, these 500 seconds would lead to a question, as in the test above.
        InitialSync_ReceivedGoogleData(cloudSave[..^20]);

        Assert.Empty(questions);
        Assert.False(LoadDataFromCloud("AAAA"));
    }
}
