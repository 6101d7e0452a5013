/*
 * Plays out single actions of the hero in a running game and checks that the counters behind
 * achievements, quests and statistics notice them. A table maps each goal to an action, and one
 * test performs it for each achievement with that goal. The other test strings several actions
 * together into a fight and then looks at quests and statistics. Both share the small helpers
 * below, which set up what an action needs, such as an owned item, mana or a pet, before they
 * perform it.
 */
using Tests.Hero;
using Tormalyn;

namespace Tests.Progression;

/// <summary>Tests that the hero's actions count toward his achievements, daily quests and statistics.</summary>
public class ProgressTests : HeroTestBase
{
    /// <summary>
    /// An action that advances each achievement goal. Its parameter is the id of the required enemy, item or prize, or
    /// -1 for any. <see cref="AchievementGoal.ReachMilestone"/> is missing, since each milestone needs a different
    /// action, and so is <see cref="AchievementGoal.VisitEpicShop"/>, which needs the screen of the shop.
    /// </summary>
    static readonly Dictionary<AchievementGoal, Action<int>> actions = new()
    {
        [AchievementGoal.RunDistance] = _ => RunSeconds(1),
        [AchievementGoal.RunDistanceInHeroMode] = _ => ActInMode(E.GameModes.Hero, () => RunSeconds(1)),
        [AchievementGoal.UseItems] = _ => UseItem(ItemId.HPPotion),
        [AchievementGoal.UseSpecificItem] = UseItem,
        [AchievementGoal.CastSpells] = _ => CastSpell(),
        [AchievementGoal.BlockAttacks] = _ => BlockAttack(),
        [AchievementGoal.UsePetAction] = _ => CallPet(),
        [AchievementGoal.DefeatEnemies] = KillEnemy,
        [AchievementGoal.DefeatEnemiesInHeroMode] = id => ActInMode(E.GameModes.Hero, () => KillEnemy(id)),
        [AchievementGoal.GetGear] = _ => Game.GearM.BoughtGear(FindGear(CostType.Gold), deductGold: true),
        [AchievementGoal.BuyEpicGear] = _ => Game.GearM.BoughtGear(FindGear(CostType.Epic), deductGold: true),
        [AchievementGoal.BuyPet] = _ => Game.PetM.BuyPet(PetId.Dragon, removeGold: true),
        [AchievementGoal.UpgradePet] = _ => Game.PetM.AddPetLevel(PetId.Dragon, removeOrbs: true),
        [AchievementGoal.LoginStreak] = _ => DailyLoginManager.CheckLoginStreak(SavedHero, Now.AddDays(1)),
        [AchievementGoal.WinPrize] = id => Game.MapM.AwardPrize(id, showPopup: false),
        [AchievementGoal.FinishWorldMap] = _ => FinishMapNodes(),
        [AchievementGoal.ReachLegendLevel] = _ => BecomeLegend(),
        [AchievementGoal.SpendPerkPoint] = _ => Game.PrestigeM.AddPerkLevel(0),
        [AchievementGoal.FinishMasterStage] = _ => FinishMasterStage(),
    };

    [Fact]
    public void Each_achievement_makes_progress_when_the_hero_does_what_it_asks_for()
    {
        // Names are collected instead of failing at the first one, so a single run reports each
        // achievement that stands still.
        List<string> achievementsWithoutProgress = [];
        foreach (var (goal, action) in actions)
        {
            foreach (var achievement in Game.Data.achievements.achievementData)
            {
                // Goals without an entry in the table are not checked, so a new goal needs an
                // action there to be covered.
                if (achievement.GetGoalType() != (int)goal) continue;

                // An action for one goal can also advance others, and the loop may already have
                // rewarded this achievement. Both values are cleared, so that the progress seen
                // afterwards comes from this action.
                SavedHero.achievementProgress[achievement.id] = 0;
                SavedHero.achievementRewarded[achievement.id] = 0;
                action(achievement.GetGoalID());
                // An action can leave a popup open, for instance for a reward, and it must not
                // stand in the way of the next action.
                SimulatedRun.ClosePopups();
                bool hasProgress = SavedHero.achievementProgress[achievement.id] > 0;
                if (!hasProgress) achievementsWithoutProgress.Add(achievement.name);
            }
        }
        Assert.Empty(achievementsWithoutProgress);
    }

    [Fact]
    public void Fight_counts_toward_the_daily_quests_and_statistics()
    {
        var questIds = CrusadeManager.data.Select(quest => quest.id);
        // Gives the hero one quest for each definition instead of the daily choice. The checks
        // below use the quest type as an index, so the definitions must stay in the order of the
        // enum.
        SavedHero.crusades = [.. questIds.Select(id => CrusadeManager.CrusadeFromDef(id, SavedHero))];
        UseItem(ItemId.HPPotion);
        CastSpell();
        CallPet();
        // This hit lands unblocked, in contrast to the one in BlockAttack.
        Vell.TakeDamage(new DamageDef(null, 50));
        BlockAttack();
        Vell.ModifyGold(10);

        // Raised before the attack on the goblin, so that the fight includes critical hits.
        SetAttrib(E.Attribs.CritChance, 1000);
        SpawnEnemy((int)E.Enemies.Goblin, 1);
        HoldKey(Key.D, 0.5f);
        KillEnemy((int)E.Enemies.Goblin);
        // The goblin before it must not count as a boss: the quest for bosses is expected at
        // exactly 1.
        KillEnemy((int)E.Boss.GoblinKing);
        RunSeconds(2);
        Game.StopGame();

        CrusadeType[] actionQuests =
            [CrusadeType.Use, CrusadeType.Cast, CrusadeType.PetAction, CrusadeType.Block, CrusadeType.KillBoss];
        // Each of these actions happened once, so 1 also rules out counting an action twice.
        Assert.All(actionQuests, type => Assert.Equal(1, SavedHero.crusades[(int)type].currentValue));

        // The other quests and statistics need a whole level, four quick kills or a completed quest.
        Assert.Equal([CrusadeType.DungeonFloor, CrusadeType.CompleteStage],
            SavedHero.crusades.Where(quest => quest.currentValue == 0).Select(quest => quest.type));
        // Lists the statistics that are still 0, in the order of their enum values, so each one
        // not listed must have changed. A new statistic that this fight doesn't touch has to be
        // added here.
        Assert.Equal(
            [
                E.StatsOverall.LoopsCompleted, E.StatsOverall.FurthestLevel, E.StatsOverall.HighestCombo,
                E.StatsOverall.AreasCompleted, E.StatsOverall.QuestsComplete, E.StatsOverall.MaxLoops,
            ],
            Enum.GetValues<E.StatsOverall>().Where(statistic => SavedHero.statsOverall[(int)statistic] == 0));
    }

    static void UseItem(int id)
    {
        // Sets the count to one instead of adding to it, so each call starts with the same stock.
        SavedHero.ownedUseItems[id] = 1;
        Game.UseItemM.UseItem(id);
    }

    static void CastSpell()
    {
        // The maximum is raised before the mana is filled, so that the amount fits within it and
        // the spell can be cast.
        SetAttrib(E.Attribs.MaxMana, 100);
        Vell.magic = 100;
        Game.SpellM.UseSpell(SpellId.Barrier);
    }

    static void CallPet()
    {
        // The order matters: the pet is owned, then chosen, then spawned, and only then can it
        // act.
        SavedHero.PetInfo.petLevels[PetId.Fairy] = 1;
        SavedHero.PetInfo.curPet = PetId.Fairy;
        Game.PetM.SpawnPet();
        Game.PetM.DoPetAction();
    }

    static void BlockAttack()
    {
        Input.Press(Key.A);
        // Blocking doesn't start at once when the key goes down, so the hit has to wait for it.
        // The second wait ensures that the next action doesn't begin with the hero still blocking.
        WaitFor(() => Controller.isBlocking, timeoutSeconds: 2);
        Vell.TakeDamage(new DamageDef(null, 50, DamageType.Physical));
        Input.Release(Key.A);
        WaitFor(() => !Controller.isBlocking, timeoutSeconds: 2);
    }

    static void KillEnemy(int id)
    {
        // The id -1 means that any enemy will do, and a goblin takes the place. Other ids are
        // spawned as they are, so bosses work too.
        var enemy = SpawnEnemy(id == -1 ? (int)E.Enemies.Goblin : id, distanceAhead: 4);
        RunFrames(2);
        // Triggers the death directly, so the result depends neither on the hero's damage nor on
        // his aim.
        enemy.DeathEffect(attackType: -1);
    }

    /// <summary>
    /// Takes the first enabled gear with this currency. Legendary gear is left out.
    /// </summary>
    static GearDef FindGear(int costType) =>
        Game.Data.gear.gearData.First(gear =>
            gear.costType == costType && gear.enabled && !GearManager.IsLegendary(gear));

    static void FinishMapNodes()
    {
        foreach (int id in GameDetails.mapNodePath) Game.MapM.SetNodeStatus(id, 1);
        // The returned count isn't used; the call matters here only for what it does besides
        // counting.
        Game.MapM.GetCompleteCount();
    }

    static void BecomeLegend()
    {
        // The level must reach the minimum before the hero can become a legend.
        SavedHero.level = GameDetails.legendMinLevel;
        Game.PrestigeM.Prestige();
    }

    /// <summary>Runs an action while the given game mode is active.</summary>
    static void ActInMode(E.GameModes mode, Action action)
    {
        // The mode is put back after the action, so that later goals are tested in the mode they
        // started with. The action must finish its work before it returns.
        var previousMode = Game.ActiveGameMode;
        Game.ActiveGameMode = new GameModeDef(id: 0, mode, goldMultiple: 1, xpMultiple: 1);
        action();
        Game.ActiveGameMode = previousMode;
    }

    static void FinishMasterStage()
    {
        Game.ActiveGameMode = new GameModeDef(id: 0, E.GameModes.Endless, goldMultiple: 1, xpMultiple: 1)
        {
            isMaster = true,
        };
        // Ends the stage as finished, not as a lost run. The second of play after it gives the
        // game time to handle the end.
        Game.StopGame(finishedGameMode: true);
        RunSeconds(1);
    }
}
