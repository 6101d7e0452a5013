namespace Tormalyn;

/// A box to tick. What it stands for is changed at once and saved with the hero.
public abstract class ButtonTick : ButtonOvi
{
    public Picture spriteChecked;

    protected abstract bool IsTicked { get; set; }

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
        IsTicked = !IsTicked;
        ShowMark();
    }

    void ShowMark() => spriteChecked.Object.SetActive(IsTicked);
}

/// Tells the whole story again, to a hero who has heard it.
public sealed class ButtonShowStory : ButtonTick
{
    protected override bool IsTicked
    {
        get => Game.CurPlayer.showStory;
        set => Game.CurPlayer.showStory = value;
    }
}

/// Gives the first lessons again in the next run.
public sealed class ButtonTutorial : ButtonTick
{
    protected override bool IsTicked
    {
        get => !Game.CurPlayer.sawTutorial;
        set => Game.CurPlayer.sawTutorial = !value;
    }
}
