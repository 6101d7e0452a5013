namespace Tormalyn;

/// <summary>How the picture goes away and comes back.</summary>
public partial class UIManager
{
    public SceneObject? screenWipe, screenFade;
    public UVShrinker uvShrinker;
    public RetroFade uiFader;

    void FindTransitions()
    {
        screenWipe = Camera.Main?.Find("cmpScreenWipe");
        screenFade = World.Find("cmpFade");
        uvShrinker = screenWipe?.Get<UVShrinker>()!;
        uiFader = screenFade?.Get<RetroFade>()!;
        screenWipe?.SetActive(false);
    }

    /// <summary>Covers the screen with a color when dir is 1, and uncovers it when it is -1.</summary>
    public void AreaFade(float accel, float stepSize, float dir, Color color)
    {
        screenFade!.SetActive(true);
        uiFader.StartFade(accel, stepSize, dir, color);
    }

    public bool IsFading() => uiFader.isFading;

    /// <summary>Closes a circle around the hero.</summary>
    public void EndAreaWipe(float accel, float size, Color color)
    {
        screenWipe!.SetActive(true);
        uvShrinker.StopRoutines();
        uvShrinker.StartRoutine(uvShrinker.ShinkTex(color, accel, size));
    }

    public void NewAreaWipe(float accel, float size, Color color) => EndAreaWipe(accel, size, color);

    public void EndAreaWipeReset() => uvShrinker.Reset();

    /// <summary>Takes the color and the circle off the screen at once, however far they have come.</summary>
    public void ClearTransitions()
    {
        uiFader.Clear();
        EndAreaWipeReset();
    }

    public IEnumerator<Wait> FadeInPanel(Widget widget, bool fadeIn, float speed, Panels panel = Panels.none)
    {
        for (float t = 0; t < 1;)
        {
            t = MathF.Min(1, t + Game.Clock.deltaTime / speed);
            widget.Alpha = fadeIn ? t : 1 - t;
            yield return Wait.Frame;
        }
        if (!fadeIn && panel != Panels.none) panelObjects[(int)panel]?.Get<Panel>()?.Hide();
    }
}
