namespace Tormalyn;

/// <summary>
/// Fireworks, confetti, balloons and snow over the screen. They ask nothing of a run and don't mind a pause.
/// </summary>
static class CelebrationEffects
{
    public static void RandFireWork() =>
        ShootFireWork(new Vector3(Rng.Range(Game.UIminX, Game.UImaxX), Rng.Range(Game.UIminY, Game.UImaxY), 0),
            Colors.RandConfettiColor());

    /// <summary>Quieter than the bomb whose sound it has: a show of them would drown the music.</summary>
    public static void ShootFireWork(Vector3 pos, Color color)
    {
        Game.SoundM.Play2DSound(E.SoundList.Explosion, 0.4f);
        if (Game.GetGeneric<SpriteRenderer>("fxFireWork", pos, Quaternion.Identity) is not { } fire) return;
        fire.Color = color;
        float size = Rng.Range(0.3f, 0.5f);
        fire.Transform.LocalScale = new Vector3(size, size, 0);
        Game.TimedGenericPoolDestroy(fire, 1);
    }

    public static void FireWorkShow() => Game.StartCR(FireWorkShowCR());

    static IEnumerator<Wait> FireWorkShowCR()
    {
        for (int i = 0; i < 15; i++)
        {
            RandFireWork();
            yield return Wait.Seconds(Rng.Range(0.05f, 0.2f));
        }
    }

    public static void FireConfetti(int amount, float gravity, float spreadOnY, float Weight) =>
        Game.StartCR(FireConfettiCR(amount, gravity, spreadOnY, Weight));

    static IEnumerator<Wait> FireConfettiCR(int amount, float gravity, float spreadOnY, float Weight)
    {
        List<Game.FXParticle> bits = new(amount);
        for (int i = 0; i < amount; i++)
            if (TakeParticle("fxConfettiBit", Game.UImaxY, Game.UImaxY + spreadOnY, Weight) is { } bit)
            {
                bit.sr.Color = Colors.RandConfettiColor();
                LetSpin(bit);
                bits.Add(bit);
            }
        while (bits.Count > 0)
        {
            float time = Game.Clock.deltaTime;
            for (int i = bits.Count - 1; i >= 0; i--)
                if (!Drift(bits[i], 0.1f, time, -gravity * time - bits[i].weight, spins: true) || bits[i].t.Position.Y < Game.UIminY)
                    GiveBack(bits, i, "fxConfettiBit");
            yield return Wait.Frame;
        }
    }

    public static void FireBalloons(int amount, float gravity, float spreadOnY, float Weight) =>
        Game.StartCR(FireBalloonsCR(amount, gravity, spreadOnY, Weight));

    static IEnumerator<Wait> FireBalloonsCR(int amount, float gravity, float spreadOnY, float Weight)
    {
        List<Game.FXParticle> balloons = new(amount);
        for (int i = 0; i < amount; i++)
            if (TakeParticle("fxBalloon", Game.UIminY - spreadOnY, Game.UIminY, Weight) is { } balloon)
            {
                balloon.sr.Color = Colors.RandConfettiColor();
                balloons.Add(balloon);
            }
        while (balloons.Count > 0)
        {
            float time = Game.Clock.deltaTime;
            for (int i = balloons.Count - 1; i >= 0; i--)
                if (!Drift(balloons[i], 0.4f, time, -gravity * time - balloons[i].weight, spins: false)
                    || balloons[i].t.Position.Y > Game.UImaxY + 1)
                    GiveBack(balloons, i, "fxBalloon");
            yield return Wait.Frame;
        }
    }

    /// <summary>Lets it snow, or lets it stop: what is in the air still comes down.</summary>
    public static void DropSnow(int spawnAmount, float scaleMin, float scaleMax, float spawnRate,
        float gravity, float spreadOnY, float Weight)
    {
        if (!Game.droppingSnowComplete) Game.droppingSnow = false;
        else
        {
            Game.droppingSnowComplete = false;
            Game.StartCR(DropSnowCR(spawnAmount, scaleMin, scaleMax, spawnRate, gravity, Weight));
        }
    }

    static IEnumerator<Wait> DropSnowCR(int spawnAmount, float scaleMin, float scaleMax, float spawnRate, float gravity, float Weight)
    {
        Game.droppingSnow = true;
        List<Game.FXParticle> flakes = [];
        float countdown = 0;
        while (Game.droppingSnow || flakes.Count > 0)
        {
            float time = Time.DeltaTime;
            countdown -= time;
            if (Game.droppingSnow && countdown <= 0)
            {
                for (int i = 0; i < spawnAmount; i++)
                    if (TakeParticle("fxSnowBit", Game.UImaxY, Game.UImaxY + Rng.Range(0.1f, 0.3f), Weight) is { } flake)
                    {
                        LetSpin(flake);
                        float size = Rng.Range(scaleMin, scaleMax);
                        flake.t.LocalScale = new Vector3(size, size, 0);
                        flakes.Add(flake);
                    }
                countdown = spawnRate;
            }
            for (int i = flakes.Count - 1; i >= 0; i--)
                if (!Drift(flakes[i], 0.1f, time, (-gravity * time - flakes[i].weight) * time, spins: true)
                    || flakes[i].t.Position.Y < Game.UIminY)
                    GiveBack(flakes, i, "fxSnowBit");
            yield return Wait.Frame;
        }
        Game.droppingSnowComplete = true;
    }

    static Game.FXParticle? TakeParticle(string name, float low, float high, float weight)
    {
        if (Game.GetGeneric<SpriteRenderer>(name, new Vector3(Rng.Range(Game.UIminX, Game.UImaxX), Rng.Range(low, high), 0),
            Quaternion.Identity) is not { } sprite)
            return null;
        return new Game.FXParticle(sprite) { weight = Rng.Range(weight * 0.5f, weight) };
    }

    static void LetSpin(Game.FXParticle particle)
    {
        particle.sr.FlipX = ZelkRand.Bool();
        particle.maxZRot = Rng.Range(0, 90);
        particle.rotDir = ZelkRand.Bool() ? 1 : -1;
        particle.rotSpeed = Rng.Range(0, 90);
    }

    /// <summary>False when somebody has cleared it away meanwhile.</summary>
    static bool Drift(Game.FXParticle particle, float reach, float time, float rise, bool spins)
    {
        if (!particle.t.Exists()) return false;
        particle.curXTimer -= time;
        if (particle.curXTimer <= 0) particle.newRandX(reach);
        if (spins) particle.UpdateRot();
        var place = particle.t.Position;
        particle.t.Position = new Vector3(place.X + particle.xVelocity * time, place.Y + rise, 0);
        return true;
    }

    static void GiveBack(List<Game.FXParticle> particles, int index, string name)
    {
        if (particles[index].sr.Exists()) Game.GenericDead(particles[index].sr, name);
        particles.RemoveAt(index);
    }
}
