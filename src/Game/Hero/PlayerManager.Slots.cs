namespace Tormalyn;

/// <summary>The save slots, each with one hero, and the slot that is being played.</summary>
public partial class PlayerManager
{
    public static int CurPlayerIndex;

    /// <summary>The hero that is being played. Changes to him are written to disk with the next save.</summary>
    public static PlayerDef CurPlayer => GetPlayer(CurPlayerIndex);
    public static PlayerDef GetPlayer(int index) => SaveDataManager.GetPlayerData(index);
    public static void SetCurrentPlayer(int index) => CurPlayerIndex = index;

    public static int GetLegendaryGearLevel(int gearId) =>
        IsValidId(CurPlayer.legendaryGearLevels, gearId, "gear") ? CurPlayer.legendaryGearLevels[gearId] : 0;
}
