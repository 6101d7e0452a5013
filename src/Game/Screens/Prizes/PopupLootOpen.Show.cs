namespace Tormalyn;

/// <summary>
/// The opening animation: the chest appears, leaps up and bursts open, and a paper with the list of rewards unrolls.
/// </summary>
public sealed partial class PopupLootOpen
{
    const float lidTime = 0.8f, burstTime = 0.3f, closeUpScale = 1.7f, unrollTime = 0.5f, popTime = 0.2f;
    const int rolledUpHeight = 84;

    public float shakeAmount = 0.03f, scaleAmount = 1, shakeTime = 0.3f;

    /// <summary>The number of rows that the list shows without scrolling.</summary>
    public int visibleRowCount;

    Transform chestTransform, buttons;
    Picture chest;
    SceneObject appearEffect, burstEffect, glowEffect, banner, scrollBar;
    Vector3 chestFinalPos;
    int finalBGHeight;

    void FindAnimationComponents()
    {
        chestTransform = GetChild("Main/Chest").Transform;
        chest = Get<Picture>("Main/Chest/ChestOpen");
        appearEffect = GetChild("Main/Chest/ChestAppear");
        burstEffect = GetChild("Main/Chest/ChestOpenFX");
        glowEffect = GetChild("Main/ChestGlow");
        banner = GetChild("Main/BG/TitleBanner");
        buttons = GetChild("Main/BG/Buttons").Transform;
        scrollBar = GetChild("Main/ScrollBar");
        chestFinalPos = chestTransform.LocalPosition;
        finalBGHeight = paper.Height;
        grid.Object.SetActive(false);
        scrollBar.SetActive(false);
        paper.Height = rolledUpHeight;
        paper.Alpha = 0;
        SetButtons(showsOkay: false, showsCollect: false, showsClose: false);
    }

    protected override IEnumerator<Wait> TransInCR()
    {
        FitPaperToContent();
        var frames = GetOpeningFrames();
        ShowChestFrame(frames[0]);
        chestTransform.LocalPosition = -main.LocalPosition;
        chestTransform.LocalScale = new Vector3(closeUpScale);
        appearEffect.SetActive(!isASack);
        Game.SoundM.Play2DSound(E.SoundList.ItemAppeared);
        StartRoutine(RandomShake.ShakePosition(chestTransform, new Vector3(shakeAmount, shakeAmount, 0), shakeTime));
        yield return Wait.For(
            RandomShake.ShakeScale(chestTransform, new Vector3(scaleAmount, scaleAmount, 0), shakeTime));

        if (isASack)
        {
            chest.SpriteName = "";
        }
        else
        {
            StartRoutine(OpenLid(frames));
            yield return Wait.Seconds(burstTime);
        }
        burstEffect.SetActive(true);
        Game.SoundM.Play2DSound(E.SoundList.PlayerPickUpChest);
        yield return Wait.Seconds(0.7f);

        if (!isASack)
        {
            glowEffect.SetActive(true);
            StartRoutine(ZelkUtils.Scale(chestTransform, chestTransform.LocalScale, Vector3.One,
                windowTransSpeed, Game.curves.transIn));
            yield return Wait.For(ZelkUtils.Move(chestTransform, chestTransform.LocalPosition, chestFinalPos,
                windowTransSpeed, Game.curves.transIn));
        }
        yield return Wait.For(Coroutines.Fade(paper, 0, 1, 0.2f));
        yield return Wait.For(UnrollPaper());
        banner.SetActive(useTitleBanner);
        title.Object.SetActive(true);
        yield return Wait.For(SlideInItemsCR());
        scrollBar.SetActive(rewards.Count > visibleRowCount);
        SetButtons(!useCollectButton, useCollectButton, useCloseButton);
    }

    /// <summary>Makes the popup shorter if there are only a few rewards, and centers it again.</summary>
    void FitPaperToContent()
    {
        int unusedHeight = Math.Max(0, visibleRowCount - rewards.Count) * (int)grid.CellHeight;
        finalBGHeight -= unusedHeight;
        main.LocalPosition -= new Vector3(0, unusedHeight / 2f, 0);
        var listLayer = list.Object.Get<Layer>()!;
        listLayer.Height -= unusedHeight;
        listLayer.ClipOffset = new(0, unusedHeight / 2f);
        buttons.LocalPosition += new Vector3(0, unusedHeight, 0);
    }

    /// <summary>Returns the sprites of the opening animation. Sacks only have a single sprite.</summary>
    Sprite[] GetOpeningFrames()
    {
        string firstFrame = LootChestManager.GetOpenAnimation(tierOfChestOpening);
        if (isASack) return [Sprites.Get(firstFrame)];
        return Sprites.GetFrames(firstFrame[..firstFrame.LastIndexOf('_')]);
    }

    IEnumerator<Wait> OpenLid(Sprite[] frames)
    {
        foreach (var frame in frames)
        {
            ShowChestFrame(frame);
            yield return Wait.Seconds(lidTime / frames.Length);
        }
    }

    /// <summary>
    /// Shows a frame of the animation. The chest crouches and leaps, so each frame has its own size and position.
    /// </summary>
    void ShowChestFrame(Sprite frame)
    {
        chest.SpriteName = frame.Name;
        chest.SetNaturalSize();
        float x = frame.Size.X / 2 - frame.Pivot.X;
        float y = frame.Pivot.Y - frame.Size.Y / 2;
        chest.Transform.LocalPosition = new Vector3(x, y, 0);
    }

    IEnumerator<Wait> UnrollPaper()
    {
        for (float time = 0; time < unrollTime; time += Time.DeltaTime)
        {
            float progress = Game.curves.transIn.Evaluate(time / unrollTime);
            paper.Height = (int)MathF.Round(rolledUpHeight + progress * (finalBGHeight - rolledUpHeight));
            yield return Wait.Frame;
        }
        paper.Height = finalBGHeight;
    }

    /// <summary>
    /// Makes the rewards slide in one after the other, so that each one is a surprise. Legendary rewards come with
    /// fireworks.
    /// </summary>
    IEnumerator<Wait> SlideInItemsCR()
    {
        // An enabled grid would move the rows to their final positions.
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
            StartRoutine(ZelkUtils.Move(row.go.Transform, row.hiddenPosition, row.finalPosition,
                0.5f, Game.curves.fastToSlow));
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
            var namePop = Coroutines.Pop(row.name.Transform, popTime, 0.5f);
            if (namePop is not null) yield return Wait.For(namePop);
        }
    }

    protected override IEnumerator<Wait> TransOutCR()
    {
        // Only for chests and sacks. For bonus boxes, the congratulations appear after the ad, and players who decline
        // the ad haven't won anything.
        if (!useCollectButton) yield return Wait.For(Congratulate());

        // The rewards may include chests and buffs. Updates the inventory, which may be open behind this popup.
        Game.UI.panelPlayer.Object.GetBelow<CmpRelics>()?.Init();
        yield return Wait.For(base.TransOutCR());
    }
}
