using static Tormalyn.E.UseItemRestoreType;

namespace Tormalyn;

/// What every item does.
public sealed partial class UseItemManager
{
    /// What happens, and what is made for it before the run, so that nothing stutters when it does.
    sealed record Deed(Action<UseItemDef> Do, Action? GetReady = null)
    {
        /// Works without a hero who stands.
        public bool Always { get; init; }

        /// What it sets off is seen by itself, and the item's own light would only cover that.
        public bool IsUnlit { get; init; }
    }

    Dictionary<int, Deed> deeds = [];

    protected override void OnCreate() => deeds = new()
    {
        // drinks and food
        [0] = Drink(stamina), [1] = Drink(stamina), [17] = Drink(stamina), [27] = Drink(stamina),
        [2] = Drink(magic), [3] = Drink(magic), [18] = Drink(magic), [28] = Drink(magic),
        [4] = Drink(both), [30] = Drink(both), [40] = Drink(both), [71] = Drink(both),
        [16] = Drink(statusAilment),
        [22] = new(FeedWhatIsLower) { Always = true },

        // what makes the hero another for a while
        [5] = new(static _ => AddPlayerEffect(0)),
        [6] = new(static _ => AddPlayerEffect(1)),
        [9] = new(static _ => AddPlayerEffect(4)),
        [14] = new(static _ => AddPlayerEffect(5)),
        [15] = new(static _ => AddPlayerEffect(ZelkRand.Bool() ? 6 : 7)),
        [8] = new(VanishInSmoke),
        [7] = new(Energize),
        [37] = new(static item => CustomEffect(item, E.Attribs.Damage, E.Attribs.PlayerScale, isPercent0: true, isPercent1: false, "Collosus Potion")),
        [38] = new(static item => CustomEffect(item, E.Attribs.Poison, E.Attribs.PoisonDamage, isPercent0: false, isPercent1: false, "Posion Ampule")),

        // bombs; the stronger, the wider they burst
        [bomb] = Lob("Bomb", static item => ValueOf(item) + Game.Attrib(E.Attribs.BombDamage), static damage => MathF.Min(damage / 50, 4)),
        [megaBomb] = Lob("MegaBomb", static item => ValueOf(item) + Game.Attrib(E.Attribs.BombDamage), static damage => MathF.Min(damage / 35, 5)),
        [29] = Lob("HolyBomb", ValueOf, static damage => MathF.Min(damage / 50, 4), "ExplosionHoly"),
        [70] = Lob("OrnamentBomb", ValueOf, static _ => 1, "ExplosionSnowMan"),
        [44] = Unleash("BombBrigade", FillBrigade, 20, 100, 500),

        // missiles
        [19] = new(ThrowShuriken, static () => Strikes.Fill("NinjaStar", 1)),
        [24] = new(SendSkulls, static () => Strikes.Fill("Death", 3)),
        [25] = new(static item => Release("Snowball", [3, ValueOf(item)]), static () => { Warm("Snowball"); Strikes.Fill("Snowball", 1); }),
        [34] = Unleash("ThrowingAxe", static () => Strikes.Fill("ThrowingAxe", 3)),
        [48] = Unleash("DaggerFan", static () => Strikes.Fill("DaggerFan", 10)),
        [49] = Unleash("HerosBow", static () => Fill<HerosBowLauncher>("HerosBow", 3)),
        [58] = Unleash("HerosBowEpic", static () => Fill<HerosBowLauncher>("HerosBowEpic", 5)),
        [50] = Unleash("SlingShot", static () => Fill<SlingShotLauncher>("SlingShot", 1)),
        [59] = Unleash("SlingShotEpic", static () => Fill<SlingShotLauncher>("SlingShotEpic", 3)),
        [51] = Unleash("BoomerangBasic", static () => Fill<BoomerangLauncher>("BoomerangBasic", 1)),
        [60] = Unleash("Boomerang", static () => Fill<BoomerangLauncher>("Boomerang", 1)),
        [64] = Unleash("FlameStaff", static () => Fill<FlameStaffLauncher>("FlameStaff", 10)),
        [65] = Unleash("HeroFlameStaff", static () => Fill<FlameStaffLauncher>("FlameStaff", 14)),
        [75] = Unleash("WindRod", static () => Fill<WindProj>("WindRod", 1)),
        [76] = Unleash("HeroWindRod", static () => Fill<WindProj>("HerosWindRod", 1)),

        // from the sky and from a relic
        [11] = new(static _ => Release("Meteor", [Comets]), static () => { Warm("Meteor"); Fill<Starburst>("Starburst", Comets); }) { Always = true },
        [39] = new(item => Thunder(LaunchOrbs(item)), static () => { Warm("LightningBall"); Strikes.Fill("LightningBall", 25); }),
        [67] = new(item => Thunder(CastSmiteBeamsCR(item)), static () => Fill<SmiteBeam>("SmiteBeam", 3)),
        [68] = new(item => Thunder(CastSmiteBeamsCR(item)), static () => Fill<SmiteBeam>("SmiteBeam", 6)),

        // scrolls
        [31] = Scroll(1), [32] = Scroll(0), [35] = Scroll(2), [36] = Scroll(3), [41] = Scroll(9), [42] = Scroll(10), [45] = Scroll(12),
        [46] = new(static _ => Game.SpellM.DoRandomOwnedSpell()) { IsUnlit = true },
        [33] = new(static _ => Hero.ResetCooldown(E.PlayerHUDActions.Spell, -1, setReady: true)),

        // for the pet
        [26] = new(static _ => Game.PetM.DoPetAction()),
        [43] = new(_ => StartRoutine(DoPetAction())),

        // for and against those on the road
        [10] = new(static _ => SlowEverybody()),
        [12] = new(static _ => LureRareMonster()),
        [13] = new(static _ => Game.LevelM.SetLevel(increment: false, secretArea)),

        // learning
        [21] = new(static _ => { Saved.skillPoints++; Saved.skillPointsBonus++; }) { Always = true },
        [66] = new(item => StartRoutine(AddXpBurstsToPlayer(item))) { Always = true },
        [72] = new(item => StartRoutine(AddXpBurstsToPlayer(item))) { Always = true },
        [73] = new(item => StartRoutine(AddXpBurstsToPlayer(item))) { Always = true },

        // against the weather
        [63] = new(static _ => Ease(EnviroEffectType.Freeze, 30)) { Always = true },
        [69] = new(static item => LiftCurse(item.values![0])) { Always = true },
        [74] = new(static item => ThinFog(item.values![0] / 100)) { Always = true },
        [61] = new(_ => StartRoutine(WaterBottleDrinkingCR(7, 5, 1, 0))) { Always = true },
        [62] = new(_ => StartRoutine(WaterBottleDrinkingCR(7, 5, 0.7f, 20))) { Always = true },

        // until the next shop
        [52] = new(_ => StartRoutine(DisableRulesOnCurrentSet())) { Always = true },
        [53] = new(item => StartRoutine(ReduceDamageForLevelSet(item))) { Always = true },
        [54] = new(item => StartRoutine(ReduceItemCoolDownForLevelSet(item))) { Always = true },
        [55] = new(item => StartRoutine(BoostLuckForNextLevelSet(item))) { Always = true },
        [56] = new(item => StartRoutine(BoostDodgeForNextLevelSet(item))) { Always = true },
        [57] = new(item => StartRoutine(BoostAttackForNextLevelSet(item))) { Always = true },
    };

    /// Those that work only by being owned do nothing here.
    public void HandleUseItemExecution(int id, bool preInstantiate = false)
    {
        if (!deeds.TryGetValue(id, out var deed)) return;
        var item = useItemData.useItemData[id];
        string light = deed.IsUnlit ? "" : item.useFXPrefab;
        if (preInstantiate)
        {
            if (light is not ("" or burst) && TakeEffect(light) is { } made) Game.EffectDead(made, light);
            deed.GetReady?.Invoke();
        }
        else if (deed.Always || Hero.isAlive)
        {
            if (light == burst) FXManager.SpawnAnimatedSprite(Game.PlayerPos, E.AnimatedSpriteType.Burst);
            else if (light != "") TakeEffect(light);
            deed.Do(item);
        }
    }

    const string burst = "fxBurst";
    const int secretArea = 6, scrollLevel = 4, firstComets = 15;

    static int Comets => (int)Game.Attrib(E.Attribs.MeteorCount) + firstComets;

    static void FillBrigade()
    {
        Fill<BombBrigade>("BombBrigade", 5);
        Fill<BombBrigade>("MegaBombBrigade", 2);
        Fill<Explosion>("Explosion", 5);
    }

    static Deed Drink(E.UseItemRestoreType what) => new(item => UseItemRestore(what, item));

    static Deed Lob(string bomb, Func<UseItemDef, float> damage, Func<float, float> size, string explosion = "") => new(
        item => Toss(bomb, damage(item), size(damage(item)), explosion),
        () => { Fill<ObjectLauncher>(bomb, 1); ObjectLauncher.FillExplosions(explosion); });

    /// A battle effect with the item's own numbers, or with those given here.
    static Deed Unleash(string effect, Action getReady, params float[] values) => new(
        item => Release(effect, values.Length > 0 ? values : item.values), () => { Warm(effect); getReady(); })
    { Always = true, IsUnlit = true };

    static Deed Scroll(int spell) => new(
        _ => Game.SpellM.UseSpell(spell, isFreeCast: true, scrollLevel), () => Game.SpellM.UseSpell(spell, isFreeCast: true, scrollLevel, preInstantiate: true))
    { Always = true, IsUnlit = true };
}
