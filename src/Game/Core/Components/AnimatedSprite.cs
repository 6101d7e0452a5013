namespace Tormalyn;

/// <summary>
/// Plays a frame animation on the sprite renderer of its object, in game time. After the last repeat, the animation
/// stops, is destroyed, is hidden, or starts the animation of a sibling object.
/// </summary>
public sealed class AnimatedSprite : Component
{
    /// <summary>Number of frames to play, even if <see cref="sprites"/> has more.</summary>
    public int spriteCount = 1;
    public int startSprite;

    /// <summary>Seconds per frame.</summary>
    public float switchRate = 1;
    public bool canPause;

    /// <summary>Number of repeats after the first pass, or -1 to repeat forever.</summary>
    public int repeatTimes = -1;

    /// <summary>Index of the first frame of each repeat.</summary>
    public int repeatIndex;

    public bool destroyOnFinished = true;
    public bool destroyParent = true;
    public bool hideWhenFinished;
    public bool playOnAwake = true;

    /// <summary>
    /// If true, the sprite is hidden at the end, and the object isn't destroyed. Only has an effect if
    /// <see cref="destroyOnFinished"/> is true and <see cref="destroyParent"/> is false.
    /// </summary>
    public bool hideOnFinishedSR;

    /// <summary>If true, returns the parent to its pool when the sprite is hidden.</summary>
    public bool throwIntoPool;
    public string resourcePath = "";

    /// <summary>Name of a sibling object whose <see cref="AnimatedSprite"/> plays next.</summary>
    public string playAnimSpriteWhenFinished = "";

    public int spriteIndex;
    public int repeatCount;
    public float timer;
    public string spriteName = "";

    /// <summary>If true, the animation stays on the current frame.</summary>
    public bool holdSprite;
    public SpriteRenderer? spriteRenderer;
    public List<Sprite> sprites = [];
    public AnimatedSprite? nextAnim;
    public Action? callback;

    SceneObject? Parent => Transform.Parent?.Object;

    protected override void OnCreate()
    {
        spriteRenderer = Get<SpriteRenderer>();
        spriteIndex = startSprite;
        spriteName = GetAnimationName();
        if (sprites.Count == 0) SetSprite(resourcePath + spriteName);
        if (playAnimSpriteWhenFinished != "")
        {
            nextAnim = Parent?.Find(playAnimSpriteWhenFinished)?.Get<AnimatedSprite>();
        }

        holdSprite = !playOnAwake;
    }

    protected override void OnEnable()
    {
        if (spriteRenderer is not null) spriteRenderer.Enabled = true;
        spriteName = GetAnimationName();
        Reset();
    }

    /// <summary>Returns the name of the current sprite without its frame number: "coin" for "coin_3".</summary>
    string GetAnimationName() => spriteRenderer?.Sprite?.Name is { Length: > 2 } name ? name[..^"_0".Length] : "";

    public void Play()
    {
        Object.SetActive(true);
        holdSprite = false;
        spriteIndex = startSprite;
        timer = 0;
        ShowCurrentFrame();
    }

    public void Reset()
    {
        timer = 0;
        repeatCount = 0;
        spriteIndex = startSprite;
        ShowCurrentFrame();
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
        spriteIndex++;
        if (spriteIndex >= spriteCount) StartNextPass();
        ShowCurrentFrame();
    }

    void StartNextPass()
    {
        if (repeatTimes != -1)
        {
            repeatCount++;
            if (repeatCount > repeatTimes) Finish();
        }
        spriteIndex = repeatIndex;
    }

    void Finish()
    {
        if (destroyOnFinished)
        {
            PlayNext();
            DestroyOrHide();
        }
        else
        {
            holdSprite = true;
            callback?.Invoke();
        }

        if (hideWhenFinished)
        {
            PlayNext();
            Object.SetActive(false);
        }
    }

    /// <summary>
    /// Destroys the parent or the object of this animation, or hides the sprite and returns the parent to its pool.
    /// </summary>
    void DestroyOrHide()
    {
        if (destroyParent)
        {
            Log.Error($"[AnimatedSprite] (Possible Error Due to Not pooling): Destroying parent: {Parent?.Name}");
            Game.ZelkDestroy(Parent);
        }
        else if (hideOnFinishedSR)
        {
            if (spriteRenderer is not null) spriteRenderer.Enabled = false;
            if (throwIntoPool && Parent is { } parent) Game.EffectDead(parent, parent.Name);
        }
        else
        {
            Log.Error($"[AnimatedSprite] (Possible Error Due to Not pooling): Destroying this: {Object.Name}");
            Game.ZelkDestroy(Object);
        }
    }

    void ShowCurrentFrame() => SetSpriteIndex(spriteIndex);

    /// <summary>
    /// Shows the frame with this index until the next frame of the animation. Doesn't change the animation itself.
    /// </summary>
    public void SetSpriteIndex(int index)
    {
        if (spriteRenderer is null) return;

        if (sprites.Count == 0) LogError("NoSpritesFound");
        else if (index < 0 || index >= sprites.Count) LogError("spriteIndex Out of Range");

        if (sprites.Count > 0) spriteRenderer.Sprite = sprites[Math.Clamp(index, 0, sprites.Count - 1)];
    }

    /// <summary>Logs an error, unless the game runs without sprites, as most tests do.</summary>
    void LogError(string message)
    {
        if (Sprites.IsLoaded) Log.ErrorOnce($"[AnimatedSprite] --> {message} on: {Object.Name} {Parent?.Name}");
    }
}

/// <summary>Sets the alpha of its object's sprite to one value of a list after the other, in game time.</summary>
public sealed class AnimatedSpriteAlpha : Component
{
    public List<float> alphaStages = [0];
    public int startStage;
    public float switchRate = 1;
    public bool canPause;

    /// <summary>Number of repeats after which the object is destroyed, or -1 to repeat forever.</summary>
    public int repeatTimes = -1;

    int alphaIndex;
    int repeatCount;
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
        alphaIndex++;
        if (alphaIndex >= alphaStages.Count) StartNextPass();
        ZelkUtils.SetAlpha(spriteRenderer, alphaStages[alphaIndex]);
    }

    void StartNextPass()
    {
        alphaIndex = 0;
        if (repeatTimes == -1) return;

        repeatCount++;
        if (repeatCount > repeatTimes)
        {
            Log.Error($"Possible Error Destroying Game Object ..{Object.Name}");
            Game.ZelkDestroy(Object);
        }
    }
}
