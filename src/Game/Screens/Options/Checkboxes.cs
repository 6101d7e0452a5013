namespace Tormalyn;

/// <summary>A checkbox that immediately changes a setting of the current hero.</summary>
public abstract class ButtonCheckbox : ButtonOvi
{
    public Picture spriteChecked;

    protected abstract bool IsChecked { get; set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        spriteChecked = Transform.Parent!.Object.Get<Picture>("spriteChecked");
    }

    protected override void OnStart() => UpdateCheckMark();

    public override void OnClick()
    {
        BulgeCallback = Toggle;
        base.OnClick();
    }

    void Toggle()
    {
        IsChecked = !IsChecked;
        UpdateCheckMark();
    }

    void UpdateCheckMark() => spriteChecked.Object.SetActive(IsChecked);
}

/// <summary>If checked, the story's dialogs are shown again to heroes who have already seen them.</summary>
public sealed class ButtonShowStory : ButtonCheckbox
{
    protected override bool IsChecked
    {
        get => Game.CurPlayer.showStory;
        set => Game.CurPlayer.showStory = value;
    }
}

/// <summary>If checked, the next run starts with the tutorial.</summary>
public sealed class ButtonTutorial : ButtonCheckbox
{
    protected override bool IsChecked
    {
        get => !Game.CurPlayer.sawTutorial;
        set => Game.CurPlayer.sawTutorial = !value;
    }
}
