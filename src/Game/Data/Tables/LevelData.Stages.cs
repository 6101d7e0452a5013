#pragma warning disable format // Keep the columns of the tables.
namespace Tormalyn;

/// <summary>The levels of the stages on the world map.</summary>
public sealed partial class LevelData
{
    const int firstStage = 9;

    /// <summary>
    /// Sets the waves of each stage on the world map: first for the normal level, and then for the master level.
    /// </summary>
    void AddStages()
    {
        // 0 is a pause without enemies, 1 to 6 are the bosses, and 9 is the end of a level. Most stages introduce
        // something new on its own before they combine it with earlier enemies.
        int nextId = firstStage;
        AddArea(0,
            /* shrooms            */ ([0, 33, 0, 9],                                    [0, 33, 33, 0, 33, 33, 9]),
            /* snakes, goblins    */ ([0, 10, 0, 11, 33, 0, 9],                         [0, 10, 10, 0, 11, 11, 33, 33, 0, 9]),
            /* all of these       */ ([0, 11, 10, 0, 12, 35, 0, 9],                     [0, 11, 11, 10, 10, 0, 12, 12, 35, 35, 0, 9]),
            /* goblin knights     */ ([0, 35, 0, 12, 35, 0, 13, 0, 9],                  [0, 35, 35, 0, 12, 12, 35, 35, 0, 13, 13, 0, 9]),
            /* the Goblin King    */ ([0, 11, 0, 12, 35, 0, 13, 10, 11, 0, 1],          [0, 11, 11, 0, 12, 12, 35, 35, 0, 13, 13, 10, 10, 11, 0, 1]));
        AddArea(1,
            /* bats               */ ([0, 38, 0, 14, 38, 0, 14, 0, 9],                  [0, 38, 38, 0, 14, 14, 0, 38, 14, 38, 0, 9]),
            /* spiders            */ ([0, 40, 0, 38, 15, 0, 40, 0, 9],                  [0, 40, 40, 0, 38, 15, 0, 40, 15, 40, 0, 9]),
            /* thieves            */ ([0, 41, 0, 16, 0, 53, 0, 9],                      [0, 41, 16, 0, 53, 53, 0, 41, 53, 0, 9]),
            /* dark elves         */ ([0, 54, 0, 41, 16, 0, 54, 0, 9],                  [0, 54, 54, 0, 41, 53, 0, 54, 54, 0, 9]),
            /* elves and thieves  */ ([0, 40, 17, 0, 55, 0, 9],                         [0, 55, 17, 0, 55, 54, 0, 55, 0, 9]),
            /* Mo Bat             */ ([0, 38, 40, 0, 17, 0, 56, 0, 2],                  [0, 56, 0, 55, 54, 0, 56, 17, 0, 2]));
        AddArea(2,
            /* ghosts             */ ([0, 42, 0, 18, 42, 0, 18, 0, 9],                  [0, 57, 0, 42, 42, 0, 57, 18, 42, 0, 9]),
            /* oozes              */ ([0, 44, 0, 42, 44, 0, 20, 0, 9],                  [0, 58, 0, 44, 44, 0, 42, 58, 44, 0, 9]),
            /* red oozes          */ ([0, 44, 0, 20, 0, 44, 20, 0, 9],                  [0, 58, 58, 0, 59, 44, 0, 58, 58, 0, 9]),
            /* scorpions          */ ([0, 43, 0, 19, 43, 0, 59, 0, 9],                  [0, 59, 43, 0, 60, 43, 0, 59, 60, 0, 9]),
            /* baby bats          */ ([0, 61, 0, 18, 0, 61, 0, 9],                      [0, 61, 61, 0, 57, 0, 61, 61, 0, 9]),
            /* elves and spiders  */ ([0, 62, 0, 60, 0, 21, 0, 9],                      [0, 62, 63, 0, 60, 0, 62, 60, 0, 9]),
            /* the Ooze Queen     */ ([0, 42, 0, 20, 44, 0, 21, 0, 3],                  [0, 64, 0, 63, 61, 0, 64, 58, 0, 3]));
        AddArea(3,
            /* skeletons          */ ([0, 45, 0, 45, 45, 0, 9],                         [0, 45, 45, 0, 50, 0, 45, 45, 0, 9]),
            /* mud golems         */ ([0, 46, 0, 45, 46, 0, 46, 0, 9],                  [0, 46, 46, 0, 45, 46, 0, 46, 50, 0, 9]),
            /* fire skulls        */ ([0, 47, 0, 45, 47, 0, 50, 0, 9],                  [0, 47, 47, 0, 50, 50, 0, 47, 50, 0, 9]),
            /* poison toads       */ ([0, 48, 0, 46, 48, 0, 48, 0, 9],                  [0, 48, 48, 0, 46, 48, 0, 48, 48, 0, 9]),
            /* alligators         */ ([0, 49, 0, 48, 0, 49, 46, 0, 9],                  [0, 49, 49, 0, 48, 49, 0, 46, 49, 0, 9]),
            /* skeletons, skulls  */ ([0, 50, 0, 50, 47, 0, 50, 0, 9],                  [0, 50, 50, 0, 47, 50, 0, 50, 50, 47, 0, 9]),
            /* golems, alligators */ ([0, 51, 0, 48, 49, 0, 51, 0, 9],                  [0, 51, 51, 0, 48, 49, 0, 51, 51, 0, 9]),
            /* the Swamp Monster  */ ([0, 50, 0, 47, 51, 0, 4],                         [0, 51, 50, 0, 51, 49, 0, 47, 51, 0, 4]));
        AddArea(4,
            /* wizards            */ ([0, 26, 26, 26, 26, 0, 26, 26, 26, 0, 9],         [0, 69, 69, 0, 69, 69, 0, 69, 69, 0, 69, 69, 0, 9]),
            /* ogres              */ ([0, 28, 0, 26, 28, 0, 28, 0, 9],                  [0, 70, 0, 69, 70, 0, 70, 69, 0, 9]),
            /* ogres and wizards  */ ([0, 28, 26, 0, 28, 26, 28, 0, 9],                 [0, 70, 69, 0, 70, 69, 70, 69, 0, 9]),
            /* dark knights       */ ([0, 27, 0, 26, 27, 0, 27, 27, 0, 9],              [0, 70, 70, 0, 69, 70, 0, 70, 70, 0, 9]),
            /* knights and ogres  */ ([0, 27, 28, 0, 27, 26, 0, 28, 27, 0, 9],          [0, 70, 69, 0, 70, 71, 0, 69, 70, 70, 0, 9]),
            /* dragons            */ ([0, 29, 0, 26, 29, 0, 29, 0, 9],                  [0, 71, 71, 0, 69, 71, 0, 71, 0, 9]),
            /* ogres and dragons  */ ([0, 28, 29, 0, 27, 29, 0, 28, 27, 0, 9],          [0, 70, 71, 0, 71, 70, 0, 72, 0, 70, 71, 0, 9]),
            /* the Demon Knight   */ ([0, 27, 26, 0, 29, 0, 5],                         [0, 70, 71, 0, 72, 69, 0, 72, 71, 0, 5]));
        AddArea(5,
            /* jesters            */ ([0, 30, 0, 26, 30, 0, 30, 0, 9],                  [0, 72, 0, 69, 30, 0, 72, 30, 0, 9]),
            /* dragons            */ ([0, 29, 0, 30, 29, 0, 29, 0, 9],                  [0, 71, 0, 71, 71, 0, 72, 71, 0, 9]),
            /* dark knights       */ ([0, 27, 27, 0, 30, 27, 0, 30, 0, 9],              [0, 70, 70, 0, 72, 70, 0, 30, 70, 0, 9]),
            /* ogres              */ ([0, 28, 28, 0, 30, 28, 0, 30, 0, 9],              [0, 70, 30, 70, 0, 72, 0, 70, 70, 30, 0, 9]),
            /* more jesters       */ ([0, 30, 30, 0, 28, 30, 0, 30, 0, 9],              [0, 30, 30, 72, 0, 30, 30, 0, 71, 30, 30, 0, 9]),
            /* knights, dragons   */ ([0, 27, 29, 0, 30, 27, 0, 29, 0, 9],              [0, 70, 71, 0, 72, 70, 0, 71, 30, 72, 0, 9]),
            /* ogres and dragons  */ ([0, 28, 29, 0, 30, 28, 0, 29, 0, 9],              [0, 71, 70, 0, 72, 71, 0, 70, 30, 72, 0, 9]),
            /* wizards            */ ([0, 26, 26, 30, 0, 26, 0, 26, 30, 0, 9],          [0, 69, 69, 30, 0, 69, 72, 0, 69, 69, 71, 30, 0, 9]),
            /* all of these       */ ([0, 27, 28, 0, 29, 30, 0, 27, 28, 0, 30, 0, 9],   [0, 70, 71, 0, 72, 30, 0, 70, 71, 0, 72, 30, 30, 0, 9]),
            /* the Lich           */ ([0, 30, 0, 28, 0, 6],                             [0, 30, 30, 70, 0, 72, 30, 30, 0, 71, 30, 30, 0, 30, 30, 0, 6]));

        // This stage in Dark Castle has the music of Castle.
        levelData[84].musicTrack = E.MusicList.Adv1;

        void AddArea(int area, params (int[] Waves, int[] MasterWaves)[] stages)
        {
            // In Goblin Hills, the master level of each stage follows the normal one. In later areas, all master levels
            // follow all normal ones.
            bool isGoblinHills = area == 0;
            for (int i = 0; i < stages.Length; i++)
            {
                int normalId = isGoblinHills ? nextId + 2 * i : nextId + i;
                int masterId = isGoblinHills ? normalId + 1 : normalId + stages.Length;
                InitStage(area, i, normalId, stages[i].Waves);
                InitStage(area, i, masterId, stages[i].MasterWaves);
            }
            nextId += 2 * stages.Length;
        }
    }

    void InitStage(int area, int index, int id, int[] waveIds)
    {
        var level = InitLevel(id, $"{areas[area].Name} {area + 1}-{index + 1}", area, waveIds);
        level.charScreenIconID = area;
        level.ignoreStartSection = area == 0 && index > 0;
    }
}
