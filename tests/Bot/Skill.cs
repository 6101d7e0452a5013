namespace Tests.Bot;

/// <summary>How well somebody plays. Times are in frames, shares from 0 to 1.</summary>
public sealed record Skill(string Name)
{
    /// <summary>From seeing something to pressing a key, and how much later it is now and then.</summary>
    public int Reaction { get; init; } = 14;
    public int Dawdles { get; init; } = 8;

    /// <summary>Between two blows.</summary>
    public int Rhythm { get; init; } = 12;

    /// <summary>How many of the blows that he sees coming he tries to block.</summary>
    public float Blocks { get; init; } = 0.5f;

    /// <summary>Drinks when his health is down to this.</summary>
    public float DrinksAt { get; init; } = 0.35f;
    public bool Casts { get; init; } = true;

    /// <summary>Gathers a charge while nobody is near.</summary>
    public bool Charges { get; init; }

    public static readonly Skill
        Asleep   = new("asleep") { Reaction = int.MaxValue / 2, Blocks = 0, DrinksAt = 0, Casts = false },
        Careless = new("careless") { Reaction = 26, Dawdles = 30, Rhythm = 26, Blocks = 0.1f, DrinksAt = 0.12f, Casts = false },
        Usual    = new("usual"),
        Careful  = new("careful") { Reaction = 9, Dawdles = 3, Rhythm = 8, Blocks = 0.85f, DrinksAt = 0.5f, Charges = true };

    public static readonly Skill[] All = [Asleep, Careless, Usual, Careful];

    public override string ToString() => Name;
}
