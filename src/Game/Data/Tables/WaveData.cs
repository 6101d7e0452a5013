using static Tormalyn.E.Enemies;
using static Tormalyn.E.Misc;
using static Tormalyn.E.RareEnemies;
using static Tormalyn.E.StaticEnemies;

namespace Tormalyn;

/// <summary>
/// Who comes down the road, by wave. Levels put waves together; distances are meters that the hero runs.
/// </summary>
public sealed class WaveData
{
    /// <summary>Its own name is also that of a tool for threads.</summary>
    const E.StaticEnemies Stakes = E.StaticEnemies.Barrier;

    public readonly WaveDef[] waveData = new WaveDef[105];

    public WaveData()
    {
        for (int id = 0; id < waveData.Length; id++) waveData[id] = new() { id = id };
        AddPausesAndEnds();
        AddAreas();
        AddStages();
        AddChallenges();
        if (Dbg.IsDebug) Check();
    }

    void AddPausesAndEnds()
    {
        Stretch(0, 8, 100);
        Stretch(7, 100, 3).spawnCounts = [1, 1];
        (waveData[7].spawnIDS, waveData[7].spawnChances) = ([(int)DarkElves, (int)DarkElves], [1, 1]);
        Stretch(9, 20, 500).isEndWave = true;

        //   id  whom                      levels   above the hero
        Boss(1, E.Boss.GoblinKing,         3,   8,  0);
        Boss(2, E.Boss.MoBat,              5,  12,  1);
        Boss(3, E.Boss.OozeQueen,         15,  25,  1);
        Boss(4, E.Boss.SwampMonster,      30,  45,  2);
        Boss(5, E.Boss.DemonKnight,       50,  60,  3);
        Boss(6, E.Boss.Lich,              65, 100,  4);

        Gift(31, ItemPouch,   nothing: 1, within: [4, 2, 1]);
        Gift(32, BronzeChest, nothing: 2, within: [1, 0, 1]);
    }

    /// <summary>
    /// The waves of the six areas, as the endless road plays them. Each area shows its creatures apart before it mixes
    /// them.
    /// </summary>
    void AddAreas()
    {
        //     id  long every  levels   each time  whom, how often                                                scenery
        Fight( 10,  20, 5,    1,   6,  One,       [(Shroom, 3), (Snake, 1)],                                     [(Bush, 3), (Stump, 1)]);
        Fight( 11,  25, 5,    1,   6,  One,       [(Goblin, 4), (Shroom, 1)],                                    [(Bush, 2), (Stump, 2)]);
        Fight( 12,  30, 5,    1,   6,  [1, 2, 1], [(Snake, 4), (Goblin, 3), (Shroom, 2)],                        [(Stump, 5), (Bush, 5), (ItemPouch, 1)]);
        Fight( 13,  40, 4,    1,   6,  OneOrTwo,  [(GoblinKnight, 12), (Goblin, 16), (Snake, 8), (GoldenPigeon, 1)], [(Stump, 4), (Bush, 4), (GoldPouch, 1)]);

        Fight( 14,  20, 5,    4,  12,  OneOrTwo,  [(Bat, 4), (Goblin, 1)],                                       [(DarkBush, 3), (Stump, 1)]);
        Fight( 15,  30, 5,    4,  12,  One,       [(Spider, 3), (Bat, 2)],                                       [(DarkBush, 3), (SpiderWeb, 2)]);
        Fight( 16,  35, 5,    4,  12,  One,       [(Thief, 3), (GoblinKnight, 1)],                               [(DarkBush, 2), (Rock, 2), (ItemPouch, 1)]);
        Fight( 17,  45, 5,    4,  12,  OneOrTwo,  [(DarkElves, 12), (Thief, 8), (Spider, 8), (Bat, 12), (WereRabbit, 1)], [(DarkBush, 4), (Rock, 2), (Vines, 2), (GoldPouch, 1)]);

        Fight( 18,  25, 4,   10,  18,  One,       [(Ghost, 2), (Bat, 3)],                                        [(Gem, 1), (Rock, 2)]);
        Fight( 19,  30, 5,   10,  18,  One,       [(Scorpion, 3), (Spider, 2)],                                  [(Rock, 3), (SpiderWeb, 2)]);
        Fight( 20,  40, 5,   10,  18,  One,       [(Ooze, 1), (RedOoze, 4), (Bat, 3)],                           [(Gem, 2), (Rock, 1), (ItemPouch, 1)]);
        Fight( 21,  50, 4,   10,  18,  One,       [(Ghost, 6), (Scorpion, 12), (Thief, 8), (Ooze, 2), (RedOoze, 4), (GoldOoze, 2), (WhiteSasquatch, 1)], [(Gem, 3), (Rock, 3), (GoldPouch, 1)]);

        Fight( 22,  30, 5,   20,  35,  OneOrTwo,  [(Skeleton, 1)],                                               [(Weed, 2), (Bones, 2), (GoldBag, 1)]);
        Fight( 23,  35, 5,   20,  35,  One,       [(MudGolem, 2), (PoisonToad, 3)],                              [(Weed, 3), (Vines, 1), (ItemPouch, 1)]);
        Fight( 24,  40, 5,   20,  35,  OneOrTwo,  [(Skulls, 3), (Skeleton, 2)],                                  [(Bones, 3), (Weed, 1), (GoldBag, 1)]);
        Fight( 25,  45, 5,   20,  35,  OneOrTwo,  [(Skeleton, 12), (MudGolem, 6), (Alligator, 6), (Skulls, 8), (MutantFrog, 1)], [(Weed, 2), (Vines, 2), (Bones, 2), (GoldBag, 1)]);

        Fight( 26,  30, 4,   30,  45,  One,       [(Skeleton, 3), (Wizards, 2)],                                 [(BeigePot, 4), (Stakes, 1), (GoldBag, 2)]);
        Fight( 27,  35, 5,   30,  45,  One,       [(DarkKnight, 3), (Skeleton, 2)],                              [(ArmorSuit, 2), (BeigePot, 3), (GoldBag, 2)]);
        Fight( 28,  45, 5,   30,  45,  One,       [(Ogre, 3), (Wizards, 2), (Skeleton, 2)],                      [(Stakes, 2), (BeigePot, 4), (ItemPouch, 1), (GoldBag, 2)]);
        Fight( 29,  55, 5,   30,  45,  One,       [(Dragon, 8), (DarkKnight, 8), (SkeletonKnight, 8), (Ogre, 6), (FlyingBooks, 1)], [(ArmorSuit, 3), (BeigePot, 5), (BronzeChest, 1), (GoldBag, 2)]);

        Fight( 30,  50, 4,   45,  60,  One,       [(DarkJester, 8), (Dragon, 8), (Wizards, 8), (DarkKnight, 8), (Skulls, 8), (DemonCherub, 1)], [(PurplePot, 5), (ArmorSuit, 2), (Bones, 2), (BronzeChest, 1), (GoldBag, 2)]);
    }

    /// <summary>The waves of the map's stages. A wave has one idea; the stages bring the ideas together.</summary>
    void AddStages()
    {
        // Goblin Hills and Dark Forest
        //     id  long every  levels   each time  whom, how often                                                scenery
        Fight( 33,  30, 5,    1,   6,  OneOrTwo,  [(Shroom, 1)],                                                 [(Bush, 3), (ItemPouch, 1)]);
        Fight( 34,  25, 5,    1,   6,  One,       [(Snake, 3), (Shroom, 1)],                                     [(Bush, 2), (Stump, 1)]);
        Fight( 35,  25, 4,    1,   6,  OneOrTwo,  [(GoblinKnight, 2), (Goblin, 1)],                              [(Stump, 3), (Bush, 1)]);
        Fight( 36,  30, 4,    5,  10,  One,       [(RedGoblin, 1), (Goblin, 2)],                                 [(Stump, 2), (Bush, 2)]);
        Fight( 37,  60, 4,   25,  40,  OneOrTwo,  [(RedGoblin, 4), (GoblinKnight, 4), (GoblinKing, 1)],          [(Stump, 2), (Bush, 2), (GoldPouch, 1)]);
        Fight( 38,  20, 4,    5,  10,  OneOrTwo,  [(Bat, 1)],                                                    [(DarkBush, 3), (ItemPouch, 1)]);
        Fight( 39,  15, 4,    5,  10,  One,       [(Thief, 1)],                                                  [(DarkBush, 1), (GoldPouch, 1)]);
        Fight( 40,  30, 5,    6,  15,  One,       [(Spider, 1)],                                                 [(SpiderWeb, 3), (DarkBush, 2)]);
        Fight( 41,  35, 5,    6,  15,  One,       [(Thief, 2), (Goblin, 1), (Bat, 1)],                           [(DarkBush, 2), (Rock, 2)]);
        Fight( 53,  40, 5,   10,  20,  One,       [(Thief, 3), (Spider, 2)],                                     [(SpiderWeb, 2), (DarkBush, 3), (GoldPouch, 1)]);
        Fight( 54,  50, 5,   10,  20,  One,       [(DarkElves, 3), (GoblinKnight, 1)],                           [(Vines, 1), (DarkBush, 3)]);
        Fight( 55,  60, 4,   10,  20,  One,       [(DarkElves, 3), (Thief, 2), (Bat, 4)],                        [(Vines, 1), (Rock, 2), (DarkBush, 3), (ItemPouch, 1)]);
        Fight( 56,  70, 5,   10,  20,  OneOrTwo,  [(AcidBat, 2), (Bat, 4), (Spider, 3), (DarkElves, 2)],         [(SpiderWeb, 2), (Rock, 2), (DarkBush, 3), (ItemPouch, 1)]);

        // Gloom Caverns
        Fight( 42,  25, 4,   15,  30,  One,       [(Ghost, 1), (Bat, 2)],                                        [(Gem, 1), (Rock, 2)]);
        Fight( 43,  30, 5,   15,  30,  One,       [(Scorpion, 3), (Thief, 1)],                                   [(Rock, 4), (ItemPouch, 1)]);
        Fight( 44,  30, 5,   15,  30,  One,       [(Ooze, 1), (Bat, 3)],                                         [(Gem, 2), (ItemPouch, 1)]);
        Fight( 57,  50, 4,   20,  35,  One,       [(Ghost, 2), (DarkElves, 2)],                                  [(Gem, 1), (Rock, 3)]);
        Fight( 58,  50, 5,   20,  35,  One,       [(Ooze, 1), (RedOoze, 6)],                                     [(Gem, 2), (Rock, 1), (ItemPouch, 1)]);
        Fight( 59,  60, 5,   20,  35,  One,       [(RedOoze, 3), (Scorpion, 3), (GoldOoze, 1)],                  [(Gem, 3), (Rock, 1)]);
        Fight( 60,  60, 5,   20,  35,  One,       [(Scorpion, 3), (Spider, 3), (BlackWidow, 1)],                 [(SpiderWeb, 4), (Rock, 2)]);
        Fight( 61,  70, 4,   20,  35,  OneOrTwo,  [(BabyBat, 4), (AcidBat, 2), (BabyBat2, 1)],                   [(Rock, 3), (ItemPouch, 1)]);
        Fight( 62,  70, 5,   20,  35,  OneOrTwo,  [(DarkElves, 2), (Thief, 2), (Spider, 3)],                     [(SpiderWeb, 2), (Rock, 3), (GoldPouch, 1)]);
        Fight( 63,  80, 5,   20,  35,  One,       [(BlackWidow, 3), (Ghost, 1), (RedOoze, 1)],                     [(SpiderWeb, 2), (Gem, 1), (Rock, 2)]);
        Fight( 64, 100, 5,   20,  35,  One,       [(Ghost, 2), (Scorpion, 4), (RedOoze, 3), (Ooze, 1), (GoldOoze, 1)], [(Gem, 3), (Rock, 3), (BronzeChest, 1)]);

        // Deadly Marsh
        Fight( 45,  30, 4,   25,  40,  One,       [(Skeleton, 1)],                                               [(Bones, 3), (Weed, 1), (GoldBag, 1)]);
        Fight( 46,  35, 5,   25,  40,  One,       [(MudGolem, 1), (Skeleton, 2)],                                [(Weed, 3), (Vines, 1), (GoldBag, 1)]);
        Fight( 47,  25, 2,   25,  40,  One,       [(Skulls, 1)],                                                 [(Bones, 3), (ItemPouch, 1)]);
        Fight( 48,  40, 4,   25,  40,  One,       [(PoisonToad, 3), (RedOoze, 1), (Ooze, 1)],                    [(Weed, 2), (Vines, 2)]);
        Fight( 49,  40, 5,   25,  40,  One,       [(Alligator, 2), (PoisonToad, 1)],                             [(Weed, 4), (ItemPouch, 1)]);
        Fight( 50,  45, 4,   25,  40,  OneOrTwo,  [(Skeleton, 3), (Skulls, 2)],                                  [(Bones, 3), (Vines, 1), (GoldBag, 1)]);
        Fight( 51,  50, 5,   25,  40,  OneOrTwo,  [(MudGolem, 2), (Alligator, 2), (Skeleton, 4), (PoisonToad, 2)], [(Weed, 2), (Vines, 2), (Bones, 2), (GoldBag, 1)]);
        Fight( 52,  50, 4,   25,  40,  OneOrTwo,  [(SkeletonKnight, 2), (Skeleton, 3), (Ghost, 2)],              [(Bones, 4), (Weed, 1)]);

        // Castle and Dark Castle
        Fight( 65,  60, 5,   30,  45,  One,       [(SkeletonKnight, 2), (Wizards, 1)],                           [(BeigePot, 3), (Stakes, 1)]);
        Fight( 66,  75, 5,   30,  45,  One,       [(Ogre, 2), (Skeleton, 3)],                                    [(BeigePot, 3), (Stakes, 2)]);
        Fight( 67,  90, 5,   30,  45,  OneOrTwo,  [(DarkKnight, 2), (Wizards, 2), (Skulls, 2)],                  [(ArmorSuit, 2), (BeigePot, 3)]);
        Fight( 68, 110, 5,   30,  45,  OneOrTwo,  [(Dragon, 2), (Ogre, 2), (DarkKnight, 2)],                     [(ArmorSuit, 2), (PurplePot, 3), (BronzeChest, 1)]);
        Fight( 69,  60, 5,   35,  50,  One,       [(SkeletonKnight, 3), (Wizards, 2)],                           [(BeigePot, 4), (Stakes, 1), (ItemPouch, 1), (GoldBag, 2)]);
        Fight( 70,  70, 5,   35,  50,  One,       [(DarkKnight, 3), (Ogre, 2), (Skeleton, 3)],                   [(ArmorSuit, 3), (BeigePot, 3), (ItemPouch, 1), (GoldBag, 2)]);
        Fight( 71,  90, 5,   35,  50,  One,       [(Dragon, 3), (Wizards, 2), (Skulls, 3)],                      [(PurplePot, 5), (Stakes, 1), (ItemPouch, 1), (GoldBag, 2)]);
        Fight( 72, 110, 5,   35,  50,  One,       [(InfernalKnight, 2), (DarkKnight, 2), (Dragon, 2), (DarkJester, 2)], [(ArmorSuit, 2), (PurplePot, 5), (BronzeChest, 1), (GoldBag, 2)]);
    }

    /// <summary>
    /// Challenges come fast and thick. Where a challenge loops, its second half comes again, so that is where it is
    /// hardest.
    /// </summary>
    void AddChallenges()
    {
        // Goblin Horde: 77, 75, 79, 78, 76, 74
        //     id  long every  levels   each time  whom, how often                                                scenery
        Fight( 77,  20, 3,   15,  25,  One,       [(Goblin, 1)],                                                 [(Bush, 3), (Stump, 1)]);
        Fight( 75,  20, 2,   15,  25,  One,       [(Goblin, 3), (GoblinKnight, 1)],                              [(Bush, 2), (Stump, 1)]);
        Fight( 79,  25, 3,   15,  25,  OneOrTwo,  [(GoblinKnight, 1)],                                           [(Stump, 2), (Bush, 1)]);
        Fight( 78,  25, 3,   15,  25,  One,       [(RedGoblin, 2), (Goblin, 1)],                                 [(Bush, 2), (ItemPouch, 1)]);
        Fight( 76,  30, 3,   15,  25,  OneOrTwo,  [(RedGoblin, 2), (GoblinKnight, 2), (Goblin, 3)],              [(Stump, 2), (Bush, 1)]);
        Fight( 74,  30, 3,   15,  25,  OneOrTwo,  [(GoblinKing, 1), (Goblin, 6), (GoblinKnight, 3)],             [(Stump, 1), (Bush, 2), (GoldPouch, 1)]);

        // Bat Battalion: 85, 83, 86, 87, 88, 84, 82
        Fight( 85,  20, 3,    1,   1,  [1, 1],    [(GoblinKnight, 1), (Goblin, 2)],                              [(Stump, 1), (DarkBush, 1)]);
        Fight( 83,  20, 2,   25,  40,  One,       [(Bat, 1)],                                                    [(DarkBush, 1)]);
        Fight( 86,  25, 3,   25,  40,  OneOrTwo,  [(Bat, 2), (AcidBat, 1)],                                      [(DarkBush, 3), (Rock, 1)]);
        Fight( 87,  25, 3,   25,  40,  One,       [(Spider, 2), (Bat, 3)],                                       [(SpiderWeb, 2), (DarkBush, 2)]);
        Fight( 88,  25, 3,   25,  40,  One,       [(DarkElves, 2), (Bat, 3)],                                    [(DarkBush, 2), (ItemPouch, 1)]);
        Fight( 84,  30, 3,   25,  40,  OneOrTwo,  [(BabyBat2, 1), (BabyBat, 3), (AcidBat, 2)],                   [(DarkBush, 2), (Rock, 1)]);
        Fight( 82,  30, 2,   26,  50,  OneOrTwo,  [(AcidBat, 3), (Bat, 5), (BlackWidow, 1)],                     [(SpiderWeb, 1), (DarkBush, 2), (GoldPouch, 1)]);

        // Ooze Army: 89 to 95
        Fight( 89,  20, 3,   30,  50,  One,       [(Ooze, 1)],                                                   [(Gem, 1), (Rock, 1)]);
        Fight( 90,  20, 3,   30,  50,  One,       [(RedOoze, 1)],                                                [(Gem, 1), (Rock, 1)]);
        Fight( 91,  25, 3,   30,  50,  One,       [(Scorpion, 2), (RedOoze, 1)],                                 [(Rock, 2), (ItemPouch, 1)]);
        Fight( 92,  25, 3,   30,  50,  OneOrTwo,  [(Ooze, 1), (RedOoze, 1)],                                     [(Gem, 2), (Rock, 1)]);
        Fight( 93,  25, 2,   30,  50,  One,       [(Ghost, 1), (BabyBat, 3)],                                    [(Rock, 2), (ItemPouch, 1)]);
        Fight( 94,  30, 3,   30,  50,  OneOrTwo,  [(BlackWidow, 1), (Ooze, 2), (Scorpion, 2)],                   [(SpiderWeb, 2), (Gem, 1)]);
        Fight( 95,  30, 3,   30,  50,  OneOrTwo,  [(GoldOoze, 1), (Ooze, 3), (RedOoze, 4), (Ghost, 1)],          [(Gem, 3), (GoldPouch, 1)]);

        // Swamp Stomp: 96 to 102
        Fight( 96,  20, 3,   40,  60,  One,       [(Skeleton, 1)],                                               [(Bones, 2), (Weed, 1)]);
        Fight( 97,  20, 3,   40,  60,  One,       [(PoisonToad, 1)],                                             [(Weed, 2), (Vines, 1)]);
        Fight( 98,  25, 2,   40,  60,  One,       [(Skulls, 1)],                                                 [(Bones, 2), (ItemPouch, 1)]);
        Fight( 99,  25, 3,   40,  60,  One,       [(MudGolem, 1), (Skeleton, 2)],                                [(Weed, 2), (Bones, 1)]);
        Fight(100,  25, 3,   40,  60,  One,       [(Alligator, 1), (PoisonToad, 2)],                             [(Weed, 2), (ItemPouch, 1)]);
        Fight(101,  30, 3,   40,  60,  OneOrTwo,  [(Skeleton, 3), (Skulls, 2), (SkeletonKnight, 1)],             [(Bones, 3), (Vines, 1)]);
        Fight(102,  30, 3,   40,  60,  OneOrTwo,  [(MudGolem, 2), (Alligator, 2), (SkeletonKnight, 2)],          [(Weed, 2), (Vines, 1), (GoldBag, 1)]);

        // Lich's Legion: 80, 81, and two that wait for a reason
        Fight( 80,  40, 3,  126, 150,  [1, 1],    [(Wizards, 2), (DarkKnight, 3), (Ogre, 4), (Dragon, 3)],       [(BeigePot, 5), (ArmorSuit, 4), (BronzeChest, 1)]);
        Fight( 81,  40, 3,  126, 150,  [1, 1],    [(Dragon, 6), (DarkKnight, 2), (Ogre, 1)],                     [(PurplePot, 5), (ArmorSuit, 2), (BronzeChest, 1)]);
        Fight(103,  40, 3,  101, 125,  [2, 4],    [(Wizards, 2), (DarkKnight, 3), (Ogre, 4), (Dragon, 3)],       [(BeigePot, 5), (ArmorSuit, 4), (BronzeChest, 1)]);
        Fight(104,  40, 3,  101, 125,  OneOrTwo,  [(Dragon, 4), (Wizards, 2), (InfernalKnight, 1)],              [(PurplePot, 5), (ArmorSuit, 3), (BronzeChest, 1)]);
    }

    /// <summary>One who may come, and how often.</summary>
    readonly record struct Pick(int Id, int Weight)
    {
        public static implicit operator Pick((E.Enemies Who, int Weight) pick) => new((int)pick.Who, pick.Weight);
        public static implicit operator Pick((E.RareEnemies Who, int Weight) pick) => new((int)pick.Who, pick.Weight);
        public static implicit operator Pick((E.StaticEnemies What, int Weight) pick) => new((int)pick.What, pick.Weight);
        public static implicit operator Pick((E.Misc What, int Weight) pick) => new((int)pick.What, pick.Weight);
    }

    // The second number is never reached.
    static int[] One => [1, 2];
    static int[] OneOrTwo => [1, 3];

    WaveDef Stretch(int id, float distance, float rate)
    {
        var wave = waveData[id];
        wave.SetSpawnControl(distance, rate, 0.25f, 2);
        return wave;
    }

    void Fight(int id, float distance, float rate, int lowest, int highest, int[] counts, Pick[] foes, Pick[] scenery)
    {
        var wave = Stretch(id, distance, rate);
        wave.spawnCounts = counts;
        (wave.spawnIDS, wave.spawnChances) = Split(foes);
        (wave.staticIDS, wave.staticChances) = Split(scenery);
        // One band for the whole wave, so that its creatures keep their proportions.
        wave.spawnMinLevel = Array.ConvertAll(foes, _ => lowest);
        wave.spawnMaxLevel = Array.ConvertAll(foes, _ => highest);
    }

    void Boss(int id, E.Boss who, int lowest, int highest, int aboveTheHero)
    {
        var wave = Stretch(id, 25, 1);
        wave.isBossWave = true;
        wave.spawnCounts = [1, 1];
        (wave.spawnIDS, wave.spawnChances) = ([(int)who], [1]);
        (wave.spawnMinLevel, wave.spawnMaxLevel) = ([lowest], [highest]);
        wave.enemyLevelOffset = aboveTheHero;
    }

    /// <summary>A quiet piece of road with, perhaps, something to pick up.</summary>
    void Gift(int id, E.Misc what, int nothing, float[] within)
    {
        var wave = Stretch(id, 8, 100);
        wave.spawnIDS = [-1];
        (wave.staticIDS, wave.staticChances) = ([-1, (int)what], [nothing, 1]);
        wave.staticSpawnDetails = within;
    }

    static (int[] Ids, int[] Chances) Split(Pick[] picks) => (Array.ConvertAll(picks, p => p.Id), Array.ConvertAll(picks, p => p.Weight));

    void Check()
    {
        foreach (var wave in waveData)
        {
            if (wave.staticIDS.Length != wave.staticChances.Length)
                Complain("Static id/chance array length mis-match", "They should have the same length!");
            if (wave.spawnIDS.Length != wave.spawnChances.Length)
                Complain("Spawn id/chance array length mis-match", "They should have the same length!");
            if (wave.spawnMinLevel.Length != wave.spawnMaxLevel.Length)
                Complain("min/max level array length mis-match", "They should have the same length!");
            else
                for (int i = 0; i < wave.spawnMinLevel.Length; i++)
                    if (wave.spawnMinLevel[i] > wave.spawnMaxLevel[i])
                        Complain("a min level was greater than max", "Please make sure that mins is always less than or equal to max");

            void Complain(string what, string advice) => Log.Error($"[WaveData]: {what} at index: {wave.id} {advice}");
        }
    }
}
