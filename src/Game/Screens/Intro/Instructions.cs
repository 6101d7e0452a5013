namespace Tormalyn;

/// <summary>
/// The tutorial at the start of the first run. Its three lessons explain how to attack, how to block and how to charge
/// an attack. Each lesson ends when the player has done what it explains.
/// </summary>
public sealed class Instructions : Panel
{
    const string tapRingPath = "Prefabs/prefabTapRing";

    public readonly string[] helpText =
    [
        "Tap right to attack", "Tap left to block", "Hold attack to release a magical charge!",
    ];
    public readonly Vector3[] ringPos = [new(1.25f, 0, 0), new(-1.25f, 0, 0), new(1.25f, 0, 0)];

    /// <summary>The action that completes each lesson. See <see cref="DidInteraction"/>.</summary>
    public readonly int[] indexActions = [0, 1, 2];

    /// <summary>Seconds that the check mark is shown after each lesson.</summary>
    public float completeThreshold = 1;

    public Label labelInstructions;
    public Picture spriteComplete;

    /// <summary>The index of the current lesson.</summary>
    public int index;

    public float timer;
    public bool isShowing;

    /// <summary>True while the check mark for the completed lesson is shown.</summary>
    public bool completeShown;

    /// <summary>The ring that shows where to tap.</summary>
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

    /// <summary>Shows the text of a lesson, and a ring in the place where the player should tap.</summary>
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

    /// <summary>Completes the current lesson if this is the action that the lesson explains.</summary>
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
        bool canContinue = completeShown && timer > completeThreshold;
        if (!canContinue) return;

        completeShown = false;
        spriteComplete.Object.SetActive(false);

        bool isLastLesson = index == helpText.Length - 1;
        if (isLastLesson)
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
