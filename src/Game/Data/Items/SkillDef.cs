namespace Tormalyn;

/// <summary>A skill in the skill tree.</summary>
public class SkillDef : BaseItemDef
{
    public string nextDesc = "";

    /// <summary>Ids of the skills that the hero must learn first.</summary>
    public int[] skillsReq = [];
    public (int type, int maxPoints, float value, E.Attribs attrib) props;

    /// <summary>Number of levels that the hero gets for paying the price once.</summary>
    public int increment = 1;

    public SkillDef() => cost = 1;

    public void SetProps(int skillType, int maxPoints, int reqLvl, float value, E.Attribs attrib)
    {
        reqLevel = reqLvl;
        props = (skillType, maxPoints, value, attrib);
    }

    public int GetPropsType() => props.type;
    public int GetPropsMaxPoints() => props.maxPoints;
    public float GetPropsValue() => props.value;
    public E.Attribs GetPropsAttrib() => props.attrib;
    public int GetPropsReqLvl() => reqLevel;

    public int GetLevel() => Hero.ownedSkills[id];
}
