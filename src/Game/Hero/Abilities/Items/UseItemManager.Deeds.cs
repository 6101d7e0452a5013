/*
 * Maps item ids to what happens when the hero uses the item, and runs it on request. OnCreate
 * builds the table, with small factory methods for the recurring kinds (drinks, thrown bombs,
 * battle effects, scrolls) and lambdas for the rest. HandleUseItemExecution looks up an id and
 * then either prepares the needed objects ahead of time or shows the item's effect and carries out
 * the deed. WouldHaveEffect asks the same table whether a use would be wasted, but
 * HandleUseItemExecution doesn't check this itself, so a caller that cares has to ask first.
 */
using static Tormalyn.E.UseItemRestoreType;

namespace Tormalyn;

/// <summary>What every item does.</summary>
public sealed partial class UseItemManager
{
    /// <summary>What happens, and what is made for it before the run, so that nothing stutters when it does.</summary>
    sealed record Deed(Action<UseItemDef> Do, Action? GetReady = null)
    {
        /// <summary>Works without a hero who stands.</summary>
        public bool Always { get; init; }

        /// <summary>What it sets off is seen by itself, and the item's own light would only cover that.</summary>
        public bool IsUnlit { get; init; }

        /// <summary>While this is false nothing would come of it.</summary>
        public Func<bool>? Needs { get; init; }
    }

    /// <summary>
    /// Keyed by item id. Until OnCreate replaces this empty table, HandleUseItemExecution does
    /// nothing and WouldHaveEffect returns true for any id, just as for an item that has no deed.
    /// </summary>
    Dictionary<int, Deed> deeds = [];

    /// <summary>
    /// Only stores delegates, so attributes and saved data are read when an item is used or
    /// prepared, not here. An id listed twice wouldn't throw: with this indexer syntax the later
    /// entry replaces the earlier one. Entries that read values![0] need at least one number in the
    /// item's data. SpiritStone treats it as a percentage, so 30 becomes 0.3. BombBrigade passes
    /// 20, 100 and 500, which take the place of the item's own values.
    /// </summary>
    protected override void OnCreate() => deeds = new()
    {
        // drinks and food
        [ItemId.HPPotion] = Drink(stamina),
        [ItemId.WarriorsDrink] = Drink(stamina),
        [ItemId.HPVial] = Drink(stamina),
        [ItemId.KnightsDraught] = Drink(stamina),
        [ItemId.ManaPot] = Drink(magic),
        [ItemId.MagesJuice] = Drink(magic),
        [ItemId.ManaVial] = Drink(magic),
        [ItemId.WarlocksTonic] = Drink(magic),
        [ItemId.Elixir] = Drink(both),
        [ItemId.Latte] = Drink(both),
        [ItemId.Megalixir] = Drink(both),
        [ItemId.BottleONog] = Drink(both),
        [ItemId.Antidote] = Drink(statusAilment),
        [ItemId.MagicalApple] = new(FeedWhatIsLower) { Always = true },

        // what makes the hero another for a while
        [ItemId.GrindStone] = new(static _ => AddPlayerEffect(PlayerEffectId.DamageBuff)),
        [ItemId.ArmorPolish] = new(static _ => AddPlayerEffect(PlayerEffectId.DefenseBuff)),
        [ItemId.CloverCookie] = new(static _ => AddPlayerEffect(PlayerEffectId.LuckBuff)),
        [ItemId.HolyGel] = new(static _ => AddPlayerEffect(PlayerEffectId.Invincibility)),
        [ItemId.FunkyMushroom] = new(static _ => AddPlayerEffect(ZelkRand.Bool() ? PlayerEffectId.Growth : PlayerEffectId.Shrinkage)),
        [ItemId.SmokeBomb] = new(VanishInSmoke),
        [ItemId.NRGDrink] = new(Energize),
        [ItemId.ColossusPotion] = new(static item =>
            CustomEffect(item, E.Attribs.Damage, E.Attribs.PlayerScale, isPercent0: true, isPercent1: false, "Collosus Potion")),
        [ItemId.PoisonAmpule] = new(static item =>
            CustomEffect(item, E.Attribs.Poison, E.Attribs.PoisonDamage, isPercent0: false, isPercent1: false, "Posion Ampule")),

        // bombs; the stronger, the wider they burst
        [ItemId.Bomb] = Lob("Bomb", static item => ValueOf(item) + Game.GetAttrib(E.Attribs.BombDamage),
            static damage => MathF.Min(damage / 50, 4)),
        [ItemId.MegaBomb] = Lob("MegaBomb", static item => ValueOf(item) + Game.GetAttrib(E.Attribs.BombDamage),
            static damage => MathF.Min(damage / 35, 5)),
        [ItemId.HolyBomb] = Lob("HolyBomb", ValueOf, static damage => MathF.Min(damage / 50, 4), "ExplosionHoly"),
        [ItemId.OrnamentBomb] = Lob("OrnamentBomb", ValueOf, static _ => 1, "ExplosionSnowMan"),
        [ItemId.BombBrigade] = Unleash("BombBrigade", FillBrigade, 20, 100, 500),

        // missiles
        [ItemId.Shuriken] = new(ThrowShuriken, static () => AttackUtils.PreloadProjectiles("NinjaStar", 1)),
        [ItemId.DoomSkull] = new(SendSkulls, static () => AttackUtils.PreloadProjectiles("Death", 3)),
        [ItemId.Snowball] = new(static item => Release("Snowball", [3, ValueOf(item)]), static () =>
        {
            // Must be the name that the Release call above uses, or a different effect would be
            // prepared than the one started.
            Warm("Snowball");
            AttackUtils.PreloadProjectiles("Snowball", 1);
        }),
        [ItemId.ThrowingAxes] = Unleash("ThrowingAxe", static () => AttackUtils.PreloadProjectiles("ThrowingAxe", 3)),
        [ItemId.DaggerFan] = Unleash("DaggerFan", static () => AttackUtils.PreloadProjectiles("DaggerFan", 10)),
        [ItemId.ApprenticesBow] = Unleash("HerosBow", static () => Fill<HerosBowLauncher>("HerosBow", 3)),
        [ItemId.HerosBow] = Unleash("HerosBowEpic", static () => Fill<HerosBowLauncher>("HerosBowEpic", 5)),
        [ItemId.BasicSlingshot] = Unleash("SlingShot", static () => Fill<SlingShotLauncher>("SlingShot", 1)),
        [ItemId.HerosSlingshot] = Unleash("SlingShotEpic", static () => Fill<SlingShotLauncher>("SlingShotEpic", 3)),
        [ItemId.WoodenBoomerang] = Unleash("BoomerangBasic", static () => Fill<BoomerangLauncher>("BoomerangBasic", 1)),
        [ItemId.HerosBoomerang] = Unleash("Boomerang", static () => Fill<BoomerangLauncher>("Boomerang", 1)),
        [ItemId.FlameStaff] = Unleash("FlameStaff", static () => Fill<FlameStaffLauncher>("FlameStaff", 10)),
        [ItemId.HerosFlameStaff] = Unleash("HeroFlameStaff", static () => Fill<FlameStaffLauncher>("FlameStaff", 14)),
        [ItemId.WindRod] = Unleash("WindRod", static () => Fill<WindProj>("WindRod", 1)),
        [ItemId.HerosWindRod] = Unleash("HeroWindRod", static () => Fill<WindProj>("HerosWindRod", 1)),

        // from the sky and from a relic
        [ItemId.StarChunk] = new(static _ => Release("Meteor", [Comets]), static () =>
        {
            // The same effect name as in the Release call of this entry.
            Warm("Meteor");
            // Comets is read here and again on use. If the attribute rises in between, Release
            // asks for more comets than were prepared for.
            Fill<Starburst>("Starburst", Comets);
        }) { Always = true },
        [ItemId.ChargedRelic] = new(item => Thunder(LaunchOrbs(item)), static () =>
        {
            // This entry starts its attack through LaunchOrbs and not through Release, so the
            // effect and its projectiles are both named here.
            Warm("LightningBall");
            AttackUtils.PreloadProjectiles("LightningBall", 25);
        }),
        [ItemId.SacredChime] = new(item => Thunder(CastSmiteBeamsCR(item)), static () => Fill<SmiteBeam>("SmiteBeam", 3)),
        [ItemId.HerosSacredChime] = new(item => Thunder(CastSmiteBeamsCR(item)), static () => Fill<SmiteBeam>("SmiteBeam", 6)),

        // scrolls
        [ItemId.MagicMissileScroll] = Scroll(SpellId.MagicMissile),
        [ItemId.BarrierScroll] = Scroll(SpellId.Barrier),
        [ItemId.RecoverScroll] = Scroll(SpellId.Recover),
        [ItemId.FireballScroll] = Scroll(SpellId.Fireball),
        [ItemId.LightningScroll] = Scroll(SpellId.Lightning),
        [ItemId.EnchantScroll] = Scroll(SpellId.Enchant),
        [ItemId.KnightsSoulShard] = Scroll(SpellId.GhostKnight),
        [ItemId.ChanceScroll] = new(static _ => Game.SpellM.DoRandomOwnedSpell())
            { IsUnlit = true, Needs = static () => Saved.ownedSpells.Any(static level => level > 0) },
        [ItemId.MagicTicket] = new(static _ => Hero.ResetCooldown(E.PlayerHUDActions.Spell, -1, setReady: true))
            { Needs = static () => Saved.curSpells.Any(static id => id != -1) },

        // for the pet
        [ItemId.PetTreat] = new(static _ => Game.PetM.DoPetAction()) { Needs = static () => Game.PetM.CanPetAct },
        [ItemId.GourmetPetTreat] = new(_ => StartRoutine(DoPetAction())) { Needs = static () => Game.PetM.CanPetAct },

        // for and against those on the road
        [ItemId.Hourglass] = new(static _ => SlowEverybody()),
        [ItemId.TastyBait] = new(static _ => LureRareMonster()),
        [ItemId.MagicAccordian] = new(static _ => Game.LevelM.SetLevel(increment: false, secretArea)),

        // learning
        [ItemId.SkillPointPot] = new(static _ =>
        {
            // Both counters go up by one, so the point counts as available and as a bonus. Always
            // is set, so a dead hero gets it too.
            Saved.skillPoints++;
            Saved.skillPointsBonus++;
            // Comes after both increments, so that the button is evaluated with the new point
            // already in the saved data.
            Hud.EvaluateSkillButton();
        }) { Always = true },
        [ItemId.GemOfXP] = new(item => StartRoutine(AddXpBurstsToPlayer(item))) { Always = true },
        [ItemId.EpicGemOfXP] = new(item => StartRoutine(AddXpBurstsToPlayer(item))) { Always = true },
        [ItemId.LegendaryGemOfXP] = new(item => StartRoutine(AddXpBurstsToPlayer(item))) { Always = true },

        // against the weather
        [ItemId.SunStone] = new(static _ => Ease(EnviroEffectType.Freeze, 30))
            { Always = true, Needs = static () => Blows(EnviroEffectType.Freeze) },
        [ItemId.SacredCharm] = new(static item => LiftCurse(item.values![0])) { Always = true },
        [ItemId.SpiritStone] = new(static item => ThinFog(item.values![0] / 100)) { Always = true, Needs = static () => Fog is not null },
        [ItemId.WaterSkin] = new(_ => StartRoutine(WaterBottleDrinkingCR(7, 5, 1, 0)))
            { Always = true, Needs = static () => Blows(EnviroEffectType.Dehydrate) },
        [ItemId.WaterOfLife] = new(_ => StartRoutine(WaterBottleDrinkingCR(7, 5, 0.7f, 20))) { Always = true },

        // until the next shop
        [ItemId.RulebreakersCharm] = new(_ => StartRoutine(DisableRulesOnCurrentSet())) { Always = true },
        [ItemId.EnchantedTorch] = new(item => StartRoutine(ReduceDamageForLevelSet(item))) { Always = true },
        [ItemId.QuicksilverShard] = new(item => StartRoutine(ReduceItemCoolDownForLevelSet(item))) { Always = true },
        [ItemId.GoodLuckSerum] = new(item => StartRoutine(BoostLuckForNextLevelSet(item))) { Always = true },
        [ItemId.ShadowSolution] = new(item => StartRoutine(BoostDodgeForNextLevelSet(item))) { Always = true },
        [ItemId.FightersRemedy] = new(item => StartRoutine(BoostAttackForNextLevelSet(item))) { Always = true },
    };

    /// <summary>
    /// False for what would be used up for nothing: a treat without a pet, a scroll without a spell, a stone against
    /// another weather.
    /// </summary>
    public bool WouldHaveEffect(int id) => !deeds.TryGetValue(id, out var deed) || deed.Needs?.Invoke() != false;

    /// <summary>Those that work only by being owned do nothing here.</summary>
    public void HandleUseItemExecution(int id, bool preInstantiate = false)
    {
        // Items that work just by being owned have no entry and end here, before their data is
        // looked up.
        if (!deeds.TryGetValue(id, out var deed)) return;
        var item = useItemData.useItemData[id];
        // An unlit deed gets no effect name, which skips the item's effect both when preparing and
        // when using it.
        string light = deed.IsUnlit ? "" : item.useFXPrefab;
        // Checked before the hero's life, so preparing works even while he isn't alive. It never
        // reaches Do.
        if (preInstantiate)
        {
            // Makes the effect once and hands it straight to Game.EffectDead under the name it was
            // made with. The name is tested first, so TakeEffect isn't called for the burst, which
            // is a sprite and not made this way. A null result is skipped.
            if (light is not ("" or burst) && TakeEffect(light) is { } made) Game.EffectDead(made, light);
            // Null for deeds that need nothing beyond the item's effect, such as drinks.
            deed.GetReady?.Invoke();
        }
        else if (deed.Always || Hero.isAlive)
        {
            // The burst is drawn where the hero is now, by FXManager. Other names go through
            // TakeEffect.
            if (light == burst) FXManager.SpawnAnimatedSprite(Game.PlayerPos, E.AnimatedSpriteType.Burst);
            else if (light != "") TakeEffect(light);
            // Not reached if the hero is dead and the deed isn't marked Always. The method returns
            // nothing, so the caller can't tell from it that the use was ignored.
            deed.Do(item);
        }
    }

    /// <summary>
    /// Compared with useFXPrefab from the item data, so the two texts must match exactly.
    /// </summary>
    const string burst = "fxBurst";
    const int secretArea = 6, scrollLevel = 4, firstComets = 15;

    /// <summary>
    /// The cast drops the fraction of the attribute before the base is added: 2.9 gives 2 + 15 =
    /// 17.
    /// </summary>
    static int Comets => (int)Game.GetAttrib(E.Attribs.MeteorCount) + firstComets;

    /// <summary>
    /// Handed to Unleash, which calls it after warming the battle effect of the same name.
    /// </summary>
    static void FillBrigade()
    {
        Fill<BombBrigade>("BombBrigade", 5);
        // The same type as above under another name, so it needs a request of its own.
        Fill<BombBrigade>("MegaBombBrigade", 2);
        Fill<Explosion>("Explosion", 5);
    }

    /// <summary>
    /// Leaves Always and IsUnlit unset, so a dead hero can't drink, and the item's own effect is
    /// shown.
    /// </summary>
    static Deed Drink(E.UseItemRestoreType what) => new(item => UseItemRestore(what, item));

    /// <summary>
    /// Damage is worked out on use, so it includes the current BombDamage bonus where the entry
    /// adds it. The function runs twice, for the hit and for the size, and must give the same
    /// result both times. Bomb divides by 50 and stops at 4: 150 damage gives size 3, and 250 would
    /// give 5 but is held at 4. The explosion name goes to both the throw and the preparation, so
    /// they stay in step.
    /// </summary>
    static Deed Lob(string bomb, Func<UseItemDef, float> damage, Func<float, float> size, string explosion = "") => new(
        item => Toss(bomb, damage(item), size(damage(item)), explosion),
        () => { Fill<ObjectLauncher>(bomb, 1); ObjectLauncher.PreloadExplosion(explosion); });

    /// <summary>A battle effect with the item's own numbers, or with those given here.</summary>
    static Deed Unleash(string effect, Action getReady, params float[] values) => new(
        item => Release(effect, values.Length > 0 ? values : item.values), () => { Warm(effect); getReady(); })
    { Always = true, IsUnlit = true };

    /// <summary>
    /// Casting and preparing pass the same spell and level, so that what is made ahead fits the
    /// cast. The level is the fixed scrollLevel, not one from the saved data, and the item's own
    /// values aren't used.
    /// </summary>
    static Deed Scroll(int spell) => new(
        _ => Game.SpellM.UseSpell(spell, isFreeCast: true, scrollLevel),
        () => Game.SpellM.UseSpell(spell, isFreeCast: true, scrollLevel, preInstantiate: true))
    { Always = true, IsUnlit = true };
}
