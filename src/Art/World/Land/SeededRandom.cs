namespace Art;

static partial class World
{
    /// <summary>Chance that falls the same way every time, so that a drawing never changes by itself.</summary>
    public sealed class SeededRandom(int seed)
    {
        readonly Random random = new(seed * 7919 + 17);

        public float Between(float low, float high) => low + (high - low) * random.NextSingle();
        public float Jitter(float most) => Between(-most, most);
        public bool Chance(float share) => random.NextSingle() < share;
        public int Next(int count) => random.Next(count);
        public T Pick<T>(params ReadOnlySpan<T> choices) => choices[random.Next(choices.Length)];
    }
}
