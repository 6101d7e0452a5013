using Tormalyn;
using Xunit.Abstractions;
using static Tormalyn.E;

namespace Tests.Data;

public class GearTableTests(ITestOutputHelper output)
{
    static readonly GearDef[] Gear = new GearData().gearData;
    static readonly AttributeDef[] Attributes = new AttributeData().attributeData;

    /// <summary>What a hero finds in the shop, without the special sides of it.</summary>
    static IEnumerable<GearDef> OnSale(GearTypes type, Currency currency) =>
        Gear.Where(row => row.enabled && !row.hiddenUntilOwned && row.id != 50 && row.gearType == type && row.costType == (int)currency)
            .OrderBy(row => row.reqLevel).ThenBy(row => row.cost);

    [Fact]
    public void Ids_are_places_in_the_table()
    {
        Assert.Equal(Enumerable.Range(0, 225), Gear.Select(row => row.id));
        Assert.Equal((78, 58, 89), (Count(GearTypes.Weapon), Count(GearTypes.Armor), Count(GearTypes.Accessory)));

        static int Count(GearTypes type) => Gear.Count(row => row.gearType == type);
    }

    [Theory]
    [InlineData(GearTypes.Weapon, Attribs.Damage, 20, 330)]
    [InlineData(GearTypes.Weapon, Attribs.AtkRate, 0.12, 0.25)]
    [InlineData(GearTypes.Weapon, Attribs.Range, 1.2, 2)]
    [InlineData(GearTypes.Armor, Attribs.MaxHP, 5, 325)]
    [InlineData(GearTypes.Armor, Attribs.Defense, 0.025, 0.4)]
    [InlineData(GearTypes.Armor, Attribs.MoveSpeedMax, 0.5, 3)]
    public void The_weakest_and_the_strongest_stay_where_they_are(GearTypes type, Attribs attrib, double low, double high)
    {
        var values = Gear.Where(row => row.gearType == type && row.id != 50).Select(row => row.attribsD[attrib].Value).ToList();
        Assert.Equal(((float)low, (float)high), (values.Min(), values.Max()));
    }

    /// <summary>
    /// A tenth of a percent, or a hundred times too much, is a slip of units: the shop would show 0, or more than there
    /// is.
    /// </summary>
    [Fact]
    public void Every_line_in_the_shop_says_a_sensible_number()
    {
        // A bomb at every thousandth blow is rounded up by the dice.
        foreach (var row in Gear.Where(row => row.enabled && row.id != GearId.CaptainsSabre))
            foreach (var attrib in row.specialAttribs.Where(attrib => attrib is not (Attribs.None or Attribs.Mystery)))
            {
                Assert.True(row.TryGetValue(attrib, out float value), $"{row.name} names {attrib} but has none");
                var told = Attributes[(int)attrib];
                float shown = told is { valueClamp: [var low, var high], displayClamp: [var from, var to] }
                    ? value / (high - low) * (to - from)
                    : value * told.displayValueModifier;
                Assert.True(MathF.Abs(shown) >= 1, $"{row.name} would show {shown} for {attrib}");
                if (told.displayClamp?[1] == 100) Assert.True(MathF.Abs(shown) <= 100, $"{row.name} would show {shown}% for {attrib}");
            }
    }

    /// <summary>Every blow pushes a little by itself.</summary>
    [Theory]
    [InlineData(Attribs.KnockbackForceHack, 0.25f, DamageType.Physical)]
    [InlineData(Attribs.BonusDamageFullHealth, 0, DamageType.Physical, DamageType.Magic, DamageType.TrueDamage)]
    [InlineData(Attribs.FreezeChance, 0, DamageType.Frost)]
    public void A_weapon_sells_only_lines_that_its_blow_can_use(Attribs line, float without, params DamageType[] blows) =>
        Assert.Empty(from row in Gear
                     where row.gearType == GearTypes.Weapon && row.attribsD.ContainsKey(line)
                     where row.attribsD[line].Value <= without || !blows.Contains(row.attackType)
                     select row.name);

    [Fact]
    public void Nothing_is_beaten_in_everything_by_something_cheaper()
    {
        // A pirate's keepsake is no bargain.
        var beaten = from better in Gear.Where(IsSold)
                     from row in Gear.Where(IsSold)
                     where row != better && row.id != GearId.VoodooSkull
                         && (row.gearType, row.costType) == (better.gearType, better.costType)
                     where better.reqLevel <= row.reqLevel && better.reqLegendLevel <= row.reqLegendLevel && better.cost <= row.cost
                     where row.attribsD.All(own => IsAsGood(better, own.Key, own.Value.Value))
                     select $"{row.name} by {better.name}";
        Assert.Empty(beaten);

        static bool IsSold(GearDef row) => row.enabled && !row.hiddenUntilOwned && row.id != 50;

        static bool IsAsGood(GearDef other, Attribs attrib, float value)
        {
            other.TryGetValue(attrib, out float theirs);
            return attrib == Attribs.AtkRate || Attributes[(int)attrib].isLowerBetter
                ? other.attribsD.ContainsKey(attrib) && theirs <= value
                : theirs >= value;
        }
    }

    /// <summary>
    /// Between two levels at which there is something new, a hero earns no more than a quarter of his levels, and
    /// prices do not leap.
    /// </summary>
    [Theory]
    [InlineData(GearTypes.Weapon)]
    [InlineData(GearTypes.Armor)]
    [InlineData(GearTypes.Accessory)]
    public void Prices_and_levels_rise_together_without_holes(GearTypes type)
    {
        // Luxury, and what is cheap for its level because a feat opens it, stand beside the road.
        var road = OnSale(type, Currency.Gold)
            .Where(row => row is { cost: >= 2000 and < 7_000_000, specialUnlockID: -1, reqLevel: > 0 }).ToList();
        foreach (var (row, next) in road.Zip(road.Skip(1)))
        {
            Assert.True(next.cost > row.cost, $"{next.name} is cheaper than {row.name}");
            Assert.True(next.cost < row.cost * 2.5f, $"{next.name} costs far more than {row.name}");
            Assert.True(next.reqLevel <= row.reqLevel * 1.25f + 4, $"nothing between {row.name} and {next.name}");
        }
    }

    /// <summary>
    /// Foes pay gold along with experience, so a hero's level tells what he can have put aside by then.
    /// </summary>
    [Theory]
    [InlineData(GearTypes.Weapon)]
    [InlineData(GearTypes.Armor)]
    [InlineData(GearTypes.Accessory)]
    public void A_hero_can_save_up_for_the_gear_of_his_level(GearTypes type)
    {
        // Not the Brask Lance: who has felled the Lich for it has seen more gold than his level tells.
        foreach (var row in OnSale(type, Currency.Gold).Where(row => row is { reqLevel: > 3, cost: < 7_000_000, id: not 52 }))
            Assert.True(row.cost < SavedBy(row.reqLevel + 2), $"{row.name} costs {row.cost}, a hero of its level has earned {SavedBy(row.reqLevel):0}");
    }

    static readonly float GoldForExperience = new BattleObjectData().battleObjectData
        .Where(foe => foe.GetLootXP() > 0).Average(foe => foe.GetLootGold() * foe.goldChance / 100f / foe.GetLootXP());

    static float SavedBy(int level) => GameDetails.xpLevels.Take(level - 1).Sum(xp => (float)xp) * GoldForExperience;

    /// <summary>Merchants ask the price of the table, also for what the shop does not show.</summary>
    [Fact]
    public void No_merchant_gives_gear_away()
    {
        var stock = new MapNodeData().mapData.Where(node => node.mapShopInfo != null)
            .SelectMany(node => node.mapShopInfo!.items).Where(item => item.itemType == ShopItemTypes.Gear)
            .Select(item => Gear[item.id]).ToList();
        Assert.NotEmpty(stock);
        Assert.All(stock, row => Assert.True(row is { cost: > 0, specialAttribs.Length: <= 2 }, $"{row.name} is not for a merchant"));
    }

    [Fact]
    public void Every_accessory_has_a_few_words_of_its_own()
    {
        var words = Gear.Where(row => row.gearType == GearTypes.Accessory).Select(row => row.desc).ToList();
        Assert.Equal(words.Count, words.Distinct().Count());
        Assert.DoesNotContain(words, text => text is "" or "Desc" || text.Length > 50);
    }

    /// <summary>
    /// Prints the curves to tune by. Strength is the damage dealt in a second, or the damage that it takes to fell a
    /// hero of no other merits.
    /// </summary>
    [Fact]
    public void What_comes_later_is_never_much_weaker()
    {
        // Poison and fireballs make up for these two.
        int[] tricky = [15, 131];
        foreach (var currency in new[] { Currency.Gold, Currency.Epic })
            foreach (var type in new[] { GearTypes.Weapon, GearTypes.Armor, GearTypes.Accessory })
            {
                output.WriteLine($"\n{type}, {currency}\n   lv      price  of savings strength");
                float best = 0;
                foreach (var row in OnSale(type, currency))
                {
                    float strength = Strength(row),
                        share = currency == Currency.Gold && row.reqLevel > 1 ? row.cost / SavedBy(row.reqLevel) : 0;
                    var lines = row.specialAttribs.Where(row.attribsD.ContainsKey)
                        .Select(line => $"{line} {row.attribsD[line].Value:0.###}");
                    output.WriteLine($"{row.reqLevel,5} {row.cost,10:N0} {share,11:P0} {strength,8:0} {row.name,-22} {string.Join(", ", lines)}");
                    Assert.True(strength >= 0.7f * best || tricky.Contains(row.id), $"{row.name} is a step back");
                    if (row.cost < 7_000_000) best = MathF.Max(best, strength);
                }
            }

        static float Strength(GearDef row) => row.gearType switch
        {
            GearTypes.Weapon => row.attribsD[Attribs.Damage] / row.attribsD[Attribs.AtkRate],
            GearTypes.Armor => row.attribsD[Attribs.MaxHP] / (0.9f - row.attribsD[Attribs.Defense]),
            _ => 0,
        };
    }
}
