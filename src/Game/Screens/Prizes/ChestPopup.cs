namespace Tormalyn;

/// <summary>
/// A closed chest in the middle of the screen. It is tapped open, and with one more tap its content is taken.
/// </summary>
public abstract class ChestPopup : OviPopup
{
    protected const float flashTime = 0.5f;

    public PrizeDef? prizeDef;
    public Picture spritePrize, spriteFlash;
    public Label labelClaimPrize;
    public TapChest spriteChest;

    protected override void OnCreate()
    {
        base.OnCreate();
        spriteFlash = Get<Picture>("spriteFlash");
        spritePrize = Get<Picture>("containerBG/spritePrize");
        labelClaimPrize = Get<Label>("containerBG/labelClaimPrize");
        spriteFlash.Object.SetActive(false);
    }

    protected void SetChest(string template)
    {
        spriteChest = Resources.GetTemplateNode(template).BuildAsChildOf(GetChild("containerBG").Transform).Get<TapChest>()!;
        spriteChest.ReadyToOpen = () => StartRoutine(ScreenFlash());
        Game.SoundM.Play2DSound(E.SoundList.ItemAppeared);
    }

    IEnumerator<Wait> ScreenFlash()
    {
        spriteFlash.Object.SetActive(true);
        yield return Wait.For(Coroutines.Fade(spriteFlash, 0, 1, flashTime));
        OpenChest();
        yield return Wait.For(Coroutines.Fade(spriteFlash, 1, 0, flashTime));
        spriteFlash.Object.SetActive(false);
        yield return Wait.For(AwardPrize());
    }

    public virtual void OpenChest()
    {
        spriteChest.Open();
        spritePrize.Object.SetActive(true);
        labelClaimPrize.Object.SetActive(false);
    }

    protected abstract IEnumerator<Wait> AwardPrize();
}
