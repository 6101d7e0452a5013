/*
 * Opens chests with chosen contents and checks the popup's rows and the moment when it can be
 * closed. Open passes the rewards to the popup manager and returns the popup that becomes active.
 * Found builds one reward, whose amount stays 0 for types that the tests don't count.
 */
using Tests.Ui;
using Tormalyn;
using static Tormalyn.E.LootItemTypes;

namespace Tests.Screens;

/// What a chest shows of itself and of what was in it.
public class ChestOpeningTests : ScreenStage
{
    static PopupLootOpen Open(LootChestTier tier, params Item[] rewards)
    {
        // The last array needs one entry for each reward; here all of them are null.
        PopupManager.ShowPopupLootOpen([.. rewards], tier, new object?[rewards.Length]);
        return PopupManager.activePopup!.Get<PopupLootOpen>()!;
    }

    static Item Found(E.LootItemTypes type, int amount = 0) => new() { type = type, amount = amount };

    /// <summary>
    /// A potion shows its amount only above 1, so 1 gives no text and 3 gives "x3".
    /// </summary>
    [Theory]
    [InlineData(HPPotion, 1, "itemIcon_0", "")]
    [InlineData(HPPotion, 3, "itemIcon_0", "x3")]
    [InlineData(Gold1000, 0, "icon_shop_gold01", "")]
    [InlineData(Gold1750, 0, "icon_shop_gold02", "")]
    [InlineData(Gold3000, 0, "icon_shop_gold04", "")]
    [InlineData(Epic50, 0, "icon_shop_epic01", "")]
    [InlineData(Epic75, 0, "icon_shop_epic02", "")]
    [InlineData(Epic300, 0, "icon_shop_epic03", "")]
    [InlineData(PetOrbs3, 0, "icon_shop_orb03", "")]
    [InlineData(GearUnlock120, 0, "gearIcon_120", "Lv.1")]
    public void Each_find_has_its_picture_and_amount(E.LootItemTypes type, int amount, string picture, string label)
    {
        if (type == GearUnlock120) Game.GearM.BoughtGear(Game.GearM.GetGearByID(120)!, deductGold: false);
        var row = Open(LootChestTier.LootChestTier1, Found(type, amount)).lootComponents[0];
        Assert.Equal((picture, label), (row.mainIcon.SpriteName, row.amount.Text));
    }

    [Theory]
    [InlineData(LootChestTier.LootChestTier2, 5, 2.3f)]
    [InlineData(LootChestTier.LootSackTier1, 3, 1.75f)]
    public void It_can_be_left_when_all_is_shown_and_only_once(LootChestTier tier, int count, float untilList)
    {
        var popup = Open(tier, [.. Enumerable.Repeat(Found(HPPotion), count)]);
        var okay = popup.Child("Main/BG/Buttons/Okay");
        PressBack();
        // The button appears after untilList plus 0.2 seconds per reward: 2.3 + 5 * 0.2 = 3.3 for
        // the chest. The check runs two Moments before that, then again at that time.
        Seconds(untilList + count * 0.2f - 2 * Moment);
        Assert.False(okay.IsActive);
        Seconds(2 * Moment);
        Finger.Tap(okay);
        // Comes right after the tap, so the popup gets two requests to close.
        PressBack();
        Seconds(count * 0.2f + 1);
        Assert.Null(PopupManager.activePopup);
    }
}
