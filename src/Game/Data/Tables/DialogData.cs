/*
 * Builds the array of dialogs, in which the index of each entry is its id. The constructor first
 * lists id, speaker and pages in a local table, then copies each row to the slot that its DialogId
 * constant names. The length of the array comes from the number of rows, so the ids have to run
 * from 0 without a gap. EventData uses the same constants to choose the message of an event, and
 * its rewards have to agree with the amounts that some texts mention.
 */
using static Tormalyn.DialogId;

namespace Tormalyn;

/// <summary>The texts of bosses, and the messages about items that the hero finds. Each text is one page.</summary>
public sealed class DialogData
{
    /// <summary>
    /// Index this with a DialogId constant, not with the position of a row in the constructor:
    /// Bombs is entry 11. The keyword readonly only fixes the reference to the array, so code that
    /// holds it can still replace single entries.
    /// </summary>
    public readonly DialogDef[] dialogData;

    /// <summary>
    /// The bare names in the first column, such as Gold or Lich, are int constants that come from
    /// DialogId through the using static directive. Amounts in the texts are plain words and grant
    /// nothing. The rewards are set in EventData, so "&lt;Found 5 bombs.&gt;" has to be changed
    /// together with Item(ItemId.Bomb, 5) there, and the 10,000 and 5000 gold likewise.
    /// </summary>
    public DialogData()
    {
        (int Id, string Speaker, string[] Lines)[] dialogs =
        [
            (GoblinKing, "ogre", ["Oi! So you must be the one me gobs 'ave told me about?", "Lessee what ya got, wee man! Do your worst!"]),
            (MoBat, "bat", ["Screeeeeeeeech! You'll never get past me, puny hero.", "I'll turn you into some nice hero guano! Screeeeeeeech!"]),
            (OozeQueen, "ooze", ["Oh, you're a cute hero! I am the beautiful Ooze Queen.", "I'm going to enjoy eating you!"]),
            (SwampMonster, "swamp", ["You am hero? Me no like heroes...", "Me no like YOU! Me crush you!!"]),
            (DemonKnight, "knight", ["You've been a thorn in my master's side, little hero.", "Your quest ends here. None shall pass!"]),
            (LichIsAngry, "lich", [
                "Hisssss! How did you defeat my Demon Knight?!",
                "You're not worthy enough to face me, yet!",
                "See if you can best THIS challenge, fool! Muhahaha!",
            ]),
            (LichFalls, "lich", ["Noooooooooooooooooooooo! ... ", ".. but can you do it again?"]),
            (LichSeesMemento, "lich", ["Nooooo! Where did you find that ...! Arrghhhh!"]),
            (StarChunk, "note", [
                "If you are reading this, it means I have perished in great peril.",
                "I bequeath to you, the fine reader, my prized possession.",
                "<Found a Star Chunk.>",
            ]),
            (Fireball, "magic", ["Fireball (Fi-er-bal) - Summons a fiery ball of flamey blazey goodness.", "<Found Fireball spell.>"]),
            (LichsWeakness, "note", [
                "Dearest Hero who is reading this. Congratulations on not dying yet.",
                "I fear I shan't make it. My research has shown the Lich has a weakness to ...",
                " ... cherished memories. I'm not sure what to make of it. All the best.",
                "<Found 10,000 Gold.>",
            ]),
            (Bombs, "loot", ["Hero...! I hope you... do better than me...", " Please, take this...", "<Found 5 bombs.>"]),
            (MagicMissile, "magic", ["<Looks to be a page out of a magic spell book.>", "...", "<Found Magic Missile spell.>"]),
            (Elixir, "loot", ["<Found an Elixir.>"]),
            (Gold, "loot", ["<Found 5000 Gold.>"]),
            (Lich, "lich", ["Hisssss! You are one pesky little nuisance!", "Prepare to diiiiieee!"]),
            (Leash, "loot", ["I did my best to train beasts for battle...*cough*...", "I failed, hero, but you cannot...!"]),
            (PetWhistle, "loot", ["<Among the remains, you find a shiny metal whistle.>"]),
            (EpicKey, "loot", ["<As the Lich perishes, a key appears! It pulses gently with strange power.>"]),
            (EpicWallet, "loot", [
                "Hero, you are brave. You face... an incredible challenge...",
                "Take this for your spoils. May it serve you better than I!",
                "...",
            ]),
            (GladiatorsCoin, "loot", [
                "<You catch a glimpse of something metallic on the muddy floor of the swamp.>",
                "<You stoop to pick it up. It's remarkable you could see it at all!>",
            ]),
            (SorcerorsMark, "loot", ["<You spot an impressive golden pendant and find yourself drawn to its beauty.>"]),
            (GrimoireHint, "loot", [
                "<You find a hastily scrawled note amongst the stones.>",
                "I face the Ooze Queen, in hopes of ending that horror once and for all...",
                "If you find this, I have fallen. But hope is not extinguished...",
                "Face her, and untold power may be yours.",
            ]),
            (OozeQueenWithGrimoire, "ooze", ["You'll make an adorable, yummy supper!", "My minions and I will see to you, little hero!"]),
            (WanderersTrinket, "loot", ["<You find a spyglass along the path, weathered by time and many travels.>"]),
            (GrandpaInHills, "note", [
                "Vell, take care crossing the goblin hills!",
                "The Goblin King has united his armies to serve the Lich. It's more dangerous than ever!",
                "I've left you a care package. I'll scout ahead, but please, be careful!",
                "-Love, Grandpa",
            ]),
            (GrandpaInForest, "note", [
                "I'm clearing the path for you up ahead, Vell! Beware the dangers to come!",
                "This Forest is very old, and full of spirits. You never know what you'll find if you search hard enough.",
                "Heroes have to stay healthy! Be sure to have this nice, warm drink.",
                "-Love, Grandpa",
            ]),
            (WorldMap, "loot", ["<On the floor of the Cave, you find a map.>", "<What secrets might it contain? What adventures might await?>"]),
            (GrandpaInCaverns, "note", [
                "Vell, I had to fight off plenty of oozes to leave this for you. I'll bet you could use it about now!",
                "Blue oozes are vulnerable to magic. Hit 'em with spells or magic weapons.",
                "And be careful in these caves!",
            ]),
            (GrandpaInMarsh, "note", [
                "Hope you brought your boots, Vell! And some potions or items...",
                "Rumor has it there's a monster living deep in the swamp. I don't know about that, but the Marsh is a nasty place.",
                "Be safe, grandson!",
            ]),
            (GrandpaInCastle, "note", [
                "The Castle is home to the Demon Knight, the most dangerous servant of the Lich.",
                "Don't worry, I'm camped out somewhere safe. You should be prepare to face dark knights, ogres, even dragons.",
                "Hold fast and stand tall, Vell! The battle is only harder from here.",
            ]),
            (GrandpaInDarkCastle, "note", [
                "I dare not go further, Vell. The risk is too great.",
                "I hope this note finds you well and that this item can help you surmount this challenge.",
                "Fight for the kingdom, grandson! I believe in you!",
            ]),
            (QuestScroll, "note", ["You find a scroll on the ground with a wax seal on it!"]),
            (FairysBlessing, "fairy", ["Brave Hero, take this and may it aid you on your quest!"]),
            (RuneTablet, "note", ["<On the ground you find a stone slab with inscriptions carved into it.>"]),
            (Wraith, "wraith", ["Who dares disrupt my rest!?", "You, Hero! You will pay for this!"]),
        ];

        // This length is right only while the ids are exactly 0 to the number of rows minus 1. Now
        // there are 36 rows and the highest id is Wraith with 35. A new row therefore needs id 36.
        // With 37, or after removing a row from the middle, the highest id would lie outside the
        // array and the loop below would throw an IndexOutOfRangeException.
        dialogData = new DialogDef[dialogs.Length];
        // The position of a row plays no part here, so rows can be moved freely. Ids must be
        // unique, though: if two rows shared one, the later row would silently replace the earlier
        // one, and the slot of the id that no row uses would keep its default value.
        foreach (var (id, speaker, lines) in dialogs)
        {
            // The id is used twice, as the slot and as part of the entry, so both agree. The
            // speaker is only a suffix: "ogre" becomes "dialogue_ogre", and rows with the same
            // speaker, such as the "loot" ones, share one name. Note the spelling "dialogue_",
            // which differs from the "dialog" in the identifiers. No check is made here, so a
            // mistyped speaker passes unnoticed through this constructor.
            dialogData[id] = new(id, lines, "dialogue_" + speaker);
        }
    }
}
