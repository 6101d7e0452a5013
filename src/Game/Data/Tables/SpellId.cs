namespace Tormalyn;

/// <summary>The ids in <see cref="SpellData"/>. They are stored in saved games and must not change.</summary>
public static class SpellId
{
    public const int
        Barrier = 0, MagicMissile = 1, Recover = 2, Fireball = 3, Haste = 4, IceNova = 5, Berserk = 6, BladeRing = 7,
        Holy = 8, Lightning = 9, Enchant = 10, AcidRain = 11, GhostKnight = 12, LightningOrb = 13, Ninjitsu = 14,
        Chakra = 15, Tornado = 16, Hydra = 17;
}
