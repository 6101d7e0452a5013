namespace Engine;

/// <summary>
/// Plays clips on the sprite beside it. The first clip is the one it rests in; switches, numbers and triggers choose
/// others.
/// </summary>
public sealed class Animator : Component
{
    internal static readonly List<Animator> All = [];

    readonly Dictionary<string, float> values = [];
    readonly HashSet<string> triggers = [];
    Clip[] clips = [];
    Clip? playing, overlay;
    float time, overlayTime;
    bool isTriggered;
    SpriteRenderer? renderer;
    int slot;

    /// <summary>Twice as fast at 2, standing still at 0.</summary>
    public float Speed = 1;

    /// <summary>The first one is played when nothing else is.</summary>
    public Clip[] Clips
    {
        get => clips;
        set
        {
            clips = value;
            playing = null;
        }
    }

    /// <summary>Draws other pictures for the same frames, for one who has changed his clothes.</summary>
    public Func<Sprite, Sprite>? ReplaceSprite;

    public string State => playing?.Name ?? "";

    /// <summary>How often the present clip has gone through, with the share of the present time.</summary>
    public float Progress => playing is null ? 1 : time / MathF.Max(playing.Seconds, 1e-4f);

    /// <summary>The length of the present clip in seconds.</summary>
    public float Length => playing?.Seconds ?? 0;

    public void Set(string name, bool isOn) => values[name] = isOn ? 1 : 0;
    public void Set(string name, float value) => values[name] = value;
    public float Get(string name) => values.GetValueOrDefault(name);

    /// <summary>Stays set until a clip answers to it.</summary>
    public void Trigger(string name) => triggers.Add(name);

    public bool HasClip(string clip) => ClipOf(clip) is not null;

    Clip? ClipOf(string name)
    {
        foreach (var clip in clips)
            if (clip.Name == name) return clip;
        return null;
    }

    /// <summary>Switches at once, also to the clip that is playing, which begins again.</summary>
    public void Play(string clip, float startProgress = 0)
    {
        if (ClipOf(clip) is { } found) Begin(found, startProgress * found.Seconds);
    }

    protected internal override void OnCreate() => renderer = Get<SpriteRenderer>();

    private protected override void RegisterActive()
    {
        slot = All.Count;
        All.Add(this);
        if (playing is null && clips.Length > 0) Begin(clips[0], 0);
    }

    private protected override void UnregisterActive()
    {
        var last = All[^1];
        All[slot] = last;
        last.slot = slot;
        All.RemoveAt(All.Count - 1);
    }

    internal static void StepAll()
    {
        for (int i = All.Count - 1; i >= 0; i--)
            if (i < All.Count && !All[i].IsPaused) All[i].Step(Time.DeltaTime * All[i].Speed);
    }

    void Begin(Clip clip, float from, bool triggered = false)
    {
        var (last, reached) = (playing, time);
        playing = clip;
        time = from;
        isTriggered = triggered;
        Show();
        if (last is { RaisesEventsWhenInterrupted: true, Loops: false }) Tell(last, reached, last.Seconds);
    }

    void Step(float seconds)
    {
        if (clips.Length == 0) return;
        Choose();
        if (playing is not { } clip || seconds <= 0) return;
        float before = time;
        time += seconds;
        if (overlay is not null && (overlayTime += seconds) >= overlay.Seconds) overlay = null;
        Show();
        Tell(clip, before, time);
        if (playing == clip && isTriggered && !clip.Loops && time >= clip.Seconds) Begin(Resting(), 0);
    }

    void Choose()
    {
        if (triggers.Count > 0)
            foreach (var clip in clips)
            {
                if (clip.Trigger is null || !triggers.Remove(clip.Trigger)) continue;
                if (clip.IsOverlay) (overlay, overlayTime) = (clip, 0);
                else Begin(clip, 0, triggered: true);
                return;
            }
        if (isTriggered) return;
        // A clip that was asked for by name stays; those that follow switches and numbers give way to each other.
        if (playing is null || playing == clips[0] || playing.PlaysWhileTrue is not null || playing.PlaysWhilePositive is not null)
            if (Resting() is var rest && rest != playing) Begin(rest, 0);
    }

    Clip Resting()
    {
        foreach (var clip in clips)
            if (clip.PlaysWhileTrue is { } name && Get(name) > 0) return clip;
        foreach (var clip in clips)
            if (clip.PlaysWhilePositive is { } name && Get(name) > 0) return clip;
        return clips[0];
    }

    /// <summary>What has come is told, also when a listener plays another clip.</summary>
    void Tell(Clip clip, float from, float to)
    {
        foreach (var (at, call, value) in clip.Events)
        {
            float moment = at * clip.Seconds;
            if (clip.Loops) moment += MathF.Floor(from / clip.Seconds) * clip.Seconds;
            if (moment < from) moment += clip.Loops ? clip.Seconds : float.PositiveInfinity;
            if (moment >= from && moment < to)
                new ActiveComponents(Object).Notify((call, value), static (part, it) => part.OnClipEvent(it.call, it.value));
        }
    }

    void Show()
    {
        if (renderer is null || playing is not { } clip) return;
        float share = clip.Seconds <= 0 ? 1 : clip.Loops ? time / clip.Seconds % 1 : MathF.Min(time / clip.Seconds, 1);
        float over = overlay is null ? 0 : overlayTime / overlay.Seconds;
        if (overlay is { Frames: not null } && !isTriggered) ShowPicture(overlay, over);
        else if (clip.Frames is not null) ShowPicture(clip, share);
        renderer.Pose = Blend(clip.Pose?.Invoke(share) ?? Pose.Identity, overlay?.Pose?.Invoke(over));
    }

    void ShowPicture(Clip clip, float share)
    {
        var pictures = clip.FrameSprites;
        var picture = pictures[Math.Min((int)(share * pictures.Length), pictures.Length - 1)];
        renderer!.Sprite = ReplaceSprite is null ? picture : ReplaceSprite(picture);
    }

    static Pose Blend(Pose below, Pose? above) => above is not { } over ? below
        : new Pose(below.Offset + over.Offset, below.Angle + over.Angle, below.Scale * over.Scale, below.Tint * over.Tint);
}
