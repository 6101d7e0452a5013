namespace Engine;

/// <summary>
/// Plays animation clips on the sprite renderer of the same object. The first clip is the idle animation. Other clips
/// play when the game sets a value or a trigger, or when it calls <see cref="Play"/>.
/// </summary>
public sealed class Animator : Component
{
    internal static readonly List<Animator> All = [];

    readonly Dictionary<string, float> values = [];
    readonly HashSet<string> triggers = [];
    Clip[] clips = [];
    Clip? currentClip;
    Clip? overlayClip;
    float time;                             // seconds since the start of `currentClip`
    float overlayTime;                      // seconds since the start of `overlayClip`
    bool wasTriggered;                      // `currentClip` was started by a trigger
    SpriteRenderer? renderer;
    int listIndex;                          // the animator's position in `All`

    /// <summary>The speed of all clips: 1 is normal, 2 is twice as fast, and 0 stops them.</summary>
    public float Speed = 1;

    /// <summary>The first clip plays if no other clip does.</summary>
    public Clip[] Clips
    {
        get => clips;
        set
        {
            clips = value;
            currentClip = null;
        }
    }

    /// <summary>
    /// If set, returns the sprite to show in place of a clip's sprite. This way, a hero in other clothes uses the same
    /// clips.
    /// </summary>
    public Func<Sprite, Sprite>? ReplaceSprite;

    /// <summary>The name of the current clip.</summary>
    public string State => currentClip?.Name ?? "";

    /// <summary>
    /// The number of times that the current clip has been played. The fraction is the progress of the current
    /// repetition.
    /// </summary>
    public float Progress => currentClip is null ? 1 : time / MathF.Max(currentClip.Seconds, 1e-4f);

    /// <summary>The name of the overlay that is playing, or an empty string.</summary>
    public string Overlay => overlayClip?.Name ?? "";

    /// <summary>The duration of the current clip in seconds.</summary>
    public float Length => currentClip?.Seconds ?? 0;

    /// <summary>Sets a value for <see cref="Clip.PlaysWhileTrue"/>.</summary>
    public void Set(string name, bool isOn) => values[name] = isOn ? 1 : 0;

    /// <summary>Sets a value for <see cref="Clip.PlaysWhilePositive"/>.</summary>
    public void Set(string name, float value) => values[name] = value;

    public float Get(string name) => values.GetValueOrDefault(name);

    /// <summary>
    /// Starts the clip that has this trigger. If there is none yet, the trigger stays set until there is one.
    /// </summary>
    public void Trigger(string name) => triggers.Add(name);

    public bool HasClip(string clip) => FindClip(clip) is not null;

    /// <summary>Starts a clip immediately. If the same clip is already playing, it starts again.</summary>
    /// <param name="clip">The name of the clip. If there is no such clip, nothing changes.</param>
    /// <param name="startProgress">The fraction of the clip to skip.</param>
    public void Play(string clip, float startProgress = 0)
    {
        if (FindClip(clip) is { } found) StartClip(found, startProgress * found.Seconds);
    }

    protected internal override void OnCreate() => renderer = Get<SpriteRenderer>();

    /// <summary>Updates all animators that aren't paused. Called once per frame.</summary>
    internal static void StepAll()
    {
        for (int i = All.Count - 1; i >= 0; i--)
        {
            // The event of a clip may have disabled other animators, which makes the list shorter.
            if (i < All.Count && !All[i].IsPaused) All[i].Step(Time.DeltaTime * All[i].Speed);
        }
    }

    private protected override void RegisterActive()
    {
        listIndex = All.Count;
        All.Add(this);
        if (currentClip is null && clips.Length > 0) StartClip(clips[0], 0);
    }

    private protected override void UnregisterActive()
    {
        // Fill the gap in the list with the last animator, so that the others don't have to move.
        var last = All[^1];
        All[listIndex] = last;
        last.listIndex = listIndex;
        All.RemoveAt(All.Count - 1);

        // A frozen object must not keep the pose of an overlay, and one from a pool must not finish it later.
        if (overlayClip is null) return;
        overlayClip = null;
        ShowClips();
    }

    void Step(float deltaTime)
    {
        if (clips.Length == 0) return;
        UpdateCurrentClip();
        if (currentClip is not { } clip || deltaTime <= 0) return;

        float previousTime = time;
        time += deltaTime;
        if (overlayClip is not null)
        {
            overlayTime += deltaTime;
            if (overlayTime >= overlayClip.Seconds) overlayClip = null;
        }
        ShowClips();
        RaiseEvents(clip, previousTime, time);

        // An event may have started another clip.
        bool hasTriggeredClipEnded = currentClip == clip && wasTriggered && !clip.Loops && time >= clip.Seconds;
        if (hasTriggeredClipEnded) StartClip(FindClipForValues(), 0);
    }

    /// <summary>
    /// Starts another clip if the game has set a trigger, or has changed a value that decides which clip plays.
    /// </summary>
    void UpdateCurrentClip()
    {
        if (triggers.Count > 0 && TryStartTriggeredClip()) return;
        if (wasTriggered) return;

        // The values don't stop a clip that was started with `Play`.
        bool dependsOnValues = currentClip is null || currentClip == clips[0]
            || currentClip.PlaysWhileTrue is not null || currentClip.PlaysWhilePositive is not null;
        if (!dependsOnValues) return;

        var clip = FindClipForValues();
        if (clip != currentClip) StartClip(clip, 0);
    }

    bool TryStartTriggeredClip()
    {
        foreach (var clip in clips)
        {
            bool isTriggered = clip.Trigger is not null && triggers.Remove(clip.Trigger);
            if (!isTriggered) continue;

            if (clip.IsOverlay)
            {
                overlayClip = clip;
                overlayTime = 0;
            }
            else
            {
                StartClip(clip, 0, isTriggered: true);
            }
            return true;
        }
        return false;
    }

    Clip FindClipForValues()
    {
        foreach (var clip in clips)
        {
            if (clip.PlaysWhileTrue is { } name && Get(name) > 0) return clip;
        }
        foreach (var clip in clips)
        {
            if (clip.PlaysWhilePositive is { } name && Get(name) > 0) return clip;
        }
        return clips[0];
    }

    Clip? FindClip(string name)
    {
        foreach (var clip in clips)
        {
            if (clip.Name == name) return clip;
        }
        return null;
    }

    void StartClip(Clip clip, float startTime, bool isTriggered = false)
    {
        var previousClip = currentClip;
        float previousTime = time;
        currentClip = clip;
        time = startTime;
        wasTriggered = isTriggered;
        ShowClips();

        bool hasPendingEvents = previousClip is { RaisesEventsWhenInterrupted: true, Loops: false };
        if (hasPendingEvents) RaiseEvents(previousClip!, previousTime, previousClip!.Seconds);
    }

    /// <summary>
    /// Raises the events of a clip from <paramref name="startTime"/> up to <paramref name="endTime"/>.
    /// </summary>
    void RaiseEvents(Clip clip, float startTime, float endTime)
    {
        foreach (var (fraction, name, value) in clip.Events)
        {
            float eventTime = fraction * clip.Seconds;
            if (clip.Loops)
            {
                float repetitionStart = MathF.Floor(startTime / clip.Seconds) * clip.Seconds;
                eventTime += repetitionStart;
                if (eventTime < startTime) eventTime += clip.Seconds;
            }
            if (eventTime < startTime || eventTime >= endTime) continue;

            new ActiveComponents(Object).Notify((name, value),
                static (component, clipEvent) => component.OnClipEvent(clipEvent.name, clipEvent.value));
        }
    }

    /// <summary>Updates the renderer's sprite and pose.</summary>
    void ShowClips()
    {
        if (renderer is null || currentClip is not { } clip) return;

        float progress = GetRepetitionProgress(clip);
        float overlayProgress = overlayClip is null ? 0 : overlayTime / overlayClip.Seconds;

        if (overlayClip is { } overlay && ShowsOverlaySprites(overlay, clip, overlayProgress))
        {
            ShowFrame(overlay, overlayProgress);
        }
        else if (clip.SpritePrefix is not null)
        {
            ShowFrame(clip, progress);
        }

        var pose = clip.Pose?.Invoke(progress) ?? Pose.Identity;
        var overlayPose = overlayClip?.Pose?.Invoke(overlayProgress);
        renderer.Pose = overlayPose is { } other ? Combine(pose, other) : pose;
    }

    /// <summary>Returns true if the overlay's sprites replace those of the current clip.</summary>
    bool ShowsOverlaySprites(Clip overlay, Clip clip, float overlayProgress)
    {
        if (overlay.SpritePrefix is null || wasTriggered || clip.KeepsSprites) return false;

        bool haveSpritesEnded = overlay.FrameEnds.Length > 0 && overlayProgress >= overlay.FrameEnds[^1];

        // For example, an enemy that attacks just after a hit no longer shows its pain.
        bool isNewerAction = !clip.Loops && time < overlayTime;
        return !haveSpritesEnded && !isNewerAction;
    }

    /// <summary>
    /// Returns how much of the current clip, or of its current repetition, has been played: from 0 to 1.
    /// </summary>
    float GetRepetitionProgress(Clip clip)
    {
        if (clip.Seconds <= 0) return 1;
        float repetitions = time / clip.Seconds;
        return clip.Loops ? repetitions % 1 : MathF.Min(repetitions, 1);
    }

    void ShowFrame(Clip clip, float progress)
    {
        var sprite = clip.GetSprite(progress);
        renderer!.Sprite = ReplaceSprite is null ? sprite : ReplaceSprite(sprite);
    }

    static Pose Combine(Pose a, Pose b) =>
        new(a.Offset + b.Offset, a.Angle + b.Angle, a.Scale * b.Scale, a.Tint * b.Tint);
}
