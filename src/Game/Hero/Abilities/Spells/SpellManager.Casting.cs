namespace Tormalyn;

/// <summary>Casting spells, and the pools of their objects.</summary>
public sealed partial class SpellManager
{
    const float doubleCastDelay = 0.25f;

    /// <summary>The templates of all spells, by name.</summary>
    public readonly Dictionary<string, Spell> spellPrefabs = [];
    public readonly Dictionary<string, List<Spell>> spellPool = [];

    static HUD Hud => Game.UI.hud;

    public void Init()
    {
        spellPrefabs.Clear();
        spellPool.Clear();
        foreach (var template in Resources.FindTemplatesIn("Prefabs/Spells"))
        {
            if (template.Get<Spell>() is { } spell) spellPrefabs[template.Name] = spell;
        }
    }

    /// <summary>Casts a spell if the hero has enough mana.</summary>
    /// <param name="isFreeCast">If true, the spell costs no mana and isn't counted in the hero's statistics.</param>
    /// <param name="forceLevel">The level of the cast, or -1 for the level that the hero has learned.</param>
    /// <param name="preInstantiate">If true, only creates the objects that the spell needs, without casting it.</param>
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

        if (!isFreeCast) PayMana(id, cost);
        if (TakeFromPool($"Spell_{id}") is not { } spell) return;

        int maxLevel = spellData.spellData[id].GetMaxLevel();
        int level = forceLevel == -1 ? GetSpellLevel(id) : Math.Clamp(forceLevel, 0, maxLevel);
        spell.preInstantiate = preInstantiate;
        spell.SetValues(level);
        if (isFreeCast) return;

        SavedHero.statsOverall[(int)E.StatsOverall.SpellsUsed]++;
        Game.AchievementM.UpdateProgress(AchievementGoal.CastSpells, 1);
        CrusadeManager.UpdateProgress(CrusadeType.Cast, 1);
    }

    /// <summary>Casts a spell for free after a delay, unless the hero has died or the run has ended by then.</summary>
    public IEnumerator<Wait> DelayedCast(int id, float delay)
    {
        Hud.ShowEffectText("Double Cast!", GameDetails.GetColor(E.Colors.CautionYellow));
        yield return Wait.Seconds(delay);
        if (Game.playerActive && Hero.isAlive && !Hero.isDying) UseSpell(id, isFreeCast: true);
    }

    /// <summary>Casts a random one of the spells that the hero has learned, for free.</summary>
    public void DoRandomOwnedSpell()
    {
        int ownedCount = SavedHero.ownedSpells.Count(static level => level > 0);
        if (ownedCount > 0) UseSpell(GetOwnedSpellId(Rng.Range(0, ownedCount)), isFreeCast: true);
        Game.SoundM.Play2DSound(E.SoundList.PlayerUseSpell);
    }

    public Spell MakeSpell(Spell template, Vector3 position, string name)
    {
        var spell = World.Clone(template, position, Quaternion.Identity, Transform);
        spellPool[name].Add(spell);
        return spell;
    }

    /// <summary>
    /// Detaches all spells from the hero before his object is replaced, and removes those that no longer exist.
    /// </summary>
    public void ReoderDictionaries()
    {
        foreach (var pool in spellPool.Values)
        {
            for (int i = pool.Count - 1; i >= 0; i--)
            {
                if (pool[i].Exists())
                {
                    pool[i].Transform.SetParent(Transform);
                }
                else
                {
                    Game.LogError("[Warning] Null spell in spells list/pool. Removing it from the list");
                    pool.RemoveAt(i);
                }
            }
        }
    }

    public void StopAllSpells()
    {
        foreach (var (name, pool) in spellPool)
        {
            foreach (var spell in pool)
            {
                if (spell.Exists()) spell.Object.SetActive(false);
                else Log.Error($"Trying to set {name} False");
            }
        }
    }

    public void DestroyAllSpells()
    {
        foreach (var (name, pool) in spellPool)
        {
            foreach (var spell in pool)
            {
                if (spell.Exists()) Game.ZelkDestroy(spell.Object);
                else Log.Error($"[Error] Trying to set {name} False");
            }

            pool.Clear();
        }
    }

    /// <summary>
    /// Takes a spell's cost from the hero's mana. By chance, the spell is free, or is cast a second time.
    /// </summary>
    void PayMana(int id, int cost)
    {
        bool isFree = Game.GetAttrib(E.Attribs.FreeCast) > Rng.Range(0, 100);
        if (isFree && cost >= 1) Hud.ShowEffectText("Free Cast!", Colors.CautionYellow);
        Hero.ModifyMagic(isFree ? 0 : -cost);

        float roll = Rng.Range(0, 100) - Game.GetAttrib(E.Attribs.Luck) / 2;
        if (Game.GetAttrib(E.Attribs.CopySpellChance) > roll) StartRoutine(DelayedCast(id, doubleCastDelay));
    }

    /// <summary>Returns the id of one of the spells that the hero has learned.</summary>
    /// <param name="index">The number of learned spells with a lower id.</param>
    int GetOwnedSpellId(int index)
    {
        int id = 0;
        while (true)
        {
            if (OwnsSpell(id))
            {
                if (index == 0) return id;

                index--;
            }

            id++;
        }
    }

    /// <summary>Activates a spell object that isn't in use, or creates a new one.</summary>
    Spell? TakeFromPool(string name)
    {
        if (!spellPool.TryGetValue(name, out var pool))
        {
            pool = [];
            spellPool[name] = pool;
        }

        foreach (var spell in pool)
        {
            if (!spell.Exists() || spell.Object.ActiveSelf) continue;

            spell.Object.SetActive(true);
            return spell;
        }

        return spellPrefabs.TryGetValue(name, out var template) ? MakeSpell(template, Vector3.Zero, name) : null;
    }
}
