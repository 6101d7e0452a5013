namespace Tormalyn;

/// <summary>The hero fights by himself, also after the panel has closed.</summary>
public sealed partial class PopupCheats
{
    public static bool autoAttack, autoBlock;

    /// <summary>Seconds of real time from one to the next, and those counted since the last.</summary>
    public static float attackTime = 0.5f, curAttackTime, blockTime = 1.5f, curBlockTime;

    public static void UpdateAutoAttackAndBlock()
    {
        if (Game.PlayerM?.Controller is not { } hero || !hero.Exists()) return;
        if (autoAttack && IsDue(ref curAttackTime, attackTime)) hero.ArenaAttack();
        if (autoBlock && IsDue(ref curBlockTime, blockTime)) hero.ArenaBlock();
    }

    static bool IsDue(ref float counted, float interval)
    {
        counted += Time.StepLength;
        if (counted < interval) return false;
        counted = 0;
        return true;
    }

    public void ToggleAutoAttack()
    {
        autoAttack = !autoAttack;
        ShowSwitches();
    }

    public void ToggleAutoBlock()
    {
        autoBlock = !autoBlock;
        ShowSwitches();
    }

    public void AlterAutoAttack(float x) => attackTime = x == 0 ? 0 : attackTime + x;
    public void AlterAutoBlock(float x) => blockTime = x == 0 ? 0 : blockTime + x;
}
