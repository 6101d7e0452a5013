namespace Tormalyn;

/// <summary>A box to tick. What it stands for is changed at once and saved with the hero.</summary>
public abstract class ButtonCheckbox : ButtonOvi
{
    public Picture spriteChecked;

    protected abstract bool IsChecked { get; set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        spriteChecked = Transform.Parent!.Object.Get<Picture>("spriteChecked");
    }

    protected override void OnStart() => ShowMark();

    public override void OnClick()
    {
        BulgeCallback = Toggle;
        base.OnClick();
    }

    void Toggle()
    {
        IsChecked = !IsChecked;
        ShowMark();
    }

    void ShowMark() => spriteChecked.Object.SetActive(IsChecked);
}

/// <summary>Tells the whole story again, to a hero who has heard it.</summary>
public sealed class ButtonShowStory : ButtonCheckbox
{
    protected override bool IsChecked
    {
        get => Game.CurPlayer.showStory;
        set => Game.CurPlayer.showStory = value;
    }
}

/// <summary>Gives the first lessons again in the next run.</summary>
public sealed class ButtonTutorial : ButtonCheckbox
{
    protected override bool IsChecked
    {
        get => !Game.CurPlayer.sawTutorial;
        set => Game.CurPlayer.sawTutorial = !value;
    }
}
