namespace Tormalyn;

/// <summary>Spawns enemies and objects during a run.</summary>
public partial class LevelManager
{
    /// <summary>Z position of enemies.</summary>
    const float enemyZ = 0.1f;

    /// <summary>Maximum distance between <see cref="spawnPos"/> and a random position near it, on each axis.</summary>
    const float maxRandomOffset = 0.2f;

    /// <summary>
    /// Spawns a random number of enemies of the current wave. If the number is 0, the hero has to run the wave's normal
    /// distance between two spawns before the next enemies can appear.
    /// </summary>
    public void Spawn()
    {
        if (!shouldSpawn || curWaveDef is not { } wave) return;

        int extraCount = 0;
        if (completionLoops >= 1) extraCount = (int)MathF.Round(gameMode!.loopSpawnMultiplier * completionLoops);
        int count = Rng.Range(wave.spawnCounts[0] + extraCount, wave.spawnCounts[1] + extraCount);
        for (int i = 0; i < count; i++)
        {
            int boundsIndex = Rng.Range(0, wave.spawnBounds.Length);
            int index = ZelkUtils.GetWeightedChoiceIndex(wave.spawnIDS, wave.spawnChances);
            if (GetEnemyDef(wave.spawnIDS[index]) is not { } def || def.IsBoss()) return;

            int level = SetModifiedLevel(wave.GetRandomLevelAtIndex(index));
            var enemy = Game.GetOrInstantiateEnemy(def, spawnPos, level);
            if (!enemy.Exists()) continue;
            if (!def.IsCenterSpawn()) enemy.Transform.Position = GetRandomPosition(spawnBounds[boundsIndex]);
            else if (def.IsStationary()) enemy.Transform.Position = spawnPos with { Z = enemyZ };
        }
        spawnTimer = 0;
    }

    static Vector3 GetRandomPosition(Bounds bounds)
    {
        float x = bounds.Center.X + Rng.Range(-bounds.Extents.X, bounds.Extents.X);
        float y = bounds.Center.Y + Rng.Range(-bounds.Extents.Y, bounds.Extents.Y);
        return new Vector3(x, y, enemyZ);
    }

    /// <summary>
    /// Spawns a random static object, such as a bush or a chest, at a position, or at the default position if
    /// <paramref name="pos"/> is zero. Returns null if the wave has already spawned its maximum.
    /// </summary>
    public SceneObject? SpawnStatic(int[] ids, int[] chances, Vector3 pos)
    {
        if (!shouldSpawn || curWaveDef is not { } wave) return null;
        float maxCount = wave.staticSpawnDetails[2];
        if (maxCount != -1 && staticWaveCount >= maxCount) return null;

        int id = ids[ZelkUtils.GetWeightedChoiceIndex(ids, chances)];
        if (GetEnemyDef(id) is not { } def) return null;
        var spawnedObject = Game.GetOrInstantiateEnemy(def, IsZero(pos) ? spawnPos : pos, 1);
        staticTimer = 0;
        staticWaveCount++;
        ChooseNextStaticDistance();
        return spawnedObject?.Object;
    }

    /// <summary>
    /// Spawns a certain enemy or object at a position, or at the default position if <paramref name="spawnPos"/> is
    /// zero. Returns null if the id is invalid.
    /// </summary>
    /// <param name="delay">Seconds for which an enemy is invincible.</param>
    public BattleObject? SpawnSpecific(int id, int level, Vector3 spawnPos, float delay)
    {
        if (GetEnemyDef(id) is not { } def) return null;
        if (IsZero(spawnPos)) spawnPos = GetRandomSpawnPosition();
        var spawnedObject = Game.GetOrInstantiateEnemy(def, spawnPos, SetModifiedLevel(level));
        if (spawnedObject?.enemy is { } enemy) enemy.invincTimer = delay;
        if (def.GetSpawnType() != E.SpawnTypes.Item) return spawnedObject;

        Game.AddEffectPrefabToDic("fxAppear");
        Game.GetEffect("fxAppear", new Vector3(spawnPos.X, spawnPos.Y + 0.15f, enemyZ), Quaternion.Identity);
        return spawnedObject;
    }

    public BattleObject? SpawnFromArena(int id, int level, bool center)
    {
        if (GetEnemyDef(id) is not { } def) return null;
        var position = center
            ? GetRandomSpawnPosition()
            : new Vector3(Rng.Range(Game.minX, Game.maxX), spawnPos.Y, enemyZ);
        return Game.GetOrInstantiateEnemy(def, position, level);
    }

    /// <summary>Returns a random position close to <see cref="spawnPos"/>.</summary>
    Vector3 GetRandomSpawnPosition()
    {
        float x = spawnPos.X + Rng.Range(-maxRandomOffset, maxRandomOffset);
        float y = spawnPos.Y + Rng.Range(-maxRandomOffset, maxRandomOffset);
        return new Vector3(x, y, enemyZ);
    }

    static BattleObjectDef? GetEnemyDef(int id)
    {
        var definitions = Game.Data.battleObjects.battleObjectData;
        return id >= 0 && id < definitions.Length ? definitions[id] : null;
    }

    static bool IsZero(Vector3 position) => position.LengthSquared() < 1e-10f;

    /// <summary>
    /// Returns the level for a new enemy. During a wave, this is the hero's level within the limits of the wave, and
    /// <paramref name="level"/> is ignored.
    /// </summary>
    public int SetModifiedLevel(int level)
    {
        if (curWaveDef is not { } wave) return level;
        int heroLevel = Math.Max(wave.spawnMinLevel[0], Game.CurPlayer.level);
        return Math.Min(wave.spawnMaxLevel[0], heroLevel) + wave.enemyLevelOffset;
    }

    /// <summary>Spawns a flag at the hero's best distance.</summary>
    public void CreateBestFlag()
    {
        if (createdFlag || gameMode?.gameType is not (E.GameModes.Endless or E.GameModes.Hero)) return;
        createdFlag = true;
        if (!bestDistance.Exists())
        {
            if (GameResources.GetPrefab("Prefabs/prefabBestDistance") is not { } template) return;
            bestDistance = World.Clone(template);
        }
        bestDistance.SetActive(true);
        bestDistance.Transform.Position = new Vector3(0, 15, 0);
        bestDistance.Transform.Rotation = Quaternion.Identity;
    }

    public void DEBUGDamageAll(int amount)
    {
        if (Dbg.IsDebug) Game.DmgAllEnemies(amount, DamageType.TrueDamage);
    }
}
