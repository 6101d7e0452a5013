/*
 * Slides in a list of privileges, reveals its rows one by one and then shows the buttons to buy or
 * close. TransInCR runs this entrance, and PurchasedVIP starts the reverse for a new VIP:
 * PurchasedCR shrinks the rows and closes the popup. The buttons are hidden during these
 * animations, and OnFrame reads the close button's state to decide whether the player may back
 * out.
 */
namespace Tormalyn;

/// <summary>The list of VIP privileges, with a button to become a VIP.</summary>
public sealed class PopupVIP : SlidingPopup
{
    const float popSeconds = 0.3f;
    const float secondsBetweenRows = 0.15f;
    const float buttonPopSeconds = 0.2f;

    /// <summary>The open popup, or null.</summary>
    public static PopupVIP? instance;

    public ButtonOvi tryButton, closeButton;
    public Transform grid;
    public Curve bulgeIn;
    public Transform[] gridChildren = [];

    /// <summary>
    /// The sign is flipped, so the exit lies on the opposite side of zero from hiddenX.
    /// </summary>
    protected override float ExitX => -hiddenX;

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;

        grid = main.GetChild("grid").Transform;
        bulgeIn = Game.curves.bulgeIn;
        gridChildren = [.. grid.Children];
        // The rows stay hidden until TransInCR turns them on one at a time.
        foreach (var row in gridChildren) row.Object.SetActive(false);

        tryButton = Get<ButtonOvi>("Main/tryButton");
        closeButton = Get<ButtonOvi>("Main/closeButton");
        tryButton.ClickCallback = static () => Game.StoreItemM.TakeOffer(Game.StoreItemM.GetDefById(StoreItemId.Vip));
        closeButton.overrideClickSound = E.SoundList.UINegative;
        closeButton.ClickCallback = TransOut;
        SetButtonsVisible(isVisible: false);
    }

    protected override void OnDestroy()
    {
        // Another popup may have set the field in the meantime, and its reference must not be
        // cleared.
        if (instance == this) instance = null;
    }

    void SetButtonsVisible(bool isVisible)
    {
        tryButton.Object.SetActive(isVisible);
        closeButton.Object.SetActive(isVisible);
    }

    protected override IEnumerator<Wait> TransInCR()
    {
        yield return Wait.For(base.TransInCR());
        foreach (var row in gridChildren)
        {
            row.Object.SetActive(true);
            // The animation is started but not awaited. It takes 0.3 seconds and the next row
            // follows after 0.15, so neighbouring rows overlap.
            ScaleWithFirework(row, Vector3.Zero, Vector3.One);
            Game.SoundM.Play2DSound(E.SoundList.PlayerSharpHit);
            yield return Wait.Seconds(secondsBetweenRows);
        }

        yield return Wait.Seconds(0.2f);
        SetButtonsVisible(isVisible: true);
        foreach (var button in (Component[])[closeButton, tryButton])
        {
            StartRoutine(ZelkUtils.Scale(button.Transform, Vector3.Zero, Vector3.One, buttonPopSeconds, bulgeIn));
        }

        Game.SoundM.Play2DSound(E.SoundList.PlayerHealed);
    }

    void ScaleWithFirework(Transform row, Vector3 startScale, Vector3 endScale)
    {
        StartRoutine(ZelkUtils.Scale(row, startScale, endScale, popSeconds, bulgeIn));
        Game.ShootFireWork(row.Position, Colors.RandConfettiColor());
    }

    protected override IEnumerator<Wait> TransOutCR()
    {
        // This method is not an iterator itself, so the buttons disappear as soon as it is called
        // and not at the first step of the animation.
        SetButtonsVisible(isVisible: false);
        return base.TransOutCR();
    }

    /// <summary>Plays the animation for a new VIP. The player already has the membership at this point.</summary>
    public void PurchasedVIP()
    {
        // A popup that is already closing must not start PurchasedCR, which would call TransOut
        // again at its end.
        if (isClosing) return;

        SetButtonsVisible(isVisible: false);
        StartRoutine(PurchasedCR());
    }

    public IEnumerator<Wait> PurchasedCR()
    {
        Game.SoundM.Play2DSound(E.SoundList.PlayerLevelUp);
        foreach (var row in gridChildren)
        {
            ScaleWithFirework(row, Vector3.One, Vector3.Zero);
            yield return Wait.Seconds(secondsBetweenRows);
            // The cheer follows the first row's pause, so it sounds 0.15 seconds after the
            // level-up sound.
            if (row == gridChildren[0]) Game.SoundM.Play2DSound(E.SoundList.Cheer);
        }

        // The last row still needs 0.15 seconds to shrink, so it is gone before the balloons rise.
        // With four rows, the popup starts to close after 4 * 0.15 + 0.5 = 1.1 seconds.
        yield return Wait.Seconds(0.5f);
        Game.FireBalloons(25, 0.1f, 1, -0.01f);
        Game.SoundM.Play2DSound(E.SoundList.PlayerHealed);
        TransOut();
    }

    protected override void OnFrame()
    {
        // Going through OnClick makes backing out behave like a tap on the button. While the
        // button is hidden, backing out does nothing here.
        if (closeButton.Object.IsActive && Game.CanBackOutPopup(Object)) closeButton.OnClick();
    }
}
