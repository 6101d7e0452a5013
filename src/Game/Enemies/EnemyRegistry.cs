namespace Tormalyn;

/// <summary>
/// All <see cref="BattleObject"/>s of the current run: the active ones on the road, and the inactive ones that can be
/// used again.
/// </summary>
static class EnemyRegistry
{
    public static Transform? EnemiesParent;

    /// <summary>The pools of inactive objects, by the id of their definition.</summary>
    public static readonly Dictionary<int, Queue<BattleObject>> InactiveEnemies = [];
    public static readonly Dictionary<SceneObject, BattleObject> ActiveEnemyMap = [];
    public static readonly List<BattleObject> RandomEnemyFilter = [], TempEnemyList = [];

    /// <summary>
    /// The active objects, by the id of their definition. An update can spawn a new kind of enemy, which would end a
    /// <c>foreach</c> loop with an exception, so updates go through this dictionary by index.
    /// </summary>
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
            var enemies = ActiveEnemies.GetAt(kind).Value;
            for (int i = 0; i < enemies.Count; i++)
            {
                if (enemies[i].Exists()) enemies[i].Tick(isPlayerDead);
            }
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

    /// <summary>
    /// Spawns an object, from the pool if possible. Returns null and logs an error if its template doesn't exist.
    /// </summary>
    public static BattleObject? GetOrInstantiateEnemy(BattleObjectDef Def, Vector3 Position, int Level)
    {
        var enemy = TakeFromPool(Def) ?? InstantiateEnemy(Def);
        if (enemy is null)
        {
            Game.LogError($"There is no template for {Def.GetName()}.");
            return null;
        }

        int id = Def.GetID();
        if (!ActiveEnemies.TryGetValue(id, out var activeEnemies))
        {
            activeEnemies = [];
            ActiveEnemies[id] = activeEnemies;
        }

        activeEnemies.Add(enemy);
        ActiveEnemyMap[enemy.Object] = enemy;
        enemy.Init(Def, Level);
        enemy.Transform.Position = Position;
        return enemy;
    }

    /// <summary>
    /// Deactivates an object and returns it to its pool. Does nothing more if the object is in its pool already.
    /// </summary>
    public static void PoolEnemy(BattleObject Enemy)
    {
        Enemy.Object.SetActive(false);
        if (!ActiveEnemyMap.ContainsKey(Enemy.Object)) return;

        int id = Enemy.definition.GetID();
        if (!ActiveEnemies.TryGetValue(id, out var activeEnemies))
        {
            Game.LogError($"Couldn't get an active list for enemy id: {id}");
            return;
        }

        if (activeEnemies.Count == 0) Game.LogError($"Active list should have had at least one enemy in it. Id: {id}");
        RemoveFromActiveList(activeEnemies, Enemy, Enemy.definition);
        if (InactiveEnemies.TryGetValue(id, out var pool)) pool.Enqueue(Enemy);
        else Game.LogError($"We should have had an inactive list for enemy id: {id}");
    }

    /// <param name="Def">Has no effect.</param>
    public static void RemoveFromActiveList(List<BattleObject> ActiveList, BattleObject Enemy, BattleObjectDef Def)
    {
        ActiveList.Remove(Enemy);
        ActiveEnemyMap.Remove(Enemy.Object);
    }

    /// <summary>Returns a random living enemy or obstacle, or null if there is none. Never returns a pickup.</summary>
    public static BattleObject? GetRandomBattleObject(
        bool excludeStatic, SceneObject? excludeGO, bool excludeBosses, bool excludeInvincible)
    {
        RandomEnemyFilter.Clear();
        foreach (var (_, enemies) in ActiveEnemies)
        {
            foreach (var enemy in enemies)
            {
                bool isTarget = enemy is { isAlive: true, IsPickup: false } && enemy.Exists();
                if (!isTarget || enemy.Object == excludeGO) continue;
                if (excludeStatic && enemy.IsStationary) continue;
                if (excludeBosses && enemy.IsBoss) continue;
                if (excludeInvincible && enemy.invincTimer > 0) continue;

                RandomEnemyFilter.Add(enemy);
            }
        }

        if (RandomEnemyFilter.Count == 0) return null;

        var randomEnemy = RandomEnemyFilter[Rng.Range(0, RandomEnemyFilter.Count)];
        if (!randomEnemy.Object.IsActive)
        {
            Game.LogError("Shouldn't get an inactive enemy from the active list");
            randomEnemy.Object.SetActive(true);
        }

        return randomEnemy;
    }

    public static SceneObject? GetRandomEnemyGO(bool excludeStatic, SceneObject? excludeGO, bool excludeBosses) =>
        GetRandomBattleObject(excludeStatic, excludeGO, excludeBosses, excludeInvincible: false)?.Object;

    public static Enemy? GetRandomEnemy(
        bool excludeStatic, SceneObject? excludeGO, bool excludeBosses, bool excludeInvincible) =>
        GetRandomBattleObject(excludeStatic, excludeGO, excludeBosses, excludeInvincible)?.enemy;

    /// <summary>
    /// Returns the enemy that an object in the scene belongs to, or null if the object isn't an active enemy.
    /// </summary>
    public static Enemy? GetMappedEnemy(SceneObject EnemyObject) =>
        ActiveEnemyMap.GetValueOrDefault(EnemyObject)?.enemy;

    public static IEnumerable<Enemy> IterateEnemies()
    {
        for (int kind = 0; kind < ActiveEnemies.Count; kind++)
        {
            var enemies = ActiveEnemies.GetAt(kind).Value;
            for (int i = 0; i < enemies.Count; i++)
            {
                if (enemies[i].enemy is { } enemy) yield return enemy;
            }
        }
    }

    public static List<BattleObject> GetAllActiveEnemies(bool includeStatic, bool includeBosses)
    {
        List<BattleObject> enemies = [];
        AddActiveEnemies(enemies, includeStatic, includeBosses);
        return enemies;
    }

    public static void ForeachActiveEnemy(Action<BattleObject> Function)
    {
        foreach (var enemy in GetAllActiveEnemies(includeStatic: true, includeBosses: true))
        {
            if (enemy.Exists()) Function(enemy);
        }
    }

    /// <summary>Kills all enemies and pickups.</summary>
    /// <param name="reward">If false, the hero gets nothing for them and the kills don't count.</param>
    public static void KillAllEnemies(bool reward, bool includeStatic, bool includeBosses)
    {
        TempEnemyList.Clear();
        AddActiveEnemies(TempEnemyList, includeStatic, includeBosses);
        foreach (var enemy in TempEnemyList.ToArray())
        {
            if (enemy.Exists()) enemy.DeathEffect(attackType: -1, wasDeathBox: !reward);
        }

        TempEnemyList.Clear();
    }

    public static void StatusEffectToAllEnemies(int status) => ForeachActiveEnemy(battleObject =>
    {
        if (battleObject.enemy is { } enemy) Game.StatusEffectM.AddCreatureEffect(enemy, status);
    });

    public static void DmgAllEnemies(float damage, DamageType type)
    {
        int attackSeed = (int)(Time.Now * 100);
        ForeachActiveEnemy(battleObject => battleObject.enemy?.TakeDamage(damage, type, attackSeed));
    }

    static BattleObject? TakeFromPool(BattleObjectDef Def)
    {
        if (!InactiveEnemies.TryGetValue(Def.GetID(), out var pool))
        {
            pool = [];
            InactiveEnemies[Def.GetID()] = pool;
        }

        if (!pool.TryDequeue(out var enemy)) return null;

        if (enemy.Exists())
        {
            enemy.Object.SetActive(true);
            return enemy;
        }

        Game.LogError($"Pooled enemy has been destroyed somehow. This should not have happened. Name: {Def.GetName()}");
        return null;
    }

    static void AddActiveEnemies(List<BattleObject> list, bool includeStatic, bool includeBosses)
    {
        foreach (var (_, enemies) in ActiveEnemies)
        {
            foreach (var enemy in enemies)
            {
                bool isIncluded = (includeBosses || !enemy.IsBoss) && (includeStatic || !enemy.IsStationary);
                if (isIncluded) list.Add(enemy);
            }
        }
    }
}
