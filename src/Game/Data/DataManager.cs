namespace Tormalyn;

/// The tables that no manager of their own keeps. They are made once and never change.
public class DataManager
{
    public readonly SpecialUnlockData specialUnlocks = new();
    public readonly TipData tips = new();
    public readonly BattleObjectData battleObjects = new();
    public readonly MusicData music = new();
    public readonly DialogData dialog = new();
    public readonly EventData events = new();
    public readonly QuestData quests = new();
    public readonly GameModeData gameModes = new();
    public readonly MapNodeData mapNodeData = new();
    public readonly PrizeData prizeData = new();
    public readonly MinigameData minigameData = new();
}
