namespace Sound.Clips;

/// <summary>All sound effects of the game.</summary>
public static class SoundEffects
{
    static readonly SoundEffect[][] groups =
    [
        Swings.Clips, Hits.Clips, Deaths.Clips, Spells.Clips,
        Rewards.Clips, Interface.Clips, Voices.Clips, Archery.Clips,
    ];

    /// <summary>The path of each sound file, without its extension, and a function that creates its contents.</summary>
    public static IEnumerable<(string Path, Func<Recording> Play)> Tracks =>
        groups.SelectMany(group => group).SelectMany(effect => effect.Variations);
}
