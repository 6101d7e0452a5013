/*
 * Runs screen-wide effects as coroutines that own lists of moving sprites. A public method starts
 * a routine, which takes sprites through SpawnParticle, moves them once a frame with MoveParticle
 * and gives them up with RemoveParticle once they pass an edge of the UI camera's area; confetti
 * and balloon routines end when their list is empty. Fireworks aren't moved and only get a timed
 * removal. Bursts of confetti or balloons keep separate lists and can overlap, while two flags in
 * Game limit snow to one snowfall at a time.
 */
namespace Tormalyn;

/// <summary>
/// Shows fireworks, confetti, balloons and snow over the whole screen. These effects also work outside of runs and
/// during a pause.
/// </summary>
static class CelebrationEffects
{
    /// <summary>
    /// These names are used both to take a sprite and to give it back, so a routine must pass the
    /// same one to SpawnParticle and RemoveParticle.
    /// </summary>
    const string confettiPrefab = "fxConfettiBit";
    const string balloonPrefab = "fxBalloon";
    const string snowPrefab = "fxSnowBit";

    public static void RandFireWork()
    {
        float x = Rng.Range(Game.UIminX, Game.UImaxX);
        float y = Rng.Range(Game.UIminY, Game.UImaxY);
        ShootFireWork(new Vector3(x, y, 0), Colors.RandConfettiColor());
    }

    /// <summary>
    /// The sound plays even if no sprite is available and the method returns early.
    /// </summary>
    public static void ShootFireWork(Vector3 pos, Color color)
    {
        // The sound is quieter than a real explosion, so that many fireworks don't drown out the music.
        const float volume = 0.4f;
        Game.SoundM.Play2DSound(E.SoundList.Explosion, volume);

        if (Game.GetGeneric<SpriteRenderer>("fxFireWork", pos, Quaternion.Identity) is not { } firework) return;
        firework.Color = color;
        float size = Rng.Range(0.3f, 0.5f);
        firework.Transform.LocalScale = new Vector3(size, size, 0);
        Game.TimedGenericPoolDestroy(firework, 1);
    }

    public static void FireWorkShow() => Game.StartCR(FireWorkShowCR());

    /// <summary>
    /// With 15 fireworks and pauses of 0.05 to 0.2 seconds, the last one starts about 0.7 to 2.8
    /// seconds after the first.
    /// </summary>
    static IEnumerator<Wait> FireWorkShowCR()
    {
        const int fireworkCount = 15;
        for (int i = 0; i < fireworkCount; i++)
        {
            RandFireWork();
            yield return Wait.Seconds(Rng.Range(0.05f, 0.2f));
        }
    }

    public static void FireConfetti(int amount, float gravity, float spreadOnY, float Weight) =>
        Game.StartCR(FireConfettiCR(amount, gravity, spreadOnY, Weight));

    /// <summary>
    /// An amount of 0 ends the routine at once. A negative amount throws, since it is also the
    /// list's capacity.
    /// </summary>
    static IEnumerator<Wait> FireConfettiCR(int amount, float gravity, float spreadOnY, float Weight)
    {
        List<Game.FXParticle> particles = new(amount);
        for (int i = 0; i < amount; i++)
        {
            // Random heights above the upper edge stagger the arrival: with an edge at 5 and a
            // spread of 3, pieces start between 5 and 8.
            var particle = SpawnParticle(confettiPrefab, Game.UImaxY, Game.UImaxY + spreadOnY, Weight);
            if (particle is null) continue;
            particle.sr.Color = Colors.RandConfettiColor();
            SetRandomRotation(particle);
            particles.Add(particle);
        }

        while (particles.Count > 0)
        {
            // The clock keeps ticking while isPaused is set, so the pieces keep falling during a
            // pause.
            float deltaTime = Game.Clock.deltaTime;
            // Runs backwards because RemoveParticle shifts all later entries down by one.
            for (int i = particles.Count - 1; i >= 0; i--)
            {
                // The weight is a distance per frame here, and only gravity is scaled by time.
                // With gravity 2, a frame of 0.02 and weight 0.01 the piece moves by -0.05.
                float deltaY = -gravity * deltaTime - particles[i].weight;
                bool exists = MoveParticle(particles[i], 0.1f, deltaTime, deltaY, rotates: true);
                // The order matters: the position is only read if the particle still exists.
                if (!exists || particles[i].t.Position.Y < Game.UIminY) RemoveParticle(particles, i, confettiPrefab);
            }
            yield return Wait.Frame;
        }
    }

    public static void FireBalloons(int amount, float gravity, float spreadOnY, float Weight) =>
        Game.StartCR(FireBalloonsCR(amount, gravity, spreadOnY, Weight));

    /// <summary>
    /// Balloons must get a net upward movement, which takes a negative gravity larger than the
    /// weight, because they are only removed above the screen. Gravity -2, a frame of 0.02 and
    /// weight 0.01 give +0.03.
    /// </summary>
    static IEnumerator<Wait> FireBalloonsCR(int amount, float gravity, float spreadOnY, float Weight)
    {
        List<Game.FXParticle> particles = new(amount);
        for (int i = 0; i < amount; i++)
        {
            var particle = SpawnParticle(balloonPrefab, Game.UIminY - spreadOnY, Game.UIminY, Weight);
            if (particle is null) continue;
            particle.sr.Color = Colors.RandConfettiColor();
            particles.Add(particle);
        }

        while (particles.Count > 0)
        {
            float deltaTime = Game.Clock.deltaTime;
            for (int i = particles.Count - 1; i >= 0; i--)
            {
                float deltaY = -gravity * deltaTime - particles[i].weight;
                bool exists = MoveParticle(particles[i], 0.4f, deltaTime, deltaY, rotates: false);
                if (!exists || particles[i].t.Position.Y > Game.UImaxY + 1) RemoveParticle(particles, i, balloonPrefab);
            }
            yield return Wait.Frame;
        }
    }

    /// <summary>
    /// Starts a snowfall, or stops the current one. Flakes that are already in the air continue to fall.
    /// </summary>
    public static void DropSnow(int spawnAmount, float scaleMin, float scaleMax, float spawnRate,
        float gravity, float spreadOnY, float Weight)
    {
        // The flag stays false until the last flake is gone. A call during that time only repeats
        // the stop and doesn't start new snow.
        if (Game.droppingSnowComplete)
        {
            Game.droppingSnowComplete = false;
            Game.StartCR(DropSnowCR(spawnAmount, scaleMin, scaleMax, spawnRate, gravity, Weight));
        }
        else
        {
            Game.droppingSnow = false;
        }
    }

    static IEnumerator<Wait> DropSnowCR(
        int spawnAmount, float scaleMin, float scaleMax, float spawnRate, float gravity, float Weight)
    {
        Game.droppingSnow = true;
        List<Game.FXParticle> flakes = [];
        // Starting at 0 makes the first batch appear in the first frame.
        float secondsUntilSpawn = 0;
        while (Game.droppingSnow || flakes.Count > 0)
        {
            float deltaTime = Time.DeltaTime;
            secondsUntilSpawn -= deltaTime;
            if (Game.droppingSnow && secondsUntilSpawn <= 0)
            {
                for (int i = 0; i < spawnAmount; i++) SpawnFlake(flakes, scaleMin, scaleMax, Weight);
                // Despite its name, spawnRate is the number of seconds between batches: 0.5 with a
                // spawnAmount of 10 gives 10 flakes about every half second.
                secondsUntilSpawn = spawnRate;
            }

            for (int i = flakes.Count - 1; i >= 0; i--)
            {
                // Unlike for confetti, the weight is multiplied by the frame time, so it acts as a
                // speed per second.
                float deltaY = (-gravity * deltaTime - flakes[i].weight) * deltaTime;
                bool exists = MoveParticle(flakes[i], 0.1f, deltaTime, deltaY, rotates: true);
                if (!exists || flakes[i].t.Position.Y < Game.UIminY) RemoveParticle(flakes, i, snowPrefab);
            }
            yield return Wait.Frame;
        }
        Game.droppingSnowComplete = true;
    }

    static void SpawnFlake(List<Game.FXParticle> flakes, float scaleMin, float scaleMax, float maxWeight)
    {
        var flake = SpawnParticle(snowPrefab, Game.UImaxY, Game.UImaxY + Rng.Range(0.1f, 0.3f), maxWeight);
        if (flake is null) return;
        SetRandomRotation(flake);
        float size = Rng.Range(scaleMin, scaleMax);
        flake.t.LocalScale = new Vector3(size, size, 0);
        flakes.Add(flake);
    }

    /// <summary>Takes a particle from the pool, and puts it at a random position between two heights.</summary>
    static Game.FXParticle? SpawnParticle(string prefabName, float minY, float maxY, float maxWeight)
    {
        var position = new Vector3(Rng.Range(Game.UIminX, Game.UImaxX), Rng.Range(minY, maxY), 0);
        if (Game.GetGeneric<SpriteRenderer>(prefabName, position, Quaternion.Identity) is not { } sprite) return null;
        // The weight lies between half the maximum and the maximum, so that particles of one burst
        // move at different speeds.
        return new Game.FXParticle(sprite) { weight = Rng.Range(maxWeight * 0.5f, maxWeight) };
    }

    static void SetRandomRotation(Game.FXParticle particle)
    {
        particle.sr.FlipX = ZelkRand.Bool();
        particle.maxZRot = Rng.Range(0, 90);
        particle.rotDir = ZelkRand.Bool() ? 1 : -1;
        particle.rotSpeed = Rng.Range(0, 90);
    }

    /// <summary>
    /// Moves a particle for one frame. Returns false if it was destroyed, for example at the end of a run.
    /// </summary>
    /// <param name="maxSpeedX">Maximum horizontal speed. The speed changes at random from time to time.</param>
    static bool MoveParticle(Game.FXParticle particle, float maxSpeedX, float deltaTime, float deltaY, bool rotates)
    {
        if (!particle.t.Exists()) return false;
        particle.curXTimer -= deltaTime;
        if (particle.curXTimer <= 0) particle.newRandX(maxSpeedX);
        if (rotates) particle.UpdateRot();

        var position = particle.t.Position;
        // deltaY is already the distance for this frame, while xVelocity is a speed and still
        // needs the frame time.
        particle.t.Position = new Vector3(position.X + particle.xVelocity * deltaTime, position.Y + deltaY, 0);
        return true;
    }

    /// <summary>Removes a particle from the list and returns it to its pool.</summary>
    static void RemoveParticle(List<Game.FXParticle> particles, int index, string prefabName)
    {
        // A destroyed sprite must not go back to the pool, but its entry is still removed, or the
        // routine would never end.
        if (particles[index].sr.Exists()) Game.GenericDead(particles[index].sr, prefabName);
        particles.RemoveAt(index);
    }
}
