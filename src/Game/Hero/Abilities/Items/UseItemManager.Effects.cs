namespace Tormalyn;

/// <summary>The immediate effects of items.</summary>
public sealed partial class UseItemManager
{
    /// <summary>Restores the hero's health, his mana or both, or cures all his ailments.</summary>
    public static void UseItemRestore(E.UseItemRestoreType restoreType, UseItemDef useItemDef)
    {
        float value = GetValue(useItemDef);
        if (restoreType is E.UseItemRestoreType.stamina or E.UseItemRestoreType.both)
        {
            Hero.ModifyStamina(value + MathF.Round(value * Game.GetAttrib(E.Attribs.HPPotionBonus)));
        }

        if (restoreType is E.UseItemRestoreType.magic or E.UseItemRestoreType.both)
        {
            Hero.ModifyMagic(value + MathF.Round(value * Game.GetAttrib(E.Attribs.ManaPotionBonus)));
        }

        if (restoreType == E.UseItemRestoreType.statusAilment) Game.StatusEffectM.RemovePlayerNegativeEffect(id: -1);
    }

    public static void AddPlayerEffect(int num) => Game.StatusEffectM.AddPlayerEffect(num, checkResist: true);

    /// <summary>
    /// Increases two attributes for a limited time. The duration and the two amounts come from the item's values.
    /// </summary>
    public static void CustomEffect(
        UseItemDef def, E.Attribs attrib0, E.Attribs attrib1, bool isPercent0, bool isPercent1, string name)
    {
        float seconds = def.values![0];
        float amount0 = def.values[1];
        float amount1 = def.values[2];
        ShowEffectAtHero("fxBeamsGold");
        Game.StatusEffectM.AddBuff(attrib0, seconds, amount0, name, isPercent0);
        Game.StatusEffectM.AddBuff(attrib1, seconds, amount1, name, isPercent1);
        PlaySound(E.SoundList.PlayerSpellAura);
    }

    /// <summary>Restores health or mana, whichever the hero has less of in relation to its maximum.</summary>
    static void RestoreLowerValue(UseItemDef item)
    {
        float manaFraction = Hero.magic / Game.GetAttrib(E.Attribs.MaxMana);
        if (Hero.GetStaminaPercent() <= manaFraction) Hero.ModifyStamina(GetValue(item));
        else Hero.ModifyMagic(GetValue(item));
    }

    static void HideInSmoke(UseItemDef item)
    {
        ShowEffectAtHero("fxDustCircle");
        AddPlayerEffect(PlayerEffectId.DodgeBuff);
    }

    /// <summary>Makes the hero run and attack faster for a few seconds.</summary>
    static void BoostSpeed(UseItemDef item)
    {
        const float duration = 10;
        AddBuff(E.Attribs.MoveSpeedAccel, 10);
        AddBuff(E.Attribs.MoveSpeedMax, 2);
        AddBuff(E.Attribs.AtkRate, -0.15f);
        AddBuff(E.Attribs.AtkSpeed, -0.15f);
        AddBuff(E.Attribs.DerIvavirDamage, 15);

        void AddBuff(E.Attribs attrib, float value) => Game.StatusEffectM.AddBuff(attrib, duration, value, item.name);
    }

    static void LaunchBomb(string bombName, float damage, float size, string explosionName)
    {
        var position = Game.PlayerPos + new Vector3(0, 0.25f, 0.25f);
        var bomb = Game.GetGeneric<ObjectLauncher>(bombName, position, Quaternion.Identity);
        bomb?.SetValues(damage, speed: 3, force: Rng.Range(0.75f, 1.25f), size, explosionName);
    }

    /// <summary>
    /// Throws a shuriken, which disappears after a number of hits. That number is the item's duration value.
    /// </summary>
    static void ThrowShuriken(UseItemDef item)
    {
        var shuriken = Game.GetProjectile("NinjaStar", Game.PlayerPos + Vector3.UnitZ, Quaternion.Identity);
        float damage = GetValue(item) * (1 + Game.GetAttrib(E.Attribs.ThrowingDamage));
        int maxHits = (int)item.props[(int)E.ItemProps.duration];
        shuriken?.SetValues(speed: 8, damage, DamageType.Physical, destroyAfterHit: maxHits);
    }

    /// <summary>Shoots three skulls, which damage enemies in every frame in which they touch them.</summary>
    static void ShootSkulls(UseItemDef item)
    {
        for (int angle = -15; angle <= 15; angle += 15)
        {
            var skull = Game.GetProjectile("Death", Game.PlayerPos - Vector3.UnitY, Rotations.AroundZ(angle));
            skull?.SetValues(speed: 3, GetValue(item), DamageType.Physical, persistDamage: true);
        }
    }

    static void SlowAllEnemies()
    {
        foreach (var enemy in Game.IterateEnemies())
        {
            Game.StatusEffectM.AddCreatureEffect(enemy, (int)E.StatusEffects.Slow);
        }
    }

    /// <summary>Spawns the rare enemy of the current area, or a dragon if the area has none.</summary>
    static void SpawnRareEnemy()
    {
        ReadOnlySpan<int> rareEnemies =
        [
            (int)E.RareEnemies.GoldenPigeon, (int)E.RareEnemies.WereRabbit, (int)E.RareEnemies.WhiteSasquatch,
            (int)E.RareEnemies.MutantFrog, (int)E.RareEnemies.FlyingBooks, (int)E.RareEnemies.DemonCherub,
        ];
        int area = Game.LevelM.curLevelDef?.enviroPrefabIndex ?? -1;
        bool hasRareEnemy = area >= 0 && area < rareEnemies.Length;
        int enemyId = hasRareEnemy ? rareEnemies[area] : (int)E.Enemies.Dragon;
        Game.LevelM.SpawnSpecific(enemyId, level: 1, Vector3.Zero, delay: 0);
    }

    static bool IsCurrentWeather(EnviroEffectType weather) =>
        Game.EnviroM.GetCurrentEnviroEffect()?.type == weather;

    static void ReduceWeatherEffect(EnviroEffectType weather, float amount)
    {
        if (IsCurrentWeather(weather)) EnviroEffect.curAmount = MathF.Max(0, EnviroEffect.curAmount - amount);
    }

    /// <summary>Reduces the curse of the area, and makes partly immaterial enemies normal again.</summary>
    static void ReduceCurse(float amount)
    {
        if (Game.EnviroM.GetCurrentEnviroEffect() is { type: EnviroEffectType.Cursed } curse)
        {
            curse.CustomIncrement(-amount);
        }

        foreach (var enemy in Game.IterateEnemies())
        {
            if (!enemy.IsStationary) enemy.phasing = false;
        }
    }

    /// <summary>Returns the fog on the screen, or null if there is none.</summary>
    static FogStorm? GetFog()
    {
        var weatherObject = Game.spawnedInEnviroEffectPrefab;
        return weatherObject.Exists() ? weatherObject.Get<FogStorm>() : null;
    }

    static void SetFogDensity(float density)
    {
        if (GetFog() is { } fog) fog.maxParticleMult = density;
    }

    static SceneObject? ShowEffectAtHero(string effectName)
    {
        Game.AddEffectPrefabToDic(effectName);
        return Game.GetEffect(effectName, Game.PlayerPos, Quaternion.Identity);
    }

    static void CreateBattleEffect(string effectName, float[]? values) =>
        Game.BattleEffectM.CreateBattleEffect(effectName, values, Vector3.Zero);

    static void PreloadBattleEffect(string effectName) => Game.BattleEffectM.CreateBattleEffect(
        effectName, values: null, Vector3.Zero, preInstantiate: true, dontOnSpawn: true);

    static void Preload<T>(string name, int count) where T : Component => Game.GenericFill<T>(name, count);

    static void PlaySound(E.SoundList sound) => Game.SoundM.Play2DSound(sound);
}
