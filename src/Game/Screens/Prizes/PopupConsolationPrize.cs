namespace Tormalyn;

/// A chest for those who have won nothing. It is tapped open, and with the next tap what is in it belongs to the hero.
public sealed class PopupConsolationPrize : OviPopup
{
    const int bestTier = 4;
    const float flashTime = 0.5f;

    public PrizeDef? prizeDef;

    /// 1 to 4: the better the score, the better the chest.
    public int prizeTier, score;
    public Widget containerNextChest;
    public Picture spritePrize, spriteFlash;
    public Label labelScore, labelClaimPrize;
    public TapChest spriteChest;
    public MapNodeTipInfo tierTip;

    protected override void OnCreate()
    {
        base.OnCreate();
        spriteFlash = Object.Part<Picture>("spriteFlash");
        containerNextChest = Object.Part<Widget>("containerBG/containerNextChest");
        spritePrize = Object.Part<Picture>("containerBG/spritePrize");
        labelScore = Object.Part<Label>("containerBG/labelScore");
        labelClaimPrize = Object.Part<Label>("containerBG/labelClaimPrize");
    }

    public void SetValue(PrizeDef prizeDef, int prizeTier)
    {
        (this.prizeDef, this.prizeTier, score) = (prizeDef, prizeTier, Game.PlayerM.score);
        Init();
    }

    public void Init()
    {
        spritePrize.SpriteName = prizeDef!.prizeType switch
        {
            PrizeTypes.Gold => "icon_coin",
            PrizeTypes.Item => "itemIcon_" + Plain.Text((int)prizeDef.prizeValue),
            PrizeTypes.Gear => "gearIcon_" + Plain.Text((int)prizeDef.prizeValue),
            _ => spritePrize.SpriteName,
        };
        SetChest();
        spriteFlash.Object.SetActive(false);
        labelScore.Text = Plain.Text(score);
        tierTip = new(Encouragement(), 50, "popUp_jebTip");
        Game.SoundM.Play2DSound(E.SoundList.ItemAppeared);
    }

    string Encouragement()
    {
        if (prizeTier >= bestTier || Game.ActiveMapNode?.scoreNeeded is not { } bands) return "Get high scores to continue earning epic chests!";
        return $"You were only {Plain.Text(bands[prizeTier, 0] - score)} points away from a better prize! Better scores earn better prizes!";
    }

    void SetChest()
    {
        var template = Resources.Template("UI/WorldMap/cmpContainerChestTier" + Plain.Text(prizeTier))!.Source!;
        spriteChest = template.BuildIn(Find("containerBG")!.Transform).Get<TapChest>()!;
        spriteChest.Broken = () => StartRoutine(ScreenFlash());
    }

    IEnumerator<Wait> ScreenFlash()
    {
        spriteFlash.Object.SetActive(true);
        StartRoutine(Coroutines.Fade(spriteFlash, 0, 1, flashTime));
        yield return Wait.Seconds(flashTime);
        OpenChest();
        yield return Wait.For(Coroutines.Fade(spriteFlash, 1, 0, flashTime));
        spriteFlash.Object.SetActive(false);
        yield return Wait.For(AwardPrize());
    }

    public void OpenChest()
    {
        spriteChest.Open();
        spritePrize.Object.SetActive(true);
        containerNextChest.Object.SetActive(true);
        labelClaimPrize.Object.SetActive(false);
        Game.UI.ShowTipText(tierTip);
    }

    IEnumerator<Wait> AwardPrize()
    {
        while (!Input.PointerPressed) yield return Wait.Frame;
        Game.MapM.AwardPrize(prizeDef!.id, false);
        Game.UI.CloseTipText("");
        Game.PopupM.RemoveActivePopup(false);
        PopupChallengeOver.Show(Game.ActiveMapNode, score);
        Game.Open<PopupPrize>(E.PopupList.Prize)?.SetValue(prizeDef, true);
    }
}
