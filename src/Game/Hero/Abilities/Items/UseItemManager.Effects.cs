namespace Tormalyn;

/// <summary>How items work, once it is known what they do.</summary>
public sealed partial class UseItemManager
{
    static SceneObject? TakeEffect(string name)
    {
        Game.AddEffectPrefabToDic(name);
        return Game.GetEffect(name, Game.PlayerPos, Quaternion.Identity);
    }

    static void Sound(E.SoundList sound) => Game.SoundM.Play2DSound(sound, 1, 1);

    public static void UseItemRestore(E.UseItemRestoreType restoreType, UseItemDef useItemDef)
    {
        float value = ValueOf(useItemDef);
        if (restoreType is E.UseItemRestoreType.stamina or E.UseItemRestoreType.both)
            Hero.ModifyStamina(value + MathF.Round(value * Game.GetAttrib(E.Attribs.HPPotionBonus)));
        if (restoreType is E.UseItemRestoreType.magic or E.UseItemRestoreType.both)
            Hero.ModifyMagic(value + MathF.Round(value * Game.GetAttrib(E.Attribs.ManaPotionBonus)));
        if (restoreType == E.UseItemRestoreType.statusAilment) Game.StatusEffectM.RemovePlayerNegativeEffect(-1);
    }

    static void FeedWhatIsLower(UseItemDef item)
    {
        if (Hero.GetStaminaPercent() <= Hero.magic / Game.GetAttrib(E.Attribs.MaxMana)) Hero.ModifyStamina(ValueOf(item));
        else Hero.ModifyMagic(ValueOf(item));
    }

    public static void AddPlayerEffect(int num) => Game.StatusEffectM.AddPlayerEffect(num, checkResist: true);

    /// <summary>The item's numbers are the seconds and the two strengths.</summary>
    public static void CustomEffect(UseItemDef def, E.Attribs attrib0, E.Attribs attrib1, bool isPercent0, bool isPercent1, string name)
    {
        float[] values = def.values!;
        TakeEffect("fxBeamsGold");
        Game.StatusEffectM.AddBuff(attrib0, values[0], values[1], name, isPercent0);
        Game.StatusEffectM.AddBuff(attrib1, values[0], values[2], name, isPercent1);
        Sound(E.SoundList.PlayerSpellAura);
    }

    static void Energize(UseItemDef item)
    {
        const float seconds = 10;
        foreach (var (attrib, value) in ((E.Attribs, float)[])
        [
            (E.Attribs.MoveSpeedAccel, 10), (E.Attribs.MoveSpeedMax, 2), (E.Attribs.AtkRate, -0.15f), (E.Attribs.AtkSpeed, -0.15f), (E.Attribs.DerIvavirDamage, 15),
        ]) Game.StatusEffectM.AddBuff(attrib, seconds, value, item.name);
    }

    static void VanishInSmoke(UseItemDef item)
    {
        TakeEffect("fxDustCircle");
        AddPlayerEffect(PlayerEffectId.DodgeBuff);
    }

    static void Toss(string bomb, float damage, float size, string explosion)
    {
        const float speed = 3;
        Game.GetGeneric<ObjectLauncher>(bomb, Game.PlayerPos + new Vector3(0, 0.25f, 0.25f), Quaternion.Identity)
            ?.SetValues(damage, speed, Rng.Range(0.75f, 1.25f), size, explosion);
    }

    /// <summary>It spins through as many as the item lasts.</summary>
    static void ThrowShuriken(UseItemDef item) =>
        Game.GetProjectile("NinjaStar", Game.PlayerPos + Vector3.UnitZ, Quaternion.Identity)?.SetValues(
        8, ValueOf(item) * (1 + Game.GetAttrib(E.Attribs.ThrowingDamage)), DamageType.Physical, null, null, persistDamage: false,
        (int)item.props[(int)E.ItemProps.duration], "Enemy", 5, null, ignoreStationary: false);

    /// <summary>Each of them goes through everybody, and hurts for as long as it touches him.</summary>
    static void SendSkulls(UseItemDef item)
    {
        for (int angle = -15; angle <= 15; angle += 15)
            if (Game.GetProjectile("Death", Game.PlayerPos - Vector3.UnitY, Rotations.AroundZ(angle)) is { } skull)
                skull.SetValues(3, ValueOf(item), DamageType.Physical, null, null, persistDamage: true,
                    -1, "Enemy", 5, null, ignoreStationary: false);
    }

    static void Release(string effect, float[]? values) => Game.BattleEffectM.CreateBattleEffect(effect, values, Vector3.Zero);

    static void Warm(string effect) =>
        Game.BattleEffectM.CreateBattleEffect(effect, null, Vector3.Zero, preInstantiate: true, dontOnSpawn: true);

    static void Fill<T>(string name, int count) where T : Component => Game.GenericFill<T>(name, count);

    static void SlowEverybody()
    {
        foreach (var enemy in Game.IterateEnemies()) Game.StatusEffectM.AddCreatureEffect(enemy, (int)E.StatusEffects.Slow);
    }

    /// <summary>Each country has its own; from elsewhere comes a dragon.</summary>
    static void LureRareMonster()
    {
        ReadOnlySpan<int> rare =
        [
            (int)E.RareEnemies.GoldenPigeon, (int)E.RareEnemies.WereRabbit, (int)E.RareEnemies.WhiteSasquatch,
            (int)E.RareEnemies.MutantFrog, (int)E.RareEnemies.FlyingBooks, (int)E.RareEnemies.DemonCherub
        ];
        int country = Game.LevelM.curLevelDef?.enviroPrefabIndex ?? -1;
        Game.LevelM.SpawnSpecific((uint)country < (uint)rare.Length ? rare[country] : (int)E.Enemies.Dragon, 1, Vector3.Zero, 0);
    }

    static bool Blows(EnviroEffectType weather) => Game.EnviroM.GetCurrentEnviroEffect()?.type == weather;

    static FogStorm? Fog => Game.spawnedInEnviroEffectPrefab.Exists() ? Game.spawnedInEnviroEffectPrefab.Get<FogStorm>() : null;

    static void Ease(EnviroEffectType weather, float amount)
    {
        if (Blows(weather)) EnviroEffect.curAmount = MathF.Max(0, EnviroEffect.curAmount - amount);
    }

    static void LiftCurse(float amount)
    {
        if (Game.EnviroM.GetCurrentEnviroEffect() is { type: EnviroEffectType.Cursed } curse) curse.CustomIncrement(-amount);
        foreach (var enemy in Game.IterateEnemies())
            if (!enemy.IsStationary) enemy.phasing = false;
    }

    static void ThinFog(float share)
    {
        if (Fog is { } fog) fog.maxParticleMult = share;
    }
}
