namespace Tormalyn;

/// <summary>
/// What opens some gear, spells and pets: deeds, and from <see cref="fromWorldMap"/> on prizes of the world map.
/// </summary>
public class SpecialUnlockData
{
    const int fromWorldMap = 20;

    public readonly SpecialLockDef[] data =
        [.. Enumerable.Range(0, 23).Select(id => new SpecialLockDef(id, id < fromWorldMap ? "Complete Achievement to Unlock." : "World Map special unlock."))];
}
