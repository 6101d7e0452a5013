namespace Tormalyn;

/// <summary>
/// The display of the archery mini-game: remaining arrows, remaining time, score, and messages in the middle of the
/// screen. The mini-game sets all of these values.
/// </summary>
public sealed class CmpArrowGame : UIObject
{
    public UIObject containerArrows, containerTime, containerScore, containerText;
    public Label labelTime, labelArrows, labelScore;

    /// <summary>The label for messages, and the label behind it that draws its shadow.</summary>
    public Label[] labelText;
    public Picture spriteTime;
    public bool initialized;

    /// <summary>Duration of the text's fade-in in seconds.</summary>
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

    public void SetTimeColorForPeriod(float period, Color color) =>
        StartRoutine(TintForSeconds(labelTime, period, color));

    public void SetArrowsColorForPeriod(float period, Color color) =>
        StartRoutine(TintForSeconds(labelArrows, period, color));

    static IEnumerator<Wait> TintForSeconds(Label label, float seconds, Color color)
    {
        if (label.Color == color) yield break;

        var originalColor = label.Color;
        label.Color = color;
        yield return Wait.Seconds(seconds);
        label.Color = originalColor;
    }

    public void ResetText() => SetText("", 0, 1);

    public void SetText(string text, float alpha, float size)
    {
        containerText.oviWidget!.Alpha = alpha;
        containerText.Transform.LocalScale = new Vector3(size, size, 1);
        foreach (var label in labelText) label.Text = text;
    }

    /// <summary>Shows a text that fades in while it shrinks.</summary>
    /// <param name="delay">Duration of the animation in seconds.</param>
    public void SetTextFading(string text, float delay)
    {
        SetText(text, 0, 1);
        fadeDelay = delay;
        StartRoutine(FadeTextRoutine());
    }

    /// <summary>
    /// Makes the text more opaque and smaller in each frame. At the end, the text stays tiny until the next text is
    /// set.
    /// </summary>
    IEnumerator<Wait> FadeTextRoutine()
    {
        float progress = Time.DeltaTime / fadeDelay;
        while (progress < 1)
        {
            float scale = 1 - progress;
            containerText.oviWidget!.Alpha = progress;
            containerText.Transform.LocalScale = new Vector3(scale, scale, 1);
            yield return Wait.Frame;
            progress += Time.DeltaTime / fadeDelay;
        }
        containerText.oviWidget!.Alpha = 1;
        containerText.Transform.LocalScale = new Vector3(0.1f);
    }

    public void StopFading() => StopRoutine(nameof(FadeTextRoutine));

    public void SetTextForPeriod(string text, float showPeriod, float size)
    {
        StopFading();
        SetText(text, 1, size);
        StartRoutine(ResetTextAfter(showPeriod));
    }

    IEnumerator<Wait> ResetTextAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        ResetText();
    }
}
