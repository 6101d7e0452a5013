/*
 * Holds a fixed table of three bonuses, for gear, spells and logins, each of which pairs five
 * ascending numbers with a grid of attribute values.
 */
namespace Tormalyn;

using static E.Attribs;

/// <summary>Bonuses for collecting gear and spells, and for logging in every day.</summary>
public class BonusData
{
    /// <summary>
    /// Each bonus names two attributes. Logins improves only MaxHP, so None and a row of zeros fill
    /// its second place and keep the grid in the same shape as the others.
    /// </summary>
    public BonusDef[] bonusData =
    [
        new(E.PlayerBonuses.Gear, "Gladiator's Gift", "You have increased fighting power due to gear acquired!", [0, 5, 20, 35, 78])
        {
            // attribValues has a row for each entry of attribs and a column for each number in the
            // list above: index 3 pairs 35 with 0.03 Defense and 9 Damage. The float literals make
            // new[,] a float grid here, while grids of whole numbers must spell out float[,].
            requireKeyItem = 7, attribs = [Defense, Damage],
            attribValues = new[,] { { 0, 0.01f, 0.02f, 0.03f, 0.04f }, { 0, 3, 6, 9, 12 } },
        },
        new(E.PlayerBonuses.Spells, "Sorcerer's Surplus", "Your spell knowledge has increased your magic power!", [0, 2, 4, 6, 14])
        {
            requireKeyItem = 8, attribs = [Int, MaxMana],
            attribValues = new float[,] { { 0, 4, 8, 12, 16 }, { 0, 7, 14, 21, 28 } },
        },
        new(E.PlayerBonuses.Logins, "Stamina Bonus", "Your frequent journeys have boosted your health!", [0, 1, 2, 3, 4])
        {
            requireKeyItem = 9, attribs = [MaxHP, None],
            attribValues = new float[,] { { 0, 10, 20, 30, 40 }, { 0, 0, 0, 0, 0 } },
        },
    ];
}
