namespace Tormalyn;

/// <summary>
/// Animates the <see cref="Picture"/> of its object by counting up the number in the sprite's name, for example from
/// "bubble_2" to "bubble_3".
/// </summary>
public sealed class ButtonAnimate : Component
{
    /// <summary>Seconds per frame.</summary>
    public float switchRate = 0.2f;

    /// <summary>Seconds of pause before the animation repeats.</summary>
    public float finishDelay;

    public int spriteCount = 4;
    public int startIndex;
    public bool DeactivateWhenDone, stopAnimationWhenDone, hideWhenFinished;
    public int currentAnimationIndex;
    public float curDelay, animTimer;
    public Picture spriteIcon;

    /// <summary>
    /// Returns the seconds from the start of the animation until <paramref name="frameOffSet"/> frames before its end.
    /// </summary>
    public float AnimationTime(int frameOffSet) => switchRate * (spriteCount - frameOffSet);

    protected override void OnCreate() => spriteIcon = Get<Picture>()!;

    protected override void OnEnable()
    {
        currentAnimationIndex = startIndex;
        animTimer = 0;
        curDelay = 0;
        spriteIcon.Alpha = 1;
        ShowCurrentSprite();

        if (DeactivateWhenDone)
        {
            Game.DelayedFunction(AnimationTime(frameOffSet: 0), () =>
            {
                if (Object.Exists()) Object.SetActive(false);
            });
        }
    }

    protected override void OnFrame()
    {
        animTimer += Game.Clock.deltaTime;
        if (curDelay > 0) curDelay -= Game.Clock.deltaTime;
        if (animTimer <= switchRate || curDelay > 0 || spriteIcon.SpriteName == "") return;

        animTimer = 0;
        currentAnimationIndex++;
        if (currentAnimationIndex >= spriteCount) FinishRound();
        ShowCurrentSprite();
    }

    void FinishRound()
    {
        if (stopAnimationWhenDone)
        {
            currentAnimationIndex = spriteCount - 1;
        }
        else if (hideWhenFinished)
        {
            currentAnimationIndex = spriteCount - 1;
            spriteIcon.Alpha = 0;
        }
        else
        {
            currentAnimationIndex = startIndex;
            curDelay = finishDelay;
        }
    }

    void ShowCurrentSprite()
    {
        string name = spriteIcon.SpriteName;
        if (name == "") return;

        string nameWithoutNumber = name[..(name.LastIndexOf('_') + 1)];
        spriteIcon.SpriteName = nameWithoutNumber + currentAnimationIndex;
    }
}
