namespace Tormalyn;

/// <summary>What the places of the map say: about themselves, through the guide, and while they are locked.</summary>
public sealed partial class MapNodeData
{
    const string
        Masters = "Master nodes can be played up to five times with increasing difficulty.",
        MainPrizes = "There are five main prizes. Playing again will get you random score-based prizes!",
        Leaderboard = "Challenge the best scores of your friends and players around the world on the leaderboard!",
        Practice = "Better scores will earn you better random prizes, so be sure to practice up!";

    void AddTexts()
    {
        Say( 0, "Tormalyn Classic: Defeat the evil Lich that plagues the kingdom!");
        Say( 1,
            "Welcome to the World Map! Play the classic version of 'Tormalyn' by choosing the Classic Arena, right next to your house! You can also play Hero Mode from here if you've found the Epic Key.",
            tips: ["The Speaking Stone will let me give you tips! You can turn tips off in the Key Item menu."]);
        Say( 2,
            "Your quest begins in Goblin Hills, facing the armies of the Goblin King!",
            tips: ["Red stages can be played to unlock new stages. Green stages are completed.", Masters]);
        Say( 3,
            "Pick up Grandpa's trail as you travel deeper into goblin territory.",
            tips: ["If you see '!' over an enemy's head, it's about to attack! Try to block!", Masters]);
        Say( 4, tips: ["Do your best to finish stages! You earn double gold if you complete without being defeated!", Masters]);
        Say( 6, "Defeat the Goblin King!", scared: "The Goblin King can be stunned if you block his attacks at the right moment!", tips: [Masters]);
        Say( 7, "Fight your way through the dangers of the Dark Forest!");
        Say( 8, tips: ["Want to complete more of the World Map? Be sure to finish Master Nodes!"]);
        Say(12,
            "Face off against a monstrous Giant Bat in the depths of the Dark Forest!",
            scared: "You can block the Giant Bat's poison attacks if your timing is right.");
        Say(13, "Battle through the darkness of Gloom Caverns!");
        Say(15, tips: ["Different colors of oozes are weak against different attacks. Blue oozes, for example, are hard to kill without magic."]);
        Say(17, tips: ["I've heard rumors of a Merchant in the Caverns. I haven't found him, have you?"]);
        Say(19,
            "The Ooze Queen awaits you in the darkness of the caverns!",
            scared: "By attacking at the right moment, you can keep the Ooze Queen from growing. Watch out for her waves of ooze guards!");
        Say(20, "Overcome the hazards of Deadly Marsh to continue your journey!");
        Say(27,
            "Defeat the monster that lives deep inside the Deadly Marsh!",
            scared: "The Swamp Monster has a ground pound attack that will stun you if you don't block. Be ready!");
        Say(28, "Survive the dangers of the Castle as you seek out the Demon Knight!");
        Say(31, tips: ["Dark knights have very high defense. Using magic or weapons with status effects like burn or poison can help."]);
        Say(35,
            "Defeat the Lich's lieutenant, the Demon Knight!",
            scared: "The Demon Knight will summon waves of dark knights as you fight him. Don't let them wear you down!");
        Say(36, "Enter the lair of the evil Lich and face perilous waves of enemies!");
        Say(37, tips: ["If a dragon is out of reach, many spells or throwing items, like Throwing Axes, can get to them."]);
        Say(40, tips: ["If things get tough, powerful items like a Star Chunk or Mega Bomb can help clear out many enemies at once."]);
        Say(45,
            "Defeat the Lich once and for all and save the kingdom!",
            scared: "The Lich casts a very dangerous Doom spell, but you can counter with Holy Magic.");
        Say(46,
            "Survive waves of the goblin army, with one catch: no items!",
            locked: ("Goblin Horde", "Defeat the Goblin King on the World Map to unlock!"),
            tips: ["Carefully balance physical attacks and magic to maximize your score.", MainPrizes, Leaderboard, Practice]);
        Say(47,
            "Fend off the bat colony and other creatures of Dark Forest!",
            locked: ("Bat Battalion", "Defeat the Giant Bat on the world map to unlock!"),
            tips: ["You have no armor in this challenge, so hit your enemies hard and fast!", MainPrizes, Leaderboard, Practice]);
        Say(48,
            "Fight your way through the monsters of Gloom Caverns!",
            locked: ("Ooze Army", "Defeat the Ooze Queen on the world map to unlock!"),
            tips: [
                "You'll take damage when you use magic and items! Think twice before casting a spell!",
                "You'll take 2x damage when attacked by enemies, in addition to damage from using items or spells.",
                "Gear with auto spells will damage you when the spells are cast. Consider your gear carefully!",
                MainPrizes,
                Leaderboard,
                Practice,
            ]);
        Say(49,
            "Wade through waves of enemies in the Deadly Marsh!",
            locked: ("Swamp Stomp", "Defeat the Swamp Monster on the world map to unlock!"),
            tips: [
                "In this challenge, you'll do half the normal amount of damage and blocking is disabled!",
                "You don't have access to your pet in this challenge!",
                MainPrizes,
                Leaderboard,
                Practice,
            ]);
        Say(50,
            "Challenge the Lich's most powerful armies as you storm the Castle!",
            locked: ("Castle Crusade", "Defeat the Demon Knight on the world map to unlock!"),
            tips: ["You can't block in this challenge, so prioritize recovery and defense!"]);
        Say(51,
            "The Lich's final challenge: ogres, dark knights and dragons. Lots of dragons.",
            locked: ("Lich's Legion", "Defeat the Arch Lich on the world map to unlock!"),
            tips: ["How far can you run with no pet, no items and no magic?"]);
        Say(53,
            "Hit the targets to earn points and win prizes!",
            locked: ("Archery", "Defeat the Goblin King on the World Map to unlock."),
            tips: [
                "Targets that are further away are worth more points. Hit 5 targets in a row to multiply your score!",
                "Compete against others in the Archery leaderboard!",
                "What mysterious special prize awaits?!",
                "There are five main prizes, but higher scores can also earn you better item and gold prizes when you play again!",
                Practice,
                "Earn more arrows and time by getting Perfect rounds!",
            ]);
        Say(54,
            "Keep your wits about you! Dark elves and thieves make the Dark Forest their home. The skies are infested with bats, and giant spiders build nests here! -Love, Grandpa",
            locked: ("Camp 1", "Defeat the Goblin King on the World Map to unlock."));
        Say(55,
            "Spiders, scorpions, thieves and dark elves all lurk in the tunnels and crevices of Gloom Caverns. Some species of oozes are only vulnerable to certain types of attacks. Be sure to vary your approach! -Love, Grandpa",
            locked: ("Camp 2", "Defeat the Giant Bat on the World Map to unlock."));
        Say(56,
            "Things don't get any easier from here, Vell! Deadly Marsh has earned its name. The Lich's skeleton legion has a strong foothold here and they'll do their best to stop you from continuing on. -Love, Grandpa",
            locked: ("Camp 3", "Defeat the Ooze Queen on the World Map to unlock."));
        Say(57,
            "This is  your most difficult challenge yet! You'll confront the Lich's most powerful soldiers: skeletons, ogres and dragons. There's an army of deadly dark knights, and you'll have to fight their commander, the Demon Knight. -Love, Grandpa",
            locked: ("Camp 4", "Defeat the Swamp Monster on the World Map to unlock."));
        Say(58,
            "This is it, Vell! The Lich is going to throw everything he's got at you in order to stop you, so be sure you're at full strength before you proceed. You can restore peace to the kingdom, my grandson. Fight bravely! -Love, Grandpa",
            locked: ("Camp 5", "Defeat the Demon Knight on the World Map to unlock."));
        Say(59,
            "Smart heroes buy stuff... Satisfaction guaranteed! Wanna take a look?",
            locked: ("Shop", "Defeat the Goblin King on the World Map to unlock."));
        Say(60,
            "Hey, kid! Nothing like spendin' gold after a hard day of runnin', right?",
            locked: ("Merchant", "Defeat the Giant Bat on the World Map to unlock."));
        Say(61, "Fancy meetin' you here! Why not check out some of my merchandise?");
        Say(63, "These skeletons don't spend much, but look at these deals! Whaddaya say?", locked: ("Shop", "Complete Deadly Marsh 4-4 to unlock."));
        Say(64, "Having fun stormin' the castle? Why not buy some new toys?", locked: ("Shop", "Complete Castle 5-7 to unlock."));
        Say(65, "That Lich is no joke, kid! Stock up! Let's make a deal!", locked: ("Merchant", "Complete Dark Castle 6-9 to unlock."));
        Say(66,
            "Oh, you've found my lantern! I'd been trapped in this Forest, searching for it for so long... thank you! Your quest is noble, hero. Let me join you, and use my ghostly abilities to aid you in your battles!");
        Say(67,
            "Vell, you've done it! You've defeated the Lich, but there's more to do! Try for a top score in Mini-Games and Challenges. Try the Classic Arena, where the challenge never ends! And look for new areas on the map in future updates. Have you gotten 100% on the World Map yet? -Love, Grandpa",
            locked: ("Camp 6", "Defeat the Lich on the World Map to unlock."));
    }

    /// <summary>A boss scares the guide: that tip comes with his other face.</summary>
    void Say(int id, string? about = null, (string Title, string Message)? locked = null, string? scared = null, params string[] tips)
    {
        var node = mapData[id];
        node.desc = about;
        if (locked is var (title, message)) node.lockedText = [title, message];
        if (scared == null && tips.Length == 0) return;

        // The tip at the house only says who is talking; the others wait until they are read.
        float seconds = id == 1 ? 6 : 50;
        var said = Array.ConvertAll(tips, text => new MapNodeTipInfo(text, seconds, "popUp_jebTip"));
        node.mapNodeTipInfo = scared == null ? said : [new(scared, seconds, "popUp_jebScared"), .. said];
    }
}
