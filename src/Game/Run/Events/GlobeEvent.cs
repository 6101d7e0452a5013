namespace Tormalyn;

/// <summary>The globe that blocks the road.</summary>
static class GlobeEvent
{
    /// <summary>It falls from the cliff, rolls towards the hero and stays in his way until it is in pieces.</summary>
    public static IEnumerator<Wait> GlobeFallRollToPlayerTapToDestroyCR()
    {
        const float spin = 300, slowing = 1, gravity = -5, floorY = 3.5f, reach = 0.8f;
        Game.Player.IsStopped = true;
        if (TakeGlobe() is not { } globe)
        {
            Game.Player.IsStopped = false;
            yield break;
        }
        var place = globe.Transform;
        Game.cameraFollow.CameraShake(6, 4);
        Game.GetEffect("fxDustCircle", place.Position, Quaternion.Identity);

        float vx = 2.2f, vy = 2, angle = Rotations.AngleAroundZ(place.LocalRotation);
        while (place.Exists() && place.Position.Y > floorY)
        {
            float time = Game.Clock.deltaTime;
            vx = MathF.Max(0, vx - time * slowing);
            if (vy > gravity) vy += gravity * time;
            place.Position += new Vector3(vx, vy, 0) * time;
            place.LocalRotation = Rotations.AroundZ(angle -= spin * time);
            yield return Wait.Frame;
        }
        if (place.Exists()) Game.GetEffect("fxDustCircle", place.Position - new Vector3(0, 0.5f, 0), Quaternion.Identity);
        Game.Player.IsStopped = false;

        while (place.Exists() && Game.PlayerPos.Y < place.Position.Y - reach)
        {
            place.Position -= new Vector3(0, Game.PlayerM.RelativeSpeed * Game.Clock.deltaTime, 0);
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

    /// <summary>The one that stands there already, or one that is brought along.</summary>
    static ClickBreakable? TakeGlobe()
    {
        if (Game.EnviroM.CurEnviro?.nextSection is { } section && section.Exists() && section._Breakables is [var standing, ..])
            return standing;
        Game.AddGenericPrefabToDic<ClickBreakable>("Prefabs/Enviro/Breakables/", "BreakableGlobe");
        var globe = Game.GetGeneric<ClickBreakable>("BreakableGlobe",
            new Vector3(Game.minX + 2, Game.maxY * 0.5f + 2, 0), Quaternion.Identity);
        if (globe is not null) Game.AddGenericCleanup(globe, "BreakableGlobe");
        return globe;
    }
}
