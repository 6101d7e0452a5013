namespace Art;

static partial class World
{
    public enum SectionKind { Start, Loop0, Loop1, End, Boss, Loop2, Loop3, Loop4, Loop5, Event0, Event1 }

    /// <summary>What a country draws, from the ground up.</summary>
    public interface IScenery
    {
        void DrawFloor(Section section);

        /// <summary>What stands in one part of it only.</summary>
        void DrawLandmarks(Section section);

        /// <summary>What lines the road everywhere.</summary>
        void DrawRoadside(Section section);

        /// <summary>What lies over all.</summary>
        void DrawLight(Section section);
    }

    /// <summary>A country is its colors and its scenery.</summary>
    public sealed record Area(string Name, uint Ground, uint Road, uint Leaf, uint Wood, uint Stone,
        uint Accent, uint HazeColor, IScenery Scenery)
    {
        /// <summary>
        /// How much everything at the roadside sinks into the air, so that creatures stand out before it.
        /// </summary>
        public float HazeStrength { get; init; } = 0.09f;

        /// <summary>How much the road's edges wander: not at all where masons built them.</summary>
        public float RoadWander { get; init; } = 1;

        /// <summary>
        /// Sections beyond start, four loops, end and boss; or all of them, where there is no way through.
        /// </summary>
        public SectionKind[] ExtraSections { get; init; } = [];
        public SectionKind[]? OnlySections { get; init; }

        public int Seed => Name.Sum(letter => letter) * 31;

        public IEnumerable<Sprite> Sections =>
            (OnlySections ?? [SectionKind.Start, SectionKind.Loop0, SectionKind.Loop1, SectionKind.Loop2, SectionKind.Loop3, SectionKind.End, SectionKind.Boss, .. ExtraSections]).Distinct().Select(part =>
            {
                string name = $"{Name}_{part.ToString().ToLowerInvariant()}";
                return new Sprite(name, pen => new Section(this, part, pen).Draw()) { Sheet = name };
            });
    }
}
