namespace Sound.Music;

/// <summary>A second voice that goes along below a tune: on the chord's tones where the tune rests on them, else in thirds.</summary>
public sealed record SecondVoice(Instrument By, string Text, int Octaves, double Volume) : Part(By, Volume)
{
    public override bool Sings => true;

    public override IEnumerable<Note> Notes(Passage passage)
    {
        foreach (var note in new Melody(By, Text, Octaves, Volume).Notes(passage))
        {
            var chord = passage.ChordAt(note.Start);
            var key = note.Key - 3;
            while (!chord.Tones.Contains(key % 12)) key--;
            yield return note with { Key = key };
        }
    }
}
