namespace Tormalyn;

/// <summary>A piece of a screen that can swell and flash, and is a little larger while a finger is on it.</summary>
public class UIObject : Component
{
    public const float PRESS_SCALE_AMOUNT = 0.1f;

    /// <summary>The smallest share of a phase that is shown.</summary>
    const float firstStep = 0.01f;

    /// <summary>What flashes.</summary>
    public Widget? oviWidget;
    public int fadeDir;
    public float fadeAmount, fadeTime, fadeTimer, startingAlpha;

    /// <summary>What swells.</summary>
    public Transform transformOverride;
    public Vector3 startingScale;
    public int scaleDir;
    public float scaleAmount, scaleTime, scaleTimer;

    public bool pressedOrDraging;

    /// <summary>For a button that is only a part of what moves with it.</summary>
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

    /// <summary>Grows by the amount and back, each in that time. An amount below zero shrinks it first.</summary>
    public void SetScaleEffect(float _time, float _amount, Transform? _transformOverride = null)
    {
        if (_transformOverride.Exists()) transformOverride = _transformOverride;
        (scaleAmount, scaleTime, scaleDir, scaleTimer) = (_amount, _time, 1, 0);
    }

    /// <summary>Lights up to the amount and goes out, each in about that time.</summary>
    public void SetFadeEffect(float _time, float _amount, Widget? _widgetOverride = null)
    {
        if (_widgetOverride.Exists()) oviWidget = _widgetOverride;
        if (!oviWidget.Exists())
        {
            Log.Info("Error! Trying to fade something without a sprite");
            return;
        }
        (fadeAmount, fadeTime, fadeDir, fadeTimer) = (_amount, _time, 1, 0);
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
        float share = Advance(ref scaleTimer, scaleTime);
        transformOverride.LocalScale = startingScale + new Vector3(scaleAmount * (scaleDir > 0 ? share : 1 - share));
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
        float share = Advance(ref fadeTimer, fadeTime);
        // It goes out faster and faster.
        oviWidget.Alpha = fadeDir > 0 ? fadeAmount * share : oviWidget.Alpha - fadeAmount * share;
    }

    static float Advance(ref float timer, float time)
    {
        timer += Game.Clock.deltaTime;
        return Math.Clamp(timer / time, firstStep, 1);
    }
}
