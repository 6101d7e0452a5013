namespace Tormalyn;

/// <summary>How it all began: four pictures that fly in from the four sides.</summary>
public sealed class PanelIntro : Panel
{
    const int pictures = 4;

    public float timer, delay = 2;
    public Label labelTap;
    public Layer uiPanel;
    public readonly PositionTween[] spritePanels = new PositionTween[pictures];
    public readonly Picture[] sprites = new Picture[pictures];
    public Transform buttonContinue;

    protected override void OnCreate()
    {
        base.OnCreate();
        uiPanel = Get<Layer>()!;
        labelTap = Get<Label>("labelTap");
        buttonContinue = GetChild("buttonContinue").Transform;
        for (int i = 0; i < pictures; i++)
        {
            var picture = GetChild("spritePanel" + (i + 1));
            (spritePanels[i], sprites[i]) = (picture.Get<PositionTween>()!, picture.Get<Picture>()!);
        }
        BeginOutside();
    }

    /// <summary>The first comes from above, then left, right and below.</summary>
    void BeginOutside()
    {
        float right = uiPanel.Width / 2f, top = uiPanel.Height / 2f;
        spritePanels[0].From.Y = top + 2 * sprites[0].Height;
        spritePanels[1].From.X = -right - 2 * sprites[1].Width;
        spritePanels[2].From.X = right + 2 * sprites[2].Width;
        spritePanels[3].From.Y = -top - 2 * sprites[3].Height;
    }

    public override void Init(Context? ctx = null)
    {
        Object.SetActive(true);
        timer = 0;
        ShowWayOn(isShown: false);
        foreach (var picture in spritePanels) picture.Restart();
    }

    protected override void OnFrame()
    {
        timer += Game.Clock.deltaTime;
        ShowWayOn(timer > delay);
    }

    void ShowWayOn(bool isShown)
    {
        buttonContinue.Object.SetActive(isShown);
        labelTap.Object.SetActive(isShown);
    }
}

public sealed class ButtonIntroContinue : ButtonOvi
{
    public override void OnClick()
    {
        BulgeCallback = static () =>
        {
            if (Game.playerActive) return;
            Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
            Game.SoundM.Play2DSound(E.SoundList.UINewBest);
        };
        base.OnClick();
    }
}
