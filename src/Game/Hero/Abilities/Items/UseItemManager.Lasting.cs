namespace Tormalyn;

/// <summary>
/// What an item does bit by bit, or for as long as the hero is in one part of a dungeon. All of it waits while the game
/// is paused and ends with the run.
/// </summary>
public sealed partial class UseItemManager
{
    /// <summary>
    /// Of the time that every item rests. It is never written into the table, which outlives the run.
    /// </summary>
    float restFactor = 1;

    /// <summary>What the gems that were used still have to give.</summary>
    int xpToCome;

    /// <summary>One after the other.</summary>
    static IEnumerator<Wait> Repeat(int count, float seconds, Action shot)
    {
        var hero = Hero.goPlayer;
        for (float wait = 0; count > 0 && Game.playerActive && hero.Exists();)
        {
            if ((wait -= Game.Clock.deltaTime) <= 0)
            {
                shot();
                count--;
                wait += seconds;
            }
            yield return Wait.Frame;
        }
    }

    void Thunder(IEnumerator<Wait> shots)
    {
        Hud.ScreenFlash(0.1f);
        StartRoutine(shots);
        Sound(E.SoundList.PlayerSpellLightning);
    }

    public static IEnumerator<Wait> LaunchOrbs(UseItemDef def) => Repeat((int)def.values![1], 0.05f, () =>
        Game.BattleEffectM.CreateBattleEffect("LightningBall", def.values, new Vector3(0, 0.2f, Game.PlayerPos.Z + 0.5f)));

    public static IEnumerator<Wait> CastSmiteBeamsCR(UseItemDef def) => Repeat((int)def.values![0], 0.2f, () =>
        Game.GetGeneric<SmiteBeam>("SmiteBeam", Vector3.Zero, Quaternion.Identity)?.Init(preInstantiate: false, def));

    public static IEnumerator<Wait> DoPetAction() => Repeat(3, 0.5f, Game.PetM.DoPetAction);

    public IEnumerator<Wait> AddXpBurstsToPlayer(UseItemDef def)
    {
        int bursts = (int)def.values![0], each = bursts > 0 ? (int)(def.values[1] / bursts) : 0;
        xpToCome += bursts * each;
        return Repeat(bursts, 0.5f, () => GiveXp(each));
    }

    /// <summary>A gem is paid for, so a run that ends gives at once what it has not given yet.</summary>
    public void GiveRemainingXp() => GiveXp(xpToCome);

    void GiveXp(int most)
    {
        int xp = Math.Min(most, xpToCome);
        xpToCome -= xp;
        if (xp > 0) Hero.ModifyXP(xp);
    }

    public static IEnumerator<Wait> WaterBottleDrinkingCR(int numGulps, int gulpAmount, float timeBetweenGulps, float healAmountOnGulp) =>
        Repeat(numGulps, timeBetweenGulps, () =>
        {
            if (healAmountOnGulp > 0) Hero.ModifyStamina(healAmountOnGulp);
            Ease(EnviroEffectType.Dehydrate, gulpAmount);
        });

    /// <summary>Holds until the next shop. Outside of the dungeon there is none, and nothing happens.</summary>
    static IEnumerator<Wait> UntilNextShop(Action begin, Action end)
    {
        if (Game.DailyDungeon is not { IsActive: true } dungeon) yield break;
        var (set, round) = (dungeon.curLevelSetIndex, dungeon.curLevelSetIncrement);
        begin();
        while (Game.playerActive && Game.DailyDungeon == dungeon
            && (dungeon.curLevelSetIndex, dungeon.curLevelSetIncrement) == (set, round)) yield return Wait.Frame;
        end();
    }

    /// <summary>The set's own rules come back when it is over.</summary>
    public static IEnumerator<Wait> DisableRulesOnCurrentSet()
    {
        var dungeon = Game.DailyDungeon;
        var mode = dungeon is { IsActive: true } ? dungeon.curLevSet._GameModeDef : null;
        int[] rules = mode?.modeRules ?? [];
        // Somebody who has torn them up already has nothing left to tear.
        return Array.TrueForAll(rules, static rule => rule == 0) ? UntilNextShop(static () => { }, static () => { })
            : UntilNextShop(Lift, () => (mode!.modeRules, dungeon!.areRulesDisabled) = (rules, false));

        void Lift()
        {
            (mode!.modeRules, dungeon!.areRulesDisabled) = (new int[rules.Length], true);
            dungeon.ApplyRules();
        }
    }

    public static IEnumerator<Wait> ReduceDamageForLevelSet(UseItemDef useItemDef) =>
        UntilNextShop(() => Hero.damageReduction = ValueOf(useItemDef), static () => Hero.damageReduction = 0);

    public static IEnumerator<Wait> BoostAttackForNextLevelSet(UseItemDef useItemDef) =>
        UntilNextShop(() => Hero.damageModifier = ValueOf(useItemDef), static () => Hero.damageModifier = 0);

    public IEnumerator<Wait> ReduceItemCoolDownForLevelSet(UseItemDef useItemDef) =>
        UntilNextShop(() => restFactor = ValueOf(useItemDef), () => restFactor = 1);

    public static IEnumerator<Wait> BoostLuckForNextLevelSet(UseItemDef useItemDef) => Boost(useItemDef, E.Attribs.Luck);
    public static IEnumerator<Wait> BoostDodgeForNextLevelSet(UseItemDef useItemDef) => Boost(useItemDef, E.Attribs.Dodge);

    /// <summary>
    /// No status effect, which the Lich's stare would take away. A new run has bonuses of its own, and nothing to give
    /// back.
    /// </summary>
    static IEnumerator<Wait> Boost(UseItemDef item, E.Attribs attrib)
    {
        float[] bonuses = Hero.statusEffectBonus;
        return UntilNextShop(
            () => Hero.StatusEffectBuff(attrib, ValueOf(item), isPercent: false, remove: false),
            () =>
            {
                if (Hero.statusEffectBonus == bonuses) Hero.StatusEffectBuff(attrib, ValueOf(item), isPercent: false, remove: true);
            });
    }
}
