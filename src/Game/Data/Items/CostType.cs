namespace Tormalyn;

/// <summary>
/// The currencies of items. The last two values are for gifts: the player gets them for visiting a web page of the
/// developers.
/// </summary>
public static class CostType
{
    public const int NotForSale = -1, Gold = 0, Epic = 1, LikeUs = 2, Follow = 4;
}
