using static Tormalyn.E.LevelEnviro;

namespace Tormalyn.Content;

/// <summary>Special objects that exist only in one section of certain areas.</summary>
static class Landmarks
{
    const int statueOfVellId = 23;
    const int sarcophagusEnemyId = 83;

    public static Node[] GetLandmarks(Area area, SectionType section) => ((E.LevelEnviro)area.Id, section) switch
    {
        (GoblinHills, SectionType.Start) => [StatueOfVell],
        (DesertRuins or Catacombs, SectionType.End) => [Tomb],
        _ => [],
    };

    /// <summary>The statue of Vell. Only visible if the player owns this key item.</summary>
    static Node StatueOfVell => new("statue", at: (1.9f, 2.4f))
    {
        With<SetActiveDependingOn>(statue =>
        {
            statue.id = statueOfVellId;
            statue.clickRectSize = new(1.6f);
        }),
        new("sprite")
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = $"keyItemIcon_{statueOfVellId}";
                s.Size = new(1.7f);
            }),
            With<SortOnLayer>(),
        },
    };

    /// <summary>Creates a sarcophagus, which is an enemy, in the middle of the road.</summary>
    static Node Tomb => new("tomb")
    {
        With<BoxCollider>(box => box.Size = new(0.5f)),
        With<EnviroSpawner>(tomb => tomb.enemyIDs = [sarcophagusEnemyId]),
    };
}
