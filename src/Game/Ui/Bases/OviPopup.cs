namespace Tormalyn;

/// <summary>
/// The base class of popups. Popups can lie on top of each other. They fade in at the same speed even if the game runs
/// slower or faster.
/// </summary>
public class OviPopup : Component
{
    const float fadeTime = 0.25f;

    public Layer? panel;
    protected Routine? fadeInRoutine;

    /// <summary>Runs after the popup was closed.</summary>
    public Action? callBack;

    /// <summary>Runs at the start of <see cref="Remove"/>, before the popup is closed.</summary>
    public Action? closeCallback;

    /// <summary>True while the popup's closing animation runs. The popup ignores taps during that time.</summary>
    public bool isClosing;

    /// <summary>
    /// False at the end of a run: a transparent popup would show the area behind it at full brightness again.
    /// </summary>
    protected virtual bool FadesIn => !Game.isStopping;

    /// <summary>Starts to fade in immediately, so that the popup isn't drawn at full opacity for one frame.</summary>
    protected override void OnCreate()
    {
        panel = Get<Layer>();
        if (panel is not null && FadesIn) fadeInRoutine = StartRoutine(FadeIn(fadeTime));
    }

    public IEnumerator<Wait> FadeIn(float seconds)
    {
        float progress = 0;
        while (progress < 1)
        {
            progress += Time.StepLength / seconds;
            panel!.Alpha = progress;
            yield return Wait.Frame;
        }
    }

    public void CallBack() => callBack?.Invoke();
    public void SetCallBack(Action? call) => callBack = call;

    /// <summary>Closes the popup with all its child objects.</summary>
    public new void Remove()
    {
        closeCallback?.Invoke();
        this.ClosePopup();
    }
}
