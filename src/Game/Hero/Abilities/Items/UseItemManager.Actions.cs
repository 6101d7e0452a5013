#pragma warning disable format // Keep the settings of each action indented below it.
using static Tormalyn.E.UseItemRestoreType;

namespace Tormalyn;

/// <summary>The table of the actions that happen when the hero uses an item.</summary>
public sealed partial class UseItemManager
{
    const string burstEffect = "fxBurst";

    /// <summary>The level that the Magic Accordian takes the hero to.</summary>
    const int secretLevelId = 6;

    /// <summary>
    /// The level at which scrolls cast their spells, regardless of the level that the hero has learned.
    /// </summary>
    const int scrollSpellLevel = 4;
    const int baseCometCount = 15;

    /// <summary>The action that happens when the hero uses an item.</summary>
    /// <param name="Preload">
    /// Creates the objects that the item needs. Called before a run, so that the first use of the item causes no delay.
    /// </param>
    sealed record ItemAction(Action<UseItemDef> Execute, Action? Preload = null)
    {
        /// <summary>True if the item also works while the hero is dead.</summary>
        public bool WorksAfterDeath { get; init; }

        /// <summary>
        /// True if the item's own visual effect isn't shown. It would only cover the spell or attack that the item
        /// starts.
        /// </summary>
        public bool HidesItemEffect { get; init; }

        /// <summary>
        /// Returns false while the item would have no effect. Null if the item can be used at any time.
        /// </summary>
        public Func<bool>? IsUseful { get; init; }
    }

    Dictionary<int, ItemAction> itemActions = [];

    static int CometCount => (int)Game.GetAttrib(E.Attribs.MeteorCount) + baseCometCount;

    /// <summary>Returns true if something happens when the hero uses the item.</summary>
    public bool HasAction(int id) => itemActions.ContainsKey(id);

    /// <summary>
    /// Returns false if using the item would be a waste. Examples are a pet treat if the hero has no pet, and a stone
    /// against the cold if it isn't cold.
    /// </summary>
    public bool WouldHaveEffect(int id) =>
        !itemActions.TryGetValue(id, out var action) || action.IsUseful is null || action.IsUseful();

    /// <summary>
    /// Applies an item's effect. Does nothing for items that help the hero without being used.
    /// </summary>
    /// <param name="preInstantiate">If true, only creates the objects that the item needs, without using it.</param>
    public void HandleUseItemExecution(int id, bool preInstantiate = false)
    {
        if (!itemActions.TryGetValue(id, out var action)) return;

        var item = useItemData.useItemData[id];
        string visualEffect = action.HidesItemEffect ? "" : item.useFXPrefab;
        if (preInstantiate)
        {
            bool hasPooledEffect = visualEffect is not ("" or burstEffect);
            if (hasPooledEffect && ShowEffectAtHero(visualEffect) is { } effect) Game.EffectDead(effect, visualEffect);
            action.Preload?.Invoke();
        }
        else if (action.WorksAfterDeath || Hero.isAlive)
        {
            if (visualEffect == burstEffect) FXManager.SpawnAnimatedSprite(Game.PlayerPos, E.AnimatedSpriteType.Burst);
            else if (visualEffect != "") ShowEffectAtHero(visualEffect);
            action.Execute(item);
        }
    }

    protected override void OnCreate() => itemActions = new()
    {
        // Drinks and food
        [ItemId.HPPotion] = CreateRestoreAction(stamina),
        [ItemId.WarriorsDrink] = CreateRestoreAction(stamina),
        [ItemId.HPVial] = CreateRestoreAction(stamina),
        [ItemId.KnightsDraught] = CreateRestoreAction(stamina),
        [ItemId.ManaPot] = CreateRestoreAction(magic),
        [ItemId.MagesJuice] = CreateRestoreAction(magic),
        [ItemId.ManaVial] = CreateRestoreAction(magic),
        [ItemId.WarlocksTonic] = CreateRestoreAction(magic),
        [ItemId.Elixir] = CreateRestoreAction(both),
        [ItemId.Latte] = CreateRestoreAction(both),
        [ItemId.Megalixir] = CreateRestoreAction(both),
        [ItemId.BottleONog] = CreateRestoreAction(both),
        [ItemId.Antidote] = CreateRestoreAction(statusAilment),
        [ItemId.MagicalApple] = new(RestoreLowerValue) { WorksAfterDeath = true },

        // Temporary bonuses
        [ItemId.GrindStone] = new(static _ => AddPlayerEffect(PlayerEffectId.DamageBuff)),
        [ItemId.ArmorPolish] = new(static _ => AddPlayerEffect(PlayerEffectId.DefenseBuff)),
        [ItemId.CloverCookie] = new(static _ => AddPlayerEffect(PlayerEffectId.LuckBuff)),
        [ItemId.HolyGel] = new(static _ => AddPlayerEffect(PlayerEffectId.Invincibility)),
        [ItemId.FunkyMushroom] = new(static _ => AddPlayerEffect(ZelkRand.Bool() ? PlayerEffectId.Growth : PlayerEffectId.Shrinkage)),
        [ItemId.SmokeBomb] = new(HideInSmoke),
        [ItemId.NRGDrink] = new(BoostSpeed),
        [ItemId.ColossusPotion] = new(static item =>
            CustomEffect(item, E.Attribs.Damage, E.Attribs.PlayerScale, isPercent0: true, isPercent1: false, "Collosus Potion")),
        [ItemId.PoisonAmpule] = new(static item =>
            CustomEffect(item, E.Attribs.Poison, E.Attribs.PoisonDamage, isPercent0: false, isPercent1: false, "Posion Ampule")),

        // Bombs. The size of most explosions depends on their damage.
        [ItemId.Bomb] = CreateBombAction("Bomb",
            static item => GetValue(item) + Game.GetAttrib(E.Attribs.BombDamage), static damage => MathF.Min(damage / 50, 4)),
        [ItemId.MegaBomb] = CreateBombAction("MegaBomb",
            static item => GetValue(item) + Game.GetAttrib(E.Attribs.BombDamage), static damage => MathF.Min(damage / 35, 5)),
        [ItemId.HolyBomb] = CreateBombAction("HolyBomb", GetValue, static damage => MathF.Min(damage / 50, 4), "ExplosionHoly"),
        [ItemId.OrnamentBomb] = CreateBombAction("OrnamentBomb", GetValue, static _ => 1, "ExplosionSnowMan"),
        // Intended: the maximum damage is 500, although the item's row in UseItemData says 300.
        [ItemId.BombBrigade] = CreateBattleEffectAction("BombBrigade", PreloadBombBrigade, 20, 100, 500),

        // Projectiles
        [ItemId.Shuriken] = new(ThrowShuriken, static () => AttackUtils.PreloadProjectiles("NinjaStar", 1)),
        [ItemId.DoomSkull] = new(ShootSkulls, static () => AttackUtils.PreloadProjectiles("Death", 3)),
        [ItemId.Snowball] = new(static item => CreateBattleEffect("Snowball", [3, GetValue(item)]), static () =>
        {
            PreloadBattleEffect("Snowball");
            AttackUtils.PreloadProjectiles("Snowball", 1);
        }),
        [ItemId.ThrowingAxes] = CreateBattleEffectAction("ThrowingAxe", static () => AttackUtils.PreloadProjectiles("ThrowingAxe", 3)),
        [ItemId.DaggerFan] = CreateBattleEffectAction("DaggerFan", static () => AttackUtils.PreloadProjectiles("DaggerFan", 10)),
        [ItemId.ApprenticesBow] = CreateBattleEffectAction("HerosBow", static () => Preload<HerosBowLauncher>("HerosBow", 3)),
        [ItemId.HerosBow] = CreateBattleEffectAction("HerosBowEpic", static () => Preload<HerosBowLauncher>("HerosBowEpic", 5)),
        [ItemId.BasicSlingshot] = CreateBattleEffectAction("SlingShot", static () => Preload<SlingShotLauncher>("SlingShot", 1)),
        [ItemId.HerosSlingshot] = CreateBattleEffectAction("SlingShotEpic", static () => Preload<SlingShotLauncher>("SlingShotEpic", 3)),
        [ItemId.WoodenBoomerang] = CreateBattleEffectAction("BoomerangBasic", static () => Preload<BoomerangLauncher>("BoomerangBasic", 1)),
        [ItemId.HerosBoomerang] = CreateBattleEffectAction("Boomerang", static () => Preload<BoomerangLauncher>("Boomerang", 1)),
        [ItemId.FlameStaff] = CreateBattleEffectAction("FlameStaff", static () => Preload<FlameStaffLauncher>("FlameStaff", 10)),
        [ItemId.HerosFlameStaff] = CreateBattleEffectAction("HeroFlameStaff", static () => Preload<FlameStaffLauncher>("FlameStaff", 14)),
        [ItemId.WindRod] = CreateBattleEffectAction("WindRod", static () => Preload<WindProj>("WindRod", 1)),
        [ItemId.HerosWindRod] = CreateBattleEffectAction("HeroWindRod", static () => Preload<WindProj>("HerosWindRod", 1)),

        // Attacks with comets, lightning and beams
        [ItemId.StarChunk] = new(static _ => CreateBattleEffect("Meteor", [CometCount]), static () =>
        {
            PreloadBattleEffect("Meteor");
            Preload<Starburst>("Starburst", CometCount);
        }) { WorksAfterDeath = true },
        [ItemId.ChargedRelic] = new(item => StartLightningAttack(LaunchOrbs(item)), static () =>
        {
            PreloadBattleEffect("LightningBall");
            AttackUtils.PreloadProjectiles("LightningBall", 25);
        }),
        [ItemId.SacredChime] = new(item => StartLightningAttack(CastSmiteBeamsCR(item)), static () => Preload<SmiteBeam>("SmiteBeam", 3)),
        [ItemId.HerosSacredChime] = new(item => StartLightningAttack(CastSmiteBeamsCR(item)), static () => Preload<SmiteBeam>("SmiteBeam", 6)),

        // Scrolls and other items for spells
        [ItemId.MagicMissileScroll] = CreateSpellAction(SpellId.MagicMissile),
        [ItemId.BarrierScroll] = CreateSpellAction(SpellId.Barrier),
        [ItemId.RecoverScroll] = CreateSpellAction(SpellId.Recover),
        [ItemId.FireballScroll] = CreateSpellAction(SpellId.Fireball),
        [ItemId.LightningScroll] = CreateSpellAction(SpellId.Lightning),
        [ItemId.EnchantScroll] = CreateSpellAction(SpellId.Enchant),
        [ItemId.KnightsSoulShard] = CreateSpellAction(SpellId.GhostKnight),
        [ItemId.ChanceScroll] = new(static _ => Game.SpellM.DoRandomOwnedSpell())
            { HidesItemEffect = true, IsUseful = static () => SavedHero.ownedSpells.Any(static level => level > 0) },
        [ItemId.MagicTicket] = new(static _ => Hero.ResetCooldown(E.PlayerHUDActions.Spell, index: -1, setReady: true))
            { IsUseful = static () => SavedHero.curSpells.Any(static id => id != -1) },

        // Pet treats
        [ItemId.PetTreat] = new(static _ => Game.PetM.DoPetAction()) { IsUseful = static () => Game.PetM.CanPetAct },
        [ItemId.GourmetPetTreat] = new(_ => StartRoutine(DoPetAction())) { IsUseful = static () => Game.PetM.CanPetAct },

        // Items that affect enemies or the level
        [ItemId.Hourglass] = new(static _ => SlowAllEnemies()),
        [ItemId.TastyBait] = new(static _ => SpawnRareEnemy()),
        [ItemId.MagicAccordian] = new(static _ => Game.LevelM.SetLevel(increment: false, secretLevelId)),

        // Skill points and experience
        [ItemId.SkillPointPot] = new(static _ =>
        {
            Game.SkillM.AddBonusPoints(1);
            Hud.EvaluateSkillButton();
        }) { WorksAfterDeath = true },
        [ItemId.GemOfXP] = new(item => StartRoutine(AddXpBurstsToPlayer(item))) { WorksAfterDeath = true },
        [ItemId.EpicGemOfXP] = new(item => StartRoutine(AddXpBurstsToPlayer(item))) { WorksAfterDeath = true },
        [ItemId.LegendaryGemOfXP] = new(item => StartRoutine(AddXpBurstsToPlayer(item))) { WorksAfterDeath = true },

        // Protection from the weather
        [ItemId.SunStone] = new(static _ => ReduceWeatherEffect(EnviroEffectType.Freeze, 30))
            { WorksAfterDeath = true, IsUseful = static () => IsCurrentWeather(EnviroEffectType.Freeze) },
        [ItemId.SacredCharm] = new(static item => ReduceCurse(item.values![0])) { WorksAfterDeath = true },
        [ItemId.SpiritStone] = new(static item => SetFogDensity(item.values![0] / 100))
            { WorksAfterDeath = true, IsUseful = static () => GetFog() is not null },
        [ItemId.WaterSkin] = new(_ => StartRoutine(WaterBottleDrinkingCR(7, 5, 1, 0)))
            { WorksAfterDeath = true, IsUseful = static () => IsCurrentWeather(EnviroEffectType.Dehydrate) },
        [ItemId.WaterOfLife] = new(_ => StartRoutine(WaterBottleDrinkingCR(7, 5, 0.7f, 20))) { WorksAfterDeath = true },

        // Bonuses in a dungeon that last until the next shop
        [ItemId.RulebreakersCharm] = new(_ => StartRoutine(DisableRulesOnCurrentSet())) { WorksAfterDeath = true },
        [ItemId.EnchantedTorch] = new(item => StartRoutine(ReduceDamageForLevelSet(item))) { WorksAfterDeath = true },
        [ItemId.QuicksilverShard] = new(item => StartRoutine(ReduceItemCoolDownForLevelSet(item))) { WorksAfterDeath = true },
        [ItemId.GoodLuckSerum] = new(item => StartRoutine(BoostLuckForNextLevelSet(item))) { WorksAfterDeath = true },
        [ItemId.ShadowSolution] = new(item => StartRoutine(BoostDodgeForNextLevelSet(item))) { WorksAfterDeath = true },
        [ItemId.FightersRemedy] = new(item => StartRoutine(BoostAttackForNextLevelSet(item))) { WorksAfterDeath = true },
    };

    static ItemAction CreateRestoreAction(E.UseItemRestoreType type) => new(item => UseItemRestore(type, item));

    /// <summary>Creates the action of an item that throws a bomb.</summary>
    /// <param name="getSize">Returns the size of the explosion for a given damage.</param>
    /// <param name="explosionName">The name of the explosion, or "" for the normal one.</param>
    static ItemAction CreateBombAction(
        string bombName, Func<UseItemDef, float> getDamage, Func<float, float> getSize, string explosionName = "")
    {
        return new ItemAction(Throw, PreloadBomb);

        void Throw(UseItemDef item) => LaunchBomb(bombName, getDamage(item), getSize(getDamage(item)), explosionName);

        void PreloadBomb()
        {
            Preload<ObjectLauncher>(bombName, 1);
            ObjectLauncher.PreloadExplosion(explosionName);
        }
    }

    /// <summary>Creates the action of an item that starts a battle effect.</summary>
    /// <param name="preloadObjects">Creates the objects that the battle effect needs, before the first use.</param>
    /// <param name="values">
    /// The input values of the battle effect. If there are none, those of the item are used.
    /// </param>
    static ItemAction CreateBattleEffectAction(string effectName, Action preloadObjects, params float[] values)
    {
        return new ItemAction(Start, PreloadAll) { WorksAfterDeath = true, HidesItemEffect = true };

        void Start(UseItemDef item) => CreateBattleEffect(effectName, values.Length > 0 ? values : item.values);

        void PreloadAll()
        {
            PreloadBattleEffect(effectName);
            preloadObjects();
        }
    }

    /// <summary>Creates the action of an item that casts a spell.</summary>
    static ItemAction CreateSpellAction(int spellId)
    {
        return new ItemAction(Cast, PreloadSpell) { WorksAfterDeath = true, HidesItemEffect = true };

        void Cast(UseItemDef item) => Game.SpellM.UseSpell(spellId, isFreeCast: true, scrollSpellLevel);

        void PreloadSpell() => Game.SpellM.UseSpell(spellId, isFreeCast: true, scrollSpellLevel, preInstantiate: true);
    }

    static void PreloadBombBrigade()
    {
        Preload<BombBrigade>("BombBrigade", 5);
        Preload<BombBrigade>("MegaBombBrigade", 2);
        Preload<Explosion>("Explosion", 5);
    }
}
