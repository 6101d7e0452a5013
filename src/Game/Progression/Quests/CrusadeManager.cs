namespace Tormalyn;

/// <summary>The three quests of the day.</summary>
public static class CrusadeManager
{
    public const int defaultHoursActive = 20, maxNumberOfCrusades = 3;

    /// <summary>By <see cref="CrusadeType"/>.</summary>
    public static List<CrusadeDef> data = [];

    /// <summary>What a quest may give, for each ten levels of the hero.</summary>
    public static Reward[][] rewardData = [];

    public static void Init()
    {
        data =
        [
            Row("Tormalyn",         "Run [value] more meters!",            50,   150),
            Row("Slayer Quest",     "Kill [value] more monsters!",         10,   15),
            Row("Wizard Quest",     "Cast [value] more spells!",           5,    5),
            Row("Ranger Quest",     "Use [value] more items!",             3,    3),
            Row("Dungeon Master",   "Finish [value] more dungeon floors!", 5,    5),
            Row("Critical Mission", "Critical Hit [value] more times!",    50,   20),
            Row("Mass Riches",      "Aquire [value] more gold!",           450,  150),
            Row("Pet Whisperer",    "Use Pet Action [value] more times!",  10,   5),
            Row("Bounty Hunter",    "Kill [value] more bosses!",           5,    5),
            Row("Damage Dealer",    "Deal [value] more damage!",           1500, 250),
            Row("Traveller",        "Complete [value] more stages!",       5,    5),
            Row("Blocker",          "Block [value] more times!",           10,   10),
        ];
        for (int i = 0; i < data.Count; i++) (data[i].id, data[i].type) = (i, (CrusadeType)i);
        InitRewardData();
    }

    static CrusadeDef Row(string name, string desc, float goal, float growth) =>
        new() { name = name, desc = desc, goal = goal, goalGrowth = growth };

    static void InitRewardData()
    {
        rewardData =
        [
            Tier(100,  100,  (ItemId.HPVial, 5),          (ItemId.HPPotion, 5),       (ItemId.ManaVial, 5)),
            Tier(250,  150,  (ItemId.HPVial, 10),         (ItemId.HPPotion, 10),      (ItemId.ManaVial, 5),  (ItemId.ManaPot, 5)),
            Tier(400,  250,  (ItemId.HPVial, 15),         (ItemId.HPPotion, 10),      (ItemId.ManaVial, 15), (ItemId.ManaPot, 10)),
            Tier(600,  500,  (ItemId.WarriorsDrink, 5),   (ItemId.HPPotion, 10),      (ItemId.ManaPot, 10),  (ItemId.MagesJuice, 5)),
            Tier(800,  750,  (ItemId.HPPotion, 15),       (ItemId.WarriorsDrink, 10), (ItemId.ManaPot, 15),  (ItemId.MagesJuice, 10)),
            Tier(800,  750,  (ItemId.HPPotion, 20),       (ItemId.WarriorsDrink, 15), (ItemId.ManaPot, 20),  (ItemId.MagesJuice, 15)),
            Tier(1000, 900,  (ItemId.WarriorsDrink, 15),  (ItemId.MagesJuice, 15)),
            Tier(1250, 1000, (ItemId.WarriorsDrink, 20),  (ItemId.MagesJuice, 20)),
            Tier(1500, 1200, (ItemId.KnightsDraught, 5),  (ItemId.WarlocksTonic, 5)),
            Tier(1750, 1450, (ItemId.KnightsDraught, 10), (ItemId.WarlocksTonic, 10)),
            Tier(2000, 1800, (ItemId.KnightsDraught, 15), (ItemId.WarlocksTonic, 15)),
        ];
    }

    static Reward[] Tier(int gold, int xp, params (int Id, int Amount)[] items) =>
    [
        new() { type = RewardType.Gold, amount = gold, growth = 10, id = -1 },
        new() { type = RewardType.Xp, amount = xp, growth = 10, id = -1 },
        .. items.Select(item => new Reward { type = RewardType.Item, amount = item.Amount, growth = 1, id = item.Id }),
    ];

    /// <summary>
    /// Three of different kinds, the same ones for the same seed. A kind of which one waits to be fetched is taken
    /// last.
    /// </summary>
    public static CrusadeDef[] GenerateDailyCrusades(PlayerDef player, int randomSeed) =>
        [.. ZelkUtils.RandomIndices(data.Count, data.Count, randomSeed)
            .OrderBy(index => player.crusades.Exists(quest => quest.id == index && quest.status == CrusadeStatus.completed))
            .Take(maxNumberOfCrusades).Select(index => CrusadeFromDef(index, player))];

    public static CrusadeDef CrusadeFromDef(int index, PlayerDef player)
    {
        var row = data[index];
        int tier = player.level / GameDetails.questLevelFactor;
        return new()
        {
            id = row.id, name = row.name, desc = row.desc, type = row.type, tier = tier, goal = row.goal + row.goalGrowth * tier,
            reward = ZelkUtils.DeepCopy(ZelkUtils.RandomElement(rewardData[Math.Clamp(tier, 0, rewardData.Length - 1)])),
        };
    }

    public static void UpdateProgress(CrusadeType type, float amount)
    {
        var player = PlayerManager.CurPlayer;
        CrusadeDef? quest = null;
        for (int i = 0; quest is null && i < player.crusades.Count; i++)
            if (player.crusades[i] is { status: CrusadeStatus.inProgress } open && open.type == type) quest = open;
        if (quest is null) return;

        quest.currentValue = Math.Min(quest.currentValue + amount, quest.goal);
        if (quest.currentValue < quest.goal) return;
        quest.status = CrusadeStatus.completed;
        player.statsOverall[(int)E.StatsOverall.QuestsComplete]++;
        Game.UI.ShowQuestCompletion(quest);
    }

    /// <summary>A time that can't be read keeps nobody waiting.</summary>
    public static TimeSpan GetTimeUntilNextQuests(PlayerDef player)
    {
        var settings = Game.ServerSettings;
        int hours = settings.IsDownloadSuccess ? settings.Misc.crusadeHourRequirement : defaultHoursActive;
        return Invariant.TryParseDate(player.lastCrusadeTimeStamp, out var last) ? last.AddHours(hours) - settings.Now : TimeSpan.Zero;
    }

    /// <summary>There is a reward to fetch.</summary>
    public static bool CompletedAQuest() => PlayerManager.CurPlayer.crusades.Exists(quest => quest.status == CrusadeStatus.completed);
}
