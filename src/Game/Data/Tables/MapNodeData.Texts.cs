/*
 * Gives the map nodes their texts. AddTexts is a table of SetTexts calls, and SetTexts writes the
 * description, the locked text and the tips into the node with the given id. It changes nodes that
 * already exist, so the constructor calls AddTexts after the methods that create them; an id whose
 * slot is still empty would throw. Nodes without a row, such as 5 or 68, keep the defaults of
 * MapNodeDef. Many messages repeat in words what those other methods set as numbers, so a change
 * to one side has to be made on the other too.
 */
#pragma warning disable format // Keep the columns of the tables.
namespace Tormalyn;

/// <summary>
/// The texts of the map nodes: their descriptions, the tips of the guide, and the texts for locked nodes.
/// </summary>
public sealed partial class MapNodeData
{
    /// <summary>
    /// These tips are shared by several nodes, so an edit here shows up in all of them. The five
    /// prizes in prizeTip match the five prize ids that each AddChallenge call passes, and the
    /// better random prizes in practiceTip are the score tiers set there.
    /// </summary>
    const string
        masterTip = "Master nodes can be played up to five times with increasing difficulty.",
        prizeTip = "There are five main prizes. Playing again will get you random score-based prizes!",
        leaderboardTip = "Challenge the best scores of your friends and players around the world on the leaderboard!",
        practiceTip = "Better scores will earn you better random prizes, so be sure to practice up!";

    /// <summary>
    /// The rows follow the node ids. The first stage of each area (2, 7, 13, 20, 28 and 36) has a
    /// description that introduces the area, and the last one (6, 12, 19, 27, 35 and 45) has a
    /// scared tip about its boss.
    /// </summary>
    void AddTexts()
    {
        SetTexts( 0, "Tormalyn Classic: Defeat the evil Lich that plagues the kingdom!");
        SetTexts( 1,
            "Welcome to the World Map! Play the classic version of 'Tormalyn' by choosing the Classic Arena, right next to your house! You can also play Hero Mode from here if you've found the Epic Key.",
            tips: ["The Speaking Stone will let me give you tips! You can turn tips off in the Key Item menu."]);
        SetTexts( 2,
            "Your quest begins in Goblin Hills, facing the armies of the Goblin King!",
            tips: ["Red stages can be played to unlock new stages. Green stages are completed.", masterTip]);
        SetTexts( 3,
            "Pick up Grandpa's trail as you travel deeper into goblin territory.",
            tips: ["If you see '!' over an enemy's head, it's about to attack! Try to block!", masterTip]);
        // Without a description the node's desc is set to null, so this stage has tips but no text
        // of its own.
        SetTexts( 4, tips: ["Do your best to finish stages! You earn double gold if you complete without being defeated!", masterTip]);
        // Although masterTip is the one in the tips list, the scared tip ends up first, because
        // SetTexts inserts it at the front.
        SetTexts( 6, "Defeat the Goblin King!", scaredTip: "The Goblin King can be stunned if you block his attacks at the right moment!", tips: [masterTip]);
        SetTexts( 7, "Fight your way through the dangers of the Dark Forest!");
        SetTexts( 8, tips: ["Want to complete more of the World Map? Be sure to finish Master Nodes!"]);
        SetTexts(12,
            "Face off against a monstrous Giant Bat in the depths of the Dark Forest!",
            scaredTip: "You can block the Giant Bat's poison attacks if your timing is right.");
        SetTexts(13, "Battle through the darkness of Gloom Caverns!");
        SetTexts(15, tips: ["Different colors of oozes are weak against different attacks. Blue oozes, for example, are hard to kill without magic."]);
        SetTexts(17, tips: ["I've heard rumors of a Merchant in the Caverns. I haven't found him, have you?"]);
        SetTexts(19,
            "The Ooze Queen awaits you in the darkness of the caverns!",
            scaredTip: "By attacking at the right moment, you can keep the Ooze Queen from growing. Watch out for her waves of ooze guards!");
        SetTexts(20, "Overcome the hazards of Deadly Marsh to continue your journey!");
        SetTexts(27,
            "Defeat the monster that lives deep inside the Deadly Marsh!",
            scaredTip: "The Swamp Monster has a ground pound attack that will stun you if you don't block. Be ready!");
        SetTexts(28, "Survive the dangers of the Castle as you seek out the Demon Knight!");
        SetTexts(31, tips: ["Dark knights have very high defense. Using magic or weapons with status effects like burn or poison can help."]);
        SetTexts(35,
            "Defeat the Lich's lieutenant, the Demon Knight!",
            scaredTip: "The Demon Knight will summon waves of dark knights as you fight him. Don't let them wear you down!");
        SetTexts(36, "Enter the lair of the evil Lich and face perilous waves of enemies!");
        SetTexts(37, tips: ["If a dragon is out of reach, many spells or throwing items, like Throwing Axes, can get to them."]);
        SetTexts(40, tips: ["If things get tough, powerful items like a Star Chunk or Mega Bomb can help clear out many enemies at once."]);
        SetTexts(45,
            "Defeat the Lich once and for all and save the kingdom!",
            scaredTip: "The Lich casts a very dangerous Doom spell, but you can counter with Holy Magic.");
        // The title repeats the node's name, and the message puts its requirement into words:
        // AddChallenge makes node 46 depend on node 6, the boss stage of Goblin Hills. The other
        // challenges follow the same pattern with the bosses at 12, 19, 27, 35 and 45.
        SetTexts(46,
            "Survive waves of the goblin army, with one catch: no items!",
            lockedText: ("Goblin Horde", "Defeat the Goblin King on the World Map to unlock!"),
            tips: ["Carefully balance physical attacks and magic to maximize your score.", prizeTip, leaderboardTip, practiceTip]);
        // The rules of a challenge, such as having no armor here or no blocking in node 49, are
        // plain text in this table. Changing a tip doesn't change the rule, so the two have to be
        // kept in step by hand.
        SetTexts(47,
            "Fend off the bat colony and other creatures of Dark Forest!",
            lockedText: ("Bat Battalion", "Defeat the Giant Bat on the world map to unlock!"),
            tips: ["You have no armor in this challenge, so hit your enemies hard and fast!", prizeTip, leaderboardTip, practiceTip]);
        SetTexts(48,
            "Fight your way through the monsters of Gloom Caverns!",
            lockedText: ("Ooze Army", "Defeat the Ooze Queen on the world map to unlock!"),
            tips: [
                "You'll take damage when you use magic and items! Think twice before casting a spell!",
                "You'll take 2x damage when attacked by enemies, in addition to damage from using items or spells.",
                "Gear with auto spells will damage you when the spells are cast. Consider your gear carefully!",
                prizeTip,
                leaderboardTip,
                practiceTip,
            ]);
        SetTexts(49,
            "Wade through waves of enemies in the Deadly Marsh!",
            lockedText: ("Swamp Stomp", "Defeat the Swamp Monster on the world map to unlock!"),
            tips: [
                "In this challenge, you'll do half the normal amount of damage and blocking is disabled!",
                "You don't have access to your pet in this challenge!",
                prizeTip,
                leaderboardTip,
                practiceTip,
            ]);
        SetTexts(50,
            "Challenge the Lich's most powerful armies as you storm the Castle!",
            lockedText: ("Castle Crusade", "Defeat the Demon Knight on the world map to unlock!"),
            tips: ["You can't block in this challenge, so prioritize recovery and defense!"]);
        SetTexts(51,
            "The Lich's final challenge: ogres, dark knights and dragons. Lots of dragons.",
            lockedText: ("Lich's Legion", "Defeat the Arch Lich on the world map to unlock!"),
            tips: ["How far can you run with no pet, no items and no magic?"]);
        // This node has its own wording for the prizes and the leaderboard and shares just
        // practiceTip with the challenges. Its five main prizes are the ids 0 to 4 passed in
        // AddChallenges.
        SetTexts(53,
            "Hit the targets to earn points and win prizes!",
            lockedText: ("Archery", "Defeat the Goblin King on the World Map to unlock."),
            tips: [
                "Targets that are further away are worth more points. Hit 5 targets in a row to multiply your score!",
                "Compete against others in the Archery leaderboard!",
                "What mysterious special prize awaits?!",
                "There are five main prizes, but higher scores can also earn you better item and gold prizes when you play again!",
                practiceTip,
                "Earn more arrows and time by getting Perfect rounds!",
            ]);
        // The camps 54 to 58 stand between two areas. Each one opens after the boss named in its
        // locked text, and its letter describes the area whose first stage requires the camp: node
        // 54 opens after node 6 and leads to node 7 in the Dark Forest.
        SetTexts(54,
            "Keep your wits about you! Dark elves and thieves make the Dark Forest their home. The skies are infested with bats, and giant spiders build nests here! -Love, Grandpa",
            lockedText: ("Camp 1", "Defeat the Goblin King on the World Map to unlock."));
        SetTexts(55,
            "Spiders, scorpions, thieves and dark elves all lurk in the tunnels and crevices of Gloom Caverns. Some species of oozes are only vulnerable to certain types of attacks. Be sure to vary your approach! -Love, Grandpa",
            lockedText: ("Camp 2", "Defeat the Giant Bat on the World Map to unlock."));
        SetTexts(56,
            "Things don't get any easier from here, Vell! Deadly Marsh has earned its name. The Lich's skeleton legion has a strong foothold here and they'll do their best to stop you from continuing on. -Love, Grandpa",
            lockedText: ("Camp 3", "Defeat the Ooze Queen on the World Map to unlock."));
        SetTexts(57,
            "This is  your most difficult challenge yet! You'll confront the Lich's most powerful soldiers: skeletons, ogres and dragons. There's an army of deadly dark knights, and you'll have to fight their commander, the Demon Knight. -Love, Grandpa",
            lockedText: ("Camp 4", "Defeat the Swamp Monster on the World Map to unlock."));
        SetTexts(58,
            "This is it, Vell! The Lich is going to throw everything he's got at you in order to stop you, so be sure you're at full strength before you proceed. You can restore peace to the kingdom, my grandson. Fight bravely! -Love, Grandpa",
            lockedText: ("Camp 5", "Defeat the Demon Knight on the World Map to unlock."));
        // For shops the title is a short word and not the node's name. It goes with the sprite
        // chosen in AddShops: "Shop" for nodeShop and "Merchant" for nodeMerchant.
        SetTexts(59,
            "Smart heroes buy stuff... Satisfaction guaranteed! Wanna take a look?",
            lockedText: ("Shop", "Defeat the Goblin King on the World Map to unlock."));
        SetTexts(60,
            "Hey, kid! Nothing like spendin' gold after a hard day of runnin', right?",
            lockedText: ("Merchant", "Defeat the Giant Bat on the World Map to unlock."));
        // No locked text is given here, nor for node 66 below. Both are marked as hidden where
        // they are added.
        SetTexts(61, "Fancy meetin' you here! Why not check out some of my merchandise?");
        // Stage names in these messages are worked out from the required node. This shop requires
        // node 23, and Deadly Marsh starts at node 20, so the stage is 4-4. In the same way node
        // 34 is 5-7 and node 44 is 6-9. Moving a shop's requirement means changing its message.
        SetTexts(63, "These skeletons don't spend much, but look at these deals! Whaddaya say?", lockedText: ("Shop", "Complete Deadly Marsh 4-4 to unlock."));
        SetTexts(64, "Having fun stormin' the castle? Why not buy some new toys?", lockedText: ("Shop", "Complete Castle 5-7 to unlock."));
        SetTexts(65, "That Lich is no joke, kid! Stock up! Let's make a deal!", lockedText: ("Merchant", "Complete Dark Castle 6-9 to unlock."));
        SetTexts(66,
            "Oh, you've found my lantern! I'd been trapped in this Forest, searching for it for so long... thank you! Your quest is noble, hero. Let me join you, and use my ghostly abilities to aid you in your battles!");
        // The required node is 45, the last stage of Dark Castle, so the letter can take the
        // Lich's defeat for granted.
        SetTexts(67,
            "Vell, you've done it! You've defeated the Lich, but there's more to do! Try for a top score in Mini-Games and Challenges. Try the Classic Arena, where the challenge never ends! And look for new areas on the map in future updates. Have you gotten 100% on the World Map yet? -Love, Grandpa",
            lockedText: ("Camp 6", "Defeat the Lich on the World Map to unlock."));
    }

    /// <param name="scaredTip">A tip about a boss. The guide looks scared while he gives it.</param>
    void SetTexts(
        int id, string? desc = null, (string Title, string Message)? lockedText = null, string? scaredTip = null,
        params string[] tips)
    {
        // The node has to exist by now, because it is changed in place and not created.
        var node = mapData[id];
        node.desc = desc;
        // This pattern doesn't match null, so a call without a locked text leaves the node's own
        // value alone. The array holds the title at index 0 and the message at index 1.
        if (lockedText is var (title, message)) node.lockedText = [title, message];
        // Omitted tips arrive as an empty array and not as null. With no tip of either kind,
        // mapNodeTipInfo keeps its default instead of becoming an empty collection.
        if (scaredTip == null && tips.Length == 0) return;

        // The tip at the hero's house is only an introduction, so it closes after a few seconds.
        float seconds = id == NodeId.VellsHouse ? 6 : 50;
        // The tips keep the order of the call and share one duration, so node 2 gets two tips of
        // 50 seconds each. A list is needed because the boss tip may still have to go in front.
        var tipInfos = tips.Select(text => new MapNodeTipInfo(text, seconds, "popUp_jebTip")).ToList();
        // Index 0 puts the boss tip before the others and gives it the scared picture. Node 12
        // passes no other tips, so this is its only one.
        if (scaredTip != null) tipInfos.Insert(0, new(scaredTip, seconds, "popUp_jebScared"));
        node.mapNodeTipInfo = [.. tipInfos];
    }
}
