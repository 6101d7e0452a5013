namespace Tormalyn;

/// <summary>
/// Small scenes along the road. Each is a routine of the run, named after its event; a new level ends them all.
/// </summary>
static class RoadEvents
{
    public static void FireEnviroEvent(EnviroEventType theEvent) => Game.LevelM.StartRoutine(FireEventCR(theEvent));

    public static IEnumerator<Wait> FireEventCR(EnviroEventType theEvent)
    {
        var before = Game.LevelM.activeState;
        Game.LevelM.activeState = E.LevelState.Event;
        if (Scene(theEvent) is { } scene)
            yield return Wait.For(Game.LevelM.StartRoutine(scene, Game.Instance.eventCoroutines[(int)theEvent]));
        else yield return Wait.Frame;

        // A boss or the end of the level may have begun meanwhile.
        if (Game.LevelM.activeState == E.LevelState.Event)
            Game.LevelM.activeState = before == E.LevelState.Event ? E.LevelState.Vell : before;
    }

    static IEnumerator<Wait>? Scene(EnviroEventType theEvent)
    {
        switch (theEvent)
        {
            case EnviroEventType.None: return null;
            case EnviroEventType.SpawnItem: return SpawnItemEventCR();
            case EnviroEventType.EnemySpawn: return SpawnEnemyEventCR();
            case EnviroEventType.BirdsFlyingAbove: return BirdsFlyingAboveCR();
            case EnviroEventType.RabbitsFollowVell: return RabbitsFollowVellCR();
            case EnviroEventType.BabyBatSpawning: return SwarmEvents.BabyBatSpawningCR();
            case EnviroEventType.OozeSpawnEvent: return OozeSpawnEventCR();
            case EnviroEventType.BugsFlyingAround: return SwarmEvents.BugsFlyingAroundCR();
            case EnviroEventType.FishJumpingOutOfWaterOverPath: return FishJumpingOutOfWaterOverPathCR();
            case EnviroEventType.GlobeFallRollToPlayerTapToDestroy: return GlobeEvent.GlobeFallRollToPlayerTapToDestroyCR();
            // Places that were thought of but where nothing happens.
            case EnviroEventType.HeadsPoppingOutOfPuddles or EnviroEventType.KnightsComingAlive or EnviroEventType.MiniBossGargoyle:
                return Nothing();
            default:
                Log.Error($"Invalid event type: {theEvent}");
                return null;
        }
    }

    static IEnumerator<Wait> Nothing()
    {
        yield return Wait.Frame;
    }

    public static void StopAllEventCoroutines()
    {
        foreach (string scene in Game.Instance.eventCoroutines) Game.LevelM.StopRoutine(scene);
        if (Game.PlayerM.Controller.Exists()) Game.PlayerM.Controller.IsStopped = false;
    }

    /// <summary>Comets fall on a hero who can't run away.</summary>
    static IEnumerator<Wait> SpawnItemEventCR()
    {
        Game.Player.IsFrozen = true;
        yield return Wait.Seconds(2);
        Game.UseItemM.HandleUseItemExecution(ItemId.StarChunk);
        yield return Wait.Seconds(2);
    }

    static IEnumerator<Wait> SpawnEnemyEventCR()
    {
        const int count = 30, firstEnemy = 30, lastEnemy = 59;
        Game.Player.IsFrozen = true;
        float speed = Game.PlayerM.relativeSpeed;
        Game.PlayerM.relativeSpeed = 0;
        for (int i = 0; i < count; i++)
        {
            Game.LevelM.SpawnSpecific(Rng.Range(firstEnemy, lastEnemy + 1), 1, Vector3.Zero, 0);
            yield return Wait.Seconds(1);
        }
        Game.UseItemM.HandleUseItemExecution(ItemId.ThrowingAxes);
        Game.PlayerM.relativeSpeed = speed;
    }

    static IEnumerator<Wait> BirdsFlyingAboveCR()
    {
        const int count = 5;
        for (int i = 0; i < count; i++)
        {
            bool climbs = ZelkRand.Bool(), isRightward = ZelkRand.Bool();
            float from = Rng.Range(Game.minY, Game.maxY), to = climbs ? Rng.Range(Game.minY, Game.maxY) : from;
            float startX = isRightward ? Game.minX - 2 : Game.maxX + 2, endX = isRightward ? Game.maxX + 2 : Game.minX - 2;
            if (Game.GetGeneric<SpriteAnimMoveTo>("FlyingBird", new Vector3(startX, from, 0), Quaternion.Identity) is not { } bird) break;
            bird.Transform.LocalScale = new Vector3(isRightward ? 4 : -4, 4, 1);
            bird.GoToPos = new Vector3(endX, to, 0);
            bird.moveDelay = Rng.Range(0f, 5f);
        }
        yield return Wait.Frame;
    }

    /// <summary>They come from both sides, run along in two lines, and go their ways.</summary>
    static IEnumerator<Wait> RabbitsFollowVellCR()
    {
        const int count = 6;
        const float stay = 14;
        Gang.NewFollowersList("bunnyLine1");
        Gang.NewFollowersList("bunnyLine2");
        for (int i = 0; i < count; i++)
        {
            bool isFromLeft = ZelkRand.Bool();
            float startX = isFromLeft ? Game.minX - 2 : Game.maxX + 1, side = isFromLeft ? 1 : -1;
            if (Game.GetGeneric<SpriteAnimMoveTo>("FollowingBunny", new Vector3(startX, Rng.Range(Game.minY, Game.maxY), 0),
                Quaternion.Identity) is not { } bunny)
                break;
            bunny.GoToPos = Game.PlayerPos - new Vector3(0.4f * side, 1.2f, 0);
            bunny.moveDelay = Rng.Range(0f, 2f);
            bunny.SetAsAFollower(isFromLeft ? "bunnyLine1" : "bunnyLine2", stay, Rng.Range(0.3f, 0.6f),
                new Vector3(startX, Rng.Range(Game.minY, Game.maxY), 0));
        }
        Gang.ApplyTheLeader("bunnyLine1");
        Gang.ApplyTheLeader("bunnyLine2");
        yield return Wait.Frame;
    }

    static IEnumerator<Wait> OozeSpawnEventCR()
    {
        const int count = 15;
        Game.Player.IsStopped = true;
        int alive = count;
        Action<int> whenDead = _ => alive--;
        for (int i = 0; i < count; i++)
        {
            var place = new Vector3((ZelkRand.Bool() ? -2 : 2) + Rng.Range(-1f, 1f), 7, 0);
            if (Game.LevelM.SpawnSpecific((int)E.Enemies.Ooze, 1, place, 0) is { } spawned) spawned.OnDeathEvent += whenDead;
            else alive--;
            yield return Wait.Seconds(Rng.Range(0.3f, 1f));
        }
        while (alive > 0 && Game.PlayerM.isAlive) yield return Wait.Frame;
        Game.Player.IsStopped = false;
        yield return Wait.Frame;
    }

    static IEnumerator<Wait> FishJumpingOutOfWaterOverPathCR()
    {
        const int count = 4;
        var section = Game.EnviroM.CurEnviro?.nextSection;
        for (int i = 0; i < count; i++)
        {
            bool coin = ZelkRand.Bool();
            int bank = coin ? 1 : 0;
            float y = Rng.Range(Game.maxY * 0.5f, Game.maxY);
            var (from, to) = (new Vector3(coin ? Game.minX + 2 : Game.maxX - 2, y, 0),
                new Vector3(coin ? Game.maxX - 2 : Game.minX + 2, y, 0));
            if (section.Exists() && section._StartPositions is { Length: >= 2 } starts && section._EndPositions is { Length: >= 2 } ends)
                (from, to) = (starts[bank].Position, ends[bank].Position);
            if (Game.GetGeneric<SpriteAnimMoveTo>("JumpingFish", from, Quaternion.Identity) is not { } fish) break;
            fish.GoToPos = to;
            fish.moveDelay = Rng.Range(0f, 0.2f);
            fish.Transform.LocalScale = new Vector3(coin ? 4 : -4, 4, 4);
            yield return Wait.Seconds(Rng.Range(0.2f, 0.4f));
        }
    }
}
