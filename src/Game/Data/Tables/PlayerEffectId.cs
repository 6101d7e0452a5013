namespace Tormalyn;

/// <summary>
/// The ids in <see cref="StatusEffectData.playerEffectData"/>. The ids of the enemies' effects are in
/// <see cref="E.StatusEffects"/>.
/// </summary>
public static class PlayerEffectId
{
    public const int
        DamageBuff = 0, DefenseBuff = 1, SpeedBuff = 2, DodgeBuff = 3, LuckBuff = 4, Invincibility = 5, Growth = 6,
        Shrinkage = 7, Poison = 8, Gooed = 9, Derivavir = 10, FireBurn = 11, Fire = 12, Frost = 13;
}
