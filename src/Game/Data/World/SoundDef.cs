namespace Tormalyn;

public class SoundDef
{
    public E.SoundList sound = E.SoundList.Default;
    public string path = "";

    /// <summary>How many recordings there are to choose from.</summary>
    public int variants;
}

public class MusicDef
{
    public string path = "Intro";
    public E.MusicList musicTrack = E.MusicList.Intro;
    public bool loop = true;
}
