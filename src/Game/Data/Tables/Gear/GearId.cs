/*
 * Names gear ids so that code can refer to a row without a bare number; nothing checks them
 * against the tables, so change both together.
 */
namespace Tormalyn;

/// <summary>Constants for the ids in <see cref="GearData"/>, with the names of the rows.</summary>
public static class GearId
{
    /// <summary>
    /// Ascending by id, with gaps; LeatherArmor is 26, as in its armor row.
    /// </summary>
    public const int
        TrainingSword = 0, WoodenClub = 1, IronSword = 2, GreatAxe = 5, FrostHammer = 9, LeatherArmor = 26,
        Memento = 36, LuckyDice = 41, AdventurersRing = 53, NinjaBelt = 93, GoblinsToolkit = 94, CrackedOrb = 99,
        VenomGland = 116, YetiHood = 117, SkullPendant = 118, RaptorTalon = 120, CatsEyeBand = 121, DragoonCasque = 122,
        JadeEarrings = 135, HatOfSaintNick = 136, FrostysScarf = 137, JollyJumpsuit = 138, HelpersHauberk = 139,
        CandyCaneSword = 140, FruitcakeMallet = 141, GingerSword = 142, RubyRing = 143, AmeythystBangle = 144,
        CaptainsSabre = 223, VoodooSkull = 224;
}
