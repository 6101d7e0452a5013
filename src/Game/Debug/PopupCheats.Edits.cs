/*
 * Applies the cheat panel's changes to the hero, the current run and the speed of the game clock.
 * Most methods take one number that is both amount and command: special values are matched first,
 * and anything else is added to the current value. Which values are special differs per method, so
 * -1 can mean a maximum in one and a plain subtraction in another. Instance methods that use the
 * player field need OnCreate to have set it.
 */
namespace Tormalyn;

/// <summary>
/// What the buttons do. An amount is added; 0 takes everything, and -1 or another odd one gives as much as there is.
/// </summary>
public sealed partial class PopupCheats
{
    const int highestLevel = 200;

    public void UseItemQuantity(int a) => Edit(player.ownedUseItems, a, static _ => 9999);
    public void SpellQuantity(int a) => Edit(player.ownedSpells, a, static _ => 10);
    /// <summary>
    /// The list index serves as the skill id; an id without a skill gets 0 as its maximum.
    /// </summary>
    public void SkillsQuantity(int a) => Edit(player.ownedSkills, a, static id => Game.SkillM.GetSkillById(id)?.GetPropsMaxPoints() ?? 0);
    public void Pets(int a) => Edit(player.PetInfo.petLevels, a, static _ => 5);

    /// <summary>
    /// Since -1 selects the maximum, it can't lower a value by one, but -2 turns 10 into 8. Sums
    /// aren't limited to the maximum.
    /// </summary>
    static void Edit(List<int> owned, int a, Func<int, int> most)
    {
        for (int id = 0; id < owned.Count; id++)
            owned[id] = a switch { -1 => most(id), 0 => 0, _ => owned[id] + a };
    }

    public void AchieveQuantity(int a)
    {
        // Leaves progress one short of the goal, for example 49 of 50. Here -1 has no special
        // meaning and subtracts 1.
        const int nearlyDone = -999;
        foreach (var row in Game.Data.achievements.achievementData)
            player.achievementProgress[row.id] = a switch
            {
                nearlyDone => row.GetGoalQuantity() - 1,
                0 => 0,
                _ => player.achievementProgress[row.id] + a,
            };
    }

    public void UnlockGear(bool b)
    {
        for (int id = 0; id < player.ownedGear.Count; id++) player.ownedGear[id] = b;
    }

    /// <summary>
    /// With 3, all gear becomes owned and a legendary level of 2 becomes 5. With -1, ownership
    /// stays as it is and only the levels change. With 0, ownership is removed and legendary levels
    /// return to 1, not 0.
    /// </summary>
    public void LegendaryGear(int a)
    {
        for (int id = 0; id < player.ownedGear.Count; id++)
        {
            if (a != -1) player.ownedGear[id] = a != 0;
            if (Game.GearM.GetGearByID(id) is { legendaryLevelCount: not 0 })
                player.legendaryGearLevels[id] = a switch
                {
                    -1 => GearManager.maxLegendaryLevel,
                    0 => 1,
                    _ => player.legendaryGearLevels[id] + a,
                };
        }
    }

    public void CurrencyAlter(E.Currency c, int a)
    {
        const int plenty = 99999999;
        // Combinations without a case of their own, such as tickets with -1, pass the amount
        // unchanged to IncreaseCurrency.
        switch (c, a)
        {
            case (E.Currency.Gold, 0 or -1):
                player.currentGold = a == 0 ? 0 : plenty;
                break;
            case (E.Currency.Epic, 0 or -1):
                player.currencyEpicCoins = a == 0 ? 0 : plenty;
                break;
            case (E.Currency.Tickets, 0):
                player.currencyChallengeTickets = 0;
                break;
            default:
                Game.PlayerM.IncreaseCurrency(c, a);
                break;
        }
    }

    /// <summary>
    /// No amount is special here: 0 changes nothing within the range, and 195 plus 10 stops at 200.
    /// </summary>
    void Level(int a) => player.level = Math.Clamp(player.level + a, 0, highestLevel);

    public void PlayerLegendLevel(int a) => player.LegendInfo.legendLevel = a == 0 ? 0 : player.LegendInfo.legendLevel + a;

    /// <summary>What has been counted over the hero's life.</summary>
    public void StatAlter(E.StatsOverall stat, int a) => player.statsOverall[(int)stat] = a == 0 ? 0 : player.statsOverall[(int)stat] + a;

    public void QuestAlter(int a)
    {
        // Runs once per quest, so two quests of the same type cause two calls for that type.
        foreach (var quest in PlayerManager.CurPlayer.crusades) CrusadeManager.UpdateProgress(quest.type, a);
    }

    static void NewQuests() =>
        PlayerManager.CurPlayer.crusades = [.. CrusadeManager.GenerateDailyCrusades(PlayerManager.CurPlayer, (int)Time.Now)];

    public void DailyDungeonDistAlter(int a) =>
        Game.CurDungeonInfo.AccumulatedDistance = a == 0 ? 0 : Game.CurDungeonInfo.AccumulatedDistance + a;

    /// <summary>Without a level there is no end to go to.</summary>
    public void LevelDistanceAlter(int a)
    {
        var road = Game.LevelM;
        road.curLevelDistance = a switch
        {
            0 => 0,
            -1 => road.curLevelDef?.totalDistance ?? road.curLevelDistance,
            _ => road.curLevelDistance + a,
        };
    }

    /// <summary>Outside a run there is nobody to get up.</summary>
    static void OfferRevive()
    {
        if (Game.playerActive) PopupManager.ShowRevivePopUp();
    }

    /// <summary>
    /// 0 sets the multiplier to 0 and -999 sets it to 6; 0.5 raises 1 to 1.5.
    /// </summary>
    public void GameSpeedAlter(float x) => Game.Clock.timeMultiplier = x switch { 0 => 0, -999 => 6, _ => Game.Clock.timeMultiplier + x };

    static void Runes(RuneRarity rarity, int count)
    {
        for (int i = 0; i < count; i++) RuneManager.AddRuneToPlayerInventory(rarity);
    }

    /// <summary>Into the bag, from one kind to another.</summary>
    static void Bag(UseableItemType first, UseableItemType last)
    {
        // Includes both ends and follows the numeric order of the enum, so reordering its members
        // changes what is added.
        for (var type = first; type <= last; type++) Game.CurPlayerInv.AddItem(type);
    }
}
