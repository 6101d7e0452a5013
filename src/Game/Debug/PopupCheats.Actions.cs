namespace Tormalyn;

/// <summary>
/// The actions of the buttons. Most of them add an amount to a value, but some amounts have a special meaning: 0 resets
/// the value, and -1 usually sets it to its maximum.
/// </summary>
public sealed partial class PopupCheats
{
    const int highestLevel = 200;

    public void UseItemQuantity(int amount) => ChangeAll(player.ownedUseItems, amount, static _ => 9999);
    public void SpellQuantity(int amount) => ChangeAll(player.ownedSpells, amount, static _ => 10);
    public void SkillsQuantity(int amount) => ChangeAll(player.ownedSkills, amount, GetHighestSkillLevel);
    public void Pets(int amount) => ChangeAll(player.PetInfo.petLevels, amount, static _ => 5);

    /// <summary>
    /// Adds the amount to all values of a list. 0 resets the values, and -1 sets them to the maximum.
    /// </summary>
    static void ChangeAll(List<int> values, int amount, Func<int, int> getMaximum)
    {
        for (int id = 0; id < values.Count; id++)
        {
            values[id] = amount switch
            {
                -1 => getMaximum(id),
                0 => 0,
                _ => values[id] + amount,
            };
        }
    }

    static int GetHighestSkillLevel(int id) => Game.SkillM.GetSkillById(id)?.GetPropsMaxPoints() ?? 0;

    public void AchieveQuantity(int amount)
    {
        const int almostComplete = -999;
        foreach (var achievement in Game.Data.achievements.achievementData)
        {
            player.achievementProgress[achievement.id] = amount switch
            {
                almostComplete => achievement.GetGoalQuantity() - 1,
                0 => 0,
                _ => player.achievementProgress[achievement.id] + amount,
            };
        }
    }

    public void UnlockGear(bool isOwned)
    {
        for (int id = 0; id < player.ownedGear.Count; id++) player.ownedGear[id] = isOwned;
    }

    /// <summary>
    /// Adds levels to all legendary gear. 0 removes all gear, -1 sets the highest level, and other amounts also unlock
    /// all gear.
    /// </summary>
    public void LegendaryGear(int amount)
    {
        for (int id = 0; id < player.ownedGear.Count; id++)
        {
            if (amount != -1) player.ownedGear[id] = amount != 0;

            bool isLegendary = Game.GearM.GetGearByID(id) is { legendaryLevelCount: not 0 };
            if (!isLegendary) continue;
            player.legendaryGearLevels[id] = amount switch
            {
                -1 => GearManager.maxLegendaryLevel,
                0 => 1,
                _ => player.legendaryGearLevels[id] + amount,
            };
        }
    }

    public void CurrencyAlter(E.Currency currency, int amount)
    {
        const int maximum = 99999999;
        switch (currency, amount)
        {
            case (E.Currency.Gold, 0 or -1):
                player.currentGold = amount == 0 ? 0 : maximum;
                break;
            case (E.Currency.Epic, 0 or -1):
                player.currencyEpicCoins = amount == 0 ? 0 : maximum;
                break;
            case (E.Currency.Tickets, 0):
                player.currencyChallengeTickets = 0;
                break;
            default:
                Game.PlayerM.IncreaseCurrency(currency, amount);
                break;
        }
    }

    void ChangeLevel(int amount) => player.level = Math.Clamp(player.level + amount, 0, highestLevel);

    public void PlayerLegendLevel(int amount) =>
        player.LegendInfo.legendLevel = amount == 0 ? 0 : player.LegendInfo.legendLevel + amount;

    /// <summary>Changes one of the hero's lifetime statistics.</summary>
    public void StatAlter(E.StatsOverall stat, int amount) =>
        player.statsOverall[(int)stat] = amount == 0 ? 0 : player.statsOverall[(int)stat] + amount;

    public void QuestAlter(int amount)
    {
        foreach (var quest in PlayerManager.CurPlayer.crusades) CrusadeManager.UpdateProgress(quest.type, amount);
    }

    static void GenerateNewQuests()
    {
        var hero = PlayerManager.CurPlayer;
        hero.crusades = [.. CrusadeManager.GenerateDailyCrusades(hero, (int)Time.Now)];
    }

    public void DailyDungeonDistAlter(int amount)
    {
        var dungeon = Game.CurDungeonInfo;
        dungeon.AccumulatedDistance = amount == 0 ? 0 : dungeon.AccumulatedDistance + amount;
    }

    /// <summary>Changes the hero's distance in the current level. -1 moves him to the end of the level.</summary>
    public void LevelDistanceAlter(int amount)
    {
        var levels = Game.LevelM;
        levels.curLevelDistance = amount switch
        {
            0 => 0,
            -1 => levels.curLevelDef?.totalDistance ?? levels.curLevelDistance,
            _ => levels.curLevelDistance + amount,
        };
    }

    /// <summary>Shows the popup that offers to revive the hero. Does nothing outside a run.</summary>
    static void ShowRevivePopup()
    {
        if (Game.playerActive) PopupManager.ShowRevivePopUp();
    }

    public void GameSpeedAlter(float amount) => Game.Clock.timeMultiplier = amount switch
    {
        0 => 0,
        -999 => 6,
        _ => Game.Clock.timeMultiplier + amount,
    };

    static void AddRunes(RuneRarity rarity, int count)
    {
        for (int i = 0; i < count; i++) RuneManager.AddRuneToPlayerInventory(rarity);
    }

    /// <summary>Adds one item of each type from <paramref name="first"/> to <paramref name="last"/>.</summary>
    static void AddToBag(UseableItemType first, UseableItemType last)
    {
        for (var type = first; type <= last; type++) Game.CurPlayerInv.AddItem(type);
    }
}
