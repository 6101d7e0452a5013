/*
 * Checks which sounds the game starts and how loud they are, without playing any. The constructor
 * replaces the global Audio.Device with a recorder and lets the game run for three seconds;
 * Dispose puts the old device back. Tests then trigger sounds through the game, let frames pass,
 * and read the recorder's list of started paths and its volumes by voice. Those that compare the
 * whole list clear it first.
 */
using Tormalyn;

namespace Tests.Run;

public class SoundTests : GameTestBase
{
    readonly RecordingAudioDevice recorder = new();
    /// <summary>
    /// Field initialisers run before the base constructor, so this is the device that was set
    /// before GameTestBase did its work.
    /// </summary>
    readonly IAudioDevice oldDevice = Audio.Device;

    public SoundTests()
    {
        Audio.Device = recorder;
        RunSeconds(3);
    }

    public override void Dispose()
    {
        // The device is static, so without this line later tests would go on using this recorder.
        Audio.Device = oldDevice;
        base.Dispose();
    }

    /// <summary>Plays nothing, but records which sounds have started and how loud each of them is.</summary>
    sealed class RecordingAudioDevice : IAudioDevice
    {
        public readonly List<string> PlayedPaths = [];

        /// <summary>
        /// The volume of each playing sound, by its voice: the number of sounds that had started by then.
        /// </summary>
        public readonly Dictionary<int, float> Volumes = [];

        public int Play(string path, float volume, float pitch, bool loop)
        {
            PlayedPaths.Add(path);
            // The count after adding is the voice, so the first sound gets 1 and the third gets 3.
            // GetVolume relies on this link between voice and position in the list.
            int voice = PlayedPaths.Count;
            Volumes[voice] = volume;
            return voice;
        }

        public void Change(int voice, float volume, float pitch) => Volumes[voice] = volume;
        /// <summary>
        /// Removes the volume but leaves the path in the list, so that later voices still get new
        /// numbers.
        /// </summary>
        public void Stop(int voice) => Volumes.Remove(voice);
        /// <summary>
        /// A sound never ends by itself here: it counts as playing until the game stops it.
        /// </summary>
        public bool IsPlaying(int voice) => Volumes.ContainsKey(voice);
        public bool Has(string path) => true;

        /// <summary>Returns the volume of the most recently started sound whose path contains the given text.</summary>
        public float GetVolume(string pathPart)
        {
            // The index is one less than the voice: a match at index 2 is voice 3. Without a match
            // the index is -1, and looking up voice 0 throws, as it does for a sound that has been
            // stopped.
            int index = PlayedPaths.FindLastIndex(path => path.Contains(pathPart));
            return Volumes[index + 1];
        }

        public string GetLastMusic() => PlayedPaths.Last(path => path.Contains("/music/"));
    }

    [Fact]
    public void Pause_mutes_the_charge_sound_but_not_the_music()
    {
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(9));
        Input.Press(Key.D);
        RunSeconds(2);
        Game.Clock.Pause();
        RunFrames(1);
        // The charge sound must be muted rather than stopped, because GetVolume would throw for a
        // voice that is gone.
        Assert.Equal((false, true), (recorder.GetVolume("charge_attack") > 0, recorder.GetVolume("music") > 0));
        Game.Clock.Resume();
        RunFrames(1);
        Assert.True(recorder.GetVolume("charge_attack") > 0);
    }

    [Fact]
    public void Sounds_that_start_together_are_limited_to_five_different_ones()
    {
        // Drops the sounds from the three seconds in the constructor, which would otherwise spoil
        // the exact comparison below.
        recorder.PlayedPaths.Clear();
        E.SoundList[] sounds =
        [
            E.SoundList.GoldPickup, E.SoundList.Cheer, E.SoundList.Explosion,
            E.SoundList.UIClick, E.SoundList.UIEquip, E.SoundList.UIHover,
        ];
        foreach (var sound in sounds)
        {
            // No frame passes between these 36 requests, so they count as simultaneous. Five paths
            // are expected, once each and in the order of the requests: repeats are merged, and
            // the sixth sound, UIHover, is left out.
            for (int i = 0; i < 6; i++) Game.SoundM.Play2DSound(sound);
        }
        RunSeconds(0.5f);
        var expectedPaths = sounds.Take(5).Select(sound => "Sounds/" + SoundData.Data[(int)sound].path);
        Assert.Equal(expectedPaths, recorder.PlayedPaths);
    }

    [Fact]
    public void Last_music_track_requested_during_a_fade_plays_at_the_chosen_volume()
    {
        // Adv2 is requested twice after 0.2 seconds, while the fade of 0.5 seconds to Adv1 is
        // still under way. Adv3 follows at 0.8 seconds and has two seconds to finish its own fade.
        Game.SoundM.SetMusicTrackFaded(E.MusicList.Adv1, 0.5f);
        RunSeconds(0.2f);
        Game.SoundM.SetMusicTrackFaded(E.MusicList.Adv2, 0.5f);
        Game.SoundM.SetMusicTrackFaded(E.MusicList.Adv2, 0.5f);
        RunSeconds(0.6f);
        Game.SoundM.SetMusicTrackFaded(E.MusicList.Adv3, 0.25f);
        RunSeconds(2);
        Assert.EndsWith("music_adv3", recorder.GetLastMusic());
        // The highest voice that is still playing belongs to the sound started last, which is the
        // track checked above.
        Assert.Equal(Game.SoundM.MusicVolume, recorder.Volumes.OrderBy(voice => voice.Key).Last().Value, 0.001f);

        Game.SoundM.MusicVolume = 0.1f;
        // A single frame must be enough for a new setting to reach the track that is already
        // playing.
        RunFrames(1);
        Assert.Equal(0.1f, recorder.Volumes.OrderBy(voice => voice.Key).Last().Value, 0.001f);
    }

    [Fact]
    public void Run_started_right_after_launch_plays_the_music_of_its_area()
    {
        Restart();
        Game.CurPlayer.sawTutorial = true;
        // No time passes between the restart and this call, so the run begins while the game is
        // still starting up.
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(0));
        RunSeconds(4);
        Assert.EndsWith("music_adv1", recorder.GetLastMusic());
    }

    [Fact]
    public void Delayed_sound_plays_once_even_during_a_pause()
    {
        recorder.PlayedPaths.Clear();
        new Node("bell")
        {
            With<PlaySoundDelayed>(delayedSound =>
            {
                delayedSound.sound = E.SoundList.Cheer;
                delayedSound.startTime = 0.2f;
            }),
        }.Build();
        // The condition holds until the end of the test, so the delay has to run on during a
        // pause. After 0.15 seconds the start time of 0.2 has not come yet; after 1.15 it has long
        // passed, and a repeated sound would show up as a second path.
        World.PauseCondition = () => true;
        RunSeconds(0.15f);
        Assert.Empty(recorder.PlayedPaths);
        RunSeconds(1);
        Assert.Single(recorder.PlayedPaths);
    }
}
