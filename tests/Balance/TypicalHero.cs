using Tormalyn;

namespace Tests.Balance;

/// <summary>
/// A hero whose player is neither very good nor very bad. He spends his skill points on combat first, buys the best
/// gear that he can pay for, and blocks every other attack.
/// </summary>
sealed class TypicalHero(GearData gear, SkillData skills)
{
    /// <summary>The skills that the hero learns, in this order.</summary>
    static readonly int[] skillOrder =
        [SkillId.Combat, SkillId.Defender, SkillId.CombatII, SkillId.HP, SkillId.Charge, SkillId.Sprints, SkillId.HPII, SkillId.CombatIII];

    /// <summary>
    /// The skill points per level that the hero spends on the skills in <see cref="skillOrder"/>. He spends the others
    /// on skills that don't help him in a fight.
    /// </summary>
    const float combatPointsPerLevel = 2;

    public int Level = 1;
    public float Xp, Gold;
    public GearDef Weapon = gear.gearData[GearId.TrainingSword];
    public GearDef? Armor;

    public float Damage => GetGearValue(Weapon, E.Attribs.Damage) + GetSkillValue(E.Attribs.Damage);

    public float Hp =>
        20 + 5 * (Level - 1) + GetGearValue(Armor, E.Attribs.MaxHP) + GetSkillValue(E.Attribs.MaxHP);

    public float Defense =>
        Math.Min(0.1f + GetGearValue(Armor, E.Attribs.Defense) + GetSkillValue(E.Attribs.Defense), 0.9f);

    public float MetersPerSecond =>
        (3 + GetGearValue(Armor, E.Attribs.MoveSpeedMax) + GetSkillValue(E.Attribs.MoveSpeedMax)) / 2;

    /// <summary>The damage of a charged attack, plus a part of the damage of the spells that the hero casts.</summary>
    public float MagicDamage => 25 + GetSkillValue(E.Attribs.ChargeDamage) + 0.35f * (50 + 4 * Level);

    public float SecondsPerSwing => GetSecondsPerSwing(Weapon);

    /// <summary>The skills that the hero has learned, with the points that he has spent on each.</summary>
    public IEnumerable<(int SkillId, int Points)> LearnedSkills
    {
        get
        {
            float pointsLeft = (Level - 1) * combatPointsPerLevel;
            foreach (int id in skillOrder)
            {
                var skill = skills.skillData[id];
                if (skill.reqLevel > Level) continue;

                int spentPoints = (int)Math.Min(pointsLeft, skill.GetPropsMaxPoints());
                pointsLeft -= spentPoints;
                yield return (id, spentPoints);
            }
        }
    }

    /// <summary>
    /// Returns true if the hero's health is enough for a level, including the potions that he drinks. These restore
    /// more health at higher levels.
    /// </summary>
    public bool CanSurvive(StageEstimate stage)
    {
        int healthBars = Level < 12 ? 3 : 4;
        return stage.TotalHealthBarsLost <= healthBars;
    }

    public void Earn(float xp, float gold)
    {
        Gold += gold;
        Xp += xp;
        while (Level < GameDetails.maxLevel && Xp >= GameDetails.xpLevels[Level - 1])
        {
            Xp -= GameDetails.xpLevels[Level - 1];
            Level++;
        }
    }

    /// <summary>
    /// Buys weapons and armor until the shop has nothing that is clearly better than the hero's gear.
    /// </summary>
    public void BuyBetterGear()
    {
        bool hasBought = true;
        while (hasBought)
        {
            hasBought = false;

            var weapon = FindBestAffordable(E.GearTypes.Weapon, GetDamagePerSecond);
            if (weapon is not null && GetDamagePerSecond(weapon) > 1.08f * GetDamagePerSecond(Weapon))
            {
                Weapon = weapon;
                Gold -= weapon.cost;
                hasBought = true;
            }

            var armor = FindBestAffordable(E.GearTypes.Armor, GetToughness);
            if (armor is not null && GetToughness(armor) > 1.05f * GetToughness(Armor))
            {
                Armor = armor;
                Gold -= armor.cost;
                hasBought = true;
            }
        }
    }

    float GetDamagePerSecond(GearDef? weapon) =>
        (GetGearValue(weapon, E.Attribs.Damage) + GetSkillValue(E.Attribs.Damage)) / GetSecondsPerSwing(weapon!);

    /// <summary>Returns the damage that the hero would survive with an armor.</summary>
    float GetToughness(GearDef? armor)
    {
        float health = Hp - GetGearValue(Armor, E.Attribs.MaxHP) + GetGearValue(armor, E.Attribs.MaxHP);
        float defense = Defense - GetGearValue(Armor, E.Attribs.Defense) + GetGearValue(armor, E.Attribs.Defense);
        return health / (1 - Math.Min(defense, 0.9f));
    }

    GearDef? FindBestAffordable(E.GearTypes type, Func<GearDef?, float> getValue) => gear.gearData
        .Where(item => item.gearType == type && item.enabled && !item.hiddenUntilOwned && item.costType == 0)
        .Where(item => item.specialUnlockID < 0 && item.reqLegendLevel < 0)
        .Where(item => item.reqLevel <= Level && item.cost <= Gold && item.attribsD.Count > 0)
        .MaxBy(getValue);

    /// <summary>
    /// Returns the time between two swings. The pause after a swing is as long as the swing, and the player needs a
    /// moment to react.
    /// </summary>
    static float GetSecondsPerSwing(GearDef weapon) =>
        2 * Math.Max(GetGearValue(weapon, E.Attribs.AtkRate), 0.08f) + 0.1f;

    static float GetGearValue(GearDef? item, E.Attribs attrib) =>
        item is not null && item.attribsD.TryGetValue(attrib, out var entry) ? entry.Value : 0;

    float GetSkillValue(E.Attribs attrib)
    {
        float sum = 0;
        foreach (var (id, points) in LearnedSkills)
        {
            var skill = skills.skillData[id];
            if (skill.GetPropsAttrib() == attrib) sum += points * skill.GetPropsValue();
        }

        return sum;
    }
}
