namespace Tormalyn;

/// <summary>
/// What an archer has to know: arrows, time and score, and words in the middle. The shooting range writes all of it.
/// </summary>
public sealed class CmpArrowGame : UIObject
{
    public UIObject containerArrows, containerTime, containerScore, containerText;
    public Label labelTime, labelArrows, labelScore;

    /// <summary>The second is the shadow of the first.</summary>
    public Label[] labelText;
    public Picture spriteTime;
    public bool initialized;
    public float fadeDelay;

    protected override void OnCreate()
    {
        base.OnCreate();
        Initialize();
    }

    public void Initialize()
    {
        if (initialized) return;
        initialized = true;
        containerArrows = Get<UIObject>("containerArrows");
        containerTime = Get<UIObject>("containerTime");
        containerScore = Get<UIObject>("containerScore");
        containerText = Get<UIObject>("containerText");
        labelTime = Get<Label>("containerTime/labelTime");
        labelArrows = Get<Label>("containerArrows/labelArrows");
        labelScore = Get<Label>("containerScore/labelScore");
        labelText = [Get<Label>("containerText/label"), Get<Label>("containerText/label/labelShadow")];
        spriteTime = Get<Picture>("containerTime/spriteTimeFill");
    }

    public void PopTextLabel() => containerText.SetScaleEffect(0.05f, 0.2f, labelText[0].Transform);
    public void PopArrowLabel() => containerArrows.SetScaleEffect(0.05f, 0.1f, labelArrows.Transform);
    public void PopScoreLabel() => containerScore.SetScaleEffect(0.05f, 0.2f, labelScore.Transform);
    public void PopTimeLabel() => containerTime.SetScaleEffect(0.1f, 0.5f, labelTime.Transform);

    public void SetArrowValue(int value) => labelArrows.Text = "x" + Invariant.Format(value);
    public void SetScoreValue(int value) => labelScore.Text = Invariant.Format(value);

    public void SetTimeValue(int value, int totalTime)
    {
        labelTime.Text = Invariant.Format(value);
        spriteTime.FillAmount = (float)value / totalTime;
    }

    public void SetTimeColorForPeriod(float period, Color color) => StartRoutine(Tint(labelTime, period, color));
    public void SetArrowsColorForPeriod(float period, Color color) => StartRoutine(Tint(labelArrows, period, color));

    static IEnumerator<Wait> Tint(Label label, float seconds, Color color)
    {
        if (label.Color == color) yield break;
        var before = label.Color;
        label.Color = color;
        yield return Wait.Seconds(seconds);
        label.Color = before;
    }

    public void ResetText() => SetText("", 0, 1);

    public void SetText(string text, float alpha, float size)
    {
        containerText.oviWidget!.Alpha = alpha;
        containerText.Transform.LocalScale = new Vector3(size, size, 1);
        foreach (var label in labelText) label.Text = text;
    }

    /// <summary>Shrinks while it becomes clear.</summary>
    public void SetTextFading(string text, float delay)
    {
        SetText(text, 0, 1);
        fadeDelay = delay;
        StartRoutine(FadeTextRoutine());
    }

    IEnumerator<Wait> FadeTextRoutine()
    {
        for (float t = 0; (t += Time.DeltaTime / fadeDelay) < 1;)
        {
            containerText.oviWidget!.Alpha = t;
            containerText.Transform.LocalScale = new Vector3(1 - t, 1 - t, 1);
            yield return Wait.Frame;
        }
        containerText.oviWidget!.Alpha = 1;
        containerText.Transform.LocalScale = new Vector3(0.1f);
    }

    public void StopFading() => StopRoutine(nameof(FadeTextRoutine));

    public void SetTextForPeriod(string text, float showPeriod, float size)
    {
        StopFading();
        SetText(text, 1, size);
        StartRoutine(ClearText(showPeriod));
    }

    IEnumerator<Wait> ClearText(float seconds)
    {
        yield return Wait.Seconds(seconds);
        ResetText();
    }
}
