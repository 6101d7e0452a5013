namespace Tormalyn;

/// <summary>Moves the targets along their rails.</summary>
public partial class TargetRange
{
    /// <summary>Speed factor of targets that were hit, so that they disappear quickly.</summary>
    const float hitTargetSpeed = 2.25f;

    readonly record struct Rail(int ScoreIncrement, Transform Transform);

    /// <summary>The points and sprites of one type of target.</summary>
    readonly record struct EnemyDef(int ScorePoints, Sprite? OriginalSprite, List<Sprite> BrokenSprites);

    /// <summary>Points for each <see cref="EnemyType"/>.</summary>
    static readonly int[] scorePoints = [20, 5, 5, 10, 10];

    readonly Rail[] rails = new Rail[4];
    readonly EnemyDef[] enemyDefs = new EnemyDef[scorePoints.Length];
    readonly List<EnemyInstance> _Enemies = [];

    /// <summary>A target that slides between the left and the right end of its rail.</summary>
    class EnemyInstance(EnemyType type, Transform transform, float left, float right)
    {
        public readonly EnemyType Type = type;
        public readonly Transform Transform = transform;
        public readonly float Left = left, Right = right;
        public readonly SpriteRenderer Renderer = transform.Object.Get<SpriteRenderer>()!;
        public readonly Collider Collider = transform.Object.Get<Collider>()!;

        public bool Alive, MarkedForKill, IsMovingRight;

        /// <summary>Speed of this target as a fraction of the wave's speed.</summary>
        public float SpeedIncrement;

        /// <summary>Seconds until the target appears.</summary>
        public float AliveDelay;
        public int CurrentRailIndex;

        public void MoveToStart(bool startsAtLeft)
        {
            Transform.Position = Transform.Position with { X = startsAtLeft ? Left : Right };
            IsMovingRight = startsAtLeft;
        }

        public void ReviveRequest(float delay) => AliveDelay = delay;

        public void Revive(Sprite? sprite)
        {
            Renderer.Sprite = sprite;
            Collider.Enabled = true;
            Alive = true;
            MarkedForKill = false;

            var stuckArrow = Transform.Object.GetBelow<TargetRangeArrow>(inactive: true);
            if (stuckArrow is not null) Game.ZelkDestroy(stuckArrow.Object);
            Transform.Object.SetActive(true);
        }

        /// <summary>
        /// Marks the target as hit. It shows its broken sprite and disappears at the end of the rail.
        /// </summary>
        public void KillRequest(Sprite? brokenSprite)
        {
            if (brokenSprite is not null) Renderer.Sprite = brokenSprite;
            Collider.Enabled = false;
            MarkedForKill = true;
        }

        public void Kill()
        {
            Alive = false;
            AliveDelay = 0;
            Transform.Object.SetActive(false);
        }

        public override string ToString() => Type.ToString();
    }

    static float GetRandomSpeedIncrement() => Rng.Range(0.3f, 0.6f);

    /// <summary>Collects the rails and the targets on them from the scene.</summary>
    void FindTargets()
    {
        for (int i = 0; i < rails.Length; i++)
        {
            var rail = _RailsParent.Transform[i];
            rails[i] = new(3 * (i + 1), rail);
            var railBounds = rail.Object.Get<SpriteRenderer>()!.Bounds;

            foreach (var target in rail.Children.ToArray())
            {
                var type = Enum.Parse<EnemyType>(target.Object.Name["target".Length..]);
                var originalSprite = target.Object.Get<SpriteRenderer>()!.Sprite;
                var brokenSprites = target.Object.Get<SpriteContainer>()!.Sprites;
                enemyDefs[(int)type] = new(scorePoints[(int)type], originalSprite, brokenSprites);
                AddTarget(type, target, railBounds.Min.X, railBounds.Max.X, i);
            }
        }
    }

    void AddTarget(EnemyType type, Transform target, float left, float right, int railIndex)
    {
        var enemy = new EnemyInstance(type, target, left, right)
        {
            SpeedIncrement = GetRandomSpeedIncrement(),
            IsMovingRight = ZelkRandom.Bool(),
        };

        // The first child is the bullseye.
        target.Object.GetOrAdd<OnTriggerCallback>().Enter = OnTargetHit;
        target[0].Object.GetOrAdd<OnTriggerCallback>().Enter = OnTargetHit;
        SetEnemyRail(enemy, railIndex);
        enemy.Kill();
        _Enemies.Add(enemy);
    }

    /// <summary>Adds another target of a type that already exists, on a random rail.</summary>
    void AddCopy(EnemyType type)
    {
        var original = _Enemies.Find(enemy => enemy.Type == type)!;
        int railIndex = Rng.Range(0, rails.Length);
        var copy = original.Transform.Object.TemplateNode!.BuildAsChildOf(rails[railIndex].Transform);
        AddTarget(type, copy.Transform, original.Left, original.Right, railIndex);
    }

    /// <summary>Moves a target to another rail and keeps its height above the rail.</summary>
    void SetEnemyRail(EnemyInstance enemy, int railIndex)
    {
        var rail = rails[railIndex].Transform;
        float heightAboveRail = enemy.Transform.LocalPosition.Y;
        enemy.Transform.SetParent(rail);
        enemy.Transform.LocalPosition = enemy.Transform.LocalPosition with { Y = heightAboveRail };
        enemy.CurrentRailIndex = railIndex;
        enemy.Renderer.Order = rail.Object.Get<SpriteRenderer>()!.Order + 1;
    }

    /// <summary>Moves a target, or shows it when its delay has passed.</summary>
    void UpdateTarget(EnemyInstance enemy)
    {
        if (!enemy.Alive)
        {
            if (enemy.AliveDelay <= 0) return;
            enemy.AliveDelay -= Time.DeltaTime;
            if (enemy.AliveDelay <= 0) enemy.Revive(enemyDefs[(int)enemy.Type].OriginalSprite);
            return;
        }

        bool reachedEnd = MoveAlongRail(enemy, enemy.MarkedForKill ? hitTargetSpeed : 1);
        if (!reachedEnd) return;

        if (enemy.MarkedForKill)
        {
            enemy.Kill();
            return;
        }
        enemy.IsMovingRight = !enemy.IsMovingRight;
        SetEnemyRail(enemy, Rng.Range(0, rails.Length));
    }

    /// <summary>Moves a target for one frame. Returns true if it has reached the end of its rail.</summary>
    bool MoveAlongRail(EnemyInstance enemy, float speedFactor)
    {
        float waveSpeed = waves[_CurrentWaveIndex].Speed;
        float distance = enemy.SpeedIncrement * waveSpeed * speedFactor * Game.Clock.deltaTime;
        float end = enemy.IsMovingRight ? enemy.Right : enemy.Left;
        float x = enemy.Transform.Position.X;
        x = enemy.IsMovingRight ? MathF.Min(x + distance, end) : MathF.Max(x - distance, end);
        enemy.Transform.Position = enemy.Transform.Position with { X = x };
        return MathF.Abs(end - x) < 0.1f;
    }
}
