namespace Tormalyn;

/// What lies on the road for the hero to find: words, and mostly a gift with them.
public sealed class EventData
{
    public readonly EventDef[] eventData =
    [
        //   id  dialog  what lies there                gift
        Find( 0, 11, "EventItem_Hero",                  Item(ItemId.Bomb, 5)),
        Find( 1, 12, "EventItem_Mage",                  Spell(SpellId.MagicMissile)),
        Find( 2, 13, "EventItem_Hero",                  Item(ItemId.Elixir)),
        Find( 3,  9, "EventItem_Mage",                  Spell(SpellId.Fireball)),
        Find( 4, 14, "EventItem_Hero",                  Gold(5000)),
        Find( 5,  8, "EventItem_Hero",                  Item(ItemId.StarChunk)),
        Find( 6, 10, "EventItem_Knight",                Gold(10000)),
        Find( 7, 16, "EventItem_KeyItemLeash",          KeyItem(KeyItemId.Leash)),
        Find( 8, 17, "EventItem_KeyItemWhistle",        KeyItem(KeyItemId.PetWhistle), loops: 1),
        Find( 9, 18, "EventItem_Knight",                KeyItem(KeyItemId.EpicKey)),
        Find(10, 19, "EventItem_KeyItemEpicWallet",     KeyItem(KeyItemId.EpicWallet), mode: E.GameModes.Hero),
        Find(11, 20, "EventItem_KeyItemGladiatorsCoin", KeyItem(KeyItemId.GladiatorsCoin)),
        Find(12, 21, "EventItem_KeyItemSorcerersMark",  KeyItem(KeyItemId.SorcerorsMark)),
        Find(13, 22, "EventItem_Note",                  null, mode: E.GameModes.Hero),
        Find(14, 24, "EventItem_KeyItemWanderersTrinket", KeyItem(KeyItemId.WanderersTrinket), after: [0, 1]),
        Find(15, 25, "EventItem_Note",                  Item(ItemId.HPPotion)),
        Find(16, 26, "EventItem_Note",                  Item(ItemId.Latte)),
        Find(17, 27, "EventItem_KeyItemWorldMap",       KeyItem(KeyItemId.WorldMap)),
        Find(18, 28, "EventItem_Note",                  Item(ItemId.MagesJuice)),
        Find(19, 29, "EventItem_Note",                  Item(ItemId.MegaBomb)),
        Find(20, 30, "EventItem_Note",                  Item(ItemId.KnightsDraught)),
        Find(21, 31, "EventItem_Note",                  Item(ItemId.Elixir)),
        Find(22, 32, "EventItem_Quest",                 KeyItem(KeyItemId.QuestScroll)),
        Find(23, 33, "EventItem_Revive",                KeyItem(KeyItemId.FairysBlessing)),
        Find(24, 34, "EventItem_RuneTablet",            KeyItem(KeyItemId.RuneTablet)),
    ];

    static EventDef Find(int id, int dialog, string prefab, EventContents? gift, E.GameModes mode = E.GameModes.Any, int loops = -1, int[]? after = null) =>
        new(id, dialog, prefab, true, gift == null ? [] : [gift], -1, mode, loops, null, after);

    static EventContents Gold(int amount) => new(E.EventContents.Gold, 0, amount);
    static EventContents Spell(int id) => new(E.EventContents.Spell, id, 1);
    static EventContents Item(int id, int count = 1) => new(E.EventContents.Item, id, count);
    static EventContents KeyItem(int id) => new(E.EventContents.KeyItem, id, 1);
}
