namespace Tormalyn;

/// The handicaps of a set.
public partial class DailyDungeonDef
{
    /// The Rulebreaker's Charm is at work.
    public bool areRulesDisabled;

    /// 1 for each rule that is on in any set.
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

    /// Most rules are asked for when they matter. Pet, look and attributes are kept, and must be told when the rules change.
    public void ApplyRules()
    {
        var (hero, pets) = (Game.PlayerM, Game.PetM);
        if (Game.GetRule(ModeRules.NoPets)) pets.DestroyPet();
        else if (!pets.curPetGO.Exists()) pets.SpawnPet()?.Object.SetActive(!hero.atDailyDungeonHub);
        hero.Controller.playerAnimation.Init(-1);
        hero.UpdateFinalAttribValues();
    }

    /// In some places the air itself burns.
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
