namespace Tormalyn;

/// <summary>Transitions between areas: fades to a color, and a shrinking circle around the hero.</summary>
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

    /// <summary>Fades the screen to a color if <paramref name="dir"/> is 1, or back from it if it is -1.</summary>
    public void AreaFade(float accel, float stepSize, float dir, Color color)
    {
        screenFade!.SetActive(true);
        uiFader.StartFade(accel, stepSize, dir, color);
    }

    public bool IsFading() => uiFader.isFading;

    /// <summary>Covers the screen with a color, except for a shrinking circle around the hero.</summary>
    public void EndAreaWipe(float accel, float size, Color color)
    {
        screenWipe!.SetActive(true);
        uvShrinker.StopRoutines();
        uvShrinker.StartRoutine(uvShrinker.ShinkTex(color, accel, size));
    }

    public void NewAreaWipe(float accel, float size, Color color) => EndAreaWipe(accel, size, color);

    public void EndAreaWipeReset() => uvShrinker.Reset();

    /// <summary>Removes the fade and the circle immediately, even if they are still moving.</summary>
    public void ClearTransitions()
    {
        uiFader.Clear();
        EndAreaWipeReset();
    }

    public IEnumerator<Wait> FadeInPanel(Widget widget, bool fadeIn, float speed, Panels panel = Panels.none)
    {
        float progress = 0;
        while (progress < 1)
        {
            progress = MathF.Min(1, progress + Game.Clock.deltaTime / speed);
            widget.Alpha = fadeIn ? progress : 1 - progress;
            yield return Wait.Frame;
        }

        if (!fadeIn && panel != Panels.none) panelObjects[(int)panel]?.Get<Panel>()?.Hide();
    }
}
