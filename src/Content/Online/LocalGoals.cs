namespace Tormalyn.Content;

/// <summary>The weekly party quest for games without a server. Only the heroes on this machine take part.</summary>
static class LocalGoals
{
    const string progressKeyPrefix = "home.goal.";

    /// <summary>Preferences key for the id of the goal that was last sent to the game.</summary>
    const string latestGoalKey = "home.goalTold";

    static readonly DateTime firstMonday = new(2000, 1, 3);

    static readonly (GlobalGoalType Type, string Name, string Description, int PersonalGoal, int Goal)[] goals =
    [
        (GlobalGoalType.DISTALL,      "The Long Way Home",  "Run, run, and run some more. In any mode.",            1500, 9000),
        (GlobalGoalType.MONSTERKILLS, "Spring Cleaning",    "The roads are full of monsters. Not for much longer.", 200,  1200),
        (GlobalGoalType.BOSSKILLS,    "Bosses' Holiday",    "Send every boss you meet on a very long break.",       3,    15),
        (GlobalGoalType.DISTCLASSIC,  "Classic Endurance",  "See how far the road goes in Classic mode.",           1200, 7000),
    ];

    /// <summary>
    /// Answers a request about the party quest: adds progress to a goal, and returns the state of that goal.
    /// </summary>
    /// <param name="endedGoalId">The id of a goal that has ended, or an empty string for this week's goal.</param>
    /// <param name="progress">The progress to add, or an empty string.</param>
    public static string AnswerGoalRequest(DateTime now, string endedGoalId, string progress)
    {
        AddProgress(endedGoalId, progress);
        if (endedGoalId != "") return DescribeEndedGoal(endedGoalId);

        int week = (int)((now - firstMonday).TotalDays / 7);
        Preferences.Set(latestGoalKey, week);
        return DescribeGoalOfWeek(week, now);
    }

    static void AddProgress(string id, string progress)
    {
        if (!int.TryParse(progress, out int amount) || amount <= 0) return;

        // Without an id, the progress belongs to the goal that the game received last, which may be last week's.
        string goalId = id != "" ? id : Preferences.GetNumber(latestGoalKey).ToString();
        string key = progressKeyPrefix + goalId;
        Preferences.Set(key, Preferences.GetNumber(key) + amount);
    }

    static string DescribeGoalOfWeek(int week, DateTime now)
    {
        var weekEnd = firstMonday.AddDays((week + 1) * 7.0);
        int secondsLeft = (int)(weekEnd - now).TotalSeconds;
        var (type, name, description, personalGoal, goal) = goals[Math.Abs(week % goals.Length)];
        return $"id={week}|Goal_Type={type}|Name={name}|Description={description}|Active=True"
            + $"|Goal={goal}|Current={GetProgress(week.ToString())}"
            + $"|PersonalGoal1={personalGoal}|PersonalGoal2={personalGoal * 2}|PersonalGoal3={personalGoal * 3}"
            + $"|SecondsLeft={secondsLeft}|SecondsUntil=0";
    }

    /// <summary>Returns only the values that may have changed, since the game has stored the others.</summary>
    static string DescribeEndedGoal(string id) => $"id={id}|Active=False|Current={GetProgress(id)}|SecondsLeft=0";

    /// <summary>
    /// Returns the progress stored on this machine or the progress in the saved game, whichever is higher. The saved
    /// game may come from another machine.
    /// </summary>
    static int GetProgress(string id)
    {
        int storedProgress = Preferences.GetNumber(progressKeyPrefix + id);
        var savedGoals = SaveDataManager.SaveData?.goalInformation;
        if (savedGoals?.oldGoal is not { } savedGoal) return storedProgress;
        if (savedGoal.id != id) return storedProgress;

        int savedProgress = Math.Max(savedGoal.Current, savedGoals.fullProgress);
        return Math.Max(storedProgress, savedProgress);
    }
}
