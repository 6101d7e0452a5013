/*
 * Gives code that drives animations shared constants in place of string literals, so a misspelled
 * name stops the build.
 */
namespace Tormalyn;

/// <summary>Names of animator parameters and animation clips.</summary>
public static class AnimatorCashe
{
    /// <summary>
    /// Each value repeats its identifier exactly, including case; renaming an identifier leaves the
    /// string, and so any lookup by it, unchanged.
    /// </summary>
    public const string
        isIdle = "isIdle", floatMoveSpeed = "floatMoveSpeed",
        trigAttack = "trigAttack", trigRangeAttack = "trigRangeAttack", trigChargeAttack = "trigChargeAttack",
        trigJump = "trigJump", trigHit = "trigHit",
        Idle = "Idle", Attack = "Attack", Walk = "Walk",
        anim_death = "anim_death", anim_item = "anim_item", anim_hit = "anim_hit",
        anim_cheer = "anim_cheer", anim_stun = "anim_stun",
        anim_block = "anim_block", anim_recoil = "anim_recoil", anim_default = "anim_default", anim_hack = "anim_hack";
}
