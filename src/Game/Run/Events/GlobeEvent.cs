namespace Tormalyn;

/// <summary>The event in which a giant globe blocks the hero's way.</summary>
static class GlobeEvent
{
    const string prefabName = "BreakableGlobe";

    /// <summary>
    /// Makes a globe fall from a cliff and roll towards the hero. The hero has to stop in front of the globe until the
    /// player has broken it.
    /// </summary>
    public static IEnumerator<Wait> GlobeFallRollToPlayerTapToDestroyCR()
    {
        const float degreesPerSecond = 300;
        const float decelerationX = 1;
        const float gravity = -5;
        const float groundY = 3.5f;
        const float stopDistance = 0.8f;

        Game.Player.IsStopped = true;
        if (GetOrSpawnGlobe() is not { } globe)
        {
            Game.Player.IsStopped = false;
            yield break;
        }
        var transform = globe.Transform;
        Game.cameraFollow.CameraShake(amount: 6, duration: 4);
        Game.GetEffect("fxDustCircle", transform.Position, Quaternion.Identity);

        float speedX = 2.2f;
        float speedY = 2;
        float angle = Rotations.AngleAroundZ(transform.LocalRotation);
        while (transform.Exists() && transform.Position.Y > groundY)
        {
            float deltaTime = Game.Clock.deltaTime;
            speedX = MathF.Max(0, speedX - deltaTime * decelerationX);
            if (speedY > gravity) speedY += gravity * deltaTime;
            transform.Position += new Vector3(speedX, speedY, 0) * deltaTime;
            angle -= degreesPerSecond * deltaTime;
            transform.LocalRotation = Rotations.AroundZ(angle);
            yield return Wait.Frame;
        }
        if (transform.Exists())
        {
            var groundPosition = transform.Position - new Vector3(0, 0.5f, 0);
            Game.GetEffect("fxDustCircle", groundPosition, Quaternion.Identity);
        }

        // The hero runs on until he reaches the globe.
        Game.Player.IsStopped = false;
        while (transform.Exists() && Game.PlayerPos.Y < transform.Position.Y - stopDistance)
        {
            transform.Position -= new Vector3(0, Game.PlayerM.RelativeSpeed * Game.Clock.deltaTime, 0);
            yield return Wait.Frame;
        }

        Game.Player.IsStopped = true;
        Game.PlayerM.StunPlayer(0.2f);
        while (globe.Exists() && globe.CurHealth > 0)
        {
            globe.UpdateClickBreakable();
            yield return Wait.Frame;
        }
        Game.Player.IsStopped = false;
        yield return Wait.Frame;
    }

    /// <summary>Returns the globe of the next section, or spawns one if the section has none.</summary>
    static ClickBreakable? GetOrSpawnGlobe()
    {
        var section = Game.EnviroM.CurEnviro?.nextSection;
        if (section.Exists() && section._Breakables is [var existingGlobe, ..]) return existingGlobe;

        Game.AddGenericPrefabToDic<ClickBreakable>("Prefabs/Enviro/Breakables/", prefabName);
        var position = new Vector3(Game.minX + 2, Game.maxY * 0.5f + 2, 0);
        var newGlobe = Game.GetGeneric<ClickBreakable>(prefabName, position, Quaternion.Identity);
        if (newGlobe is not null) Game.AddGenericCleanup(newGlobe, prefabName);
        return newGlobe;
    }
}
