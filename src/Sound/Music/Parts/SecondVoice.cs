namespace Sound.Music;

/// <summary>
/// A second voice below a melody. It plays the next lower tone of the chord that is at least a third away.
/// </summary>
public sealed record SecondVoice(Instrument Instrument, string Text, int Octaves, double Volume)
    : Part(Instrument, Volume)
{
    public override bool IsMelody => true;

    public override IEnumerable<Note> GetNotes(Passage passage)
    {
        foreach (var note in new Melody(Instrument, Text, Octaves, Volume).GetNotes(passage))
        {
            var chord = passage.GetChordAt(note.Start);
            var key = note.Key - 3;
            while (!chord.Tones.Contains(key % 12)) key--;
            yield return note with { Key = key };
        }
    }
}
