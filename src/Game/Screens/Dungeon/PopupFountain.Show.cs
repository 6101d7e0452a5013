/*
 * Finds the scene objects of the three chests and runs the coroutines that animate them. views[i]
 * belongs to chests[i], but the chests are static and outlive the popup, while FindComponents
 * builds the views anew. Init then starts either ShowChestsCR or ShowChestsFromLastVisit, and both
 * end up in EnableChests, which lets OpenChest accept a tap. OpenChest blocks further taps, and
 * once a prize has been given, AwardChest enables the chests again or closes the popup.
 */
namespace Tormalyn;

/// <summary>The scene objects of the fountain's chests, and their animations.</summary>
public sealed partial class PopupFountain
{
    const string closedSprite = "lootchest_icon_3_0", openSprite = "lootchest_icon_3_1";
    const float riseTime = 1 / 3f, prizeHeight = 250;

    Transform spawnPos, centerPos;
    SceneObject title, buttonClose;
    Label labelSub;
    ChestView[] views = [];

    /// <summary>The scene objects of a chest.</summary>
    sealed class ChestView(SceneObject chest)
    {
        public readonly Transform Transform = chest.Transform;
        /// <summary>
        /// Read before an animation moves the chest, since ShowChestsCR uses it as the place to
        /// return to.
        /// </summary>
        public readonly Vector3 StartPosition = chest.Transform.LocalPosition;
        public readonly ButtonOvi Button = chest.Get<ButtonOvi>("spriteBG");
        public readonly Picture Sprite = chest.Get<Picture>("spriteBG"), Prize = chest.Get<Picture>("spritePrize");
        public readonly Label Amount = chest.Get<Label>("spritePrize/amount"), Price = chest.Get<Label>("price");
        public readonly SceneObject Shine = chest.GetChild("spritePrize/Shine"), Glow = chest.GetChild("glow");

        public void SetOpen(bool isOpen)
        {
            Sprite.SpriteName = isOpen ? openSprite : closedSprite;
            Prize.Object.SetActive(isOpen);
        }
    }

    /// <summary>
    /// Init must have chosen the prizes by now, because ResetPrizeSprites looks up the prize of
    /// each chest.
    /// </summary>
    void FindComponents()
    {
        spawnPos = GetChild("spawnPos").Transform;
        centerPos = GetChild("centerPos").Transform;
        title = GetChild("container/ChooseTitle");
        labelSub = title.Get<Label>("labelsub");
        buttonClose = GetChild("container/buttonClose");
        views = [.. Enumerable.Range(0, chests.Length)
            .Select(i => new ChestView(GetChild("container/parentChests/chest" + i)))];
        for (int i = 0; i < views.Length; i++)
        {
            // The callbacks would otherwise share the loop variable i, which is 3 after the loop,
            // so each one captures its own copy.
            int index = i;
            views[i].Button.ClickCallback = () => OpenChest(index);
        }
        title.SetActive(false);
        buttonClose.SetActive(false);
        ResetPrizeSprites();
    }

    /// <summary>
    /// Has to run again after prizes are swapped between chests, or a chest would show the prize
    /// that it held before.
    /// </summary>
    public void ResetPrizeSprites()
    {
        for (int i = 0; i < views.Length; i++)
        {
            var prize = chests[i]._prizeDef;
            views[i].Prize.SpriteName = PopupDungeonReward.GetPrizeSpriteName(prize);
            views[i].Amount.Text = GetAmountText(prize);
        }
    }

    static string GetAmountText(PrizeDef prize)
    {
        // A quantity of 5 gives x5. A single prize of 500 gold gives x500 from its value, and
        // other single prizes get no text.
        if (prize.quantity > 1) return $"x{prize.quantity}";

        bool isCurrency = prize.prizeType
            is PrizeTypes.Gold or PrizeTypes.EpicCoins or PrizeTypes.PetOrbs or PrizeTypes.ChallengeTickets;
        return isCurrency ? "x" + Invariant.Format(prize.prizeValue) : "";
    }

    /// <summary>Shows the chests as the hero left them when he last closed the popup.</summary>
    void ShowChestsFromLastVisit()
    {
        for (int i = 0; i < views.Length; i++)
        {
            if (chests[i]._awarded) StartRoutine(ShowPrize(views[i]));
        }
        EnableChests(chestsLeft < chests.Length ? chooseAnotherText : "The first one is free!");
        buttonClose.SetActive(true);
    }

    /// <summary>Shows a text and allows the player to open a chest.</summary>
    void EnableChests(string text)
    {
        ShowRemainingPrices();
        title.SetActive(true);
        labelSub.Text = text;
        canInteractWithChests = true;
    }

    /// <summary>Shows the price on the remaining chests once the free one has been opened.</summary>
    void ShowRemainingPrices()
    {
        bool isFreeChestOpen = chestsLeft < chests.Length;
        for (int i = 0; i < views.Length; i++)
        {
            bool isClosed = !chests[i]._awarded;
            // Price depends only on the number of chests left, so the closed chests share it. With
            // all three left it's hidden, with two it is firstChestCost and with one
            // secondChestCost.
            views[i].Price.Object.SetActive(isClosed && isFreeChestOpen);
            views[i].Price.Text = Invariant.Format(Price);
            views[i].Glow.SetActive(isClosed);
        }
    }

    /// <summary>
    /// Leaves canInteractWithChests false, as OpenChest has set it, so further taps on the chests
    /// do nothing.
    /// </summary>
    void ShowNotEnoughCoins()
    {
        foreach (var view in views) view.Price.Color = Color.Red;
        labelSub.Text = "Not enough coins, Sorry.";
    }

    /// <summary>
    /// The opening animation. The chests fly in, open to show their prizes and close again. Then all chests move to the
    /// same position and back, so that the player no longer knows which prize is in which chest.
    /// </summary>
    IEnumerator<Wait> ShowChestsCR()
    {
        var curve = Game.curves.transIn;
        foreach (var view in views)
        {
            StartRoutine(ZelkUtils.Scale(view.Transform, Vector3.Zero, Vector3.One, 0.5f, curve));
        }
        yield return Wait.For(MoveAll(view => spawnPos.LocalPosition, view => view.StartPosition, 0.5f, curve));

        foreach (var view in views) StartRoutine(ShowPrize(view));
        Game.SoundM.Play2DSound(E.SoundList.ItemAppeared);
        yield return Wait.Seconds(riseTime + 1);
        foreach (var view in views) StartRoutine(HidePrize(view));
        yield return Wait.Seconds(riseTime + 0.5f);

        yield return Wait.For(MoveAll(view => view.StartPosition, view => centerPos.LocalPosition, riseTime, curve));
        GetChild("container/parentChests/fxPetAppear").SetActive(true);
        Game.SoundM.Play2DSound(E.SoundList.PlayerSpellAura);
        yield return Wait.Seconds(1);
        // Each chest goes back to its own place, so nothing is really mixed here. OpenChest
        // decides the content by swapping prizes when the player taps.
        yield return Wait.For(MoveAll(view => centerPos.LocalPosition, view => view.StartPosition, riseTime, null));
        EnableChests("The first one is free!");
    }

    /// <summary>
    /// Start and end are functions because they can differ per chest. The wait is as long as the
    /// moves, so the caller continues when the chests have arrived.
    /// </summary>
    IEnumerator<Wait> MoveAll(
        Func<ChestView, Vector3> getStart, Func<ChestView, Vector3> getEnd, float time, Curve? curve)
    {
        foreach (var view in views)
        {
            StartRoutine(ZelkUtils.Move(view.Transform, getStart(view), getEnd(view), time, curve));
        }
        yield return Wait.Seconds(time);
    }

    /// <summary>
    /// Not an iterator itself: the chest opens and the prize begins to grow as soon as this is
    /// called, but the prize rises only if the caller runs the returned routine.
    /// </summary>
    IEnumerator<Wait> ShowPrize(ChestView view)
    {
        view.SetOpen(true);
        view.Price.Object.SetActive(false);
        view.Glow.SetActive(false);
        var prize = view.Prize.Transform;
        StartRoutine(ZelkUtils.Scale(prize, Vector3.Zero, Vector3.One, riseTime, Game.curves.transIn));
        return ZelkUtils.Move(prize, Vector3.Zero, new Vector3(0, prizeHeight, 0), riseTime, Game.curves.transIn);
    }

    IEnumerator<Wait> HidePrize(ChestView view)
    {
        var prize = view.Prize.Transform;
        StartRoutine(ZelkUtils.Scale(prize, Vector3.One, Vector3.Zero, riseTime));
        yield return Wait.For(ZelkUtils.Move(prize, new Vector3(0, prizeHeight, 0), Vector3.Zero, riseTime));
        view.SetOpen(false);
    }

    /// <summary>Shows the prize of an opened chest, and lets the player choose another chest if any are left.</summary>
    IEnumerator<Wait> AwardChest(Chest chest, int index)
    {
        buttonClose.SetActive(false);
        // OpenChest may have swapped the prizes just before, which leaves the sprites out of date.
        ResetPrizeSprites();
        views[index].Shine.SetActive(true);
        StartRoutine(ShowPrize(views[index]));
        Game.SoundM.Play2DSound(E.SoundList.GoldPickup);
        yield return Wait.Seconds(0.7f);

        var prizePopup = Game.PopupM.Open<PopupPrize>(E.PopupList.Prize);
        prizePopup?.SetValue(chest._prizeDef, playSound: true);
        while (prizePopup.Exists()) yield return Wait.Frame;

        // GivePrize has already marked this chest as awarded, so 0 means that it was the last one.
        if (chestsLeft > 0)
        {
            EnableChests(chooseAnotherText);
            buttonClose.SetActive(true);
            yield break;
        }
        // This is a flag of FountainAccess, not the count with the same name in this class.
        FountainAccess.chestsLeft = false;
        this.ClosePopup();
    }
}
