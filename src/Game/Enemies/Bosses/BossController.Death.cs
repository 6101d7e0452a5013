namespace Tormalyn;

/// <summary>The end of a boss is a show: it goes dark, flashes, bursts again and again, and fades away.</summary>
public sealed partial class BossController
{
    const string explosion = "fxExplosionSm";
    const int lastWithRune = (int)E.Boss.Lich, runeSlot = 3, flashes = 5, bursts = 10;
    const float beat = 0.25f, flashStrength = 0.95f, flashFades = 1.85f;

    /// <summary>Shares of the fading in which nothing of it is seen.</summary>
    static readonly (float From, float To)[] blinks =
        [(0.2f, 0.25f), (0.4f, 0.45f), (0.6f, 0.65f), (0.7f, 0.75f), (0.8f, 0.85f), (0.9f, 0.925f), (0.95f, 0.975f)];

    float darkenTime, fadeTime, darkened, faded;
    Color body = Color.White;

    /// <summary>Called by the body when it dies.</summary>
    public void OnDeath()
    {
        if (deathEffectBegun) return;
        deathEffectBegun = true;
        boss.OnDeath();
        CatchShots();
        Game.KillAllEnemies(reward: true);
        StartRoutine(Die());
        Game.UI.hud.SetBossDeathIcon();
    }

    /// <summary>
    /// The last blow may have come while the hero was down, or from something that gives no reward. The fight has to
    /// end all the same.
    /// </summary>
    void FinishDying()
    {
        if (enemy.isAlive) enemy.DeathEffect((int)DamageType.TrueDamage);
        else OnDeath();
    }

    /// <summary>Nobody has to be afraid of a dead boss.</summary>
    static void CatchShots()
    {
        foreach (var (name, shot) in Game.genericCleanupList)
            if (shot is EnemyProjectile && shot.Exists() && shot.Object.IsActive) Game.GenericDead(shot, name);
    }

    IEnumerator<Wait> Die()
    {
        Game.PlayerM.itemMagnetOn = false;
        var slots = RuneManager.EquipUnlockStatus;
        if (enemy.definition.GetID() == lastWithRune && slots[runeSlot] == -1) slots[runeSlot] = 0;
        Game.UI.ShouldShowQuit = false;
        Game.UI.hud.ScreenFlash(0.3f);
        Game.PlayerM.Controller.canPlayerInput = false;
        enemy.animator?.Play("Death");
        Game.cameraFollow.CameraShake(0.1f, 3);
        Game.cameraFollow.StartRoutine(RandomShake.ShakePosition(Camera.Main!.Transform, new Vector3(0.1f, 0.05f, 0.1f), 3));
        darkenTime = 1.5f;
        for (int i = 0; i < flashes; i++)
        {
            enemy.flashAmountNormal = flashStrength;
            yield return Wait.Seconds(beat);
        }
        fadeTime = 3;
        for (int i = 0; i < bursts; i++)
        {
            Burst();
            yield return Wait.Seconds(beat);
        }
        yield return Wait.Seconds(1.5f);
        Game.LevelM.EndBossSequence(enemy);
        Leave();
    }

    void Burst()
    {
        Game.UI.hud.ScreenFlash(0.1f);
        var (at, reach) = enemy.renderer?.Bounds ?? enemy.bounds;
        var place = at + new Vector3(Rng.Range(-reach.X, reach.X), Rng.Range(-reach.Y, reach.Y), 0);
        Game.GetEffect(explosion, place, Quaternion.Identity);
        Game.SoundM.Play2DSound(E.SoundList.Explosion, 1, 1);
        int currency = Game.ActiveGameMode?.currency ?? 0;
        int coins = Math.Min(enemy.definition.GetLootGold() / 5 + 1, (Game.LevelM.curLevelDef?.id ?? 0) + 2);
        for (int i = 0; i < coins; i++)
        {
            Game.SoundM.Play2DSound(E.SoundList.GoldPickup, 1, 1);
            Game.CreateGoldFX(place + new Vector3(Rng.Range(-0.15f, 0.15f), Rng.Range(-0.15f, 0.15f), 0),
                i, currency == 2 ? 1 : currency);
        }
        enemy.CollectItemCheck();
    }

    /// <summary>
    /// The body is not kept: the next boss of its kind has to begin whole, with all its life before it.
    /// </summary>
    void Leave()
    {
        if (Game.ActiveEnemies.TryGetValue(enemy.definition.GetID(), out var active))
            Game.RemoveFromActiveList(active, enemy, enemy.definition);
        Object.Destroy();
    }

    void StepDeath()
    {
        if (enemy.renderer is not { } renderer) return;
        float passed = Game.Clock.deltaTime;
        if (darkenTime > 0 && darkened < 1)
        {
            darkened = MathF.Min(darkened + passed / darkenTime, 1);
            body = new Color(body.R * (1 - darkened), body.G * (1 - darkened), body.B * (1 - darkened), body.A);
        }
        if (fadeTime > 0 && faded < 1)
        {
            faded = MathF.Min(faded + passed / fadeTime, 1);
            body = body.WithAlpha(IsBlinking ? 0 : 1 - faded);
        }
        enemy.flashAmountNormal = MathF.Max(enemy.flashAmountNormal - flashFades * passed, 0);
        renderer.Color = Color.Lerp(body, Colors.DamageColor.WithAlpha(body.A), enemy.flashAmountNormal);
    }

    bool IsBlinking
    {
        get
        {
            foreach (var (from, to) in blinks)
                if (faded > from && faded < to) return true;
            return false;
        }
    }
}
