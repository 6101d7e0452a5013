namespace Art;

/// <summary>The game's name, as on the title screen.</summary>
static class Logo
{
    /// <summary>Draws the game's name, with its letters on an arc.</summary>
    public static void DrawLogo(Pen pen)
    {
        const string name = "TORMALYN";
        const float size = 215;
        float width = name.Sum(letter => Font.GetAdvance(letter, size));
        float x = -width / 2;
        foreach (var (i, letter) in name.Index())
        {
            float halfWidth = Font.GetAdvance(letter, size) / 2;
            float center = x + halfWidth;

            // The position in the game's name, from -1 at its left end to 1 at its right end
            float arc = center / width * 2;
            var tone = Tone.FromRgb(i % 2 == 0 ? 0xffc53au : 0xff9a3au);
            pen.DrawRotated(center, 70 * arc * arc, arc * 9, () =>
                Font.DrawTitle(pen, letter.ToString(), 0, 0, size, tone));
            x += halfWidth * 2;
        }
    }
}
