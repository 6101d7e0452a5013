/*
 * Lists the events of a run in one table, in which each row joins a dialog, the name of a template
 * and at most one reward. CreateEvent builds the rows and fills in the settings that they share,
 * while Gold, Spell, Item and KeyItem build the rewards. Event ids and dialog ids are separate
 * number ranges: the quest scroll is event 22, which EventId names, but dialog 32.
 */
namespace Tormalyn;

/// <summary>Everything that the hero can find during a run: a message, usually with a reward.</summary>
public sealed class EventData
{
    /// <summary>
    /// The id of each row equals its position, from 0 to 24. Ids are written by hand and nothing
    /// here checks them, so add new events at the end with the next number, and don't reorder or
    /// remove rows.
    /// </summary>
    public readonly EventDef[] eventData =
    [
        //          id  dialog                        template                       reward
        CreateEvent( 0, DialogId.Bombs,               "EventItem_Hero",                  Item(ItemId.Bomb, 5)),
        CreateEvent( 1, DialogId.MagicMissile,        "EventItem_Mage",                  Spell(SpellId.MagicMissile)),
        CreateEvent( 2, DialogId.Elixir,              "EventItem_Hero",                  Item(ItemId.Elixir)),
        CreateEvent( 3, DialogId.Fireball,            "EventItem_Mage",                  Spell(SpellId.Fireball)),
        CreateEvent( 4, DialogId.Gold,                "EventItem_Hero",                  Gold(5000)),
        CreateEvent( 5, DialogId.StarChunk,           "EventItem_Hero",                  Item(ItemId.StarChunk)),
        CreateEvent( 6, DialogId.LichsWeakness,       "EventItem_Knight",                Gold(10000)),
        CreateEvent( 7, DialogId.Leash,               "EventItem_KeyItemLeash",          KeyItem(KeyItemId.Leash)),
        CreateEvent( 8, DialogId.PetWhistle,          "EventItem_KeyItemWhistle",        KeyItem(KeyItemId.PetWhistle), requiredLoops: 1),
        CreateEvent( 9, DialogId.EpicKey,             "EventItem_Knight",                KeyItem(KeyItemId.EpicKey)),
        CreateEvent(10, DialogId.EpicWallet,          "EventItem_KeyItemEpicWallet",     KeyItem(KeyItemId.EpicWallet), mode: E.GameModes.Hero),
        CreateEvent(11, DialogId.GladiatorsCoin,      "EventItem_KeyItemGladiatorsCoin", KeyItem(KeyItemId.GladiatorsCoin)),
        CreateEvent(12, DialogId.SorcerorsMark,       "EventItem_KeyItemSorcerersMark",  KeyItem(KeyItemId.SorcerorsMark)),
        CreateEvent(13, DialogId.GrimoireHint,        "EventItem_Note",                  null, mode: E.GameModes.Hero),
        CreateEvent(14, DialogId.WanderersTrinket,    "EventItem_KeyItemWanderersTrinket", KeyItem(KeyItemId.WanderersTrinket), requiredEvents: [0, 1]),
        CreateEvent(15, DialogId.GrandpaInHills,      "EventItem_Note",                  Item(ItemId.HPPotion)),
        CreateEvent(16, DialogId.GrandpaInForest,     "EventItem_Note",                  Item(ItemId.Latte)),
        CreateEvent(17, DialogId.WorldMap,            "EventItem_KeyItemWorldMap",       KeyItem(KeyItemId.WorldMap)),
        CreateEvent(18, DialogId.GrandpaInCaverns,    "EventItem_Note",                  Item(ItemId.MagesJuice)),
        CreateEvent(19, DialogId.GrandpaInMarsh,      "EventItem_Note",                  Item(ItemId.MegaBomb)),
        CreateEvent(20, DialogId.GrandpaInCastle,     "EventItem_Note",                  Item(ItemId.KnightsDraught)),
        CreateEvent(21, DialogId.GrandpaInDarkCastle, "EventItem_Note",                  Item(ItemId.Elixir)),
        CreateEvent(22, DialogId.QuestScroll,         "EventItem_Quest",                 KeyItem(KeyItemId.QuestScroll)),
        CreateEvent(23, DialogId.FairysBlessing,      "EventItem_Revive",                KeyItem(KeyItemId.FairysBlessing)),
        CreateEvent(24, DialogId.RuneTablet,          "EventItem_RuneTablet",            KeyItem(KeyItemId.RuneTablet)),
    ];

    /// <summary>
    /// A null reward becomes an empty list, not a list that contains null, as for the note in row
    /// 13. Rows name only the conditions that differ from the defaults: any mode, -1 for
    /// requiredLoops and null for requiredEvents.
    /// </summary>
    static EventDef CreateEvent(
        int id, int dialog, string prefab, EventContents? reward, E.GameModes mode = E.GameModes.Any,
        int requiredLoops = -1, int[]? requiredEvents = null) =>
        new(id, dialog, prefab, true, reward == null ? [] : [reward], -1, mode, requiredLoops, null, requiredEvents);

    /// <summary>
    /// Gold needs no id, so 0 fills that place and the amount goes where the other rewards have
    /// their count: Gold(5000) gives (Gold, 0, 5000).
    /// </summary>
    static EventContents Gold(int amount) => new(E.EventContents.Gold, 0, amount);
    /// <summary>
    /// Takes a SpellId constant. The count is fixed at 1.
    /// </summary>
    static EventContents Spell(int id) => new(E.EventContents.Spell, id, 1);
    /// <summary>
    /// Takes an ItemId constant. The count is 1 unless a row gives another one, as the bombs do
    /// with 5.
    /// </summary>
    static EventContents Item(int id, int count = 1) => new(E.EventContents.Item, id, count);
    /// <summary>
    /// Takes a KeyItemId constant. The parameter is a plain int like those of Spell and Item, so an
    /// id of the wrong kind can't be told apart here.
    /// </summary>
    static EventContents KeyItem(int id) => new(E.EventContents.KeyItem, id, 1);
}
