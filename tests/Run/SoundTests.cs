using Tormalyn;

namespace Tests.Run;

public class SoundTests : GameTestBase
{
    readonly Recorder recorder = new();
    readonly IAudioDevice silence = Audio.Device;

    public SoundTests()
    {
        Audio.Device = recorder;
        RunSeconds(3);
    }

    public override void Dispose()
    {
        Audio.Device = silence;
        base.Dispose();
    }

    /// <summary>Keeps what is playing and how loud.</summary>
    sealed class Recorder : IAudioDevice
    {
        public readonly List<string> Played = [];
        public readonly Dictionary<int, float> Volumes = [];

        public int Play(string path, float volume, float pitch, bool loop)
        {
            Played.Add(path);
            Volumes[Played.Count] = volume;
            return Played.Count;
        }

        public void Change(int voice, float volume, float pitch) => Volumes[voice] = volume;
        public void Stop(int voice) => Volumes.Remove(voice);
        public bool IsPlaying(int voice) => Volumes.ContainsKey(voice);
        public bool Has(string path) => true;
    }

    [Fact]
    public void The_hum_of_a_charge_is_silent_in_a_pause_and_the_music_is_not()
    {
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(9));
        Input.Press(Key.D);
        RunSeconds(2);
        float Loudness(string sound) => recorder.Volumes[recorder.Played.FindLastIndex(path => path.Contains(sound)) + 1];
        Game.Clock.Pause();
        RunFrames(1);
        Assert.Equal((false, true), (Loudness("charge_attack") > 0, Loudness("music") > 0));
        Game.Clock.Resume();
        RunFrames(1);
        Assert.True(Loudness("charge_attack") > 0);
    }

    [Fact]
    public void Of_six_sounds_at_once_five_are_heard_and_each_only_once()
    {
        recorder.Played.Clear();
        E.SoundList[] sounds =
            [E.SoundList.GoldPickup, E.SoundList.Cheer, E.SoundList.Explosion, E.SoundList.UIClick, E.SoundList.UIEquip, E.SoundList.UIHover];
        foreach (var sound in sounds)
            for (int i = 0; i < 6; i++) Game.SoundM.Play2DSound(sound);
        RunSeconds(0.5f);
        Assert.Equal(sounds.Take(5).Select(sound => "Sounds/" + SoundData.Data[(int)sound].path), recorder.Played);
    }

    [Fact]
    public void Whoever_changes_his_mind_during_a_fade_hears_the_last_track_in_full()
    {
        Game.SoundM.SetMusicTrackFaded(E.MusicList.Adv1, 0.5f);
        RunSeconds(0.2f);
        Game.SoundM.SetMusicTrackFaded(E.MusicList.Adv2, 0.5f);
        Game.SoundM.SetMusicTrackFaded(E.MusicList.Adv2, 0.5f);
        RunSeconds(0.6f);
        Game.SoundM.SetMusicTrackFaded(E.MusicList.Adv3, 0.25f);
        RunSeconds(2);
        Assert.EndsWith("music_adv3", recorder.Played.Last(path => path.Contains("/music/")));
        Assert.Equal(Game.SoundM.MusicVolume, recorder.Volumes.OrderBy(voice => voice.Key).Last().Value, 0.001f);
    }

    [Fact]
    public void Whoever_is_off_at_once_hears_the_music_of_his_road()
    {
        Restart();
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(0));
        RunSeconds(4);
        Assert.EndsWith("music_adv1", recorder.Played.Last(path => path.Contains("/music/")));
    }

    [Fact]
    public void A_delayed_sound_comes_once_also_in_a_pause()
    {
        recorder.Played.Clear();
        new Node("bell") { With<PlaySoundDelayed>(p => (p.sound, p.startTime) = (E.SoundList.Cheer, 0.2f)) }.Build();
        World.PauseCondition = () => true;
        RunSeconds(0.15f);
        Assert.Empty(recorder.Played);
        RunSeconds(1);
        Assert.Single(recorder.Played);
    }
}
