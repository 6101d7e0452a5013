namespace Sound.Music;

/// <summary>Finds mistakes in the notes of a song and in its recording.</summary>
public static class SongChecker
{
    sealed record PlayedPart(Instrument Instrument, bool IsMelody, bool IsBass, List<Note> Notes);

    /// <summary>Returns a message for each note that an instrument can't play and for each dissonance.</summary>
    public static IEnumerable<string> CheckScore(Song song)
    {
        var bar = 1;
        foreach (var passage in song.GetPassages())
        {
            var parts = passage.Section.Select(part => GetPlayedPart(part, passage)).ToList();
            var messages = FindUnplayableNotes(parts)
                .Concat(FindWrongLongNotes(parts, passage))
                .Concat(FindDissonances(parts, passage));
            foreach (var (note, message) in messages)
            {
                var noteBar = bar + (int)(note.Start / song.BeatsPerBar);
                var beat = note.Start % song.BeatsPerBar + 1;
                yield return $"bar {noteBar} beat {beat:0.##}: {message}";
            }
            bar += (int)(passage.Length / song.BeatsPerBar);
        }
    }

    static PlayedPart GetPlayedPart(Part part, Passage passage) =>
        new(part.Instrument, part.IsMelody, part is BassLine, [.. part.GetNotes(passage)]);

    /// <summary>
    /// Returns a message if the recording is distorted, or if a loop clicks where its end meets the beginning.
    /// </summary>
    public static IEnumerable<string> CheckRecording(Song song, Recording recording)
    {
        if (recording.Peak > 0.99) yield return "the recording clips";
        if (!song.Loops) yield break;

        foreach (var samples in recording.Channels)
        {
            var largestStepNearby = Enumerable.Range(1, 500)
                .Max(i => Max(Abs(samples[i] - samples[i - 1]), Abs(samples[^i] - samples[^(i + 1)])));
            if (Abs(samples[0] - samples[^1]) > 1.5 * largestStepNearby)
                yield return "the loop clicks where its end meets the beginning";
        }
    }

    static IEnumerable<(Note, string)> FindUnplayableNotes(List<PlayedPart> parts) =>
        from part in parts
        from note in part.Notes
        where note.Key < part.Instrument.Lowest || note.Key > part.Instrument.Highest
        select (note, $"{part.Instrument.Name} cannot play {PitchNames.GetName(note.Key)}");

    /// <summary>
    /// Finds long notes on strong beats that don't belong to the chord and don't lead to a neighboring note.
    /// </summary>
    static IEnumerable<(Note, string)> FindWrongLongNotes(List<PlayedPart> parts, Passage passage) =>
        from part in parts
        where part.IsMelody
        from note in part.Notes
        where note.Length >= 1 && IsOnStrongBeat(note, passage.Song)
        where !passage.GetChordAt(note.Start).Has(note.Key) && !IsResolved(note, part.Notes)
        select (note, $"{part.Instrument.Name} holds {PitchNames.GetName(note.Key)}, which is not in the chord");

    /// <summary>Finds dissonances between two melodies, or between a melody and the bass.</summary>
    static IEnumerable<(Note, string)> FindDissonances(List<PlayedPart> parts, Passage passage)
    {
        var importantParts = parts.Where(part => part.IsMelody || part.IsBass).ToList();
        for (var i = 0; i < importantParts.Count; i++)
        {
            for (var k = i + 1; k < importantParts.Count; k++)
            {
                var (first, second) = (importantParts[i], importantParts[k]);
                foreach (var (a, b) in FindDissonantPairs(first.Notes, second.Notes, passage))
                    yield return (a, $"{first.Instrument.Name} {PitchNames.GetName(a.Key)} is dissonant with "
                        + $"{second.Instrument.Name} {PitchNames.GetName(b.Key)}");
            }
        }
    }

    /// <summary>
    /// Finds notes with an interval of a semitone, plus any number of octaves, that overlap for almost a beat or
    /// longer. Ignores pairs that both belong to the chord, and short passing notes.
    /// </summary>
    static IEnumerable<(Note, Note)> FindDissonantPairs(
        List<Note> firstNotes, List<Note> secondNotes, Passage passage) =>
        from a in firstNotes
        from b in secondNotes
        let start = Max(a.Start, b.Start)
        let end = Min(a.Start + a.Length, b.Start + b.Length)
        where end - start > 0.9 && Abs(a.Key - b.Key) % 12 is 1 or 11
        let chord = passage.GetChordAt(start)
        where !chord.Has(a.Key) || !chord.Has(b.Key)
        where !IsPassingNote(a, firstNotes, passage.Song) && !IsPassingNote(b, secondNotes, passage.Song)
        select (a, b);

    /// <summary>Returns true for the first beat of a bar, and also for the third if a bar has four beats.</summary>
    static bool IsOnStrongBeat(Note note, Song song)
    {
        var beat = note.Start % song.BeatsPerBar;
        return beat == 0 || (song.BeatsPerBar == 4 && beat == 2);
    }

    static bool IsPassingNote(Note note, List<Note> notes, Song song) =>
        note.Length <= 1 && !IsOnStrongBeat(note, song) && IsResolved(note, notes);

    /// <summary>Returns true if the next note follows soon and is at most a whole tone away.</summary>
    static bool IsResolved(Note note, List<Note> notes)
    {
        var next = notes.FirstOrDefault(next => next.Start > note.Start);
        var hasNext = next.Length > 0;
        return hasNext && next.Start - note.Start <= 2 && Abs(next.Key - note.Key) <= 2;
    }
}
