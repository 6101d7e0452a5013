namespace Tormalyn;

/// <summary>Casting, and the spells that are at work or wait to be cast again.</summary>
public sealed partial class SpellManager
{
    const float doubleCastDelay = 0.25f;

    public readonly Dictionary<string, Spell> spellPrefabs = [];
    public readonly Dictionary<string, List<Spell>> spellPool = [];

    static HUD Hud => Game.UI.hud;

    public void Init()
    {
        spellPrefabs.Clear();
        spellPool.Clear();
        foreach (var template in Resources.FindTemplatesIn("Prefabs/Spells"))
            if (template.Get<Spell>() is { } spell) spellPrefabs[template.Name] = spell;
    }

    /// <summary>
    /// At the hero's own level with <paramref name="forceLevel"/> -1. With <paramref name="preInstantiate"/> nothing happens that
    /// anybody notices: the spell only gets ready.
    /// </summary>
    public void UseSpell(int id, bool isFreeCast = false, int forceLevel = -1, bool preInstantiate = false)
    {
        if (id == -1) return;
        int cost = GetSpellCost(id);
        if (!isFreeCast && Hero.magic < cost) return;
        if (!preInstantiate)
        {
            if (cost > 1 && Game.GetRule(ModeRules.PainfulMagic)) Hero.TakeNonLethalDamage(cost / 2);
            if (ZelkUtils.RollChance(Game.GetAttrib(E.Attribs.SpellBonusHP))) Hero.ModifyStamina(cost);
            Hero.Controller.AnimSpell();
        }
        if (!isFreeCast) Pay(id, cost);

        if (TakeSpell($"Spell_{id}") is not { } spell) return;
        spell.preInstantiate = preInstantiate;
        spell.SetValues(forceLevel == -1 ? GetSpellLevel(id) : Math.Clamp(forceLevel, 0, spellData.spellData[id].GetMaxLevel()));
        if (isFreeCast) return;
        Saved.statsOverall[(int)E.StatsOverall.SpellsUsed]++;
        Game.AchievementM.UpdateProgress(AchievementGoal.CastSpells, 1);
        CrusadeManager.UpdateProgress(CrusadeType.Cast, 1);
    }

    void Pay(int id, int cost)
    {
        bool isGift = Game.GetAttrib(E.Attribs.FreeCast) > Rng.Range(0, 100);
        if (isGift && cost >= 1) Hud.ShowEffectText("Free Cast!", Colors.CautionYellow);
        Hero.ModifyMagic(isGift ? 0 : -cost);
        int draw = Rng.Range(0, 100);
        if (Game.GetAttrib(E.Attribs.CopySpellChance) > draw - Game.GetAttrib(E.Attribs.Luck) / 2) StartRoutine(DelayedCast(id, doubleCastDelay));
    }

    /// <summary>
    /// The second cast waits with the game, and nobody is left to cast it when the hero has fallen meanwhile.
    /// </summary>
    public IEnumerator<Wait> DelayedCast(int id, float delay)
    {
        Hud.ShowEffectText("Double Cast!", GameDetails.GetColor(E.Colors.CautionYellow));
        yield return Wait.Seconds(delay);
        if (Game.playerActive && Hero.isAlive && !Hero.isDying) UseSpell(id, isFreeCast: true);
    }

    /// <summary>Any of those he knows.</summary>
    public void DoRandomOwnedSpell()
    {
        int known = Saved.ownedSpells.Count(static level => level > 0);
        if (known > 0)
        {
            int pick = Rng.Range(0, known), id = 0;
            while (!OwnsSpell(id) || pick-- > 0) id++;
            UseSpell(id, isFreeCast: true);
        }
        Game.SoundM.Play2DSound(E.SoundList.PlayerUseSpell, 1, 1);
    }

    Spell? TakeSpell(string name)
    {
        if (!spellPool.TryGetValue(name, out var made)) spellPool[name] = made = [];
        foreach (var spell in made)
        {
            if (!spell.Exists() || spell.Object.ActiveSelf) continue;
            spell.Object.SetActive(true);
            return spell;
        }
        return spellPrefabs.TryGetValue(name, out var template) ? MakeSpell(template, Vector3.Zero, name) : null;
    }

    public Spell MakeSpell(Spell template, Vector3 position, string name)
    {
        var spell = World.Clone(template, position, Quaternion.Identity, Transform);
        spellPool[name].Add(spell);
        return spell;
    }

    /// <summary>Those on the hero leave him before he is replaced.</summary>
    public void ReoderDictionaries()
    {
        foreach (var made in spellPool.Values)
            for (int i = made.Count - 1; i >= 0; i--)
                if (made[i].Exists()) made[i].Transform.SetParent(Transform);
                else
                {
                    Game.LogError("[Warning] Null spell in spells list/pool. Removing it from the list");
                    made.RemoveAt(i);
                }
    }

    public void StopAllSpells()
    {
        foreach (var (name, made) in spellPool)
            foreach (var spell in made)
                if (spell.Exists()) spell.Object.SetActive(false);
                else Log.Error($"Trying to set {name} False");
    }

    public void DestroyAllSpells()
    {
        foreach (var (name, made) in spellPool)
        {
            foreach (var spell in made)
                if (spell.Exists()) Game.ZelkDestroy(spell.Object);
                else Log.Error($"[Error] Trying to set {name} False");
            made.Clear();
        }
    }
}
