namespace Sound.Music;

/// <summary>Reads a score as a strict conductor would, listens to the recording, and says what is wrong.</summary>
public static class SongChecker
{
    public static IEnumerable<string> CheckScore(Song song)
    {
        var bar = 1;
        foreach (var passage in song.Passages())
        {
            string Place(Note note) => $"bar {bar + (int)(note.Start / song.BeatsPerBar)} beat {note.Start % song.BeatsPerBar + 1:0.##}";
            var parts = passage.Section.Select(part =>
                (part.By, part.Sings, Notes: part.Notes(passage).ToList(), Bass: part is BassLine)).ToList();

            foreach (var (by, _, notes, _) in parts)
                foreach (var note in notes.Where(note => note.Key < by.Lowest || note.Key > by.Highest))
                    yield return $"{Place(note)}: {by.Name} cannot play {PitchNames.GetName(note.Key)}";

            foreach (var (by, _, notes, _) in parts.Where(part => part.Sings))
                foreach (var note in notes.Where(note => note.Length >= 1 && IsStrong(note.Start % song.BeatsPerBar, song.BeatsPerBar)))
                    if (!passage.ChordAt(note.Start).Has(note.Key) && !Resolves(note, notes))
                        yield return $"{Place(note)}: {by.Name} rests on {PitchNames.GetName(note.Key)}, which is not in the chord";

            var voices = parts.Where(part => part.Sings || part.Bass).ToList();
            for (var i = 0; i < voices.Count; i++)
                for (var k = i + 1; k < voices.Count; k++)
                    foreach (var (a, b) in Rubs(voices[i].Notes, voices[k].Notes, passage))
                        yield return $"{Place(a)}: {voices[i].By.Name} {PitchNames.GetName(a.Key)} rubs against {voices[k].By.Name} {PitchNames.GetName(b.Key)}";

            bar += (int)(passage.Length / song.BeatsPerBar);
        }
    }

    /// <summary>What only the recording tells: peaks that break, and loops whose end does not run into their beginning.</summary>
    public static IEnumerable<string> CheckRecording(Song song, Recording played)
    {
        if (played.Peak > 0.99) yield return "it clips";
        if (!song.Loops) yield break;
        foreach (var side in played.Channels)
        {
            var nearby = Enumerable.Range(1, 500).Max(i => Max(Abs(side[i] - side[i - 1]), Abs(side[^i] - side[^(i + 1)])));
            if (Abs(side[0] - side[^1]) > 1.5 * nearby) yield return "the loop clicks where it joins";
        }
    }

    /// <summary>Notes a half step apart (or that and octaves) that stay together for about a beat, unless the chord wants both.</summary>
    static IEnumerable<(Note, Note)> Rubs(List<Note> one, List<Note> other, Passage passage) =>
        from a in one
        from b in other
        let start = Max(a.Start, b.Start)
        where Min(a.Start + a.Length, b.Start + b.Length) - start > 0.9 && Abs(a.Key - b.Key) % 12 is 1 or 11
        let chord = passage.ChordAt(start)
        where !chord.Has(a.Key) || !chord.Has(b.Key)
        where !PassesBy(a, one, passage) && !PassesBy(b, other, passage)
        select (a, b);

    static bool IsStrong(double beat, int beats) => beat == 0 || beats == 4 && beat == 2;

    static bool PassesBy(Note note, List<Note> tune, Passage passage) =>
        note.Length <= 1 && !IsStrong(note.Start % passage.Song.BeatsPerBar, passage.Song.BeatsPerBar) && Resolves(note, tune);

    /// <summary>A foreign note is welcome when it steps on to the next one.</summary>
    static bool Resolves(Note note, List<Note> tune) =>
        tune.FirstOrDefault(next => next.Start > note.Start) is { Length: > 0 } next && next.Start - note.Start <= 2 && Abs(next.Key - note.Key) <= 2;
}
