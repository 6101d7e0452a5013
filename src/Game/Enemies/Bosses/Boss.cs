namespace Tormalyn;

/// <summary>
/// The properties of one kind of boss: its states, its attacks, and how both change as it loses health.
/// </summary>
public abstract class Boss : Component
{
    /// <summary>The index of the introduction in <see cref="states"/>. It is the same for all bosses.</summary>
    protected const int introState = 0;

    public float moveSpeed;
    public int phases;

    /// <summary>
    /// For each phase: the fraction of health at which the phase begins, and a factor for the boss's speed.
    /// </summary>
    public float[] phaseHPThresholds = [], phaseSpeedMod = [];

    /// <summary>Increases the damage of all attacks: 0.5 means 50% more.</summary>
    public float damageBuff;

    /// <summary>The boss's attacks. The events in its animation clips refer to them by index.</summary>
    public DamageDef[] damages = [];
    public BossController bossController;
    public BattleObject controller;
    public State? activeState;
    public State[] states = [];

    public Enemy enemy => (Enemy)controller;

    /// <summary>Called when the boss touches the hero.</summary>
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

    /// <summary>Starts a random one of the given states.</summary>
    public void ChooseState(int[] chances, int[] indices) => SetState(ZelkUtils.GetWeightedChoice(indices, chances));

    public float GetPhaseSpeedMod()
    {
        int phase = bossController.curPhase;
        return phase < phaseSpeedMod.Length ? phaseSpeedMod[phase] : 1;
    }

    /// <summary>Returns the fraction of health at which the next phase begins.</summary>
    public float GetPhaseHPThreshold()
    {
        int nextPhase = bossController.curPhase + 1;
        return nextPhase < phaseHPThresholds.Length ? phaseHPThresholds[nextPhase] : 0;
    }

    public void AnimTrigger(string name) => controller.animator?.Trigger(name);
    public void AnimBool(string name, bool value) => controller.animator?.Set(name, value);

    /// <summary>
    /// Returns a copy of an attack with its current damage, which grows in each round of the run and depends on the
    /// active state.
    /// </summary>
    public DamageDef GetDamageData(int index)
    {
        int completedRounds = Game.LevelM.completionLoops;
        int levelGrowth = Game.ActiveGameMode?.enemyLevelGrowth ?? 0;

        var attack = damages[index].Copy();
        float relativeGrowth = attack.damage * GameDetails.loopDamageGrowth * completedRounds;
        int fixedGrowth = levelGrowth * completedRounds;
        attack.damage += relativeGrowth + fixedGrowth;
        attack.damage *= (activeState?.stateDamageMod ?? 1) * (1 + damageBuff);
        return attack;
    }

    /// <summary>Spawns enemies that fight for the boss.</summary>
    public void Summon(int id, int count)
    {
        for (int i = 0; i < count; i++) Game.LevelM.SpawnSpecific(id, controller.spawnedLevel, Vector3.Zero, 0);
    }

    /// <summary>Shoots a projectile that starts at the top of the screen instead of at the boss.</summary>
    public void ShootFromAbove(int damageIndex, string projectileName)
    {
        var projectile = controller.enemy!.RangeAttack(GetDamageData(damageIndex), projectileName);
        if (projectile is not null) projectile.Transform.LocalPosition = new Vector3(-0.044f, 5.5f, 0);
    }

    /// <summary>Plays the Lich's laugh and starts his music.</summary>
    public static void StartLichMusic()
    {
        Game.SoundM.Play2DSound(E.SoundList.LichLaugh);
        Game.SoundM.SetMusicTrack(E.MusicList.LichBattle);
    }

    /// <summary>Shows a dialog. If the player has already seen it, only calls <paramref name="onClosed"/>.</summary>
    /// <param name="ignoreDialogOption">If true, shows the dialog even if the player has already seen it.</param>
    public static void ShowDialog(int dialogId, bool ignoreDialogOption = false, Action? onClosed = null)
    {
        var dialog = Game.Data.dialog.dialogData[dialogId];
        bool isShown = Game.PopupM.CreateCharDialog(dialog, onClosed, ignoreDialogOption: ignoreDialogOption);
        if (!isShown) onClosed?.Invoke();
    }

    protected override void OnCreate()
    {
        bossController = Get<BossController>()!;
        controller = Get<BattleObject>()!;
    }

    /// <summary>
    /// Starts the controller. Subclasses set their speed and phases before they call this method, and create their
    /// states after it.
    /// </summary>
    protected override void OnStart()
    {
        bossController.boss = this;
        bossController.Init();
    }

    protected override void OnFrame()
    {
        // If a boss has no health left but is still marked as alive, its controller ends the fight in the next frame.
        if (!Game.PlayerM.isAlive || !controller.isAlive || enemy.hp <= 0) return;

        if (activeState is null) Game.LogError("ERROR: Active state null!!");
        else activeState.Update();
    }

    /// <summary>
    /// Shoots a projectile from the boss's position. Its damage is always that of <paramref name="damageDef"/>, without
    /// the changes of <see cref="GetDamageData"/>.
    /// </summary>
    protected void ShootAtHero(string projectileName, DamageDef damageDef)
    {
        Game.AddGenericPrefabToDic<EnemyProjectile>("Prefabs/Enemy/", projectileName);
        var projectile = Game.GetGeneric<EnemyProjectile>(projectileName, Transform.Position, Quaternion.Identity);
        if (projectile is null) return;

        projectile.SetDamage(damageDef, controller);
        ZelkUtils.LookAtOnY(projectile.Transform, Game.PlayerM.goPlayer.Transform);
    }

    /// <summary>Sets the speed and the phases of a boss that has four phases.</summary>
    protected void SetFourPhases()
    {
        moveSpeed = 9;
        phases = 4;
        phaseHPThresholds = [1, 0.7f, 0.4f, 0.15f];
        phaseSpeedMod = [1, 1.25f, 1.5f, 1.75f];
    }

    /// <summary>Creates the attacks of the Wraith, the Ghost Captain and the Stone Dragon.</summary>
    protected DamageDef[] CreateSharedAttacks() =>
    [
        CreateMeleeAttack(damage: 25),
        CreateAilmentAttack(damage: 30),
        CreateRangedAttack(damage: 15, speed: 6.5f, (E.DamageAbilities.Stun, Chance: 100, Strength: 2)),
        CreateRangedAttack(damage: 20, speed: 8, (E.DamageAbilities.Stun, Chance: 100, Strength: 3)),
        CreateRangedAttack(damage: 40, speed: 4),
    ];

    /// <summary>Creates a melee attack that can cause each of six ailments with a chance of 20%.</summary>
    protected DamageDef CreateAilmentAttack(float damage) => CreateMeleeAttack(
        damage,
        (E.DamageAbilities.MBurn, 20, 10),
        (E.DamageAbilities.Poison, 20, 2),
        (E.DamageAbilities.Stun, 20, 1),
        (E.DamageAbilities.Blind, 20, 1),
        (E.DamageAbilities.Slow, 20, 5),
        (E.DamageAbilities.Gooed, 20, 3));

    protected DamageDef CreateMeleeAttack(
        float damage, params ReadOnlySpan<(E.DamageAbilities Ability, float Chance, float Strength)> effects) =>
        CreateAttack(damage, isProjectile: false, speed: 4, effects);

    protected DamageDef CreateRangedAttack(
        float damage, float speed,
        params ReadOnlySpan<(E.DamageAbilities Ability, float Chance, float Strength)> effects) =>
        CreateAttack(damage, isProjectile: true, speed, effects);

    /// <param name="effects">The ailments that the attack can cause, each with its chance in percent.</param>
    DamageDef CreateAttack(
        float damage, bool isProjectile, float speed,
        ReadOnlySpan<(E.DamageAbilities Ability, float Chance, float Strength)> effects)
    {
        int length = 0;
        foreach (var effect in effects) length = Math.Max(length, (int)effect.Ability + 1);

        var chances = new float[length];
        var strengths = new float[length];
        foreach (var (ability, chance, strength) in effects)
        {
            chances[(int)ability] = chance;
            strengths[(int)ability] = strength;
        }

        return new DamageDef(controller, damage, DamageType.Physical, chances, isProjectile, speed, strengths);
    }
}
