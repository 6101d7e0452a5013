namespace Tormalyn;

/// <summary>The ids in <see cref="KeyItemData"/>. They are stored in saved games and must not change.</summary>
public static class KeyItemId
{
    public const int
        EpicWallet = 0, Leash = 1, EpicKey = 2, PetWhistle = 3, MedallionOfXP = 4, ShieldOfFavor = 5,
        AncientGrimoire = 6, GladiatorsCoin = 7, SorcerorsMark = 8, WanderersTrinket = 9, PhilosophersStone = 10,
        SpeakingStone = 11, HPPotRecipe = 12, MPPotRecipe = 13, WorldMap = 14, GhostsLantern = 15, GoblinKingPlush = 16,
        SpecialInvitation = 17, ExplorersCompass = 18, LegendsBadge = 19, QuestScroll = 20, FairysBlessing = 21,
        RuneTablet = 22, StatueOfVell = 23, DerivavirAdornment = 24, SwordAdornment = 25;
}
