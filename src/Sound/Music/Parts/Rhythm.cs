namespace Sound.Music;

/// <summary>Drumming. The letter is the stroke, which the drum knows; a capital is a strong one.</summary>
public sealed record Rhythm(Instrument By, string Text, double Volume) : Part(By, Volume)
{
    public override IEnumerable<Note> Notes(Passage passage) => passage.ParseRepeated(Text).Select(sign =>
        new Note(sign.Start, sign.Length, By.Home, Volume * (char.IsUpper(sign.Text[0]) ? 1 : 0.62), char.ToLower(sign.Text[0])));
}
