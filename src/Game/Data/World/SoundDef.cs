namespace Tormalyn;

/// <summary>The file of a sound effect.</summary>
public class SoundDef
{
    public E.SoundList sound = E.SoundList.Default;
    public string path = "";

    /// <summary>Number of recordings from which one is chosen at random.</summary>
    public int variants;
}

/// <summary>The file of a piece of music.</summary>
public class MusicDef
{
    public string path = "Intro";
    public E.MusicList musicTrack = E.MusicList.Intro;
    public bool loop = true;
}
