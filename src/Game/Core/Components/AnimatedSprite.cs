namespace Tormalyn;

/// <summary>
/// Plays a series of pictures in the game's time, and then holds, goes, hides or hands on to another one.
/// </summary>
public sealed class AnimatedSprite : Component
{
    /// <summary>How many pictures one pass has, whatever the series holds.</summary>
    public int spriteCount = 1;
    public int startSprite;

    /// <summary>Seconds for each picture.</summary>
    public float switchRate = 1;
    public bool canPause;

    /// <summary>Passes after the first one; -1 goes on for ever. They begin at <see cref="repeatIndex"/>.</summary>
    public int repeatTimes = -1, repeatIndex;

    public bool destroyOnFinished = true, destroyParent = true, hideWhenFinished, playOnAwake = true, hideOnFinishedSR, throwIntoPool;
    public string resourcePath = "";

    /// <summary>The name of an object beside this one whose animation comes next.</summary>
    public string playAnimSpriteWhenFinished = "";

    public int spriteIndex, repeatCount;
    public float timer;
    public string spriteName = "";

    /// <summary>It stands still.</summary>
    public bool holdSprite;
    public SpriteRenderer? spriteRenderer;
    public List<Sprite> sprites = [];
    public AnimatedSprite? nextAnim;
    public Action? callback;

    SceneObject? Home => Transform.Parent?.Object;

    protected override void OnCreate()
    {
        spriteRenderer = Get<SpriteRenderer>();
        spriteIndex = startSprite;
        spriteName = Series();
        if (sprites.Count == 0) SetSprite(resourcePath + spriteName);
        if (playAnimSpriteWhenFinished != "") nextAnim = Home?.Find(playAnimSpriteWhenFinished)?.Get<AnimatedSprite>();
        holdSprite = !playOnAwake;
    }

    protected override void OnEnable()
    {
        if (spriteRenderer is not null) spriteRenderer.Enabled = true;
        spriteName = Series();
        Reset();
    }

    /// <summary>The name of the present picture without the number at its end: "coin_3" belongs to "coin".</summary>
    string Series() => spriteRenderer?.Sprite?.Name is { Length: > 2 } name ? name[..^2] : "";

    public void Play()
    {
        Object.SetActive(true);
        holdSprite = false;
        spriteIndex = startSprite;
        timer = 0;
        Show();
    }

    public void Reset()
    {
        timer = repeatCount = 0;
        spriteIndex = startSprite;
        Show();
    }

    public void PlayNext()
    {
        if (nextAnim.Exists()) nextAnim.Play();
        callback?.Invoke();
    }

    public void SetSprite(string spritePath) => sprites = [.. GameResources.GetSprites(spritePath)];

    public int GetCurrentIndex() => spriteIndex;

    protected override void OnFrame()
    {
        if (canPause && Game.Clock.isPaused) return;
        timer += Game.Clock.deltaTime;
        if (timer <= switchRate || holdSprite) return;
        timer = 0;
        if (++spriteIndex >= spriteCount)
        {
            if (repeatTimes != -1 && ++repeatCount > repeatTimes) Finish();
            spriteIndex = repeatIndex;
        }
        Show();
    }

    void Finish()
    {
        if (!destroyOnFinished)
        {
            holdSprite = true;
            callback?.Invoke();
        }
        else
        {
            PlayNext();
            Leave();
        }
        if (!hideWhenFinished) return;
        PlayNext();
        Object.SetActive(false);
    }

    void Leave()
    {
        if (destroyParent)
        {
            Log.Error($"[AnimatedSprite] (Possible Error Due to Not pooling): Destroying parent: {Home?.Name}");
            Game.ZelkDestroy(Home);
        }
        else if (hideOnFinishedSR)
        {
            if (spriteRenderer is not null) spriteRenderer.Enabled = false;
            if (throwIntoPool && Home is { } home) Game.EffectDead(home, home.Name);
        }
        else
        {
            Log.Error($"[AnimatedSprite] (Possible Error Due to Not pooling): Destroying this: {Object.Name}");
            Game.ZelkDestroy(Object);
        }
    }

    void Show() => SetSpriteIndex(spriteIndex);

    /// <summary>Shows a picture of the series without going on from there.</summary>
    public void SetSpriteIndex(int index)
    {
        if (spriteRenderer is null) return;
        if (sprites.Count == 0) Complain("NoSpritesFound");
        else if (index < 0 || index >= sprites.Count) Complain("spriteIndex Out of Range");
        if (sprites.Count > 0) spriteRenderer.Sprite = sprites[Math.Clamp(index, 0, sprites.Count - 1)];
    }

    /// <summary>A game without its pictures, as tests play it, has nothing to complain about.</summary>
    void Complain(string what)
    {
        if (Sprites.IsLoaded) Log.ErrorOnce($"[AnimatedSprite] --> {what} on: {Object.Name} {Home?.Name}");
    }
}

/// <summary>Steps through shades of its sprite in the game's time.</summary>
public sealed class AnimatedSpriteAlpha : Component
{
    public List<float> alphaStages = [0];
    public int startStage;
    public float switchRate = 1;
    public bool canPause;

    /// <summary>-1 goes on for ever; otherwise the object is destroyed after so many passes and one more.</summary>
    public int repeatTimes = -1;

    int alphaIndex, repeatCount;
    float timer;
    SpriteRenderer spriteRenderer;

    protected override void OnCreate()
    {
        spriteRenderer = Get<SpriteRenderer>()!;
        alphaIndex = startStage;
    }

    protected override void OnFrame()
    {
        if (canPause && Game.Clock.isPaused) return;
        timer += Game.Clock.deltaTime;
        if (timer <= switchRate) return;
        timer = 0;
        if (++alphaIndex >= alphaStages.Count)
        {
            alphaIndex = 0;
            if (repeatTimes != -1 && ++repeatCount > repeatTimes)
            {
                Log.Error($"Possible Error Destroying Game Object ..{Object.Name}");
                Game.ZelkDestroy(Object);
            }
        }
        ZelkUtils.SetAlpha(spriteRenderer, alphaStages[alphaIndex]);
    }
}
