/*
 * Turns a text of commands into changes to one hero's currencies, perks, levels, skill points and
 * key items, or into a notice. Give splits the text and passes each well-formed command to
 * RunCommand, which picks the change by name. Commands run in the order of the text, so a SET
 * after a MOD of the same value overrides it. Names are matched exactly, including their case.
 */
namespace Tormalyn;

/// <summary>
/// Applies gifts that the developers send to a single player, such as gold after a bug. Commands with invalid values or
/// unknown ids are ignored.
/// </summary>
static class DevGift
{
    /// <summary>
    /// Maximum number of commands in a gift. That is enough to use every command once, so a longer text must be
    /// something else.
    /// </summary>
    const int maxCommandCount = 24;

    /// <param name="gift">Commands and their values, such as "MODGOLD:500|MESSAGE:Thanks!".</param>
    public static void Give(PlayerDef hero, string gift)
    {
        string[] commands = gift.Split('|');
        // The check comes before the loop, so a text that is too long changes nothing at all,
        // rather than being applied in part.
        if (commands.Length > maxCommandCount)
        {
            Log.Info($"[ServerManager] -- Refused a gift of {commands.Length} commands");
            return;
        }

        foreach (string command in commands)
        {
            // Only a command with exactly one colon matches. "MESSAGE:Note: hi" splits into three
            // parts and is skipped, as is an empty command.
            if (command.Split(':') is [var name, var value]) RunCommand(hero, name, value);
        }
    }

    static void RunCommand(PlayerDef hero, string name, string value)
    {
        // Handled before the number is parsed, because its value is free text and would be
        // rejected below.
        if (name == "MESSAGE")
        {
            Game.RunWhenInMenu(() => Game.PopupM.ShowNotice("Developer Gift!", value));
            return;
        }

        if (ServerManager.TryParseVal(value) is not { } number) return;

        switch (name)
        {
            case "MODGOLD":
                Game.PlayerM.Internal_ModifyCurrency(E.Currency.Gold, number);
                break;
            case "SETGOLD":
                hero.currentGold = number;
                break;
            case "MODEPIC":
                Game.PlayerM.Internal_ModifyCurrency(E.Currency.Epic, number);
                break;
            case "SETEPIC":
                hero.currencyEpicCoins = number;
                break;
            case "MODTICKETS":
                Game.PlayerM.Internal_ModifyCurrency(E.Currency.Tickets, number);
                break;
            case "SETTICKETS":
                hero.currencyChallengeTickets = number;
                break;
            case "MODORBS":
                Game.PlayerM.Internal_ModifyCurrency(E.Currency.Orbs, number);
                break;
            case "SETORBS":
                hero.PetInfo.petOrbs = number;
                break;
            case "MODPERKS":
                Game.PlayerM.Internal_ModifyCurrency(E.Currency.Perks, number);
                break;
            case "SETPERKS" or "SETLEGPERKS":
                hero.LegendInfo.perkPoints = number;
                break;
            case "MODLEGPERKS":
                hero.LegendInfo.perkPoints += number;
                break;
            case "MODLEGLEVEL":
                hero.LegendInfo.legendLevel += number;
                break;
            case "SETLEGLEVEL":
                hero.LegendInfo.legendLevel = number;
                break;
            case "MODLEVEL":
                hero.level = ClampLevel(hero.level + number);
                break;
            case "SETLEVEL":
                hero.level = ClampLevel(number);
                break;
            case "MODSKILLPOINTS":
                Game.SkillM.AddBonusPoints(number);
                break;
            case "SETSKILLPOINTS":
                // Passes on the difference to reach the requested total: with 3 points, a value of
                // 10 adds 7 and a value of 1 adds -2.
                Game.SkillM.AddBonusPoints(number - hero.skillPoints);
                break;
            // If the guard fails, no other case matches and the command does nothing.
            case "UNLOCKKEYITEM" when IsKeyItem(number):
                Game.PlayerM.UnlockKeyItem(number);
                break;
            case "LOCKKEYITEM" when IsKeyItem(number):
                Game.PlayerM.LockKeyItem(number);
                break;
        }
    }

    /// <summary>
    /// Keeps the level between 1 and the number of entries in the XP table.
    /// </summary>
    static int ClampLevel(int level) => Math.Clamp(level, 1, GameDetails.xpLevels.Length);

    static bool IsKeyItem(int id) => id >= 0 && id < Game.Data.keyItems.keyItemData.Length;
}
