namespace Tormalyn;

/// <summary>
/// What the makers can give a hero. A value that is no number, and a thing that there is not, changes nothing.
/// </summary>
static class DevGift
{
    /// <summary>Room for one of each kind. What is longer is no gift.</summary>
    const int mostCommands = 24;

    /// <summary>Commands of a key and a value: MODGOLD:500|MESSAGE:Thanks!</summary>
    public static void Give(PlayerDef hero, string gift)
    {
        string[] commands = gift.Split('|');
        if (commands.Length > mostCommands)
        {
            Log.Info($"[ServerManager] -- Refused a gift of {commands.Length} commands");
            return;
        }
        foreach (string command in commands)
            if (command.Split(':') is [var key, var value]) Apply(hero, key, value);
    }

    static void Apply(PlayerDef hero, string key, string value)
    {
        if (key == "MESSAGE")
        {
            Game.RunWhenInMenu(() => Game.PopupM.ShowNotice("Developer Gift!", value));
            return;
        }
        if (ServerManager.TryParseVal(value) is not { } n) return;
        switch (key)
        {
            case "MODGOLD": Game.PlayerM.Internal_ModifyCurrency(E.Currency.Gold, n); break;
            case "SETGOLD": hero.currentGold = n; break;
            case "MODEPIC": Game.PlayerM.Internal_ModifyCurrency(E.Currency.Epic, n); break;
            case "SETEPIC": hero.currencyEpicCoins = n; break;
            case "MODTICKETS": Game.PlayerM.Internal_ModifyCurrency(E.Currency.Tickets, n); break;
            case "SETTICKETS": hero.currencyChallengeTickets = n; break;
            case "MODORBS": Game.PlayerM.Internal_ModifyCurrency(E.Currency.Orbs, n); break;
            case "SETORBS": hero.PetInfo.petOrbs = n; break;
            case "MODPERKS": Game.PlayerM.Internal_ModifyCurrency(E.Currency.Perks, n); break;
            case "SETPERKS" or "SETLEGPERKS": hero.LegendInfo.perkPoints = n; break;
            case "MODLEGPERKS": hero.LegendInfo.perkPoints += n; break;
            case "MODLEGLEVEL": hero.LegendInfo.legendLevel += n; break;
            case "SETLEGLEVEL": hero.LegendInfo.legendLevel = n; break;
            case "MODLEVEL": hero.level = Level(hero.level + n); break;
            case "SETLEVEL": hero.level = Level(n); break;
            case "MODSKILLPOINTS": hero.skillPoints += n; break;
            case "SETSKILLPOINTS": hero.skillPoints = n; break;
            case "UNLOCKKEYITEM" when IsKeyItem(n): Game.PlayerM.UnlockKeyItem(n); break;
            case "LOCKKEYITEM" when IsKeyItem(n): Game.PlayerM.LockKeyItem(n); break;
        }
    }

    static int Level(int wanted) => Math.Clamp(wanted, 1, GameDetails.xpLevels.Length);
    static bool IsKeyItem(int id) => id >= 0 && id < Game.Data.keyItems.keyItemData.Length;
}
