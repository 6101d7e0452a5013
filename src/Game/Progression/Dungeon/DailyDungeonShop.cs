namespace Tormalyn;

/// What the stand in the resting place has to offer: one thing from each of four shelves, drawn anew for each visit.
public class DailyDungeonShop
{
    static readonly int[][] shelves = [[55, 56, 57], [52, 53, 54], [49, 50, 51, 67], [58, 59, 60, 68]];

    public int[] itemIds = new int[shelves.Length];

    /// What was bought in this visit: the shelf, and the item that was filled up. -1 is none.
    public int buyState = -1, refillState = -1;

    public void Reset()
    {
        (buyState, refillState) = (-1, -1);
        int[][] stock = [.. shelves];
        if (Game.DailyDungeon?.curLevelDef.enviroEffectSettings is { useEnviroEffect: true } weather) PrepareFor(weather.type, stock);
        itemIds = [.. stock.Select(ZelkUtils.RandomElement)];
    }

    /// Against the weather that comes next.
    static void PrepareFor(EnviroEffectType weather, int[][] stock)
    {
        switch (weather)
        {
            case EnviroEffectType.Fogged:
                (stock[2], stock[3]) = ([75], [76]);
                break;
            case EnviroEffectType.Dehydrate:
                stock[3] = [58, 59, 60, 62];
                break;
            case EnviroEffectType.Freeze when !Game.LevelM.playerHasSeenHubFreeze:
                (stock[2], stock[3]) = ([64], [65]);
                Game.LevelM.playerHasSeenHubFreeze = true;
                break;
            case EnviroEffectType.Freeze:
                (stock[2], stock[3]) = ([49, 50, 51, 64], [58, 59, 60, 65]);
                break;
        }
    }
}
