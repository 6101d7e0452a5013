namespace Tormalyn;

/// <summary>The handicaps of a set.</summary>
public partial class DailyDungeonDef
{
    /// <summary>The Rulebreaker's Charm is at work.</summary>
    public bool areRulesDisabled;

    /// <summary>1 for each rule that is on in any set.</summary>
    public int[] GetAllRules()
    {
        int[] rules = new int[(int)ModeRules.END];
        for (int rule = 0; rule < rules.Length; rule++)
            if (Array.Exists(levelSets, set => set._GameModeDef.modeRules[rule] == 1)) rules[rule] = 1;
        return rules;
    }

    public bool ThereAreNoRules => !curLevSet._GameModeDef.modeRules.Contains(1);

    public bool IsRuleInCurrentSet(int theRule) =>
        theRule is >= 0 and < (int)ModeRules.END && curLevSet._GameModeDef.modeRules[theRule] == 1;

    public void CheckModButton()
    {
        if (!ButtonDungeonMod.Instance.Exists()) return;
        if (ThereAreNoRules) ButtonDungeonMod.Instance.Hide();
        else ButtonDungeonMod.Instance.SlideIn();
    }

    /// <summary>
    /// Most rules are asked for when they matter. Pet, look and attributes are kept, and must be told when the rules
    /// change.
    /// </summary>
    public void ApplyRules()
    {
        var (hero, pets) = (Game.PlayerM, Game.PetM);
        if (Game.GetRule(ModeRules.NoPets)) pets.DestroyPet();
        else if (!pets.curPetGO.Exists()) pets.SpawnPet()?.Object.SetActive(!hero.atDailyDungeonHub);
        hero.Controller.playerAnimation.Init(-1);
        hero.UpdateFinalAttribValues();
    }

    /// <summary>In some places the air itself burns.</summary>
    public void CheckDamageModifier()
    {
        if (IsRuleInCurrentSet((int)ModeRules.EnvironmentDamage))
            Game.StatusEffectM.AddPlayerEffect(PlayerEffectId.FireBurn, checkResist: true);
    }

    public void RemoveDamageModifier()
    {
        var active = Game.PlayerM.curStatusEffects;
        for (int i = active.Count - 1; i >= 0; i--)
            if (active[i].attribs is [E.Attribs.EnvironmentDamage, ..]) Game.StatusEffectM.RemovePlayerEffect(i);
    }
}
