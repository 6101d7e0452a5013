namespace Tormalyn;

/// The base of the popups that lie on one another. It fades in, however fast or slow the game goes.
public class OviPopup : Component
{
    const float fadeTime = 0.25f;

    public Layer? panel;
    protected Routine? fadeInRoutine;

    /// Run when it has been closed.
    public Action? callBack;

    /// Run before it closes itself.
    public Action? closeCallback;

    /// On its way out it takes no more taps.
    public bool isClosing;

    /// What a run ends with is solid, or the road would be back in full light.
    protected virtual bool FadesIn => !Game.isStopping;

    /// At once, or it would be drawn solid for a frame.
    protected override void OnCreate()
    {
        if ((panel = Get<Layer>()) is not null && FadesIn) fadeInRoutine = StartRoutine(FadeIn(fadeTime));
    }

    public IEnumerator<Wait> FadeIn(float seconds)
    {
        for (float t = 0; t < 1;)
        {
            panel!.Alpha = t += Time.StepLength / seconds;
            yield return Wait.Frame;
        }
    }

    public void CallBack() => callBack?.Invoke();
    public void SetCallBack(Action? call) => callBack = call;

    /// Closes it, with all that belongs to it.
    public new void Remove()
    {
        closeCallback?.Invoke();
        this.ClosePopup();
    }
}
