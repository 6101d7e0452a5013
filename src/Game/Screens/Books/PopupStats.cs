/*
 * Builds two texts with one line per statistic when the popup starts, names in one label and
 * formatted values in the other, so that the rows line up.
 */
namespace Tormalyn;

/// <summary>Shows the hero's statistics.</summary>
public sealed class PopupStats : OviPopup
{
    public Label labelOverall, labelOverallVals;

    protected override void OnCreate()
    {
        base.OnCreate();
        labelOverall = Get<Label>("containerStats/labelStatsOverall");
        labelOverallVals = Get<Label>("containerStats/labelStatsOverallValues");
    }

    protected override void OnStart()
    {
        base.OnStart();
        string names = "", values = "";
        // The index picks the name, the enum value and the hero's number, so all three must keep
        // the same order.
        for (int i = 0; i < GameDetails.statsOverallText.Length; i++)
        {
            names += GameDetails.statsOverallText[i] + "\n";
            values += FormatValue((E.StatsOverall)i, PlayerManager.CurPlayer.statsOverall[i]) + "\n";
        }
        labelOverall.Text = names;
        labelOverallVals.Text = values;
    }

    /// <summary>
    /// The area index is cut to a whole number and clamped, so values beyond the list show its last
    /// name. Other values are rounded: 12.6 becomes 13.
    /// </summary>
    static string FormatValue(E.StatsOverall stat, float value) => stat switch
    {
        E.StatsOverall.TotalVellTime => ZelkUtils.ConvertSecondsToTimeString(value),
        E.StatsOverall.FurthestLevel => GameDetails.areaText[Math.Clamp((int)value, 0, GameDetails.areaText.Length - 1)],
        _ => Invariant.Format(MathF.Round(value)),
    };
}
