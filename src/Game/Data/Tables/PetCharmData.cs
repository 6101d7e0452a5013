namespace Tormalyn;

using static E.Attribs;

/// <summary>The charms that improve pets. Each pet has five of them.</summary>
public class PetCharmData
{
    public PetCharmDef[] petCharmData = Rows;

    /// <summary>
    /// The charms. Their four numbers are added to values0, values1, values2 and values3 of the pet. Their time in
    /// seconds is added to the interval between the pet's actions.
    /// </summary>
    static PetCharmDef[] Rows =>
    [
        //          id  name                 cost  added values           time  description
        CreateCharm( 0, "Healing Dew",       1000, [0, 1, 1, 0],            0, $"Adds <Heal +1>."),
        CreateCharm( 1, "Tiara",             4000, [3, 0, 0, 0],            0, $"Adds <{ResistAilment} +3>."),
        CreateCharm( 2, "Pixie Dust",      25_000, [0, 1, 1, 0],           -1, $"Adds <Heal +1> and healing <Rate -1>."),
        CreateCharm( 3, "Zelk Tutu",       75_000, [7, 0, 0, 0],            0, $"Adds <{ResistAilment} +7>."),
        CreateCharm( 4, "Fairy Wand",     150_000, [5, 3, 3, 0],           -2, $"Adds <Heal +3>, <Rate -2> and <{ResistAilment} + 5>."),
        CreateCharm( 5, "Collar",            1000, [2, 0, 0, 0],            0, $"Adds <{Damage} +2>."),
        CreateCharm( 6, "Dragon Egg",        4000, [0, 0, 0, 10],          -1, $"Adds <Fireblast +10> and <Rate -1>."),
        CreateCharm( 7, "Ancient Stone",   25_000, [8, 0, 0, 0],            0, $"Adds <{Damage} +8>."),
        // Intended: this charm multiplies the gold from bosses by 11, although the description says +10%.
        CreateCharm( 8, "Goblet",          75_000, [0, 10, 5, 0],           0, $"Adds <Boss Gold +10%> and <Rare Item Find +5%>."),
        CreateCharm( 9, "Fire Ruby",      150_000, [5, 0, 0, 40],          -2, $"Adds <Fireblast +40>, <Rate -2> and <{Damage}+5>."),
        CreateCharm(10, "Bee Hive",          1000, [10, 0, 0, 0],           0, $"Adds <{MaxHP} +10>."),
        CreateCharm(11, "Steel Claws",       4000, [0, 0, 15, 0],           0, $"Adds <Pounce Damage +15>."),
        // Intended: this charm adds 15 pounce damage and 10 HP, although the description says +25 pounce damage.
        CreateCharm(12, "Power Stone",     75_000, [10, 0, 15, 0.25f],      0, $"Adds <Pounce Damage +25> and <Pounce Size +25%>."),
        CreateCharm(13, "Honey Pot",       25_000, [25, 0, 0, 0],           0, $"Adds <{MaxHP} +25>."),
        // Intended: this charm adds 40 pounce damage, although the description says +25.
        CreateCharm(14, "Armor",          150_000, [25, 0.02f, 40, 0.25f], -2, $"Adds <{MaxHP} +25>, <Pounce Damage +25>, <Pounce Size +25%> and <{Defense} +5>."),
        // Intended: the name is misspelled.
        CreateCharm(15, "Monacle",           1000, [2, 0, 0, 0],            0, $"Adds <{Int} +2>."),
        CreateCharm(16, "Magic Feather",     4000, [0, 10, 0, 0],           0, $"Adds <{MaxMana} +10>."),
        CreateCharm(17, "Pearl",           25_000, [0, 10, 2, 0],           0, $"Adds <{MaxMana} +10>, <{CopySpellChance} +2>."),
        // The interval of the owl itself is -1, so this charm adds 76 to reach the 75 seconds of the description.
        CreateCharm(18, "Mystic Scroll",   75_000, [0, 0, 0, 0],           76, $"Owl will cast a random spell you own every 75 seconds."),
        CreateCharm(19, "Golden Talon",   150_000, [6, 10, 3, 0],           0, $"Adds <{Int} +6>, <{MaxMana} +10>, <{CopySpellChance} +3>."),
        CreateCharm(20, "Candle",            2000, [1, 0, 0, 0],            0, $"Adds <{Dodge} +1>."),
        CreateCharm(21, "Bottle Pendant",    8000, [0, 25, 1, 0],           0, $"Adds <Pet Damage +25> and <Reap Targets +1>."),
        CreateCharm(22, "Dreamcatcher",    50_000, [2, 25, 0, 0],           0, $"Adds <{Dodge} +2> and <Pet Damage +25>."),
        // Intended: this charm adds 50 seconds to the cooldown, although the description says "to 50s".
        CreateCharm(23, "Poppet",         150_000, [0, 0, 5, 0],           50, $"Adds <Reap Targets +5> and increases Reap Cooldown to 50s."),
        // Intended: this charm adds 2 to dodge, although the description says +1.
        CreateCharm(24, "Spirit Essence", 300_000, [2, 50, 2, 0],           0, $"Adds <{Dodge} +1>, <Pet Damage +50> and <Reap Targets +2>."),
    ];

    /// <summary>Creates a charm. The last charm of each pet requires a pet of the highest level.</summary>
    static PetCharmDef CreateCharm(
        int id, string name, int cost, float[] addedValues, float addedSeconds, FormattableString desc)
    {
        const int charmsPerPet = 5, maxPetLevel = 6, anyLevel = -1;
        bool isLastCharm = id % charmsPerPet == charmsPerPet - 1;
        int requiredLevel = isLastCharm ? maxPetLevel : anyLevel;
        return new(id, name, PetData.FormatText(desc), cost, (int)E.Currency.Gold, requiredLevel)
        {
            values = addedValues,
            effectTimeModifier = addedSeconds,
        };
    }
}
