namespace Tormalyn;

/// <summary>
/// How an item is paid for. <see cref="LikeUs"/> and <see cref="Follow"/> are for gifts: the player gets them for
/// visiting one of the developers' web pages.
/// </summary>
public static class CostType
{
    public const int NotForSale = -1, Gold = 0, Epic = 1, LikeUs = 2, Follow = 4;
}
