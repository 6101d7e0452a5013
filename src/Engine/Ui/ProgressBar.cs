namespace Engine;

/// <summary>A bar that shows a value from 0 to 1.</summary>
public class ProgressBar : Component
{
    float value;

    /// <summary>
    /// The picture that is filled up to <see cref="Value"/>. By default, the first child with a picture.
    /// </summary>
    public Picture? Bar;

    public float Value
    {
        get => value;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (this.value == value) return;
            this.value = value;
            ShowValue();
        }
    }

    protected internal override void OnCreate()
    {
        for (int i = 0; i < Transform.Count && Bar is null; i++) Bar = Transform[i].Object.Get<Picture>();
        ShowValue();
    }

    private protected virtual void ShowValue()
    {
        if (Bar.Exists()) Bar.FillAmount = value;
    }
}
