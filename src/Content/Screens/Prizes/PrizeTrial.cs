namespace Tormalyn.Content;

/// Opens a chest of any tier: `--screen chest0`. 3 to 6 are pouches, 9 and 10 the boxes of the road.
static class PrizeTrial
{
    /// False when there is no such chest.
    public static bool Open(string number)
    {
        if (!int.TryParse(number, out int tier) || !Enum.IsDefined((LootChestTier)tier)) return false;
        var boxes = Game.BonusBoxSettings;
        switch ((LootChestTier)tier)
        {
            case LootChestTier.BonusBoxMini: boxes.miniDef.ShowPopup(); break;
            case LootChestTier.BonusBoxMega: boxes.megaDef.ShowPopup(); break;
            default: LootChestManager.RewardPlayer((LootChestTier)tier); break;
        }
        return true;
    }
}
