namespace Tormalyn;

public class SoundDef
{
    public E.SoundList sound = E.SoundList.Default;
    public string path = "";

    /// How many recordings there are to choose from.
    public int variants;
}

public class MusicDef
{
    public string path = "Intro";
    public E.MusicList musicTrack = E.MusicList.Intro;
    public bool loop = true;
}
