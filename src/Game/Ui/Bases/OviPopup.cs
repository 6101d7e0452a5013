namespace Tormalyn;

/// <summary>The base of the popups that lie on one another. It fades in, however fast or slow the game goes.</summary>
public class OviPopup : Component
{
    const float fadeTime = 0.25f;

    public Layer? panel;
    protected Routine? fadeInRoutine;

    /// <summary>Run when it has been closed.</summary>
    public Action? callBack;

    /// <summary>Run before it closes itself.</summary>
    public Action? closeCallback;

    /// <summary>On its way out it takes no more taps.</summary>
    public bool isClosing;

    /// <summary>What a run ends with is solid, or the road would be back in full light.</summary>
    protected virtual bool FadesIn => !Game.isStopping;

    /// <summary>At once, or it would be drawn solid for a frame.</summary>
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

    /// <summary>Closes it, with all that belongs to it.</summary>
    public new void Remove()
    {
        closeCallback?.Invoke();
        this.ClosePopup();
    }
}
