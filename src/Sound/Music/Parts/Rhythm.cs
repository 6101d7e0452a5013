namespace Sound.Music;

/// <summary>
/// A rhythm for a drum. Each letter is a type of stroke, which depends on the drum. Capital letters are loud strokes.
/// </summary>
public sealed record Rhythm(Instrument Instrument, string Text, double Volume) : Part(Instrument, Volume)
{
    public override IEnumerable<Note> GetNotes(Passage passage)
    {
        foreach (var token in passage.ParseRepeated(Text))
        {
            var letter = token.Text[0];
            var strength = Volume * (char.IsUpper(letter) ? 1 : 0.62);
            yield return new(token.Start, token.Length, Instrument.Home, strength, char.ToLower(letter));
        }
    }
}
