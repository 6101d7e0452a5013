namespace Tormalyn;

/// <summary>The bats and the bugs that fly over the road.</summary>
static class SwarmEvents
{
    /// <summary>They fly over the hero and back, and then they are no props any more.</summary>
    public static IEnumerator<Wait> BabyBatSpawningCR()
    {
        const int count = 15, framesBetweenFlaps = 3;
        const float flutter = 0.2f;
        Game.Player.IsStopped = false;
        float y = Game.maxY / 1.5f;
        var swarm = new Swarm("BatFlying", count, new Vector3(Rng.Range(Game.minX, Game.maxX), Game.maxY + 2, 0),
            [Game.PlayerPos, new Vector3(Game.minX + 2, y, 0), new Vector3(Game.maxX - 2, y, 0)],
            () => new Vector3(Rng.Range(-4f, 4f), y, 0),
            static bat =>
            {
                Game.LevelM.SpawnSpecific((int)E.Enemies.BabyBat, 1, bat.Transform.Position, 0);
                Game.GenericDead(bat, "BatFlying");
            });

        var drift = new Vector3[count];
        for (int frame = 1; swarm.FlyingCount > 0; frame++)
        {
            for (int i = 0; i < count; i++)
            {
                if (frame % framesBetweenFlaps == 0) drift[i] = new Vector3(Rng.PointInUnitCircle() * flutter, 0);
                if (swarm.Members[i] is { } bat) bat.Transform.Position += drift[i];
            }
            yield return Wait.Frame;
        }
        // A fast hero is at the end of the road by now, and it is not the bats who hold him there.
        if (Game.EnviroM.CurEnviro is not { ExitDone: true }) Game.Player.IsStopped = false;
    }

    /// <summary>Across the view in a zigzag, and away.</summary>
    public static IEnumerator<Wait> BugsFlyingAroundCR()
    {
        const int count = 10;
        const float flutter = 0.1f;
        float middle = Game.maxY * 0.5f;
        var swarm = new Swarm("BugFlying", count, new Vector3(Game.minX - 2, Rng.Range(middle, Game.maxY), 0),
            [
                new Vector3(Game.maxX - 2, Rng.Range(middle, Game.maxY), 0),
                new Vector3(Game.minX + 2, Rng.Range(Game.minY, middle), 0),
                new Vector3(Game.maxX - 2, Rng.Range(Game.minY, middle), 0),
            ],
            static () => new Vector3(Game.maxX + 2 + Rng.Range(-Swarm.Spread, Swarm.Spread),
                Game.maxY + 2 + Rng.Range(-Swarm.Spread, Swarm.Spread), 0),
            static bug => Game.GenericDead(bug, "BugFlying"));

        while (swarm.FlyingCount > 0)
        {
            for (int i = 0; i < count; i++)
                if (swarm.Members[i] is { } bug) bug.Transform.Position += new Vector3(Rng.PointInUnitCircle() * flutter, 0);
            yield return Wait.Frame;
        }
    }
}
