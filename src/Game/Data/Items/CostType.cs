namespace Tormalyn;

/// <summary>How a thing is paid for. The last two are gifts for a visit to the makers' pages.</summary>
public static class CostType
{
    public const int NotForSale = -1, Gold = 0, Epic = 1, LikeUs = 2, Follow = 4;
}
