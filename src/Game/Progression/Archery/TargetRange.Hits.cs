/*
 * Turns arrow contacts into misses or scored hits for the minigame. OnTargetHit is the trigger
 * callback of the back wall, the targets and their bullseyes, and it passes the arrow to HitWall
 * or HitTarget. Both share the streak multiplier: bullseyes raise it, while a wall miss or an
 * arrow stopped by a target's body resets it to 1. The misses and bullseyes counted here decide
 * which bonus RewardRound gives when the next wave spawns.
 */
namespace Tormalyn;

/// <summary>Handles the hits of arrows and counts the score.</summary>
public partial class TargetRange
{
    /// <summary>
    /// Compared with the multiplier, which starts at 1, so a fresh streak reaches 5 on its fourth
    /// bullseye and 10 on its ninth.
    /// </summary>
    const int bullseyesPerStreakBonus = 5;

    /// <summary>One in this many arrows flies through its target. Lucky heroes have a better chance.</summary>
    const int passThroughOneIn = 10;

    /// <summary>Handles an arrow that touches the back wall, a target or a target's bullseye.</summary>
    public void OnTargetHit(SceneObject source, Collider other)
    {
        if (other.Tag != "Projectile") return;
        if (other.Get<TargetRangeArrow>() is not { } arrow) return;

        if (source == _Backwall)
        {
            HitWall(arrow);
        }
        else
        {
            bool isBullseye = source.Name == "Bullseye";
            var target = isBullseye ? source.Transform.Parent : source.Transform;
            // Skipping marked targets lets a target score only once, even if the arrow touches
            // both its body and its bullseye. The first contact handled decides which of the two
            // counts.
            var enemy = _Enemies.Find(enemy => enemy.Transform == target && !enemy.MarkedForKill);
            if (enemy is null) return;
            HitTarget(enemy, arrow, isBullseye);
        }

        // Checked after scoring, so the points of this hit are included. GameOver ignores repeated
        // calls.
        if (_ArrowsFired == NumArrows) GameOver();
    }

    void HitWall(TargetRangeArrow arrow)
    {
        // PassThrough is set only by a target hit, so such an arrow has already scored and is no
        // miss.
        if (!arrow.PassThrough)
        {
            _StreakMul = 1;
            _NumRoundMisses++;
        }

        bool sticksInWall = ZelkRandom.Bool();
        if (sticksInWall)
        {
            arrow.Transform.Position += new Vector3(Rng.Range(-0.2f, 0.2f), Rng.Range(-0.1f, 0.1f), 0);
            arrow.Velocity = Vector3.Zero;
            Shake(arrow.Transform, 0.04f, 0.2f);
        }
        else
        {
            MakeArrowFall(arrow);
            arrow.OnDead = ShowBrokenArrow;
        }
        DisableCollider(arrow, drawOrder: 1);
        Game.SoundM.Play2DSound(E.SoundList.MGArcheryWallHit);
    }

    void MakeArrowFall(TargetRangeArrow arrow)
    {
        // Flipping the sign makes successive falling arrows bounce to alternate sides.
        _ProjForceDir = -_ProjForceDir;
        arrow.SetLifetime(0.8f);
        // With an upward speed of 3 and gravity of 9.81, the arrow rises for about 0.3 seconds,
        // then drops until its lifetime of 0.8 seconds ends.
        arrow.Velocity = new Vector3(Rng.Range(1f, 1.5f) * _ProjForceDir, 3, 0);
        arrow.IsFalling = true;
        arrow.StartRoutine(arrow.SmoothRotate());
    }

    /// <summary>
    /// Runs as OnDead just before the arrow is destroyed, so its position and parent can still be
    /// used for the pieces.
    /// </summary>
    static void ShowBrokenArrow(TargetRangeArrow arrow)
    {
        const float visibleSeconds = 2;
        if (GameResources.GetPrefab(brokenArrowPath) is not { } prefab) return;
        var pieces = World.Clone(prefab, arrow.Transform.Position, arrow.Transform.Rotation, arrow.Transform.Parent);
        DelayedFunction.Instance.Push(visibleSeconds, () => Game.ZelkDestroy(pieces));
    }

    void HitTarget(EnemyInstance enemy, TargetRangeArrow arrow, bool isBullseye)
    {
        var definition = enemyDefs[(int)enemy.Type];
        bool hasBrokenSprites = definition.BrokenSprites.Count > 0;
        enemy.KillRequest(hasBrokenSprites ? ZelkUtils.RandomElement(definition.BrokenSprites) : null);

        // If the arrow has already passed through another target, this is its second hit.
        if (arrow.PassThrough) DelayedFunction.Instance.Push(0.2f, ShowDoubleShot);
        // Rolled again for each target, after the old value was read above and before HitBullseye
        // or HitBody uses the new one.
        arrow.PassThrough = Rng.Range(0, passThroughOneIn) == 0 || ZelkUtils.RollChance(Game.GetAttrib(E.Attribs.Luck));

        // A Basic target (5 points) on the second rail (6 points) gives 11. A first bullseye
        // raises the multiplier to 2 before it is applied, which makes 22.
        int points = rails[enemy.CurrentRailIndex].ScoreIncrement + definition.ScorePoints;
        if (isBullseye)
        {
            HitBullseye(enemy, arrow);
            points *= _StreakMul;
        }
        else
        {
            HitBody(enemy, arrow);
        }
        AddScore(points);

        string text = isBullseye
            ? $"[FFFFFF]BULLSEYE! (X{_StreakMul})[-]\n[00FF00]+{points}[-]"
            : $"[FF9900]+{points}[-]";
        Game.UI.CreateScrollLabel(enemy.Transform.Position, text);
    }

    static void ShowDoubleShot() =>
        Game.UI.CreateScrollLabel(Game.PlayerPos + Vector3.UnitY, "DOUBLE SHOT", fontModifier: 5);

    void AddScore(int points)
    {
        _NumHits++;
        _Score += points;

        // Update the run's score after every hit, because the player may close the window before the game ends.
        Game.PlayerM.score = _Score;
        _CachedUI?.SetScoreValue(_Score);
        _CachedUI?.PopScoreLabel();
    }

    void HitBody(EnemyInstance enemy, TargetRangeArrow arrow)
    {
        if (!arrow.PassThrough)
        {
            // The streak survives a body hit if the arrow flies on.
            arrow.Terminate();
            _StreakMul = 1;
        }
        if (ZelkRandom.Bool()) Shake(enemy.Transform, 0.025f, 0.5f);
        Game.SoundM.Play2DSound(E.SoundList.PlayerBluntHit);
    }

    /// <summary>Extends the streak of bullseyes and shows the hit.</summary>
    void HitBullseye(EnemyInstance enemy, TargetRangeArrow arrow)
    {
        _NumRoundBullsyes++;
        _StreakMul++;
        bool earnsStreakBonus = _StreakMul % bullseyesPerStreakBonus == 0;
        if (earnsStreakBonus)
        {
            Hero.AnimCheer();
            // Stored now because the multiplier may change before the delayed call. A multiplier
            // of 10 gives level 2.
            int bonusLevel = _StreakMul / bullseyesPerStreakBonus;
            DelayedFunction.Instance.Push(0.4f, () => GiveStreakBonus(bonusLevel, enemy.Transform.Position));
        }

        if (!arrow.PassThrough)
        {
            // The arrow sticks in the target and moves with it.
            arrow.Velocity = Vector3.Zero;
            // Revive destroys an arrow that is still attached when the target is used again.
            arrow.Transform.SetParent(enemy.Transform);
            DisableCollider(arrow, enemy.Renderer.Order + 1);
        }

        Game.cameraFollow.CameraShake(amount: 2, duration: 3.5f);
        Shake(enemy.Transform, earnsStreakBonus ? 0.1f : 0.05f, 0.5f);
        DelayedFunction.Instance.StartRoutine(RandomShake.SwingAroundY(enemy.Transform, degrees: 60, seconds: 0.8f));
        if (ZelkRandom.Bool()) Game.GetEffect("fxBurstShort", enemy.Transform.Position, Quaternion.Identity);
        else FXManager.SpawnAnimatedSprite(enemy.Transform.Position, E.AnimatedSpriteType.Burst);
        Game.SoundM.Play2DSound(E.SoundList.PlayerAttackCritical);
    }

    void GiveStreakBonus(int bonusLevel, Vector3 position)
    {
        // By default, level 2 gives 14 seconds and 10 arrows.
        AddTimeAndArrows(bonusLevel * BonusTime, bonusLevel * BonusArrows);
        string multiplier = bonusLevel > 1 ? $" X{bonusLevel}" : "";
        Game.UI.CreateScrollLabel(position + Vector3.UnitY, $"[00FF00]STREAK BONUS{multiplier}[-]", fontModifier: 10);
    }

    static void DisableCollider(TargetRangeArrow arrow, int drawOrder)
    {
        // Keeps a stopped or falling arrow from triggering more hits.
        if (arrow.Get<Collider>() is { } collider) collider.Enabled = false;
        SetDrawOrder(arrow.Object, drawOrder);
    }

    static void Shake(Transform target, float amount, float seconds) =>
        DelayedFunction.Instance.StartRoutine(RandomShake.ShakePosition(target, new Vector3(amount), seconds));
}
