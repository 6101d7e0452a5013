namespace Art;

/// <summary>One area of the game: its name, its colors and its scenery.</summary>
sealed record Area(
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

    /// <summary>If this is set, the area has only these kinds of sections, because no road leads through it.</summary>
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
