/*
 * Holds the pools of extra attributes for random gear, one for each gear type. A row joins an id
 * and an attribute to a value range and two name parts, and no id repeats across the three lists.
 */
namespace Tormalyn;

using static E.Attribs;

/// <summary>Extra attributes that random gear can have, and the words that they add to its name.</summary>
public partial class GearData
{
    /// <summary>
    /// Damage, for example, ranges from 2 to 12 and offers "Sharp" or "of the Warrior".
    /// </summary>
    public readonly SpecialAttribDef[] WeaponsSpecials =
    [
        //  id  attribute       min    max    prefix            suffix: "of the ..."
        new( 0, Damage,         2,     12,    "Sharp",          "Warrior"),
        new( 1, CritChance,     2,     10,    "Keen",           "Hawk"),
        new( 2, CritDamage,     0.1f,  0.5f,  "Cruel",          "Executioner"),
        new( 3, Poison,         1,     5,     "Venomous",       "Snake"),
        new( 4, ChargeDamage,   5,     40,    "Mighty",         "Giant"),
    ];

    /// <summary>
    /// Ids start at 10, clear of the weapon ids 0 to 4.
    /// </summary>
    public readonly SpecialAttribDef[] ArmorSpecials =
    [
        new(10, MaxHP,          10,    75,    "Sturdy",         "Bear"),
        new(11, Defense,        0.01f, 0.05f, "Hardened",       "Turtle"),
        new(12, ResistAilment,  0.02f, 0.1f,  "Blessed",        "Saint"),
        new(13, ReturnDamage,   5,     25,    "Thorny",         "Hedgehog"),
    ];

    /// <summary>
    /// Ids start at 20, which leaves 14 to 19 free for armor.
    /// </summary>
    public readonly SpecialAttribDef[] AccessorySpecials =
    [
        new(20, Luck,           1,     8,     "Lucky",          "Clover"),
        new(21, MaxMana,        5,     40,    "Arcane",         "Wizard"),
        new(22, Int,            2,     15,    "Wise",           "Owl"),
        new(23, Dodge,          1,     5,     "Nimble",         "Thief"),
    ];
}
