/*
 * Paints a paved hall with a medallion, pillars bearing banners or torches, and stairs guarded by
 * gargoyles. No method checks section.Kind, so the layout is the same for any kind. The static
 * magic color links the stairs, the gargoyles and the light in the middle.
 */
using static Art.BannersAndSigns;
using static Art.BarrelsAndCrates;
using static Art.Brushes;
using static Art.FiresAndLanterns;
using static Art.Floors;
using static Art.LightAndShade;
using static Art.SceneryColors;
using static Art.Statues;

namespace Art;

/// <summary>The hall between two dungeons, where the hero can rest and spend money.</summary>
sealed class DungeonHub : IScenery
{
    static readonly SKColor magic = Rgb(0xc88aff);

    public void DrawFloor(Section section)
    {
        var stone = Tone.FromRgb(section.Area.Road);
        DrawPaving(section, stone);
        // The medallion lies on the paving, so it has to be drawn after it.
        DrawMedallion(section, stone, Tone.FromRgb(0x8e5bd6));
        Hall.DrawCurb(section, Tone.FromRgb(section.Area.Stone));
    }

    public void DrawRoadside(Section section)
    {
        var stone = Tone.FromRgb(section.Area.Stone);
        var purple = Tone.FromRgb(0x7a3fc0);
        var pen = section.Pen;
        Hall.DrawPillars(section, stone, (kind, side, time) =>
        {
            // Only kind 1 carries a banner; all other kinds get a purple torch.
            bool hasBanner = kind == 1;
            if (hasBanner)
                Hall.DrawPillarBanner(pen, purple, Gold, time, () => DrawStarMark(pen, Gold));
            else
                pen.DrawScaled(0, -60, 1.1f, () => DrawTorch(pen, Iron, time, 0x7a3fc0, 0xe0b0ff));
        });
    }

    public void DrawLandmarks(Section section)
    {
        var stone = Tone.FromRgb(section.Area.Stone).Lighter(0.12f);
        var pen = section.Pen;
        DrawStairs(section, top: -2020, bottom: -1560, magic.WithAlpha(170));
        // The stairs end at -1560, so the gargoyles at -1500 stand 60 in front of the lowest step.
        Hall.DrawPair(
            section, -1500, distance: 30, halfWidth: 90, height: 330,
            () => DrawGargoyle(pen, stone, magic),
            scale: 1.3f);
        Hall.DrawPair(
            section, -330, distance: 70, halfWidth: 70, height: 130, () => DrawCrate(pen, Oak), scale: 1.1f);
    }

    public void DrawLight(Section section)
    {
        DarkenSides(section, Rgb(0xa898c8), width: 340);
        // Screen blending brightens, and it comes after the darkening so that the glow keeps its
        // strength.
        DrawBossLight(section, 560, 430, magic.WithAlpha(50), SKBlendMode.Screen);
    }
}
