namespace Tormalyn;

/// <summary>Turns the picture beside it through numbered frames: after bubble_2 comes bubble_3.</summary>
public sealed class ButtonAnimate : Component
{
    /// <summary>Seconds for a frame, and the pause between two rounds.</summary>
    public float switchRate = 0.2f, finishDelay;
    public int spriteCount = 4, startIndex;
    public bool DeactivateWhenDone, stopAnimationWhenDone, hideWhenFinished;
    public int currentAnimationIndex;
    public float curDelay, animTimer;
    public Picture spriteIcon;

    /// <summary>Seconds until a frame, counted from the end.</summary>
    public float AnimationTime(int frameOffSet) => switchRate * (spriteCount - frameOffSet);

    protected override void OnCreate() => spriteIcon = Get<Picture>()!;

    protected override void OnEnable()
    {
        (currentAnimationIndex, animTimer, curDelay) = (startIndex, 0, 0);
        spriteIcon.Alpha = 1;
        Show();
        if (DeactivateWhenDone) Game.DelayedFunction(AnimationTime(0), () =>
        {
            if (Object.Exists()) Object.SetActive(false);
        });
    }

    protected override void OnFrame()
    {
        animTimer += Game.Clock.deltaTime;
        if (curDelay > 0) curDelay -= Game.Clock.deltaTime;
        if (animTimer <= switchRate || curDelay > 0 || spriteIcon.SpriteName == "") return;
        animTimer = 0;
        if (++currentAnimationIndex >= spriteCount)
        {
            if (stopAnimationWhenDone) currentAnimationIndex = spriteCount - 1;
            else if (hideWhenFinished)
            {
                currentAnimationIndex = spriteCount - 1;
                spriteIcon.Alpha = 0;
            }
            else (currentAnimationIndex, curDelay) = (startIndex, finishDelay);
        }
        Show();
    }

    void Show()
    {
        string name = spriteIcon.SpriteName;
        if (name != "") spriteIcon.SpriteName = name[..(name.LastIndexOf('_') + 1)] + currentAnimationIndex;
    }
}
