/*
 * Builds the table of enemy waves, in which the position of a wave is its id. The constructor
 * first creates an object for every slot and then runs four Add methods, which find their slots by
 * id and fill them in place. Each wave they fill goes through InitWave for its length and spacing,
 * and then gets arrays that run parallel, so that one index means the same enemy or obstacle in
 * each. The rows name these with members of several enums, which SpawnOption reduces to a number
 * and a weight. In debug mode, CheckWaves finally looks through the finished table and logs rows
 * that do not fit together.
 */
#pragma warning disable format // Keep the columns of the tables.
using static Tormalyn.E.Enemies;
using static Tormalyn.E.Misc;
using static Tormalyn.E.RareEnemies;
using static Tormalyn.E.StaticEnemies;

namespace Tormalyn;

/// <summary>
/// The waves of enemies. Each level consists of several waves. Distances are meters that the hero runs.
/// </summary>
public sealed class WaveData
{
    // The name Barrier would be ambiguous, because there is also System.Threading.Barrier.
    const E.StaticEnemies barrier = E.StaticEnemies.Barrier;

    /// <summary>
    /// The ids run from 0 to 104. A row with id 105 would throw an IndexOutOfRangeException in
    /// InitWave, so the size must grow with the highest id. The readonly keyword protects only the
    /// array reference, and the waves in it can still be changed.
    /// </summary>
    public readonly WaveDef[] waveData = new WaveDef[105];

    /// <summary>
    /// The slots must exist before the Add methods run, and the check must come after them. The Add
    /// methods themselves write to different ids, so their order among each other has no effect.
    /// </summary>
    public WaveData()
    {
        // Without this loop, InitWave would find null in the array. Slots that no method fills,
        // such as 8 and 73, also hold an object with its id, so CheckWaves can go through the
        // whole array.
        for (int id = 0; id < waveData.Length; id++) waveData[id] = new() { id = id };
        AddPausesAndEnds();
        AddAreas();
        AddStages();
        AddChallenges();
        // The check only logs and does not throw, so the table is the same with and without debug
        // mode.
        if (Dbg.IsDebug) CheckWaves();
    }

    /// <summary>
    /// Fills the waves with a special role: pauses, the end, bosses and pickups. They do not go
    /// through AddWave, so whatever is not set here or in the helper keeps the default of WaveDef.
    /// </summary>
    void AddPausesAndEnds()
    {
        // No enemy appears in these two waves, since the distance between enemies is longer than the wave.
        InitWave(0, length: 8, spawnDistance: 100);
        // InitWave returns the object that is stored in the array, so the flag set on its result
        // marks wave 9 itself.
        InitWave(9, length: 20, spawnDistance: 500).isEndWave = true;

        var darkElves = InitWave(7, length: 100, spawnDistance: 3);
        darkElves.spawnCounts = [1, 1];
        // Both entries are the same enemy with the same weight, so either draw gives DarkElves.
        // The weights in the next line need two entries as well.
        darkElves.spawnIDS = [(int)DarkElves, (int)DarkElves];
        darkElves.spawnChances = [1, 1];

        // The offset is added to the hero's level.
        AddBossWave(1, E.Boss.GoblinKing,   minLevel:  3, maxLevel:   8, levelOffset: 0);
        AddBossWave(2, E.Boss.MoBat,        minLevel:  5, maxLevel:  12, levelOffset: 1);
        AddBossWave(3, E.Boss.OozeQueen,    minLevel: 15, maxLevel:  25, levelOffset: 1);
        AddBossWave(4, E.Boss.SwampMonster, minLevel: 30, maxLevel:  45, levelOffset: 2);
        AddBossWave(5, E.Boss.DemonKnight,  minLevel: 50, maxLevel:  60, levelOffset: 3);
        AddBossWave(6, E.Boss.Lich,         minLevel: 65, maxLevel: 100, levelOffset: 4);

        AddPickupWave(31, ItemPouch,   nothingWeight: 1, distance: 4, randomDistance: 2);
        // The weights 2 for nothing and 1 for the chest give a chest in one of three cases. The
        // random distance of 0 fixes it at 1 meter.
        AddPickupWave(32, BronzeChest, nothingWeight: 2, distance: 1, randomDistance: 0);
    }

    /// <summary>
    /// Adds the waves of the six areas in the classic mode. Each area shows its enemies separately before it combines
    /// them.
    /// </summary>
    void AddAreas()
    {
        //       id  length, gap, level, group size enemies and weights                                            obstacles and weights
        AddWave( 10,  20, 5,    1,   6,  One,       [(Shroom, 3), (Snake, 1)],                                     [(Bush, 3), (Stump, 1)]);
        // Weights count only in relation to the others in their list: with 4 to 1, Goblin is four
        // times as likely as Shroom.
        AddWave( 11,  25, 5,    1,   6,  One,       [(Goblin, 4), (Shroom, 1)],                                    [(Bush, 2), (Stump, 2)]);
        AddWave( 12,  30, 5,    1,   6,  [1, 2, 1], [(Snake, 4), (Goblin, 3), (Shroom, 2)],                        [(Stump, 5), (Bush, 5), (ItemPouch, 1)]);
        // The weights are large so that an entry of 1 becomes rare. They add up to 37, so
        // GoldenPigeon has a share of 1 in 37. With 3, 4 and 2 for the others, the same
        // proportions, its share would be 1 in 10.
        AddWave( 13,  40, 4,    1,   6,  OneOrTwo,  [(GoblinKnight, 12), (Goblin, 16), (Snake, 8), (GoldenPigeon, 1)], [(Stump, 4), (Bush, 4), (GoldPouch, 1)]);

        // The second area starts at level 4, below the 6 at which the first one ends, so their
        // enemies overlap in strength. The third does the same with 10 against 12.
        AddWave( 14,  20, 5,    4,  12,  OneOrTwo,  [(Bat, 4), (Goblin, 1)],                                       [(DarkBush, 3), (Stump, 1)]);
        AddWave( 15,  30, 5,    4,  12,  One,       [(Spider, 3), (Bat, 2)],                                       [(DarkBush, 3), (SpiderWeb, 2)]);
        AddWave( 16,  35, 5,    4,  12,  One,       [(Thief, 3), (GoblinKnight, 1)],                               [(DarkBush, 2), (Rock, 2), (ItemPouch, 1)]);
        AddWave( 17,  45, 5,    4,  12,  OneOrTwo,  [(DarkElves, 12), (Thief, 8), (Spider, 8), (Bat, 12), (WereRabbit, 1)], [(DarkBush, 4), (Rock, 2), (Vines, 2), (GoldPouch, 1)]);

        AddWave( 18,  25, 4,   10,  18,  One,       [(Ghost, 2), (Bat, 3)],                                        [(Gem, 1), (Rock, 2)]);
        AddWave( 19,  30, 5,   10,  18,  One,       [(Scorpion, 3), (Spider, 2)],                                  [(Rock, 3), (SpiderWeb, 2)]);
        AddWave( 20,  40, 5,   10,  18,  One,       [(Ooze, 1), (RedOoze, 4), (Bat, 3)],                           [(Gem, 2), (Rock, 1), (ItemPouch, 1)]);
        AddWave( 21,  50, 4,   10,  18,  One,       [(Ghost, 6), (Scorpion, 12), (Thief, 8), (Ooze, 2), (RedOoze, 4), (GoldOoze, 2), (WhiteSasquatch, 1)], [(Gem, 3), (Rock, 3), (GoldPouch, 1)]);

        AddWave( 22,  30, 5,   20,  35,  OneOrTwo,  [(Skeleton, 1)],                                               [(Weed, 2), (Bones, 2), (GoldBag, 1)]);
        AddWave( 23,  35, 5,   20,  35,  One,       [(MudGolem, 2), (PoisonToad, 3)],                              [(Weed, 3), (Vines, 1), (ItemPouch, 1)]);
        AddWave( 24,  40, 5,   20,  35,  OneOrTwo,  [(Skulls, 3), (Skeleton, 2)],                                  [(Bones, 3), (Weed, 1), (GoldBag, 1)]);
        AddWave( 25,  45, 5,   20,  35,  OneOrTwo,  [(Skeleton, 12), (MudGolem, 6), (Alligator, 6), (Skulls, 8), (MutantFrog, 1)], [(Weed, 2), (Vines, 2), (Bones, 2), (GoldBag, 1)]);

        AddWave( 26,  30, 4,   30,  45,  One,       [(Skeleton, 3), (Wizards, 2)],                                 [(BeigePot, 4), (barrier, 1), (GoldBag, 2)]);
        AddWave( 27,  35, 5,   30,  45,  One,       [(DarkKnight, 3), (Skeleton, 2)],                              [(ArmorSuit, 2), (BeigePot, 3), (GoldBag, 2)]);
        AddWave( 28,  45, 5,   30,  45,  One,       [(Ogre, 3), (Wizards, 2), (Skeleton, 2)],                      [(barrier, 2), (BeigePot, 4), (ItemPouch, 1), (GoldBag, 2)]);
        AddWave( 29,  55, 5,   30,  45,  One,       [(Dragon, 8), (DarkKnight, 8), (SkeletonKnight, 8), (Ogre, 6), (FlyingBooks, 1)], [(ArmorSuit, 3), (BeigePot, 5), (BronzeChest, 1), (GoldBag, 2)]);

        // The sixth area has only this wave. Five enemies share the weight 8 and are equally
        // likely, while DemonCherub has a share of 1 in 41.
        AddWave( 30,  50, 4,   45,  60,  One,       [(DarkJester, 8), (Dragon, 8), (Wizards, 8), (DarkKnight, 8), (Skulls, 8), (DemonCherub, 1)], [(PurplePot, 5), (ArmorSuit, 2), (Bones, 2), (BronzeChest, 1), (GoldBag, 2)]);
    }

    /// <summary>
    /// Adds the waves of the stages on the world map. Each wave has one theme, and the stages combine them.
    /// </summary>
    void AddStages()
    {
        // Goblin Hills and Dark Forest
        //       id  length, gap, level, group size enemies and weights                                            obstacles and weights
        AddWave( 33,  30, 5,    1,   6,  OneOrTwo,  [(Shroom, 1)],                                                 [(Bush, 3), (ItemPouch, 1)]);
        AddWave( 34,  25, 5,    1,   6,  One,       [(Snake, 3), (Shroom, 1)],                                     [(Bush, 2), (Stump, 1)]);
        AddWave( 35,  25, 4,    1,   6,  OneOrTwo,  [(GoblinKnight, 2), (Goblin, 1)],                              [(Stump, 3), (Bush, 1)]);
        AddWave( 36,  30, 4,    5,  10,  One,       [(RedGoblin, 1), (Goblin, 2)],                                 [(Stump, 2), (Bush, 2)]);
        // With levels 25 to 40, this wave is far above its neighbours, which end at level 10 or
        // lower. This GoblinKing is an ordinary entry with a weight, not the E.Boss member that
        // AddBossWave takes, because SpawnOption has no conversion from E.Boss.
        AddWave( 37,  60, 4,   25,  40,  OneOrTwo,  [(RedGoblin, 4), (GoblinKnight, 4), (GoblinKing, 1)],          [(Stump, 2), (Bush, 2), (GoldPouch, 1)]);
        AddWave( 38,  20, 4,    5,  10,  OneOrTwo,  [(Bat, 1)],                                                    [(DarkBush, 3), (ItemPouch, 1)]);
        AddWave( 39,  15, 4,    5,  10,  One,       [(Thief, 1)],                                                  [(DarkBush, 1), (GoldPouch, 1)]);
        AddWave( 40,  30, 5,    6,  15,  One,       [(Spider, 1)],                                                 [(SpiderWeb, 3), (DarkBush, 2)]);
        AddWave( 41,  35, 5,    6,  15,  One,       [(Thief, 2), (Goblin, 1), (Bat, 1)],                           [(DarkBush, 2), (Rock, 2)]);
        // The ids jump from 41 to 53 because the rows are grouped by place and not by number. Look
        // for an id in the whole table before giving it to a new wave, since a second row with it
        // would silently overwrite the first.
        AddWave( 53,  40, 5,   10,  20,  One,       [(Thief, 3), (Spider, 2)],                                     [(SpiderWeb, 2), (DarkBush, 3), (GoldPouch, 1)]);
        AddWave( 54,  50, 5,   10,  20,  One,       [(DarkElves, 3), (GoblinKnight, 1)],                           [(Vines, 1), (DarkBush, 3)]);
        AddWave( 55,  60, 4,   10,  20,  One,       [(DarkElves, 3), (Thief, 2), (Bat, 4)],                        [(Vines, 1), (Rock, 2), (DarkBush, 3), (ItemPouch, 1)]);
        AddWave( 56,  70, 5,   10,  20,  OneOrTwo,  [(AcidBat, 2), (Bat, 4), (Spider, 3), (DarkElves, 2)],         [(SpiderWeb, 2), (Rock, 2), (DarkBush, 3), (ItemPouch, 1)]);

        // Gloom Caverns
        AddWave( 42,  25, 4,   15,  30,  One,       [(Ghost, 1), (Bat, 2)],                                        [(Gem, 1), (Rock, 2)]);
        AddWave( 43,  30, 5,   15,  30,  One,       [(Scorpion, 3), (Thief, 1)],                                   [(Rock, 4), (ItemPouch, 1)]);
        AddWave( 44,  30, 5,   15,  30,  One,       [(Ooze, 1), (Bat, 3)],                                         [(Gem, 2), (ItemPouch, 1)]);
        AddWave( 57,  50, 4,   20,  35,  One,       [(Ghost, 2), (DarkElves, 2)],                                  [(Gem, 1), (Rock, 3)]);
        AddWave( 58,  50, 5,   20,  35,  One,       [(Ooze, 1), (RedOoze, 6)],                                     [(Gem, 2), (Rock, 1), (ItemPouch, 1)]);
        AddWave( 59,  60, 5,   20,  35,  One,       [(RedOoze, 3), (Scorpion, 3), (GoldOoze, 1)],                  [(Gem, 3), (Rock, 1)]);
        AddWave( 60,  60, 5,   20,  35,  One,       [(Scorpion, 3), (Spider, 3), (BlackWidow, 1)],                 [(SpiderWeb, 4), (Rock, 2)]);
        AddWave( 61,  70, 4,   20,  35,  OneOrTwo,  [(BabyBat, 4), (AcidBat, 2), (BabyBat2, 1)],                   [(Rock, 3), (ItemPouch, 1)]);
        AddWave( 62,  70, 5,   20,  35,  OneOrTwo,  [(DarkElves, 2), (Thief, 2), (Spider, 3)],                     [(SpiderWeb, 2), (Rock, 3), (GoldPouch, 1)]);
        AddWave( 63,  80, 5,   20,  35,  One,       [(BlackWidow, 3), (Ghost, 1), (RedOoze, 1)],                   [(SpiderWeb, 2), (Gem, 1), (Rock, 2)]);
        AddWave( 64, 100, 5,   20,  35,  One,       [(Ghost, 2), (Scorpion, 4), (RedOoze, 3), (Ooze, 1), (GoldOoze, 1)], [(Gem, 3), (Rock, 3), (BronzeChest, 1)]);

        // Deadly Marsh
        AddWave( 45,  30, 4,   25,  40,  One,       [(Skeleton, 1)],                                               [(Bones, 3), (Weed, 1), (GoldBag, 1)]);
        AddWave( 46,  35, 5,   25,  40,  One,       [(MudGolem, 1), (Skeleton, 2)],                                [(Weed, 3), (Vines, 1), (GoldBag, 1)]);
        // The gap of 2 puts Skulls closer together than the enemies of the other stage waves,
        // whose gaps are 4 or 5.
        AddWave( 47,  25, 2,   25,  40,  One,       [(Skulls, 1)],                                                 [(Bones, 3), (ItemPouch, 1)]);
        AddWave( 48,  40, 4,   25,  40,  One,       [(PoisonToad, 3), (RedOoze, 1), (Ooze, 1)],                    [(Weed, 2), (Vines, 2)]);
        AddWave( 49,  40, 5,   25,  40,  One,       [(Alligator, 2), (PoisonToad, 1)],                             [(Weed, 4), (ItemPouch, 1)]);
        AddWave( 50,  45, 4,   25,  40,  OneOrTwo,  [(Skeleton, 3), (Skulls, 2)],                                  [(Bones, 3), (Vines, 1), (GoldBag, 1)]);
        AddWave( 51,  50, 5,   25,  40,  OneOrTwo,  [(MudGolem, 2), (Alligator, 2), (Skeleton, 4), (PoisonToad, 2)], [(Weed, 2), (Vines, 2), (Bones, 2), (GoldBag, 1)]);
        AddWave( 52,  50, 4,   25,  40,  OneOrTwo,  [(SkeletonKnight, 2), (Skeleton, 3), (Ghost, 2)],              [(Bones, 4), (Weed, 1)]);

        // Castle and Dark Castle
        AddWave( 65,  60, 5,   30,  45,  One,       [(SkeletonKnight, 2), (Wizards, 1)],                           [(BeigePot, 3), (barrier, 1)]);
        AddWave( 66,  75, 5,   30,  45,  One,       [(Ogre, 2), (Skeleton, 3)],                                    [(BeigePot, 3), (barrier, 2)]);
        AddWave( 67,  90, 5,   30,  45,  OneOrTwo,  [(DarkKnight, 2), (Wizards, 2), (Skulls, 2)],                  [(ArmorSuit, 2), (BeigePot, 3)]);
        AddWave( 68, 110, 5,   30,  45,  OneOrTwo,  [(Dragon, 2), (Ogre, 2), (DarkKnight, 2)],                     [(ArmorSuit, 2), (PurplePot, 3), (BronzeChest, 1)]);
        AddWave( 69,  60, 5,   35,  50,  One,       [(SkeletonKnight, 3), (Wizards, 2)],                           [(BeigePot, 4), (barrier, 1), (ItemPouch, 1), (GoldBag, 2)]);
        AddWave( 70,  70, 5,   35,  50,  One,       [(DarkKnight, 3), (Ogre, 2), (Skeleton, 3)],                   [(ArmorSuit, 3), (BeigePot, 3), (ItemPouch, 1), (GoldBag, 2)]);
        AddWave( 71,  90, 5,   35,  50,  One,       [(Dragon, 3), (Wizards, 2), (Skulls, 3)],                      [(PurplePot, 5), (barrier, 1), (ItemPouch, 1), (GoldBag, 2)]);
        AddWave( 72, 110, 5,   35,  50,  One,       [(InfernalKnight, 2), (DarkKnight, 2), (Dragon, 2), (DarkJester, 2)], [(ArmorSuit, 2), (PurplePot, 5), (BronzeChest, 1), (GoldBag, 2)]);
    }

    /// <summary>
    /// Adds the waves of the challenges, which have many enemies. A challenge that starts again repeats only its second
    /// half, so those waves are the hardest.
    /// </summary>
    void AddChallenges()
    {
        // Goblin Horde: 77, 75, 79, 78, 76, 74
        //       id  length, gap, level, group size enemies and weights                                            obstacles and weights
        AddWave( 77,  20, 3,   15,  25,  One,       [(Goblin, 1)],                                                 [(Bush, 3), (Stump, 1)]);
        // The rows of a challenge follow the order given above them and not their ids. Each row
        // writes to its own slot, so moving a row here does not change the order of play.
        AddWave( 75,  20, 2,   15,  25,  One,       [(Goblin, 3), (GoblinKnight, 1)],                              [(Bush, 2), (Stump, 1)]);
        AddWave( 79,  25, 3,   15,  25,  OneOrTwo,  [(GoblinKnight, 1)],                                           [(Stump, 2), (Bush, 1)]);
        AddWave( 78,  25, 3,   15,  25,  One,       [(RedGoblin, 2), (Goblin, 1)],                                 [(Bush, 2), (ItemPouch, 1)]);
        AddWave( 76,  30, 3,   15,  25,  OneOrTwo,  [(RedGoblin, 2), (GoblinKnight, 2), (Goblin, 3)],              [(Stump, 2), (Bush, 1)]);
        AddWave( 74,  30, 3,   15,  25,  OneOrTwo,  [(GoblinKing, 1), (Goblin, 6), (GoblinKnight, 3)],             [(Stump, 1), (Bush, 2), (GoldPouch, 1)]);

        // Bat Battalion: 85, 83, 86, 87, 88, 84, 82
        AddWave( 85,  20, 3,    1,   1,  [1, 1],    [(GoblinKnight, 1), (Goblin, 2)],                              [(Stump, 1), (DarkBush, 1)]);
        // The levels jump to 25 here, after wave 85 with exactly level 1. A minimum equal to the
        // maximum, as in that wave, is valid and passes CheckWaves.
        AddWave( 83,  20, 2,   25,  40,  One,       [(Bat, 1)],                                                    [(DarkBush, 1)]);
        AddWave( 86,  25, 3,   25,  40,  OneOrTwo,  [(Bat, 2), (AcidBat, 1)],                                      [(DarkBush, 3), (Rock, 1)]);
        AddWave( 87,  25, 3,   25,  40,  One,       [(Spider, 2), (Bat, 3)],                                       [(SpiderWeb, 2), (DarkBush, 2)]);
        AddWave( 88,  25, 3,   25,  40,  One,       [(DarkElves, 2), (Bat, 3)],                                    [(DarkBush, 2), (ItemPouch, 1)]);
        AddWave( 84,  30, 3,   25,  40,  OneOrTwo,  [(BabyBat2, 1), (BabyBat, 3), (AcidBat, 2)],                   [(DarkBush, 2), (Rock, 1)]);
        AddWave( 82,  30, 2,   26,  50,  OneOrTwo,  [(AcidBat, 3), (Bat, 5), (BlackWidow, 1)],                     [(SpiderWeb, 1), (DarkBush, 2), (GoldPouch, 1)]);

        // Ooze Army: 89 to 95
        AddWave( 89,  20, 3,   30,  50,  One,       [(Ooze, 1)],                                                   [(Gem, 1), (Rock, 1)]);
        AddWave( 90,  20, 3,   30,  50,  One,       [(RedOoze, 1)],                                                [(Gem, 1), (Rock, 1)]);
        AddWave( 91,  25, 3,   30,  50,  One,       [(Scorpion, 2), (RedOoze, 1)],                                 [(Rock, 2), (ItemPouch, 1)]);
        AddWave( 92,  25, 3,   30,  50,  OneOrTwo,  [(Ooze, 1), (RedOoze, 1)],                                     [(Gem, 2), (Rock, 1)]);
        AddWave( 93,  25, 2,   30,  50,  One,       [(Ghost, 1), (BabyBat, 3)],                                    [(Rock, 2), (ItemPouch, 1)]);
        AddWave( 94,  30, 3,   30,  50,  OneOrTwo,  [(BlackWidow, 1), (Ooze, 2), (Scorpion, 2)],                   [(SpiderWeb, 2), (Gem, 1)]);
        AddWave( 95,  30, 3,   30,  50,  OneOrTwo,  [(GoldOoze, 1), (Ooze, 3), (RedOoze, 4), (Ghost, 1)],          [(Gem, 3), (GoldPouch, 1)]);

        // Swamp Stomp: 96 to 102
        AddWave( 96,  20, 3,   40,  60,  One,       [(Skeleton, 1)],                                               [(Bones, 2), (Weed, 1)]);
        AddWave( 97,  20, 3,   40,  60,  One,       [(PoisonToad, 1)],                                             [(Weed, 2), (Vines, 1)]);
        AddWave( 98,  25, 2,   40,  60,  One,       [(Skulls, 1)],                                                 [(Bones, 2), (ItemPouch, 1)]);
        AddWave( 99,  25, 3,   40,  60,  One,       [(MudGolem, 1), (Skeleton, 2)],                                [(Weed, 2), (Bones, 1)]);
        AddWave(100,  25, 3,   40,  60,  One,       [(Alligator, 1), (PoisonToad, 2)],                             [(Weed, 2), (ItemPouch, 1)]);
        AddWave(101,  30, 3,   40,  60,  OneOrTwo,  [(Skeleton, 3), (Skulls, 2), (SkeletonKnight, 1)],             [(Bones, 3), (Vines, 1)]);
        AddWave(102,  30, 3,   40,  60,  OneOrTwo,  [(MudGolem, 2), (Alligator, 2), (SkeletonKnight, 2)],          [(Weed, 2), (Vines, 1), (GoldBag, 1)]);

        // Lich's Legion: 80 and 81. The other two are not used yet.
        AddWave( 80,  40, 3,  126, 150,  [1, 1],    [(Wizards, 2), (DarkKnight, 3), (Ogre, 4), (Dragon, 3)],       [(BeigePot, 5), (ArmorSuit, 4), (BronzeChest, 1)]);
        // Waves 80 and 81 have the highest levels in the table, 126 to 150. They are written
        // directly into the row, since AddWave sets no level offset as boss waves do.
        AddWave( 81,  40, 3,  126, 150,  [1, 1],    [(Dragon, 6), (DarkKnight, 2), (Ogre, 1)],                     [(PurplePot, 5), (ArmorSuit, 2), (BronzeChest, 1)]);
        AddWave(103,  40, 3,  101, 125,  [2, 4],    [(Wizards, 2), (DarkKnight, 3), (Ogre, 4), (Dragon, 3)],       [(BeigePot, 5), (ArmorSuit, 4), (BronzeChest, 1)]);
        AddWave(104,  40, 3,  101, 125,  OneOrTwo,  [(Dragon, 4), (Wizards, 2), (InfernalKnight, 1)],              [(PurplePot, 5), (ArmorSuit, 3), (BronzeChest, 1)]);
    }

    /// <summary>An enemy or obstacle that can appear, and how likely it is compared with the others.</summary>
    readonly record struct SpawnOption(int Id, int Weight)
    {
        /// <summary>
        /// These conversions let a row contain plain pairs such as (Goblin, 4). One list can mix
        /// enums: wave 28 has barrier from E.StaticEnemies next to ItemPouch from E.Misc. The
        /// resulting number no longer shows which enum it came from. A pair from another enum does
        /// not compile until it gets its own conversion.
        /// </summary>
        public static implicit operator SpawnOption((E.Enemies Id, int Weight) row) => new((int)row.Id, row.Weight);
        public static implicit operator SpawnOption((E.RareEnemies Id, int Weight) row) => new((int)row.Id, row.Weight);
        public static implicit operator SpawnOption((E.StaticEnemies Id, int Weight) row) => new((int)row.Id, row.Weight);
        public static implicit operator SpawnOption((E.Misc Id, int Weight) row) => new((int)row.Id, row.Weight);
    }

    // The minimum size of a group of enemies, and the maximum size plus 1.
    static int[] One => [1, 2];
    /// <summary>
    /// The upper number is exclusive, so [1, 3] means one or two, and [2, 4] in wave 103 means two
    /// or three. Each read creates a new array, so changing the group size of one wave does not
    /// affect others.
    /// </summary>
    static int[] OneOrTwo => [1, 3];

    /// <summary>
    /// Gives an existing slot its length and spacing and returns it for further changes. Calling it
    /// again for the same id reuses the object, so properties set earlier, such as isBossWave,
    /// would remain.
    /// </summary>
    WaveDef InitWave(int id, float length, float spawnDistance)
    {
        var wave = waveData[id];
        // The growth of 0.25 and the minimum rate of 2 are the same for every wave that is filled,
        // and a change here affects all of them.
        wave.SetSpawnControl(length, spawnDistance, growth: 0.25f, minRate: 2);
        return wave;
    }

    /// <summary>
    /// Turns one row of the tables into a wave. Each list of pairs is split into an array of ids
    /// and an array of weights, so a row cannot produce ids and weights of different lengths.
    /// </summary>
    void AddWave(
        int id, float length, float spawnDistance, int minLevel, int maxLevel, int[] groupSizes,
        SpawnOption[] enemies, SpawnOption[] obstacles)
    {
        var wave = InitWave(id, length, spawnDistance);
        wave.spawnCounts = groupSizes;
        // ConvertAll keeps the order and the length, so index i means the same enemy in the ids,
        // the weights and both level arrays.
        wave.spawnIDS = Array.ConvertAll(enemies, option => option.Id);
        wave.spawnChances = Array.ConvertAll(enemies, option => option.Weight);
        wave.staticIDS = Array.ConvertAll(obstacles, option => option.Id);
        wave.staticChances = Array.ConvertAll(obstacles, option => option.Weight);

        // All enemies in a wave have the same range of levels, so that stronger types also stay stronger.
        wave.spawnMinLevel = Array.ConvertAll(enemies, _ => minLevel);
        // The option is ignored, because only the number of enemies matters. Wave 13 has four
        // enemies with levels 1 to 6 and gets [1, 1, 1, 1] and [6, 6, 6, 6].
        wave.spawnMaxLevel = Array.ConvertAll(enemies, _ => maxLevel);
    }

    /// <summary>
    /// Fills a wave that has one boss as its only enemy. The parameter type E.Boss keeps other
    /// enemies out, and the obstacles are left at the defaults of WaveDef.
    /// </summary>
    void AddBossWave(int id, E.Boss boss, int minLevel, int maxLevel, int levelOffset)
    {
        var wave = InitWave(id, length: 25, spawnDistance: 1);
        wave.isBossWave = true;
        wave.spawnCounts = [1, 1];
        // The ids, the weights and both level arrays have one entry each. A second enemy would
        // need an entry in all four.
        wave.spawnIDS = [(int)boss];
        wave.spawnChances = [1];
        wave.spawnMinLevel = [minLevel];
        wave.spawnMaxLevel = [maxLevel];
        // Only boss waves set this offset. It rises from 0 for the Goblin King to 4 for the Lich.
        wave.enemyLevelOffset = levelOffset;
    }

    /// <summary>Adds a wave without enemies, in which the hero may find a pickup.</summary>
    /// <param name="nothingWeight">How likely it is that no pickup appears. The weight of the pickup is 1.</param>
    /// <param name="distance">The average distance in meters until the pickup appears.</param>
    /// <param name="randomDistance">The maximum difference from the average distance.</param>
    void AddPickupWave(int id, E.Misc pickup, int nothingWeight, float distance, float randomDistance)
    {
        // The id -1 stands for nothing. It lets an empty result take part in the weighted choice
        // like a pickup. The count limits the wave to one pickup.
        const int none = -1, maxCount = 1;
        // The distance of 100 is longer than the 8 meters of the wave, which keeps enemies out,
        // just as in wave 0.
        var wave = InitWave(id, length: 8, spawnDistance: 100);
        wave.spawnIDS = [none];
        // The order must match the weights in the next line: nothing first, then the pickup. Wave
        // 31 has the weights 1 and 1, so an ItemPouch appears in half of the cases.
        wave.staticIDS = [none, (int)pickup];
        wave.staticChances = [nothingWeight, 1];
        // The positions have fixed meanings: average distance, largest difference, count. Wave 31
        // has 4 and 2, so its pickup lies between 2 and 6 meters, which is inside the 8 meters of
        // the wave.
        wave.staticSpawnDetails = [distance, randomDistance, maxCount];
    }

    /// <summary>
    /// Looks for rows whose parallel arrays differ in length or whose levels are reversed. Rows
    /// from AddWave always have matching lengths, so the length checks matter for arrays that are
    /// written by hand, as in wave 7. It reads arrays that some waves never set here, so WaveDef
    /// has to start with arrays and not with null.
    /// </summary>
    void CheckWaves()
    {
        const string lengthAdvice = "They should have the same length!";
        foreach (var wave in waveData)
        {
            // A mismatch here or in the next check does not end the work on this wave, so one wave
            // can log several problems.
            if (wave.staticIDS.Length != wave.staticChances.Length)
            {
                LogProblem(wave, "Static id/chance array length mis-match", lengthAdvice);
            }

            if (wave.spawnIDS.Length != wave.spawnChances.Length)
            {
                LogProblem(wave, "Spawn id/chance array length mis-match", lengthAdvice);
            }

            if (wave.spawnMinLevel.Length != wave.spawnMaxLevel.Length)
            {
                LogProblem(wave, "min/max level array length mis-match", lengthAdvice);
                // The loop below uses an index of the minimum levels for the maximum levels too,
                // and would run past the end if that array were shorter.
                continue;
            }

            for (int i = 0; i < wave.spawnMinLevel.Length; i++)
            {
                // Equal levels are allowed. Each wrong index logs its own message, so a row of
                // AddWave with reversed levels and three enemies logs three.
                if (wave.spawnMinLevel[i] <= wave.spawnMaxLevel[i]) continue;

                LogProblem(wave, "a min level was greater than max",
                    "Please make sure that mins is always less than or equal to max");
            }
        }
    }

    /// <summary>
    /// The id is also the position in waveData, because the constructor assigned it that way, so
    /// the number in the message leads directly to the row with this id.
    /// </summary>
    static void LogProblem(WaveDef wave, string problem, string advice) =>
        Log.Error($"[WaveData]: {problem} at index: {wave.id} {advice}");
}
