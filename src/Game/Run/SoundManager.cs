namespace Tormalyn;

/// <summary>What is heard: one track of music, and effects in small batches, so that a crowd doesn't roar.</summary>
public sealed class SoundManager
{
    readonly record struct SoundRequest(E.SoundList Sound, float Volume, float Pitch);

    const string musicPath = "Sounds/music/";
    const int kInitialCapacity = 24, numMaxRequests = 5;
    const float soundStagger = 0.1f;

    readonly Queue<AudioSource> InactiveSources = new(kInitialCapacity);
    readonly List<AudioSource> ActiveSources = new(kInitialCapacity);
    readonly Queue<SoundRequest> soundRequests = new(numMaxRequests);
    SceneObject sourcesObject;
    AudioSource musicSource;
    string?[] musicTracks = [];

    /// <summary>The clips of each sound, to choose from.</summary>
    string?[][] clips = [];
    float musicVolume, sfxVolume, curSoundStaggerTime;

    // One fade at a time: a new wish takes the place of the last and goes on from how loud it is now.
    float fadeVol = 1, fadeTime;
    int nextTrack = -1;
    Routine? fading;

    public int currentTrackIndex { get; private set; } = -1;

    /// <summary>Some music plays, or is about to.</summary>
    public bool HasMusic => nextTrack >= 0;

    public float MusicVolume
    {
        get => musicVolume;
        set
        {
            SaveDataManager.Settings.musicVolume = musicVolume = value;
            musicSource.Volume = fadeVol * value;
        }
    }

    public float SFXVolume
    {
        get => sfxVolume;
        set => SaveDataManager.Settings.sfxVolume = Audio.Volume = sfxVolume = value;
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

    void PreLoadAllSoundFX() => clips = [.. SoundData.Data.Select(row => row.variants > 1
        ? Enumerable.Range(1, row.variants)
            .Select(variant => GameResources.GetClip($"{GameDetails.PATH_SOUNDS}{row.path}_{variant}")).ToArray()
        : [GameResources.GetClip(GameDetails.PATH_SOUNDS + row.path)])];

    /// <summary>
    /// What waits already is not taken again: copies of one recording only make it louder, and leave no room for the
    /// rest.
    /// </summary>
    public void Play2DSound(E.SoundList sound, float volume = 1, float pitch = 1)
    {
        if (sound == E.SoundList.None || soundRequests.Count == numMaxRequests) return;
        foreach (var request in soundRequests)
            if (request.Sound == sound) return;
        soundRequests.Enqueue(new SoundRequest(sound, volume, pitch));
    }

    public void Tick()
    {
        curSoundStaggerTime -= Time.DeltaTime;
        if (curSoundStaggerTime < 0)
            while (soundRequests.TryDequeue(out var request)) ProcessSoundRequest(request);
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
        if (variants[Rng.Range(0, variants.Length)] is { } clip) PlayClip(clip, sfxVolume * request.Volume, request.Pitch);
    }

    public void PlayClip(string clip, float volume = 1, float pitch = 1)
    {
        if (volume <= 0) return;
        if (!InactiveSources.TryDequeue(out var source)) source = NewSource();
        else if (!source.Exists())
        {
            Log.Error("A sound source has been destroyed! This should never have happened!");
            source = NewSource();
        }
        source.Enabled = true;
        ActiveSources.Add(source);
        (source.Clip, source.Volume, source.Pitch) = (clip, volume, pitch);
        source.Play();
    }

    public void SetMusicTrack(E.MusicList musicTrack)
    {
        nextTrack = (int)musicTrack;
        if (currentTrackIndex == nextTrack) return;
        currentTrackIndex = nextTrack;
        musicSource.Clip = musicTracks[currentTrackIndex] ?? "";
        musicSource.Loops = Game.Data.music.musicData[currentTrackIndex].loop;
        musicSource.Play();
    }

    /// <summary>Down in so many seconds, and up again with the new track.</summary>
    public void SetMusicTrackFaded(E.MusicList musicTrack, float fadeTime)
    {
        bool isFading = fading is { IsRunning: true };
        if ((int)musicTrack == (isFading ? nextTrack : currentTrackIndex)) return;
        (nextTrack, this.fadeTime) = ((int)musicTrack, fadeTime);
        if (!isFading) fading = Game.StartCR(Fade());
    }

    IEnumerator<Wait> Fade()
    {
        while (fadeVol < 1 || nextTrack != currentTrackIndex)
        {
            float step = fadeTime > 0 ? Game.Clock.deltaTime / fadeTime : 1;
            fadeVol = Math.Clamp(fadeVol + (nextTrack == currentTrackIndex ? step : -step), 0, 1);
            if (fadeVol <= 0) SetMusicTrack((E.MusicList)nextTrack);
            musicSource.Volume = fadeVol * musicVolume;
            yield return Wait.Frame;
        }
    }
}
