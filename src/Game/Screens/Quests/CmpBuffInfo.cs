/*
 * Keeps one buff row in step with the player's curBuffs, whose slots are indexed by buff type. The
 * constructor finds the widgets and calls Refresh, which must then be called repeatedly to keep
 * the time current. Refresh also removes a finished buff from the player's data.
 */
namespace Tormalyn;

/// <summary>Shows a timed buff and its remaining time. A tap opens a description.</summary>
public sealed class CmpBuffInfo
{
    /// <summary>The remaining time turns red when this many minutes are left.</summary>
    const int warningMinutes = 15;

    public readonly TimedBuffTypes buffType;
    public readonly Picture Frame, Icon;
    public readonly Label Timer;
    public readonly ButtonOvi button;

    /// <summary>The icon's sprite while the buff is active.</summary>
    public readonly string SpriteName;

    public CmpBuffInfo(SceneObject row, TimedBuffTypes type)
    {
        buffType = type;
        Frame = row.Get<Picture>("Frame");
        Icon = row.Get<Picture>("Icon");
        Timer = row.Get<Label>("Time");
        button = row.Get<ButtonOvi>("Button");
        SpriteName = TimedBuffManager.GetDefString(type, TimedBuff.DefValues.icon);
        button.ClickCallback = ShowDescription;
        Refresh();
    }

    void ShowDescription()
    {
        // Looks up the definition by type instead of using the player's buff, so the description
        // also opens while the buff is inactive.
        var buff = TimedBuffManager.GetDefOfType(buffType);
        Game.PopupM.SetActivePopup(E.PopupList.Info)?.Get<PopupInfo>()?.SetValues(buff.name, buff.desc, buff.icon);
    }

    public void Refresh()
    {
        var buffs = PlayerManager.CurPlayer.curBuffs;
        var buff = buffs[(int)buffType];
        if (TimedBuffManager.BuffDone(buff))
        {
            // Empties the player's slot as well as the local variable, so that the rest of this
            // method shows the buff as inactive.
            buffs[(int)buffType] = null;
            buff = null;
        }

        Icon.SpriteName = buff is null ? SpriteName + "_inactive" : SpriteName;
        Timer.Text = TimedBuffManager.GetTimeLeftString(buff, nothingAtZero: true);
        // The cast drops the fraction, so 15.9 minutes count as 15 and are already red, while 16.0
        // are still white.
        bool isAlmostOver = buff is not null
            && (int)TimedBuffManager.GetTimeLeftOnBoost(buff).TotalMinutes <= warningMinutes;
        Timer.Color = isAlmostOver ? Colors.UIRed : Color.White;
    }
}
