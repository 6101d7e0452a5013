namespace Tormalyn;

/// What opens some gear, spells and pets: deeds, and from `fromWorldMap` on prizes of the world map.
public class SpecialUnlockData
{
    const int fromWorldMap = 20;

    public readonly SpecialLockDef[] data =
        [.. Enumerable.Range(0, 23).Select(id => new SpecialLockDef(id, id < fromWorldMap ? "Complete Achievement to Unlock." : "World Map special unlock."))];
}
