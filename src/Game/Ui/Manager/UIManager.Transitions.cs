namespace Tormalyn;

/// How the picture goes away and comes back.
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

    /// Covers the screen with a colour when dir is 1, and uncovers it when it is -1.
    public void AreaFade(float accel, float stepSize, float dir, Color color)
    {
        screenFade!.SetActive(true);
        uiFader.StartFade(accel, stepSize, dir, color);
    }

    public bool IsFading() => uiFader.isFading;

    /// Closes a circle around the hero.
    public void EndAreaWipe(float accel, float size, Color color)
    {
        screenWipe!.SetActive(true);
        uvShrinker.StopRoutines();
        uvShrinker.StartRoutine(uvShrinker.ShinkTex(color, accel, size));
    }

    public void NewAreaWipe(float accel, float size, Color color) => EndAreaWipe(accel, size, color);

    public void EndAreaWipeReset() => uvShrinker.Reset();

    /// Takes the colour and the circle off the screen at once, however far they have come.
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
