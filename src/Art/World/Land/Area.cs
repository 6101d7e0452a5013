namespace Art;

static partial class World
{
    public enum SectionKind { Start, Loop0, Loop1, End, Boss, Loop2, Loop3, Loop4, Loop5, Event0, Event1 }

    /// What a country draws, from the ground up.
    public interface IScenery
    {
        void DrawFloor(Section section);

        /// What stands in one part of it only.
        void DrawLandmarks(Section section);

        /// What lines the road everywhere.
        void DrawRoadside(Section section);

        /// What lies over all.
        void DrawLight(Section section);
    }

    /// A country is its colours and its scenery.
    public sealed record Area(string Name, uint Ground, uint Road, uint Leaf, uint Wood, uint Stone,
        uint Accent, uint HazeColor, IScenery Scenery)
    {
        /// How much everything at the roadside sinks into the air, so that creatures stand out before it.
        public float HazeStrength { get; init; } = 0.09f;

        /// How much the road's edges wander: not at all where masons built them.
        public float RoadWander { get; init; } = 1;

        /// Sections beyond start, four loops, end and boss; or all of them, where there is no way through.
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
