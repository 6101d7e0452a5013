namespace Tormalyn;

/// The rows of `GameModeData` that the rules speak of.
public static class ModeId
{
    public const int Classic = 0, Hero = 1;
}
