namespace Tormalyn;

/// <summary>
/// The ids in <see cref="DialogData"/>, named after the speaker or the item that the hero finds. They are stored in
/// saved games and must not change.
/// </summary>
public static class DialogId
{
    public const int
        GoblinKing = 0, MoBat = 1, OozeQueen = 2, SwampMonster = 3, DemonKnight = 4, LichIsAngry = 5, LichFalls = 6,
        LichSeesMemento = 7, StarChunk = 8, Fireball = 9, LichsWeakness = 10, Bombs = 11, MagicMissile = 12,
        Elixir = 13, Gold = 14, Lich = 15, Leash = 16, PetWhistle = 17, EpicKey = 18, EpicWallet = 19,
        GladiatorsCoin = 20, SorcerorsMark = 21, GrimoireHint = 22, OozeQueenWithGrimoire = 23, WanderersTrinket = 24,
        GrandpaInHills = 25, GrandpaInForest = 26, WorldMap = 27, GrandpaInCaverns = 28, GrandpaInMarsh = 29,
        GrandpaInCastle = 30, GrandpaInDarkCastle = 31, QuestScroll = 32, FairysBlessing = 33, RuneTablet = 34,
        Wraith = 35;
}
