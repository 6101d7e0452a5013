namespace Tormalyn;

/// <summary>An object on a screen that can pulse and flash, and that grows a little while it is pressed.</summary>
public class UIObject : Component
{
    public const float PRESS_SCALE_AMOUNT = 0.1f;

    /// <summary>Animations start with this progress instead of 0.</summary>
    const float minProgress = 0.01f;

    /// <summary>The widget that flashes.</summary>
    public Widget? oviWidget;

    public int fadeDir;
    public float fadeAmount, fadeTime, fadeTimer, startingAlpha;

    /// <summary>The transform that pulses.</summary>
    public Transform transformOverride;

    public Vector3 startingScale;
    public int scaleDir;
    public float scaleAmount, scaleTime, scaleTimer;

    public bool pressedOrDraging;

    /// <summary>
    /// If true, a click scales the parent instead of this object. For buttons that are only a part of a larger element.
    /// </summary>
    public bool popParentOnClick;

    protected Transform PressTarget => popParentOnClick && Transform.Parent is { } parent ? parent : Transform;

    protected override void OnCreate()
    {
        oviWidget = Get<Widget>();
        transformOverride = Transform;
        startingScale = Transform.LocalScale;
        if (oviWidget is not null) startingAlpha = oviWidget.Alpha;
    }

    protected override void OnFrame()
    {
        if (scaleDir != 0) UpdateScale();
        if (fadeDir != 0) UpdateFade();
        if (pressedOrDraging) PressTarget.LocalScale = startingScale + new Vector3(PRESS_SCALE_AMOUNT);
    }

    /// <summary>
    /// Grows the object by <paramref name="_amount"/> and shrinks it back, each in <paramref name="_time"/> seconds.
    /// With a negative amount, the object shrinks first.
    /// </summary>
    public void SetScaleEffect(float _time, float _amount, Transform? _transformOverride = null)
    {
        if (_transformOverride.Exists()) transformOverride = _transformOverride;
        scaleAmount = _amount;
        scaleTime = _time;
        scaleDir = 1;
        scaleTimer = 0;
    }

    /// <summary>
    /// Fades the widget in to an opacity of <paramref name="_amount"/> and out again, each in about
    /// <paramref name="_time"/> seconds.
    /// </summary>
    public void SetFadeEffect(float _time, float _amount, Widget? _widgetOverride = null)
    {
        if (_widgetOverride.Exists()) oviWidget = _widgetOverride;
        if (!oviWidget.Exists())
        {
            Log.Info("Error! Trying to fade something without a sprite");
            return;
        }

        fadeAmount = _amount;
        fadeTime = _time;
        fadeDir = 1;
        fadeTimer = 0;
    }

    void UpdateScale()
    {
        if (scaleTimer >= scaleTime)
        {
            scaleTimer = 0;
            if (scaleDir < 0)
            {
                scaleDir = 0;
                transformOverride.LocalScale = startingScale;
                return;
            }

            scaleDir = -1;
        }

        float progress = AdvanceTimer(ref scaleTimer, scaleTime);
        float growth = scaleDir > 0 ? progress : 1 - progress;
        transformOverride.LocalScale = startingScale + new Vector3(scaleAmount * growth);
    }

    void UpdateFade()
    {
        if (!oviWidget.Exists()) return;

        if (fadeTimer >= fadeTime)
        {
            fadeTimer = 0;
            if (fadeDir < 0)
            {
                fadeDir = 0;
                oviWidget.Alpha = 0;
                return;
            }

            oviWidget.Alpha = fadeAmount;
            fadeDir = -1;
        }

        float progress = AdvanceTimer(ref fadeTimer, fadeTime);

        // The opacity falls faster and faster, since the progress grows and is subtracted in every frame.
        oviWidget.Alpha = fadeDir > 0 ? fadeAmount * progress : oviWidget.Alpha - fadeAmount * progress;
    }

    /// <summary>Advances the timer by one frame and returns its progress.</summary>
    static float AdvanceTimer(ref float timer, float duration)
    {
        timer += Game.Clock.deltaTime;
        return Math.Clamp(timer / duration, minProgress, 1);
    }
}
