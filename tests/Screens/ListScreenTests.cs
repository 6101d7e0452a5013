/*
 * Each test opens a screen with a prepared hero, finds the tiles in its largest grid and selects
 * them one after another. Whatever lies outside of a grid counts as the details, so the same
 * checks work for popups, tabs and shops. Select waits for the animation, so the details are read
 * only after they have changed.
 */
using Tormalyn;

namespace Tests.Screens;

/// <summary>Tests the screens that consist of a list of tiles and the details of the selected tile.</summary>
public class ListScreenTests : PanelPlayerTestBase
{
    [Theory]
    [InlineData("popupSpells")]
    [InlineData("popupSkills")]
    [InlineData("popupItems")]
    [InlineData("popupItemShop")]
    [InlineData("popupHolidayShop")]
    [InlineData(nameof(CmpInventory))]
    [InlineData(nameof(CmpRelics))]
    public void Each_selected_tile_shows_its_own_icon_and_description(string name)
    {
        var screen = OpenListScreen(name);
        HashSet<string> descriptions = [];
        foreach (var tile in FindTiles(screen))
        {
            // "con" matches both "icon" and "Icon" in sprite names. The lock is left out because
            // it doesn't tell which item a tile holds.
            var icon = tile.All<Picture>()
                .FirstOrDefault(picture => picture.SpriteName.Contains("con") && picture.SpriteName != "icon_lock");
            // A tile without an icon, such as an empty one, has nothing to compare.
            if (icon is null) continue;

            Select(tile);
            string description = string.Join("\n", FindDetails<Label>(screen).Select(label => label.Text));
            Assert.Contains(FindDetails<Picture>(screen), picture => picture.SpriteName == icon.SpriteName);
            // Add returns false for a text that was seen before, which would mean that the details
            // didn't follow the selection.
            Assert.True(descriptions.Add(description), $"Another tile has the same description: {description}");
        }
        // Guards against a pass in which nearly all tiles were skipped.
        Assert.True(descriptions.Count > 1);
    }

    [Theory]
    [InlineData("popupSpells")]
    [InlineData("popupSkills")]
    [InlineData("popupItems")]
    [InlineData("popupGearShop")]
    [InlineData("popupItemShop")]
    [InlineData(nameof(CmpInventory))]
    [InlineData(nameof(CmpPrestige))]
    public void Only_the_selected_tile_is_highlighted_and_its_texts_do_not_cover_each_other(string name)
    {
        var screen = OpenListScreen(name);
        for (int i = 0; i < 3; i++)
        {
            Select(FindTiles(screen)[i]);
            // Looked up again after the selection, so the check uses the tiles that the screen has
            // now. Comparing with a list of one also fails if a second tile is highlighted.
            var tiles = FindTiles(screen);
            Assert.Equal([tiles[i]], tiles.Where(IsHighlighted));
            Assert.Empty(TextOverlapTests.FindOverlaps(screen));
        }
    }

    [Theory]
    [InlineData("popupSpells", E.ShopItemTypes.Spell, SpellId.Fireball)]
    [InlineData("popupItemShop", E.ShopItemTypes.Spell, SpellId.Fireball)]
    [InlineData("popupItemShop", E.ShopItemTypes.Gear, GearId.FrostHammer)]
    [InlineData("popupGearShop", E.ShopItemTypes.Gear, GearId.FrostHammer)]
    public void Item_is_locked_until_the_hero_has_exactly_the_required_level(string name, E.ShopItemTypes type, int id)
    {
        BaseItemDef item = type == E.ShopItemTypes.Spell ? Game.SpellM.GetSpellById(id)! : Game.GearM.GetGearByID(id)!;
        // The first pass is one level too low and the second exactly at the requirement. For a
        // required level of 10, these are 9 and 10.
        foreach (bool isLocked in new[] { true, false })
        {
            SetUpHero(isLocked ? item.reqLevel - 1 : item.reqLevel);
            // The merchant gets an offer of just this item, while the other screens show their own
            // lists.
            var screen = name == "popupItemShop" ? OpenMerchant(new ShopItem(type, id)) : Open(name);
            var tile = FindTiles(screen)
                .First(tile => tile.All<Picture>().Any(picture => picture.SpriteName == CmpShopIcon.GetIcon(item)));
            Select(tile);

            bool showsLock = tile.All<Picture>().Any(picture => picture.SpriteName.Contains("lock"));
            bool asksForLevel = FindDetails<Label>(screen).Any(label => label.Text == $"Req Lv. {item.reqLevel}");
            bool canBuy = screen.All<ButtonOvi>().Any(button => button.Object.Name == "buttonBuy");
            // The lock, the level text and the buy button must agree: a locked item shows the
            // first two and no button, an unlocked one only the button.
            Assert.Equal((isLocked, isLocked, !isLocked), (showsLock, asksForLevel, canBuy));
            // The next pass needs a screen that is built for the hero's new level.
            TestHelper.ClosePopups();
        }
    }

    /// <summary>
    /// The items must be given before the screen opens, so that the inventory has several different
    /// tiles to select. Names that aren't tabs are opened as popups.
    /// </summary>
    static SceneObject OpenListScreen(string name)
    {
        SetUpHero();
        Hero.KeyItemInfo.keyItems[KeyItemId.LegendsBadge] = 1;
        Game.CurPlayerInv.AddItem(UseableItemType.LootChestTier3);
        Game.CurPlayerInv.AddItem(UseableItemType.LootSackTier1);
        var screen = name switch
        {
            nameof(CmpInventory) => OpenTab<CmpInventory>().Object,
            nameof(CmpPrestige) => OpenTab<CmpPrestige>().Object,
            nameof(CmpRelics) => OpenTab<CmpRelics>().Object,
            _ => Open(name),
        };
        RunSeconds(AnimationSeconds);
        return screen;
    }

    /// <summary>
    /// Hiding of owned gear and spells is turned off, so the offer stays listed whatever the hero
    /// owns.
    /// </summary>
    static SceneObject OpenMerchant(ShopItem offer)
    {
        var shop = Game.PopupM.Open<PopupItemShop>(E.PopupList.ItemShop)!;
        shop.Init(new MapShopInfo([offer], "", hideOwnedGearAndSpells: false));
        return shop.Object;
    }

    /// <summary>
    /// A screen can have several grids; the one with the most children is taken as the list.
    /// </summary>
    static SceneObject[] FindTiles(SceneObject screen)
    {
        var list = screen.All<Grid>().MaxBy(grid => grid.Transform.Count)!;
        return [.. list.Transform.Children.Select(tile => tile.Object)];
    }

    static bool IsHighlighted(SceneObject tile) =>
        tile.All<Picture>().Any(picture => picture.SpriteName == "frame_gear_chosen");

    /// <summary>All pictures and texts that the player sees outside of the list.</summary>
    static IEnumerable<T> FindDetails<T>(SceneObject screen) where T : Widget =>
        screen.All<T>().Where(widget => widget.Opacity > 0 && widget.Object.GetAbove<Grid>() is null);

    /// <summary>
    /// Calls the button's handler directly instead of tapping, so a tile that is scrolled out of
    /// view can be selected too.
    /// </summary>
    static void Select(SceneObject tile)
    {
        tile.GetBelow<ButtonOvi>()!.OnClick();
        RunSeconds(AnimationSeconds);
    }
}
