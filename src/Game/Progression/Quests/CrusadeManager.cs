namespace Tormalyn;

/// <summary>Creates the daily quests and tracks their progress.</summary>
public static class CrusadeManager
{
    public const int defaultHoursActive = 20, maxNumberOfCrusades = 3;

    /// <summary>The definition of each <see cref="CrusadeType"/>.</summary>
    public static List<CrusadeDef> data = [];

    /// <summary>The possible rewards for each quest tier. The tier depends on the hero's level.</summary>
    public static Reward[][] rewardData = [];

    public static void Init()
    {
        data =
        [
            // Name, description, goal for the lowest quest tier, increase of the goal per tier
            CreateDef("Tormalyn",         "Run [value] more meters!",            50,   150),
            CreateDef("Slayer Quest",     "Kill [value] more monsters!",         10,   15),
            CreateDef("Wizard Quest",     "Cast [value] more spells!",           5,    5),
            CreateDef("Ranger Quest",     "Use [value] more items!",             3,    3),
            CreateDef("Dungeon Master",   "Finish [value] more dungeon floors!", 5,    5),
            CreateDef("Critical Mission", "Critical Hit [value] more times!",    50,   20),
            CreateDef("Mass Riches",      "Aquire [value] more gold!",           450,  150),
            CreateDef("Pet Whisperer",    "Use Pet Action [value] more times!",  10,   5),
            CreateDef("Bounty Hunter",    "Kill [value] more bosses!",           5,    5),
            CreateDef("Damage Dealer",    "Deal [value] more damage!",           1500, 250),
            CreateDef("Traveller",        "Complete [value] more stages!",       5,    5),
            CreateDef("Blocker",          "Block [value] more times!",           10,   10),
        ];
        for (int i = 0; i < data.Count; i++)
        {
            data[i].id = i;
            data[i].type = (CrusadeType)i;
        }
        InitRewardData();
    }

    static CrusadeDef CreateDef(string name, string desc, float goal, float goalGrowth) =>
        new() { name = name, desc = desc, goal = goal, goalGrowth = goalGrowth };

    static void InitRewardData()
    {
        rewardData =
        [
            // Gold, experience, possible items and their amounts
            CreateTier(100,  100,  (ItemId.HPVial, 5),          (ItemId.HPPotion, 5),       (ItemId.ManaVial, 5)),
            CreateTier(250,  150,  (ItemId.HPVial, 10),         (ItemId.HPPotion, 10),      (ItemId.ManaVial, 5),  (ItemId.ManaPot, 5)),
            CreateTier(400,  250,  (ItemId.HPVial, 15),         (ItemId.HPPotion, 10),      (ItemId.ManaVial, 15), (ItemId.ManaPot, 10)),
            CreateTier(600,  500,  (ItemId.WarriorsDrink, 5),   (ItemId.HPPotion, 10),      (ItemId.ManaPot, 10),  (ItemId.MagesJuice, 5)),
            CreateTier(800,  750,  (ItemId.HPPotion, 15),       (ItemId.WarriorsDrink, 10), (ItemId.ManaPot, 15),  (ItemId.MagesJuice, 10)),
            CreateTier(800,  750,  (ItemId.HPPotion, 20),       (ItemId.WarriorsDrink, 15), (ItemId.ManaPot, 20),  (ItemId.MagesJuice, 15)),
            CreateTier(1000, 900,  (ItemId.WarriorsDrink, 15),  (ItemId.MagesJuice, 15)),
            CreateTier(1250, 1000, (ItemId.WarriorsDrink, 20),  (ItemId.MagesJuice, 20)),
            CreateTier(1500, 1200, (ItemId.KnightsDraught, 5),  (ItemId.WarlocksTonic, 5)),
            CreateTier(1750, 1450, (ItemId.KnightsDraught, 10), (ItemId.WarlocksTonic, 10)),
            CreateTier(2000, 1800, (ItemId.KnightsDraught, 15), (ItemId.WarlocksTonic, 15)),
        ];
    }

    static Reward[] CreateTier(int gold, int xp, params (int Id, int Amount)[] items) =>
    [
        new() { type = RewardType.Gold, amount = gold, growth = 10, id = -1 },
        new() { type = RewardType.Xp, amount = xp, growth = 10, id = -1 },
        .. items.Select(item => new Reward { type = RewardType.Item, amount = item.Amount, growth = 1, id = item.Id }),
    ];

    /// <summary>
    /// Creates three random quests of different types. The same seed always gives the same quests. Types for which the
    /// hero still has to collect a reward are only used if there are not enough others.
    /// </summary>
    public static CrusadeDef[] GenerateDailyCrusades(PlayerDef player, int randomSeed)
    {
        var indexes = ZelkUtils.RandomIndices(data.Count, data.Count, randomSeed)
            .OrderBy(HasUncollectedReward)
            .Take(maxNumberOfCrusades);
        return [.. indexes.Select(index => CrusadeFromDef(index, player))];

        bool HasUncollectedReward(int index) =>
            player.crusades.Exists(quest => quest.id == index && quest.status == CrusadeStatus.completed);
    }

    /// <summary>Creates a quest with a goal and a random reward that suit the hero's level.</summary>
    public static CrusadeDef CrusadeFromDef(int index, PlayerDef player)
    {
        var definition = data[index];
        int tier = player.level / GameDetails.questLevelFactor;
        var possibleRewards = rewardData[Math.Clamp(tier, 0, rewardData.Length - 1)];
        return new()
        {
            id = definition.id,
            name = definition.name,
            desc = definition.desc,
            type = definition.type,
            tier = tier,
            goal = definition.goal + definition.goalGrowth * tier,
            reward = ZelkUtils.DeepCopy(ZelkUtils.RandomElement(possibleRewards)),
        };
    }

    /// <summary>Adds progress to the first unfinished quest of a type.</summary>
    public static void UpdateProgress(CrusadeType type, float amount)
    {
        var player = PlayerManager.CurPlayer;
        if (FindUnfinishedQuest(player, type) is not { } quest) return;

        quest.currentValue = Math.Min(quest.currentValue + amount, quest.goal);
        if (quest.currentValue < quest.goal) return;
        quest.status = CrusadeStatus.completed;
        player.statsOverall[(int)E.StatsOverall.QuestsComplete]++;
        Game.UI.ShowQuestCompletion(quest);
    }

    static CrusadeDef? FindUnfinishedQuest(PlayerDef player, CrusadeType type)
    {
        // This method is called for every hit, so it must not allocate memory, as List.Find with a lambda would.
        foreach (var quest in player.crusades)
        {
            if (quest is { status: CrusadeStatus.inProgress } && quest.type == type) return quest;
        }
        return null;
    }

    /// <summary>Returns zero if the time of the last quests can't be parsed.</summary>
    public static TimeSpan GetTimeUntilNextQuests(PlayerDef player)
    {
        var settings = Game.ServerSettings;
        int hours = settings.IsDownloadSuccess ? settings.Misc.crusadeHourRequirement : defaultHoursActive;
        if (!Invariant.TryParseDate(player.lastCrusadeTimeStamp, out var lastQuests)) return TimeSpan.Zero;
        return lastQuests.AddHours(hours) - settings.Now;
    }

    /// <summary>True if the hero has completed a quest but not collected its reward.</summary>
    public static bool CompletedAQuest() =>
        PlayerManager.CurPlayer.crusades.Exists(quest => quest.status == CrusadeStatus.completed);
}
