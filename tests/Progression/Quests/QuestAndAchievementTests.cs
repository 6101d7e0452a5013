using Tormalyn;

namespace Tests.Progression;

public class QuestAndAchievementTests : LootTestBase
{
    static readonly DateTime day = new(2026, 3, 2, 9, 0, 0);

    [Fact]
    public void Quests_grow_with_the_hero()
    {
        foreach (var (type, level, tier, goal) in new[]
        {
            (CrusadeType.Kill, 25, 2, 40f), (CrusadeType.Run, 1, 0, 50), (CrusadeType.DealDamage, 120, 12, 4500),
        })
        {
            Hero.level = level;
            var quest = CrusadeManager.CrusadeFromDef((int)type, Hero);
            Assert.Equal((type, tier, goal), (quest.type, quest.tier, quest.goal));
            Assert.Contains(CrusadeManager.rewardData[Math.Min(tier, 10)],
                reward => (reward.type, reward.amount, reward.id) == (quest.reward!.type, quest.reward.amount, quest.reward.id));
        }
    }

    [Fact]
    public void Three_quests_of_different_kinds_and_each_paid_once()
    {
        for (int seed = 1; seed < 200; seed++)
            Assert.Equal(3,
                CrusadeManager.GenerateDailyCrusades(Hero, seed).Select(quest => quest.type).Distinct().Count());

        var run = CrusadeManager.CrusadeFromDef(0, Hero);
        (run.goal, run.reward) = (200, new Reward { type = RewardType.Gold, amount = 100, id = -1 });
        Hero.crusades = [run];
        CrusadeManager.UpdateProgress(CrusadeType.Run, 49.5f);
        CrusadeManager.UpdateProgress(CrusadeType.Kill, 1000);
        Assert.Equal(("Run [00FF00]150[-] more meters!", false),
            (run.DescToString(), CrusadeManager.CompletedAQuest()));
        CrusadeManager.UpdateProgress(CrusadeType.Run, 1000);
        CrusadeManager.UpdateProgress(CrusadeType.Run, 1000);
        Assert.Equal((200, true, 1),
            (run.currentValue, CrusadeManager.CompletedAQuest(), Hero.statsOverall[(int)E.StatsOverall.QuestsComplete]));
        run.RewardPlayer();
        run.RewardPlayer();
        Assert.Equal((100, false), (Hero.currentGold, CrusadeManager.CompletedAQuest()));
    }

    [Fact]
    public void An_achievement_counts_what_it_is_about_and_pays_once()
    {
        var rows = Game.AchievementM.achievementData.achievementData.Where(row => row.GetGoalType() == (int)AchievementGoal.DefeatEnemies).ToArray();
        var boss = rows.First(row => row.GetGoalID() == 25);
        Game.AchievementM.UpdateProgress(AchievementGoal.DefeatEnemies, 1, (int)E.Boss.Lich);
        Assert.All(rows, row => Assert.Equal(row.GetGoalID() is -1 or 25 ? 1 : 0, Hero.achievementProgress[row.id]));
        Assert.Equal(1, Hero.achievementRewarded[boss.id]);

        var stroll = Game.AchievementM.achievementData.achievementData[AchievementId.OutForAStroll];
        for (int i = 0; i < 5; i++) Game.AchievementM.UpdateProgress(AchievementGoal.RunDistance, 30);
        Assert.Equal((1, 1), (Hero.ownedUseItems[stroll.GetRewardID()], Game.AchievementM.CheckProgress(stroll)));
    }

    [Fact]
    public void Gold_for_coming_back_every_day()
    {
        foreach (var row in Game.AchievementM.achievementData.achievementData) Hero.achievementRewarded[row.id] = 1;
        foreach (var (streak, gold) in new[]
        {
            (0, 0), (4, 0), (5, 1000), (6, 500), (9, 500), (10, 1500), (14, 1000), (15, 2000), (19, 1500), (20, 2500), (24, 2000), (25, 2500), (26, 2500), (30, 2500), (300, 2500),
        })
        {
            Hero.LoginInfo = new() { LoginStreak = streak - 1, LastLoginTime = Invariant.Format(day.AddHours(-24)) };
            // The first prize of every five is gold as well.
            int prize = streak % 5 == 0 ? 500 : 0;
            Hero.currentGold = 0;
            DailyLoginManager.CheckLoginStreak(Hero, day);
            Assert.Equal((streak, prize + gold), (Hero.LoginInfo.LoginStreak, Hero.currentGold));
        }
    }

    [Theory]
    [InlineData(21.99, 3, false), InlineData(22, 4, true), InlineData(48, 4, true), InlineData(48.01, 0, true), InlineData(-500, 3, false)]
    public void A_day_counts_when_it_is_a_new_one(double hours, int streak, bool counts)
    {
        Hero.LoginInfo = new() { LoginStreak = 3, LastLoginTime = Invariant.Format(day) };
        var now = day.AddHours(hours);
        DailyLoginManager.CheckLoginStreak(Hero, now);
        Assert.Equal((streak, counts || hours < 0),
            (Hero.LoginInfo.LoginStreak, Hero.LoginInfo.LastLoginTime == Invariant.Format(now)));

        // However the clock has jumped, the next day is a day.
        DailyLoginManager.CheckLoginStreak(Hero, now);
        Assert.Equal(streak, Hero.LoginInfo.LoginStreak);
        DailyLoginManager.CheckLoginStreak(Hero, now.AddHours(23));
        Assert.Equal(streak + 1, Hero.LoginInfo.LoginStreak);
    }

    [Fact]
    public void Nobody_is_told_a_day_that_nobody_knows()
    {
        Hero.LoginInfo = new() { LastLoginTime = "the day before yesterday" };
        DailyLoginManager.CheckLoginStreak(Hero, day);
        Assert.Equal((0, Invariant.Format(day)), (Hero.LoginInfo.LoginStreak, Hero.LoginInfo.LastLoginTime));
    }

    [Fact]
    public void A_new_random_quest_is_of_another_kind()
    {
        Hero.level = 30;
        Game.QuestM.CreateQuest(removeCurrent: false);
        for (int i = 0; i < 50; i++)
        {
            var old = Game.QuestM.GetQuest()!;
            Game.QuestM.CreateQuest(removeCurrent: false);
            Assert.Same(old, Game.QuestM.GetQuest());
            Game.QuestM.CreateQuest(removeCurrent: true);
            var quest = Game.QuestM.GetQuest()!;
            Assert.NotEqual(old.questType, quest.questType);
            if (quest.questType == 1) Assert.Equal(85, quest.questValue);
            if (quest.rewardType == 1) Assert.Equal(575, quest.rewardValue);
        }
        Game.QuestM.UpdateQuestProgress(1e6f, Game.QuestM.GetQuest()!.questType);
        Assert.Equal(1, Game.QuestM.GetQuestProgress());
        Game.QuestM.Reward();
        Assert.Equal((0, ""), (Game.QuestM.GetQuestProgress(), Game.QuestM.GetQuestDesc()));
    }
}
