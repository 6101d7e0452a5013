namespace Tormalyn;

/// What happens while the hero runs.
public partial class Game
{
    /// The flag of the best distance comes into sight this many metres ahead, and only for a distance worth it.
    const int flagAhead = 8, leastFlagDistance = 25;

    const float coinSpread = 0.35f;

    /// The hero went on by so many units.
    public static void ModifyDistance(float value)
    {
        float amount = value / PlayerM.distanceFactor;
        var mode = ActiveGameMode?.gameType;
        bool counts = mode != E.GameModes.DailyDungeon || DailyDungeon is not null && !PlayerM.atDailyDungeonHub;
        if (counts)
        {
            if (mode == E.GameModes.DailyDungeon)
            {
                DailyDungeon!.totalAccumulatedDist += amount;
                DailyDungeon.currentAccumulatedDist += amount;
            }
            PlayerM.distance += amount;
            PlayerM.runStats[0] += amount;
        }
        BonusBox.TrySpawnMiniBonusChest(Clock.deltaTime);
        LevelM.UpdateSpawnTimer(amount);
        if (UI.curPanel == UIManager.Panels.HUD)
        {
            UI.hud.UpdateDistance();
            UI.hud.UpdateProgress();
        }

        int best = CurPlayer.highScore;
        if (best >= leastFlagDistance && PlayerM.distance + flagAhead >= best && !LevelM.createdFlag) LevelM.CreateBestFlag();
        if (PlayerM.distance >= best && !PlayerM.didNewBestEffect)
        {
            PlayerM.didNewBestEffect = true;
            PlayerM.Controller.AnimCheer();
        }
        AchievementM.UpdateProgress(mode == E.GameModes.Hero ? 9 : 0, amount);
    }

    /// Attributes that are lent for a while: what they are without it, and how many loans are running.
    static readonly Dictionary<E.Attribs, (float Own, int Loans)> boosts = [];

    static void ForgetBoosts() => boosts.Clear();

    /// Gives the hero another value for some seconds. With several at once, his own comes back after the last.
    public static void AlterAttribForTime(E.Attribs attrib, float delay, float value)
    {
        var (own, loans) = boosts.GetValueOrDefault(attrib, (PlayerM.finalAttribValues[attrib], 0));
        boosts[attrib] = (own, loans + 1);
        PlayerM.finalAttribValues[attrib] = value;
        LaterInRun(delay, () => EndBoost(attrib));
    }

    static void EndBoost(E.Attribs attrib)
    {
        var (own, loans) = boosts[attrib];
        if (loans > 1) boosts[attrib] = (own, loans - 1);
        else
        {
            boosts.Remove(attrib);
            PlayerM.finalAttribValues[attrib] = own;
        }
    }

    public static void CreateGoldFX(Vector3 pos, int count, int currency = 0)
    {
        if (count != 0) pos += new Vector3(Chance.Range(-coinSpread, coinSpread), Chance.Range(-coinSpread, coinSpread), 0);
        SoundM.Play2DSound(E.SoundList.GoldPickup);
        FXManager.SpawnCoin(currency, pos, Quaternion.Identity);
    }
}
