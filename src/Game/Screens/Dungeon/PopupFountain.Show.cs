namespace Tormalyn;

/// <summary>What is seen of it.</summary>
public sealed partial class PopupFountain
{
    const string closed = "lootchest_icon_3_0", open = "lootchest_icon_3_1";
    const float riseTime = 1 / 3f, prizeHeight = 250;

    Transform spawnPos, centerPos;
    SceneObject title, buttonClose;
    Label labelSub;
    ChestView[] views = [];

    /// <summary>A chest with all that hangs on it.</summary>
    sealed class ChestView(SceneObject thing)
    {
        public readonly Transform Place = thing.Transform;
        public readonly Vector3 Home = thing.Transform.LocalPosition;
        public readonly ButtonOvi Button = thing.Get<ButtonOvi>("spriteBG");
        public readonly Picture Lid = thing.Get<Picture>("spriteBG"), Prize = thing.Get<Picture>("spritePrize");
        public readonly Label Amount = thing.Get<Label>("spritePrize/amount"), Price = thing.Get<Label>("price");
        public readonly SceneObject Shine = thing.GetChild("spritePrize/Shine"), Glow = thing.GetChild("glow");

        public void Open(bool isOpen)
        {
            Lid.SpriteName = isOpen ? open : closed;
            Prize.Object.SetActive(isOpen);
        }
    }

    void Bind()
    {
        spawnPos = GetChild("spawnPos").Transform;
        centerPos = GetChild("centerPos").Transform;
        title = GetChild("container/ChooseTitle");
        labelSub = title.Get<Label>("labelsub");
        buttonClose = GetChild("container/buttonClose");
        views = [.. Enumerable.Range(0, chests.Length).Select(i => new ChestView(GetChild("container/parentChests/chest" + i)))];
        for (int i = 0; i < views.Length; i++)
        {
            int index = i;
            views[i].Button.ClickCallback = () => Choose(index);
        }
        title.SetActive(false);
        buttonClose.SetActive(false);
        ResetPrizeSprites();
    }

    public void ResetPrizeSprites()
    {
        for (int i = 0; i < views.Length; i++)
        {
            var prize = chests[i]._prizeDef;
            views[i].Prize.SpriteName = PopupDungeonReward.GetPrizeSpriteName(prize);
            bool isMoney = prize.prizeType is PrizeTypes.Gold or PrizeTypes.EpicCoins or PrizeTypes.PetOrbs or PrizeTypes.ChallengeTickets;
            views[i].Amount.Text = prize.quantity > 1 ? $"x{prize.quantity}" : isMoney ? "x" + Invariant.Format(prize.prizeValue) : "";
        }
    }

    /// <summary>What is left has a price when the free choice was made.</summary>
    void ShowRemainingPrices()
    {
        for (int i = 0; i < views.Length; i++)
        {
            views[i].Price.Object.SetActive(!chests[i]._awarded && chestsLeft < chests.Length);
            views[i].Price.Text = Invariant.Format(Price);
            views[i].Glow.SetActive(!chests[i]._awarded);
        }
    }

    void ShowAgain()
    {
        for (int i = 0; i < views.Length; i++)
            if (chests[i]._awarded) StartRoutine(ShowPrize(views[i]));
        LetChoose(chestsLeft < chests.Length ? another : "The first one is free!");
        buttonClose.SetActive(true);
    }

    void LetChoose(string text)
    {
        ShowRemainingPrices();
        title.SetActive(true);
        labelSub.Text = text;
        canInteractWithChests = true;
    }

    void ShowTooPoor()
    {
        foreach (var view in views) view.Price.Color = new Color(1, 0, 0);
        labelSub.Text = "Not enough coins, Sorry.";
    }

    /// <summary>
    /// They fly in, show what they hold, meet in the middle, and nobody knows any more which is which.
    /// </summary>
    IEnumerator<Wait> ShowChestsCR()
    {
        foreach (var view in views) StartRoutine(ZelkUtils.Scale(view.Place, Vector3.Zero, Vector3.One, 0.5f, Game.curves.transIn));
        yield return Wait.For(MoveAll(view => spawnPos.LocalPosition, view => view.Home, 0.5f, Game.curves.transIn));
        foreach (var view in views) StartRoutine(ShowPrize(view));
        Game.SoundM.Play2DSound(E.SoundList.ItemAppeared);
        yield return Wait.Seconds(riseTime + 1);
        foreach (var view in views) StartRoutine(HidePrize(view));
        yield return Wait.Seconds(riseTime + 0.5f);

        yield return Wait.For(MoveAll(view => view.Home, view => centerPos.LocalPosition, riseTime, Game.curves.transIn));
        GetChild("container/parentChests/fxPetAppear").SetActive(true);
        Game.SoundM.Play2DSound(E.SoundList.PlayerSpellAura);
        yield return Wait.Seconds(1);
        yield return Wait.For(MoveAll(view => centerPos.LocalPosition, view => view.Home, riseTime, null));
        LetChoose("The first one is free!");
    }

    IEnumerator<Wait> MoveAll(Func<ChestView, Vector3> from, Func<ChestView, Vector3> to, float time, Curve? curve)
    {
        foreach (var view in views) StartRoutine(ZelkUtils.Move(view.Place, from(view), to(view), time, curve));
        yield return Wait.Seconds(time);
    }

    IEnumerator<Wait> ShowPrize(ChestView view)
    {
        view.Open(true);
        view.Price.Object.SetActive(false);
        view.Glow.SetActive(false);
        StartRoutine(ZelkUtils.Scale(view.Prize.Transform, Vector3.Zero, Vector3.One, riseTime, Game.curves.transIn));
        return ZelkUtils.Move(view.Prize.Transform, Vector3.Zero, new Vector3(0, prizeHeight, 0), riseTime, Game.curves.transIn);
    }

    IEnumerator<Wait> HidePrize(ChestView view)
    {
        StartRoutine(ZelkUtils.Scale(view.Prize.Transform, Vector3.One, Vector3.Zero, riseTime));
        yield return Wait.For(ZelkUtils.Move(view.Prize.Transform, new Vector3(0, prizeHeight, 0), Vector3.Zero, riseTime));
        view.Open(false);
    }

    IEnumerator<Wait> AwardChest(Chest chest, int index)
    {
        buttonClose.SetActive(false);
        ResetPrizeSprites();
        views[index].Shine.SetActive(true);
        StartRoutine(ShowPrize(views[index]));
        Game.SoundM.Play2DSound(E.SoundList.GoldPickup);
        yield return Wait.Seconds(0.7f);

        var announced = Game.PopupM.Open<PopupPrize>(E.PopupList.Prize);
        announced?.SetValue(chest._prizeDef, playSound: true);
        while (announced.Exists()) yield return Wait.Frame;
        if (chestsLeft > 0)
        {
            LetChoose(another);
            buttonClose.SetActive(true);
            yield break;
        }
        FountainAccess.chestsLeft = false;
        this.ClosePopup();
    }
}
