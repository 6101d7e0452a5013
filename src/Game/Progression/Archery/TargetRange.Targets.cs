namespace Tormalyn;

/// <summary>The targets and their rails.</summary>
public partial class TargetRange
{
    const float markedSpeed = 2.25f;

    readonly record struct Rail(int ScoreIncrement, Transform Transform);

    /// <summary>What a kind is worth, whole and broken.</summary>
    readonly record struct EnemyDef(int ScorePoints, Sprite? OriginalSprite, List<Sprite> BrokenSprites);

    static readonly int[] scorePoints = [20, 5, 5, 10, 10];

    readonly Rail[] rails = new Rail[4];
    readonly EnemyDef[] kinds = new EnemyDef[scorePoints.Length];
    readonly List<EnemyInstance> _Enemies = [];

    class EnemyInstance(EnemyType type, Transform transform, float left, float right)
    {
        public readonly EnemyType Type = type;
        public readonly Transform Transform = transform;
        public readonly float Left = left, Right = right;
        public readonly SpriteRenderer Renderer = transform.Object.Get<SpriteRenderer>()!;
        public readonly Collider Collider = transform.Object.Get<Collider>()!;

        public bool Alive, MarkedForKill, GoesRight;

        /// <summary>Its own share of the speed of the round, and the seconds until it shows up.</summary>
        public float SpeedIncrement, AliveDelay;
        public int CurrentRailIndex;

        public void StartAt(bool left)
        {
            Transform.Position = Transform.Position with { X = left ? Left : Right };
            GoesRight = left;
        }

        public void ReviveRequest(float delay) => AliveDelay = delay;

        public void Revive(Sprite? picture)
        {
            (Renderer.Sprite, Collider.Enabled, Alive, MarkedForKill) = (picture, true, true, false);
            if (Transform.Object.GetBelow<TargetRangeArrow>(inactive: true) is { } stuck) Game.ZelkDestroy(stuck.Object);
            Transform.Object.SetActive(true);
        }

        /// <summary>Hit, it shows so, and leaves quickly.</summary>
        public void KillRequest(Sprite? picture)
        {
            if (picture is not null) Renderer.Sprite = picture;
            (Collider.Enabled, MarkedForKill) = (false, true);
        }

        public void Kill()
        {
            (Alive, AliveDelay) = (false, 0);
            Transform.Object.SetActive(false);
        }

        public override string ToString() => Type.ToString();
    }

    static float GetRandomSpeedIncrement() => Rng.Range(0.3f, 0.6f);

    void FindTargets()
    {
        for (int i = 0; i < rails.Length; i++)
        {
            var rail = _RailsParent.Transform[i];
            rails[i] = new(3 * (i + 1), rail);
            var reach = rail.Object.Get<SpriteRenderer>()!.Bounds;
            foreach (var target in rail.Children.ToArray())
            {
                var type = Enum.Parse<EnemyType>(target.Object.Name["target".Length..]);
                kinds[(int)type] = new(scorePoints[(int)type], target.Object.Get<SpriteRenderer>()!.Sprite,
                    target.Object.Get<SpriteContainer>()!.Sprites);
                Add(type, target, reach.Min.X, reach.Max.X, i);
            }
        }
    }

    void Add(EnemyType type, Transform target, float left, float right, int rail)
    {
        var enemy = new EnemyInstance(type, target, left, right)
        {
            SpeedIncrement = GetRandomSpeedIncrement(), GoesRight = ZelkRandom.Bool(),
        };
        target.Object.GetOrAdd<OnTriggerCallback>().Enter = OnTargetHit;
        target[0].Object.GetOrAdd<OnTriggerCallback>().Enter = OnTargetHit;
        SetEnemyRail(enemy, rail);
        enemy.Kill();
        _Enemies.Add(enemy);
    }

    void AddCopy(EnemyType type)
    {
        var model = _Enemies.Find(enemy => enemy.Type == type)!;
        int rail = Rng.Range(0, rails.Length);
        Add(type, model.Transform.Object.TemplateNode!.BuildAsChildOf(rails[rail].Transform).Transform, model.Left, model.Right, rail);
    }

    /// <summary>As high above one rail as above another.</summary>
    void SetEnemyRail(EnemyInstance enemy, int rail)
    {
        float height = enemy.Transform.LocalPosition.Y;
        enemy.Transform.SetParent(rails[rail].Transform);
        enemy.Transform.LocalPosition = enemy.Transform.LocalPosition with { Y = height };
        enemy.CurrentRailIndex = rail;
        enemy.Renderer.Order = rails[rail].Transform.Object.Get<SpriteRenderer>()!.Order + 1;
    }

    void Advance(EnemyInstance enemy)
    {
        if (!enemy.Alive)
        {
            if (enemy.AliveDelay > 0 && (enemy.AliveDelay -= Time.DeltaTime) <= 0) enemy.Revive(kinds[(int)enemy.Type].OriginalSprite);
            return;
        }
        if (!Slide(enemy, enemy.MarkedForKill ? markedSpeed : 1)) return;
        if (enemy.MarkedForKill)
        {
            enemy.Kill();
            return;
        }
        enemy.GoesRight = !enemy.GoesRight;
        SetEnemyRail(enemy, Rng.Range(0, rails.Length));
    }

    /// <summary>True at the end of the rail.</summary>
    bool Slide(EnemyInstance enemy, float haste)
    {
        float step = enemy.SpeedIncrement * waves[_CurrentWaveIndex].Speed * haste * Game.Clock.deltaTime;
        float end = enemy.GoesRight ? enemy.Right : enemy.Left, x = enemy.Transform.Position.X;
        x = enemy.GoesRight ? MathF.Min(x + step, end) : MathF.Max(x - step, end);
        enemy.Transform.Position = enemy.Transform.Position with { X = x };
        return MathF.Abs(end - x) < 0.1f;
    }
}
