namespace Engine;

/// A box whose mark comes and goes with a tap.
public sealed class Checkbox : Component, ITouchable
{
    bool isChecked;

    /// Seen while it is checked; without one, the first picture below.
    public Widget? Mark;

    /// The player has tapped it.
    public Action? Changed;

    public bool Checked
    {
        get => isChecked;
        set
        {
            isChecked = value;
            if (Mark.Exists()) Mark.Object.SetActive(value);
        }
    }

    protected internal override void OnCreate()
    {
        Object.GetOrAdd<TouchArea>();
        if (Mark is null)
            for (int i = 0; i < Transform.Count && Mark is null; i++) Mark = Transform[i].Object.Get<Picture>();
        Checked = isChecked;
    }

    public void OnClick()
    {
        Checked = !Checked;
        Changed?.Invoke();
    }
}
