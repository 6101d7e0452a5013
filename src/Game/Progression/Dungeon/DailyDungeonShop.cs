namespace Tormalyn;

/// <summary>
/// The stock of the shop in the daily dungeon's hub: four slots with a random item each, new for every visit.
/// </summary>
public class DailyDungeonShop
{
    const int noItem = -1;

    /// <summary>The items that each slot can contain.</summary>
    static readonly int[][] defaultChoices =
    [
        [ItemId.GoodLuckSerum, ItemId.ShadowSolution, ItemId.FightersRemedy],
        [ItemId.RulebreakersCharm, ItemId.EnchantedTorch, ItemId.QuicksilverShard],
        [ItemId.ApprenticesBow, ItemId.BasicSlingshot, ItemId.WoodenBoomerang, ItemId.SacredChime],
        [ItemId.HerosBow, ItemId.HerosSlingshot, ItemId.HerosBoomerang, ItemId.HerosSacredChime],
    ];

    /// <summary>The item in each slot, or -1 if the slot is empty.</summary>
    public int[] itemIds = new int[defaultChoices.Length];

    /// <summary>Index of the slot whose item the player has bought in this visit to the shop, or -1.</summary>
    public int buyState = -1;

    /// <summary>Id of the item that the player has refilled in this visit to the shop, or -1.</summary>
    public int refillState = -1;

    /// <summary>
    /// Fills the slots with random items for a new visit. Leaves out items that would have no effect on the next
    /// floors.
    /// </summary>
    public void Reset()
    {
        buyState = -1;
        refillState = -1;

        int[][] choices = [.. defaultChoices];
        var dungeon = Game.DailyDungeon;
        if (dungeon?.curLevelDef.enviroEffectSettings is { useEnviroEffect: true } weather)
        {
            AddItemsAgainstWeather(weather.type, choices);
        }

        if (dungeon is { ThereAreNoRules: true })
        {
            choices[1] = [ItemId.EnchantedTorch, ItemId.QuicksilverShard];
        }
        else if (dungeon?.IsRuleInCurrentSet((int)ModeRules.NoUseItems) == true)
        {
            choices[1] = [ItemId.RulebreakersCharm, ItemId.EnchantedTorch];
            choices[2] = [noItem];
            choices[3] = [noItem];
        }
        itemIds = [.. choices.Select(ZelkUtils.RandomElement)];
    }

    /// <summary>Replaces choices with items that help against the weather of the next floor.</summary>
    static void AddItemsAgainstWeather(EnviroEffectType weather, int[][] choices)
    {
        switch (weather)
        {
            case EnviroEffectType.Fogged:
                choices[2] = [ItemId.WindRod];
                choices[3] = [ItemId.HerosWindRod];
                break;
            case EnviroEffectType.Dehydrate:
                choices[3] = [ItemId.HerosBow, ItemId.HerosSlingshot, ItemId.HerosBoomerang, ItemId.WaterOfLife];
                break;
            case EnviroEffectType.Freeze when !Game.LevelM.playerHasSeenHubFreeze:
                // Before the first frozen floor, the shop only sells flame staffs in these slots.
                choices[2] = [ItemId.FlameStaff];
                choices[3] = [ItemId.HerosFlameStaff];
                Game.LevelM.playerHasSeenHubFreeze = true;
                break;
            case EnviroEffectType.Freeze:
                choices[2] = [ItemId.ApprenticesBow, ItemId.BasicSlingshot, ItemId.WoodenBoomerang, ItemId.FlameStaff];
                choices[3] = [ItemId.HerosBow, ItemId.HerosSlingshot, ItemId.HerosBoomerang, ItemId.HerosFlameStaff];
                break;
        }
    }
}
