namespace Tormalyn;

/// <summary>Moves a band of light across a sprite in steps, and repeats this after a pause.</summary>
public sealed class UIShine : Component
{
    public Picture? tex;
    public int steps = 8;
    public float stepTime = 0.1f;

    /// <summary>
    /// Maximum seconds between two bands of light. With <see cref="randomizeFinishDelay"/>, a random value between half
    /// of this and all of it.
    /// </summary>
    public float finishDelay;

    public bool randomizeFinishDelay, shineLeft = true;
    public float dir, stepAmount, curX, curStepTime, curFinishDelay;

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
        if (MathF.Abs(curX) <= 1) return;

        curFinishDelay = randomizeFinishDelay ? Rng.Range(finishDelay / 2, finishDelay) : finishDelay;
        curX = -dir;
    }
}
