using Tormalyn;

namespace Tests.Bot;

/// <summary>Decides when a sensible player uses an item.</summary>
static class ItemTactics
{
    /// <summary>The number of enemies for which an attack item is worth using.</summary>
    const int minEnemyCount = 3;

    static readonly HashSet<int> healthItems =
    [
        ItemId.HPPotion, ItemId.WarriorsDrink, ItemId.HPVial, ItemId.KnightsDraught, ItemId.Elixir, ItemId.MagicalApple,
        ItemId.Latte, ItemId.Megalixir, ItemId.BottleONog,
    ];

    static readonly HashSet<int> manaItems = [ItemId.ManaPot, ItemId.MagesJuice, ItemId.ManaVial, ItemId.WarlocksTonic];

    static readonly HashSet<int> cures = [ItemId.Antidote];

    static readonly HashSet<int> buffItems =
    [
        ItemId.GrindStone, ItemId.ArmorPolish, ItemId.NRGDrink, ItemId.SmokeBomb, ItemId.CloverCookie, ItemId.Hourglass,
        ItemId.HolyGel, ItemId.ColossusPotion, ItemId.PoisonAmpule,
    ];

    static readonly HashSet<int> attackItems =
    [
        ItemId.StarChunk, ItemId.Shuriken, ItemId.Bomb, ItemId.MegaBomb, ItemId.DoomSkull, ItemId.Snowball,
        ItemId.HolyBomb, ItemId.MagicMissileScroll, ItemId.ThrowingAxes, ItemId.FireballScroll, ItemId.ChargedRelic,
        ItemId.LightningScroll, ItemId.BombBrigade, ItemId.KnightsSoulShard, ItemId.ChanceScroll, ItemId.DaggerFan,
        ItemId.ApprenticesBow,
        ItemId.BasicSlingshot, ItemId.WoodenBoomerang, ItemId.HerosBow, ItemId.HerosSlingshot, ItemId.HerosBoomerang,
        ItemId.FlameStaff, ItemId.HerosFlameStaff, ItemId.SacredChime, ItemId.HerosSacredChime, ItemId.OrnamentBomb,
        ItemId.WindRod, ItemId.HerosWindRod,
    ];

    /// <summary>
    /// Returns true if it makes sense to use the item now. If the level ends with a boss, the player saves attack items
    /// and mana potions for the boss.
    /// </summary>
    public static bool ShouldUse(UseItemDef item, Skill skill)
    {
        var hero = Game.PlayerM;
        if (healthItems.Contains(item.id)) return hero.GetStaminaPercent() < skill.DrinksAt;
        if (manaItems.Contains(item.id)) return !ScreenState.WillBossAppear() && !CanCastFirstSpell();
        if (cures.Contains(item.id)) return hero.curStatusEffects.Exists(effect => effect.isNegative);
        if (!skill.Casts) return false;

        if (attackItems.Contains(item.id))
        {
            if (ScreenState.IsBossInLineOfFire()) return true;
            return !ScreenState.WillBossAppear() && ScreenState.CountEnemiesWithin(5) >= minEnemyCount;
        }
        return buffItems.Contains(item.id) && ScreenState.IsBossInLineOfFire();
    }

    static bool CanCastFirstSpell()
    {
        int spell = Math.Max(PlayerManager.CurPlayer.curSpells[0], 0);
        return Game.PlayerM.magic >= Game.SpellM.GetSpellCost(spell);
    }
}
