namespace Art;

static partial class World
{
    /// <summary>The hall between two dungeons, where the hero can rest and spend money.</summary>
    sealed class DungeonHub : IScenery
    {
        static readonly SKColor Magic = Rgb(0xc88aff);

        public void DrawFloor(Section section)
        {
            var stone = Tone.FromRgb(section.Area.Road);
            DrawPaving(section, stone);
            Castle.DrawMedallion(section, stone, Tone.FromRgb(0x8e5bd6));
            Hall.DrawStep(section, Tone.FromRgb(section.Area.Stone));
        }

        public void DrawRoadside(Section section)
        {
            var stone = Tone.FromRgb(section.Area.Stone);
            var pen = section.Pen;
            Hall.DrawPiers(section, stone, (kind, side, stir) =>
            {
                if (kind == 1)
                {
                    pen.DrawOutlined(
                        () =>
                            pen.DrawAt(0, -232, () =>
                                DrawCloth(pen, 58, 176, Tone.FromRgb(0x7a3fc0), Gold, stir, () =>
                                    pen.FillShaded(Star(0, 0, 5, 32, 15, 4), Gold, 2.4f))),
                        RoadsideOutline);
                }
                else
                {
                    pen.DrawAt(0, -60, 0, 1.1f, 1.1f, () => DrawTorch(pen, Iron, stir, 0x7a3fc0, 0xe0b0ff));
                }
            });
        }

        public void DrawLandmarks(Section section)
        {
            var stone = Tone.FromRgb(section.Area.Stone).Lighter(0.12f);
            var pen = section.Pen;
            DrawStairs(section, -2020, -1560, Magic.WithAlpha(170));
            Hall.DrawPair(section, -1500, 30, 90, 330, () => DrawGargoyle(pen, stone, Magic), 1.3f);
            Hall.DrawPair(section, -330, 70, 70, 130, () => DrawCrate(pen, Oak), 1.1f);
        }

        public void DrawLight(Section section)
        {
            DarkenSides(section, Rgb(0xa898c8), 340);
            DrawSoftLight(
                section.Canvas, Section.Middle, Section.BossCenterY, 560, 430, 0, Magic.WithAlpha(50),
                SKBlendMode.Screen);
        }
    }
}
