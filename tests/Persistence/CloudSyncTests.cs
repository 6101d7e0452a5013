using Tormalyn;
using static Tormalyn.SaveDataManager;

namespace Tests.Persistence;

public class CloudSyncTests : SaveTestBase
{
    readonly List<string> questions = [];
    Action accept = () => { };

    public CloudSyncTests()
    {
        SaveCallbacks.ShowQuestion = (_, text, yes) => { questions.Add(text); accept = yes; };
        Init();
    }

    static byte[] Cloud(float seconds, int level)
    {
        var cloud = LoadPlayerData()!;
        cloud.Players[0].statsOverall[(int)E.StatsOverall.TotalVellTime] = seconds;
        cloud.Players[0].level = level;
        return SaveToBytes_V2(cloud, () => { });
    }

    [Fact]
    public void Only_a_newer_copy_is_offered_and_only_a_yes_installs_it()
    {
        InitialSync_ReceivedGoogleData(Cloud(0, 5));
        InitialSync_ReceivedGoogleData(null);
        Assert.Empty(questions);
        InitialSync_ReceivedGoogleData(Cloud(500, 12));
        Assert.Equal(["Possible more recent cloud data was found with player levels: 12, 1 and 1. Do you wish to load it?"], questions);
        Assert.Equal(1, SaveData.Players[0].level);
        accept();
        Assert.Equal(12, SaveData.Players[0].level);
        Assert.Equal(["Success!"], Notices);
        Restart();
        Assert.Equal(12, SaveData.Players[0].level);
    }

    [Fact]
    public void A_damaged_copy_is_refused()
    {
        ExpectsErrors = true;
        byte[] damaged = Cloud(500, 12);
        InitialSync_ReceivedGoogleData(damaged[..^20]);
        Assert.Empty(questions);
        Assert.False(LoadDataFromCloud("AAAA"));
    }
}
