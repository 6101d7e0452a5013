namespace Tormalyn;

/// <summary>The possible values of a key item's status.</summary>
public static class KeyItemStatus
{
    public const int NotFound = 0, On = 1, Off = 2;
}
