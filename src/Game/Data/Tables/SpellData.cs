/*
 * Builds the table of spells and a sorted list of the ones that are enabled. Creating a SpellData
 * reads Rows once into spellData, and the constructor then filters and sorts those entries into
 * allSpells. CreateCosts supplies the prices while the rows are built, and the sorting relies on
 * them, because the price of level 1 is its last key. Prices and values are indexed differently:
 * costLevels starts with level 1, while the value lists start with an entry for heroes without the
 * spell. The order is worked out once, so later changes to a spell don't move it in allSpells.
 */
namespace Tormalyn;

/// <summary>The spells that the hero can learn.</summary>
public class SpellData
{
    /// <summary>
    /// The cast is needed because costType takes a number and not the enum. Ghost Knight and Hydra
    /// use it, so their CreateCosts(2500) means 2500 to 25,000 of this currency, and these prices
    /// can't be compared with those of the other rows. Rows that don't set costType keep the
    /// default of SpellDef. As costType is also the first sort key in the constructor, changing the
    /// currency of a spell moves it to another group of the list.
    /// </summary>
    const int epic = (int)E.Currency.Epic;

    /// <summary>
    /// Rows is a property, so each read creates all spells and their lists again. Reading it once
    /// here gives the array and allSpells the same set of entries, and each SpellData gets its own
    /// set. The initializer runs before the constructor body, which needs the filled array. The
    /// array follows the order of the rows and also keeps spells that are not enabled, so an index
    /// into it doesn't fit allSpells. To find a spell, compare its id; nothing here checks that ids
    /// are unique or match the positions.
    /// </summary>
    public SpellDef[] spellData = Rows;

    /// <summary>The available spells in the order of the shop.</summary>
    public List<SpellDef> allSpells;

    /// <summary>
    /// Groups the spells by currency, then sorts by required level and by the price of level 1.
    /// Among the rows that set neither currency nor level, Barrier (500) comes before Magic Missile
    /// (1000), Recover (2000) and Enchant (2500), although Enchant is much further down in the
    /// table. Equal keys keep the row order, because LINQ sorting is stable: Fireball and Haste
    /// both start at 3000, and Fireball stays first. The sortVal of the rows has no influence here.
    /// Each enabled spell needs at least one price, since an empty costLevels would throw at index
    /// 0.
    /// </summary>
    public SpellData() => allSpells =
    [
        .. spellData.Where(spell => spell.enabled)
            .OrderBy(spell => spell.costType)
            .ThenBy(spell => spell.reqLevel)
            .ThenBy(spell => spell.costLevels[0]),
    ];

    /// <summary>
    /// Returns the prices of ten levels. Level 2 costs twice as much as level 1, level 3 three times as much, and so
    /// on.
    /// </summary>
    static int[] CreateCosts(int firstCost) => [.. Enumerable.Range(1, 10).Select(level => firstCost * level)];

    /// <summary>The spells. The first entry of each list of values is for heroes without the spell.</summary>
    static SpellDef[] Rows =>
    [
        new()
        {
            // Level n has its price at costLevels[n - 1] but its values at index n. Barrier at
            // level 3 costs costLevels[2] = 1500 and has value1[3] = 0.35f and value2[3] = 6.5f.
            // Using one index for both would be off by a level. The lists have no common meaning
            // across spells: value3 rises from 4 to 38 for Recover but falls from -15 to -60 for
            // Chakra. Lists that a row leaves out keep the default of SpellDef. The length can
            // differ too: value2 of Haste ends at index 9, so a reader must stop at the last
            // entry.
            id = SpellId.Barrier, name = "Barrier", desc = "Encircles you in a protective magic shell.",
            nextText = "Increases defense and duration.",
            magicCost = 5, cooldown = 10, sortVal = 1, costLevels = CreateCosts(500),
            value1 = [0, 0.25f, 0.3f, 0.35f, 0.4f, 0.45f, 0.5f, 0.55f, 0.6f, 0.65f, 0.7f],
            value2 = [0, 5.5f, 6, 6.5f, 7, 7.5f, 8, 8.5f, 9, 9.5f, 10],
        },
        new()
        {
            id = SpellId.MagicMissile, name = "Magic Missile", desc = "Launches a barrage of enemy seeking magic missiles.",
            nextText = "More missiles and increased damage.",
            magicCost = 5, cooldown = 5, sortVal = 1, costLevels = CreateCosts(1000),
            value1 = [0, 3, 4, 6, 7, 9, 10, 12, 13, 14, 15],
            value2 = [0, 15, 30, 40, 50, 60, 70, 80, 90, 100, 110],
        },
        new()
        {
            id = SpellId.Recover, name = "Recover", desc = "Removes ailments, recovers health and adds resist.",
            nextText = "Increases duration and health recovery.",
            magicCost = 5, cooldown = 15, sortVal = 1, costLevels = CreateCosts(2000),
            value1 = [0, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12],
            value2 = [0, 100, 100, 100, 100, 100, 100, 100, 100, 100, 100],
            value3 = [0, 4, 8, 12, 16, 20, 24, 28, 32, 34, 38],
        },
        new()
        {
            id = SpellId.Fireball, name = "Fireball", desc = "Casts a fireball that damages and burns enemies.",
            nextText = "Increases damage and size.",
            magicCost = 10, cooldown = 5, material = E.SpellMaterials.Fire, sortVal = 1, costLevels = CreateCosts(3000),
            value1 = [0, 50, 70, 90, 110, 130, 150, 170, 190, 210, 230],
            value2 = [0, 0.75f, 0.95f, 1.15f, 1.35f, 1.55f, 1.75f, 1.95f, 2.1f, 2.3f, 2.5f],
            value3 = [0, 0.5f, 1, 1.5f, 2, 3.5f, 4, 4.5f, 5, 5.5f, 6],
            value4 = [0, 10, 10, 10, 10, 10, 10, 10, 10, 10, 10],
        },
        new()
        {
            id = SpellId.Haste, name = "Haste", desc = "Greatly improves attack and move speed.",
            nextText = "Increases speed and duration.",
            magicCost = 15, cooldown = 15, sortVal = 1, costLevels = CreateCosts(3000),
            value1 = [0, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14],
            // Intended: level 9 makes a large step, and level 10 has the same value.
            value2 = [0, -0.01f, -0.02f, -0.03f, -0.04f, -0.05f, -0.06f, -0.07f, -0.08f, -0.19f],
            value3 = [0, 1, 1.2f, 1.4f, 1.6f, 1.8f, 2, 2.2f, 2.4f, 2.6f, 2.8f],
        },
        new()
        {
            id = SpellId.IceNova, name = "Ice Nova", desc = "Emits a ring of frost, slowing and damaging enemies.",
            nextText = "Increases damage, size and slow amount.",
            magicCost = 15, cooldown = 15, material = E.SpellMaterials.Ice, sortVal = 1, costLevels = CreateCosts(5000),
            value1 = [0, 50, 70, 90, 110, 130, 150, 170, 190, 210, 240],
            value2 = [0, 1.5f, 1.7f, 1.9f, 2.1f, 2.3f, 2.5f, 2.7f, 2.9f, 3.1f, 3.3f],
            value3 = [0, -0.2f, -0.3f, -0.4f, -0.5f, -0.6f, -0.7f, -0.8f, -0.9f, -0.9f, -0.9f],
            value4 = [0, 3, 4, 6, 7, 9, 10, 12, 13, 14, 15],
        },
        new()
        {
            id = SpellId.Berserk, name = "Berserk", desc = "Increases your size and damage at cost of health.",
            nextText = "Increases damage bonus and duration.",
            magicCost = 20, cooldown = 15, reqLevel = 10, sortVal = 1, costLevels = CreateCosts(10_000),
            value1 = [0, 5, 6.5f, 8, 9.5f, 11, 12.5f, 14, 15.5f, 17, 17.5f],
            value2 = [0, 0.15f, 0.3f, 0.45f, 0.6f, 0.75f, 0.9f, 1.05f, 1.2f, 1.35f, 1.5f],
            value3 = [0, -0.25f, -0.5f, -0.75f, -1, -1.25f, -1.5f, -1.75f, -2, -2.25f, -2.5f],
            value4 = [0, 0.1f, 0.2f, 0.3f, 0.4f, 0.5f, 0.6f, 0.7f, 0.8f, 0.9f, 1],
        },
        new()
        {
            id = SpellId.BladeRing, name = "Blade Ring", desc = "Encircles you in a ring of deadly knives.",
            nextText = "Increases damage, duration and size.",
            magicCost = 20, cooldown = 15, reqLevel = 10, sortVal = 1, costLevels = CreateCosts(10_000),
            value1 = [0, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13],
            value2 = [0, 10, 20, 30, 40, 50, 60, 70, 80, 90, 100],
            value3 = [0, 1, 1.15f, 1.3f, 1.45f, 1.6f, 1.75f, 1.9f, 2.1f, 2.25f, 2.4f],
        },
        new()
        {
            id = SpellId.Holy, name = "Holy", desc = "Blasts a beam of light in front of you.",
            nextText = "Increases damage, duration and size.",
            magicCost = 30, cooldown = 30, material = E.SpellMaterials.Holy, reqLevel = 15, sortVal = 1, costLevels = CreateCosts(15_000),
            value1 = [0, 3, 3.5f, 4, 4.5f, 5, 5.5f, 6, 6.5f, 7, 7.5f],
            value2 = [0, 10, 20, 30, 40, 50, 60, 70, 80, 90, 100],
            value3 = [0, 1, 1.35f, 1.7f, 2.1f, 2.45f, 2.7f, 3.05f, 3.4f, 3.75f, 4.05f],
        },
        new()
        {
            id = SpellId.Lightning, name = "Lightning", desc = "Summons a devastating lightning storm.",
            nextText = "Increases damage, duration and frequency.",
            magicCost = 30, cooldown = 30, material = E.SpellMaterials.Lightning, reqLevel = 15, sortVal = 1, costLevels = CreateCosts(15_000),
            value1 = [0, 4, 4.5f, 5, 5.5f, 6, 6.5f, 7, 7.5f, 8, 8.5f],
            value2 = [0, 75, 100, 125, 150, 175, 200, 225, 250, 275, 300],
            value3 = [0, 0.25f, 0.235f, 0.22f, 0.205f, 0.19f, 0.175f, 0.16f, 0.145f, 0.13f, 0.13f],
        },
        new()
        {
            id = SpellId.Enchant, name = "Enchant", desc = "Makes your weapon Magical and increases its damage.",
            nextText = "Increases damage and duration.",
            magicCost = 15, cooldown = 20, sortVal = 1, costLevels = CreateCosts(2500),
            value1 = [0, 10, 15, 20, 25, 30, 35, 40, 45, 50, 55],
            value2 = [0, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14],
        },
        new()
        {
            id = SpellId.AcidRain, name = "Acid Rain", desc = "Conjures a toxic cloud that rains damage upon your foes.",
            nextText = "Increases damage, cloud count and duration.",
            magicCost = 50, cooldown = 40, reqLevel = 25, sortVal = 1, costLevels = CreateCosts(25_000),
            value1 = [0, 4, 8, 12, 16, 20, 24, 28, 32, 36, 40],
            value2 = [0, 4, 8, 12, 16, 20, 24, 28, 32, 36, 40],
            value3 = [0, 1, 2, 3, 4, 5, 6, 6, 6, 6, 6],
            value4 = [0, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19],
        },
        new()
        {
            id = SpellId.GhostKnight, name = "Ghost Knight", desc = "Summons a knight from beyond to battle for you.",
            nextText = "Increases damage, rate, special and duration.",
            magicCost = 100, cooldown = 90, sortVal = 2, costLevels = CreateCosts(2500), costType = epic, specialUnlockID = 20,
            value1 = [0, 100, 150, 200, 250, 300, 350, 400, 425, 450, 475, 500],
            value2 = [5, 1, 0.9f, 0.8f, 0.7f, 0.6f, 0.5f, 0.475f, 0.45f, 0.425f, 0.4f],
            value3 = [0, 2, 4, 6, 8, 10, 12, 13, 14, 15, 16],
            value4 = [0, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19],
        },
        new()
        {
            id = SpellId.LightningOrb, name = "Lightning Orb", desc = "A lightning orb ricochets among enemies, inflicting damage.",
            nextText = "Increases dmg, orbs, rebounds and mega chance.",
            magicCost = 50, cooldown = 5, reqLevel = 25, sortVal = 1, costLevels = CreateCosts(25_000),
            value1 = [0, 2, 4, 6, 8, 10, 12, 13, 14, 15, 16],
            value2 = [0, 1, 2, 4, 6, 8, 10, 11, 12, 13, 14],
            value3 = [0, 25, 50, 75, 100, 125, 150, 175, 200, 225, 250],
            value4 = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
        },
        new()
        {
            id = SpellId.Ninjitsu, name = "Ninjitsu", desc = "Become a master of shadows, harnesser of agility.",
            nextText = "Increases dodge, crit, auto shuriken.",
            magicCost = 25, cooldown = 20, reqLevel = 35, sortVal = 1, costLevels = CreateCosts(15_000),
            value1 = [0, 10, 12.5f, 15, 17.5f, 20, 22.5f, 25, 27.5f, 30, 32.5f],
            value2 = [0, 10, 12.5f, 15, 17.5f, 20, 22.5f, 25, 27.5f, 30, 32.5f],
            value3 = [0, 1.5f, 3, 4.5f, 6, 7.5f, 9, 10.5f, 12, 13.5f, 15],
            value4 = [0, 4, 5.5f, 7, 8.5f, 10, 11.5f, 13, 14.5f, 16, 17.5f],
        },
        new()
        {
            id = SpellId.Chakra, name = "Chakra", desc = "Inner focus that recovers MP, HP and lowers Item Cooldowns",
            nextText = "Increases MP/HP recovered, decreases Cooldown.",
            magicCost = 0, cooldown = 60, reqLevel = 40, sortVal = 1, costLevels = CreateCosts(15_000),
            value1 = [0, 4, 8, 12, 16, 20, 24, 28, 32, 36, 40],
            value2 = [0, 4, 8, 12, 16, 20, 24, 28, 32, 36, 40],
            value3 = [0, -15, -20, -25, -30, -35, -40, -45, -50, -55, -60],
        },
        new()
        {
            id = SpellId.Tornado, name = "Tornado", desc = "A protective storm that flings debris when it dissipates.",
            nextText = "Increases Dmg, Dur, Size and Debris Count.",
            // Intended: level 10 costs twice as much as level 9.
            magicCost = 50, cooldown = 40, reqLevel = 45, sortVal = 1, costLevels = [.. CreateCosts(15_000)[..9], 270_000],
            value1 = [0, 15, 30, 45, 60, 75, 90, 105, 120, 135, 150],
            value2 = [0, 5.5f, 6, 6.5f, 7, 7.5f, 8, 8.5f, 9, 9.5f, 10],
            value3 = [0, 1, 1.15f, 1.3f, 1.45f, 1.7f, 1.85f, 2, 2.15f, 2.3f, 2.45f],
            value4 = [0, 5, 8, 11, 14, 17, 20, 21, 22, 23, 24],
            value5 = [0, 4, 8, 12, 16, 20, 24, 28, 32, 36, 40],
        },
        new()
        {
            id = SpellId.Hydra, name = "Hydra", desc = "Summons fiery dragon heads to attack your enemies.",
            nextText = "Increases damage, rate, special and duration.",
            magicCost = 75, cooldown = 60, sortVal = 2, costLevels = CreateCosts(2500), costType = epic, specialUnlockID = 22,
            value1 = [0, 100, 150, 200, 250, 300, 350, 400, 425, 450, 475, 500],
            value2 = [0, 1, 2, 2, 3, 3, 4, 4, 5, 5, 6],
            value3 = [0, 2.5f, 2.35f, 2.1f, 1.95f, 1.7f, 1.55f, 1.4f, 1.25f, 1.1f, 0.95f],
            value4 = [0, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19],
            value5 = [0, 5, 8, 11, 14, 17, 20, 22, 24, 26, 28],
        },
    ];
}
