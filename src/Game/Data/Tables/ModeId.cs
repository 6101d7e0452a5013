namespace Tormalyn;

/// <summary>Constants for some of the ids in <see cref="GameModeData"/>.</summary>
public static class ModeId
{
    public const int Classic = 0, Hero = 1;
}
