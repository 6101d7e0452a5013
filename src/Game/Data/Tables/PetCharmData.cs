namespace Tormalyn;

using static E.Attribs;

/// <summary>The charms that improve pets. Each pet has five of them.</summary>
public class PetCharmData
{
    public PetCharmDef[] petCharmData = Rows;

    /// <summary>
    /// The charms. The four values are added to those of the pet, and the time in seconds is added to the time between
    /// two actions of the pet.
    /// </summary>
    static PetCharmDef[] Rows =>
    [
        //    id  name                 cost  added values           time  description
        Charm( 0, "Healing Dew",       1000, [0, 1, 1, 0],            0, $"Adds <Heal +1>."),
        Charm( 1, "Tiara",             4000, [3, 0, 0, 0],            0, $"Adds <{ResistAilment} +3>."),
        Charm( 2, "Pixie Dust",      25_000, [0, 1, 1, 0],           -1, $"Adds <Heal +1> and healing <Rate -1>."),
        Charm( 3, "Zelk Tutu",       75_000, [7, 0, 0, 0],            0, $"Adds <{ResistAilment} +7>."),
        Charm( 4, "Fairy Wand",     150_000, [5, 3, 3, 0],           -2, $"Adds <Heal +3>, <Rate -2> and <{ResistAilment} + 5>."),
        Charm( 5, "Collar",            1000, [2, 0, 0, 0],            0, $"Adds <{Damage} +2>."),
        Charm( 6, "Dragon Egg",        4000, [0, 0, 0, 10],          -1, $"Adds <Fireblast +10> and <Rate -1>."),
        Charm( 7, "Ancient Stone",   25_000, [8, 0, 0, 0],            0, $"Adds <{Damage} +8>."),
        Charm( 8, "Goblet",          75_000, [0, 10, 5, 0],           0, $"Adds <Boss Gold +10%> and <Rare Item Find +5%>."),
        Charm( 9, "Fire Ruby",      150_000, [5, 0, 0, 40],          -2, $"Adds <Fireblast +40>, <Rate -2> and <{Damage}+5>."),
        Charm(10, "Bee Hive",          1000, [10, 0, 0, 0],           0, $"Adds <{MaxHP} +10>."),
        Charm(11, "Steel Claws",       4000, [0, 0, 15, 0],           0, $"Adds <Pounce Damage +15>."),
        Charm(12, "Power Stone",     75_000, [10, 0, 15, 0.25f],      0, $"Adds <Pounce Damage +25> and <Pounce Size +25%>."),
        Charm(13, "Honey Pot",       25_000, [25, 0, 0, 0],           0, $"Adds <{MaxHP} +25>."),
        Charm(14, "Armor",          150_000, [25, 0.02f, 40, 0.25f], -2, $"Adds <{MaxHP} +25>, <Pounce Damage +25>, <Pounce Size +25%> and <{Defense} +5>."),
        Charm(15, "Monacle",           1000, [2, 0, 0, 0],            0, $"Adds <{Int} +2>."),
        Charm(16, "Magic Feather",     4000, [0, 10, 0, 0],           0, $"Adds <{MaxMana} +10>."),
        Charm(17, "Pearl",           25_000, [0, 10, 2, 0],           0, $"Adds <{MaxMana} +10>, <{CopySpellChance} +2>."),
        Charm(18, "Mystic Scroll",   75_000, [0, 0, 0, 0],           76, $"Owl will cast a random spell you own every 75 seconds."),
        Charm(19, "Golden Talon",   150_000, [6, 10, 3, 0],           0, $"Adds <{Int} +6>, <{MaxMana} +10>, <{CopySpellChance} +3>."),
        Charm(20, "Candle",            2000, [1, 0, 0, 0],            0, $"Adds <{Dodge} +1>."),
        Charm(21, "Bottle Pendant",    8000, [0, 25, 1, 0],           0, $"Adds <Pet Damage +25> and <Reap Targets +1>."),
        Charm(22, "Dreamcatcher",    50_000, [2, 25, 0, 0],           0, $"Adds <{Dodge} +2> and <Pet Damage +25>."),
        Charm(23, "Poppet",         150_000, [0, 0, 5, 0],           50, $"Adds <Reap Targets +5> and increases Reap Cooldown to 50s."),
        Charm(24, "Spirit Essence", 300_000, [2, 50, 2, 0],           0, $"Adds <{Dodge} +1>, <Pet Damage +50> and <Reap Targets +2>."),
    ];

    /// <summary>Creates a charm. The last charm of each pet requires a pet of the highest level.</summary>
    static PetCharmDef Charm(int id, string name, int cost, float[] values, float seconds, FormattableString desc)
    {
        const int charmsPerPet = 5, maxPetLevel = 6, anyLevel = -1;
        bool isLastCharm = id % charmsPerPet == charmsPerPet - 1;
        int requiredLevel = isLastCharm ? maxPetLevel : anyLevel;
        return new(id, name, PetData.FormatText(desc), cost, (int)E.Currency.Gold, requiredLevel)
        {
            values = values,
            effectTimeModifier = seconds,
        };
    }
}
