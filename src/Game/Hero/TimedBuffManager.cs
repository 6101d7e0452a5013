namespace Tormalyn;

using static E.Attribs;

/// <summary>
/// Timed buffs: bonuses to the hero's attributes that last for an hour of real time, even while the game is closed.
/// </summary>
public static class TimedBuffManager
{
    const int cost = 125, minsActive = 60, offerMinutes = 24 * 60;

    /// <summary>
    /// The prefix in the names of the items that activate buffs. It is followed by the number of the buff.
    /// </summary>
    const string itemTypePrefix = "TimedBuff";

    /// <summary>The properties of each buff, by <see cref="TimedBuffTypes"/>.</summary>
    public static List<TimedBuff> buffDefs = [];
    public static List<TimedBuffTypes> activeTypes = [];

    /// <summary>The hero's buffs, by <see cref="TimedBuffTypes"/>. Inactive ones are null.</summary>
    static List<TimedBuff?> Buffs => PlayerManager.CurPlayer.curBuffs;

    public static void Init()
    {
        activeTypes = [];
        buffDefs =
        [
            CreateBuff("Warrior's Might", "Increase melee damage by [00FF00]25%[-]", "Damage [00ff00]+25%[-]", Damage, 25),
            CreateBuff("Wizard's Grasp", "Increase intelligence by [00FF00]25[-]", "Intelligence [00ff00]+25[-]", Int, 25),
            CreateBuff("Hardened", "Increase defense by [00FF00]5%[-]", "Defense [00ff00]+5%[-]", Defense, 0.05f),
            // Negative, because a shorter cooldown is better.
            CreateBuff("Mage Expertise", "Reduce the cooldown of spells by [00FF00]5%[-]", "Spell Cooldown [00ff00]+5%[-]", SpellCooldown, -0.05f),
            CreateBuff("Hard Hitter", "Increase critical damage by [00FF00]25%[-]", "Critical Damage [00ff00]+25%[-]", CritDamage, 0.25f),
            CreateBuff("Eagle's Eye", "Increase critical hit chance by [00FF00]10%[-]", "Critical Chance [00ff00]+10%[-]", CritChance, 10),
            CreateBuff("Shadow Step", "Increase dodge chance by [00FF00]10%[-]", "Dodge Chance [00ff00]+10%[-]", Dodge, 10),
            CreateBuff("Fortune Finder", "Increase your gold gain by [00FF00]10%[-]", "Gold Gain [00ff00]+10%[-]", BossBonusLoot, 0.1f),
        ];
        for (int i = 0; i < buffDefs.Count; i++)
        {
            buffDefs[i].type = (TimedBuffTypes)i;
            buffDefs[i].icon = $"icon_buff_{i}";
        }
    }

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

    /// <summary>Returns zero if the buff's end time can't be read.</summary>
    public static TimeSpan GetTimeLeftOnBoost(TimedBuff buffInstance) =>
        Invariant.TryParseDate(buffInstance.endTime, out var end) ? end - Game.GetTimeNow() : TimeSpan.Zero;

    public static bool BuffDone(TimedBuff? boostInstance) =>
        boostInstance is null || GetTimeLeftOnBoost(boostInstance) <= TimeSpan.Zero;

    public static string GetTimeLeftString(TimedBuff? boostInstance, bool nothingAtZero)
    {
        if (boostInstance is null) return "";
        return Game.TimeLeftString(GetTimeLeftOnBoost(boostInstance), nothingAtZero: nothingAtZero);
    }

    /// <summary>Returns the time left as a fraction of the buff's full duration.</summary>
    public static float GetPercentDone(TimedBuff? buffInstance)
    {
        if (buffInstance is null) return 0;

        int secondsLeft = (int)GetTimeLeftOnBoost(buffInstance).TotalSeconds;
        float fullSeconds = GetDefOfType(buffInstance.type).minsActive * 60f;
        return Math.Clamp(secondsLeft / fullSeconds, 0, 1);
    }

    /// <summary>Extends a buff by a number of minutes.</summary>
    public static void ModMins(TimedBuff boostInstance, int value)
    {
        if (!Invariant.TryParseDate(boostInstance.endTime, out var endTime)) endTime = Game.GetTimeNow();
        boostInstance.endTime = Invariant.Format(endTime + TimeSpan.FromMinutes(value));
    }

    public static TimedBuff GetNewBuffOfType(TimedBuffTypes type) =>
        new() { type = type, endTime = Invariant.Format(Game.GetTimeNow().AddMinutes(GetDefOfType(type).minsActive)) };

    /// <summary>Activates a buff, or extends it if it is already active.</summary>
    public static void AddTimedBuffOfType(TimedBuffTypes type)
    {
        if (GetActiveBuff((int)type) is { } activeBuff) ModMins(activeBuff, GetDefOfType(type).minsActive);
        else Buffs[(int)type] = GetNewBuffOfType(type);
    }

    /// <summary>
    /// Returns the types of the hero's active buffs. The list is reused, so the next call changes it.
    /// </summary>
    public static List<TimedBuffTypes> GetActiveTypes()
    {
        activeTypes.Clear();
        for (int i = 0; i < Buffs.Count; i++)
        {
            if (GetActiveBuff(i) is { } buff) activeTypes.Add(buff.type);
        }

        return activeTypes;
    }

    /// <summary>Returns what the active buffs add to an attribute.</summary>
    public static float AddToAttrib(E.Attribs attrib)
    {
        float sum = 0;
        for (int i = 0; i < Buffs.Count; i++)
        {
            if (GetActiveBuff(i) is not { } buff) continue;

            var def = GetDefOfType(buff.type);
            if (def.attrib == attrib) sum += def.amount;
        }

        return sum;
    }

    public static bool IsTimedBuffType(UseableItem item) => item.itemType.ToString().Contains(itemTypePrefix);

    public static TimedBuffTypes TimedBuffTypeFromItem(UseableItem item)
    {
        string number = item.itemType.ToString().Replace(itemTypePrefix, "");
        return int.TryParse(number, out int type) ? (TimedBuffTypes)type : 0;
    }

    public static TimedBuff DefFromUseableItem(UseableItem item) => GetDefOfType(TimedBuffTypeFromItem(item));

    /// <summary>
    /// Activates all buffs for a day, or extends them by a day. Called when the player accepts the buff offer.
    /// </summary>
    public static void RewardIAP()
    {
        foreach (var def in buffDefs)
        {
            AddTimedBuffOfType(def.type);
            ModMins(Buffs[(int)def.type]!, offerMinutes - def.minsActive);
        }
    }

    static TimedBuff CreateBuff(string name, string desc, string useDesc, E.Attribs attrib, float amount) => new()
    {
        name = name,
        desc = desc + " for [00FF00]1h[-].",
        useDesc = useDesc,
        attrib = attrib,
        amount = amount,
        cost = cost,
        minsActive = minsActive,
    };

    /// <summary>
    /// Returns the hero's buff at an index of <see cref="Buffs"/>, or null if it isn't active. Removes the buff if it
    /// has ended.
    /// </summary>
    static TimedBuff? GetActiveBuff(int index)
    {
        if (Buffs[index] is not null && BuffDone(Buffs[index])) Buffs[index] = null;
        return Buffs[index];
    }
}
