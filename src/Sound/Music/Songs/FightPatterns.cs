namespace Sound.Music.Songs;

/// <summary>Accompaniments that several songs for fights use.</summary>
static class FightPatterns
{
    /// <summary>Chords for low strings, in the rhythm of a galloping horse.</summary>
    public const string Gallop = "1-11 1-11 1-11 1-22";

    /// <summary>A melody of two neighboring notes. It sounds dangerous, since only one of them fits each chord.</summary>
    public const string Trill = "5656 5656 5656 5656";

    /// <summary>Rolls during the last of four bars, which lead to the next section.</summary>
    public const string SnareDrumRoll = ". . . . | . . . . | . . . . | r - - -";
    public const string CymbalRoll = ". . . . | . . . . | . . . . | s - - -";
}
