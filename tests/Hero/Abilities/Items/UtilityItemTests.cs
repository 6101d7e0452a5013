using Tormalyn;

namespace Tests.Hero;

/// <summary>
/// Items that neither heal nor attack, but affect the pet, the weather, spells or the rules of a dungeon.
/// </summary>
public class UtilityItemTests : HeroTestBase
{
    static void Use(int id) => Game.UseItemM.UseItem(id, forceUse: true);

    static Enemy Goblin => Game.IterateEnemies().First(foe => foe is { IsStationary: false, IsPickup: false });

    static readonly Dictionary<int, (Action Before, Func<float> Sign, float Change, float Seconds)> deeds = new()
    {
        [ItemId.Hourglass] = (() => _ = new Crowd(1), () => Goblin.GetModifiedSpeed() / Goblin.curSpeed, -0.5f, 0),
        [ItemId.TastyBait] = (() => { }, () =>
            Game.IterateEnemies().Count(foe => foe.definition.GetID() == (int)E.RareEnemies.GoldenPigeon), 1, 0),
        [ItemId.MagicAccordian] = (() => Game.LevelM.Init(Game.ActiveGameMode!), () => Game.LevelM.curLevelDef!.id == 6 ? 1 : 0, 1, 0),
        [ItemId.Antidote] = (() => Game.StatusEffectM.AddPlayerEffect(PlayerEffectId.Poison, checkResist: false), () =>
            Vell.curStatusEffects.Count, -1, 0),
        [ItemId.SkillPointPot] = (() => { }, () => SavedHero.skillPoints, 1, 0),
        [ItemId.PetTreat] = (SendFairy, () => Vell.stamina, 7, 1),
        [ItemId.GourmetPetTreat] = (SendFairy, () => Vell.stamina, 21, 2.5f),
        [ItemId.MagicTicket] = (() => (SavedHero.curSpells[0], Vell.spellCooldowns[0]) =
            (SpellId.Recover, 9), () => Vell.spellCooldowns[0], -9, 0),
        [ItemId.RecoverScroll] = (() => Vell.stamina = 100, () => Vell.stamina > 100 ? 1 : 0, 1, 2),
        [ItemId.EnchantScroll] = (() => { }, () => Vell.curStatusEffects.Count > 0 ? 1 : 0, 1, 0.5f),
        [ItemId.BarrierScroll] = (() => { }, () => Vell.curStatusEffects.Count > 0 ? 1 : 0, 1, 0.5f),
        [ItemId.SunStone] = (() => Blow(EnviroEffectType.Freeze, 20), () => EnviroEffect.curAmount, -20, 0),
        [ItemId.WaterSkin] = (() => Blow(EnviroEffectType.Dehydrate, 50), () => EnviroEffect.curAmount, -35, 8),
        [ItemId.WaterOfLife] = (() => Blow(EnviroEffectType.Dehydrate, 50), () => EnviroEffect.curAmount + Vell.stamina / 1000, -34.86f, 6),
        [ItemId.SacredCharm] = (() => Blow(EnviroEffectType.Cursed, 50), () => EnviroEffect.curAmount, -20, 0),
        [ItemId.GemOfXP] = (() => SavedHero.level = 90, () => SavedHero.xp, 5000, 5),
    };

    static void SendFairy()
    {
        // At her highest level, the fairy heals 4 to 7 points. With a minimum of 7, the result is certain.
        (SavedHero.PetInfo.petLevels[PetId.Fairy], SavedHero.PetInfo.curPet) = (6, PetId.Fairy);
        Game.PetM.GetPetByID(PetId.Fairy)!.values1[5] = 7;
        Game.PetM.SpawnPet();
        Vell.stamina = 500;
        RunSeconds(2);
    }

    static void Blow(EnviroEffectType type, float amount)
    {
        Game.EnviroM.SetEnviroEffect(new() { useEnviroEffect = true, type = type, prefabSpawnChance = 0, increment = 0 });
        (EnviroEffect.curAmount, Vell.stamina) = (amount, 500);
    }

    public static TheoryData<int> Ids => [.. deeds.Keys];

    [Theory, MemberData(nameof(Ids))]
    public void Utility_item_has_its_effect(int id)
    {
        var (before, sign, change, seconds) = deeds[id];
        before();
        float old = sign();
        Use(id);
        RunSeconds(seconds);
        Assert.Equal(change, sign() - old, 0.02f);
    }

    [Fact]
    public void Dungeon_items_last_until_the_next_shop_or_the_end_of_the_run()
    {
        Game.StopGame();
        RunSeconds(1);
        Game.AllocateDungeonDirect(0, 3, 3000);
        var dungeon = Game.DailyDungeon!;
        var mode = dungeon.curLevSet._GameModeDef;
        Game.StartGame(mode);
        Game.LevelM.Stop();
        mode.modeRules[(int)ModeRules.NoPets] = 1;
        string before = Worth();
        foreach (bool isOver in new[] { false, true })
        {
            // Using an item twice must have the same effect as using it once, and end in the same way.
            foreach (int id in new[]
            {
                ItemId.RulebreakersCharm, ItemId.EnchantedTorch, ItemId.QuicksilverShard, ItemId.FightersRemedy, ItemId.RulebreakersCharm,
                ItemId.EnchantedTorch, ItemId.QuicksilverShard, ItemId.FightersRemedy, ItemId.GoodLuckSerum, ItemId.ShadowSolution,
            }) Use(id);
            RunFrames(2);
            Assert.Equal((0.9f, 1.1f, 7.5f), (Vell.damageReduction, Vell.damageModifier, Game.UseItemM.GetItemCooldown(ItemId.HPPotion)));
            Assert.False(Game.GetRule(ModeRules.NoPets));
            string boosted = Worth();
            Assert.NotEqual(before, boosted);
            // The Lich's stare removes buffs like this, but the effects of these items stay.
            Game.StatusEffectM.RemovePlayerEffect(-1, all: true, positiveOnly: true);
            Assert.Equal(boosted, Worth());
            if (isOver) Game.StopGame();
            else dungeon.curLevelSetIncrement++;
            RunSeconds(1);
            Assert.Equal(1, mode.modeRules[(int)ModeRules.NoPets]);
            if (!isOver) Assert.Equal(before, Worth());
        }
        Assert.Equal(15, Game.UseItemM.GetItemCooldown(ItemId.HPPotion));

        static string Worth() =>
            $"{Vell.damageReduction} {Vell.damageModifier} {Game.UseItemM.GetItemCooldown(ItemId.HPPotion)} {Game.GetAttrib(E.Attribs.Luck)} {Game.GetAttrib(E.Attribs.Dodge)}";
    }
}
