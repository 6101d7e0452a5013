namespace Tormalyn;

/// <summary>The status of a key item.</summary>
public static class KeyItemStatus
{
    public const int NotFound = 0, On = 1, Off = 2;
}
