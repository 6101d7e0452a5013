namespace Tormalyn;

/// <summary>The animation that reveals the contents of the panel one after the other.</summary>
public sealed partial class GameOver
{
    /// <summary>Heroes below this level get tips for beginners.</summary>
    const int advancedTipsLevel = 5;

    public static readonly string[] tips =
    [
        "Items can heal you, replenish magic and more!",
        "Leveling up increases your HP and Mana!",
        "You earn 3 skill points on each level up!",
        "Complete achievements to unlock new gear!",
        "Some projectiles can be destroyed by spells",
        "You can upgrade a spell's potency 5 times!",
        "Be sure to try different accessory combos!",
        "Luck affects a variety of things",
        "Some weapons do magical damage instead",
    ];

    public float delayTimer, questProgressTicker;
    public bool questFinished, statsFinished, shownTipOrAd, shouldShowQuestPopup, showingQuestPopup, recievedRank;
    public readonly bool[] playedSounds = new bool[3];
    AccidentalTapGuard tapGuard;

    protected override void OnFrame()
    {
        delayTimer += Game.Clock.deltaTime;
        tapGuard.Advance(Game.Clock.deltaTime);

        // The gold box fades in last, so its opacity shows whether the stats are complete. The opacity also changes
        // while the box is hidden because the run paid no gold.
        statsFinished = containerGold.Alpha >= 1;
        if (!statsFinished) FadeInStats();
        else if (isDungeon) containerQuest.Object.SetActive(true);

        ShowDungeonRank();

        bool shouldFillQuestBar = delayTimer > 1 && statsFinished && !questFinished && !showingQuestPopup;
        if (shouldFillQuestBar && FillQuestBar()) return;
        if (!tapGuard.HasEnded) return;

        if (delayTimer > 0.45f && shouldShowQuestPopup && !showingQuestPopup)
        {
            showingQuestPopup = true;
            Game.QuestM.ShowQuestPopup(QuestCallBack);
        }
        if (showingQuestPopup) return;

        if (delayTimer > 0.5f && statsFinished && questFinished && !shownTipOrAd) ShowTipOrOffer();
        if (delayTimer > 1 && shownTipOrAd) ShowButtons();
    }

    void StartReveal()
    {
        delayTimer = 0;
        questProgressTicker = 0;
        tapGuard = new(maxSeconds: 2.5f);
        questFinished = Game.QuestM.GetQuest() is null;
        statsFinished = false;
        shownTipOrAd = false;
        shouldShowQuestPopup = false;
        showingQuestPopup = false;
        recievedRank = false;
        Array.Clear(playedSounds);
        containerTime.Alpha = 0;
        containerKills.Alpha = 0;
        containerGold.Alpha = 0;
        containerEpic.Alpha = 0;
        SetAlpha(containerButtons, 0);
        SetAlpha(buttonBonusAd.Transform, 0);
        SetAlpha(containerTips, 0);
    }

    static void SetAlpha(Transform container, float alpha) => container.Object.Get<Widget>()!.Alpha = alpha;

    /// <summary>Plays a sound if it hasn't been played since the panel opened.</summary>
    /// <param name="index">The index of the sound in <see cref="playedSounds"/>.</param>
    void PlayOnce(int index, E.SoundList sound)
    {
        if (!playedSounds[index]) Game.SoundM.Play2DSound(sound);
        playedSounds[index] = true;
    }

    void FadeInStats()
    {
        containerTime.Alpha = delayTimer - 0.25f;
        containerKills.Alpha = delayTimer - 0.5f;
        containerGold.Alpha = delayTimer - 0.75f;
        containerEpic.Alpha = delayTimer - 0.75f;
    }

    void ShowDungeonRank()
    {
        if (Game.curDailyDungeonRank == 0 || Game.curDailyDungeonTotal == 0)
        {
            labelDDRank.Text = "???";
            return;
        }
        if (recievedRank) return;

        recievedRank = true;
        labelDDRank.Text = $"{Game.curDailyDungeonRank} / {Game.curDailyDungeonTotal}";
        var scale = labelDDRank.Transform.LocalScale;
        StartRoutine(ZelkUtils.Scale(labelDDRank.Transform, new Vector3(0.5f), new Vector3(scale.X, scale.X, 0),
            0.4f, Game.curves.buttonBulge));
    }

    /// <summary>
    /// Fills the quest's progress bar up to the new progress. Returns true in the frame in which this animation ends.
    /// </summary>
    bool FillQuestBar()
    {
        containerQuest.Object.SetActive(true);
        float progress = Game.QuestM.GetQuestProgress();
        float startProgress = Hero.startingQuestProgress;
        if (progress > spriteQuestFill.FillAmount)
        {
            questProgressTicker += Math.Clamp((progress - startProgress) * 0.5f, 1, 25) * Game.Clock.deltaTime;
            spriteQuestFill.FillAmount = startProgress + questProgressTicker;
            return false;
        }

        if (progress >= 1)
        {
            PlayOnce(0, E.SoundList.PlayerPickUpChest);
            spriteQuestCompleteIcon.SpriteName = "quest_reward_active";
            shouldShowQuestPopup = true;
        }
        questFinished = true;
        delayTimer = 0;
        return true;
    }

    /// <summary>Continues the animation after the player has closed the quest popup.</summary>
    public void QuestCallBack()
    {
        delayTimer = 0;
        shouldShowQuestPopup = false;
        showingQuestPopup = false;
    }

    void ShowTipOrOffer()
    {
        PlayOnce(1, E.SoundList.UIClick);
        shownTipOrAd = true;
        bool offersAd = Rng.Range(0, 100) <= 80 && ZelkADS.IsRewardedAdReady("default");
        if (offersAd) SetWatchAd(true);
        else SetAlpha(containerTips, 1);
    }

    void ShowButtons()
    {
        PlayOnce(2, E.SoundList.UIClick);
        containerButtons.Object.Get<Grid>()!.Reposition();
        SetAlpha(containerButtons, 1);
        SetAlpha(buttonBonusAd.Transform, 1);
    }

    /// <summary>Shows a random tip. Beginners get one of the first four.</summary>
    public void ChooseTip()
    {
        bool isBeginner = Game.CurPlayer.level < advancedTipsLevel;
        labelTip.Text = tips[isBeginner ? Rng.Range(0, 4) : Rng.Range(3, tips.Length)];
    }
}
