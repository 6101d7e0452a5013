namespace Tormalyn;

/// <summary>The story intro: four images that fly in from the four sides of the screen.</summary>
public sealed class PanelIntro : Panel
{
    const int imageCount = 4;

    public float timer, delay = 2;
    public Label labelTap;
    public Layer uiPanel;
    public readonly PositionTween[] spritePanels = new PositionTween[imageCount];
    public readonly Picture[] sprites = new Picture[imageCount];
    public Transform buttonContinue;

    protected override void OnCreate()
    {
        base.OnCreate();
        uiPanel = Get<Layer>()!;
        labelTap = Get<Label>("labelTap");
        buttonContinue = GetChild("buttonContinue").Transform;
        for (int i = 0; i < imageCount; i++)
        {
            var image = GetChild("spritePanel" + (i + 1));
            spritePanels[i] = image.Get<PositionTween>()!;
            sprites[i] = image.Get<Picture>()!;
        }
        SetStartPositions();
    }

    /// <summary>
    /// Puts the images outside the screen: the first one above, then one to the left, one to the right and one below.
    /// </summary>
    void SetStartPositions()
    {
        float right = uiPanel.Width / 2f;
        float top = uiPanel.Height / 2f;
        spritePanels[0].From.Y = top + 2 * sprites[0].Height;
        spritePanels[1].From.X = -right - 2 * sprites[1].Width;
        spritePanels[2].From.X = right + 2 * sprites[2].Width;
        spritePanels[3].From.Y = -top - 2 * sprites[3].Height;
    }

    public override void Init(Context? ctx = null)
    {
        Object.SetActive(true);
        timer = 0;
        SetContinueButtonVisible(isVisible: false);
        foreach (var tween in spritePanels) tween.Restart();
    }

    protected override void OnFrame()
    {
        timer += Game.Clock.deltaTime;
        SetContinueButtonVisible(timer > delay);
    }

    void SetContinueButtonVisible(bool isVisible)
    {
        buttonContinue.Object.SetActive(isVisible);
        labelTap.Object.SetActive(isVisible);
    }
}

/// <summary>Starts the new hero's first run.</summary>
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
