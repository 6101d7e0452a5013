namespace Tormalyn;

/// <summary>
/// Makes the hero attack and block automatically. This continues after the player has closed the cheat panel.
/// </summary>
public sealed partial class PopupCheats
{
    public static bool autoAttack, autoBlock;

    /// <summary>Seconds of real time between two attacks.</summary>
    public static float attackTime = 0.5f;

    /// <summary>Seconds since the last attack.</summary>
    public static float curAttackTime;

    /// <summary>Seconds of real time between two blocks.</summary>
    public static float blockTime = 1.5f;

    /// <summary>Seconds since the last block.</summary>
    public static float curBlockTime;

    public static void UpdateAutoAttackAndBlock()
    {
        if (Game.PlayerM?.Controller is not { } hero || !hero.Exists()) return;
        if (autoAttack && TryStartNextInterval(ref curAttackTime, attackTime)) hero.ArenaAttack();
        if (autoBlock && TryStartNextInterval(ref curBlockTime, blockTime)) hero.ArenaBlock();
    }

    /// <summary>Advances a timer. If the interval has ended, restarts the timer and returns true.</summary>
    static bool TryStartNextInterval(ref float timer, float interval)
    {
        timer += Time.StepLength;
        if (timer < interval) return false;
        timer = 0;
        return true;
    }

    public void ToggleAutoAttack()
    {
        autoAttack = !autoAttack;
        UpdateToggleButtons();
    }

    public void ToggleAutoBlock()
    {
        autoBlock = !autoBlock;
        UpdateToggleButtons();
    }

    /// <summary>Changes the time between two attacks. 0 resets it, so that the hero attacks all the time.</summary>
    public void AlterAutoAttack(float seconds) => attackTime = seconds == 0 ? 0 : attackTime + seconds;

    /// <summary>Changes the time between two blocks. 0 resets it, so that the hero blocks all the time.</summary>
    public void AlterAutoBlock(float seconds) => blockTime = seconds == 0 ? 0 : blockTime + seconds;
}
