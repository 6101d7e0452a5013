/*
 * Runs the panel's animation as a state machine that OnFrame advances. Stats leads to Rating,
 * which branches to Path or, after a completed loop, to Loop and NewLoop; both branches end in
 * Wait, where a tap loads the next level. Each phase derives its fades and sizes from delayTimer,
 * so phases must be changed through StartPhase, which sets the timer back to zero. Init calls
 * StartAnimation to reset this state and fills in activePath and doCompletionEffect, which the
 * phases read.
 */
namespace Tormalyn;

/// <summary>The phases of the animation. A tap speeds them up.</summary>
public sealed partial class PanelLevelEnd
{
    enum Phase { Stats, Rating, Path, Loop, NewLoop, Wait }

    public int curPhase;

    /// <summary>Duration of the last phase, in seconds, before a tap can close the panel.</summary>
    public float threshold = 1;

    /// <summary>
    /// delayTimer counts the seconds of the current phase, multiplied by speedUpVariable. That
    /// factor is 1 until the first tap and then stays at the impatient speed until the panel closes
    /// or is opened again.
    /// </summary>
    public float delayTimer, fadeIn, speedUpVariable = 1, impatientSpeedAmount = impatientSpeed;
    /// <summary>
    /// The phases test their sound times on every frame, and those tests stay true once passed.
    /// These flags keep a sound from restarting each frame.
    /// </summary>
    public readonly bool[] playedSounds = new bool[4];
    /// <summary>
    /// Set by ShowStats for ratings below 2.
    /// </summary>
    bool isGoodRating;

    void StartAnimation()
    {
        curPhase = 0;
        delayTimer = 0;
        speedUpVariable = 1;
        hasShownAd = false;
        fadeIn = 0.1f;
        labelTap.Object.SetActive(false);
        containerTime.Alpha = 0;
        containerKills.Alpha = 0;
        containerGold.Alpha = 0;
        containerEpic.Alpha = 0;
        Array.Clear(playedSounds);
    }

    void StartPhase(Phase phase)
    {
        curPhase = (int)phase;
        delayTimer = 0;
    }

    /// <summary>Plays a sound if it hasn't been played since the panel opened.</summary>
    /// <param name="index">The index of the sound in <see cref="playedSounds"/>.</param>
    void PlayOnce(int index, E.SoundList sound)
    {
        if (!playedSounds[index]) Game.SoundM.Play2DSound(sound);
        playedSounds[index] = true;
    }

    protected override void OnFrame()
    {
        // The animation waits while a popup covers the panel, since taps are meant for the popup.
        if (!isActive || !PopupManager.AcceptsInput(Object)) return;

        bool isTapped = Input.WasPointerPressed || Input.WasPressed(Key.Space);
        if (isTapped) speedUpVariable = impatientSpeedAmount;
        // At a speed of 80 and 60 frames per second, one frame adds about 1.33 seconds, so a phase
        // is over after a frame or two.
        delayTimer += Game.Clock.deltaTime * speedUpVariable;
        switch ((Phase)curPhase)
        {
            case Phase.Stats:
                AnimateStats();
                break;
            case Phase.Rating:
                AnimateRating();
                break;
            case Phase.Path:
                AnimatePathToNextArea();
                break;
            case Phase.Loop:
                AnimateFinishedLoop();
                break;
            case Phase.NewLoop:
                AnimateNewLoop();
                break;
            case Phase.Wait:
                WaitForTap(isTapped);
                break;
        }
    }

    /// <summary>
    /// The fades start one after another and take a second each: time from 0.25 to 1.25, kills from
    /// 0.5, gold and epic coins from 0.75. The check mark is fully visible at 1.75, just when the
    /// last fade ends, so a shorter stamp would leave the coins half transparent.
    /// </summary>
    void AnimateStats()
    {
        containerTime.Alpha = delayTimer - 0.25f;
        containerKills.Alpha = delayTimer - 0.5f;
        containerGold.Alpha = delayTimer - 0.75f;
        containerEpic.Alpha = delayTimer - 0.75f;
        if (delayTimer >= 1.25f) PlayOnce(0, E.SoundList.PlayerActionSuccess);

        bool isStamped = StampWidget(
            spriteAreaCheck[activePath], alpha: (delayTimer - 1.25f) * 2, scale: 4 - 2 * delayTimer);
        if (isStamped) StartPhase(Phase.Rating);
    }

    void AnimateRating()
    {
        // The rating is fully visible at 2 seconds. The result is ignored because the phase lasts
        // until 2.5, which leaves half a second to read it.
        StampWidget(labelRating, alpha: delayTimer - 1, scale: 3 - 1.25f * delayTimer);
        if (delayTimer >= 1.25f && isGoodRating) PlayOnce(3, E.SoundList.UINewBest);
        if (delayTimer >= 2.5f) StartPhase(doCompletionEffect ? Phase.Loop : Phase.Path);
    }

    void AnimatePathToNextArea()
    {
        // Area 5 is the last one. It has no path or area after it, so going on would index past
        // the end of both arrays.
        bool isLastArea = activePath >= areaCount - 1;
        if (isLastArea)
        {
            StartPhase(Phase.Wait);
            return;
        }
        if (delayTimer >= 0.6f) PlayOnce(1, E.SoundList.PlayerHealed);
        if (delayTimer >= 0.75f) PlayOnce(2, E.SoundList.PlayerSpawned);
        spritePath[activePath].Color = Color.Lerp(lockedColor, Color.White, Math.Clamp(delayTimer * 2, 0, 1));
        bool isStamped = StampWidget(
            spriteArea[activePath + 1], alpha: (delayTimer - 0.5f) * 2, scale: 2 - 2 * delayTimer);
        if (isStamped) StartPhase(Phase.Wait);
    }

    void AnimateFinishedLoop()
    {
        containerLoops.Alpha = (delayTimer - 0.5f) * 2;
        // The steps below run once, because StartPhase leaves this phase. That is why the sound
        // needs no PlayOnce.
        if (delayTimer < 1) return;

        for (int i = 0; i < areaCount; i++)
        {
            spriteArea[i].Alpha = 0;
            spriteAreaCheck[i].Alpha = 0;
        }
        foreach (var path in spritePath) path.Color = lockedColor;
        Game.SoundM.Play2DSound(E.SoundList.PlayerActionSuccess);
        StartPhase(Phase.NewLoop);
        spriteLichHead.Object.SetActive(true);
        SetLoop(forceOn: true);
    }

    void AnimateNewLoop()
    {
        if (delayTimer >= 1.25f) PlayOnce(2, E.SoundList.PlayerSpawned);
        bool isStamped = StampWidget(spriteArea[0], alpha: (delayTimer - 0.5f) * 2, scale: 2 - 2 * delayTimer);
        if (isStamped) StartPhase(Phase.Wait);
    }

    /// <summary>
    /// Fades a widget in while the widget shrinks to its normal size. Returns true when the widget is fully visible.
    /// </summary>
    static bool StampWidget(Widget widget, float alpha, float scale)
    {
        widget.Alpha = alpha;
        // Callers pass scales that keep falling with time, and the lower limit of 1 stops the
        // shrinking at normal size. A scale of 4 - 2 * 1.75 = 0.5 becomes 1.
        widget.Transform.LocalScale = new Vector3(MathF.Max(scale, 1));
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

        // Hide lets the hero move again, so the next level is loaded first.
        LevelM.LoadNextLevel();
        Hide();
        speedUpVariable = 1;
    }
}
