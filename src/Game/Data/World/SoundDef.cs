namespace Tormalyn;

/// <summary>The file of a sound effect.</summary>
public class SoundDef
{
    public E.SoundList sound = E.SoundList.Default;
    public string path = "";

    /// <summary>Number of files from which one is chosen at random, or 0 if there is only one file.</summary>
    public int variants;
}

/// <summary>The file of a music track.</summary>
public class MusicDef
{
    public string path = "Intro";
    public E.MusicList musicTrack = E.MusicList.Intro;
    public bool loop = true;
}
