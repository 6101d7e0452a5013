namespace Tormalyn;

/// <summary>Names for ids in <see cref="GameModeData"/>.</summary>
public static class ModeId
{
    public const int Classic = 0, Hero = 1;
}
