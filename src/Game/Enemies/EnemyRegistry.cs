namespace Tormalyn;

/// <summary>
/// The enemies of the run: those who live, by their kind and in the order in which they came, and those who wait to
/// come again.
/// </summary>
static class EnemyRegistry
{
    public static Transform? EnemiesParent;
    public static readonly Dictionary<int, Queue<BattleObject>> InactiveEnemies = [];
    public static readonly Dictionary<SceneObject, BattleObject> ActiveEnemyMap = [];
    public static readonly List<BattleObject> RandomEnemyFilter = [], TempEnemyList = [];

    /// <summary>A new kind may come while everybody takes his turn, so they are walked by their numbers.</summary>
    public static readonly OrderedDictionary<int, List<BattleObject>> ActiveEnemies = [];

    public static void Reset()
    {
        NewEnemyParent();
        ActiveEnemyMap.Clear();
        ActiveEnemies.Clear();
        InactiveEnemies.Clear();
        RandomEnemyFilter.Clear();
        TempEnemyList.Clear();
    }

    public static void Tick(bool isPlayerDead)
    {
        for (int kind = 0; kind < ActiveEnemies.Count; kind++)
        {
            var active = ActiveEnemies.GetAt(kind).Value;
            for (int i = 0; i < active.Count; i++)
                if (active[i].Exists()) active[i].Tick(isPlayerDead);
        }
    }

    public static void NewEnemyParent()
    {
        if (EnemiesParent.Exists()) Game.ZelkDestroy(EnemiesParent.Object);
        EnemiesParent = new SceneObject("Enemies").Transform;
    }

    public static BattleObject? InstantiateEnemy(BattleObjectDef Def)
    {
        var enemy = Def.GetPrefab() is { } template ? GameResources.InstantiateRaw(template) : null;
        enemy?.Transform.SetParent(EnemiesParent);
        return enemy;
    }

    /// <summary>The one way in which enemies come. None when nobody knows what it looks like.</summary>
    public static BattleObject? GetOrInstantiateEnemy(BattleObjectDef Def, Vector3 Position, int Level)
    {
        if ((TakeWaitingEnemy(Def) ?? InstantiateEnemy(Def)) is not { } enemy)
        {
            Game.LogError($"There is no template for {Def.GetName()}.");
            return null;
        }
        int key = Def.GetID();
        if (!ActiveEnemies.TryGetValue(key, out var active)) ActiveEnemies[key] = active = [];
        active.Add(enemy);
        ActiveEnemyMap[enemy.Object] = enemy;
        enemy.Init(Def, Level);
        enemy.Transform.Position = Position;
        return enemy;
    }

    static BattleObject? TakeWaitingEnemy(BattleObjectDef Def)
    {
        if (!InactiveEnemies.TryGetValue(Def.GetID(), out var waiting)) InactiveEnemies[Def.GetID()] = waiting = [];
        if (!waiting.TryDequeue(out var enemy)) return null;
        if (enemy.Exists())
        {
            enemy.Object.SetActive(true);
            return enemy;
        }
        Game.LogError($"Pooled enemy has been destroyed somehow. This should not have happened. Name: {Def.GetName()}");
        return null;
    }

    /// <summary>Switches it off and lets it wait. Who was given back already stays where he is.</summary>
    public static void PoolEnemy(BattleObject Enemy)
    {
        Enemy.Object.SetActive(false);
        if (!ActiveEnemyMap.ContainsKey(Enemy.Object)) return;
        int key = Enemy.definition.GetID();
        if (!ActiveEnemies.TryGetValue(key, out var active)) Game.LogError($"Couldn't get an active list for enemy id: {key}");
        else
        {
            if (active.Count == 0) Game.LogError($"Active list should have had at least one enemy in it. Id: {key}");
            RemoveFromActiveList(active, Enemy, Enemy.definition);
            if (InactiveEnemies.TryGetValue(key, out var waiting)) waiting.Enqueue(Enemy);
            else Game.LogError($"We should have had an inactive list for enemy id: {key}");
        }
    }

    public static void RemoveFromActiveList(List<BattleObject> ActiveList, BattleObject Enemy, BattleObjectDef Def)
    {
        ActiveList.Remove(Enemy);
        ActiveEnemyMap.Remove(Enemy.Object);
    }

    public static BattleObject? GetRandomBattleObject(bool excludeStatic, SceneObject? excludeGO,
        bool excludeBosses, bool excludeInvincible)
    {
        RandomEnemyFilter.Clear();
        foreach (var (_, kind) in ActiveEnemies)
            foreach (var thing in kind)
                if (thing is { isAlive: true, IsPickup: false } && thing.Exists()
                    && !(excludeStatic && thing.IsStationary) && thing.Object != excludeGO
                    && !(excludeBosses && thing.IsBoss) && !(excludeInvincible && thing.invincTimer > 0))
                    RandomEnemyFilter.Add(thing);
        if (RandomEnemyFilter.Count == 0) return null;
        var picked = RandomEnemyFilter[Rng.Range(0, RandomEnemyFilter.Count)];
        if (!picked.Object.IsActive)
        {
            Game.LogError("Shouldn't get an inactive enemy from the active list");
            picked.Object.SetActive(true);
        }
        return picked;
    }

    public static SceneObject? GetRandomEnemyGO(bool excludeStatic, SceneObject? excludeGO, bool excludeBosses) =>
        GetRandomBattleObject(excludeStatic, excludeGO, excludeBosses, excludeInvincible: false)?.Object;

    public static Enemy? GetRandomEnemy(bool excludeStatic, SceneObject? excludeGO, bool excludeBosses, bool excludeInvincible) =>
        GetRandomBattleObject(excludeStatic, excludeGO, excludeBosses, excludeInvincible)?.enemy;

    /// <summary>Whom a weapon has touched.</summary>
    public static Enemy? GetMappedEnemy(SceneObject EnemyObject) => ActiveEnemyMap.GetValueOrDefault(EnemyObject)?.enemy;

    public static IEnumerable<Enemy> IterateEnemies()
    {
        for (int kind = 0; kind < ActiveEnemies.Count; kind++)
        {
            var active = ActiveEnemies.GetAt(kind).Value;
            for (int i = 0; i < active.Count; i++)
                if (active[i].enemy is { } enemy) yield return enemy;
        }
    }

    public static List<BattleObject> GetAllActiveEnemies(bool includeStatic, bool includeBosses)
    {
        List<BattleObject> found = [];
        Collect(found, includeStatic, includeBosses);
        return found;
    }

    static void Collect(List<BattleObject> found, bool includeStatic, bool includeBosses)
    {
        foreach (var (_, kind) in ActiveEnemies)
            foreach (var thing in kind)
                if ((includeBosses || !thing.IsBoss) && (includeStatic || !thing.IsStationary)) found.Add(thing);
    }

    public static void ForeachActiveEnemy(Action<BattleObject> Function)
    {
        foreach (var thing in GetAllActiveEnemies(includeStatic: true, includeBosses: true))
            if (thing.Exists()) Function(thing);
    }

    /// <summary>Without reward nobody counts them, and they leave nothing.</summary>
    public static void KillAllEnemies(bool reward, bool includeStatic, bool includeBosses)
    {
        TempEnemyList.Clear();
        Collect(TempEnemyList, includeStatic, includeBosses);
        foreach (var thing in TempEnemyList.ToArray())
            if (thing.Exists()) thing.DeathEffect(-1, !reward);
        TempEnemyList.Clear();
    }

    public static void StatusEffectToAllEnemies(int status) => ForeachActiveEnemy(thing =>
    {
        if (thing.enemy is { } enemy) Game.StatusEffectM.AddCreatureEffect(enemy, status);
    });

    public static void DmgAllEnemies(float damage, DamageType type)
    {
        int stamp = (int)(Time.Now * 100);
        ForeachActiveEnemy(thing => thing.enemy?.TakeDamage(damage, (DamageType)type, stamp));
    }
}
