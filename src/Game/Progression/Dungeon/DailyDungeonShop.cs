namespace Tormalyn;

/// <summary>
/// What the stand in the resting place has to offer: one thing from each of four shelves, drawn anew for each visit.
/// </summary>
public class DailyDungeonShop
{
    static readonly int[][] shelves =
    [
        [ItemId.GoodLuckSerum, ItemId.ShadowSolution, ItemId.FightersRemedy],
        [ItemId.RulebreakersCharm, ItemId.EnchantedTorch, ItemId.QuicksilverShard],
        [ItemId.ApprenticesBow, ItemId.BasicSlingshot, ItemId.WoodenBoomerang, ItemId.SacredChime],
        [ItemId.HerosBow, ItemId.HerosSlingshot, ItemId.HerosBoomerang, ItemId.HerosSacredChime],
    ];

    /// <summary>-1 is an empty shelf.</summary>
    public int[] itemIds = new int[shelves.Length];

    /// <summary>What was bought in this visit: the shelf, and the item that was filled up. -1 is none.</summary>
    public int buyState = -1, refillState = -1;

    public void Reset()
    {
        (buyState, refillState) = (-1, -1);
        int[][] stock = [.. shelves];
        if (Game.DailyDungeon?.curLevelDef.enviroEffectSettings is { useEnviroEffect: true } weather) PrepareFor(weather.type, stock);
        // Nothing is sold that the floors up to the next stand give him no use for.
        if (Game.DailyDungeon is { ThereAreNoRules: true }) stock[1] = [ItemId.EnchantedTorch, ItemId.QuicksilverShard];
        else if (Game.DailyDungeon?.IsRuleInCurrentSet((int)ModeRules.NoUseItems) == true)
            (stock[1], stock[2], stock[3]) = ([ItemId.RulebreakersCharm, ItemId.EnchantedTorch], [-1], [-1]);
        itemIds = [.. stock.Select(ZelkUtils.RandomElement)];
    }

    /// <summary>Against the weather that comes next.</summary>
    static void PrepareFor(EnviroEffectType weather, int[][] stock)
    {
        switch (weather)
        {
            case EnviroEffectType.Fogged:
                (stock[2], stock[3]) = ([ItemId.WindRod], [ItemId.HerosWindRod]);
                break;
            case EnviroEffectType.Dehydrate:
                stock[3] = [ItemId.HerosBow, ItemId.HerosSlingshot, ItemId.HerosBoomerang, ItemId.WaterOfLife];
                break;
            case EnviroEffectType.Freeze when !Game.LevelM.playerHasSeenHubFreeze:
                (stock[2], stock[3]) = ([ItemId.FlameStaff], [ItemId.HerosFlameStaff]);
                Game.LevelM.playerHasSeenHubFreeze = true;
                break;
            case EnviroEffectType.Freeze:
                (stock[2], stock[3]) = ([ItemId.ApprenticesBow, ItemId.BasicSlingshot, ItemId.WoodenBoomerang, ItemId.FlameStaff],
                    [ItemId.HerosBow, ItemId.HerosSlingshot, ItemId.HerosBoomerang, ItemId.HerosFlameStaff]);
                break;
        }
    }
}
