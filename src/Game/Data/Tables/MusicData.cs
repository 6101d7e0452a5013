/*
 * Lists the music tracks with their paths and whether they loop. A track is found by its position,
 * so the entries must stay in the order of the enum's values.
 */
namespace Tormalyn;

/// <summary>The music tracks, indexed by <see cref="E.MusicList"/>.</summary>
public class MusicData
{
    /// <summary>
    /// Intro, Victory and Death turn looping off, and the others keep the default of MusicDef. Boss
    /// has no path, but its entry has to stay, or the tracks after it would move down by one.
    /// </summary>
    public readonly MusicDef[] musicData =
    [
        new() { musicTrack = E.MusicList.Intro,      path = "Intro", loop = false },
        new() { musicTrack = E.MusicList.Menu,       path = "music_menu" },
        new() { musicTrack = E.MusicList.Victory,    path = "Victory", loop = false },
        new() { musicTrack = E.MusicList.Death,      path = "Death", loop = false },
        new() { musicTrack = E.MusicList.Boss },
        new() { musicTrack = E.MusicList.Adv1,       path = "music_adv1" },
        new() { musicTrack = E.MusicList.Adv2,       path = "music_adv2" },
        new() { musicTrack = E.MusicList.Adv3,       path = "music_adv3" },
        new() { musicTrack = E.MusicList.NewBoss,    path = "music_boss" },
        new() { musicTrack = E.MusicList.DarkCastle, path = "music_darkcastle" },
        new() { musicTrack = E.MusicList.LichBattle, path = "music_lichbattle" },
        new() { musicTrack = E.MusicList.Worldmap,   path = "music_worldmap" },
        new() { musicTrack = E.MusicList.Minigame,   path = "music_minigame" },
    ];
}
