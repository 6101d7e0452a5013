namespace Tormalyn;

/// <summary>
/// The tutorial in the first run. Explains how to attack, how to block and how to charge an attack, and waits each time
/// until the player has done it.
/// </summary>
public sealed class Instructions : Panel
{
    const string tapRingPath = "Prefabs/prefabTapRing";

    public readonly string[] helpText =
    [
        "Tap right to attack", "Tap left to block", "Hold attack to release a magical charge!",
    ];
    public readonly Vector3[] ringPos = [new(1.25f, 0, 0), new(-1.25f, 0, 0), new(1.25f, 0, 0)];
    public readonly int[] indexActions = [0, 1, 2];

    /// <summary>Seconds for which a check mark appears after each lesson.</summary>
    public float completeThreshold = 1;

    public Label labelInstructions;
    public Picture spriteComplete;
    public int index;
    public float timer;
    public bool isShowing, completeShown;
    public SceneObject? rings;

    /// <summary>The tutorial is part of a run, so pausing the run pauses the tutorial too.</summary>
    protected override bool RunsWhilePaused => false;

    protected override void OnCreate()
    {
        base.OnCreate();
        labelInstructions = Get<Label>("labelInstructions");
        spriteComplete = Get<Picture>("spriteComplete");
    }

    public override void Init(Context? ctx = null)
    {
        index = 0;
        timer = 0;
        isShowing = true;
        completeShown = false;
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

    /// <summary>Removes the ring if the run ends in the middle of a lesson.</summary>
    protected override void OnDisable() => RemoveRings();

    public void CreateRings(int newIndex)
    {
        RemoveRings();
        rings = Resources.FindTemplate(tapRingPath)?.TemplateNode?.Build(ringPos[newIndex]);
        labelInstructions.Text = helpText[newIndex];
    }

    void RemoveRings()
    {
        if (rings.Exists()) rings.Destroy();
        rings = null;
    }

    /// <summary>Completes the current lesson if the player has done what it asks for.</summary>
    /// <param name="action">0 for an attack, 1 for a block, 2 for a charged attack.</param>
    public void DidInteraction(int action)
    {
        if (completeShown || action != indexActions[index]) return;

        Game.SoundM.Play2DSound(E.SoundList.PlayerActionSuccess);
        spriteComplete.Object.SetActive(true);
        timer = 0;
        completeShown = true;
        RemoveRings();
    }

    protected override void OnFrame()
    {
        timer += Game.Clock.deltaTime;
        if (timer <= completeThreshold || !completeShown) return;

        completeShown = false;
        spriteComplete.Object.SetActive(false);
        if (index == helpText.Length - 1)
        {
            StartRun();
            return;
        }
        index++;
        CreateRings(index);
    }

    void StartRun()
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
