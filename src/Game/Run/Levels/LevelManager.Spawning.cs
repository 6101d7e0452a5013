namespace Tormalyn;

/// <summary>Everybody who comes in a run comes through here.</summary>
public partial class LevelManager
{
    const float depth = 0.1f, jitter = 0.2f;

    /// <summary>Some of the wave. When chance says nobody, the next meter asks again.</summary>
    public void Spawn()
    {
        if (!shouldSpawn || curWaveDef is not { } wave) return;
        int extra = completionLoops >= 1 ? (int)MathF.Round(gameMode!.loopSpawnMultiplier * completionLoops) : 0;
        int count = Rng.Range(wave.spawnCounts[0] + extra, wave.spawnCounts[1] + extra);
        for (int i = 0; i < count; i++)
        {
            int area = Rng.Range(0, wave.spawnBounds.Length);
            int index = ZelkUtils.GetWeightedChoiceIndex(wave.spawnIDS, wave.spawnChances);
            if (RowOf(wave.spawnIDS[index]) is not { } def || def.IsBoss()) return;
            var enemy = Game.GetOrInstantiateEnemy(def, spawnPos, SetModifiedLevel(wave.GetRandomLevelAtIndex(index)));
            if (!enemy.Exists()) continue;
            if (!def.IsCenterSpawn())
            {
                var (center, reach) = spawnBounds[area];
                enemy.Transform.Position = new Vector3(center.X + Rng.Range(-reach.X, reach.X),
                    center.Y + Rng.Range(-reach.Y, reach.Y), depth);
            }
            else if (def.IsStationary()) enemy.Transform.Position = spawnPos with { Z = depth };
        }
        spawnTimer = 0;
    }

    /// <summary>One thing that stands on the road, if the wave has any left.</summary>
    public SceneObject? SpawnStatic(int[] ids, int[] chances, Vector3 pos)
    {
        if (!shouldSpawn || curWaveDef is not { } wave) return null;
        float limit = wave.staticSpawnDetails[2];
        if (limit != -1 && staticWaveCount >= limit) return null;
        if (RowOf(ids[ZelkUtils.GetWeightedChoiceIndex(ids, chances)]) is not { } def) return null;
        var thing = Game.GetOrInstantiateEnemy(def, IsNowhere(pos) ? spawnPos : pos, 1);
        staticTimer = 0;
        staticWaveCount++;
        RollNextStatic();
        return thing?.Object;
    }

    /// <summary>Whoever is asked for. None for an id that is in no table.</summary>
    public BattleObject? SpawnSpecific(int id, int level, Vector3 spawnPos, float delay)
    {
        if (RowOf(id) is not { } def) return null;
        if (IsNowhere(spawnPos)) spawnPos = NearSpawnPoint();
        var thing = Game.GetOrInstantiateEnemy(def, spawnPos, SetModifiedLevel(level));
        if (thing?.enemy is { } enemy) enemy.invincTimer = delay;
        if (def.GetSpawnType() != E.SpawnTypes.Item) return thing;
        Game.AddEffectPrefabToDic("fxAppear");
        Game.GetEffect("fxAppear", new Vector3(spawnPos.X, spawnPos.Y + 0.15f, depth), Quaternion.Identity);
        return thing;
    }

    public BattleObject? SpawnFromArena(int id, int level, bool center)
    {
        if (RowOf(id) is not { } def) return null;
        return Game.GetOrInstantiateEnemy(def,
            center ? NearSpawnPoint() : new Vector3(Rng.Range(Game.minX, Game.maxX), spawnPos.Y, depth), level);
    }

    Vector3 NearSpawnPoint()
    {
        float x = Rng.Range(-jitter, jitter);
        return new Vector3(spawnPos.X + x, spawnPos.Y + Rng.Range(-jitter, jitter), depth);
    }

    static BattleObjectDef? RowOf(int id)
    {
        var rows = Game.Data.battleObjects.battleObjectData;
        return id >= 0 && id < rows.Length ? rows[id] : null;
    }

    static bool IsNowhere(Vector3 place) => place.LengthSquared() < 1e-10f;

    /// <summary>
    /// The hero's own level, as far as the wave goes along with it. The level asked for counts only outside of waves.
    /// </summary>
    public int SetModifiedLevel(int level) => curWaveDef is { } wave
        ? Math.Min(wave.spawnMaxLevel[0], Math.Max(wave.spawnMinLevel[0], Game.CurPlayer.level)) + wave.enemyLevelOffset
        : level;

    /// <summary>The flag where the hero's best run ended.</summary>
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
        (bestDistance.Transform.Position, bestDistance.Transform.Rotation) = (new Vector3(0, 15, 0), Quaternion.Identity);
    }

    public void DEBUGDamageAll(int amount)
    {
        if (Dbg.IsDebug) Game.DmgAllEnemies(amount, DamageType.TrueDamage);
    }
}
