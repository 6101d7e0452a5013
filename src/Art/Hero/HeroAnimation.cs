using static Art.HeroBody;

namespace Art;

/// <summary>
/// One animation of the hero. <paramref name="WeaponStates"/> has a character for each frame, which selects the sprite
/// of the weapon: 0 at rest, 1 swinging, 2 blurred, 3 charged, ^ none, since he lifts up an item that he has found. The
/// last character also applies to all later frames.
/// </summary>
sealed record HeroAnimation(
    string Name, int Frames, HeroView View, float Wind, HeroMood Mood, bool Loops, string WeaponStates,
    Movement Movement)
{
    /// <summary>The delay of hair, scarf and cape behind the body, as a fraction of the animation.</summary>
    const float lag = 0.11f;

    /// <summary>Returns the sprites of this animation, with the hero in this outfit.</summary>
    public AnimationClip CreateClip(string sheet, Outfit outfit) =>
        new($"{sheet}_{Name}", Frames, (pen, time) => DrawHero(pen, outfit, GetFrame(time)), Loops) { Sheet = sheet };

    /// <summary>Returns a frame by its number.</summary>
    public HeroFrame GetFrame(int frame) => GetFrame(frame / (float)(Loops ? Frames : Frames - 1));

    HeroFrame GetFrame(float time)
    {
        float earlierTime = Loops ? (time + 1 - lag) % 1 : time - lag;
        return new(View, Movement[time], Movement[earlierTime], time, Wind, Mood);
    }
}
