namespace Tormalyn;

/// <summary>
/// A banner for completed quests. Its coroutines run on the scene's root object, so that they continue while the banner
/// is hidden.
/// </summary>
public sealed class CmpQuestCompletion : Component
{
    public readonly Queue<CrusadeDef> toDisplay = [];

    /// <summary>Value of <see cref="counter"/> at which the banner starts to fade out.</summary>
    public float displayTime = 3;

    /// <summary>How much <see cref="counter"/> changes per second.</summary>
    public float fadeSpeed = 1.5f;

    /// <summary>
    /// Rises from 0 while the banner is shown, and falls back to 0 while it fades out. Also the banner's opacity.
    /// </summary>
    public float counter;

    public Widget widgeAchievement;
    public Label labelDesc;
    public CrusadeDef? curDefShowing;
    public bool showingCompletion;
    Routine? displayRoutine;

    protected override void OnCreate()
    {
        widgeAchievement = Get<Widget>()!;
        labelDesc = Get<Label>("labelDesc");
        widgeAchievement.Alpha = 0;
    }

    /// <summary>Starts to fade out if the banner was hidden while it showed a quest.</summary>
    protected override void OnEnable()
    {
        if (showingCompletion && displayRoutine is not { IsRunning: true }) Game.StartCR(FadeOut());
    }

    public void AddQuestComplete(CrusadeDef def)
    {
        toDisplay.Enqueue(def);
        if (displayRoutine is not { IsRunning: true }) displayRoutine = Game.StartCR(DisplayQueue());
    }

    public void SetContents(CrusadeDef def)
    {
        counter = 0;
        labelDesc.Text = def.name;
        Game.SoundM.Play2DSound(E.SoundList.UIAchievementComplete);
    }

    IEnumerator<Wait> DisplayQueue()
    {
        while (toDisplay.Count > 0)
        {
            // While the game is paused, a popup would cover the banner.
            bool isHidden = Game.Clock.isPaused;
            bool wouldDisturb = Game.UI.hud.BossIsNear() || CmpAchievementUnlocked.IsPositionOccupied();
            if (isHidden || wouldDisturb) yield return Wait.Frame;
            else yield return Wait.For(ShowNextQuest());
        }
    }

    IEnumerator<Wait> ShowNextQuest()
    {
        showingCompletion = true;
        curDefShowing = toDisplay.Dequeue();
        SetContents(curDefShowing);
        while (counter < displayTime)
        {
            counter += Game.Clock.deltaTime * fadeSpeed;
            widgeAchievement.Alpha = counter;
            yield return Wait.Frame;
        }

        yield return Wait.For(FadeOut());
    }

    IEnumerator<Wait> FadeOut()
    {
        counter = 1;
        while (counter > 0)
        {
            counter = MathF.Max(0, counter - Game.Clock.deltaTime * fadeSpeed);
            widgeAchievement.Alpha = counter;
            yield return Wait.Frame;
        }

        showingCompletion = false;
        curDefShowing = null;
    }
}
