namespace Sound.Music;

/// <summary>A note of an instrument, and its start time in seconds.</summary>
public readonly record struct Cue(Instrument Instrument, double Start, PlayedNote Note);

/// <summary>
/// Turns the written notes of a song into played ones. Like human players, the instruments are slightly early or late,
/// and no two notes are exactly the same.
/// </summary>
public static class Performer
{
    /// <summary>Largest difference between the written and the played time of a note.</summary>
    const double maxDeviationSeconds = 0.011;

    /// <summary>Silence before a note that isn't connected to the previous one.</summary>
    const double gapSeconds = 0.06;

    /// <summary>
    /// At this tempo or faster, players separate a long note from the next one. In beats per minute.
    /// </summary>
    const double fastTempo = 118;

    public static (List<Cue> Cues, double Seconds) Perform(Song song)
    {
        var cues = new List<Cue>();
        var start = 0.0;
        foreach (var passage in song.GetPassages())
        {
            foreach (var part in passage.Section) cues.AddRange(PlayPart(part, passage, start, cues.Count));
            start += GetSeconds(passage.Length, passage);
        }
        return (cues, start);
    }

    static IEnumerable<Cue> PlayPart(Part part, Passage passage, double passageStart, int seed)
    {
        var random = new Noise(seed);
        // Each player is slightly early or late during the whole passage.
        var playerDeviation = random.Between(-0.5, 0.5) * maxDeviationSeconds;
        var notes = ReadNotes(part, passage);
        for (var i = 0; i < notes.Count; i++)
        {
            var note = notes[i];
            var isSlurredFromPrevious = part.IsMelody && i > 0 && IsSlurred(notes[i - 1], note, passage.Song);
            var isSlurredToNext = part.IsMelody && i + 1 < notes.Count && IsSlurred(note, notes[i + 1], passage.Song);
            var slideFrom = isSlurredFromPrevious ? Pitch.FromMidiNote(notes[i - 1].MidiNote) : 0;

            var start = passageStart + GetSeconds(note.Start, passage);
            var length = passageStart + GetSeconds(note.Start + note.Length, passage) - start;
            var gap = part is Pad || isSlurredToNext ? 0 : Min(gapSeconds, 0.1 * length);
            var volume = passage.Section.GetVolume(note.Start / passage.Length);
            var strength = note.Strength * volume * random.Between(0.93, 1.05);
            var playedStart = Max(0, start + playerDeviation + random.Between(-0.5, 0.5) * maxDeviationSeconds);
            yield return new(part.Instrument, playedStart,
                new(Pitch.FromMidiNote(note.MidiNote), length - gap, strength, slideFrom, note.Stroke, (seed + i) * 31));
        }
    }

    /// <summary>Returns the notes of a part in order. If its notation is wrong, the exception names the part.</summary>
    static List<Note> ReadNotes(Part part, Passage passage)
    {
        try
        {
            return [.. part.GetNotes(passage).OrderBy(note => note.Start)];
        }
        catch (Exception exception)
        {
            string partName = $"{part.Instrument.Name}.{part.GetType().Name}";
            throw new FormatException($"{partName}: {exception.Message}", exception);
        }
    }

    /// <summary>
    /// Returns true if two notes flow into each other. Repeated notes and large intervals are separated, and in fast
    /// songs also long notes from the following ones.
    /// </summary>
    static bool IsSlurred(Note first, Note second, Song song)
    {
        var areAdjacent = second.Start - first.Start - first.Length < 0.01;
        var isSmallInterval = first.MidiNote != second.MidiNote && Abs(first.MidiNote - second.MidiNote) <= 5;
        return areAdjacent && isSmallInterval && (song.Tempo < fastTempo || first.Length < 1);
    }

    /// <summary>
    /// Returns the time from the start of the passage to a beat. If the passage slows down, it does so during the last
    /// two bars.
    /// </summary>
    static double GetSeconds(double writtenBeat, Passage passage)
    {
        var beat = ApplySwing(writtenBeat, passage.Song.Swing);
        var slowingLength = Min(2 * passage.Song.BeatsPerBar, passage.Length);
        var beatsWhileSlowing = Max(0, beat - (passage.Length - slowingLength));
        var beatsAtNormalTempo = beat - beatsWhileSlowing;

        // The tempo changes by the same amount with each beat. The time is the integral of 1 / tempo, a logarithm.
        var tempoChange = (passage.Section.FinalTempo - 1) / slowingLength;
        var slowingTime = tempoChange == 0 ? beatsWhileSlowing : Log(1 + tempoChange * beatsWhileSlowing) / tempoChange;
        return (beatsAtNormalTempo + slowingTime) * 60 / passage.Song.Tempo;
    }

    /// <summary>
    /// Delays the notes between the beats. A note in the middle of a beat moves to <paramref name="swing"/>, a position
    /// within the beat from 0 to 1.
    /// </summary>
    static double ApplySwing(double beat, double swing)
    {
        var fraction = beat - Floor(beat);
        return Floor(beat) + (fraction < 0.5 ? fraction * 2 * swing : swing + (fraction - 0.5) * 2 * (1 - swing));
    }
}
