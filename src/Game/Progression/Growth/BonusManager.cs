namespace Tormalyn;

/// <summary>
/// Rewards for breadth: much gear, mastered spells, many days in a row. Each works from the key item on that belongs to
/// it.
/// </summary>
public class BonusManager
{
    /// <summary>
    /// The step that each has reached, as it was when last looked at. In a run they stay as they are.
    /// </summary>
    public int[]? bonusStatus;

    int heroOfStatus;

    public BonusDef GetBonusDef(int id) => Game.Data.bonuses.bonusData[id];
    public BonusDef GetBonusDef(E.PlayerBonuses bonus) => GetBonusDef((int)bonus);

    public int GetBonusStatus(E.PlayerBonuses bonus)
    {
        var row = GetBonusDef(bonus);
        if (row.requireKeyItem != -1 && Game.KeyItemM.GetKeyItemLevel(row.requireKeyItem) == 0) return 0;
        int has = Measure(bonus), step = 0;
        for (int i = 0; i < row.reqValues.Length; i++)
            if (has >= row.reqValues[i]) step = i;
        return step;
    }

    static int Measure(E.PlayerBonuses bonus) => bonus switch
    {
        E.PlayerBonuses.Gear => PlayerManager.CurPlayer.ownedGear.Count(owned => owned),
        E.PlayerBonuses.Spells => Game.Data.spells.spellData.Count(spell => spell.GetIsMaxed()),
        E.PlayerBonuses.Logins => PlayerManager.CurPlayer.LoginInfo.LoginStreak,
        _ => 0,
    };

    public void CacheBonusStatus()
    {
        heroOfStatus = PlayerManager.CurPlayerIndex;
        bonusStatus = [.. Game.Data.bonuses.bonusData.Select(row => GetBonusStatus(row.bonus))];
    }

    int[] Cached()
    {
        if (bonusStatus is null || heroOfStatus != PlayerManager.CurPlayerIndex) CacheBonusStatus();
        return bonusStatus!;
    }

    public int GetCachedBonusStatus(E.PlayerBonuses bonus) => Cached()[(int)bonus];
    public int GetActiveBonusCount() => Cached().Count(step => step > 0);

    public float GetAttribValue(E.Attribs attrib)
    {
        float sum = 0;
        var steps = Cached();
        foreach (var row in Game.Data.bonuses.bonusData)
        {
            if (!row.enabled || steps[row.id] <= 0) continue;
            for (int i = 0; i < row.attribs.Length; i++)
                if (row.attribs[i] == attrib) sum += row.attribValues[i, steps[row.id]];
        }
        return sum;
    }
}
