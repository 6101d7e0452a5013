/*
 * Checks the numbers and limits behind daily quests, achievements, login streaks and the hero's
 * current quest. Tests put a known state into the hero, report progress or a login time, and
 * compare what was counted and paid. Daily quests go through CrusadeManager, logins through
 * DailyLoginManager, and the current quest through Game.QuestM. A recurring rule is that progress
 * stops at its goal and a reward is paid once, however often the call is repeated.
 */
using Tormalyn;

namespace Tests.Progression;

public class QuestAndAchievementTests : LootTestBase
{
    /// <summary>
    /// A fixed starting point for the login tests, which pass the time as an argument and so don't
    /// depend on the clock.
    /// </summary>
    static readonly DateTime monday = new(2026, 3, 2, 9, 0, 0);

    [Fact]
    public void Daily_quests_have_higher_goals_and_rewards_for_heroes_with_a_higher_level()
    {
        foreach (var (type, level, tier, goal) in new[]
        {
            (CrusadeType.Kill, 25, 2, 40f), (CrusadeType.Run, 1, 0, 50), (CrusadeType.DealDamage, 120, 12, 4500),
        })
        {
            // The tier is the level divided by ten and rounded down: 25 gives 2, 1 gives 0 and 120
            // gives 12.
            Hero.level = level;
            var quest = CrusadeManager.CrusadeFromDef((int)type, Hero);
            Assert.Equal((type, tier, goal), (quest.type, quest.tier, quest.goal));
            var questReward = quest.reward!;
            // Rewards stop at row 10, so tier 12 draws from that row too. The draw picks one
            // reward of the row, which is why the check only asks that it is among them.
            Assert.Contains(CrusadeManager.rewardData[Math.Min(tier, 10)], reward =>
                (reward.type, reward.amount, reward.id) == (questReward.type, questReward.amount, questReward.id));
        }
    }

    [Fact]
    public void Daily_quests_have_different_types_and_each_gives_its_reward_once()
    {
        // The seed decides the choice, so many seeds are tried to find one that would repeat a
        // type.
        for (int seed = 1; seed < 200; seed++)
        {
            var quests = CrusadeManager.GenerateDailyCrusades(Hero, seed);
            Assert.Equal(3, quests.Select(quest => quest.type).Distinct().Count());
        }

        var runQuest = CrusadeManager.CrusadeFromDef(0, Hero);
        runQuest.goal = 200;
        runQuest.reward = new Reward { type = RewardType.Gold, amount = 100, id = -1 };
        Hero.crusades = [runQuest];
        // From 200, 49.5 leaves 150.5, which the text shows as 150. The kills have another type
        // and must not move this quest.
        CrusadeManager.UpdateProgress(CrusadeType.Run, 49.5f);
        CrusadeManager.UpdateProgress(CrusadeType.Kill, 1000);
        Assert.Equal(("Run [00FF00]150[-] more meters!", false),
            (runQuest.DescToString(), CrusadeManager.CompletedAQuest()));
        CrusadeManager.UpdateProgress(CrusadeType.Run, 1000);
        // Progress past the goal stays at 200, and the second report must not count the quest as
        // completed again.
        CrusadeManager.UpdateProgress(CrusadeType.Run, 1000);
        Assert.Equal((200, true, 1),
            (runQuest.currentValue, CrusadeManager.CompletedAQuest(), Hero.statsOverall[(int)E.StatsOverall.QuestsComplete]));
        runQuest.RewardPlayer();
        // The second call pays nothing, so the gold stays at 100. A quest whose reward has been
        // taken no longer counts as waiting.
        runQuest.RewardPlayer();
        Assert.Equal((100, false), (Hero.currentGold, CrusadeManager.CompletedAQuest()));
    }

    [Fact]
    public void Achievement_counts_only_progress_towards_its_own_goal_and_gives_its_reward_once()
    {
        const int lichId = (int)E.Boss.Lich;
        var allAchievements = Game.AchievementM.achievementData.achievementData;
        var defeatAchievements = allAchievements
            .Where(achievement => achievement.GetGoalType() == (int)AchievementGoal.DefeatEnemies).ToArray();
        var lichAchievement = defeatAchievements.First(achievement => achievement.GetGoalID() == lichId);
        Game.AchievementM.UpdateProgress(AchievementGoal.DefeatEnemies, 1, lichId);
        Assert.All(defeatAchievements, achievement =>
        {
            // A goal id of -1 accepts any enemy, so those achievements advance along with the ones
            // for the lich. Achievements for other enemies stay at 0.
            int expectedProgress = achievement.GetGoalID() is -1 or lichId ? 1 : 0;
            Assert.Equal(expectedProgress, Hero.achievementProgress[achievement.id]);
        });
        Assert.Equal(1, Hero.achievementRewarded[lichAchievement.id]);

        var runAchievement = allAchievements[AchievementId.OutForAStroll];
        // Five reports of 30 add up to 150. The item must arrive exactly once, and a finished
        // achievement reports progress 1.
        for (int i = 0; i < 5; i++) Game.AchievementM.UpdateProgress(AchievementGoal.RunDistance, 30);
        int rewardItemId = runAchievement.GetRewardID();
        Assert.Equal((1, 1), (Hero.ownedUseItems[rewardItemId], Game.AchievementM.CheckProgress(runAchievement)));
    }

    [Fact]
    public void Gold_for_daily_logins_increases_with_the_streak()
    {
        // Achievement rewards could also contain gold, so mark them as already given.
        for (int id = 0; id < Hero.achievementRewarded.Count; id++) Hero.achievementRewarded[id] = 1;

        (int Streak, int StreakGold)[] expected =
        [
            (0, 0), (4, 0), (5, 1000), (6, 500), (9, 500), (10, 1500), (14, 1000), (15, 2000), (19, 1500), (20, 2500),
            (24, 2000), (25, 2500), (26, 2500), (30, 2500), (300, 2500),
        ];
        foreach (var (streak, streakGold) in expected)
        {
            // A login 24 hours ago raises the streak by one, so it starts one below the expected
            // value; -1 becomes 0.
            Hero.LoginInfo = new() { LoginStreak = streak - 1, LastLoginTime = Invariant.Format(monday.AddHours(-24)) };

            // The first of the five daily prizes is 500 gold.
            int prizeGold = streak % 5 == 0 ? 500 : 0;
            Hero.currentGold = 0;
            DailyLoginManager.CheckLoginStreak(Hero, monday);
            // From day 5 on, each full five days add 500 gold, and a multiple of five adds another
            // 500, up to 2500 in all. A streak of 10 gives 1000 + 500, and with the daily prize of
            // 500 the hero ends up with 2000.
            Assert.Equal((streak, prizeGold + streakGold), (Hero.LoginInfo.LoginStreak, Hero.currentGold));
        }
    }

    /// <summary>
    /// Both limits belong to the window: 22 and 48 hours raise the streak from 3 to 4, while 48.01
    /// resets it to 0. At 21.99 it is still the same day. A clock set back by 500 hours keeps the
    /// streak.
    /// </summary>
    [Theory]
    [InlineData(21.99, 3, false), InlineData(22, 4, true), InlineData(48, 4, true), InlineData(48.01, 0, true)]
    [InlineData(-500, 3, false)]
    public void Login_counts_as_a_new_day_after_22_hours_and_ends_the_streak_after_48(
        double hours, int streak, bool isNewDay)
    {
        Hero.LoginInfo = new() { LoginStreak = 3, LastLoginTime = Invariant.Format(monday) };
        var now = monday.AddHours(hours);
        DailyLoginManager.CheckLoginStreak(Hero, now);
        // The saved time moves only for a new day or when the clock went backwards. At 21.99 hours
        // it stays, so waiting for the next day isn't prolonged by logging in often.
        Assert.Equal((streak, isNewDay || hours < 0),
            (Hero.LoginInfo.LoginStreak, Hero.LoginInfo.LastLoginTime == Invariant.Format(now)));

        // The next day counts even if the clock has jumped.
        DailyLoginManager.CheckLoginStreak(Hero, now);
        Assert.Equal(streak, Hero.LoginInfo.LoginStreak);
        // 23 hours fall into the window in each case. For 21.99 the saved time is still the old
        // one, and 44.99 hours are below 48.
        DailyLoginManager.CheckLoginStreak(Hero, now.AddHours(23));
        Assert.Equal(streak + 1, Hero.LoginInfo.LoginStreak);
    }

    [Fact]
    public void Invalid_saved_login_time_starts_a_new_login_streak()
    {
        Hero.LoginInfo = new() { LastLoginTime = "the day before yesterday" };
        // Text that can't be read as a time counts as no earlier login: the streak is 0 and the
        // current time replaces the text.
        DailyLoginManager.CheckLoginStreak(Hero, monday);
        Assert.Equal((0, Invariant.Format(monday)), (Hero.LoginInfo.LoginStreak, Hero.LoginInfo.LastLoginTime));
    }

    [Fact]
    public void New_quest_never_has_the_type_of_the_previous_one()
    {
        Hero.level = 30;
        Game.QuestM.CreateQuest(removeCurrent: false);
        for (int i = 0; i < 50; i++)
        {
            var previousQuest = Game.QuestM.GetQuest()!;
            Game.QuestM.CreateQuest(removeCurrent: false);
            // Without removal an existing quest is kept as the same object, so only the call after
            // it draws a new one.
            Assert.Same(previousQuest, Game.QuestM.GetQuest());
            Game.QuestM.CreateQuest(removeCurrent: true);
            var quest = Game.QuestM.GetQuest()!;
            Assert.NotEqual(previousQuest.questType, quest.questType);
            // The type is random, so these amounts for level 30 are checked only in the rounds
            // where they come up.
            if (quest.questType == 1) Assert.Equal(85, quest.questValue);
            if (quest.rewardType == 1) Assert.Equal(575, quest.rewardValue);
        }
        Game.QuestM.UpdateQuestProgress(1e6f, Game.QuestM.GetQuest()!.questType);
        // Progress is reported as a share of the goal and stops at 1, however far the value goes
        // past it.
        Assert.Equal(1, Game.QuestM.GetQuestProgress());
        Game.QuestM.Reward();
        // After the reward there is no current quest, which shows as progress 0 and an empty text.
        Assert.Equal((0, ""), (Game.QuestM.GetQuestProgress(), Game.QuestM.GetQuestDesc()));
    }
}
