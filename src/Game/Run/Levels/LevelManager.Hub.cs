namespace Tormalyn;

/// <summary>Controls the hub of the daily dungeon. The hero rests there after each set of floors.</summary>
public partial class LevelManager
{
    /// <summary>Y position where the hero stops in the hub.</summary>
    const float heroYInHub = 2.5f;

    public Action? OnDailyDungeonHubEnter, OnDailyDungeonHubExit;

    // Preferences keys. The index of the hero is appended to them.
    const string sawDungeonHubFirstTime = "sawDungeonHubFirstTime";
    const string sawDungeonHubFirstFreeze = "sawDungeonHubFirstTimeFreeze";

    /// <summary>True if the current hero has visited the hub before. Setting it always saves true.</summary>
    public bool playerHasSeenHub
    {
        get => IsFlagSet(sawDungeonHubFirstTime);
        set => SetFlag(sawDungeonHubFirstTime);
    }

    /// <summary>
    /// True if the current hero has visited the hub before a frozen floor. Setting it always saves true.
    /// </summary>
    public bool playerHasSeenHubFreeze
    {
        get => IsFlagSet(sawDungeonHubFirstFreeze);
        set => SetFlag(sawDungeonHubFirstFreeze);
    }

    static bool IsFlagSet(string key) => Preferences.GetNumber(key + Game.CurPlayerIndex) == 1;
    static void SetFlag(string key) => Preferences.Set(key + Game.CurPlayerIndex, 1);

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

        // The weather stops affecting the hero in the hub. Only curses remain.
        var weather = Game.EnviroM.GetCurrentEnviroEffect();
        if (weather is not null && weather.type != EnviroEffectType.Cursed) EnviroEffect.curAmount = 0;
        Game.ZelkDestroy(Game.spawnedInEnviroEffectPrefab);

        OnDailyDungeonHubEnter?.Invoke();
        enemiesAtPlayer = 0;
        controller.IsStopped = true;
        Hud.ShowDailyDungeonHud(atBoss: false);
        Hero.atDailyDungeonHub = true;
        Hero.ForceMovePlayer(new Vector3(0, belowScreenY, 0), setTarget: false, newTargetPos: 0);
        Game.CleanUp();
        activeState = E.LevelState.DailyDHub;
        Game.EnviroM.ShowDailyDungeonHub(on: true, showFountain: true);
        Game.UI.AreaFade(accel: 0.5f, stepSize: 0.2f, fromBlack, Color.Black);
        Hud.HideStuffForHub(true);

        // The hero walks in.
        Hero.SetTargetPos(heroYInHub, speed: 2);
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
        MoveHeroOffScreen();
        yield return Wait.Seconds(0.6f);
        Game.UI.AreaFade(accel: 0.5f, stepSize: 0.2f, toBlack, Color.Black);
        yield return Wait.Seconds(1.6f);

        Hero.ForceMovePlayer(new Vector3(0, belowScreenY, 0), setTarget: true, belowScreenY);
        Game.EnviroM.ShowDailyDungeonHub(on: false, showFountain: false);
        Hero.atDailyDungeonHub = false;
        SpawnPetLater(hidePet: false);
        StartRoutine(NextDailyDungeonLevel());
        Dungeon.CheckDamageModifier();
    }

    /// <summary>
    /// Shows the next floor, or the hub if a set of floors is finished. After the hub, shows the first floor of the new
    /// set.
    /// </summary>
    IEnumerator<Wait> NextDailyDungeonLevel()
    {
        var controller = Hero.Controller;
        CrusadeManager.UpdateProgress(CrusadeType.DungeonFloor, 1);
        Hero.useRelativeSpeed = false;
        controller.forceMoveSpeed = false;

        // If the hero comes from the hub, the dungeon has already advanced to the next floor.
        bool comesFromHub = Dungeon.showDailyDungeonHub;
        if (comesFromHub) Dungeon.showDailyDungeonHub = false;
        SetLevel(increment: !comesFromHub, -1);

        Game.UI.ShowPanel(UIManager.Panels.HUD);
        Hero.SetPlayerVisible(true);
        if (Hero.atDailyDungeonHub)
        {
            ShowHub();
        }
        else
        {
            Hero.SetTargetPos(spawnPosY, speed: 2);
            Hud.HideStuffForHub(false);
            SpawnPetLater();
        }
        Game.UI.AreaFade(accel: 0.7f, stepSize: 0.2f, fromBlack, Color.Black);
        controller.curSpeed = 0;
        yield return Wait.FrameEnd;
        controller.canPlayerInput = true;
        yield return Wait.Seconds(1.3f);
        if (!Hero.atDailyDungeonHub) Hero.useRelativeSpeed = true;
        Game.EnviroM.GetCurrentEnviroEffect()?.EnableHud(true);
    }

    /// <summary>
    /// Shows the hub. On the first visit, arrows point to its features and the fountain is always there.
    /// </summary>
    void ShowHub()
    {
        bool isFirstVisit = !playerHasSeenHub;
        playerHasSeenHub = true;
        Hud.containerFirstEntryArrows.SetActive(isFirstVisit);
        bool showFountain = isFirstVisit || Rng.Range(1, 101) <= GameDetails.fountainShowChance;
        Game.EnviroM.ShowDailyDungeonHub(on: true, showFountain);
        Hud.ShowDailyDungeonHud(atBoss: false);
        Hud.HideStuffForHub(true);
    }
}
