namespace Tormalyn;

/// <summary>The status of a pet's charm, as returned by <see cref="PetCharmDef.GetStatus"/>.</summary>
static class PetCharmStatus
{
    public const int NotBought = 0, On = 1, Off = 2;
}
