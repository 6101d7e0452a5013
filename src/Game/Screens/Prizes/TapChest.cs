namespace Tormalyn;

/// <summary>A chest that has to be tapped open: it shakes with each tap, and after a few of them it bursts.</summary>
public sealed class TapChest : Component
{
    const int fewestTaps = 3, mostTaps = 5;

    public SceneObject chestClosed, chestSparkle;
    public RotationTween shake;
    public int clicksToOpen, currClicks;

    /// <summary>The back key counts as a tap too.</summary>
    public bool acceptsBackKey;

    /// <summary>The last tap has been made.</summary>
    public Action? ReadyToOpen;

    protected override void OnCreate()
    {
        chestClosed = GetChild("chestClosed");
        chestSparkle = GetChild("chestSparkle");
        shake = chestClosed.Get<RotationTween>()!;
        shake.Finished = CalmDown;
        clicksToOpen = Rng.Range(fewestTaps, mostTaps + 1);
    }

    void CalmDown()
    {
        chestClosed.Transform.LocalRotation = Quaternion.Identity;
        chestSparkle.SetActive(currClicks < clicksToOpen);
    }

    /// <summary>Taps count wherever they are made on its popup.</summary>
    protected override void OnFrame()
    {
        if (currClicks == clicksToOpen || !Input.WasPointerPressed && !(acceptsBackKey && Input.WasPressed(Key.Escape))) return;
        if (!PopupManager.AcceptsInput(Object)) return;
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
