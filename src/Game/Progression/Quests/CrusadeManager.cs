namespace Tormalyn;

/// The three quests of the day.
public static class CrusadeManager
{
    public const int defaultHoursActive = 20, maxNumberOfCrusades = 3;

    /// By `CrusadeType`.
    public static List<CrusadeDef> data = [];

    /// What a quest may give, for each ten levels of the hero.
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

    static CrusadeDef Row(string name, string desc, float goal, float growth) => new() { name = name, desc = desc, goal = goal, goalGrowth = growth };

    static void InitRewardData()
    {
        const int potion = 0, drink = 1, manaPot = 2, juice = 3, vial = 17, manaVial = 18, draught = 27, tonic = 28;
        rewardData =
        [
            Tier(100,  100,  (vial, 5),     (potion, 5),  (manaVial, 5)),
            Tier(250,  150,  (vial, 10),    (potion, 10), (manaVial, 5),  (manaPot, 5)),
            Tier(400,  250,  (vial, 15),    (potion, 10), (manaVial, 15), (manaPot, 10)),
            Tier(600,  500,  (drink, 5),    (potion, 10), (manaPot, 10),  (juice, 5)),
            Tier(800,  750,  (potion, 15),  (drink, 10),  (manaPot, 15),  (juice, 10)),
            Tier(800,  750,  (potion, 20),  (drink, 15),  (manaPot, 20),  (juice, 15)),
            Tier(1000, 900,  (drink, 15),   (juice, 15)),
            Tier(1250, 1000, (drink, 20),   (juice, 20)),
            Tier(1500, 1200, (draught, 5),  (tonic, 5)),
            Tier(1750, 1450, (draught, 10), (tonic, 10)),
            Tier(2000, 1800, (draught, 15), (tonic, 15)),
        ];
    }

    static Reward[] Tier(int gold, int xp, params (int Id, int Amount)[] items) =>
    [
        new() { type = RewardType.Gold, amount = gold, growth = 10, id = -1 },
        new() { type = RewardType.Xp, amount = xp, growth = 10, id = -1 },
        .. items.Select(item => new Reward { type = RewardType.Item, amount = item.Amount, growth = 1, id = item.Id }),
    ];

    /// Three of different kinds, the same ones for the same seed.
    public static CrusadeDef[] GenerateDailyCrusades(PlayerDef player, int randomSeed) =>
        [.. ZelkUtils.RandomIndices(data.Count, maxNumberOfCrusades, randomSeed).Select(index => CrusadeFromDef(index, player))];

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
            if (player.crusades[i].type == type) quest = player.crusades[i];
        if (quest is not { status: CrusadeStatus.inProgress }) return;

        quest.currentValue = Math.Min(quest.currentValue + amount, quest.goal);
        if (quest.currentValue < quest.goal) return;
        quest.status = CrusadeStatus.completed;
        player.statsOverall[(int)E.StatsOverall.QuestsComplete]++;
        Game.UI.ShowQuestCompletion(quest);
    }

    /// A time that can't be read keeps nobody waiting.
    public static TimeSpan GetTimeUntilNext(PlayerDef player)
    {
        var settings = Game.ServerSettings;
        int hours = settings.IsDownloadSuccess ? settings.Misc.crusadeHourRequirement : defaultHoursActive;
        return Plain.TryDate(player.lastCrusadeTimeStamp, out var last) ? last.AddHours(hours) - settings.Now : TimeSpan.Zero;
    }

    /// There is a reward to fetch.
    public static bool CompletedAQuest() => PlayerManager.CurPlayer.crusades.Exists(quest => quest.status == CrusadeStatus.completed);
}
