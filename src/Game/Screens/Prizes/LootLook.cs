/*
 * Turns a reward into the icon, name and description to display. Of tries its cases from top to
 * bottom and the first match wins: use items by type number, then the extra object, then gift
 * pieces, then amounts or ids read from the name of the type. A type that matches nothing keeps
 * its raw name, with no icon or description.
 */
namespace Tormalyn;

/// How a reward is shown: its picture, what it is called, and what is to be said of it.
public readonly record struct LootLook(string Icon, string Name, string Desc)
{
    /// `extra` is what was given for it besides: the rune, or the number of the boost.
    public static LootLook Of(Item item, object? extra)
    {
        string name = item.type.ToString();
        // Types below RuneCommon double as use item ids. An amount of 0 counts as 1.
        if (item.type < E.LootItemTypes.RuneCommon) return OfUseItem((int)item.type, Math.Max(item.amount, 1));
        if (extra is RuneDef rune) return new(RuneManager.GetRuneSprite(rune), RuneManager.GetFinalName(rune), RuneManager.GetDesc(rune));
        // Matches only a boxed int; a boxed TimedBuffTypes value would fall through.
        if (extra is int boost)
        {
            var buff = TimedBuffManager.GetDefOfType((TimedBuffTypes)boost);
            return new(buff.icon, buff.name, buff.desc);
        }
        if (item.type == E.LootItemTypes.GiftPiece) return new("icon_GiftPiece_0", "Gingerbread Pieces", "This piece is used for the Holiday Legendary Item.");
        // An id without gear falls through to the checks below.
        if (Number("GearUnlock") is var id and > 0 && Game.GearM.GetGearByID(id) is { } gear) return OfGear(gear);
        // 1000 gold gives icon 1, 1001 to 2999 icon 2, and 3000 or more icon 4.
        if (Number("Gold") is var gold and > 0) return new($"icon_shop_gold0{(gold <= 1000 ? 1 : gold < 3000 ? 2 : 4)}", $"{gold} Gold", "You've found some gold!");
        if (Number("Epic") is var coins and > 0) return new($"icon_shop_epic0{(coins <= 50 ? 1 : coins < 300 ? 2 : 3)}", $"{coins} Dozu Voded!", "You've found some Dozu Voded!");
        if (Number("PetOrbs") is var orbs and > 0) return new($"icon_shop_orb0{(orbs < 3 ? 1 : 3)}", $"{orbs} Pet Orbs!", "You've found Pet Orbs!");
        if (Number("Tickets") is var tickets and > 0) return new($"icon_shop_ticket0{(tickets < 3 ? 1 : 3)}", $"{tickets} Challenge Tickets!", "You've found Challenge Tickets!");
        return new("", name, "");

        // "Gold500" gives 500 for "Gold". Another prefix, or a rest that isn't a number, gives 0,
        // which the callers treat as no match.
        int Number(string kind) => name.StartsWith(kind, StringComparison.Ordinal) && int.TryParse(name.AsSpan(kind.Length), out int number) ? number : 0;
    }

    static LootLook OfUseItem(int id, int count) =>
        new($"itemIcon_{id}", Game.UseItemM.GetItemById(id)?.name + (count > 1 ? $" x{count}" : ""), Game.UseItemM.GetItemDesc(id));

    static LootLook OfGear(GearDef gear)
    {
        // Reads the current level, so the gear must be granted first: level 0 would be described
        // as a gained level. The maximum is checked before level 1, so an item with a single level
        // reports Max Level at once.
        int level = PlayerManager.GetLegendaryGearLevel(gear.id);
        string desc = !GearManager.IsLegendary(gear) ? "Check out your new gear in the gear shop!"
            : level >= gear.legendaryLevelCount ? "Legendary item is currently at Max Level!"
            : level == 1 ? "Unlocked a new Legendary Item!"
            : "Gained a new level for this Legendary Item!";
        return new($"gearIcon_{gear.id}", gear.name, desc);
    }
}
