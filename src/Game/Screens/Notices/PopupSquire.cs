namespace Tormalyn;

/// <summary>
/// The merchant slides in with a message on a scroll. The player can close the popup after the whole message has
/// appeared.
/// </summary>
public sealed class PopupSquire : Component
{
    const float slideTime = 0.5f, hiddenX = -1500;

    public Transform Merchant;

    /// <summary>The scroll with the message.</summary>
    public Transform SlideOutStory;

    public Label Story;
    public Typewriter typeEffect;
    public ButtonOvi buttonClose;
    public string storyString = "";
    public Vector3 merchOrigPos, merchHiddenPos, storyOrigPos, storyHiddenPos;
    public bool doneTypeing;

    protected override void OnCreate()
    {
        Merchant = GetChild("Merchant").Transform;
        SlideOutStory = GetChild("SlideOutStory").Transform;
        Story = Get<Label>("SlideOutStory/Story");
        typeEffect = Story.Get<Typewriter>()!;
        buttonClose = Get<ButtonOvi>("SlideOutStory/Close");
        buttonClose.ClickCallback = Close;
        merchOrigPos = Merchant.LocalPosition;
        storyOrigPos = SlideOutStory.LocalPosition;
        merchHiddenPos = new(hiddenX, merchOrigPos.Y, 0);
        storyHiddenPos = new(hiddenX, storyOrigPos.Y, 0);
    }

    /// <summary>Shows a message.</summary>
    public void SetContent(string story)
    {
        storyString = story;
        Story.Text = story;
        doneTypeing = false;
        buttonClose.Object.SetActive(false);
        typeEffect.Enabled = false;
        Story.Enabled = false;
        Merchant.LocalPosition = merchHiddenPos;
        SlideOutStory.LocalPosition = storyHiddenPos;
        StartRoutine(SequenceCR());
    }

    /// <summary>
    /// Slides the merchant in and then the scroll, writes the message, and finally shows the close button.
    /// </summary>
    public IEnumerator<Wait> SequenceCR()
    {
        yield return Wait.For(ZelkUtils.Move(Merchant, merchHiddenPos, merchOrigPos, slideTime, Game.curves.transIn));
        yield return Wait.For(
            ZelkUtils.Move(SlideOutStory, storyHiddenPos, storyOrigPos, slideTime, Game.curves.transIn));

        typeEffect.Finished = FinishedTyping;
        typeEffect.Enabled = true;
        Story.Enabled = true;
        while (!doneTypeing) yield return Wait.Frame;
        buttonClose.Object.SetActive(true);
    }

    public void FinishedTyping() => doneTypeing = true;

    public void Close()
    {
        if (!buttonClose.Object.ActiveSelf) return;

        buttonClose.Object.SetActive(false);
        StartRoutine(SequenceOutCR());
    }

    /// <summary>Slides the scroll out and then the merchant, and closes the popup.</summary>
    public IEnumerator<Wait> SequenceOutCR()
    {
        yield return Wait.For(
            ZelkUtils.Move(SlideOutStory, storyOrigPos, storyHiddenPos, slideTime, Game.curves.transOut));
        yield return Wait.For(ZelkUtils.Move(Merchant, merchOrigPos, merchHiddenPos, slideTime, Game.curves.transOut));
        this.ClosePopup();
    }

    protected override void OnFrame()
    {
        if (buttonClose.Object.IsActive && Game.CanBackOutPopup(Object)) buttonClose.OnClick();
    }
}
