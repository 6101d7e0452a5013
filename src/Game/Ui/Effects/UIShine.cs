namespace Tormalyn;

/// <summary>Moves a band of light across a sprite in steps, and repeats this after a pause.</summary>
public sealed class UIShine : Component
{
    public Picture? tex;
    public int steps = 8;
    public float stepTime = 0.1f;

    /// <summary>Seconds of pause after the band of light has crossed the sprite.</summary>
    public float finishDelay;

    /// <summary>
    /// If true, each pause is a random time between half of <see cref="finishDelay"/> and all of it.
    /// </summary>
    public bool randomizeFinishDelay;

    public bool shineLeft = true;

    /// <summary>Position of the band of light. At -1 and 1, it is just outside the sprite.</summary>
    public float curX;

    /// <summary>Direction in which <see cref="curX"/> changes: 1 or -1.</summary>
    public float dir;

    /// <summary>Distance that the band of light moves in each step.</summary>
    public float stepAmount;

    /// <summary>Seconds since the last step.</summary>
    public float curStepTime;

    /// <summary>Remaining seconds of the pause.</summary>
    public float curFinishDelay;

    protected override void OnEnable()
    {
        tex = Get<Picture>();
        stepAmount = 2f / steps;
        dir = shineLeft ? 1 : -1;
        curX = -dir;
        if (tex is not null) tex.SlideOffset = curX;
    }

    protected override void OnFrame()
    {
        if (tex is null) return;

        if (curFinishDelay > 0)
        {
            curFinishDelay -= Game.Clock.deltaTime;
            return;
        }

        curStepTime += Game.Clock.deltaTime;
        if (curStepTime < stepTime) return;

        curStepTime = 0;
        curX += stepAmount * dir;
        tex.SlideOffset = curX;
        bool isInsideSprite = MathF.Abs(curX) <= 1;
        if (isInsideSprite) return;

        curFinishDelay = randomizeFinishDelay ? Rng.Range(finishDelay / 2, finishDelay) : finishDelay;
        curX = -dir;
    }
}
