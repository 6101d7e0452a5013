namespace Tormalyn;

/// <summary>Events in which a swarm of bats or bugs flies across the screen.</summary>
static class SwarmEvents
{
    /// <summary>Spawns bats that fly around the hero. At the end they become enemies.</summary>
    public static IEnumerator<Wait> BabyBatSpawningCR()
    {
        const string prefabName = "BatFlying";
        const int batCount = 15;
        const int framesBetweenFlaps = 3;
        const float flapDistance = 0.2f;

        Game.Player.IsStopped = false;
        float y = Game.maxY / 1.5f;
        var start = new Vector3(Rng.Range(Game.minX, Game.maxX), Game.maxY + 2, 0);
        Vector3[] route = [Game.PlayerPos, new Vector3(Game.minX + 2, y, 0), new Vector3(Game.maxX - 2, y, 0)];
        var swarm = new Swarm(prefabName, batCount, start, route, () => new Vector3(Rng.Range(-4f, 4f), y, 0),
            onLeave: static bat =>
            {
                Game.LevelM.SpawnSpecific((int)E.Enemies.BabyBat, level: 1, bat.Transform.Position, delay: 0);
                Game.GenericDead(bat, prefabName);
            });

        // Each bat drifts in a random direction, which changes every few frames.
        var drift = new Vector3[batCount];
        for (int frame = 1; swarm.FlyingCount > 0; frame++)
        {
            for (int i = 0; i < batCount; i++)
            {
                if (frame % framesBetweenFlaps == 0) drift[i] = new Vector3(Rng.PointInUnitCircle() * flapDistance, 0);
                if (swarm.Members[i] is { } bat) bat.Transform.Position += drift[i];
            }
            yield return Wait.Frame;
        }

        // If the hero has already reached the end of the level, he must stay there.
        if (Game.EnviroM.CurEnviro is not { ExitDone: true }) Game.Player.IsStopped = false;
    }

    /// <summary>Spawns bugs that fly across the screen in a zigzag.</summary>
    public static IEnumerator<Wait> BugsFlyingAroundCR()
    {
        const string prefabName = "BugFlying";
        const int bugCount = 10;
        const float flapDistance = 0.1f;

        float centerY = Game.maxY * 0.5f;
        var start = new Vector3(Game.minX - 2, Rng.Range(centerY, Game.maxY), 0);
        Vector3[] route =
        [
            new(Game.maxX - 2, Rng.Range(centerY, Game.maxY), 0),
            new(Game.minX + 2, Rng.Range(Game.minY, centerY), 0),
            new(Game.maxX - 2, Rng.Range(Game.minY, centerY), 0),
        ];
        var swarm = new Swarm(prefabName, bugCount, start, route, GetPositionOutsideScreen,
            onLeave: static bug => Game.GenericDead(bug, prefabName));

        while (swarm.FlyingCount > 0)
        {
            for (int i = 0; i < bugCount; i++)
            {
                if (swarm.Members[i] is not { } bug) continue;
                bug.Transform.Position += new Vector3(Rng.PointInUnitCircle() * flapDistance, 0);
            }
            yield return Wait.Frame;
        }

        static Vector3 GetPositionOutsideScreen()
        {
            float x = Game.maxX + 2 + Rng.Range(-Swarm.Spread, Swarm.Spread);
            float y = Game.maxY + 2 + Rng.Range(-Swarm.Spread, Swarm.Spread);
            return new Vector3(x, y, 0);
        }
    }
}
