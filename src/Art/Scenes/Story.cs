namespace Art;

// The four panels of the comic before the game, which shows how the hero sets off with a borrowed sword.
public static partial class Scenes
{
    const float Wide = 700;
    const float High = 900;

    static IEnumerable<Sprite> Story =>
        new Action<Pen>[] { DrawHome, DrawShadow, DrawSword, DrawRoad }.Select((draw, i) =>
            new Sprite($"story_{i + 1}", pen => DrawPanel(pen, draw)) { Sheet = "story" });

    /// <summary>Draws a comic panel with a white border, centered on its pivot.</summary>
    static void DrawPanel(Pen pen, Action<Pen> draw) => pen.DrawAt(-Wide / 2, -High / 2, () =>
    {
        pen.Fill(Box(-20, -20, Wide + 20, High + 20, 14), Tone.Ink);
        pen.Fill(Box(-13, -13, Wide + 13, High + 13, 10), new SKColor(0xfffffaf0));
        pen.Canvas.Save();
        pen.Canvas.ClipRect(new SKRect(0, 0, Wide, High), antialias: true);
        draw(pen);
        pen.Canvas.Restore();
        pen.DrawLine(Box(0, 0, Wide, High), Tone.Ink, 6);
    });

    static void DrawGround(Pen pen, string road, float y, float size) =>
        pen.DrawAt(Wide / 2, y, 0, size, size, () => pen.DrawAt(-768, 0, () => Drawn.Value[road].Draw(pen)));

    /// <summary>Draws the first panel: the grandfather reads to the boy.</summary>
    static void DrawHome(Pen pen)
    {
        DrawGround(pen, "hills_loop1", 1000, 0.62f);
        DrawExistingSprite(pen, "nodeHouse", 200, 330, 1.05f);
        DrawExistingSprite(pen, "popUp_jebTip", 500, 640, 1.15f);
        DrawExistingSprite(pen, "portrait_vell_laughing", 210, 770, 1.1f);
    }

    /// <summary>Draws the second panel: the Lich appears with his army.</summary>
    static void DrawShadow(Pen pen)
    {
        DrawGround(pen, "dark_loop0", 1050, 0.62f);
        pen.DrawGlow(Wide / 2, 380, 420, new SKColor(0xb060ffa0));
        DrawExistingSprite(pen, "dialogue_lich", Wide / 2 + 10, 350, 1.75f);

        var spots = new[]
        {
            ("enemy_14_attack_1", 110f, 840f, 1.05f), ("enemy_5_attack_1", 360f, 880f, 1.1f),
            ("enemy_18_walk_1", 600f, 850f, 1f),
        };
        foreach (var (name, x, y, size) in spots)
            DrawExistingSprite(pen, name, x, y, size);
    }

    /// <summary>Draws the third panel: the boy with his sword, and his frightened grandfather.</summary>
    static void DrawSword(Pen pen)
    {
        pen.Fill(Box(0, 0, Wide, High), new SKColor(0xffffc24a));
        for (int i = 0; i < 18; i++)
        {
            pen.Fill(Poly(0, 0, 0, -62, -1100, 62, -1100).Rotate(i * 20).Move(Wide / 2, 520),
                i % 2 == 0 ? new SKColor(0xffffdc7a) : new SKColor(0xffff9a3a));
        }

        DrawExistingSprite(pen, "portrait_vell_determined", Wide / 2 + 20, 690, 2.15f);
        DrawExistingSprite(pen, "popUp_jebScared", 560, 190, 0.8f);
    }

    /// <summary>Draws the last panel: the boy runs up the road, towards the first goblins.</summary>
    static void DrawRoad(Pen pen)
    {
        DrawGround(pen, "hills_start", 1010, 0.62f);
        var grip = Hero.GetGrip("run_3");
        pen.DrawAt(Wide / 2, 800, 0, 1.7f, 1.7f, () =>
        {
            pen.DrawAt(grip.X, grip.Y, grip.Degrees, 1, 1, () => Drawn.Value[$"weapon0_{grip.WeaponState}"].Draw(pen));
            Drawn.Value["player_default_run_3"].Draw(pen);
        });

        var spots = new[]
        {
            ("enemy_5_walk_2", 250f, 240f, 0.72f), ("enemy_3_walk_4", 450f, 200f, 0.7f),
        };
        foreach (var (name, x, y, size) in spots)
            DrawExistingSprite(pen, name, x, y, size);
    }
}
