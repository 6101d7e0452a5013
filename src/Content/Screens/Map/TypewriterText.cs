namespace Tormalyn.Content;

/// <summary>A text that appears letter by letter. A tap shows the whole text immediately.</summary>
static class TypewriterText
{
    /// <summary>
    /// Letters per second for story text. Fast enough to show the whole text before the popup can be closed.
    /// </summary>
    public const int ReadingSpeed = 150;

    /// <summary>Letters per second for dialogue.</summary>
    public const int SpeakingSpeed = 50;

    public static Node Create((float X, float Y) at, (int Width, int Height) size, int fontSize, int lettersPerSecond,
        Align align = Align.Center) =>
        new BodyText("labelDesc", "", at, fontSize, size, align: align,
            setUp: l => l.Object.Add<Typewriter>().LettersPerSecond = lettersPerSecond)
        {
            // Covers the whole screen, so that the player can tap anywhere.
            new Box("buttonText", size: (1500, 2000))
            {
                With<TouchArea>(),
                With<ShowAllOnTap>(),
            },
        };

    sealed class ShowAllOnTap : Component, ITouchable
    {
        public void OnClick() => Transform.Parent!.Object.Get<Typewriter>()!.Finish();
    }
}
