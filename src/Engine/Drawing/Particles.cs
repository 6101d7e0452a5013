namespace Engine;

/// <summary>
/// Emits many small sprites, such as sparks or dust. The particles move together with the object. Properties that have
/// a minimum and a maximum get a random value between them for each particle.
/// </summary>
public sealed class Particles : Renderer
{
    /// <summary>
    /// The position is relative to the object. If the object is rotated or scaled later, existing particles don't
    /// change.
    /// </summary>
    struct Particle
    {
        public Vector2 Position;
        public Vector2 Velocity;
        public float Age;
        public float Lifetime;
        public float Size;
        public float Angle;
        public float RotationSpeed;
        public int SpriteIndex;
    }

    Particle[] particles = [];
    int count;

    /// <summary>The number of particles to emit. The fraction is left for the next frame.</summary>
    float dueParticles;

    /// <summary>Each particle shows one of these sprites at random.</summary>
    public Sprite[] Sprites = [];
    public Color Color = Color.White;

    /// <summary>The number of particles that <see cref="Play"/> emits.</summary>
    public int BurstCount;

    /// <summary>The number of particles that are emitted per second, without a call of <see cref="Play"/>.</summary>
    public float ParticlesPerSecond;

    /// <summary>The maximum number of particles at the same time.</summary>
    public int MaxCount = 32;

    /// <summary>The center of the area in which the particles appear, relative to the object.</summary>
    public Vector2 Offset;

    /// <summary>The size of the area in which the particles appear.</summary>
    public Vector2 SpawnArea;

    /// <summary>The direction in which the particles fly, in degrees: 0 is up, 90 is left.</summary>
    public float Direction;

    /// <summary>The maximum difference from <see cref="Direction"/>, in degrees. 180 allows all directions.</summary>
    public float Spread = 180;

    /// <summary>The minimum and the maximum lifetime of a particle, in seconds.</summary>
    public Vector2 Lifetime = Vector2.One;

    /// <summary>The minimum and the maximum speed of a new particle, in units per second.</summary>
    public Vector2 Speed = Vector2.One;

    /// <summary>The minimum and the maximum size of a new particle. 1 is the size of the sprite.</summary>
    public Vector2 Size = Vector2.One;

    /// <summary>The minimum and the maximum rotation speed of a particle, in degrees per second.</summary>
    public Vector2 Spin;

    /// <summary>Changes the velocity of all particles, like gravity. In units per second, per second.</summary>
    public Vector2 Acceleration;

    /// <summary>The size of a particle at the end of its lifetime. 1 is the size that it had at first.</summary>
    public float EndScale = 1;

    /// <summary>
    /// The fraction of its lifetime after which a particle begins to fade out. With 1, it never does.
    /// </summary>
    public float FadeStart = 0.6f;

    public int Count => count;

    public override Bounds Bounds
    {
        get
        {
            float maxDistance = Speed.Y * Lifetime.Y;
            return new Bounds(Transform.Position, new Vector3(SpawnArea / 2 + new Vector2(maxDistance), 0));
        }
    }

    /// <summary>Removes all particles and emits new ones.</summary>
    public void Play()
    {
        count = 0;
        for (int i = 0; i < BurstCount; i++) Emit();
    }

    protected internal override void OnDisable() => count = 0;

    protected internal override void OnFrame()
    {
        float deltaTime = Time.DeltaTime;
        for (int i = count - 1; i >= 0; i--)
        {
            ref var particle = ref particles[i];
            particle.Age += deltaTime;
            if (particle.Age >= particle.Lifetime)
            {
                // Replace the expired particle with the last one, so that the others don't have to move.
                count--;
                particle = particles[count];
                continue;
            }
            particle.Velocity += Acceleration * deltaTime;
            particle.Position += particle.Velocity * deltaTime;
            particle.Angle += particle.RotationSpeed * deltaTime;
        }

        dueParticles += ParticlesPerSecond * deltaTime;
        while (dueParticles >= 1)
        {
            Emit();
            dueParticles--;
        }
    }

    protected internal override void Draw(DrawList list)
    {
        var origin = new Vector2(Transform.Position.X, Transform.Position.Y);
        for (int i = 0; i < count; i++)
        {
            ref var particle = ref particles[i];
            float progress = particle.Age / particle.Lifetime;
            float pixelSize = particle.Size * (1 + (EndScale - 1) * progress) / Sprite.PixelsPerUnit;
            float opacity = progress <= FadeStart ? 1 : (1 - progress) / (1 - FadeStart);

            var (sin, cos) = Rotations.SinCos(particle.Angle);
            var pixelRight = new Vector2(cos, sin) * pixelSize;
            var pixelUp = new Vector2(-sin, cos) * pixelSize;
            list.Add(Sprites[particle.SpriteIndex], origin + particle.Position, pixelRight, pixelUp,
                Color with { A = Color.A * opacity });
        }
    }

    void Emit()
    {
        if (particles.Length != MaxCount) Array.Resize(ref particles, MaxCount);
        if (count >= MaxCount || Sprites.Length == 0) return;

        // Keep the order of the random numbers, so that the same seed still gives the same game.
        float objectAngle = Transform.Angle;
        float scale = MathF.Abs(Transform.Scale.X);
        float direction = (objectAngle + Direction + Rng.Range(-Spread, Spread)) * MathF.PI / 180;
        var start = Offset + new Vector2(Rng.Range(-0.5f, 0.5f), Rng.Range(-0.5f, 0.5f)) * SpawnArea;
        particles[count] = new Particle
        {
            Position = Rotate(start, objectAngle) * scale,
            Velocity = new Vector2(-MathF.Sin(direction), MathF.Cos(direction)) * GetRandomValue(Speed) * scale,
            Lifetime = GetRandomValue(Lifetime),
            Size = GetRandomValue(Size) * scale,
            Angle = Spin == default ? 0 : Rng.Range(0, MathF.Tau),
            RotationSpeed = GetRandomValue(Spin) * MathF.PI / 180,
            SpriteIndex = Rng.Range(0, Sprites.Length),
        };
        count++;
    }

    static Vector2 Rotate(Vector2 vector, float degrees)
    {
        var (sin, cos) = Rotations.SinCos(degrees * MathF.PI / 180);
        return new Vector2(vector.X * cos - vector.Y * sin, vector.X * sin + vector.Y * cos);
    }

    static float GetRandomValue(Vector2 range) => Rng.Range(range.X, range.Y);
}
