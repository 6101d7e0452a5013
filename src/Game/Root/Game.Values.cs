namespace Tormalyn;

/// <summary>What can be told from the managers and the run in progress.</summary>
public partial class Game
{
    // The phone game service knows its lists by these.
    public const string LeaderboardIdEndless_Android = "endless", LeaderboardIdHeroMode_Android = "hero";
    public const string LeaderboardIdEndless_IOS = LeaderboardIdEndless_Android, LeaderboardIdHeroMode_IOS = LeaderboardIdHeroMode_Android;

    public static GameServerSettings ServerSettings => Server.Settings;
    public static BonusBoxSettings BonusBoxSettings => ServerSettings.BonusBoxSettings;
    public static DailyDungeonSettings DungeonSettings => ServerSettings.Dungeon;

    public static PlayerDef CurPlayer => PlayerManager.CurPlayer;
    public static PlayerDef PlayerData => PlayerManager.CurPlayer;
    public static int CurPlayerIndex => PlayerManager.CurPlayerIndex;
    public static DailyDungeonInfo CurDungeonInfo => CurPlayer.DungeonInfo;
    public static UseItemInventory CurPlayerInv => GetInventory(CurPlayer);

    public static PlayerController Player => PlayerM.Controller;
    /// <summary>Where the hero stands, or the middle of the road before there is one.</summary>
    public static Vector3 PlayerPos => PlayerM.goPlayer is { } hero ? hero.Transform.Position : default;

    /// <summary>The hero's attribute as it counts now, with all that he wears, has learned and has on him.</summary>
    public static float GetAttrib(E.Attribs attrib) => PlayerM.GetAttribValue(attrib);

    static EffectsData? effectsData;
    public static EffectsData? Effects => effectsData ??= Resources.Load<EffectsData>("EffectsData");

    internal static UseItemInventory GetInventory(PlayerDef player)
    {
        if (player.useItemInventory is null)
        {
            player.useItemInventory = new UseItemInventory();
            player.useItemInventory.InitInventory();
        }
        return player.useItemInventory;
    }

    /// <summary>Chests, boxes and buffs are timed by this.</summary>
    public static DateTime GetTimeNow() => TamperProofClock.Now;

    /// <summary>The one way in which objects of the scene are destroyed.</summary>
    public static void ZelkDestroy(Entity? obj) => World.Destroy(obj);

    public static void LogError(object? message) => Log.Error($"[Error]: {message}");

    public static string GetPlatformDependentValue(string iosValue, string androidValue)
    {
        if (Device.Platform == Platform.Apple) return iosValue;
        if (Device.Platform == Platform.Other) Log.Info($"[Services]: Unsupported platform: {Device.Platform}");
        return androidValue;
    }

    public static string GetLeaderboardIdEndless() => GetPlatformDependentValue(LeaderboardIdEndless_IOS, LeaderboardIdEndless_Android);
    public static string GetLeaderboardIdHero() => GetPlatformDependentValue(LeaderboardIdHeroMode_IOS, LeaderboardIdHeroMode_Android);

    /// <summary>Whether the run in progress is played by that rule.</summary>
    public static bool GetRule(ModeRules modeRule) => ActiveGameMode?.modeRules[(int)modeRule] == 1;

    public static bool GetHeroModeUnlocked() => KeyItemM.Owned(KeyItemId.EpicKey);

    public static void AwardPrize(int prizeId, bool popup = true) => MapM.AwardPrize(prizeId, popup);

    public static void ShowLeaderBoard(MapNodeDef? nodeDef)
    {
        if (nodeDef is not null) ZelkSOCIAL.ShowLeaderboardUI(Data.gameModes.gameModeData[nodeDef.subTypeID].GetLeaderboardID());
    }
}
