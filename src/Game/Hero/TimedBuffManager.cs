namespace Tormalyn;

using static E.Attribs;

/// Boosts that run by the clock on the wall, whether anybody plays or not.
public static class TimedBuffManager
{
    const int cost = 125, minsActive = 60, minutesOfOffer = 24 * 60;
    const string itemName = "TimedBuff";

    /// By `TimedBuffTypes`.
    public static List<TimedBuff> buffDefs = [];
    public static List<TimedBuffTypes> activeTypes = [];

    static List<TimedBuff?> Buffs => PlayerManager.CurPlayer.curBuffs;

    public static void Init()
    {
        activeTypes = [];
        buffDefs =
        [
            Def("Warrior's Might", "Increase melee damage by [00FF00]25%[-]", "Damage [00ff00]+25%[-]", Damage, 25),
            Def("Wizard's Grasp", "Increase intelligence by [00FF00]25[-]", "Intelligence [00ff00]+25[-]", Int, 25),
            Def("Hardened", "Increase defense by [00FF00]5%[-]", "Defense [00ff00]+5%[-]", Defense, 0.05f),
            // A shorter cooldown is a gain.
            Def("Mage Expertise", "Reduce the cooldown of spells by [00FF00]5%[-]", "Spell Cooldown [00ff00]+5%[-]", SpellCooldown, -0.05f),
            Def("Hard Hitter", "Increase critical damage by [00FF00]25%[-]", "Critical Damage [00ff00]+25%[-]", CritDamage, 0.25f),
            Def("Eagle's Eye", "Increase critical hit chance by [00FF00]10%[-]", "Critical Chance [00ff00]+10%[-]", CritChance, 10),
            Def("Shadow Step", "Increase dodge chance by [00FF00]10%[-]", "Dodge Chance [00ff00]+10%[-]", Dodge, 10),
            Def("Fortune Finder", "Increase your gold gain by [00FF00]10%[-]", "Gold Gain [00ff00]+10%[-]", BossBonusLoot, 0.1f),
        ];
        for (int i = 0; i < buffDefs.Count; i++) (buffDefs[i].type, buffDefs[i].icon) = ((TimedBuffTypes)i, $"icon_buff_{i}");
    }

    static TimedBuff Def(string name, string desc, string useDesc, E.Attribs attrib, float amount) => new()
    {
        name = name, desc = desc + " for [00FF00]1h[-].", useDesc = useDesc, attrib = attrib,
        amount = amount, cost = cost, minsActive = minsActive,
    };

    public static TimedBuff GetDefOfType(TimedBuffTypes type) => buffDefs[(int)type];

    public static string GetDefString(TimedBuffTypes type, TimedBuff.DefValues defVal)
    {
        var def = GetDefOfType(type);
        return defVal switch
        {
            TimedBuff.DefValues.name => def.name,
            TimedBuff.DefValues.desc => def.desc,
            TimedBuff.DefValues.descPlusMins => $"{def.desc} For [00ff00]{def.minsActive}[-] Minutes.",
            TimedBuff.DefValues.icon => def.icon,
            TimedBuff.DefValues.innerIconFrame => "icon_buff_frame",
            TimedBuff.DefValues.miniIcon => "icon_smallBoost",
            TimedBuff.DefValues.useDesc => def.useDesc,
            _ => "",
        };
    }

    public static string GetDefString(TimedBuff? buffInstance, TimedBuff.DefValues defVal) =>
        buffInstance is null ? "" : GetDefString(buffInstance.type, defVal);

    public static int GetDefInt(TimedBuffTypes type, TimedBuff.DefValues defVal) => defVal switch
    {
        TimedBuff.DefValues.minsActive => GetDefOfType(type).minsActive,
        TimedBuff.DefValues.cost => GetDefOfType(type).cost,
        _ => 0,
    };

    public static int GetDefInt(TimedBuff? buffInstance, TimedBuff.DefValues defVal) =>
        buffInstance is null ? 0 : GetDefInt(buffInstance.type, defVal);

    /// An end that can't be read has passed.
    public static TimeSpan GetTimeLeftOnBoost(TimedBuff buffInstance) =>
        Plain.TryDate(buffInstance.endTime, out var end) ? end - Game.GetTimeNow() : TimeSpan.Zero;

    public static bool BuffDone(TimedBuff? boostInstance) => boostInstance is null || GetTimeLeftOnBoost(boostInstance) <= TimeSpan.Zero;

    public static string GetTimeLeftString(TimedBuff? boostInstance, bool nothingAtZero) =>
        boostInstance is null ? "" : Game.TimeLeftString(GetTimeLeftOnBoost(boostInstance), nothingAtZero: nothingAtZero);

    public static float GetPercentDone(TimedBuff? buffInstance) =>
        buffInstance is null ? 0 : Math.Clamp(
            (int)GetTimeLeftOnBoost(buffInstance).TotalSeconds / (GetDefOfType(buffInstance.type).minsActive * 60f), 0, 1);

    public static void ModMins(TimedBuff boostInstance, int value) =>
        boostInstance.endTime = Plain.Text(Game.GetTimeNow() + GetTimeLeftOnBoost(boostInstance) + TimeSpan.FromMinutes(value));

    public static TimedBuff GetNewBuffOfType(TimedBuffTypes type) =>
        new() { type = type, endTime = Plain.Text(Game.GetTimeNow().AddMinutes(GetDefOfType(type).minsActive)) };

    /// One that still runs goes on for longer.
    public static void AddTimedBuffOfType(TimedBuffTypes type)
    {
        if (Live((int)type) is { } running) ModMins(running, GetDefOfType(type).minsActive);
        else Buffs[(int)type] = GetNewBuffOfType(type);
    }

    /// The hero's boost in that place. One that has run out is cleared away.
    static TimedBuff? Live(int place)
    {
        if (Buffs[place] is not null && BuffDone(Buffs[place])) Buffs[place] = null;
        return Buffs[place];
    }

    /// The same list each time.
    public static List<TimedBuffTypes> GetActiveTypes()
    {
        activeTypes.Clear();
        for (int i = 0; i < Buffs.Count; i++)
            if (Live(i) is { } buff) activeTypes.Add(buff.type);
        return activeTypes;
    }

    public static float AddToAttrib(E.Attribs attrib)
    {
        float sum = 0;
        for (int i = 0; i < Buffs.Count; i++)
            if (Live(i) is { } buff && GetDefOfType(buff.type) is var def && def.attrib == attrib) sum += def.amount;
        return sum;
    }

    public static bool IsTimedBuffType(UseableItem item) => item.itemType.ToString().Contains(itemName);

    public static TimedBuffTypes TimedBuffTypeFromItem(UseableItem item) =>
        int.TryParse(item.itemType.ToString().Replace(itemName, ""), out int number) ? (TimedBuffTypes)number : 0;

    public static TimedBuff DefFromUseableItem(UseableItem item) => GetDefOfType(TimedBuffTypeFromItem(item));

    /// All of them for a day.
    public static void RewardIAP()
    {
        foreach (var def in buffDefs)
        {
            AddTimedBuffOfType(def.type);
            ModMins(Buffs[(int)def.type]!, minutesOfOffer - def.minsActive);
        }
    }
}
