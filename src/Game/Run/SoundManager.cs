namespace Tormalyn;

/// <summary>Plays one music track and short sounds. Limits the number of sounds that start at the same time.</summary>
public sealed class SoundManager
{
    readonly record struct SoundRequest(E.SoundList Sound, float Volume, float Pitch);

    const string musicPath = "Sounds/music/";
    const int kInitialCapacity = 24, numMaxRequests = 5;

    /// <summary>Minimum seconds between two batches of sounds.</summary>
    const float soundStagger = 0.1f;

    readonly Queue<AudioSource> InactiveSources = new(kInitialCapacity);
    readonly List<AudioSource> ActiveSources = new(kInitialCapacity);
    readonly Queue<SoundRequest> soundRequests = new(numMaxRequests);
    SceneObject sourcesObject;
    AudioSource musicSource;
    string?[] musicTracks = [];

    /// <summary>The paths of the variants of each sound. A random variant is played each time.</summary>
    string?[][] clips = [];
    float musicVolume, sfxVolume, curSoundStaggerTime;

    // The state of the music fade. If another track is requested during a fade, the same fade continues with the new
    // track.
    float fadeVol = 1, fadeTime;
    int nextTrack = -1;
    Routine? fadeRoutine;

    public int currentTrackIndex { get; private set; } = -1;

    /// <summary>True if a music track has been requested since the game started.</summary>
    public bool HasMusic => nextTrack >= 0;

    public float MusicVolume
    {
        get => musicVolume;
        set
        {
            musicVolume = value;
            SaveDataManager.Settings.musicVolume = value;
            musicSource.Volume = fadeVol * value;
        }
    }

    public float SFXVolume
    {
        get => sfxVolume;
        set
        {
            sfxVolume = value;
            Audio.Volume = value;
            SaveDataManager.Settings.sfxVolume = value;
        }
    }

    public void Init(SceneObject soundsObject)
    {
        sourcesObject = soundsObject;
        sourcesObject.RunsWhilePaused = true;
        musicSource = NewSource();
        musicSource.IgnoresMasterVolume = true;
        musicTracks = [.. Game.Data.music.musicData.Select(track => GameResources.GetClip(musicPath + track.path))];
        SoundData.Init();
        PreLoadAllSoundFX();
        SFXVolume = SaveDataManager.Settings.sfxVolume;
        MusicVolume = SaveDataManager.Settings.musicVolume;
        for (int i = 0; i < kInitialCapacity; i++)
        {
            var source = NewSource();
            source.Enabled = false;
            InactiveSources.Enqueue(source);
        }
    }

    AudioSource NewSource() => sourcesObject.Add<AudioSource>();

    void PreLoadAllSoundFX()
    {
        clips = new string?[SoundData.Data.Length][];
        for (int i = 0; i < clips.Length; i++)
        {
            var sound = SoundData.Data[i];
            string path = GameDetails.PATH_SOUNDS + sound.path;
            clips[i] = sound.variants > 1
                ? [.. Enumerable.Range(1, sound.variants).Select(number => GameResources.GetClip($"{path}_{number}"))]
                : [GameResources.GetClip(path)];
        }
    }

    /// <summary>
    /// Plays a sound in the next batch, unless the batch is full or already contains the same sound. Playing it twice
    /// would only make it louder, and would leave less room for other sounds.
    /// </summary>
    public void Play2DSound(E.SoundList sound, float volume = 1, float pitch = 1)
    {
        if (sound == E.SoundList.None || soundRequests.Count == numMaxRequests) return;
        foreach (var request in soundRequests)
        {
            if (request.Sound == sound) return;
        }
        soundRequests.Enqueue(new SoundRequest(sound, volume, pitch));
    }

    public void Tick()
    {
        curSoundStaggerTime -= Time.DeltaTime;
        if (curSoundStaggerTime < 0)
        {
            while (soundRequests.TryDequeue(out var request)) ProcessSoundRequest(request);
        }
        RecycleFinishedSources();
    }

    void RecycleFinishedSources()
    {
        for (int i = ActiveSources.Count - 1; i >= 0; i--)
        {
            var source = ActiveSources[i];
            if (source.IsPlaying) continue;
            ActiveSources.RemoveAt(i);
            if (!source.Exists()) continue;
            source.Enabled = false;
            InactiveSources.Enqueue(source);
        }
    }

    void ProcessSoundRequest(in SoundRequest request)
    {
        curSoundStaggerTime = soundStagger;
        var variants = clips[(int)request.Sound];
        string? clip = variants[Rng.Range(0, variants.Length)];
        // Intended: the player's volume setting counts twice, here and in Audio.Volume.
        if (clip is not null) PlayClip(clip, sfxVolume * request.Volume, request.Pitch);
    }

    public void PlayClip(string clip, float volume = 1, float pitch = 1)
    {
        if (volume <= 0) return;
        var source = GetInactiveSource();
        source.Enabled = true;
        ActiveSources.Add(source);
        source.Clip = clip;
        source.Volume = volume;
        source.Pitch = pitch;
        source.Play();
    }

    AudioSource GetInactiveSource()
    {
        if (!InactiveSources.TryDequeue(out var source)) return NewSource();
        if (source.Exists()) return source;
        Log.Error("A sound source has been destroyed! This should never have happened!");
        return NewSource();
    }

    /// <summary>Plays a music track immediately, unless it is already playing.</summary>
    public void SetMusicTrack(E.MusicList musicTrack)
    {
        nextTrack = (int)musicTrack;
        if (currentTrackIndex == nextTrack) return;
        currentTrackIndex = nextTrack;
        musicSource.Clip = musicTracks[currentTrackIndex] ?? "";
        musicSource.Loops = Game.Data.music.musicData[currentTrackIndex].loop;
        musicSource.Play();
    }

    /// <summary>Fades out the current music track, and then fades in another one.</summary>
    /// <param name="fadeTime">Seconds for each of the two fades.</param>
    public void SetMusicTrackFaded(E.MusicList musicTrack, float fadeTime)
    {
        bool isFading = fadeRoutine is { IsRunning: true };
        int requestedTrack = isFading ? nextTrack : currentTrackIndex;
        if ((int)musicTrack == requestedTrack) return;

        nextTrack = (int)musicTrack;
        this.fadeTime = fadeTime;
        if (!isFading) fadeRoutine = Game.StartCR(Fade());
    }

    IEnumerator<Wait> Fade()
    {
        while (fadeVol < 1 || nextTrack != currentTrackIndex)
        {
            float volumeChange = fadeTime > 0 ? Game.Clock.deltaTime / fadeTime : 1;
            bool isFadingIn = nextTrack == currentTrackIndex;
            fadeVol = Math.Clamp(fadeVol + (isFadingIn ? volumeChange : -volumeChange), 0, 1);
            if (fadeVol <= 0) SetMusicTrack((E.MusicList)nextTrack);
            musicSource.Volume = fadeVol * musicVolume;
            yield return Wait.Frame;
        }
    }
}
