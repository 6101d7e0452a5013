using Tormalyn;
using Xunit.Abstractions;
using static Tormalyn.E;

namespace Tests.Data;

public class GearTableTests(ITestOutputHelper output)
{
    /// <summary>Gear from this price on is a luxury, which doesn't have to follow the usual price curve.</summary>
    const int luxuryPrice = 7_000_000;

    /// <summary>The id of the row for a gear slot that the game doesn't use.</summary>
    const int placeholderId = 50;

    static readonly GearDef[] gear = new GearData().gearData;
    static readonly AttributeDef[] attributes = new AttributeData().attributeData;

    /// <summary>The average gold that enemies drop for each point of experience.</summary>
    static readonly float goldPerExperience = new BattleObjectData().battleObjectData
        .Where(enemy => enemy.GetLootXP() > 0)
        .Average(enemy => enemy.GetLootGold() * enemy.goldChance / 100f / enemy.GetLootXP());

    /// <summary>True if the shop always shows the gear, not only after the hero has found it.</summary>
    static bool IsInShop(GearDef row) => row.enabled && !row.hiddenUntilOwned && row.id != placeholderId;

    static IEnumerable<GearDef> GetShopGear(GearTypes type, Currency currency) =>
        gear.Where(row => IsInShop(row) && row.gearType == type && row.costType == (int)currency)
            .OrderBy(row => row.reqLevel).ThenBy(row => row.cost);

    /// <summary>
    /// Estimates how much gold a hero has earned until he reaches a level. This follows from his experience, since
    /// enemies drop both.
    /// </summary>
    static float EstimateEarnedGold(int level) =>
        GameDetails.xpLevels.Take(level - 1).Sum(xp => (float)xp) * goldPerExperience;

    [Fact]
    public void Gear_ids_are_the_indexes_of_the_rows()
    {
        Assert.Equal(Enumerable.Range(0, 225), gear.Select(row => row.id));
        Assert.Equal(78, gear.Count(row => row.gearType == GearTypes.Weapon));
        Assert.Equal(58, gear.Count(row => row.gearType == GearTypes.Armor));
        Assert.Equal(89, gear.Count(row => row.gearType == GearTypes.Accessory));
    }

    [Theory]
    [InlineData(GearTypes.Weapon, Attribs.Damage, 20, 330)]
    [InlineData(GearTypes.Weapon, Attribs.AtkRate, 0.12, 0.25)]
    [InlineData(GearTypes.Weapon, Attribs.Range, 1.2, 2)]
    [InlineData(GearTypes.Armor, Attribs.MaxHP, 5, 325)]
    [InlineData(GearTypes.Armor, Attribs.Defense, 0.025, 0.4)]
    [InlineData(GearTypes.Armor, Attribs.MoveSpeedMax, 0.5, 3)]
    public void Attributes_of_gear_have_the_expected_minimum_and_maximum(
        GearTypes type, Attribs attrib, double minimum, double maximum)
    {
        var rows = gear.Where(row => row.gearType == type && row.id != placeholderId);
        var values = rows.Select(row => row.attribsD[attrib].Value).ToList();

        Assert.Equal((float)minimum, values.Min());
        Assert.Equal((float)maximum, values.Max());
    }

    /// <summary>
    /// Finds values in the wrong unit, such as 0.1 instead of 10 %: the shop would show them as 0, or as more than 100
    /// %.
    /// </summary>
    [Fact]
    public void Shop_shows_every_bonus_as_a_number_from_1_to_100_percent()
    {
        // The bomb chance of the Captain's Sabre is really below 1 %.
        foreach (var row in gear.Where(row => row.enabled && row.id != GearId.CaptainsSabre))
        {
            foreach (var attrib in row.specialAttribs.Where(attrib => attrib is not (Attribs.None or Attribs.Mystery)))
            {
                bool hasValue = row.TryGetValue(attrib, out float value);
                Assert.True(hasValue, $"{row.name} lists {attrib}, but has no value for it");

                var attribute = attributes[(int)attrib];
                float shownValue = GetShownValue(attribute, value);
                Assert.True(MathF.Abs(shownValue) >= 1, $"{row.name} would show {shownValue} for {attrib}");

                bool isPercentage = attribute.displayClamp?[1] == 100;
                if (isPercentage)
                {
                    Assert.True(MathF.Abs(shownValue) <= 100, $"{row.name} would show {shownValue}% for {attrib}");
                }
            }
        }

        static float GetShownValue(AttributeDef attribute, float value)
        {
            if (attribute is { valueClamp: [var low, var high], displayClamp: [var shownLow, var shownHigh] })
            {
                return value / (high - low) * (shownHigh - shownLow);
            }
            return value * attribute.displayValueModifier;
        }
    }

    /// <param name="defaultValue">The value that every weapon has without the bonus.</param>
    /// <param name="attackTypes">The types of attacks that use the bonus.</param>
    [Theory]
    [InlineData(Attribs.KnockbackForceHack, 0.25f, DamageType.Physical)]
    [InlineData(Attribs.BonusDamageFullHealth, 0, DamageType.Physical, DamageType.Magic, DamageType.TrueDamage)]
    [InlineData(Attribs.FreezeChance, 0, DamageType.Frost)]
    public void Weapons_have_only_bonuses_that_their_type_of_attack_uses(
        Attribs bonus, float defaultValue, params DamageType[] attackTypes)
    {
        var weaponsWithBonus = gear.Where(row => row.gearType == GearTypes.Weapon && row.attribsD.ContainsKey(bonus));
        var weaponsWithUselessBonus = weaponsWithBonus.Where(
            row => row.attribsD[bonus].Value <= defaultValue || !attackTypes.Contains(row.attackType));

        Assert.Empty(weaponsWithUselessBonus.Select(row => row.name));
    }

    [Fact]
    public void No_gear_is_worse_in_every_attribute_than_cheaper_gear()
    {
        // The Voodoo Skull is a pirate's souvenir, and is meant to be a bad deal.
        var pointlessGear = from row in gear.Where(IsInShop)
                            where row.id != GearId.VoodooSkull
                            from other in gear.Where(IsInShop)
                            where other != row && IsAtLeastAsEasyToGet(other, row) && IsAtLeastAsGood(other, row)
                            select $"{row.name} is worse than {other.name}";
        Assert.Empty(pointlessGear);

        static bool IsAtLeastAsEasyToGet(GearDef other, GearDef row) =>
            other.gearType == row.gearType
            && other.costType == row.costType
            && other.cost <= row.cost
            && other.reqLevel <= row.reqLevel
            && other.reqLegendLevel <= row.reqLegendLevel;

        static bool IsAtLeastAsGood(GearDef other, GearDef row) =>
            row.attribsD.All(attribute => HasAtLeast(other, attribute.Key, attribute.Value.Value));

        static bool HasAtLeast(GearDef other, Attribs attrib, float value)
        {
            other.TryGetValue(attrib, out float otherValue);
            bool isLowerBetter = attrib == Attribs.AtkRate || attributes[(int)attrib].isLowerBetter;
            return isLowerBetter
                ? other.attribsD.ContainsKey(attrib) && otherValue <= value
                : otherValue >= value;
        }
    }

    /// <summary>
    /// The hero must not have to wait for more than about a quarter of his levels until the shop offers something new.
    /// </summary>
    [Theory]
    [InlineData(GearTypes.Weapon)]
    [InlineData(GearTypes.Armor)]
    [InlineData(GearTypes.Accessory)]
    public void Prices_and_required_levels_of_gear_rise_without_large_gaps(GearTypes type)
    {
        // Gear that requires a special unlock is cheap for its level.
        var rows = GetShopGear(type, Currency.Gold)
            .Where(row => row is { cost: >= 2000 and < luxuryPrice, specialUnlockID: -1, reqLevel: > 0 })
            .ToList();
        foreach (var (row, next) in rows.Zip(rows.Skip(1)))
        {
            Assert.True(next.cost > row.cost, $"{next.name} is cheaper than {row.name}");
            Assert.True(next.cost < row.cost * 2.5f, $"{next.name} costs far more than {row.name}");
            Assert.True(next.reqLevel <= row.reqLevel * 1.25f + 4, $"no gear between {row.name} and {next.name}");
        }
    }

    [Theory]
    [InlineData(GearTypes.Weapon)]
    [InlineData(GearTypes.Armor)]
    [InlineData(GearTypes.Accessory)]
    public void Hero_earns_enough_gold_to_buy_the_gear_of_his_level(GearTypes type)
    {
        // Except for the Brask Lance (52): to unlock it, the hero defeats the Lich, which brings him additional gold.
        var rows = GetShopGear(type, Currency.Gold)
            .Where(row => row is { reqLevel: > 3, cost: < luxuryPrice, id: not 52 });
        foreach (var row in rows)
        {
            float earnedGold = EstimateEarnedGold(row.reqLevel + 2);
            Assert.True(
                row.cost < earnedGold,
                $"{row.name} costs {row.cost}, but a hero of its level has earned {earnedGold:0}");
        }
    }

    /// <summary>
    /// Merchants on the map sell gear for the price in the table, also gear that the shop doesn't show.
    /// </summary>
    [Fact]
    public void All_gear_sold_by_merchants_has_a_price()
    {
        var merchantGear = new MapNodeData().mapData
            .Where(node => node.mapShopInfo != null)
            .SelectMany(node => node.mapShopInfo!.items)
            .Where(item => item.itemType == ShopItemTypes.Gear)
            .Select(item => gear[item.id])
            .ToList();

        Assert.NotEmpty(merchantGear);
        Assert.All(merchantGear, row =>
            Assert.True(row is { cost: > 0, specialAttribs.Length: <= 2 }, $"{row.name} can't be sold by a merchant"));
    }

    [Fact]
    public void Every_accessory_has_a_short_description_of_its_own()
    {
        var descriptions = gear.Where(row => row.gearType == GearTypes.Accessory).Select(row => row.desc).ToList();
        Assert.Equal(descriptions.Count, descriptions.Distinct().Count());
        Assert.DoesNotContain(descriptions, text => text is "" or "Desc" || text.Length > 50);
    }

    /// <summary>
    /// Compares the damage per second of weapons, and the damage that the hero survives with each armor. Also prints a
    /// table of all gear, which helps to balance prices.
    /// </summary>
    [Fact]
    public void Gear_for_a_higher_level_is_never_much_weaker()
    {
        // The Poison Dagger and the Inferno Scythe make up for their low damage with poison and fireballs.
        int[] exceptions = [15, 131];
        foreach (var currency in new[] { Currency.Gold, Currency.Epic })
        {
            foreach (var type in new[] { GearTypes.Weapon, GearTypes.Armor, GearTypes.Accessory })
            {
                output.WriteLine($"\n{type}, {currency}\n   lv      price  of earned strength");
                float bestStrength = 0;
                foreach (var row in GetShopGear(type, currency))
                {
                    float strength = GetStrength(row);
                    PrintRow(row, strength);

                    bool isStrongEnough = strength >= 0.7f * bestStrength || exceptions.Contains(row.id);
                    Assert.True(isStrongEnough, $"{row.name} is much weaker than gear for lower levels");
                    if (row.cost < luxuryPrice) bestStrength = MathF.Max(bestStrength, strength);
                }
            }
        }

        static float GetStrength(GearDef row) => row.gearType switch
        {
            GearTypes.Weapon => row.attribsD[Attribs.Damage] / row.attribsD[Attribs.AtkRate],
            GearTypes.Armor => row.attribsD[Attribs.MaxHP] / (0.9f - row.attribsD[Attribs.Defense]),
            _ => 0,
        };

        void PrintRow(GearDef row, float strength)
        {
            bool hasGoldPrice = row.costType == (int)Currency.Gold && row.reqLevel > 1;
            float partOfEarnedGold = hasGoldPrice ? row.cost / EstimateEarnedGold(row.reqLevel) : 0;
            var bonuses = row.specialAttribs.Where(row.attribsD.ContainsKey)
                .Select(attrib => $"{attrib} {row.attribsD[attrib].Value:0.###}");
            string numbers = $"{row.reqLevel,5} {row.cost,10:N0} {partOfEarnedGold,11:P0} {strength,8:0}";
            output.WriteLine($"{numbers} {row.name,-22} {string.Join(", ", bonuses)}");
        }
    }
}
