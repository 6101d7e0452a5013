namespace Tormalyn;

/// <summary>Between two sets of floors the daily dungeon has a place to rest, with a shop and a fountain.</summary>
public partial class LevelManager
{
    const float hubPlaceY = 2.5f;

    public Action? OnDailyDungeonHubEnter, OnDailyDungeonHubExit;

    const string sawDungeonHubFirstTime = "sawDungeonHubFirstTime", sawDungeonHubFirstFreeze = "sawDungeonHubFirstTimeFreeze";

    /// <summary>Once true for a hero, they stay true.</summary>
    public bool playerHasSeenHub { get => HasSeen(sawDungeonHubFirstTime); set => See(sawDungeonHubFirstTime); }
    public bool playerHasSeenHubFreeze { get => HasSeen(sawDungeonHubFirstFreeze); set => See(sawDungeonHubFirstFreeze); }

    static bool HasSeen(string what) => Preferences.GetNumber(what + Game.CurPlayerIndex) == 1;
    static void See(string what) => Preferences.Set(what + Game.CurPlayerIndex, 1);

    public static void ClearHubSeenFlags()
    {
        Preferences.Remove(sawDungeonHubFirstTime + Game.CurPlayerIndex);
        Preferences.Remove(sawDungeonHubFirstFreeze + Game.CurPlayerIndex);
    }

    public void EnterDailyDungeonHub() => StartRoutine(EnterDailyDungHubCR());
    public void ExitDailyDungeonHub() => StartRoutine(ExitDailyDungHubCR());

    IEnumerator<Wait> EnterDailyDungHubCR()
    {
        var controller = Hero.Controller;
        Hero.specialItemId = -1;
        if (Game.PetM.curPetGO.Exists()) Game.PetM.curPetGO.SetActive(false);
        Game.DungeonShop?.Reset();
        FountainAccess.ResetFountain();
        Game.SpellM.StopAllSpells();
        Game.BattleEffectM.StopAllBattleEffects();
        DungeonShopTrigger.SetCollider(true);
        if (Game.EnviroM.GetCurrentEnviroEffect() is { } weather && weather.type != EnviroEffectType.Cursed) EnviroEffect.curAmount = 0;
        Game.ZelkDestroy(Game.spawnedInEnviroEffectPrefab);

        OnDailyDungeonHubEnter?.Invoke();
        enemiesAtPlayer = 0;
        controller.IsStopped = true;
        Hud.ShowDailyDungeonHud(atBoss: false);
        Hero.atDailyDungeonHub = true;
        Hero.ForceMovePlayer(new Vector3(0, belowScreenY, 0), setTarget: false, 0);
        Game.CleanUp();
        activeState = E.LevelState.DailyDHub;
        Game.EnviroM.ShowDailyDungeonHub(on: true, showFountain: true);
        Game.UI.AreaFade(0.5f, 0.2f, -1, Color.Black);
        Hud.HideStuffForHub(true);

        Hero.SetTargetPos(hubPlaceY, 2);
        controller.AnimMoveSpeed(2);
        Game.KillAllEnemies(reward: true);
        while (!Hero.AtTargetPosition(0.1f))
        {
            controller.curSpeed = runOffSpeed;
            yield return Wait.Frame;
        }
        Game.KillAllEnemies(reward: true);
        Game.AchievementM.CheckAndSet(AchievementId.SafeForNow, 1);
        controller.AnimCheer();
        yield return Wait.Seconds(0.65f);
        controller.canPlayerInput = false;
        controller.StopMoving();
    }

    IEnumerator<Wait> ExitDailyDungHubCR()
    {
        var controller = Hero.Controller;
        controller.SetDefaultState();
        OnDailyDungeonHubExit?.Invoke();
        controller.canPlayerInput = false;
        DungeonShopTrigger.SetCollider(false);
        controller.IsStopped = false;
        Hero.useRelativeSpeed = true;
        controller.AnimMoveSpeed(runOffSpeed);
        controller.curSpeed = runOffSpeed;
        RunOff();
        yield return Wait.Seconds(0.6f);
        Game.UI.AreaFade(0.5f, 0.2f, 1, Color.Black);
        yield return Wait.Seconds(1.6f);

        Hero.ForceMovePlayer(new Vector3(0, belowScreenY, 0), setTarget: true, belowScreenY);
        Game.EnviroM.ShowDailyDungeonHub(on: false, showFountain: false);
        Hero.atDailyDungeonHub = false;
        LetPetFollow(hideFirst: false);
        StartRoutine(NextDailyDungeonLevel());
        Dungeon.CheckDamageModifier();
    }

    /// <summary>
    /// The next floor, or the hub when a set of them is done. After the hub, the floor that was put off.
    /// </summary>
    IEnumerator<Wait> NextDailyDungeonLevel()
    {
        var controller = Hero.Controller;
        CrusadeManager.UpdateProgress(CrusadeType.DungeonFloor, 1);
        Hero.useRelativeSpeed = false;
        controller.forceMoveSpeed = false;
        bool comesFromHub = Dungeon.showDailyDungeonHub;
        if (comesFromHub) Dungeon.showDailyDungeonHub = false;
        SetLevel(!comesFromHub, -1);
        Game.UI.ShowPanel(UIManager.Panels.HUD);
        Hero.SetPlayerVisible(true);
        if (Hero.atDailyDungeonHub) ShowHub();
        else
        {
            Hero.SetTargetPos(spawnPosY, 2);
            Hud.HideStuffForHub(false);
            LetPetFollow();
        }
        Game.UI.AreaFade(0.7f, 0.2f, -1, Color.Black);
        controller.curSpeed = 0;
        yield return Wait.FrameEnd;
        controller.canPlayerInput = true;
        yield return Wait.Seconds(1.3f);
        if (!Hero.atDailyDungeonHub) Hero.useRelativeSpeed = true;
        Game.EnviroM.GetCurrentEnviroEffect()?.EnableHud(true);
    }

    void ShowHub()
    {
        bool knowsIt = playerHasSeenHub;
        playerHasSeenHub = true;
        Hud.containerFirstEntryArrows.SetActive(!knowsIt);
        Game.EnviroM.ShowDailyDungeonHub(on: true, !knowsIt || Rng.Range(1, 101) <= GameDetails.fountainShowChance);
        Hud.ShowDailyDungeonHud(atBoss: false);
        Hud.HideStuffForHub(true);
    }
}
