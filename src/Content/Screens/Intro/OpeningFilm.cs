namespace Tormalyn.Content;

/// <summary>
/// The animation at the start of the game. The hero leaps out of a burst of stars. Then the logo moves up to its
/// position on the title screen, while the film fades out.
/// </summary>
public sealed class OpeningFilm : Component
{
    // Times in seconds since the start of the film.
    const float burstStart = 0.1f, logoRiseStart = 1.3f, filmEnd = 1.8f;

    const float cheerSeconds = 0.9f;
    const int starCount = OpeningFilmLayout.StarCount;
    const int logoStartY = 400;

    static readonly Curve bounceCurve = Curve.FromValues(0, 0.75f, 1.08f, 0.96f, 1, 1);
    static readonly Curve riseCurve = Curve.FromValues(0, 0.15f, 0.85f, 1);

    float time;
    Picture background, logo;
    Transform burst, rays, innerRays;
    SpriteRenderer hero;
    Picture[] stars = [];

    protected override void OnCreate()
    {
        background = Get<Picture>("screen/veil");
        logo = Get<Picture>("screen/name");
        hero = Get<SpriteRenderer>("screen/burst/hero");
        rays = Get<Picture>("screen/burst/rays").Transform;
        innerRays = Get<Picture>("screen/burst/innerRays").Transform;
        burst = rays.Parent!;
        stars = [.. Enumerable.Range(0, starCount).Select(i => Get<Picture>("screen/burst/star" + i))];
    }

    protected override void OnFrame()
    {
        time += Time.DeltaTime;

        // The interlude pauses the rest of the game. It ends early, so that the title screen is already running while
        // the film fades out.
        Get<Interlude>()!.Enabled = time < logoRiseStart;

        background.Alpha = 1 - GetProgress(filmEnd - 0.25f, filmEnd);
        float riseProgress = riseCurve.Evaluate(GetProgress(logoRiseStart, filmEnd - 0.2f));
        AnimateLogo(riseProgress);
        AnimateBurst(riseProgress);
        AnimateHero();
        ScatterStars(GetProgress(burstStart + 0.15f, logoRiseStart + 0.1f));

        if (time >= filmEnd) Object.Destroy();
    }

    /// <summary>Makes the logo pop up, and later moves it to its position on the title screen.</summary>
    void AnimateLogo(float riseProgress)
    {
        float popProgress = GetProgress(burstStart + 0.2f, burstStart + 0.7f);
        logo.Alpha = Math.Min(1, popProgress * 4);
        logo.Transform.LocalScale = new(bounceCurve.Evaluate(popProgress));
        logo.Transform.LocalPosition = new(0, float.Lerp(logoStartY, MainMenuLayout.LogoY, riseProgress), 0);
    }

    /// <summary>Rotates the rays of the burst. The burst grows quickly, and shrinks while the logo rises.</summary>
    void AnimateBurst(float riseProgress)
    {
        float growProgress = GetProgress(burstStart, burstStart + 0.5f);
        burst.LocalScale = new(bounceCurve.Evaluate(growProgress) * (1 - riseProgress));
        rays.LocalRotation = Rotations.AroundZ(time * -18);
        innerRays.LocalRotation = Rotations.AroundZ(time * 26);
    }

    void AnimateHero()
    {
        const float cheerStart = burstStart + 0.1f;
        var cheerFrames = Sprites.GetFrames("player_default_cheer");
        float cheerProgress = GetProgress(cheerStart, cheerStart + cheerSeconds);
        hero.Sprite = cheerFrames[(int)(cheerProgress * (cheerFrames.Length - 1))].Name;
    }

    /// <summary>Makes the stars fly outwards, fall a little and fade out.</summary>
    void ScatterStars(float progress)
    {
        float flightProgress = 1 - MathF.Pow(1 - progress, 3);
        for (int i = 0; i < starCount; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + 0.3f) / starCount);
            float distance = (i % 2 == 0 ? 680 : 500) * flightProgress;
            float fall = 120 * progress * progress;
            stars[i].Transform.LocalPosition = new(cos * distance * 0.9f, sin * distance - fall, 0);
            stars[i].Transform.LocalRotation = Rotations.AroundZ(i * 40 + flightProgress * 200);
            stars[i].Alpha = progress > 0 ? Math.Min(1, 3 * (1 - progress)) : 0;
        }
    }

    /// <summary>Returns the current progress between two times of the film, from 0 to 1.</summary>
    float GetProgress(float from, float to) => Math.Clamp((time - from) / (to - from), 0, 1);
}
