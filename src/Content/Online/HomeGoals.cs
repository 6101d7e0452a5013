namespace Tormalyn.Content;

/// A goal for every week. The party is small here: the heroes of this machine.
static class HomeGoals
{
    const string doneKey = "home.goal.", toldKey = "home.goalTold";

    static readonly (GlobalGoalType Type, string Name, string Text, int First, int Goal)[] weeks =
    [
        (GlobalGoalType.DISTALL,      "The Long Way Round", "Run, run, and run some more. In any mode.",            1500, 9000),
        (GlobalGoalType.MONSTERKILLS, "Spring Cleaning",    "The roads are full of monsters. Not for much longer.", 200,  1200),
        (GlobalGoalType.BOSSKILLS,    "Bosses' Holiday",    "Send every boss you meet on a very long break.",       3,    15),
        (GlobalGoalType.DISTCLASSIC,  "Classic Endurance",  "See how far the road goes in Classic mode.",           1200, 7000),
    ];

    public static string Answer(DateTime now, string id, string more)
    {
        int week = (int)((now - new DateTime(2000, 1, 3)).TotalDays / 7);
        // Deeds without a name belong to the goal that the game was last told of, though the week may have turned since.
        string helped = doneKey + (id == "" ? Preferences.Number(toldKey) : id);
        if (int.TryParse(more, out int added) && added > 0) Preferences.Set(helped, Preferences.Number(helped) + added);
        // Who asks by name knows the rest. It may be a goal that a server has told of.
        if (id != "") return $"id={id}|Active=False|Current={DoneFor(id)}|SecondsLeft=0";

        Preferences.Set(toldKey, week);
        var (type, name, text, first, goal) = weeks[Math.Abs(week % weeks.Length)];
        var end = new DateTime(2000, 1, 3).AddDays((week + 1) * 7.0);
        return $"id={week}|Goal_Type={type}|Name={name}|Description={text}|Active=True|Goal={goal}|Current={DoneFor(week.ToString())}"
            + $"|PersonalGoal1={first}|PersonalGoal2={first * 2}|PersonalGoal3={first * 3}|SecondsLeft={(int)(end - now).TotalSeconds}|SecondsUntil=0";
    }

    /// On this machine, or wherever the heroes come from.
    static int DoneFor(string goal)
    {
        int here = Preferences.Number(doneKey + goal);
        return SaveDataManager.SaveData?.goalInformation is { oldGoal: { } known } own && known.id == goal
            ? Math.Max(here, Math.Max(known.Current, own.fullProgress)) : here;
    }
}
