namespace Tormalyn;

/// <summary>The list of VIP privileges, with a button to become a VIP.</summary>
public sealed class PopupVIP : SlidingPopup
{
    const float popTime = 0.3f;
    const float pause = 0.15f;
    const float keyPopTime = 0.2f;

    /// <summary>The open popup, or null.</summary>
    public static PopupVIP? instance;

    public ButtonOvi tryButton, closeButton;
    public Transform grid;
    public Curve bulgeIn;
    public Transform[] gridChildren = [];

    protected override float ExitX => -hiddenX;

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
        grid = main.GetChild("grid").Transform;
        bulgeIn = Game.curves.bulgeIn;
        gridChildren = [.. grid.Children];
        foreach (var row in gridChildren) row.Object.SetActive(false);
        tryButton = Get<ButtonOvi>("Main/tryButton");
        closeButton = Get<ButtonOvi>("Main/closeButton");
        tryButton.ClickCallback = static () => Game.StoreItemM.TakeOffer(Game.StoreItemM.GetDefById(StoreItemId.Vip));
        closeButton.overrideClickSound = E.SoundList.UINegative;
        closeButton.ClickCallback = TransOut;
        ShowButtons(shown: false);
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }

    void ShowButtons(bool shown)
    {
        tryButton.Object.SetActive(shown);
        closeButton.Object.SetActive(shown);
    }

    protected override IEnumerator<Wait> TransInCR()
    {
        yield return Wait.For(base.TransInCR());
        foreach (var row in gridChildren)
        {
            row.Object.SetActive(true);
            Burst(row, Vector3.Zero, Vector3.One);
            Game.SoundM.Play2DSound(E.SoundList.PlayerSharpHit);
            yield return Wait.Seconds(pause);
        }

        yield return Wait.Seconds(0.2f);
        ShowButtons(shown: true);
        foreach (var key in (Component[])[closeButton, tryButton])
            StartRoutine(ZelkUtils.Scale(key.Transform, Vector3.Zero, Vector3.One, keyPopTime, bulgeIn));
        Game.SoundM.Play2DSound(E.SoundList.PlayerHealed);
    }

    void Burst(Transform row, Vector3 from, Vector3 to)
    {
        StartRoutine(ZelkUtils.Scale(row, from, to, popTime, bulgeIn));
        Game.ShootFireWork(row.Position, Colors.RandConfettiColor());
    }

    protected override IEnumerator<Wait> TransOutCR()
    {
        ShowButtons(shown: false);
        return base.TransOutCR();
    }

    /// <summary>Plays the animation for a new VIP. The player already has the membership at this point.</summary>
    public void PurchasedVIP()
    {
        if (isClosing) return;

        ShowButtons(shown: false);
        StartRoutine(PurchasedCR());
    }

    public IEnumerator<Wait> PurchasedCR()
    {
        Game.SoundM.Play2DSound(E.SoundList.PlayerLevelUp);
        foreach (var row in gridChildren)
        {
            Burst(row, Vector3.One, Vector3.Zero);
            yield return Wait.Seconds(pause);
            if (row == gridChildren[0]) Game.SoundM.Play2DSound(E.SoundList.Cheer);
        }

        yield return Wait.Seconds(0.5f);
        Game.FireBalloons(25, 0.1f, 1, -0.01f);
        Game.SoundM.Play2DSound(E.SoundList.PlayerHealed);
        TransOut();
    }

    protected override void OnFrame()
    {
        if (closeButton.Object.IsActive && Game.CanBackOutPopup(Object)) closeButton.OnClick();
    }
}
