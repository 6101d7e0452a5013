namespace Sound.Clips;

/// <summary>Every sound effect of the game, by family.</summary>
public static class SoundEffects
{
    public static IEnumerable<(string Path, Func<Recording> Play)> Tracks =>
        new[] { Swings.Clips, Hits.Clips, Deaths.Clips, Spells.Clips, Rewards.Clips, Interface.Clips, Voices.Clips, Archery.Clips }
            .SelectMany(family => family).SelectMany(clip => clip.Variations);
}
