namespace Tormalyn.Content;

/// <summary>
/// Out of the dark Vell leaps up in a shower of stars, under the game's name, which then rises to its place on the
/// title while the day comes.
/// </summary>
public sealed class OpeningFilm : Component
{
    /// <summary>Seconds from the start.</summary>
    const float burstAt = 0.1f, risesAt = 1.3f, endsAt = 1.8f;
    const float cheerSeconds = 0.9f;
    const int stars = OpeningFilmLayout.StarCount, nameAt = 400;

    static readonly Curve spring = Curve.FromValues(0, 0.75f, 1.08f, 0.96f, 1, 1), glide = Curve.FromValues(0, 0.15f, 0.85f, 1);

    float time;
    Picture dark, logo;
    Transform burst, rays, innerRays;
    SpriteRenderer hero;
    Picture[] sparks = [];

    protected override void OnCreate()
    {
        (dark, logo, hero) = (Get<Picture>("screen/veil"), Get<Picture>("screen/name"), Get<SpriteRenderer>("screen/burst/hero"));
        (rays, innerRays) = (Get<Picture>("screen/burst/rays").Transform, Get<Picture>("screen/burst/innerRays").Transform);
        burst = rays.Parent!;
        sparks = [.. Enumerable.Range(0, stars).Select(i => Get<Picture>("screen/burst/star" + i))];
    }

    protected override void OnFrame()
    {
        time += Time.DeltaTime;
        // The title has had its first frame by now, and comes to life as it comes to light.
        Get<Interlude>()!.Enabled = time < risesAt;
        float named = Share(burstAt + 0.2f, burstAt + 0.7f), risen = glide.Evaluate(Share(risesAt, endsAt - 0.2f));

        dark.Alpha = 1 - Share(endsAt - 0.25f, endsAt);
        logo.Alpha = Math.Min(1, named * 4);
        logo.Transform.LocalScale = new(spring.Evaluate(named));
        logo.Transform.LocalPosition = new(0, float.Lerp(nameAt, MainMenuLayout.LogoY, risen), 0);
        burst.LocalScale = new(spring.Evaluate(Share(burstAt, burstAt + 0.5f)) * (1 - risen));
        (rays.LocalRotation, innerRays.LocalRotation) = (Rotations.AroundZ(time * -18), Rotations.AroundZ(time * 26));
        var cheer = Sprites.GetFrames("player_default_cheer");
        hero.Sprite = cheer[(int)(Share(burstAt + 0.1f, burstAt + 0.1f + cheerSeconds) * (cheer.Length - 1))].Name;
        Scatter(Share(burstAt + 0.15f, risesAt + 0.1f));
        if (time >= endsAt) Object.Destroy();
    }

    void Scatter(float share)
    {
        float flown = 1 - MathF.Pow(1 - share, 3);
        for (int i = 0; i < stars; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + 0.3f) / stars);
            float reach = (i % 2 == 0 ? 680 : 500) * flown;
            sparks[i].Transform.LocalPosition = new(cos * reach * 0.9f, sin * reach - 120 * share * share, 0);
            sparks[i].Transform.LocalRotation = Rotations.AroundZ(i * 40 + flown * 200);
            sparks[i].Alpha = share > 0 ? Math.Min(1, 3 * (1 - share)) : 0;
        }
    }

    float Share(float from, float to) => Math.Clamp((time - from) / (to - from), 0, 1);
}
