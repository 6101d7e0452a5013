/*
 * Passes calls on Game to the classes that hold the state and do the work, such as EnemyRegistry,
 * Pools and CelebrationEffects. The properties keep no copy: each access asks the owner again, so
 * a collection that the owner replaces is seen here at once. Optional arguments are filled in from
 * the signatures here and passed on explicitly, so a new default in an owner doesn't reach calls
 * made through Game. BulgeMe, MiniGameTimer and UpdateCallback add a small step of their own. When
 * an owner's signature changes, its forwarder has to change with it.
 */
namespace Tormalyn;

/// <summary>
/// Static members that only forward to other classes, so that the rest of the game can call them on <see cref="Game"/>.
/// The other classes explain what they do.
/// </summary>
public partial class Game
{
    // Enemies
    public static Transform? EnemiesParent => EnemyRegistry.EnemiesParent;
    public static Dictionary<int, Queue<BattleObject>> InactiveEnemies => EnemyRegistry.InactiveEnemies;
    public static Dictionary<SceneObject, BattleObject> ActiveEnemyMap => EnemyRegistry.ActiveEnemyMap;
    public static List<BattleObject> RandomEnemyFilter => EnemyRegistry.RandomEnemyFilter;
    public static List<BattleObject> TempEnemyList => EnemyRegistry.TempEnemyList;
    public static OrderedDictionary<int, List<BattleObject>> ActiveEnemies => EnemyRegistry.ActiveEnemies;
    public static void NewEnemyParent() => EnemyRegistry.NewEnemyParent();
    /// <summary>
    /// The result can be null, so callers have to test it before they use the enemy. The same holds
    /// for the other methods here with a nullable result.
    /// </summary>
    public static BattleObject? InstantiateEnemy(BattleObjectDef Def) => EnemyRegistry.InstantiateEnemy(Def);
    /// <summary>
    /// Without a level the enemy is requested at level 1, so callers that scale enemies have to
    /// pass it.
    /// </summary>
    public static BattleObject? GetOrInstantiateEnemy(BattleObjectDef Def, Vector3 Position, int Level = 1) =>
        EnemyRegistry.GetOrInstantiateEnemy(Def, Position, Level);
    public static void PoolEnemy(BattleObject Enemy) => EnemyRegistry.PoolEnemy(Enemy);
    public static void RemoveFromActiveList(List<BattleObject> ActiveList, BattleObject Enemy, BattleObjectDef Def) =>
        EnemyRegistry.RemoveFromActiveList(ActiveList, Enemy, Def);
    public static BattleObject? GetRandomBattleObject(bool excludeStatic = false, SceneObject? excludeGO = null,
        bool excludeBosses = false, bool excludeInvincible = false) =>
        EnemyRegistry.GetRandomBattleObject(excludeStatic, excludeGO, excludeBosses, excludeInvincible);
    /// <summary>
    /// There is no excludeInvincible here. Callers that need this filter have to use
    /// GetRandomBattleObject or GetRandomEnemy.
    /// </summary>
    public static SceneObject? GetRandomEnemyGO(bool excludeStatic = false, SceneObject? excludeGO = null,
        bool excludeBosses = false) =>
        EnemyRegistry.GetRandomEnemyGO(excludeStatic, excludeGO, excludeBosses);
    public static Enemy? GetRandomEnemy(bool excludeStatic = false, SceneObject? excludeGO = null,
        bool excludeBosses = false, bool excludeInvincible = false) =>
        EnemyRegistry.GetRandomEnemy(excludeStatic, excludeGO, excludeBosses, excludeInvincible);
    public static Enemy? GetMappedEnemy(SceneObject EnemyObject) => EnemyRegistry.GetMappedEnemy(EnemyObject);
    public static IEnumerable<Enemy> IterateEnemies() => EnemyRegistry.IterateEnemies();
    /// <summary>
    /// These flags include, while those of GetRandomBattleObject exclude, and all of them default
    /// to false. A call without arguments therefore asks for static enemies and bosses there, but
    /// not here.
    /// </summary>
    public static List<BattleObject> GetAllActiveEnemies(bool includeStatic = false, bool includeBosses = false) =>
        EnemyRegistry.GetAllActiveEnemies(includeStatic, includeBosses);
    public static void ForeachActiveEnemy(Action<BattleObject> Function) => EnemyRegistry.ForeachActiveEnemy(Function);
    /// <summary>
    /// Rewards are on by default, so a call that only clears the field has to pass false for
    /// reward.
    /// </summary>
    public static void KillAllEnemies(bool reward = true, bool includeStatic = false, bool includeBosses = false) =>
        EnemyRegistry.KillAllEnemies(reward, includeStatic, includeBosses);
    public static void StatusEffectToAllEnemies(int status) => EnemyRegistry.StatusEffectToAllEnemies(status);
    public static void DmgAllEnemies(float damage, DamageType type) => EnemyRegistry.DmgAllEnemies(damage, type);

    // Pools
    public static List<GenericCleanupEntry> genericCleanupList => Pools.genericCleanupList;
    public static Transform projectilePoolT => Pools.projectilePoolT;
    public static SceneObject EffectsParent => Pools.EffectsParent;
    public static SceneObject GenericsParent => Pools.GenericsParent;
    public static void InitPools() => Pools.InitPools();
    public static void CleanUpPools() => Pools.CleanUpPools();
    public static void AddProjPrefabToDic(string path, string name) => Pools.AddProjPrefabToDic(path, name);
    /// <summary>
    /// This overload takes a template that the caller already has, the other one a path. A literal
    /// null as the first argument fits both and doesn't compile without a cast.
    /// </summary>
    public static void AddProjPrefabToDic(Projectile? template, string name) =>
        Pools.AddProjPrefabToDic(template, name);
    public static Projectile? GetProjectile(string projName, Vector3 pos, Quaternion rot) =>
        Pools.GetProjectile(projName, pos, rot);
    public static void ProjectileDead(Projectile proj, string name) => Pools.ProjectileDead(proj, name);
    public static void AddEffectPrefabToDic(string effName) => Pools.AddEffectPrefabToDic(effName);
    public static SceneObject? GetEffect(string effName, Vector3 pos, Quaternion rot) =>
        Pools.GetEffect(effName, pos, rot);
    public static SceneObject MakeEffect(SceneObject template, Vector3 pos) => Pools.MakeEffect(template, pos);
    /// <summary>
    /// The caller has to hand over the name together with the effect, so it must still know it at
    /// this point.
    /// </summary>
    public static void EffectDead(SceneObject effect, string effectName) => Pools.EffectDead(effect, effectName);
    public static void AddGenericPrefabToDic<T>(string path, string name) where T : Component =>
        Pools.AddGenericPrefabToDic<T>(path, name);
    public static void GenericFill<T>(string name, int count) where T : Component => Pools.GenericFill<T>(name, count);
    /// <summary>
    /// T appears only in the result, so the compiler can't infer it and callers have to write it
    /// out, as with AddGenericPrefabToDic and GenericFill. GenericDead takes any component and
    /// needs no type.
    /// </summary>
    public static T? GetGeneric<T>(string projName, Vector3 pos, Quaternion rot) where T : Component =>
        Pools.GetGeneric<T>(projName, pos, rot);
    public static void GenericDead(Component component, string name) => Pools.GenericDead(component, name);
    public static void AddGenericCleanup(Component value, string name) => Pools.AddGenericCleanup(value, name);
    public static void TimedEffectPoolDestroy(SceneObject obj, float time) => Pools.TimedEffectPoolDestroy(obj, time);
    /// <summary>
    /// Takes a component, while TimedEffectPoolDestroy takes a scene object. Neither asks for a
    /// pool name, unlike GenericDead and EffectDead.
    /// </summary>
    public static void TimedGenericPoolDestroy(Component component, float time) =>
        Pools.TimedGenericPoolDestroy(component, time);

    // Events during a run
    public static void ModifyDistance(float value) => RunDistance.ModifyDistance(value);
    public static void FireEnviroEvent(EnviroEventType theEvent) => RoadEvents.FireEnviroEvent(theEvent);
    /// <summary>
    /// Hands the routine to the caller, who has to run it, since an enumerator advances only when
    /// something steps through it. FireEnviroEvent returns nothing that needs to be run.
    /// </summary>
    public static IEnumerator<Wait> FireEventCR(EnviroEventType theEvent) => RoadEvents.FireEventCR(theEvent);
    public static void StopAllEventCoroutines() => RoadEvents.StopAllEventCoroutines();
    public static void CreateGoldFX(Vector3 pos, int count, int currency = 0) =>
        CoinEffect.CreateGoldFX(pos, count, currency);

    // The results of a run
    public static void ProcessGameOver(bool finishedMode = false, int finishStatus = 0) =>
        RunResults.ProcessGameOver(finishedMode, finishStatus);
    public static void CheckNewBestStat(E.StatsOverall stat, float val) => RunResults.CheckNewBestStat(stat, val);
    public static void SetBestScore() => RunResults.SetBestScore();
    public static void ReportGameOverMetrics() => RunResults.ReportGameOverMetrics();
    public static void RateUsCallback() => RatingPrompt.RateUsCallback();
    /// <summary>
    /// Reports the fixed value 1 and measures no time itself, so the metric depends on how often
    /// this is called.
    /// </summary>
    public static void MiniGameTimer() => ServerManager.ReportMetricV2("MiniGameDuration", 1);

    // The hero
    public static Sprite[] GetPlayerSprites(PlayerDef player) => HeroSprites.GetPlayerSprites(player);
    public static Sprite? GetPlayerAnimSprite(string spriteName) => HeroSprites.GetPlayerAnimSprite(spriteName);
    public static Sprite[] GetPlayerAnimSprites(string anim) => HeroSprites.GetPlayerAnimSprites(anim);
    /// <summary>
    /// The delay comes before the value. Both are floats, so swapped arguments would compile
    /// without a warning.
    /// </summary>
    public static void AlterAttribForTime(E.Attribs attrib, float delay, float value) =>
        AttributeBoosts.AlterAttribForTime(attrib, delay, value);

    // Loot, key items and the daily dungeon
    public static void LoadUpLootTables() => LootDrops.LoadUpLootTables();
    public static void HandleLootDrop(BattleObjectDef enemyDef, Transform enemy) =>
        LootDrops.HandleLootDrop(enemyDef, enemy);
    public static void ProcessLootDrops(Transform? enemy) => LootDrops.ProcessLootDrops(enemy);
    public static void CheckKeyItems() => KeyItemRewards.CheckKeyItems();
    public static void InitBirthdayPackage() => KeyItemRewards.InitBirthdayPackage();
    public static void AllocateDungeonFromSettings() => DailyDungeonLoader.AllocateDungeonFromSettings();
    public static void AllocateDungeonDirect(int dungeonId, int itemId, float targetDistance) =>
        DailyDungeonLoader.AllocateDungeonDirect(dungeonId, itemId, targetDistance);

    // Celebration effects
    public static void RandFireWork() => CelebrationEffects.RandFireWork();
    public static void ShootFireWork(Vector3 pos, Color color) => CelebrationEffects.ShootFireWork(pos, color);
    public static void FireWorkShow() => CelebrationEffects.FireWorkShow();
    public static void FireConfetti(int amount, float gravity, float spreadOnY, float Weight) =>
        CelebrationEffects.FireConfetti(amount, gravity, spreadOnY, Weight);
    public static void FireBalloons(int amount, float gravity, float spreadOnY, float Weight) =>
        CelebrationEffects.FireBalloons(amount, gravity, spreadOnY, Weight);
    /// <summary>
    /// Six of the seven parameters are floats, and gravity comes fifth here but second in
    /// FireConfetti and FireBalloons. Named arguments keep a call from mixing them up.
    /// </summary>
    public static void DropSnow(int spawnAmount, float scaleMin, float scaleMax, float spawnRate,
        float gravity, float spreadOnY, float Weight) =>
        CelebrationEffects.DropSnow(spawnAmount, scaleMin, scaleMax, spawnRate, gravity, spreadOnY, Weight);

    // User interface
    public static bool CanBackOutPanel(SceneObject panel) => BackKey.CanBackOutPanel(panel);
    public static bool CanBackOutPopup(SceneObject popup) => BackKey.CanBackOutPopup(popup);
    public static bool CanBackOutOtherUIThing(SceneObject confirmation) => BackKey.CanBackOutOtherUIThing(confirmation);
    /// <summary>
    /// The unit texts can be replaced one at a time with named arguments: hour: "H" leaves the
    /// others at their defaults. The two flags at the end are also easier to read by name.
    /// </summary>
    public static string TimeLeftString(TimeSpan timeleft, string week = "w", string day = "d", string hour = "h",
        string minutes = "m", bool nothingAtZero = true, bool onlyShowFirstTwo = false) =>
        TimeLeft.TimeLeftString(timeleft, week, day, hour, minutes, nothingAtZero, onlyShowFirstTwo);
    public static void CheckTip(int id) => Tips.CheckTip(id);
    /// <summary>
    /// The dictionary comes back through the out parameter, so callers declare it in the call.
    /// </summary>
    public static void DicAll(SceneObject obj, out Dictionary<string, Component> components) =>
        InstaFinderUtils.DicAll(obj, out components);
    public static string GetFinalVariableName(Component cmp) => InstaFinderUtils.GetFinalVariableName(cmp);
    public static string GetShortPostFix(string finaName) => InstaFinderUtils.GetShortPostFix(finaName);
    public static void ClickEffect() => UiEffects.ClickEffect();
    public static void ShowBuffActivation(TimedBuffTypes type) => UiEffects.ShowBuffActivation(type);
    /// <summary>
    /// The target is relative to the scale at the moment of the call. At scale 1 an amount of 1.2
    /// gives 1.2, but a second call while the transform is still at 1.2 gives 1.44.
    /// </summary>
    public static void BulgeMe(Transform transform, float amount, float time, Curve? Out = null, Curve? In = null) =>
        StartCR(ZelkUtils.Bulge(transform, transform.LocalScale * amount, time, Out, In));
    public static void SetMaterialColor(SpriteRenderer material, string name, Color color) =>
        Outlines.SetMaterialColor(material, name, color);
    public static void PingPongMaterialVal(SpriteRenderer material, string name, float start, float end, float time,
        bool useGamePause = true, float holdMiddleTime = 0) =>
        Outlines.PingPongMaterialVal(material, name, start, end, time, useGamePause, holdMiddleTime);
    /// <summary>
    /// Unlike PingPongMaterialVal, this has no time to hold the middle value. In both, useGamePause
    /// is true unless the caller turns it off.
    /// </summary>
    public static void PingPongMaterialColor(SpriteRenderer material, string name, Color start,
        Color end, float time, bool useGamePause = true) =>
        Outlines.PingPongMaterialColor(material, name, start, end, time, useGamePause);

    // Server and device
    public static void HandleServerSettings(GameServerSettings? Settings, bool Success, DownloadFailureReason Reason) =>
        ServerSettingsHandler.HandleServerSettings(Settings, Success, Reason);
    public static void HandleAuthentication(bool success) => SignIn.HandleAuthentication(success);
    public static void ShowInterstitialAd() => Interstitials.ShowInterstitialAd();
    /// <summary>
    /// This method and the two below are instance methods, unlike the other members here, so a
    /// caller needs a Game object and can't use the class name.
    /// </summary>
    public void UpdateCallback() => Device.OpenLink(GameDetails.GetAppStoreLink(0));
    public void ZelkPluginMessage(string message) => ZelkPlugin.HandleJavaMessage(message);
    public void onZelkPlugEvent(string ZelkPlugEvent) { }
}
