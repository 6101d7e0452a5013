namespace Art;

/// <summary>Creates the sprites of effects.</summary>
static class EffectSprites
{
    /// <summary>Returns the frames of an animated effect.</summary>
    public static IEnumerable<Sprite> CreateEffect(
        string name, int frameCount, Action<Pen, float> draw, bool loops = false, string sheet = "fx") =>
        new AnimationClip(name, frameCount, draw, loops) { Sheet = sheet }.Sprites;

    /// <summary>Returns an effect that consists of a single frame.</summary>
    public static Sprite CreateStillEffect(string name, Action<Pen> draw) => new(name, draw) { Sheet = "fx" };
}
