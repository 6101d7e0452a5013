/*
 * Holds the mini-games in an array in which the first argument of each entry equals its index.
 */
namespace Tormalyn;

public sealed class MinigameData
{
    public readonly MinigameDef[] data = [new(0, "TargetRange"), new(1, "ChestFun")];
}
