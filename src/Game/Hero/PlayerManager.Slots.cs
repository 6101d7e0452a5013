namespace Tormalyn;

/// Which of the saved heroes is played.
public partial class PlayerManager
{
    public static int CurPlayerIndex;

    /// The saved hero himself: what is changed in him is in the next save.
    public static PlayerDef CurPlayer => GetPlayer(CurPlayerIndex);
    public static PlayerDef GetPlayer(int index) => SaveDataManager.GetPlayerData(index);
    public static void SetCurrentPlayer(int index) => CurPlayerIndex = index;

    public static int GetLegendaryGearLevel(int gearId) =>
        Knows(CurPlayer.legendaryGearLevels, gearId, "gear") ? CurPlayer.legendaryGearLevels[gearId] : 0;
}
