using Tormalyn;

namespace Tests.Balance;

/// <summary>
/// Somebody who plays decently: learns to fight before he learns to run, buys the best that the shop has for his gold,
/// and blocks every other blow.
/// </summary>
sealed class TypicalHero(GearData gear, SkillData skills)
{
    /// <summary>Most points go into these, in this order; the rest is spent on whatever is fun.</summary>
    static readonly int[] lessons =
        [SkillId.Combat, SkillId.Defender, SkillId.CombatII, SkillId.HP, SkillId.Charge, SkillId.Sprints, SkillId.HPII, SkillId.CombatIII];
    const float usefulPoints = 2;

    public int Level = 1;
    public float Xp, Gold;
    public GearDef Weapon = gear.gearData[GearId.TrainingSword];
    public GearDef? Armor;

    public float Damage => Of(Weapon, E.Attribs.Damage) + Learned(E.Attribs.Damage);
    public float Hp => 20 + 5 * (Level - 1) + Of(Armor, E.Attribs.MaxHP) + Learned(E.Attribs.MaxHP);
    public float Defense => Math.Min(0.1f + Of(Armor, E.Attribs.Defense) + Learned(E.Attribs.Defense), 0.9f);
    public float MetersPerSecond => (3 + Of(Armor, E.Attribs.MoveSpeedMax) + Learned(E.Attribs.MoveSpeedMax)) / 2;

    /// <summary>Of one charged wave, with its share of the fireballs that come between.</summary>
    public float MagicDamage => 25 + Learned(E.Attribs.ChargeDamage) + 0.35f * (50 + 4 * Level);

    /// <summary>Two swings are as far apart as they last, and the finger needs a moment.</summary>
    public float SecondsPerSwing => SecondsFor(Weapon);

    static float SecondsFor(GearDef weapon) => 2 * Math.Max(Of(weapon, E.Attribs.AtkRate), 0.08f) + 0.1f;

    /// <summary>
    /// His own health, and what he drinks on the way: better drinks come with the years, about as fast as health does.
    /// </summary>
    public bool CanSurvive(StageEstimate stage) => stage.TotalHealthBarsLost <= (Level < 12 ? 3 : 4);

    public void Earn(float xp, float gold)
    {
        Gold += gold;
        for (Xp += xp; Level < GameDetails.maxLevel && Xp >= GameDetails.xpLevels[Level - 1]; Level++)
            Xp -= GameDetails.xpLevels[Level - 1];
    }

    /// <summary>Weapon and armor in turns, whenever something is clearly better than what he has.</summary>
    public void BuyBetterGear()
    {
        for (bool bought = true; bought;)
        {
            bought = false;
            var blade = Best(E.GearTypes.Weapon, Strength);
            if (blade != null && Strength(blade) > 1.08f * Strength(Weapon)) (Weapon, bought) = (Pay(blade), true);
            var coat = Best(E.GearTypes.Armor, Toughness);
            if (coat != null && Toughness(coat) > 1.05f * Toughness(Armor)) (Armor, bought) = (Pay(coat), true);
        }

        float Strength(GearDef? row) => (Of(row, E.Attribs.Damage) + Learned(E.Attribs.Damage)) / SecondsFor(row!);
        float Toughness(GearDef? row) =>
            (Hp - Of(Armor, E.Attribs.MaxHP)
                + Of(row, E.Attribs.MaxHP)) / (1 - Math.Min(Defense - Of(Armor, E.Attribs.Defense) + Of(row, E.Attribs.Defense), 0.9f));
        GearDef Pay(GearDef row)
        {
            Gold -= row.cost;
            return row;
        }
    }

    GearDef? Best(E.GearTypes type, Func<GearDef?, float> worth) => gear.gearData
        .Where(row => row.gearType == type && row.enabled && !row.hiddenUntilOwned && row.costType == 0
            && row.specialUnlockID < 0 && row.reqLegendLevel < 0)
        .Where(row => row.reqLevel <= Level && row.cost <= Gold && row.attribsD.Count > 0)
        .MaxBy(worth);

    static float Of(GearDef? row, E.Attribs attrib) => row != null && row.attribsD.TryGetValue(attrib, out var entry) ? entry.Value : 0;

    float Learned(E.Attribs attrib)
    {
        float sum = 0;
        foreach (var (id, points) in LearnedSkills)
            if (skills.skillData[id].GetPropsAttrib() == attrib) sum += points * skills.skillData[id].GetPropsValue();
        return sum;
    }

    /// <summary>Which skills he has put how many points into.</summary>
    public IEnumerable<(int Skill, int Points)> LearnedSkills
    {
        get
        {
            float points = (Level - 1) * usefulPoints;
            foreach (int id in lessons)
            {
                var skill = skills.skillData[id];
                if (skill.reqLevel > Level) continue;
                int spent = (int)Math.Min(points, skill.GetPropsMaxPoints());
                points -= spent;
                yield return (id, spent);
            }
        }
    }
}
