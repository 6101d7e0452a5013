namespace Tests.Bot;

/// <summary>The abilities of a <see cref="Player"/>. All times are in frames.</summary>
public sealed record Skill(string Name)
{
    /// <summary>The minimum time from seeing an enemy or an attack to pressing a key.</summary>
    public int Reaction { get; init; } = 14;

    /// <summary>The maximum random time that is added to <see cref="Reaction"/>.</summary>
    public int Dawdles { get; init; } = 8;

    /// <summary>The minimum time between two attacks.</summary>
    public int Rhythm { get; init; } = 12;

    /// <summary>The fraction of the enemies' attacks that the player tries to block.</summary>
    public float Blocks { get; init; } = 0.5f;

    /// <summary>The player uses a healing item if the hero's health falls below this fraction.</summary>
    public float DrinksAt { get; init; } = 0.35f;

    /// <summary>True if the player uses spells, and items other than potions.</summary>
    public bool Casts { get; init; } = true;

    /// <summary>True if the player charges an attack while no enemy is near.</summary>
    public bool Charges { get; init; }

    public static readonly Skill Asleep = new("asleep")
    {
        Reaction = int.MaxValue / 2,
        Blocks = 0,
        DrinksAt = 0,
        Casts = false,
    };

    public static readonly Skill Careless = new("careless")
    {
        Reaction = 26,
        Dawdles = 30,
        Rhythm = 26,
        Blocks = 0.1f,
        DrinksAt = 0.12f,
        Casts = false,
    };

    public static readonly Skill Usual = new("usual");

    public static readonly Skill Careful = new("careful")
    {
        Reaction = 9,
        Dawdles = 3,
        Rhythm = 8,
        Blocks = 0.85f,
        DrinksAt = 0.5f,
        Charges = true,
    };

    public static readonly Skill[] All = [Asleep, Careless, Usual, Careful];

    public override string ToString() => Name;
}
