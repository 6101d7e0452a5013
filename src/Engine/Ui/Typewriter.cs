namespace Engine;

/// <summary>
/// Shows the text of the label on the same object letter by letter. It starts again when the text changes.
/// </summary>
public sealed class Typewriter : Component
{
    Label? cachedLabel;
    string? currentText;
    float visibleLetters;

    public float LettersPerSecond = 40;

    /// <summary>Called when the whole text is visible, even if the text is empty.</summary>
    public Action? Finished;

    public bool IsDone { get; private set; }

    Label Label => cachedLabel ??= Get<Label>()!;

    protected internal override void OnEnable() => Restart();

    /// <summary>A label without a running typewriter shows its whole text.</summary>
    protected internal override void OnDisable() => Label.VisibleLetterCount = -1;

    protected internal override void OnLateFrame()
    {
        if (currentText is not null && currentText != Label.Text) Restart();
        if (IsDone) return;
        currentText = Label.Text;
        visibleLetters += LettersPerSecond * Time.DeltaTime;
        Label.VisibleLetterCount = (int)visibleLetters;
        if (visibleLetters >= Label.Length) Finish();
    }

    /// <summary>Hides the text and starts again with its first letter.</summary>
    public void Restart()
    {
        currentText = null;
        visibleLetters = 0;
        IsDone = false;
        if (IsOn) Label.VisibleLetterCount = 0;
    }

    /// <summary>Shows the whole text immediately.</summary>
    public void Finish()
    {
        if (IsDone) return;
        currentText = Label.Text;
        IsDone = true;
        Label.VisibleLetterCount = -1;
        Finished?.Invoke();
    }
}
