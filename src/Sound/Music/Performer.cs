namespace Sound.Music;

/// <summary>The moment a note is struck, in seconds, and how.</summary>
public readonly record struct Cue(Instrument Instrument, double Start, PlayedNote Note);

/// <summary>Turns a score into what living players do with it: nobody is quite on time, no two notes are alike.</summary>
public static class Performer
{
    /// <summary>Seconds that a player may be early or late.</summary>
    const double Looseness = 0.011;

    /// <summary>Seconds of silence before a note that starts afresh.</summary>
    const double Gap = 0.06;

    /// <summary>Beats a minute from which on players separate their notes.</summary>
    const double Quick = 118;

    public static (List<Cue> Cues, double Seconds) Perform(Song song)
    {
        var cues = new List<Cue>();
        var start = 0.0;
        foreach (var passage in song.Passages())
        {
            foreach (var part in passage.Section) cues.AddRange(Play(part, passage, start, cues.Count));
            start += Seconds(passage.Length, passage);
        }
        return (cues, start);
    }

    static IEnumerable<Cue> Play(Part part, Passage passage, double start, int seed)
    {
        var chance = new Noise(seed);
        // A player who drags or rushes does so for a whole phrase.
        var mood = chance.Between(-0.5, 0.5) * Looseness;
        var notes = part.Notes(passage).OrderBy(note => note.Start).ToList();
        for (var i = 0; i < notes.Count; i++)
        {
            var note = notes[i];
            var slidesFrom = part.Sings && i > 0 && Slurs(notes[i - 1], note, passage.Song) ? Pitch.FromKey(notes[i - 1].Key) : 0;
            var leadsOn = part is Pad || part.Sings && i + 1 < notes.Count && Slurs(note, notes[i + 1], passage.Song);

            var at = start + Seconds(note.Start, passage);
            var length = start + Seconds(note.Start + note.Length, passage) - at;
            var strength = note.Strength * passage.Section.GetVolume(note.Start / passage.Length) * chance.Between(0.93, 1.05);
            yield return new(part.By, Max(0, at + mood + chance.Between(-0.5, 0.5) * Looseness),
                new(Pitch.FromKey(note.Key), length - (leadsOn ? 0 : Min(Gap, 0.1 * length)), strength,
                    slidesFrom, note.Stroke, (seed + i) * 31));
        }
    }

    /// <summary>
    /// Neighboring notes flow together; a repeated or far one gets a tongue or a bow of its own,
    /// and in quick pieces so does every note after a long one.
    /// </summary>
    static bool Slurs(Note from, Note to, Song song) =>
        to.Start - from.Start - from.Length < 0.01 && from.Key != to.Key && Abs(from.Key - to.Key) <= 5
        && (song.Tempo < Quick || from.Length < 1);

    /// <summary>Time from the start of the section to a beat, while the tempo may slow down at the end.</summary>
    static double Seconds(double written, Passage passage)
    {
        var beat = Swung(written, passage.Song.Swing);
        var slowing = Min(2 * passage.Song.BeatsPerBar, passage.Length);
        var late = Max(0, beat - (passage.Length - slowing));
        var loss = (passage.Section.FinalTempo - 1) / slowing;
        return (beat - late + (loss == 0 ? late : Log(1 + loss * late) / loss)) * 60 / passage.Song.Tempo;
    }

    static double Swung(double beat, double swing)
    {
        var share = beat - Floor(beat);
        return Floor(beat) + (share < 0.5 ? share * 2 * swing : swing + (share - 0.5) * 2 * (1 - swing));
    }
}
