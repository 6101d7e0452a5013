namespace Tormalyn;

/// <summary>
/// The first lessons, in the first run: to strike, to block, and to gather a charge. Each waits until the player has
/// done it.
/// </summary>
public sealed class Instructions : Panel
{
    const string tapRing = "Prefabs/prefabTapRing";

    public readonly string[] helpText = ["Tap right to attack", "Tap left to block", "Hold attack to release a magical charge!"];
    public readonly Vector3[] ringPos = [new(1.25f, 0, 0), new(-1.25f, 0, 0), new(1.25f, 0, 0)];
    public readonly int[] indexActions = [0, 1, 2];

    /// <summary>Seconds in which the player sees that he has done it.</summary>
    public float completeThreshold = 1;

    public Label labelInstructions;
    public Picture spriteComplete;
    public int index;
    public float timer;
    public bool isShowing, completeShown;
    public SceneObject? rings;

    /// <summary>The lessons are part of the run.</summary>
    protected override bool RunsWhilePaused => false;

    protected override void OnCreate()
    {
        base.OnCreate();
        labelInstructions = Get<Label>("labelInstructions");
        spriteComplete = Get<Picture>("spriteComplete");
    }

    public override void Init(Context? ctx = null)
    {
        (index, timer, isShowing, completeShown) = (0, 0, true, false);
        spriteComplete.Object.SetActive(false);
        CreateRings(0);
        Object.SetActive(true);
        Game.instructionsActive = true;
    }

    public override void Hide()
    {
        isShowing = false;
        RemoveRings();
        Object.SetActive(false);
    }

    /// <summary>A run that ends in the middle of a lesson leaves nothing behind.</summary>
    protected override void OnDisable() => RemoveRings();

    public void CreateRings(int newIndex)
    {
        RemoveRings();
        rings = Resources.FindTemplate(tapRing)?.TemplateNode?.Build(ringPos[newIndex]);
        labelInstructions.Text = helpText[newIndex];
    }

    void RemoveRings()
    {
        if (rings.Exists()) rings.Destroy();
        rings = null;
    }

    /// <summary>The hero has struck (0), blocked (1) or let a charge go (2).</summary>
    public void DidInteraction(int action)
    {
        if (completeShown || action != indexActions[index]) return;
        Game.SoundM.Play2DSound(E.SoundList.PlayerActionSuccess);
        spriteComplete.Object.SetActive(true);
        (timer, completeShown) = (0, true);
        RemoveRings();
    }

    protected override void OnFrame()
    {
        timer += Game.Clock.deltaTime;
        if (timer <= completeThreshold || !completeShown) return;
        completeShown = false;
        spriteComplete.Object.SetActive(false);
        if (index < helpText.Length - 1) CreateRings(++index);
        else BeginRun();
    }

    void BeginRun()
    {
        Game.CurPlayer.sawTutorial = true;
        Game.PlayerM.Controller.AnimCheer();
        Hide();
        Game.UI.ShowPanel(UIManager.Panels.HUD);
        Game.instructionsActive = false;
        Game.PlayerM.justSawTutorialDontResetLevelPos = true;
        Game.InitLevel();
    }
}
