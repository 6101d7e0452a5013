using Tormalyn;

namespace Tests.Bot;

/// <summary>When somebody with sense uses what he carries.</summary>
static class ItemTactics
{
    const int crowd = 3;

    static readonly HashSet<int>
        heals = [0, 1, 17, 27, 4, 22, 30, 40, 71],
        gives = [2, 3, 18, 28],
        cures = [16],
        strengthens = [5, 6, 7, 8, 9, 10, 14, 37, 38],
        strikes = [11, 19, 20, 23, 24, 25, 29, 31, 34, 36, 39, 41, 44, 45, 46, 48, 49, 50, 51, 58, 59, 60, 64, 65, 67, 68, 70, 75, 76];

    /// <summary>
    /// Drinks before it is too late, and saves his bombs for a boss or for a crowd. Where a boss waits, he keeps for
    /// him what he can.
    /// </summary>
    public static bool ShouldUse(UseItemDef item, Skill skill)
    {
        var hero = Game.PlayerM;
        if (heals.Contains(item.id)) return hero.GetStaminaPercent() < skill.DrinksAt;
        if (gives.Contains(item.id))
            return !ScreenState.IsBossAhead() && hero.magic < Game.SpellM.GetSpellCost(Math.Max(PlayerManager.CurPlayer.curSpells[0], 0));
        if (cures.Contains(item.id)) return hero.curStatusEffects.Exists(effect => effect.isNegative);
        if (!skill.Casts) return false;
        return strikes.Contains(item.id) ? ScreenState.IsBossInLine() || !ScreenState.IsBossAhead() && ScreenState.CountEnemiesWithin(5) >= crowd
            : strengthens.Contains(item.id) && ScreenState.IsBossInLine();
    }
}
