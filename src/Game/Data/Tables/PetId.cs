namespace Tormalyn;

/// <summary>The ids in <see cref="PetData"/>. They are stored in saved games and must not change.</summary>
public static class PetId
{
    public const int Fairy = 0, Dragon = 1, Bear = 2, Owl = 3, Ghost = 4;
}
