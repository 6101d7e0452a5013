namespace Tormalyn;

/// <summary>A scenery of balls on a plain, to try things out where nothing has been drawn yet.</summary>
public static class EnviroBuilder
{
    const float length = 31;

    public static Enviro GenerateEnviro()
    {
        var root = new SceneObject($"enviro_{Game.EnviroM.Enviros.Count}", Game.EnviroM.EnvironmentT);
        var ground = new SceneObject("background", root.Transform) { Tag = "Ground" };
        ground.Add<SpriteRenderer>().Sprite = Sprites.White;
        (ground.Transform.LocalPosition, ground.Transform.LocalRotation, ground.Transform.LocalScale) =
            (new(0, -0.22f, 3.21f), Rotations.FromDegrees(90, 0, 0), new(11.98f, 22, 1));
        ground.Add<BoxCollider>();
        ground.Add<BackgroundScroll>().scrollSpeed = 0;

        var (first, second) = (Strip(root, "section1"), Strip(root, "section2"));
        for (int i = 0; i < (int)length; i += 2)
            foreach (var strip in new[] { first, second }) Ball(strip, i);
        return root.Add<Enviro>();
    }

    static SceneObject Strip(SceneObject root, string name)
    {
        var strip = new SceneObject(name, root.Transform);
        strip.Add<BoxCollider>().Size = new Vector2(7.6f, length);
        var scroll = strip.Add<PrefabScroll>();
        (scroll.posStartZ, scroll.posLoopZ) = (length, -length);
        return strip;
    }

    /// <summary>To the left and to the right in turn.</summary>
    static void Ball(SceneObject strip, int row)
    {
        const float side = 7.6f / 2 - 1;
        var ball = new SceneObject("ball", strip.Transform);
        ball.Add<SpriteRenderer>().Sprite = "fxShadow";
        ball.Transform.LocalPosition = new Vector3(row % 4 == 0 ? -side : side, 0, row - length / 2);
    }

    public static SceneObject CreateBreakableObject() => new("spawner");
}
