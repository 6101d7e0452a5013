using static Art.ExistingSprites;

namespace Art;

/// <summary>
/// The four panels of the comic before the game, which shows how the hero sets off with a borrowed sword.
/// </summary>
static class Story
{
    const float panelWidth = 700;
    const float panelHeight = 900;

    public static IEnumerable<Sprite> Panels =>
        new Action<Pen>[] { DrawGrandfatherPanel, DrawLichPanel, DrawSwordPanel, DrawRoadPanel }.Select((draw, i) =>
            new Sprite($"story_{i + 1}", pen => DrawPanel(pen, draw)) { Sheet = "story" });

    /// <summary>Draws a comic panel with a white border, centered on its pivot.</summary>
    static void DrawPanel(Pen pen, Action<Pen> draw) => pen.DrawAt(-panelWidth / 2, -panelHeight / 2, () =>
    {
        pen.Fill(Box(-20, -20, panelWidth + 20, panelHeight + 20, 14), Tone.Ink);
        pen.Fill(Box(-13, -13, panelWidth + 13, panelHeight + 13, 10), new SKColor(0xfffffaf0));
        pen.Canvas.Save();
        pen.Canvas.ClipRect(new SKRect(0, 0, panelWidth, panelHeight), antialias: true);
        draw(pen);
        pen.Canvas.Restore();
        pen.DrawLine(Box(0, 0, panelWidth, panelHeight), Tone.Ink, 6);
    });

    static void DrawGround(Pen pen, string road, float y, float size) =>
        pen.DrawScaled(panelWidth / 2, y, size, () => DrawExistingSprite(pen, road, -768, 0));

    /// <summary>Draws the first panel: the grandfather reads to the boy.</summary>
    static void DrawGrandfatherPanel(Pen pen)
    {
        DrawGround(pen, "hills_loop1", 1000, 0.62f);
        DrawExistingSprite(pen, "nodeHouse", 200, 330, 1.05f);
        DrawExistingSprite(pen, "popUp_jebTip", 500, 640, 1.15f);
        DrawExistingSprite(pen, "portrait_vell_laughing", 210, 770, 1.1f);
    }

    /// <summary>Draws the second panel: the Lich appears with his army.</summary>
    static void DrawLichPanel(Pen pen)
    {
        DrawGround(pen, "dark_loop0", 1050, 0.62f);
        pen.DrawGlow(panelWidth / 2, 380, 420, new SKColor(0xb060ffa0));
        DrawExistingSprite(pen, "dialogue_lich", panelWidth / 2 + 10, 350, 1.75f);

        DrawExistingSprite(pen, "enemy_5_attack_1", 360, 880, 1.1f);
        DrawExistingSprite(pen, "enemy_14_attack_1", 110, 840, 1.05f);
        DrawExistingSprite(pen, "enemy_18_walk_1", 600, 850);
    }

    /// <summary>Draws the third panel: the boy with his sword, and his frightened grandfather.</summary>
    static void DrawSwordPanel(Pen pen)
    {
        pen.Fill(Box(0, 0, panelWidth, panelHeight), new SKColor(0xffffc24a));

        for (int i = 0; i < 18; i++)
        {
            var ray = Poly(0, 0, 0, -62, -1100, 62, -1100).Rotate(i * 20).Move(panelWidth / 2, 520);
            var color = i % 2 == 0 ? new SKColor(0xffffdc7a) : new SKColor(0xffff9a3a);
            pen.Fill(ray, color);
        }

        DrawExistingSprite(pen, "portrait_vell_determined", panelWidth / 2 + 20, 690, 2.15f);
        DrawExistingSprite(pen, "popUp_jebScared", 560, 190, 0.8f);
    }

    /// <summary>Draws the last panel: the boy runs up the road, towards the first goblins.</summary>
    static void DrawRoadPanel(Pen pen)
    {
        DrawGround(pen, "hills_start", 1010, 0.62f);
        var grip = WeaponGrips.GetGrip("run_3");
        var weapon = GetExistingSprite($"weapon0_{grip.WeaponState}");
        var hero = GetExistingSprite("player_default_run_3");
        pen.DrawScaled(panelWidth / 2, 800, 1.7f, () =>
        {
            pen.DrawRotated(grip.X, grip.Y, grip.Degrees, () => weapon.Draw(pen));
            hero.Draw(pen);
        });

        DrawExistingSprite(pen, "enemy_5_walk_2", 250, 240, 0.72f);
        DrawExistingSprite(pen, "enemy_3_walk_4", 450, 200, 0.7f);
    }
}
