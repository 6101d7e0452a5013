namespace Tormalyn;

/// <summary>
/// Manages collection bonuses. They increase the hero's attributes if he owns a lot of gear, has mastered many spells
/// or has played many days in a row. Each bonus requires a key item.
/// </summary>
public class BonusManager
{
    /// <summary>
    /// The cached level of each bonus. It is not updated during a run, so that the hero's attributes don't change.
    /// </summary>
    public int[]? bonusStatus;

    /// <summary>Index of the hero to whom <see cref="bonusStatus"/> belongs.</summary>
    int cachedPlayerIndex;

    public BonusDef GetBonusDef(int id) => Game.Data.bonuses.bonusData[id];
    public BonusDef GetBonusDef(E.PlayerBonuses bonus) => GetBonusDef((int)bonus);

    /// <summary>Returns the current level of a bonus, or 0 if the hero doesn't have its key item.</summary>
    public int GetBonusStatus(E.PlayerBonuses bonus)
    {
        var definition = GetBonusDef(bonus);
        bool requiresKeyItem = definition.requireKeyItem != -1;
        if (requiresKeyItem && Game.KeyItemM.GetKeyItemLevel(definition.requireKeyItem) == 0) return 0;

        int progress = GetProgress(bonus);
        int level = 0;
        for (int i = 0; i < definition.reqValues.Length; i++)
        {
            if (progress >= definition.reqValues[i]) level = i;
        }
        return level;
    }

    static int GetProgress(E.PlayerBonuses bonus) => bonus switch
    {
        E.PlayerBonuses.Gear => PlayerManager.CurPlayer.ownedGear.Count(isOwned => isOwned),
        E.PlayerBonuses.Spells => Game.Data.spells.spellData.Count(spell => spell.GetIsMaxed()),
        E.PlayerBonuses.Logins => PlayerManager.CurPlayer.LoginInfo.LoginStreak,
        _ => 0,
    };

    public void CacheBonusStatus()
    {
        cachedPlayerIndex = PlayerManager.CurPlayerIndex;
        bonusStatus = [.. Game.Data.bonuses.bonusData.Select(definition => GetBonusStatus(definition.bonus))];
    }

    int[] GetCachedLevels()
    {
        if (bonusStatus is null || cachedPlayerIndex != PlayerManager.CurPlayerIndex) CacheBonusStatus();
        return bonusStatus!;
    }

    public int GetCachedBonusStatus(E.PlayerBonuses bonus) => GetCachedLevels()[(int)bonus];
    public int GetActiveBonusCount() => GetCachedLevels().Count(level => level > 0);

    /// <summary>Returns the sum of all collection bonuses for an attribute.</summary>
    public float GetAttribValue(E.Attribs attrib)
    {
        float sum = 0;
        int[] levels = GetCachedLevels();
        foreach (var definition in Game.Data.bonuses.bonusData)
        {
            int level = levels[definition.id];
            if (!definition.enabled || level <= 0) continue;
            for (int i = 0; i < definition.attribs.Length; i++)
            {
                if (definition.attribs[i] == attrib) sum += definition.attribValues[i, level];
            }
        }
        return sum;
    }
}
