namespace Tormalyn;

/// <summary>
/// Effects of items that take some time: several actions one after the other, and bonuses that last until the next shop
/// of a dungeon. They stop during a pause of the game and end with the run.
/// </summary>
public sealed partial class UseItemManager
{
    /// <summary>
    /// A factor for the cooldowns of all items. The cooldowns in the data table must not change, because the next run
    /// uses the same table.
    /// </summary>
    float cooldownFactor = 1;

    /// <summary>The experience that used gems haven't given to the hero yet.</summary>
    int remainingXp;

    public static IEnumerator<Wait> LaunchOrbs(UseItemDef def)
    {
        int orbCount = (int)def.values![1];
        return Repeat(orbCount, 0.05f, LaunchOrb);

        void LaunchOrb()
        {
            var position = new Vector3(0, 0.2f, Game.PlayerPos.Z + 0.5f);
            Game.BattleEffectM.CreateBattleEffect("LightningBall", def.values, position);
        }
    }

    public static IEnumerator<Wait> CastSmiteBeamsCR(UseItemDef def)
    {
        int beamCount = (int)def.values![0];
        return Repeat(beamCount, 0.2f, CastBeam);

        void CastBeam()
        {
            var beam = Game.GetGeneric<SmiteBeam>("SmiteBeam", Vector3.Zero, Quaternion.Identity);
            beam?.Init(preInstantiate: false, def);
        }
    }

    public static IEnumerator<Wait> DoPetAction() => Repeat(3, 0.5f, Game.PetM.DoPetAction);

    /// <summary>Gives the hero the experience of a gem in several equal parts.</summary>
    public IEnumerator<Wait> AddXpBurstsToPlayer(UseItemDef def)
    {
        int burstCount = (int)def.values![0];
        float totalXp = def.values[1];
        int xpPerBurst = burstCount > 0 ? (int)(totalXp / burstCount) : 0;
        remainingXp += burstCount * xpPerBurst;
        return Repeat(burstCount, 0.5f, () => GiveXp(xpPerBurst));
    }

    /// <summary>
    /// Gives the hero the remaining experience of his gems at the end of a run, because the player has paid for them.
    /// </summary>
    public void GiveRemainingXp() => GiveXp(remainingXp);

    public static IEnumerator<Wait> WaterBottleDrinkingCR(
        int numGulps, int gulpAmount, float timeBetweenGulps, float healAmountOnGulp)
    {
        return Repeat(numGulps, timeBetweenGulps, Drink);

        void Drink()
        {
            if (healAmountOnGulp > 0) Hero.ModifyStamina(healAmountOnGulp);
            ReduceWeatherEffect(EnviroEffectType.Dehydrate, gulpAmount);
        }
    }

    /// <summary>Disables the rules of the current part of the dungeon until the next shop.</summary>
    public static IEnumerator<Wait> DisableRulesOnCurrentSet()
    {
        var dungeon = Game.DailyDungeon;
        var mode = dungeon is { IsActive: true } ? dungeon.curLevSet._GameModeDef : null;
        int[] rules = mode?.modeRules ?? [];

        // If another item has already disabled the rules, do nothing. Otherwise, this item would later "restore" the
        // empty list of rules.
        bool hasRules = !Array.TrueForAll(rules, static rule => rule == 0);
        return hasRules ? ApplyUntilNextShop(DisableRules, RestoreRules) : ApplyUntilNextShop(DoNothing, DoNothing);

        void DisableRules()
        {
            mode!.modeRules = new int[rules.Length];
            dungeon!.areRulesDisabled = true;
            dungeon.ApplyRules();
        }

        void RestoreRules()
        {
            mode!.modeRules = rules;
            dungeon!.areRulesDisabled = false;
        }

        static void DoNothing() { }
    }

    public static IEnumerator<Wait> ReduceDamageForLevelSet(UseItemDef useItemDef) =>
        ApplyUntilNextShop(() => Hero.damageReduction = GetValue(useItemDef), static () => Hero.damageReduction = 0);

    public static IEnumerator<Wait> BoostAttackForNextLevelSet(UseItemDef useItemDef) =>
        ApplyUntilNextShop(() => Hero.damageModifier = GetValue(useItemDef), static () => Hero.damageModifier = 0);

    public IEnumerator<Wait> ReduceItemCoolDownForLevelSet(UseItemDef useItemDef) =>
        ApplyUntilNextShop(() => cooldownFactor = GetValue(useItemDef), () => cooldownFactor = 1);

    public static IEnumerator<Wait> BoostLuckForNextLevelSet(UseItemDef useItemDef) =>
        IncreaseAttribute(useItemDef, E.Attribs.Luck);

    public static IEnumerator<Wait> BoostDodgeForNextLevelSet(UseItemDef useItemDef) =>
        IncreaseAttribute(useItemDef, E.Attribs.Dodge);

    /// <summary>
    /// Increases an attribute until the next shop. Doesn't use a status effect, because the Lich's stare would remove
    /// it.
    /// </summary>
    static IEnumerator<Wait> IncreaseAttribute(UseItemDef item, E.Attribs attrib)
    {
        float[] bonuses = Hero.statusEffectBonus;
        return ApplyUntilNextShop(AddBonus, RemoveBonus);

        void AddBonus() => Hero.StatusEffectBuff(attrib, GetValue(item), isPercent: false, remove: false);

        void RemoveBonus()
        {
            // A new run starts with a new array of bonuses, which doesn't contain this one.
            bool isSameRun = Hero.statusEffectBonus == bonuses;
            if (isSameRun) Hero.StatusEffectBuff(attrib, GetValue(item), isPercent: false, remove: true);
        }
    }

    /// <summary>
    /// Applies an effect until the hero reaches the next shop of the dungeon. Does nothing outside of a dungeon.
    /// </summary>
    static IEnumerator<Wait> ApplyUntilNextShop(Action start, Action end)
    {
        if (Game.DailyDungeon is not { IsActive: true } dungeon) yield break;

        int levelSet = dungeon.curLevelSetIndex;
        int round = dungeon.curLevelSetIncrement;
        start();
        while (Game.playerActive && Game.DailyDungeon == dungeon
            && dungeon.curLevelSetIndex == levelSet && dungeon.curLevelSetIncrement == round)
        {
            yield return Wait.Frame;
        }

        end();
    }

    /// <summary>Performs an action several times, with a pause after each. Stops early if the run ends.</summary>
    static IEnumerator<Wait> Repeat(int count, float secondsBetween, Action action)
    {
        var hero = Hero.goPlayer;
        float secondsToNext = 0;
        while (count > 0 && Game.playerActive && hero.Exists())
        {
            secondsToNext -= Game.Clock.deltaTime;
            if (secondsToNext <= 0)
            {
                action();
                count--;
                secondsToNext += secondsBetween;
            }

            yield return Wait.Frame;
        }
    }

    void StartLightningAttack(IEnumerator<Wait> attackRoutine)
    {
        Hud.ScreenFlash(0.1f);
        StartRoutine(attackRoutine);
        PlaySound(E.SoundList.PlayerSpellLightning);
    }

    /// <summary>Gives the hero experience from gems, but not more than they still contain.</summary>
    void GiveXp(int maxXp)
    {
        int xp = Math.Min(maxXp, remainingXp);
        remainingXp -= xp;
        if (xp > 0) Hero.ModifyXP(xp);
    }
}
