namespace Tormalyn;

/// <summary>
/// The types of quests. The last two numbers are the goal for beginners, and the amount by which the goal grows with
/// the hero's level.
/// </summary>
public class QuestData
{
    public readonly QuestDef[] questData =
    [
        new("Tormalyn",     "Run [value] more meters!",    0, 50, 150),
        new("Slayer Quest", "Kill [value] more monsters!", 1, 10, 25),
        new("Wizard Quest", "Cast [value] more spells!",   2, 5,  5),
        new("Ranger Quest", "Use [value] more items!",     3, 3,  3),
    ];
}
