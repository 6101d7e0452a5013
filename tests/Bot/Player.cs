using Tormalyn;

namespace Tests.Bot;

/// <summary>
/// Looks at the screen and presses keys, once a frame. His moods are his own and don't touch the game's chance.
/// </summary>
sealed class Player(Skill skill, int seed)
{
    const float bladeReaches = 1.1f, chargeFrom = 3, chargeUntil = 1.5f;
    const float reserve = 0.6f;
    const int answersAfter = 25, betweenGulps = 60, getsRestless = 600;
    static readonly Vector2 middle = new(Camera.ScreenWidth / 2, Camera.ScreenHeight / 2);

    readonly Random mood = new(seed);
    int frame, sawFoe = -1, nextBlow, letsGoAt = -1, blocksAt = -1, nextGulp, nextAnswer, answers, idleSince;
    bool sawSign, holds;

    public void Play()
    {
        frame++;
        if (ScreenState.FindOpenPopup() is { } window)
        {
            Answer(window);
            return;
        }
        if (ScreenState.GetNearestEnemyDistance() < float.MaxValue) idleSince = frame;
        // Where nothing happens for long, people touch the screen.
        else if (frame - idleSince > getsRestless && frame % answersAfter == 0) Finger.TapAt(middle);
        if (frame % answersAfter == 0 && ScreenState.FindDungeonExitButton() is { } wayOn) Finger.TapAt(Finger.On(wayOn));
        if (!ScreenState.IsHeroAlive) return;
        Defend();
        Fight();
        if (frame % 10 == 0) UseBelt();
    }

    int Moment => skill.Reaction + mood.Next(skill.Dawdles + 1);

    /// <summary>
    /// Tries one button after the other, so that no window can hold him for ever. Some close wherever they are touched.
    /// </summary>
    void Answer(SceneObject window)
    {
        if (holds) Hold(down: false);
        if (frame < nextAnswer) return;
        nextAnswer = frame + answersAfter;
        var buttons = ScreenState.FindButtonPositions(window);
        Finger.TapAt(buttons.Count == 0 ? middle : buttons[answers++ % buttons.Count]);
    }

    void Defend()
    {
        bool sees = ScreenState.IsAttackComing();
        if (sees && !sawSign && mood.NextSingle() < skill.Blocks) blocksAt = frame + Moment;
        sawSign = sees;
        if (frame != blocksAt) return;
        if (holds) Hold(down: false);
        Input.Press(Key.A);
        Input.Release(Key.A);
    }

    void Fight()
    {
        float distance = ScreenState.GetNearestEnemyDistance();
        if (distance > bladeReaches) sawFoe = -1;
        else if (sawFoe < 0) sawFoe = frame + Moment;

        if (holds)
        {
            bool isCharging = letsGoAt < 0;
            if (isCharging ? distance < chargeUntil || ScreenState.IsBossInLine() && ScreenState.IsFullyCharged() : frame >= letsGoAt) Hold(down: false);
        }
        else if (sawFoe >= 0 && frame >= sawFoe && frame >= nextBlow)
        {
            Hold(down: true);
            letsGoAt = frame + 2;
            nextBlow = frame + skill.Rhythm + mood.Next(skill.Dawdles / 2 + 1);
        }
        else if ((skill.Charges || skill.Casts && ScreenState.IsBossInLine())
            && distance is > chargeFrom and < float.MaxValue && frame >= nextBlow)
        {
            Hold(down: true);
            letsGoAt = -1;
        }
    }

    void Hold(bool down)
    {
        holds = down;
        if (down) Input.Press(Key.D);
        else Input.Release(Key.D);
    }

    /// <summary>Uses what he carries when it is time for it, and casts when there is somebody to cast at.</summary>
    void UseBelt()
    {
        if (frame < nextGulp) return;
        var hud = Game.UI.hud;
        foreach (var button in hud.buttonUseItems)
            if (button is { canUse: true, Object.IsActive: true, item: { } item } && ItemTactics.ShouldUse(item, skill))
            {
                Press(button);
                return;
            }
        if (skill.Casts && (ScreenState.IsBossInLine()
            || ScreenState.GetNearestEnemyDistance() < 4 && (!ScreenState.IsBossAhead() || Game.PlayerM.magic > reserve * Game.GetAttrib(E.Attribs.MaxMana))))
            foreach (var button in hud.buttonUseSpells)
                if (button is { canUse: true, Object.IsActive: true }) { Press(button); return; }
    }

    void Press(ButtonOvi button)
    {
        nextGulp = frame + betweenGulps;
        Finger.TapAt(Finger.On(button.Object));
    }
}
