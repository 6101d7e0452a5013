namespace Tormalyn;

/// <summary>Constants for the ids in <see cref="SkillData"/>, with the names of the rows.</summary>
public static class SkillId
{
    public const int
        HP = 0, Sprints = 1, Amplify = 2, Agility = 5, MageStudies = 7, SecondWind = 9, Combat = 10, Defender = 11,
        Mana = 12, SpikeAura = 16, ShieldBash = 18, CombatII = 20, AdeptStudies = 21, Striking = 22, Charge = 24,
        QuickCast = 25, ThickSkin = 26, ChargeSpeed = 28, ShieldTraining = 30, ManaMiser = 31, TreasureHunter = 33,
        HPII = 38, ChargeCrit = 39, ManaII = 41, BruteForce = 47, HPIII = 58, CombatIII = 60, BerserkerRage = 61;
}
