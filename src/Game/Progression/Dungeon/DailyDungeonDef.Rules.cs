namespace Tormalyn;

/// <summary>Applies the rules of the current level set, such as "no pets".</summary>
public partial class DailyDungeonDef
{
    /// <summary>True while the item Rulebreaker's Charm disables the rules.</summary>
    public bool areRulesDisabled;

    public bool ThereAreNoRules => !curLevSet._GameModeDef.modeRules.Contains(1);

    /// <summary>
    /// Returns an entry for each <see cref="ModeRules"/>: 1 if the rule applies in at least one level set.
    /// </summary>
    public int[] GetAllRules()
    {
        int[] rules = new int[(int)ModeRules.END];
        for (int rule = 0; rule < rules.Length; rule++)
        {
            if (Array.Exists(levelSets, set => set._GameModeDef.modeRules[rule] == 1)) rules[rule] = 1;
        }
        return rules;
    }

    public bool IsRuleInCurrentSet(int theRule)
    {
        bool isValidRule = theRule is >= 0 and < (int)ModeRules.END;
        return isValidRule && curLevSet._GameModeDef.modeRules[theRule] == 1;
    }

    /// <summary>Shows the button that lists the rules, or hides it if there are none.</summary>
    public void CheckModButton()
    {
        if (!ButtonDungeonMod.Instance.Exists()) return;
        if (ThereAreNoRules) ButtonDungeonMod.Instance.Hide();
        else ButtonDungeonMod.Instance.SlideIn();
    }

    /// <summary>
    /// Updates the pet, the hero's clothes and his attributes after the rules have changed. Everything else checks the
    /// rules when they matter.
    /// </summary>
    public void ApplyRules()
    {
        var hero = Game.PlayerM;
        var petManager = Game.PetM;
        if (Game.GetRule(ModeRules.NoPets))
        {
            petManager.DestroyPet();
        }
        else if (!petManager.curPetGO.Exists())
        {
            // Pets are hidden in the hub.
            petManager.SpawnPet()?.Object.SetActive(!hero.atDailyDungeonHub);
        }
        hero.Controller.playerAnimation.Init(slotOverride: -1);
        hero.UpdateFinalAttribValues();
    }

    /// <summary>Burns the hero if the current level set has the rule "environment damage".</summary>
    public void CheckDamageModifier()
    {
        if (IsRuleInCurrentSet((int)ModeRules.EnvironmentDamage))
        {
            Game.StatusEffectM.AddPlayerEffect(PlayerEffectId.FireBurn, checkResist: true);
        }
    }

    /// <summary>Ends the burning that <see cref="CheckDamageModifier"/> started.</summary>
    public void RemoveDamageModifier()
    {
        var activeEffects = Game.PlayerM.curStatusEffects;
        for (int i = activeEffects.Count - 1; i >= 0; i--)
        {
            bool isEnvironmentDamage = activeEffects[i].attribs is [E.Attribs.EnvironmentDamage, ..];
            if (isEnvironmentDamage) Game.StatusEffectM.RemovePlayerEffect(i);
        }
    }
}
