namespace Tormalyn.Content;

/// <summary>What is said on the map appears letter by letter; a touch shows all of it.</summary>
static class TypewriterText
{
    /// <summary>
    /// Letters are read faster than people talk: all of it is there when the first touch may close it.
    /// </summary>
    public const int ReadingSpeed = 150, SpeakingSpeed = 50;

    public static Node Create((float X, float Y) at, (int Width, int Height) size, int fontSize, int lettersPerSecond, Align align = Align.Center) =>
        new BodyText("labelDesc", "", at, fontSize, size, align: align, set: l => l.Object.Add<Typewriter>().LettersPerSecond = lettersPerSecond)
        {
            new Box("buttonText", size: (1500, 2000)) { With<TouchArea>(), With<Hurry>() },
        };

    /// <summary>For those who read faster.</summary>
    sealed class Hurry : Component, ITouchable
    {
        public void OnClick() => Transform.Parent!.Object.Get<Typewriter>()!.Finish();
    }
}
