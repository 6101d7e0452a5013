namespace Sound.Music.Instruments;

/// <summary>
/// The strings of a whole section, before their sound reaches the bodies of the instruments. The players sit side by
/// side, and each one is slightly out of tune and has a different vibrato.
/// </summary>
static class StringSection
{
    const int playerCount = 5;
    const int samplesPerUpdate = 64;

    /// <summary>How a note is bowed at one moment.</summary>
    /// <param name="Tone">Volume of the strings.</param>
    /// <param name="Noise">Volume of the noise that the bows make on the strings.</param>
    /// <param name="SlipSeconds">Determines the brightness. See <see cref="BowedString.Next"/>.</param>
    public readonly record struct Bowing(double Tone, double Noise, double SlipSeconds);

    /// <param name="vibrato">Width of the vibrato, as a fraction of the frequency.</param>
    /// <param name="getBowing">Called every 64 samples with the time since the start of the note.</param>
    public static Recording Play(PlayedNote note, double seconds, double vibrato,
        Func<double, Bowing> getBowing)
    {
        var noise = new Noise(note.Seed);
        var players = new Player[playerCount];
        for (var i = 0; i < playerCount; i++) players[i] = new(i, note.Hz, vibrato, noise);

        var left = new float[Recording.GetSampleCount(seconds)];
        var right = new float[left.Length];
        var bowing = getBowing(0);
        for (var start = 0; start < left.Length; start += samplesPerUpdate)
        {
            var t = (double)start / Recording.SampleRate;
            foreach (var player in players) player.MoveFinger(t);

            var next = getBowing(t + (double)samplesPerUpdate / Recording.SampleRate);
            var toneChange = (next.Tone - bowing.Tone) / samplesPerUpdate;
            var noiseChange = (next.Noise - bowing.Noise) / samplesPerUpdate;
            var (toneLevel, noiseLevel, slipSeconds) = bowing;
            var end = Min(left.Length, start + samplesPerUpdate);
            for (var i = start; i < end; i++)
            {
                var leftSum = 0.0;
                var rightSum = 0.0;
                foreach (var player in players)
                {
                    var value = player.Next(slipSeconds);
                    leftSum += value * player.LeftLevel;
                    rightSum += value * player.RightLevel;
                }

                var scratch = noiseLevel * noise.White();
                left[i] = (float)(toneLevel * leftSum + scratch);
                right[i] = (float)(toneLevel * rightSum + scratch);
                toneLevel += toneChange;
                noiseLevel += noiseChange;
            }
            bowing = next;
        }
        return new(left, right);
    }

    sealed class Player(int index, double noteHz, double vibrato, Noise noise)
    {
        readonly BowedString bowedString = new(noise.Between(0, 1));
        readonly double driftSpeed = 2 * PI * noise.Between(0.3, 0.8);
        readonly double driftStart = noise.Between(0, 2 * PI);
        readonly double vibratoSpeed = 2 * PI * noise.Between(4.8, 6.2);
        readonly double vibratoStart = noise.Between(0, 2 * PI);
        double hz;

        public double LeftLevel { get; } = 1 - 0.8 * index / (playerCount - 1);
        public double RightLevel { get; } = 0.2 + 0.8 * index / (playerCount - 1);

        public void MoveFinger(double t)
        {
            const double drift = 0.006;
            hz = noteHz * (1 + drift * Sin(driftSpeed * t + driftStart) + vibrato * Sin(vibratoSpeed * t + vibratoStart));
        }

        public double Next(double slipSeconds) => bowedString.Next(hz, slipSeconds);
    }
}
