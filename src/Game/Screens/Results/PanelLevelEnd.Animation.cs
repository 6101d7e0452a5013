namespace Tormalyn;

/// <summary>The phases of the picture. A tap lets them run off at once.</summary>
public sealed partial class PanelLevelEnd
{
    enum Phase { Figures, Rating, Path, Loop, NewLoop, Wait }

    public int curPhase;
    public float threshold = 1, delayTimer, fadeIn, speedUpVariable = 1, impatientSpeedAmount = hurry;
    public readonly bool[] playedSounds = new bool[4];
    bool isFast;

    void BeginAnimation()
    {
        (curPhase, delayTimer, speedUpVariable, hasShownAd, fadeIn) = (0, 0, 1, false, 0.1f);
        labelTap.Object.SetActive(false);
        containerTime.Alpha = containerKills.Alpha = containerGold.Alpha = containerEpic.Alpha = 0;
        Array.Clear(playedSounds);
    }

    void Go(Phase phase) => (curPhase, delayTimer) = ((int)phase, 0);

    void PlayOnce(int moment, E.SoundList sound)
    {
        if (!playedSounds[moment]) Game.SoundM.Play2DSound(sound);
        playedSounds[moment] = true;
    }

    protected override void OnFrame()
    {
        // Whoever speaks to the player speaks first, and taps are for him.
        if (!isActive || !PopupManager.AcceptsInput(Object)) return;
        bool isTapped = Input.WasPointerPressed || Input.WasPressed(Key.Space);
        if (isTapped) speedUpVariable = impatientSpeedAmount;
        delayTimer += Game.Clock.deltaTime * speedUpVariable;
        switch ((Phase)curPhase)
        {
            case Phase.Figures: ShowDone(); break;
            case Phase.Rating: ShowRating(); break;
            case Phase.Path: ShowNext(); break;
            case Phase.Loop: CloseLoop(); break;
            case Phase.NewLoop: BeginLoop(); break;
            case Phase.Wait: WaitForTap(isTapped); break;
        }
    }

    void ShowDone()
    {
        containerTime.Alpha = delayTimer - 0.25f;
        containerKills.Alpha = delayTimer - 0.5f;
        containerGold.Alpha = containerEpic.Alpha = delayTimer - 0.75f;
        if (delayTimer >= 1.25f) PlayOnce(0, E.SoundList.PlayerActionSuccess);
        if (Stamp(spriteAreaCheck[activePath], (delayTimer - 1.25f) * 2, 4 - 2 * delayTimer)) Go(Phase.Rating);
    }

    void ShowRating()
    {
        Stamp(labelRating, delayTimer - 1, 3 - 1.25f * delayTimer);
        if (delayTimer >= 1.25f && isFast) PlayOnce(3, E.SoundList.UINewBest);
        if (delayTimer >= 2.5f) Go(doCompletionEffect ? Phase.Loop : Phase.Path);
    }

    void ShowNext()
    {
        if (activePath >= areas - 1)
        {
            // The last area of all leads nowhere.
            Go(Phase.Wait);
            return;
        }
        if (delayTimer >= 0.6f) PlayOnce(1, E.SoundList.PlayerHealed);
        if (delayTimer >= 0.75f) PlayOnce(2, E.SoundList.PlayerSpawned);
        spritePath[activePath].Color = Color.Lerp(dark, Color.White, Math.Clamp(delayTimer * 2, 0, 1));
        if (Stamp(spriteArea[activePath + 1], (delayTimer - 0.5f) * 2, 2 - 2 * delayTimer)) Go(Phase.Wait);
    }

    void CloseLoop()
    {
        containerLoops.Alpha = (delayTimer - 0.5f) * 2;
        if (delayTimer < 1) return;
        for (int i = 0; i < areas; i++) spriteArea[i].Alpha = spriteAreaCheck[i].Alpha = 0;
        foreach (var path in spritePath) path.Color = dark;
        Game.SoundM.Play2DSound(E.SoundList.PlayerActionSuccess);
        Go(Phase.NewLoop);
        spriteLichHead.Object.SetActive(true);
        SetLoop(forceOn: true);
    }

    void BeginLoop()
    {
        if (delayTimer >= 1.25f) PlayOnce(2, E.SoundList.PlayerSpawned);
        if (Stamp(spriteArea[0], (delayTimer - 0.5f) * 2, 2 - 2 * delayTimer)) Go(Phase.Wait);
    }

    /// <summary>Comes out of the air, large at first. True when it is there.</summary>
    static bool Stamp(Widget mark, float alpha, float size)
    {
        mark.Alpha = alpha;
        mark.Transform.LocalScale = new Vector3(MathF.Max(size, 1));
        return alpha >= 1;
    }

    void WaitForTap(bool isTapped)
    {
        if (delayTimer < threshold) return;
        if (shouldShowAd && !hasShownAd)
        {
            hasShownAd = true;
            Game.ShowInterstitialAd();
        }
        labelTap.Object.SetActive(true);
        if (!isTapped) return;
        Levels.LoadNextLevel();
        Hide();
        speedUpVariable = 1;
    }
}
