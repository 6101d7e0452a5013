namespace Tormalyn;

/// <summary>
/// The special unlocks, which some gear, spells and pets require. The hero earns them with achievements, and the last
/// ones on the world map.
/// </summary>
public class SpecialUnlockData
{
    const int count = 23, firstFromWorldMap = 20;

    public readonly SpecialLockDef[] data = [.. Enumerable.Range(0, count).Select(CreateUnlock)];

    static SpecialLockDef CreateUnlock(int id)
    {
        bool isFromWorldMap = id >= firstFromWorldMap;
        return new(id, isFromWorldMap ? "World Map special unlock." : "Complete Achievement to Unlock.");
    }
}
