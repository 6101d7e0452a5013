namespace Tormalyn;

/// <summary>Another game of the same makers, with a present for those who follow them.</summary>
public sealed class PopupGamePromo : SlidingPopup
{
    /// <summary>The one that is open. The run waits until it has slid out.</summary>
    public static PopupGamePromo? instance;
    public bool active, showSuccess;
    public GamePromoDef? current;
    public ButtonOvi followButton, noThanksButton, closeButton;
    public Label amountLabel;
    public Picture gameBG;

    protected override float ExitX => -hiddenX;

    protected override void OnCreate()
    {
        base.OnCreate();
        (instance, active) = (this, true);
        followButton = Get<ButtonOvi>("Main/followButton");
        noThanksButton = Get<ButtonOvi>("Main/noThanksButton");
        closeButton = Get<ButtonOvi>("Main/closeButton");
        amountLabel = Get<Label>("Main/amountLabel");
        gameBG = Get<Picture>("Main/gameBG");
        noThanksButton.overrideClickSound = closeButton.overrideClickSound = E.SoundList.UINegative;
        if ((current = Game.ServerSettings.GamePromoDef) is null) return;
        amountLabel.Text = "+" + Invariant.Format(current.EpicReward);
        gameBG.SpriteName = current.PopupImage.ToString();
    }

    protected override void OnDestroy()
    {
        active = false;
        if (instance == this) instance = null;
    }

    /// <summary>The buttons have nothing to do until it is there.</summary>
    protected override IEnumerator<Wait> TransInCR()
    {
        yield return Wait.For(base.TransInCR());
        Game.FireWorkShow();
        Game.SoundM.Play2DSound(E.SoundList.PlayerHealed);
        followButton.ClickCallback = ClickedFollow;
        noThanksButton.ClickCallback = ClickedNoThanks;
        closeButton.ClickCallback = TransOut;
    }

    /// <summary>Who was led nowhere is not paid, and can try again.</summary>
    public void ClickedFollow()
    {
        if (isClosing || current is null || !WebPage.Open(current.FollowURL)) return;
        Game.SoundM.Play2DSound(E.SoundList.Cheer);
        Game.FireBalloons(25, 0.1f, 1, -0.01f);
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
        foreach (var button in (ButtonOvi[])[followButton, noThanksButton, closeButton]) button.Object.SetActive(false);
        if (showSuccess)
        {
            var thanks = Game.PopupM.ShowNotice("Success",
                $"Thank you for following us! {Invariant.Format(current!.EpicReward)} epic coins have been added!");
            while (thanks.Exists()) yield return Wait.Frame;
        }
        yield return Wait.For(base.TransOutCR());
    }

    protected override void OnFrame()
    {
        if (closeButton.ClickCallback is not null && closeButton.Object.IsActive && Game.CanBackOutPopup(Object)) closeButton.OnClick();
    }
}
