namespace Tormalyn;

/// <summary>The death of a boss: it turns dark, flashes, explodes several times and fades out.</summary>
public sealed partial class BossController
{
    const string explosionEffect = "fxExplosionSm";

    /// <summary>The rune slot that the victory over the Lich unlocks.</summary>
    const int lichRuneSlot = 3;
    const int lockedSlotStatus = -1, unlockedSlotStatus = 0;
    const int flashCount = 5, explosionCount = 10;
    const float flashInterval = 0.25f, explosionInterval = 0.25f, flashStrength = 0.95f, flashFadePerSecond = 1.85f;

    /// <summary>
    /// The parts of the fade-out, as fractions of it, in which the boss is invisible, so that it flickers.
    /// </summary>
    static readonly (float Start, float End)[] invisibleParts =
        [(0.2f, 0.25f), (0.4f, 0.45f), (0.6f, 0.65f), (0.7f, 0.75f), (0.8f, 0.85f), (0.9f, 0.925f), (0.95f, 0.975f)];

    /// <summary>
    /// The durations of the two color effects in seconds, and their progress from 0 to 1. A duration is 0 until the
    /// effect starts.
    /// </summary>
    float darkenSeconds, fadeSeconds, darkenProgress, fadeProgress;
    Color bodyColor = Color.White;

    /// <summary>Called when the boss's <see cref="Enemy"/> dies.</summary>
    public void OnDeath()
    {
        if (deathEffectBegun) return;

        deathEffectBegun = true;
        boss.OnDeath();
        RemoveEnemyProjectiles();
        Game.KillAllEnemies(reward: true);
        StartRoutine(PlayDeathSequence());
        Game.UI.hud.SetBossDeathIcon();
    }

    /// <summary>
    /// Ends the fight with a boss that has no health left but hasn't died normally. This happens if the last hit came
    /// while the hero was dying, or from an attack that gives no reward.
    /// </summary>
    void FinishFight()
    {
        if (enemy.isAlive) enemy.DeathEffect((int)DamageType.TrueDamage);
        else OnDeath();
    }

    /// <summary>Removes all projectiles of enemies, so that they can't hurt the hero after his victory.</summary>
    static void RemoveEnemyProjectiles()
    {
        foreach (var (poolName, component) in Game.genericCleanupList)
        {
            bool isActiveProjectile = component is EnemyProjectile && component.Exists() && component.Object.IsActive;
            if (isActiveProjectile) Game.GenericDead(component, poolName);
        }
    }

    IEnumerator<Wait> PlayDeathSequence()
    {
        Game.PlayerM.itemMagnetOn = false;
        UnlockLichRuneSlot();

        Game.UI.ShouldShowQuit = false;
        Game.UI.hud.ScreenFlash(0.3f);
        Game.PlayerM.Controller.canPlayerInput = false;
        enemy.animator?.Play("Death");
        Game.cameraFollow.CameraShake(amount: 0.1f, duration: 3);
        var shake = RandomShake.ShakePosition(Camera.Main!.Transform, new Vector3(0.1f, 0.05f, 0.1f), 3);
        Game.cameraFollow.StartRoutine(shake);

        darkenSeconds = 1.5f;
        for (int i = 0; i < flashCount; i++)
        {
            enemy.flashAmountNormal = flashStrength;
            yield return Wait.Seconds(flashInterval);
        }

        fadeSeconds = 3;
        for (int i = 0; i < explosionCount; i++)
        {
            Explode();
            yield return Wait.Seconds(explosionInterval);
        }

        yield return Wait.Seconds(1.5f);
        Game.LevelM.EndBossSequence(enemy);
        DestroyBoss();
    }

    void UnlockLichRuneSlot()
    {
        var slotStatus = RuneManager.EquipUnlockStatus;
        bool isLich = enemy.definition.GetID() == (int)E.Boss.Lich;
        if (isLich && slotStatus[lichRuneSlot] == lockedSlotStatus) slotStatus[lichRuneSlot] = unlockedSlotStatus;
    }

    /// <summary>Shows an explosion at a random point of the boss, which drops coins and other pickups.</summary>
    void Explode()
    {
        Game.UI.hud.ScreenFlash(0.1f);
        var (center, extents) = enemy.renderer?.Bounds ?? enemy.bounds;
        var offset = new Vector3(Rng.Range(-extents.X, extents.X), Rng.Range(-extents.Y, extents.Y), 0);
        var position = center + offset;
        Game.GetEffect(explosionEffect, position, Quaternion.Identity);
        Game.SoundM.Play2DSound(E.SoundList.Explosion);

        // Runs that pay in tickets show epic coins, because there is no such effect for tickets.
        int currency = Game.ActiveGameMode?.currency ?? 0;
        if (currency == (int)E.Currency.Tickets) currency = (int)E.Currency.Epic;
        int maxCoinCount = (Game.LevelM.curLevelDef?.id ?? 0) + 2;
        int coinCount = Math.Min(enemy.definition.GetLootGold() / 5 + 1, maxCoinCount);
        for (int i = 0; i < coinCount; i++)
        {
            Game.SoundM.Play2DSound(E.SoundList.GoldPickup);
            var coinOffset = new Vector3(Rng.Range(-0.15f, 0.15f), Rng.Range(-0.15f, 0.15f), 0);
            Game.CreateGoldFX(position + coinOffset, i, currency);
        }

        enemy.CollectItemCheck();
    }

    /// <summary>
    /// Destroys the boss instead of returning it to a pool, so that the next boss of this kind starts with full health
    /// and in its first phase.
    /// </summary>
    void DestroyBoss()
    {
        if (Game.ActiveEnemies.TryGetValue(enemy.definition.GetID(), out var activeBosses))
        {
            Game.RemoveFromActiveList(activeBosses, enemy, enemy.definition);
        }

        Object.Destroy();
    }

    /// <summary>Updates the color of the dying boss.</summary>
    void UpdateDeathColor()
    {
        if (enemy.renderer is not { } renderer) return;

        float deltaTime = Game.Clock.deltaTime;
        if (darkenSeconds > 0 && darkenProgress < 1)
        {
            darkenProgress = MathF.Min(darkenProgress + deltaTime / darkenSeconds, 1);
            float brightness = 1 - darkenProgress;
            bodyColor = new Color(
                bodyColor.R * brightness, bodyColor.G * brightness, bodyColor.B * brightness, bodyColor.A);
        }

        if (fadeSeconds > 0 && fadeProgress < 1)
        {
            fadeProgress = MathF.Min(fadeProgress + deltaTime / fadeSeconds, 1);
            bodyColor = bodyColor.WithAlpha(IsInInvisiblePart() ? 0 : 1 - fadeProgress);
        }

        enemy.flashAmountNormal = MathF.Max(enemy.flashAmountNormal - flashFadePerSecond * deltaTime, 0);

        var flashColor = Colors.DamageColor.WithAlpha(bodyColor.A);
        renderer.Color = Color.Lerp(bodyColor, flashColor, enemy.flashAmountNormal);
    }

    bool IsInInvisiblePart()
    {
        foreach (var (start, end) in invisibleParts)
        {
            if (fadeProgress > start && fadeProgress < end) return true;
        }

        return false;
    }
}
