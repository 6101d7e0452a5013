/*
 * Builds the rows for five pets and formats their texts. Each row passes its basic data and the
 * times between actions to the constructor, and its initializer adds attributes, charm ids, values
 * and upgrade texts. The lists by level have six entries, but upgradeText has five, one for each
 * step between levels. FormatText makes the upgrade texts while the array is built, so the
 * attribute names are looked up when a PetData is created. PetCharmData uses the same method for
 * its descriptions.
 */
namespace Tormalyn;

using static E.Attribs;

/// <summary>The pets.</summary>
public class PetData
{
    /// <summary>
    /// The pets. The times between two actions and the four lists of values have one entry for each level of the pet.
    /// The first lists are the values of the pet's attributes, and the others are the values of its action.
    /// </summary>
    public PetDef[] petData =
    [
        new(PetId.Fairy, 2500, "Fairy", "She uses her magic to heal you and remove negative status ailments.",
            "PetFairy", [25, 25, 23, 22, 20, 17])
        {
            // The order of attribs pairs each attribute with a list: the first belongs to values0,
            // the second to values1 and the third to values2. The lists left over describe the
            // action. Charms add by the same positions, so moving a list also changes what the
            // charms do. Charm 0 adds [0, 1, 1, 0], which turns the 4 and 7 of the last level into
            // 5 and 8.
            attribs = [ResistAilment], charmIds = [0, 1, 2, 3, 4],
            values0 = [0, 0, 0, 0, 0, 5],
            values1 = [1, 1, 2, 2, 3, 4],
            values2 = [2, 3, 4, 4, 5, 7],
            values3 = [0, 0, 0, 1, 1, 1],
            upgradeText =
            [
                FormatText($"Improves <Heal> amount."),
                FormatText($"Improves <Heal> amount and <Rate>."),
                FormatText($"Improves <Rate> and also <Removes Ailments>."),
                FormatText($"Improves <Heal> amount and <Rate>."),
                FormatText($"Improves <Heal> amount, <Rate> and adds <{ResistAilment}>."),
            ],
        },
        new(PetId.Dragon, 10_000, "Dragon", "Assumed to be the last tamable specimen of these ancient powerful beasts.",
            "PetDragon", [20, 20, 19, 18, 17, 15])
        {
            attribs = [Damage, BossBonusLoot, TreasureHunt], charmIds = [5, 6, 7, 8, 9],
            values0 = [0, 0, 2, 4, 6, 10],
            values1 = [0, 0, 0, 0, 0, 0],
            values2 = [0, 0, 0, 0, 0, 0],
            values3 = [50, 60, 60, 70, 80, 100],
            upgradeText = [FormatText($"Improves <Fire Blast> power."),
                .. Enumerable.Repeat(FormatText($"Improves <Fire Blast> power, <Rate> and adds <{Damage}>."), 4)],
        },
        new(PetId.Bear, 10_000, "Bear", "An overbearing bear that will protect his hero with his strength.",
            "PetBear", [15, 15, 15, 15, 15, 15])
        {
            attribs = [MaxHP, Defense], charmIds = [10, 11, 13, 12, 14],
            values0 = [25, 35, 55, 75, 95, 115],
            values1 = [0, 0, 0, 0, 0, 0.03f],
            values2 = [10, 15, 25, 50, 75, 100],
            values3 = [0.8f, 1, 1.25f, 1.35f, 1.45f, 1.55f],
            upgradeText =
            [
                FormatText($"Improves <{MaxHP}>."),
                FormatText($"Improves <{MaxHP}> and <Pounce Damage>."),
                FormatText($"Improves <{MaxHP}> and <Pounce Damage and Size>."),
                FormatText($"Improves <{MaxHP}> and <Pounce Damage and Size>."),
                FormatText($"Improves <{MaxHP}>, <Pounce Damage and Size> and adds <{Defense}>."),
            ],
        },
        new(PetId.Owl, 25_000, "Owl", "Whoo! This wise bird will increase your magical power.", "PetOwl", [-1, -1, -1, -1, -1, -1])
        {
            attribs = [Int, MaxMana, CopySpellChance], charmIds = [15, 16, 17, 18, 19],
            values0 = [5, 5, 7, 9, 12, 15],
            values1 = [0, 5, 10, 15, 20, 30],
            values2 = [0, 0, 0, 1, 3, 5],
            values3 = [0, 0, 0, 0, 0, 0],
            upgradeText =
            [
                FormatText($"Improves <{MaxMana}>."),
                FormatText($"Improves <{MaxMana}> and <{Int}>."),
                .. Enumerable.Repeat(FormatText($"Improves <{MaxMana}>, <{Int}> and <{CopySpellChance}>."), 3),
            ],
        },
        new(PetId.Ghost, 50_000, "Ghost", "This spirit of a fallen hero uses Reap to banish enemies.", "PetGhost", [30, 26, 26, 24, 24, 22])
        {
            attribs = [Dodge], charmIds = [20, 21, 22, 23, 24], specialUnlockID = 21, upgradeCost = [10, 20, 40, 80, 150],
            values0 = [1, 2, 3, 4, 5, 6],
            values1 = [50, 75, 100, 125, 150, 175],
            values2 = [1, 2, 3, 3, 4, 4],
            values3 = [0, 0, 0, 0, 0, 0],
            upgradeText = [FormatText($"Improves <{Dodge}>."),
                .. Enumerable.Repeat(FormatText($"Improves <{Dodge}>, <Pet Damage and Reap Targets>."), 4)],
        },
    ];

    /// <summary>
    /// Replaces attributes in a text with their names, and colors the parts between &lt; and &gt; green.
    /// </summary>
    internal static string FormatText(FormattableString text)
    {
        // These tags contain no braces, so string.Format leaves them as they are.
        const string green = "[4CFF4C]", endOfColor = "[-]";
        // The tags are put in before the names, so only the brackets written in the text itself
        // are replaced. "Adds <{Int} +2>." has the format "Adds <{0} +2>." and becomes "Adds
        // [4CFF4C]{0} +2[-]."
        string format = text.Format.Replace("<", green).Replace(">", endOfColor);
        // The holes of a text must hold attributes. Cast is lazy, so a string in a hole throws an
        // InvalidCastException only when the next statement reads the sequence.
        var attribs = text.GetArguments().Cast<E.Attribs>();
        // The names keep the order of the holes, so {0} gets the first attribute. A text without
        // holes gives an empty array.
        object?[] attribNames = [.. attribs.Select(GameDetails.GetAttribText)];
        return string.Format(format, attribNames);
    }
}
