namespace Tormalyn;

/// <summary>Promotes another game by the same developers. Players get epic coins for following it online.</summary>
public sealed class PopupGamePromo : SlidingPopup
{
    /// <summary>The open popup, if any. The next run doesn't start until the popup has slid out.</summary>
    public static PopupGamePromo? instance;

    public bool active;

    /// <summary>True if the player has just got the reward and should be thanked.</summary>
    public bool showSuccess;

    public GamePromoDef? current;
    public ButtonOvi followButton, noThanksButton, closeButton;
    public Label amountLabel;
    public Picture gameBG;

    protected override float ExitX => -hiddenX;

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
        active = true;
        followButton = Get<ButtonOvi>("Main/followButton");
        noThanksButton = Get<ButtonOvi>("Main/noThanksButton");
        closeButton = Get<ButtonOvi>("Main/closeButton");
        amountLabel = Get<Label>("Main/amountLabel");
        gameBG = Get<Picture>("Main/gameBG");
        noThanksButton.overrideClickSound = E.SoundList.UINegative;
        closeButton.overrideClickSound = E.SoundList.UINegative;

        current = Game.ServerSettings.GamePromoDef;
        if (current is null) return;

        amountLabel.Text = "+" + Invariant.Format(current.EpicReward);
        gameBG.SpriteName = current.PopupImage.ToString();
    }

    protected override void OnDestroy()
    {
        active = false;
        if (instance == this) instance = null;
    }

    protected override IEnumerator<Wait> TransInCR()
    {
        // The buttons do nothing until the popup has slid in.
        yield return Wait.For(base.TransInCR());
        Game.FireWorkShow();
        Game.SoundM.Play2DSound(E.SoundList.PlayerHealed);
        followButton.ClickCallback = ClickedFollow;
        noThanksButton.ClickCallback = ClickedNoThanks;
        closeButton.ClickCallback = TransOut;
    }

    /// <summary>
    /// Opens the other game's web page and gives the reward. If the page can't be opened, the player gets no reward,
    /// but the popup stays open so that they can try again.
    /// </summary>
    public void ClickedFollow()
    {
        if (isClosing || current is null) return;
        if (!WebPage.Open(current.FollowURL)) return;

        Game.SoundM.Play2DSound(E.SoundList.Cheer);
        Game.FireBalloons(amount: 25, gravity: 0.1f, spreadOnY: 1, Weight: -0.01f);
        (Game.CurPlayer.GamePromoFollowedURLS ??= []).Add(current.FollowURL);
        Game.PlayerM.IncreaseCurrency(E.Currency.Epic, current.EpicReward);
        showSuccess = true;
        TransOut();
    }

    public void ClickedNoThanks()
    {
        if (isClosing || current is null) return;

        (Game.CurPlayer.GamePromoNoThanksURLS ??= []).Add(current.FollowURL);
        TransOut();
    }

    protected override IEnumerator<Wait> TransOutCR()
    {
        followButton.Object.SetActive(false);
        noThanksButton.Object.SetActive(false);
        closeButton.Object.SetActive(false);
        if (showSuccess)
        {
            var thankYouPopup = Game.PopupM.ShowNotice("Success",
                $"Thank you for following us! {Invariant.Format(current!.EpicReward)} epic coins have been added!");
            while (thankYouPopup.Exists()) yield return Wait.Frame;
        }
        yield return Wait.For(base.TransOutCR());
    }

    protected override void OnFrame()
    {
        bool canClose = closeButton.ClickCallback is not null && closeButton.Object.IsActive;
        if (canClose && Game.CanBackOutPopup(Object)) closeButton.OnClick();
    }
}
