namespace Tormalyn;

/// <summary>What makes a boss this boss: its moods, its blows, and how both change while its life runs out.</summary>
public abstract class Boss : Component
{
    public float moveSpeed;
    public int phases;

    /// <summary>Phase p ends when the share of life left is down to entry p + 1.</summary>
    public float[] phaseHPThresholds = [], phaseSpeedMod = [];

    /// <summary>Added to every blow, as a share of it.</summary>
    public float damageBuff;

    /// <summary>The clips name the blows by their places here.</summary>
    public DamageDef[] damages = [];
    public BossController bossController;
    public BattleObject controller;
    public State? activeState;
    public State[] states = [];

    public Enemy enemy => (Enemy)controller;

    protected override void OnCreate() => (bossController, controller) = (Get<BossController>()!, Get<BattleObject>()!);

    /// <summary>Those who extend it set their values before and build their states after it.</summary>
    protected override void OnStart()
    {
        bossController.boss = this;
        bossController.Init();
    }

    protected override void OnFrame()
    {
        // A dead boss has nothing in mind any more.
        if (!Game.PlayerM.isAlive || !controller.isAlive || enemy.hp <= 0) return;
        if (activeState is null) Game.LogError("ERROR: Active state null!!");
        else activeState.Update();
    }

    public virtual void OnCollision() { }

    public virtual void OnDeath()
    {
        Game.UI.hud.SetGuideBlock(false);
        CrusadeManager.UpdateProgress(CrusadeType.KillBoss, 1);
    }

    public void SetState(State state)
    {
        activeState?.ExitState();
        activeState = state;
        state.EnterState();
    }

    public void SetState(int stateIndex)
    {
        if ((uint)stateIndex < (uint)states.Length) SetState(states[stateIndex]);
    }

    public void ChooseState(int[] chances, int[] indices) => SetState(ZelkUtils.GetWeightedChoice(indices, chances));

    public float GetPhaseSpeedMod() => bossController.curPhase < phaseSpeedMod.Length ? phaseSpeedMod[bossController.curPhase] : 1;
    public float GetPhaseHPThreshold() =>
        bossController.curPhase + 1 < phaseHPThresholds.Length ? phaseHPThresholds[bossController.curPhase + 1] : 0;

    public void AnimTrigger(string name) => controller.animator?.Trigger(name);
    public void AnimBool(string name, bool value) => controller.animator?.Set(name, value);

    /// <summary>A blow as it is now: harder in later rounds, and by the boss's mood.</summary>
    public DamageDef GetDamageData(int index)
    {
        int loops = Game.LevelM.completionLoops;
        var hit = damages[index].Copy();
        hit.damage += hit.damage * GameDetails.loopDamageGrowth * loops + (Game.ActiveGameMode?.enemyLevelGrowth ?? 0) * loops;
        hit.damage *= (activeState?.stateDamageMod ?? 1) * (1 + damageBuff);
        return hit;
    }

    /// <summary>Calls others onto the road.</summary>
    public void Summon(int id, int count)
    {
        for (int i = 0; i < count; i++) Game.LevelM.SpawnSpecific(id, controller.spawnedLevel, Vector3.Zero, 0);
    }

    /// <summary>A missile that comes from the top of the road, wherever the boss is.</summary>
    public void ShootFromAbove(int damageIndex, string projectileName)
    {
        if (controller.enemy!.RangeAttack(GetDamageData(damageIndex), projectileName) is { } shot)
            shot.Transform.LocalPosition = new Vector3(-0.044f, 5.5f, 0);
    }

    /// <summary>
    /// Sends something special at the hero. It hurts as the table says, whatever round and mood it is.
    /// </summary>
    protected void ShootAtHero(string projectileName, DamageDef damageDef)
    {
        Game.AddGenericPrefabToDic<EnemyProjectile>("Prefabs/Enemy/", projectileName);
        if (Game.GetGeneric<EnemyProjectile>(projectileName, Transform.Position, Quaternion.Identity) is not { } shot) return;
        shot.SetDamage(damageDef, controller);
        ZelkUtils.LookAtOnY(shot.Transform, Game.PlayerM.goPlayer.Transform);
    }

    protected DamageDef CreateMeleeAttack(float damage, params ReadOnlySpan<(E.DamageAbilities, float, float)> effects) =>
        Hit(damage, isShot: false, 4, effects);
    protected DamageDef CreateRangedAttack(float damage, float speed, params ReadOnlySpan<(E.DamageAbilities, float, float)> effects) =>
        Hit(damage, isShot: true, speed, effects);

    /// <summary>What else a hit may do: the chance in percent, and how strong it is then.</summary>
    DamageDef Hit(float damage, bool isShot, float speed, ReadOnlySpan<(E.DamageAbilities What, float Chance, float Value)> effects)
    {
        int length = 0;
        foreach (var effect in effects) length = Math.Max(length, (int)effect.What + 1);
        float[] chances = new float[length], values = new float[length];
        foreach (var (what, chance, value) in effects) (chances[(int)what], values[(int)what]) = (chance, value);
        return new DamageDef(controller, damage, DamageType.Physical, chances, isShot, speed, values);
    }

    /// <summary>What the masters of the dead strike with.</summary>
    protected DamageDef[] CreateUndeadAttacks() =>
    [
        CreateMeleeAttack(25), CreateAilmentAttack(30),
        CreateRangedAttack(15, 6.5f, (E.DamageAbilities.Stun, 100, 2)),
        CreateRangedAttack(20, 8, (E.DamageAbilities.Stun, 100, 3)),
        CreateRangedAttack(40, 4),
    ];

    protected DamageDef CreateAilmentAttack(float damage) => CreateMeleeAttack(damage,
        (E.DamageAbilities.MBurn, 20, 10), (E.DamageAbilities.Poison, 20, 2), (E.DamageAbilities.Stun, 20, 1),
        (E.DamageAbilities.Blind, 20, 1),
        (E.DamageAbilities.Slow, 20, 5), (E.DamageAbilities.Gooed, 20, 3));

    /// <summary>Four phases, each faster than the one before.</summary>
    protected void SetFourPhases()
    {
        (moveSpeed, phases) = (9, 4);
        phaseHPThresholds = [1, 0.7f, 0.4f, 0.15f];
        phaseSpeedMod = [1, 1.25f, 1.5f, 1.75f];
    }

    /// <summary>A bad end is announced.</summary>
    public static void StartLichMusic()
    {
        Game.SoundM.Play2DSound(E.SoundList.LichLaugh, 1, 1);
        Game.SoundM.SetMusicTrack(E.MusicList.LichBattle);
    }

    public static void ShowDialog(int dialogId, bool ignoreDialogOption = false, Action? onClosed = null)
    {
        if (!Game.PopupM.CreateCharDialog(Game.Data.dialog.dialogData[dialogId], onClosed, ignoreDialogOption: ignoreDialogOption)) onClosed?.Invoke();
    }
}
