using Tests.Bot;
using Tormalyn;
using Panels = Tormalyn.UIManager.Panels;

namespace Tests.Restless;

/// <summary>What must hold at any moment, whatever the player has done. Looked at once a frame.</summary>
sealed class GameInvariants
{
    /// <summary>
    /// In frames: a popup may close one after the clock has gone on, and the longest curtain stays shut for a few
    /// seconds.
    /// </summary>
    const int moment = 3, longestCurtain = 6 * 60;

    static readonly Panels[] menus = [Panels.MainMenu, Panels.Intro, Panels.Player, Panels.GameMode, Panels.WorldMap, Panels.GameOver];

    readonly (PlayerDef? Hero, int Legend, int Level, int Xp)[] grown = new (PlayerDef?, int, int, int)[SaveDataManager.HeroCount];

    int pausedUnsaid, runningBehind, black;

    /// <summary>What is wrong, or none.</summary>
    public string? FindViolation()
    {
        bool isPaused = Game.Clock.isPaused, saysPause = ScreenState.FindOpenPopup() is not null;
        if (Lasts(ref pausedUnsaid, Game.playerActive && isPaused && !saysPause, moment))
            return "The run stands still, and nothing says why.";
        if (Lasts(ref runningBehind, Game.playerActive && !isPaused && saysPause, moment)) return "The run goes on behind a window.";
        if (HasLostXp()) return "A hero has lost experience.";
        if (Lasts(ref black, IsBlack, longestCurtain)) return "The screen stays black.";
        if (Game.playerActive && menus.Contains(Game.UI.curPanel)) return "A run goes on behind another screen.";
        if (Game.playerActive && Game.PlayerM.stamina > Game.GetAttrib(E.Attribs.MaxHP)) return "The hero's health is above its maximum.";
        return SaveDataManager.SaveData.Players.Any(IsInDebt) ? "A hero has less than nothing." : null;
    }

    static bool Lasts(ref int frames, bool isSo, int most) => (frames = isSo ? frames + 1 : 0) > most;

    /// <summary>Only a level or a new legend takes any. Who was erased, fetched or loaded is another hero.</summary>
    bool HasLostXp()
    {
        for (int slot = 0; slot < grown.Length; slot++)
        {
            var (was, hero) = (grown[slot], PlayerManager.GetPlayer(slot));
            grown[slot] = (hero, hero.LegendInfo.legendLevel, hero.level, hero.xp);
            if (was.Hero == hero && (hero.LegendInfo.legendLevel, hero.level, hero.xp).CompareTo((was.Legend, was.Level, was.Xp)) < 0)
                return true;
        }
        return false;
    }

    /// <summary>A curtain that waits for an answer to a window above it hides nothing.</summary>
    static bool IsBlack =>
        Game.EnviroM.CurEnviro is not { Object.IsActive: true }
        || ScreenState.FindOpenPopup() is null && (Game.UI.screenWipe!.IsActive
        || Game.UI.uiFader is { Object.IsActive: true, sprite.Opacity: > 0.1f });

    static bool IsInDebt(PlayerDef hero) =>
        hero.currentGold < 0 || hero.currencyEpicCoins < 0 || hero.currencyChallengeTickets < 0 || hero.PetInfo.petOrbs < 0
        || hero.giftPieces < 0 || hero.skillPoints < 0 || hero.LegendInfo.perkPoints < 0 || hero.ownedUseItems.Exists(count => count < 0);

    /// <summary>
    /// Whether anything of a button is drawn: itself, a part of it, or what it lies on. One that blinks is seen often
    /// enough.
    /// </summary>
    public static bool IsVisible(SceneObject button) =>
        button.Get<TouchArea>()!.IsTouchableWhenTransparent || button.All<Widget>().Any(part => part.Opacity > 0)
        || button.Get<Widget>() is null && button.GetAbove<Widget>() is not { Opacity: <= 0 };
}
