namespace Tormalyn;

/// <summary>
/// The show: a chest drops in, crouches, leaps and bursts open, and what was in it comes out on a roll of paper.
/// </summary>
public sealed partial class PopupLootOpen
{
    const float lidTime = 0.8f, burstTime = 0.3f, closeUp = 1.7f, unrollTime = 0.5f, popTime = 0.2f;
    const int rolledUp = 84;

    public float shakeAmount = 0.03f, scaleAmount = 1, shakeTime = 0.3f;

    /// <summary>How many rows the paper has room for, and how high each is.</summary>
    public int visibleRowCount;

    Transform chestPlace, buttons;
    Picture chest;
    SceneObject appear, burst, glow, banner, scrollBar;
    Vector3 chestFinalPos;
    int finalBGHeight;

    void BindShow()
    {
        chestPlace = GetChild("Main/Chest").Transform;
        chest = Get<Picture>("Main/Chest/ChestOpen");
        appear = GetChild("Main/Chest/ChestAppear");
        burst = GetChild("Main/Chest/ChestOpenFX");
        glow = GetChild("Main/ChestGlow");
        banner = GetChild("Main/BG/TitleBanner");
        buttons = GetChild("Main/BG/Buttons").Transform;
        scrollBar = GetChild("Main/ScrollBar");
        (chestFinalPos, finalBGHeight) = (chestPlace.LocalPosition, paper.Height);
        grid.Object.SetActive(false);
        scrollBar.SetActive(false);
        (paper.Height, paper.Alpha) = (rolledUp, 0);
        SetButtons(showsOkay: false, showsCollect: false, showsClose: false);
    }

    protected override IEnumerator<Wait> TransInCR()
    {
        FitPaper();
        var frames = isASack ? [Sprites.Get(LootChestManager.GetOpenAnimation(tierOfChestOpening))] : OpeningFrames();
        ShowChest(frames[0]);
        chestPlace.LocalPosition = -main.LocalPosition;
        chestPlace.LocalScale = new Vector3(closeUp);
        appear.SetActive(!isASack);
        Game.SoundM.Play2DSound(E.SoundList.ItemAppeared);
        StartRoutine(RandomShake.ShakePosition(chestPlace, new Vector3(shakeAmount, shakeAmount, 0), shakeTime));
        yield return Wait.For(RandomShake.ShakeScale(chestPlace, new Vector3(scaleAmount, scaleAmount, 0), shakeTime));

        if (isASack) chest.SpriteName = "";
        else
        {
            StartRoutine(OpenLid(frames));
            yield return Wait.Seconds(burstTime);
        }
        burst.SetActive(true);
        Game.SoundM.Play2DSound(E.SoundList.PlayerPickUpChest);
        yield return Wait.Seconds(0.7f);
        if (!isASack)
        {
            glow.SetActive(true);
            StartRoutine(ZelkUtils.Scale(chestPlace, chestPlace.LocalScale, Vector3.One, windowTransSpeed, Game.curves.transIn));
            yield return Wait.For(ZelkUtils.Move(chestPlace, chestPlace.LocalPosition, chestFinalPos,
                windowTransSpeed, Game.curves.transIn));
        }
        yield return Wait.For(Coroutines.Fade(paper, 0, 1, 0.2f));
        yield return Wait.For(Unroll());
        banner.SetActive(useTitleBanner);
        title.Object.SetActive(true);
        yield return Wait.For(SlideInItemsCR());
        scrollBar.SetActive(rewards.Count > visibleRowCount);
        SetButtons(!useCollectButton, useCollectButton, useCloseButton);
    }

    /// <summary>As long as the list needs it, with all of it in the middle of the screen.</summary>
    void FitPaper()
    {
        int spare = Math.Max(0, visibleRowCount - rewards.Count) * (int)grid.CellHeight;
        finalBGHeight -= spare;
        main.LocalPosition -= new Vector3(0, spare / 2f, 0);
        var window = list.Object.Get<Layer>()!;
        (window.Height, window.ClipOffset) = (window.Height - spare, new(0, spare / 2f));
        buttons.LocalPosition += new Vector3(0, spare, 0);
    }

    Sprite[] OpeningFrames()
    {
        string first = LootChestManager.GetOpenAnimation(tierOfChestOpening);
        return Sprites.GetFrames(first[..first.LastIndexOf('_')]);
    }

    IEnumerator<Wait> OpenLid(Sprite[] frames)
    {
        foreach (var frame in frames)
        {
            ShowChest(frame);
            yield return Wait.Seconds(lidTime / frames.Length);
        }
    }

    /// <summary>It crouches and leaps, so every picture has its own size and place.</summary>
    void ShowChest(Sprite frame)
    {
        chest.SpriteName = frame.Name;
        chest.SetNaturalSize();
        chest.Transform.LocalPosition = new Vector3(frame.Size.X / 2 - frame.Pivot.X, frame.Pivot.Y - frame.Size.Y / 2, 0);
    }

    IEnumerator<Wait> Unroll()
    {
        for (float time = 0; time < unrollTime; time += Time.DeltaTime)
        {
            paper.Height = (int)MathF.Round(rolledUp + Game.curves.transIn.Evaluate(time / unrollTime) * (finalBGHeight - rolledUp));
            yield return Wait.Frame;
        }
        paper.Height = finalBGHeight;
    }

    /// <summary>One after the other, so that each is a surprise. The best ones are cheered.</summary>
    IEnumerator<Wait> SlideInItemsCR()
    {
        // It would put them in their places again.
        grid.Enabled = false;
        grid.Object.SetActive(true);
        grid.Reposition();
        list.ResetPosition();
        foreach (var row in lootComponents)
        {
            row.finalPosition = row.go.Transform.LocalPosition;
            row.hiddenPosition = row.finalPosition with { Y = -hiddenX };
            row.go.Transform.LocalPosition = row.hiddenPosition;
        }
        foreach (var row in lootComponents)
        {
            StartRoutine(ZelkUtils.Move(row.go.Transform, row.hiddenPosition, row.finalPosition, 0.5f, Game.curves.fastToSlow));
            yield return Wait.Seconds(0.2f);
            Game.SoundM.Play2DSound(row.IsLegendary ? E.SoundList.UINewBest : E.SoundList.GoldPickup);
            if (row.IsLegendary) Game.FireWorkShow();
        }
    }

    IEnumerator<Wait> Congratulate()
    {
        title.Text = $"Congrats! You got {rewards.Count} rewards!";
        Coroutines.Pop(title.Transform, popTime, popTime);
        foreach (var row in lootComponents)
        {
            Coroutines.Pop(row.mainIcon.Transform, popTime, 0.5f);
            if (Coroutines.Pop(row.name.Transform, popTime, 0.5f) is { } pop) yield return Wait.For(pop);
        }
    }

    protected override IEnumerator<Wait> TransOutCR()
    {
        // Who has taken a box was congratulated when the advert was over, and who declines it hasn't won anything.
        if (!useCollectButton) yield return Wait.For(Congratulate());
        // There may have been chests and buffs among it, which the open bag doesn't show yet.
        Game.UI.panelPlayer.Object.GetBelow<CmpRelics>()?.Init();
        yield return Wait.For(base.TransOutCR());
    }
}
