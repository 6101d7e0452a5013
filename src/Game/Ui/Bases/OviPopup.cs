namespace Tormalyn;

/// The base of the popups that lie on one another. It fades in, whether the game is paused or not.
public class OviPopup : Component
{
    const float fadeTime = 0.25f;

    public Layer? panel;

    /// Run when it is closed as the top popup.
    public Action? callBack;

    /// Run before it closes itself.
    public Action? closeCallback;

    protected override void OnCreate() => panel = Get<Layer>();

    protected override void OnStart()
    {
        if (panel is null) return;
        panel.Alpha = 0;
        StartRoutine(FadeIn(fadeTime));
    }

    public IEnumerator<Wait> FadeIn(float seconds)
    {
        for (float t = 0; t < 1;)
        {
            panel!.Alpha = t += Game.Clock.deltaTime / seconds;
            yield return Wait.Frame;
        }
    }

    /// What lay over it has been closed, and may have changed what it shows.
    public virtual void OnTopAgain() { }

    public void CallBack() => callBack?.Invoke();
    public void SetCallBack(Action? call) => callBack = call;

    /// Closes the top popup, with all that belongs to it.
    public new void Remove()
    {
        closeCallback?.Invoke();
        Game.PopupM.RemoveActivePopup(false);
    }
}
