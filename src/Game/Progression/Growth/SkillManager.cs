namespace Tormalyn;

/// <summary>Skill points, what they buy, and taking them back.</summary>
public class SkillManager
{
    public SkillData skillData => Game.Data.skills;

    static PlayerDef Hero => PlayerManager.CurPlayer;

    public SkillDef? GetSkillById(int id)
    {
        if (Array.Find(skillData.skillData, skill => skill.id == id) is { } found) return found;
        Log.Error("[Error] That skill doesn't exist");
        return null;
    }

    public int GetSkillLevel(int id) => Hero.ownedSkills[id];

    /// <summary>Whether it is unlocked is asked before.</summary>
    public void AcquiredSkill(SkillDef skill)
    {
        if (GetSkillLevel(skill.id) + skill.increment > skill.GetPropsMaxPoints() || Hero.skillPoints <= 0 || Hero.skillPoints < skill.cost)
            return;
        Hero.ownedSkills[skill.id] += skill.increment;
        Hero.skillPoints -= skill.cost;
        // First, or the old maximum would cut off what he is healed by.
        if (Game.playerActive) Game.PlayerM.UpdateFinalAttribValues();
        else Game.PlayerM.CacheStaticAttribs();
        if (skill.GetPropsAttrib() == E.Attribs.MaxHP && Game.playerActive) Game.PlayerM.ModifyStamina(skill.GetPropsValue());
        Analytics.ReportEvent("Acquired Skill - " + skill.name);
        SaveDataManager.SavePlayerData();
    }

    public bool IsSkillMaxed(int id) => GetSkillLevel(id) == skillData.skillData[id].GetPropsMaxPoints();

    public bool IsSkillUnlocked(SkillDef skill) => Hero.level >= skill.reqLevel && MissingSkill(skill) is null;

    /// <summary>He has points, and something to spend them on.</summary>
    public bool CanLearnSkill => skillData.sortedList.Exists(skill =>
        Hero.skillPoints >= skill.cost && !IsSkillMaxed(skill.id) && IsSkillUnlocked(skill));

    /// <summary>What keeps it locked, in a few words.</summary>
    public string GetSkillReq(SkillDef skill) =>
        Hero.level < skill.reqLevel ? $"lv. {skill.reqLevel}"
        : MissingSkill(skill) is { } missing ? $"'{missing.name}' skill"
        : "";

    SkillDef? MissingSkill(SkillDef skill)
    {
        foreach (int id in skill.skillsReq)
            if (GetSkillLevel(id) < skillData.skillData[id].GetPropsMaxPoints()) return skillData.skillData[id];
        return null;
    }

    public float GetNextSkillDifference(SkillDef skill) => IsSkillMaxed(skill.id) ? 0 : MathF.Abs(skill.GetPropsValue() * skill.increment);

    public float GetPlayerSkillValue(int id) => skillData.skillData[id].GetPropsValue() * GetSkillLevel(id);

    /// <summary>For each point that was spent.</summary>
    public int GetRespecCost() =>
        GameDetails.respecCost * (Hero.skillPointsBonus + Game.PlayerM.skillPointsLevel * (Hero.level - 1) - Hero.skillPoints);

    /// <summary>
    /// Takes back one skill, or all of them. With all, only the first place for items and for spells stays filled, as
    /// skills give the others.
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
        Hero.skillPoints = Hero.skillPointsBonus + Game.PlayerM.skillPointsLevel * (Hero.level - 1);
        Hero.curSpells.AsSpan(1).Fill(-1);
        Hero.curUseItems.AsSpan(1).Fill(-1);
    }

    /// <summary>True when a skill has more points than it can hold today.</summary>
    public bool CheckIfSkillsExceeed() =>
        Hero is not null && Array.Exists(skillData.skillData, skill => GetSkillLevel(skill.id) > skill.GetPropsMaxPoints());
}
