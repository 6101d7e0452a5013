/*
 * Gives the base shop three offers and the Pet Orb ad switch.
 */
namespace Tormalyn;

public sealed class PetOrbShop() : CurrencyShop(3, GameDetails.watchAdForPetOrb);
