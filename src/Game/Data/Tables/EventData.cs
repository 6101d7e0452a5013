namespace Tormalyn;

/// <summary>What lies on the road for the hero to find: words, and mostly a gift with them.</summary>
public sealed class EventData
{
    public readonly EventDef[] eventData =
    [
        //   id  dialog                        what lies there                gift
        Find( 0, DialogId.Bombs,               "EventItem_Hero",                  Item(ItemId.Bomb, 5)),
        Find( 1, DialogId.MagicMissile,        "EventItem_Mage",                  Spell(SpellId.MagicMissile)),
        Find( 2, DialogId.Elixir,              "EventItem_Hero",                  Item(ItemId.Elixir)),
        Find( 3, DialogId.Fireball,            "EventItem_Mage",                  Spell(SpellId.Fireball)),
        Find( 4, DialogId.Gold,                "EventItem_Hero",                  Gold(5000)),
        Find( 5, DialogId.StarChunk,           "EventItem_Hero",                  Item(ItemId.StarChunk)),
        Find( 6, DialogId.LichsWeakness,       "EventItem_Knight",                Gold(10000)),
        Find( 7, DialogId.Leash,               "EventItem_KeyItemLeash",          KeyItem(KeyItemId.Leash)),
        Find( 8, DialogId.PetWhistle,          "EventItem_KeyItemWhistle",        KeyItem(KeyItemId.PetWhistle), loops: 1),
        Find( 9, DialogId.EpicKey,             "EventItem_Knight",                KeyItem(KeyItemId.EpicKey)),
        Find(10, DialogId.EpicWallet,          "EventItem_KeyItemEpicWallet",     KeyItem(KeyItemId.EpicWallet), mode: E.GameModes.Hero),
        Find(11, DialogId.GladiatorsCoin,      "EventItem_KeyItemGladiatorsCoin", KeyItem(KeyItemId.GladiatorsCoin)),
        Find(12, DialogId.SorcerorsMark,       "EventItem_KeyItemSorcerersMark",  KeyItem(KeyItemId.SorcerorsMark)),
        Find(13, DialogId.GrimoireHint,        "EventItem_Note",                  null, mode: E.GameModes.Hero),
        Find(14, DialogId.WanderersTrinket,    "EventItem_KeyItemWanderersTrinket", KeyItem(KeyItemId.WanderersTrinket), after: [0, 1]),
        Find(15, DialogId.GrandpaInHills,      "EventItem_Note",                  Item(ItemId.HPPotion)),
        Find(16, DialogId.GrandpaInForest,     "EventItem_Note",                  Item(ItemId.Latte)),
        Find(17, DialogId.WorldMap,            "EventItem_KeyItemWorldMap",       KeyItem(KeyItemId.WorldMap)),
        Find(18, DialogId.GrandpaInCaverns,    "EventItem_Note",                  Item(ItemId.MagesJuice)),
        Find(19, DialogId.GrandpaInMarsh,      "EventItem_Note",                  Item(ItemId.MegaBomb)),
        Find(20, DialogId.GrandpaInCastle,     "EventItem_Note",                  Item(ItemId.KnightsDraught)),
        Find(21, DialogId.GrandpaInDarkCastle, "EventItem_Note",                  Item(ItemId.Elixir)),
        Find(22, DialogId.QuestScroll,         "EventItem_Quest",                 KeyItem(KeyItemId.QuestScroll)),
        Find(23, DialogId.FairysBlessing,      "EventItem_Revive",                KeyItem(KeyItemId.FairysBlessing)),
        Find(24, DialogId.RuneTablet,          "EventItem_RuneTablet",            KeyItem(KeyItemId.RuneTablet)),
    ];

    static EventDef Find(int id, int dialog, string prefab, EventContents? gift, E.GameModes mode = E.GameModes.Any,
        int loops = -1, int[]? after = null) =>
        new(id, dialog, prefab, true, gift == null ? [] : [gift], -1, mode, loops, null, after);

    static EventContents Gold(int amount) => new(E.EventContents.Gold, 0, amount);
    static EventContents Spell(int id) => new(E.EventContents.Spell, id, 1);
    static EventContents Item(int id, int count = 1) => new(E.EventContents.Item, id, count);
    static EventContents KeyItem(int id) => new(E.EventContents.KeyItem, id, 1);
}
