namespace Tormalyn;

/// <summary>Manages the hero's skills and skill points.</summary>
public class SkillManager
{
    public SkillData skillData => Game.Data.skills;

    static PlayerDef Hero => PlayerManager.CurPlayer;

    /// <summary>True if the hero has enough points for a skill that he can learn.</summary>
    public bool CanLearnSkill => skillData.sortedList.Exists(skill =>
        Hero.skillPoints >= skill.cost && !IsSkillMaxed(skill.id) && IsSkillUnlocked(skill));

    /// <summary>All skill points that the hero has ever received.</summary>
    static int TotalSkillPoints => Hero.skillPointsBonus + Game.PlayerM.skillPointsLevel * (Hero.level - 1);

    /// <summary>Gives the hero skill points that he keeps when he resets his skills.</summary>
    public void AddBonusPoints(int count)
    {
        Hero.skillPoints += count;
        Hero.skillPointsBonus += count;
    }

    public SkillDef? GetSkillById(int id)
    {
        if (Array.Find(skillData.skillData, skill => skill.id == id) is { } skill) return skill;
        Log.Error("[Error] That skill doesn't exist");
        return null;
    }

    public int GetSkillLevel(int id) => Hero.ownedSkills[id];

    /// <summary>Spends skill points on a skill. The caller must check that the skill is unlocked.</summary>
    public void AcquiredSkill(SkillDef skill)
    {
        int newLevel = GetSkillLevel(skill.id) + skill.increment;
        if (newLevel > skill.GetPropsMaxPoints()) return;
        if (Hero.skillPoints <= 0 || Hero.skillPoints < skill.cost) return;

        Hero.ownedSkills[skill.id] += skill.increment;
        Hero.skillPoints -= skill.cost;

        // The attributes must be updated before the hero is healed, because his health can't exceed the maximum.
        if (Game.playerActive) Game.PlayerM.UpdateFinalAttribValues();
        else Game.PlayerM.CacheStaticAttribs();
        bool increasesHealth = skill.GetPropsAttrib() == E.Attribs.MaxHP;
        if (increasesHealth && Game.playerActive) Game.PlayerM.ModifyStamina(skill.GetPropsValue());

        Analytics.ReportEvent("Acquired Skill - " + skill.name);
        SaveDataManager.SavePlayerData();
    }

    public bool IsSkillMaxed(int id) => GetSkillLevel(id) == skillData.skillData[id].GetPropsMaxPoints();

    public bool IsSkillUnlocked(SkillDef skill) => Hero.level >= skill.reqLevel && FindMissingSkill(skill) is null;

    /// <summary>Returns a short text with the level or skill that is required to unlock a skill.</summary>
    public string GetSkillReq(SkillDef skill)
    {
        if (Hero.level < skill.reqLevel) return $"lv. {skill.reqLevel}";
        return FindMissingSkill(skill) is { } missingSkill ? $"'{missingSkill.name}' skill" : "";
    }

    /// <summary>Returns the first required skill that doesn't have its maximum level yet.</summary>
    SkillDef? FindMissingSkill(SkillDef skill)
    {
        foreach (int id in skill.skillsReq)
        {
            var requiredSkill = skillData.skillData[id];
            if (GetSkillLevel(id) < requiredSkill.GetPropsMaxPoints()) return requiredSkill;
        }
        return null;
    }

    public float GetNextSkillDifference(SkillDef skill) =>
        IsSkillMaxed(skill.id) ? 0 : MathF.Abs(skill.GetPropsValue() * skill.increment);

    public float GetPlayerSkillValue(int id) => skillData.skillData[id].GetPropsValue() * GetSkillLevel(id);

    /// <summary>
    /// Returns the price for resetting all skills. It depends on the number of points that were spent.
    /// </summary>
    public int GetRespecCost() => GameDetails.respecCost * (TotalSkillPoints - Hero.skillPoints);

    /// <summary>
    /// Resets one skill, or all of them, and gives their points back. Intended: resetting all skills also empties all
    /// item and spell slots except the first, although these slots don't depend on skills.
    /// </summary>
    public void RespecSkills(int index, bool all)
    {
        if (!all)
        {
            Hero.skillPoints += Hero.ownedSkills[index];
            Hero.ownedSkills[index] = 0;
            return;
        }
        for (int id = 0; id < Hero.ownedSkills.Count; id++) Hero.ownedSkills[id] = 0;
        Hero.skillPoints = TotalSkillPoints;
        Hero.curSpells.AsSpan(1).Fill(-1);
        Hero.curUseItems.AsSpan(1).Fill(-1);
    }

    /// <summary>True if a skill has more points than its current maximum, which an update may have reduced.</summary>
    public bool CheckIfSkillsExceeed()
    {
        if (Hero is null) return false;
        return Array.Exists(skillData.skillData, skill => GetSkillLevel(skill.id) > skill.GetPropsMaxPoints());
    }
}
