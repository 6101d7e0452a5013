namespace Engine;

/// Lets the text of the label beside it appear letter by letter while it is switched on. A new text begins anew.
public sealed class Typewriter : Component
{
    Label? ownLabel;
    string? typed;
    float shown;

    public float LettersPerSecond = 40;

    /// The whole text is there. It is called for an empty text too.
    public Action? Finished;

    public bool IsDone { get; private set; }

    Label Label => ownLabel ??= Get<Label>()!;

    protected internal override void OnEnable() => Restart();

    /// Switched off, it leaves the whole text.
    protected internal override void OnDisable() => Label.Shown = -1;

    /// Begins the text once more.
    public void Restart()
    {
        (typed, shown, IsDone) = (null, 0, false);
        if (IsOn) Label.Shown = 0;
    }

    /// Shows all of it at once.
    public void Finish()
    {
        if (IsDone) return;
        (typed, IsDone) = (Label.Text, true);
        Label.Shown = -1;
        Finished?.Invoke();
    }

    protected internal override void OnLateFrame()
    {
        if (typed is not null && typed != Label.Text) Restart();
        if (IsDone) return;
        typed = Label.Text;
        shown += LettersPerSecond * Time.Frame;
        Label.Shown = (int)shown;
        if (shown >= Label.Length) Finish();
    }
}
