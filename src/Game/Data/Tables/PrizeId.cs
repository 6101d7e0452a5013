/*
 * Names single slots and range limits of the prize table, whose rows must keep matching them.
 */
namespace Tormalyn;

/// <summary>Names for ids in <see cref="PrizeData"/>.</summary>
public static class PrizeId
{
    /// <summary>
    /// Each fountain range ends just before the next one starts, so the common prizes are 281 to
    /// 284.
    /// </summary>
    public const int
        DungeonFinished = 7, LoginDay1 = 250, LoginDay2 = 251, LoginDay3 = 252, LoginDay4 = 253, LoginDay5 = 254,
        FirstCommonFountainPrize = 281, FirstRareFountainPrize = 285, FirstLegendaryFountainPrize = 289,
        FirstOtherBestFountainPrize = 299, LastFountainPrize = 302;
}
