namespace Engine;

/// Fills a picture by a value from 0 to 1.
public class ProgressBar : Component
{
    float value;

    /// What is filled; without one, the first picture below.
    public Picture? Bar;

    public float Value
    {
        get => value;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (this.value == value) return;
            this.value = value;
            Show();
        }
    }

    protected internal override void OnCreate()
    {
        if (Bar is null)
            for (int i = 0; i < Transform.Count && Bar is null; i++) Bar = Transform[i].Object.Get<Picture>();
        Show();
    }

    private protected virtual void Show()
    {
        if (Bar.Exists()) Bar.FillAmount = value;
    }
}
