using Sound.Music.Songs;

namespace Sound.Music;

/// <summary>All songs in the game.</summary>
public static class Soundtrack
{
    public static readonly SongFile[] Songs =
    [
        new("Intro", () => Title.Song),
        new("music_menu", () => MenuWaltz.Song),
        new("Victory", () => Triumph.Song),
        new("Death", () => Farewell.Song),
        new("music_adv1", () => GoblinHills.Song),
        new("music_adv2", () => DrippingCaves.Song),
        new("music_adv3", () => MastersRoad.Song),
        new("music_boss", () => BigTrouble.Song),
        new("music_darkcastle", () => DarkCastle.Song),
        new("music_lichbattle", () => LastFight.Song),
        new("music_worldmap", () => WideWorld.Song),
        new("music_minigame", () => FairGround.Song),
    ];
}
