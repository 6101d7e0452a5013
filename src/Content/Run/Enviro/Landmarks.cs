using static Tormalyn.E.LevelEnviro;

namespace Tormalyn.Content;

/// <summary>What stands at one place of a country only.</summary>
static class Landmarks
{
    const int statueOfVell = 23, sarcophagus = 83;

    public static Node[] GetLandmarks(Area country, SectionType section) => ((E.LevelEnviro)country.Id, section) switch
    {
        (GoblinHills, SectionType.Start) => [Statue],
        (DesertRuins or Catacombs, SectionType.End) => [Tomb],
        _ => [],
    };

    /// <summary>In the front yard of whoever owns it.</summary>
    static Node Statue => new("statue", at: (1.9f, 2.4f))
    {
        With<SetActiveDependingOn>(statue => (statue.id, statue.clickRectSize) = (statueOfVell, new(1.6f))),
        new("sprite")
        {
            With<SpriteRenderer>(s => (s.Sprite, s.Size) = ($"keyItemIcon_{statueOfVell}", new(1.7f))),
            With<SortOnLayer>(),
        },
    };

    /// <summary>Somebody lies buried in the middle of the road.</summary>
    static Node Tomb => new("tomb")
    {
        With<BoxCollider>(box => box.Size = new(0.5f)),
        With<EnviroSpawner>(tomb => tomb.enemyIDs = [sarcophagus]),
    };
}
