namespace Tormalyn;

/// <summary>Shortcuts to values of the managers, the selected hero and the current run.</summary>
public partial class Game
{
    // The ids of the leaderboards in the gaming service.
    public const string LeaderboardIdEndless_Android = "endless";
    public const string LeaderboardIdHeroMode_Android = "hero";
    public const string LeaderboardIdEndless_IOS = LeaderboardIdEndless_Android;
    public const string LeaderboardIdHeroMode_IOS = LeaderboardIdHeroMode_Android;

    public static GameServerSettings ServerSettings => Server.Settings;
    public static BonusBoxSettings BonusBoxSettings => ServerSettings.BonusBoxSettings;
    public static DailyDungeonSettings DungeonSettings => ServerSettings.Dungeon;

    public static PlayerDef CurPlayer => PlayerManager.CurPlayer;
    public static PlayerDef PlayerData => PlayerManager.CurPlayer;
    public static int CurPlayerIndex => PlayerManager.CurPlayerIndex;
    public static DailyDungeonInfo CurDungeonInfo => CurPlayer.DungeonInfo;
    public static UseItemInventory CurPlayerInv => GetInventory(CurPlayer);

    public static PlayerController Player => PlayerM.Controller;

    /// <summary>The position of the hero. Before the first run it is the center of the scene.</summary>
    public static Vector3 PlayerPos => PlayerM.goPlayer is { } hero ? hero.Transform.Position : default;

    /// <summary>Returns the value of a hero's attribute, including the effects of his gear, skills and buffs.</summary>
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

    /// <summary>
    /// Returns the time for everything that players must not speed up by changing the system clock, such as chests and
    /// buffs.
    /// </summary>
    public static DateTime GetTimeNow() => TamperProofClock.Now;

    /// <summary>Destroys an object or component. Use this method for everything in the scene.</summary>
    public static void ZelkDestroy(Entity? obj) => World.Destroy(obj);

    public static void LogError(object? message) => Log.Error($"[Error]: {message}");

    public static string GetPlatformDependentValue(string iosValue, string androidValue)
    {
        if (Device.Platform == Platform.Apple) return iosValue;
        if (Device.Platform == Platform.Other) Log.Info($"[Services]: Unsupported platform: {Device.Platform}");
        return androidValue;
    }

    public static string GetLeaderboardIdEndless() =>
        GetPlatformDependentValue(LeaderboardIdEndless_IOS, LeaderboardIdEndless_Android);

    public static string GetLeaderboardIdHero() =>
        GetPlatformDependentValue(LeaderboardIdHeroMode_IOS, LeaderboardIdHeroMode_Android);

    /// <summary>Returns true if the current game mode has this rule.</summary>
    public static bool GetRule(ModeRules modeRule) => ActiveGameMode?.modeRules[(int)modeRule] == 1;

    public static bool GetHeroModeUnlocked() => KeyItemM.Owned(KeyItemId.EpicKey);

    public static void AwardPrize(int prizeId, bool popup = true) => MapM.AwardPrize(prizeId, popup);

    public static void ShowLeaderBoard(MapNodeDef? nodeDef)
    {
        if (nodeDef is null) return;
        var gameMode = Data.gameModes.gameModeData[nodeDef.subTypeID];
        ZelkSOCIAL.ShowLeaderboardUI(gameMode.GetLeaderboardID());
    }
}
