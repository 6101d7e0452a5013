namespace Tormalyn;

/// <summary>One thing after the other, so that each gets its moment.</summary>
public sealed partial class GameOver
{
    const int grownLevel = 5;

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
    AccidentalTapGuard attention;

    void BeginReveal()
    {
        (delayTimer, questProgressTicker, attention) = (0, 0, new(maxSeconds: 2.5f));
        questFinished = Game.QuestM.GetQuest() is null;
        statsFinished = shownTipOrAd = shouldShowQuestPopup = showingQuestPopup = recievedRank = false;
        Array.Clear(playedSounds);
        containerTime.Alpha = containerKills.Alpha = containerGold.Alpha = containerEpic.Alpha = 0;
        SetAlpha(containerButtons, 0);
        SetAlpha(buttonBonusAd.Transform, 0);
        SetAlpha(containerTips, 0);
    }

    static void SetAlpha(Transform container, float alpha) => container.Object.Get<Widget>()!.Alpha = alpha;

    void PlayOnce(int moment, E.SoundList sound)
    {
        if (!playedSounds[moment]) Game.SoundM.Play2DSound(sound);
        playedSounds[moment] = true;
    }

    protected override void OnFrame()
    {
        delayTimer += Game.Clock.deltaTime;
        attention.Advance(Game.Clock.deltaTime);
        // The gold leads the way also where there is none to be seen.
        statsFinished = containerGold.Alpha >= 1;
        if (!statsFinished)
        {
            containerTime.Alpha = delayTimer - 0.25f;
            containerKills.Alpha = delayTimer - 0.5f;
            containerGold.Alpha = containerEpic.Alpha = delayTimer - 0.75f;
        }
        else if (isDungeon) containerQuest.Object.SetActive(true);
        ShowRank();
        if (delayTimer > 1 && statsFinished && !questFinished && !showingQuestPopup && GrowQuestBar()) return;
        if (!attention.HasEnded) return;
        if (delayTimer > 0.45f && shouldShowQuestPopup && !showingQuestPopup)
        {
            showingQuestPopup = true;
            Game.QuestM.ShowQuestPopup(QuestCallBack);
        }
        if (showingQuestPopup) return;
        if (delayTimer > 0.5f && statsFinished && questFinished && !shownTipOrAd) ShowTipOrOffer();
        if (delayTimer <= 1 || !shownTipOrAd) return;
        PlayOnce(2, E.SoundList.UIClick);
        containerButtons.Object.Get<Grid>()!.Reposition();
        SetAlpha(containerButtons, 1);
        SetAlpha(buttonBonusAd.Transform, 1);
    }

    void ShowRank()
    {
        if (Game.curDailyDungeonRank == 0 || Game.curDailyDungeonTotal == 0)
        {
            labelDDRank.Text = "???";
            return;
        }
        if (recievedRank) return;
        recievedRank = true;
        labelDDRank.Text = $"{Game.curDailyDungeonRank} / {Game.curDailyDungeonTotal}";
        var size = labelDDRank.Transform.LocalScale;
        StartRoutine(ZelkUtils.Scale(labelDDRank.Transform, new Vector3(0.5f), new Vector3(size.X, size.X, 0),
            0.4f, Game.curves.buttonBulge));
    }

    /// <summary>True when it has just come to its end.</summary>
    bool GrowQuestBar()
    {
        containerQuest.Object.SetActive(true);
        float progress = Game.QuestM.GetQuestProgress(), start = Hero.startingQuestProgress;
        if (progress > spriteQuestFill.FillAmount)
        {
            questProgressTicker += Math.Clamp((progress - start) * 0.5f, 1, 25) * Game.Clock.deltaTime;
            spriteQuestFill.FillAmount = start + questProgressTicker;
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

    public void QuestCallBack()
    {
        delayTimer = 0;
        shouldShowQuestPopup = showingQuestPopup = false;
    }

    void ShowTipOrOffer()
    {
        PlayOnce(1, E.SoundList.UIClick);
        shownTipOrAd = true;
        if (Rng.Range(0, 100) <= 80 && ZelkADS.IsRewardedAdReady("default")) SetWatchAd(true);
        else SetAlpha(containerTips, 1);
    }

    /// <summary>Beginners hear of the first things only.</summary>
    public void ChooseTip() =>
        labelTip.Text = tips[Game.CurPlayer.level < grownLevel ? Rng.Range(0, 4) : Rng.Range(3, tips.Length)];
}
