namespace Art;

static partial class World
{
    /// <summary>Random numbers from a fixed seed, so that a drawing never changes.</summary>
    public sealed class SeededRandom(int seed)
    {
        readonly Random random = new(seed * 7919 + 17);

        public float Between(float low, float height) => low + (height - low) * random.NextSingle();
        public float Jitter(float max) => Between(-max, max);
        public bool Chance(float fraction) => random.NextSingle() < fraction;
        public int Next(int count) => random.Next(count);
        public T Pick<T>(params ReadOnlySpan<T> choices) => choices[random.Next(choices.Length)];
    }
}
