/*
 * Turns purchases and progress into key items, for the current hero in CheckKeyItems and for each
 * hero slot in InitBirthdayPackage.
 */
namespace Tormalyn;

/// Key items that the hero gets for what he has done or bought elsewhere.
static class KeyItemFinds
{
    static readonly int[] birthdayItems = [23, 24, 25];

    /// Whenever the hero is looked at.
    public static void CheckKeyItems()
    {
        var settings = SaveDataManager.Settings;
        Grant(4, settings.purchaseDoubleXP);
        Grant(5, settings.purchaseRemovedAds);
        Grant(10, settings.purchaseEpicCoinDoubler);
        Grant(2, Game.CurPlayer.currencyEpicCoins > 0);
        Grant(19, Game.CurPlayer.level >= GameDetails.legendMinLevel);

        static void Grant(int id, bool deserved)
        {
            // Status 0 means not found, so repeated calls don't level the item up, and one that is
            // switched off (2) stays off.
            if (deserved && Game.KeyItemM.GetKeyItemStatus(id) == 0) Game.KeyItemM.AddKeyItemLevel(id, removeCurrency: false);
        }
    }

    public static void InitBirthdayPackage()
    {
        if (!SaveDataManager.Settings.recievedBirthdayPackage) return;
        for (int slot = 0; slot < SaveDataManager.HeroCount; slot++)
        {
            // With statuses 1, 2, 1 the slot is skipped and the 2 stays, but with 1, 2, 0 all
            // three become 1.
            if (birthdayItems.All(id => Game.KeyItemM.GetKeyItemStatus(id, slot) > 0)) continue;
            foreach (int id in birthdayItems) Game.KeyItemM.SetKeyItemStatus(id, 1, slot);
        }
    }
}
