namespace Tormalyn;

/// <summary>The rows of <see cref="PetData"/>. Saved games hold these numbers.</summary>
public static class PetId
{
    public const int Fairy = 0, Dragon = 1, Bear = 2, Owl = 3, Ghost = 4;
}
