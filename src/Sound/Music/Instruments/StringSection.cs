namespace Sound.Music.Instruments;

/// <summary>
/// The strings of a whole section, without the bodies of the instruments. The players sit side by side. Each one has a
/// different vibrato and is slightly out of tune.
/// </summary>
static class StringSection
{
    const int playerCount = 5;
    const int samplesPerUpdate = 64;

    /// <summary>How all players bow at one moment.</summary>
    /// <param name="Tone">Volume of the strings.</param>
    /// <param name="Noise">Volume of the noise that the bows make on the strings.</param>
    /// <param name="SlipSeconds">The brightness. See <see cref="BowedString.GetSlipSeconds"/>.</param>
    public readonly record struct Bowing(double Tone, double Noise, double SlipSeconds);

    /// <summary>Plays a note in stereo.</summary>
    /// <param name="vibrato">Width of the vibrato, as a fraction of the frequency.</param>
    /// <param name="getBowing">Called every 64 samples with the time since the start of the note.</param>
    public static Recording Play(PlayedNote note, double seconds, double vibrato, Func<double, Bowing> getBowing)
    {
        const double secondsPerUpdate = (double)samplesPerUpdate / Recording.SampleRate;
        var noise = new Noise(note.Seed);
        var players = Enumerable.Range(0, playerCount)
            .Select(i => new Player(note.Hz, vibrato, seat: (double)i / (playerCount - 1), noise)).ToArray();
        var left = new float[Recording.GetSampleCount(seconds)];
        var right = new float[left.Length];
        var next = getBowing(0);
        for (var start = 0; start < left.Length; start += samplesPerUpdate)
        {
            var t = (double)start / Recording.SampleRate;
            foreach (var player in players) player.MoveFinger(t);

            // Both volumes move evenly to their next values. Otherwise, each update would click.
            var (tone, noiseLevel, slipSeconds) = next;
            next = getBowing(t + secondsPerUpdate);
            var toneChange = (next.Tone - tone) / samplesPerUpdate;
            var noiseChange = (next.Noise - noiseLevel) / samplesPerUpdate;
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
                left[i] = (float)(tone * leftSum + scratch);
                right[i] = (float)(tone * rightSum + scratch);
                tone += toneChange;
                noiseLevel += noiseChange;
            }
        }
        return new(left, right);
    }

    /// <param name="seat">Stereo position, from 0 (left) to 1 (right).</param>
    sealed class Player(double noteHz, double vibrato, double seat, Noise noise)
    {
        /// <summary>How far the player gets out of tune, as a fraction of the frequency.</summary>
        const double drift = 0.006;

        readonly BowedString bowedString = new(phase: noise.Between(0, 1));
        readonly double driftSpeed = 2 * PI * noise.Between(0.3, 0.8);
        readonly double driftStart = noise.Between(0, 2 * PI);
        readonly double vibratoSpeed = 2 * PI * noise.Between(4.8, 6.2);
        readonly double vibratoStart = noise.Between(0, 2 * PI);
        double hz;

        public double LeftLevel { get; } = 1 - 0.8 * seat;
        public double RightLevel { get; } = 0.2 + 0.8 * seat;

        public void MoveFinger(double t)
        {
            var deviation = drift * Sin(driftSpeed * t + driftStart) + vibrato * Sin(vibratoSpeed * t + vibratoStart);
            hz = noteHz * (1 + deviation);
        }

        public double Next(double slipSeconds) => bowedString.Next(hz, slipSeconds);
    }
}
