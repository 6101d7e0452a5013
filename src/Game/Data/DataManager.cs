namespace Tormalyn;

/// <summary>
/// Contains the game's tables. They are created before the heroes are loaded, because each hero has lists with one
/// entry for each row of a table.
/// </summary>
public class DataManager
{
    public readonly AttributeData attributes = new();
    public readonly SpecialUnlockData specialUnlocks = new();
    public readonly TipData tips = new();
    public readonly BattleObjectData battleObjects = new();
    public readonly MusicData music = new();
    public readonly DialogData dialog = new();
    public readonly EventData events = new();
    public readonly QuestData quests = new();
    public readonly PetData pets = new();
    public readonly PetCharmData petCharms = new();
    public readonly KeyItemData keyItems = new();
    public readonly GameModeData gameModes = new();
    public readonly BonusData bonuses = new();
    public readonly MapNodeData mapNodeData = new();
    public readonly PrizeData prizeData = new();
    public readonly MinigameData minigameData = new();
    public readonly PerkData perkData = new();

    // Other code accesses the following tables through their managers, such as GearManager.
    public readonly GearData gear = new();
    public readonly SkillData skills = new();
    public readonly SpellData spells = new();
    public readonly UseItemData useItems = new();
    public readonly StoreItemData storeItems = new();
    public readonly AchievementData achievements = new();
}
