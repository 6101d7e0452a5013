using Tests.Bot;
using Tormalyn;
using Panels = Tormalyn.UIManager.Panels;

namespace Tests.Restless;

/// <summary>
/// Checks conditions that must always be true, no matter what the player does. Call <see cref="FindViolation"/> in
/// every frame.
/// </summary>
sealed class GameInvariants
{
    /// <summary>A popup may open or close a few frames before the game pauses or continues.</summary>
    const int maxPauseDelayFrames = 3;

    /// <summary>The longest transition between two screens takes a few seconds.</summary>
    const int maxTransitionFrames = 6 * 60;

    /// <summary>The screens that can't be open during a run.</summary>
    static readonly Panels[] menus =
        [Panels.MainMenu, Panels.Intro, Panels.Player, Panels.GameMode, Panels.WorldMap, Panels.GameOver];

    /// <summary>The heroes in the last frame.</summary>
    readonly (PlayerDef? Hero, int LegendLevel, int Level, int Xp)[] previousHeroes =
        new (PlayerDef?, int, int, int)[SaveDataManager.HeroCount];

    // For how many frames in a row each condition has been true.
    int pausedWithoutPopupFrames;
    int runningBehindPopupFrames;
    int blackScreenFrames;

    /// <summary>Returns a description of the first problem, or null if everything is all right.</summary>
    public string? FindViolation()
    {
        bool isPaused = Game.Clock.isPaused;
        bool isPopupOpen = ScreenState.FindOpenPopup() is not null;

        bool isPausedWithoutPopup = Game.playerActive && isPaused && !isPopupOpen;
        if (LastsTooLong(isPausedWithoutPopup, ref pausedWithoutPopupFrames, maxPauseDelayFrames))
            return "The run is paused, but no popup is open.";

        // Popups don't pause the run in the resting place of a dungeon, because the hero is safe there.
        bool isRunningBehindPopup = Game.playerActive && !isPaused && isPopupOpen && !Game.PlayerM.atDailyDungeonHub;
        if (LastsTooLong(isRunningBehindPopup, ref runningBehindPopupFrames, maxPauseDelayFrames))
            return "The run continues behind a popup.";

        if (HasLostXp()) return "A hero has lost experience.";
        if (LastsTooLong(IsScreenBlack(), ref blackScreenFrames, maxTransitionFrames))
            return "The screen stays black.";

        if (Game.playerActive)
        {
            if (menus.Contains(Game.UI.curPanel)) return "A menu is open during a run.";
            if (Game.PlayerM.stamina > Game.GetAttrib(E.Attribs.MaxHP))
                return "The hero's health is above its maximum.";
        }
        bool hasNegativeAmount = SaveDataManager.SaveData.Players.Any(HasNegativeAmount);
        return hasNegativeAmount ? "A hero has a negative amount of something." : null;
    }

    /// <summary>Returns true if a button, a part of it or the widget around it is visible.</summary>
    public static bool IsVisible(SceneObject button)
    {
        // Buttons that blink are visible often enough.
        bool blinks = button.Get<TouchArea>()!.IsTouchableWhenTransparent;
        if (blinks || button.All<Widget>().Any(widget => widget.Opacity > 0)) return true;

        bool hasOwnWidget = button.Get<Widget>() is not null;
        return !hasOwnWidget && button.GetAbove<Widget>() is not { Opacity: <= 0 };
    }

    /// <summary>Returns false for a plain button that was never given an action, so that a tap has no effect.</summary>
    public static bool HasAction(SceneObject sceneObject)
    {
        if (sceneObject.Get<ButtonOvi>() is not { } button || button.GetType() != typeof(ButtonOvi)) return true;
        return button.BulgeCallback is not null || button.ClickCallback is not null;
    }

    static bool LastsTooLong(bool condition, ref int frameCount, int maxFrames)
    {
        frameCount = condition ? frameCount + 1 : 0;
        return frameCount > maxFrames;
    }

    /// <summary>
    /// Returns true if a hero has less experience than in the last frame. It may only decrease when he reaches a new
    /// level or legend level. A hero who was deleted and created again, or loaded from the cloud, counts as another
    /// hero.
    /// </summary>
    bool HasLostXp()
    {
        for (int slot = 0; slot < previousHeroes.Length; slot++)
        {
            var previous = previousHeroes[slot];
            var hero = PlayerManager.GetPlayer(slot);
            previousHeroes[slot] = (hero, hero.LegendInfo.legendLevel, hero.level, hero.xp);
            if (previous.Hero != hero) continue;

            var progress = (hero.LegendInfo.legendLevel, hero.level, hero.xp);
            if (progress.CompareTo((previous.LegendLevel, previous.Level, previous.Xp)) < 0) return true;
        }
        return false;
    }

    /// <summary>
    /// Returns true if there is no background, or if a transition covers the screen. A transition behind a popup
    /// doesn't count, since it continues when the player closes the popup.
    /// </summary>
    static bool IsScreenBlack()
    {
        bool hasBackground = Game.EnviroM.CurEnviro is { Object.IsActive: true };
        if (!hasBackground) return true;
        if (ScreenState.FindOpenPopup() is not null) return false;
        return Game.UI.screenWipe!.IsActive || Game.UI.uiFader is { Object.IsActive: true, sprite.Opacity: > 0.1f };
    }

    static bool HasNegativeAmount(PlayerDef hero)
    {
        int[] amounts =
        [
            hero.currentGold, hero.currencyEpicCoins, hero.currencyChallengeTickets, hero.PetInfo.petOrbs,
            hero.giftPieces, hero.skillPoints, hero.LegendInfo.perkPoints,
        ];
        return amounts.Any(amount => amount < 0) || hero.ownedUseItems.Exists(count => count < 0);
    }
}
