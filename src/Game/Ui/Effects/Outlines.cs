namespace Tormalyn;

/// <summary>
/// Animates the outlines of sprites. The properties "_OutlineWidth" and "_OutlineColor" are addressed by name.
/// </summary>
static class Outlines
{
    const string outlineWidth = "_OutlineWidth";
    const string outlineColor = "_OutlineColor";

    /// <summary>Width of the outline in screen pixels if "_OutlineWidth" is 1.</summary>
    const float outlinePixels = 5;

    public static void SetMaterialColor(SpriteRenderer material, string name, Color color)
    {
        if (name == outlineColor) material.Look = material.Look with { EffectColor = color };
        else Log.ErrorOnce($"A drawing has no colour {name}.");
    }

    /// <summary>
    /// Sets the width of the outline. This is the only numeric property that can be set by name. Other names only log
    /// an error.
    /// </summary>
    static void SetOutlineWidth(SpriteRenderer sprite, string propertyName, float width)
    {
        if (propertyName != outlineWidth)
        {
            Log.ErrorOnce($"A drawing has no value {propertyName}.");
            return;
        }

        sprite.Look = width > 0
            ? Look.Outline(sprite.Look.EffectColor, width * outlinePixels)
            : sprite.Look with { Effect = Effect.None };
    }

    /// <summary>
    /// Changes a property from <paramref name="start"/> to <paramref name="end"/> and back, each in
    /// <paramref name="time"/> seconds, with a pause of <paramref name="holdMiddleTime"/> seconds in between.
    /// </summary>
    public static void PingPongMaterialVal(
        SpriteRenderer material, string name, float start, float end, float time, bool useGamePause,
        float holdMiddleTime)
    {
        Game.StartCR(PingPong(material, ApplyValue, time, useGamePause, holdMiddleTime));

        void ApplyValue(float progress) => SetOutlineWidth(material, name, start + (end - start) * progress);
    }

    public static void PingPongMaterialColor(
        SpriteRenderer material, string name, Color start, Color end, float time, bool useGamePause)
    {
        Game.StartCR(PingPong(material, ApplyColor, time, useGamePause, holdTime: 0));

        void ApplyColor(float progress) => SetMaterialColor(material, name, Color.Lerp(start, end, progress));
    }

    static IEnumerator<Wait> PingPong(
        SpriteRenderer material, Action<float> apply, float time, bool useGamePause, float holdTime)
    {
        for (float t = 0; t < time && material.Exists();)
        {
            t += GetDeltaTime(useGamePause);
            apply(MathF.Min(1, t / time));
            yield return Wait.Frame;
        }

        for (float t = 0; t < holdTime && material.Exists(); t += GetDeltaTime(useGamePause)) yield return Wait.Frame;

        for (float t = 0; t < time && material.Exists();)
        {
            t += GetDeltaTime(useGamePause);
            apply(1 - MathF.Min(1, t / time));
            yield return Wait.Frame;
        }
    }

    static float GetDeltaTime(bool useGamePause)
    {
        if (!useGamePause) return Time.DeltaTime;

        return Game.Clock.isPaused ? 0 : Game.Clock.deltaTime;
    }
}
