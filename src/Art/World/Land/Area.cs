namespace Art;

static partial class World
{
    /// <summary>The kinds of road sections. Their names are part of the sprites' names.</summary>
    public enum SectionKind { Start, Loop0, Loop1, End, Boss, Loop2, Loop3, Loop4, Loop5, Event0, Event1 }

    /// <summary>Draws the scenery of an area, from the ground to the light on top.</summary>
    public interface IScenery
    {
        void DrawFloor(Section section);

        /// <summary>Draws the landmarks that only one kind of section has, such as the arena of the boss.</summary>
        void DrawLandmarks(Section section);

        /// <summary>Draws plants, rocks and other objects along both sides of the road.</summary>
        void DrawRoadside(Section section);

        /// <summary>Draws light and shade on top of everything else.</summary>
        void DrawLight(Section section);
    }

    /// <summary>One area of the game: its name, its colors and its scenery.</summary>
    public sealed record Area(
        string Name, uint Ground, uint Road, uint Leaf, uint Wood, uint Stone, uint Accent, uint HazeColor,
        IScenery Scenery)
    {
        static readonly SectionKind[] usualSections =
        [
            SectionKind.Start, SectionKind.Loop0, SectionKind.Loop1, SectionKind.Loop2, SectionKind.Loop3,
            SectionKind.End, SectionKind.Boss,
        ];

        /// <summary>
        /// The strength of the haze on everything beside the road. It makes the creatures on the road stand out.
        /// </summary>
        public float HazeStrength { get; init; } = 0.09f;

        /// <summary>The strength of the curves in the edges of the road. 0 is for roads with straight walls.</summary>
        public float RoadCurviness { get; init; } = 1;

        /// <summary>The kinds of sections that this area has besides the usual ones.</summary>
        public SectionKind[] ExtraSections { get; init; } = [];

        /// <summary>The only kinds of sections, for areas without a road through them.</summary>
        public SectionKind[]? OnlySections { get; init; }

        public int Seed => Name.Sum(letter => letter) * 31;

        public IEnumerable<Sprite> Sections
        {
            get
            {
                var kinds = OnlySections ?? [.. usualSections, .. ExtraSections];
                return kinds.Distinct().Select(CreateSprite);
            }
        }

        Sprite CreateSprite(SectionKind kind)
        {
            string name = $"{Name}_{kind.ToString().ToLowerInvariant()}";
            return new Sprite(name, pen => new Section(this, kind, pen).Draw()) { Sheet = name };
        }
    }
}
