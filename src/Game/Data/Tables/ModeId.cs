namespace Tormalyn;

/// <summary>The rows of <see cref="GameModeData"/> that the rules speak of.</summary>
public static class ModeId
{
    public const int Classic = 0, Hero = 1;
}
