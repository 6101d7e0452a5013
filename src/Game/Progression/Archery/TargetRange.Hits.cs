namespace Tormalyn;

/// <summary>Where arrows land, and what that is worth.</summary>
public partial class TargetRange
{
    const int bullseyesForBonus = 5, passThroughOneIn = 10;

    public void OnTargetHit(SceneObject source, Collider other)
    {
        if (other.Tag != "Projectile" || other.Get<TargetRangeArrow>() is not { } arrow) return;
        if (source == _Backwall) HitWall(arrow);
        else
        {
            bool isBullseye = source.Name == "Bullseye";
            var place = isBullseye ? source.Transform.Parent : source.Transform;
            if (_Enemies.Find(enemy => enemy.Transform == place && !enemy.MarkedForKill) is not { } enemy) return;
            HitTarget(enemy, arrow, isBullseye);
        }
        if (_ArrowsFired == NumArrows) GameOver();
    }

    void HitWall(TargetRangeArrow arrow)
    {
        if (!arrow.PassThrough)
        {
            _StreakMul = 1;
            _NumRoundMisses++;
        }
        if (ZelkRandom.Bool())
        {
            arrow.Transform.Position += new Vector3(Rng.Range(-0.2f, 0.2f), Rng.Range(-0.1f, 0.1f), 0);
            arrow.Velocity = Vector3.Zero;
            Shake(arrow.Transform, 0.04f, 0.2f);
        }
        else
        {
            MakeArrowFall(arrow);
            arrow.OnDead = static fallen =>
            {
                if (GameResources.GetPrefab(brokenArrowPath) is not { } broken) return;
                var pieces = World.Clone(broken, fallen.Transform.Position, fallen.Transform.Rotation, fallen.Transform.Parent);
                DelayedFunction.Instance.Push(2, () => Game.ZelkDestroy(pieces));
            };
        }
        Rest(arrow, 1);
        Game.SoundM.Play2DSound(E.SoundList.MGArcheryWallHit);
    }

    void MakeArrowFall(TargetRangeArrow arrow)
    {
        _ProjForceDir = -_ProjForceDir;
        arrow.SetLifetime(0.8f);
        arrow.Velocity = new Vector3(Rng.Range(1f, 1.5f) * _ProjForceDir, 3, 0);
        arrow.IsFalling = true;
        arrow.StartRoutine(arrow.SmoothRotate());
    }

    static void Rest(TargetRangeArrow arrow, int order)
    {
        if (arrow.Get<Collider>() is { } collider) collider.Enabled = false;
        SetOrder(arrow.Object, order);
    }

    void HitTarget(EnemyInstance enemy, TargetRangeArrow arrow, bool isBullseye)
    {
        var kind = kinds[(int)enemy.Type];
        enemy.KillRequest(kind.BrokenSprites.Count > 0 ? ZelkUtils.RandomElement(kind.BrokenSprites) : null);
        int points = rails[enemy.CurrentRailIndex].ScoreIncrement + kind.ScorePoints;
        if (arrow.PassThrough)
            DelayedFunction.Instance.Push(0.2f,
                static () => Game.UI.CreateScrollLabel(Game.PlayerPos + Vector3.UnitY, "DOUBLE SHOT", fontModifier: 5));
        arrow.PassThrough = Rng.Range(0, passThroughOneIn) == 0 || ZelkUtils.RollChance(Game.GetAttrib(E.Attribs.Luck));

        if (isBullseye) points *= HitBullseye(enemy, arrow);
        else HitBody(enemy, arrow);

        _NumHits++;
        _Score += points;
        // The window may be closed before the game is over.
        Game.PlayerM.score = _Score;
        _CachedUI?.SetScoreValue(_Score);
        _CachedUI?.PopScoreLabel();
        string bullseye = isBullseye ? $"[FFFFFF]BULLSEYE! (X{_StreakMul})[-]\n" : "";
        Game.UI.CreateScrollLabel(enemy.Transform.Position, $"{bullseye}{(isBullseye ? "[00FF00]" : "[FF9900]")}+{points}[-]");
    }

    void HitBody(EnemyInstance enemy, TargetRangeArrow arrow)
    {
        if (!arrow.PassThrough)
        {
            arrow.Terminate();
            _StreakMul = 1;
        }
        if (ZelkRandom.Bool()) Shake(enemy.Transform, 0.025f, 0.5f);
        Game.SoundM.Play2DSound(E.SoundList.PlayerBluntHit);
    }

    /// <summary>Returns by what it multiplies the points.</summary>
    int HitBullseye(EnemyInstance enemy, TargetRangeArrow arrow)
    {
        _NumRoundBullsyes++;
        _StreakMul++;
        bool isBonus = _StreakMul % bullseyesForBonus == 0;
        if (isBonus)
        {
            Hero.AnimCheer();
            int steps = _StreakMul / bullseyesForBonus;
            DelayedFunction.Instance.Push(0.4f, () => GiveStreakBonus(steps, enemy.Transform.Position));
        }
        if (!arrow.PassThrough)
        {
            arrow.Velocity = Vector3.Zero;
            arrow.Transform.SetParent(enemy.Transform);
            Rest(arrow, enemy.Renderer.Order + 1);
        }
        Game.cameraFollow.CameraShake(2, 3.5f);
        Shake(enemy.Transform, isBonus ? 0.1f : 0.05f, 0.5f);
        DelayedFunction.Instance.StartRoutine(RandomShake.SwingAroundY(enemy.Transform, 60, 0.8f));
        if (ZelkRandom.Bool()) Game.GetEffect("fxBurstShort", enemy.Transform.Position, Quaternion.Identity);
        else FXManager.SpawnAnimatedSprite(enemy.Transform.Position, E.AnimatedSpriteType.Burst);
        Game.SoundM.Play2DSound(E.SoundList.PlayerAttackCritical);
        return _StreakMul;
    }

    void GiveStreakBonus(int steps, Vector3 at)
    {
        GiveBack(steps * BonusTime, steps * BonusArrows);
        Game.UI.CreateScrollLabel(at + Vector3.UnitY, $"[00FF00]STREAK BONUS{(steps > 1 ? $" X{steps}" : "")}[-]", fontModifier: 10);
    }

    static void Shake(Transform thing, float amount, float seconds) =>
        DelayedFunction.Instance.StartRoutine(RandomShake.ShakePosition(thing, new Vector3(amount), seconds));
}
