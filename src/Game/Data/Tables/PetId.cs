namespace Tormalyn;

/// The rows of `PetData`. Saved games hold these numbers.
public static class PetId
{
    public const int Fairy = 0, Dragon = 1, Bear = 2, Owl = 3, Ghost = 4;
}
