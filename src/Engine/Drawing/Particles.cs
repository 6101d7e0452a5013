namespace Engine;

/// Many small pictures that fly out of a place: all at once when it plays, or so many a second. They keep to their object.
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

    /// How many fly out when it plays, and how many each second.
    public int Burst;
    public float Rate;

    /// There are never more than this.
    public int Most = 32;

    /// The area that they come out of, seen from the object.
    public Vector2 Offset, Area;

    /// Degrees from upward, counter-clockwise, and how far to both sides they stray.
    public float Direction, Stray = 180;

    // Each of them is somewhere between the two numbers: seconds, units a second, sizes, degrees a second.
    public Vector2 Life = Vector2.One, Speed = Vector2.One, Size = Vector2.One, Spin;

    /// What pulls at them all the time, in units a second per second.
    public Vector2 Pull;

    /// How large they are at their end, in shares of their size.
    public float Growth = 1;

    /// How soon they fade, in shares of their life; 1 is not at all.
    public float FadesFrom = 0.6f;

    public int Count => count;

    public override Bounds Bounds => new(Transform.Position, new Vector3(Area / 2 + new Vector2(Speed.Y * Life.Y), 0));

    public void Play()
    {
        count = 0;
        for (int i = 0; i < Burst; i++) Add();
    }

    protected internal override void OnDisable() => count = 0;

    void Add()
    {
        if (bits.Length != Most) Array.Resize(ref bits, Most);
        if (count >= Most || Sprites.Length == 0) return;
        float turned = Transform.Angle, scale = MathF.Abs(Transform.Scale.X),
            way = (turned + Direction + Chance.Range(-Stray, Stray)) * MathF.PI / 180;
        var from = Offset + new Vector2(Chance.Range(-0.5f, 0.5f), Chance.Range(-0.5f, 0.5f)) * Area;
        var (sin, cos) = Rotations.SinCos(turned * MathF.PI / 180);
        bits[count++] = new Bit
        {
            At = new Vector2(from.X * cos - from.Y * sin, from.X * sin + from.Y * cos) * scale,
            Speed = new Vector2(-MathF.Sin(way), MathF.Cos(way)) * Between(Speed) * scale,
            Life = Between(Life),
            Size = Between(Size) * scale,
            Angle = Spin == default ? 0 : Chance.Range(0, MathF.Tau),
            Spin = Between(Spin) * MathF.PI / 180,
            Picture = Chance.Range(0, Sprites.Length),
        };
    }

    static float Between(Vector2 range) => Chance.Range(range.X, range.Y);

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
            bit.Speed += Pull * time;
            bit.At += bit.Speed * time;
            bit.Angle += bit.Spin * time;
        }
        for (due += Rate * time; due >= 1; due--) Add();
    }

    protected internal override void Draw(DrawList list)
    {
        var home = new Vector2(Transform.Position.X, Transform.Position.Y);
        for (int i = 0; i < count; i++)
        {
            ref var bit = ref bits[i];
            float share = bit.Age / bit.Life, size = bit.Size * (1 + (Growth - 1) * share) / Sprite.PixelsPerUnit;
            float fade = share <= FadesFrom ? 1 : (1 - share) / (1 - FadesFrom);
            var (sin, cos) = Rotations.SinCos(bit.Angle);
            list.Add(Sprites[bit.Picture], home + bit.At, new Vector2(cos, sin) * size, new Vector2(-sin, cos) * size,
                Color with { A = Color.A * fade });
        }
    }
}
