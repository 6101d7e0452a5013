namespace Tormalyn;

/// <summary>A chest that shakes with each tap, and can be opened after three to five taps.</summary>
public sealed class TapChest : Component
{
    const int minTaps = 3, maxTaps = 5;

    public SceneObject chestClosed, chestSparkle;
    public RotationTween shake;
    public int clicksToOpen, currClicks;

    /// <summary>If true, pressing the back key counts as a tap.</summary>
    public bool acceptsBackKey;

    /// <summary>Called after the last tap.</summary>
    public Action? ReadyToOpen;

    protected override void OnCreate()
    {
        chestClosed = GetChild("chestClosed");
        chestSparkle = GetChild("chestSparkle");
        shake = chestClosed.Get<RotationTween>()!;
        shake.Finished = OnShakeFinished;
        clicksToOpen = Rng.Range(minTaps, maxTaps + 1);
    }

    void OnShakeFinished()
    {
        chestClosed.Transform.LocalRotation = Quaternion.Identity;
        chestSparkle.SetActive(currClicks < clicksToOpen);
    }

    protected override void OnFrame()
    {
        if (currClicks == clicksToOpen) return;

        // A tap counts anywhere on the screen, as long as no other popup is in front.
        bool isBackKeyPressed = acceptsBackKey && Input.WasPressed(Key.Escape);
        bool isTapped = Input.WasPointerPressed || isBackKeyPressed;
        if (!isTapped || !PopupManager.AcceptsInput(Object)) return;

        currClicks++;
        shake.Restart();
        chestSparkle.SetActive(false);
        Game.SoundM.Play2DSound(E.SoundList.PlayerBluntHit);
        if (currClicks == clicksToOpen) ReadyToOpen?.Invoke();
    }

    public void Open()
    {
        chestClosed.SetActive(false);
        chestSparkle.SetActive(false);
        GetChild("chestOpen").SetActive(true);
        GetChild("spriteShine").SetActive(true);
        Game.SoundM.Play2DSound(E.SoundList.PlayerPickUpChest);
    }
}
