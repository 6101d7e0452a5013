namespace Engine;

/// <summary>
/// Many small pictures that fly out of a place: all at once when it plays, or so many a second. They keep to their
/// object.
/// </summary>
public sealed class Particles : Renderer
{
    struct Bit
    {
        public Vector2 At, Speed;
        public float Age, Life, Size, Angle, Spin;
        public int Picture;
    }

    Bit[] bits = [];
    int count;
    float due;

    public Sprite[] Sprites = [];
    public Color Color = Color.White;

    /// <summary>How many fly out when it plays, and how many each second.</summary>
    public int BurstCount;
    public float ParticlesPerSecond;

    /// <summary>There are never more than this.</summary>
    public int MaxCount = 32;

    /// <summary>The area that they come out of, seen from the object.</summary>
    public Vector2 Offset, SpawnArea;

    /// <summary>Degrees from upward, counter-clockwise, and how far to both sides they stray.</summary>
    public float Direction, Spread = 180;

    // Each of them is somewhere between the two numbers: seconds, units a second, sizes, degrees a second.
    public Vector2 Lifetime = Vector2.One, Speed = Vector2.One, Size = Vector2.One, Spin;

    /// <summary>What pulls at them all the time, in units a second per second.</summary>
    public Vector2 Acceleration;

    /// <summary>How large they are at their end, in shares of their size.</summary>
    public float EndScale = 1;

    /// <summary>How soon they fade, in shares of their life; 1 is not at all.</summary>
    public float FadeStart = 0.6f;

    public int Count => count;

    public override Bounds Bounds => new(Transform.Position, new Vector3(SpawnArea / 2 + new Vector2(Speed.Y * Lifetime.Y), 0));

    public void Play()
    {
        count = 0;
        for (int i = 0; i < BurstCount; i++) Add();
    }

    protected internal override void OnDisable() => count = 0;

    void Add()
    {
        if (bits.Length != MaxCount) Array.Resize(ref bits, MaxCount);
        if (count >= MaxCount || Sprites.Length == 0) return;
        float turned = Transform.Angle, scale = MathF.Abs(Transform.Scale.X),
            way = (turned + Direction + Rng.Range(-Spread, Spread)) * MathF.PI / 180;
        var from = Offset + new Vector2(Rng.Range(-0.5f, 0.5f), Rng.Range(-0.5f, 0.5f)) * SpawnArea;
        var (sin, cos) = Rotations.SinCos(turned * MathF.PI / 180);
        bits[count++] = new Bit
        {
            At = new Vector2(from.X * cos - from.Y * sin, from.X * sin + from.Y * cos) * scale,
            Speed = new Vector2(-MathF.Sin(way), MathF.Cos(way)) * Between(Speed) * scale,
            Life = Between(Lifetime),
            Size = Between(Size) * scale,
            Angle = Spin == default ? 0 : Rng.Range(0, MathF.Tau),
            Spin = Between(Spin) * MathF.PI / 180,
            Picture = Rng.Range(0, Sprites.Length),
        };
    }

    static float Between(Vector2 range) => Rng.Range(range.X, range.Y);

    protected internal override void OnFrame()
    {
        float time = Time.DeltaTime;
        for (int i = count - 1; i >= 0; i--)
        {
            ref var bit = ref bits[i];
            bit.Age += time;
            if (bit.Age >= bit.Life)
            {
                bit = bits[--count];
                continue;
            }
            bit.Speed += Acceleration * time;
            bit.At += bit.Speed * time;
            bit.Angle += bit.Spin * time;
        }
        for (due += ParticlesPerSecond * time; due >= 1; due--) Add();
    }

    protected internal override void Draw(DrawList list)
    {
        var home = new Vector2(Transform.Position.X, Transform.Position.Y);
        for (int i = 0; i < count; i++)
        {
            ref var bit = ref bits[i];
            float share = bit.Age / bit.Life, size = bit.Size * (1 + (EndScale - 1) * share) / Sprite.PixelsPerUnit;
            float fade = share <= FadeStart ? 1 : (1 - share) / (1 - FadeStart);
            var (sin, cos) = Rotations.SinCos(bit.Angle);
            list.Add(Sprites[bit.Picture], home + bit.At, new Vector2(cos, sin) * size, new Vector2(-sin, cos) * size,
                Color with { A = Color.A * fade });
        }
    }
}
