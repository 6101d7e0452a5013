/*
 * Builds a plain test background in code instead of cloning a template. GenerateEnviro needs
 * Game.EnviroM to exist, hangs a root under its EnvironmentT, lays the ground, then fills two
 * strips through CreateStrip and AddBall. The caller gets the Enviro, which isn't entered in
 * Enviros here.
 */
namespace Tormalyn;

/// <summary>Creates a simple background of balls on a plane, for testing areas that have no graphics yet.</summary>
public static class EnviroBuilder
{
    const float stripWidth = 7.6f;
    const float stripLength = 31;

    public static Enviro GenerateEnviro()
    {
        var root = new SceneObject($"enviro_{Game.EnviroM.Enviros.Count}", Game.EnviroM.EnvironmentT);
        var ground = new SceneObject("background", root.Transform) { Tag = "Ground" };
        ground.Add<SpriteRenderer>().Sprite = Sprites.White;
        ground.Transform.LocalPosition = new(0, -0.22f, 3.21f);
        // Sprites stand in the XY plane, so this quarter turn lays the ground flat and its Y scale
        // of 22 runs along Z.
        ground.Transform.LocalRotation = Rotations.FromDegrees(90, 0, 0);
        ground.Transform.LocalScale = new(11.98f, 22, 1);
        ground.Add<BoxCollider>();
        ground.Add<BackgroundScroll>().scrollSpeed = 0;

        var firstStrip = CreateStrip(root, "section1");
        var secondStrip = CreateStrip(root, "section2");
        // Rows 0, 2, … 30 give each strip 16 balls.
        for (int row = 0; row < (int)stripLength; row += 2)
        {
            AddBall(firstStrip, row);
            AddBall(secondStrip, row);
        }
        return root.Add<Enviro>();
    }

    static SceneObject CreateStrip(SceneObject root, string name)
    {
        var strip = new SceneObject(name, root.Transform);
        strip.Add<BoxCollider>().Size = new Vector2(stripWidth, stripLength);
        var scroll = strip.Add<PrefabScroll>();
        scroll.posStartZ = stripLength;
        scroll.posLoopZ = -stripLength;
        return strip;
    }

    /// <summary>Adds a decorative ball to a strip of ground, alternately at its left and right edge.</summary>
    static void AddBall(SceneObject strip, int row)
    {
        // 7.6 / 2 - 1 = 2.8, one unit inside the strip's edge.
        const float distanceFromCenter = stripWidth / 2 - 1;
        // Works only with even rows: 0 is left, 2 right, 4 left.
        bool isOnLeft = row % 4 == 0;
        float x = isOnLeft ? -distanceFromCenter : distanceFromCenter;
        var ball = new SceneObject("ball", strip.Transform);
        ball.Add<SpriteRenderer>().Sprite = "fxShadow";
        // Centers the rows on the strip: row 0 lands at -15.5, row 30 at 14.5.
        ball.Transform.LocalPosition = new Vector3(x, 0, row - stripLength / 2);
    }

    public static SceneObject CreateBreakableObject() => new("spawner");
}
