namespace Tormalyn;

/// <summary>
/// A popup with a closed chest. The player taps the chest until it opens, and once more to take the prize.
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

    /// <summary>Creates the chest.</summary>
    /// <param name="template">The path of the chest's template.</param>
    protected void SetChest(string template)
    {
        var chest = Resources.GetTemplateNode(template).BuildAsChildOf(GetChild("containerBG").Transform);
        spriteChest = chest.Get<TapChest>()!;
        spriteChest.ReadyToOpen = () => StartRoutine(FlashAndOpen());
        Game.SoundM.Play2DSound(E.SoundList.ItemAppeared);
    }

    /// <summary>Opens the chest behind a bright flash, so that the change of sprites isn't visible.</summary>
    IEnumerator<Wait> FlashAndOpen()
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

    /// <summary>Waits for the player's tap and announces the prize.</summary>
    protected abstract IEnumerator<Wait> AwardPrize();
}
