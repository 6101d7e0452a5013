/*
 * Switches the level to its event state, runs one event to its end and then restores the earlier
 * state. FireEnviroEvent starts FireEventCR, which gets the matching routine from CreateRoutine,
 * starts it under a name and waits for it. Some events hold the hero for their whole length.
 * Others only set up creatures and end within a frame or so, after which the creatures move on by
 * themselves through SpriteAnimMoveTo. The event routines share no fields here, but they do change
 * the hero's flags and speed and the level's state.
 */
namespace Tormalyn;

/// <summary>
/// Small events during a run, such as animals that follow the hero. Each event is a routine of the
/// <see cref="LevelManager"/> that has the event's name, so that a new level can stop all of them.
/// </summary>
static class RoadEvents
{
    public static void FireEnviroEvent(EnviroEventType theEvent) => Game.LevelM.StartRoutine(FireEventCR(theEvent));

    /// <summary>
    /// Reads the current state before overwriting it, so that it can be put back when the event is
    /// over. The routine returned by CreateRoutine decides how long that takes; without one, the
    /// event state lasts a single frame.
    /// </summary>
    public static IEnumerator<Wait> FireEventCR(EnviroEventType theEvent)
    {
        var previousState = Game.LevelM.activeState;
        Game.LevelM.activeState = E.LevelState.Event;
        if (CreateRoutine(theEvent) is { } routine)
        {
            // The enum value is the index into eventCoroutines, so the order of the names there
            // has to match the order of EnviroEventType. StopAllEventCoroutines finds the running
            // routine by the same name.
            string routineName = Game.Instance.eventCoroutines[(int)theEvent];
            yield return Wait.For(Game.LevelM.StartRoutine(routine, routineName));
        }
        else
        {
            yield return Wait.Frame;
        }

        // If a boss or the end of the level has started during the event, its state must be kept.
        if (Game.LevelM.activeState != E.LevelState.Event) yield break;
        // Events can overlap. If B starts while A is running, B has saved Event as its previous
        // state. Restoring that could leave the level in the event state, so B sets Vell instead.
        // When A ends later, it finds Vell rather than Event and changes nothing.
        Game.LevelM.activeState = previousState == E.LevelState.Event ? E.LevelState.Vell : previousState;
    }

    /// <summary>
    /// Most cases call iterator methods, whose bodies don't run until the routine is started, so
    /// choosing an event has no effect yet. Null means that there is nothing to run.
    /// </summary>
    static IEnumerator<Wait>? CreateRoutine(EnviroEventType theEvent)
    {
        switch (theEvent)
        {
            case EnviroEventType.None:
                return null;
            case EnviroEventType.SpawnItem:
                return SpawnItemEventCR();
            case EnviroEventType.EnemySpawn:
                return SpawnEnemyEventCR();
            case EnviroEventType.BirdsFlyingAbove:
                return BirdsFlyingAboveCR();
            case EnviroEventType.RabbitsFollowVell:
                return RabbitsFollowVellCR();
            case EnviroEventType.BabyBatSpawning:
                return SwarmEvents.BabyBatSpawningCR();
            case EnviroEventType.OozeSpawnEvent:
                return OozeSpawnEventCR();
            case EnviroEventType.BugsFlyingAround:
                return SwarmEvents.BugsFlyingAroundCR();
            case EnviroEventType.FishJumpingOutOfWaterOverPath:
                return FishJumpingOutOfWaterOverPathCR();
            case EnviroEventType.GlobeFallRollToPlayerTapToDestroy:
                return GlobeEvent.GlobeFallRollToPlayerTapToDestroyCR();
            case EnviroEventType.HeadsPoppingOutOfPuddles:
            case EnviroEventType.KnightsComingAlive:
            case EnviroEventType.MiniBossGargoyle:
                return NotImplementedEventCR();
            default:
                Log.Error($"Invalid event type: {theEvent}");
                return null;
        }
    }

    static IEnumerator<Wait> NotImplementedEventCR()
    {
        yield return Wait.Frame;
    }

    public static void StopAllEventCoroutines()
    {
        foreach (string routineName in Game.Instance.eventCoroutines) Game.LevelM.StopRoutine(routineName);
        // A routine that is stopped halfway doesn't reach its last lines, where the ooze and globe
        // events let the hero run again. That is done here instead.
        if (Game.PlayerM.Controller.Exists()) Game.PlayerM.Controller.IsStopped = false;
    }

    /// <summary>Freezes the hero and makes comets fall. The player has to break the ice.</summary>
    static IEnumerator<Wait> SpawnItemEventCR()
    {
        // The routine doesn't clear this flag itself. It ends about four seconds later, whether or
        // not the ice is broken by then.
        Game.Player.IsFrozen = true;
        yield return Wait.Seconds(2);
        Game.UseItemM.HandleUseItemExecution(ItemId.StarChunk);
        yield return Wait.Seconds(2);
    }

    /// <summary>Freezes the hero and spawns an enemy every second. The player has to break the ice.</summary>
    static IEnumerator<Wait> SpawnEnemyEventCR()
    {
        const int enemyCount = 30;
        const int firstEnemyId = 30;
        const int lastEnemyId = 59;
        Game.Player.IsFrozen = true;
        // The speed stays at 0 while the enemies appear, which takes about 30 seconds (30 enemies,
        // one second apart), and gets its old value back after the axes are thrown.
        float previousSpeed = Game.PlayerM.relativeSpeed;
        Game.PlayerM.relativeSpeed = 0;
        for (int i = 0; i < enemyCount; i++)
        {
            // The upper bound of a whole-number range is excluded, so the + 1 makes 59 a possible
            // id.
            Game.LevelM.SpawnSpecific(Rng.Range(firstEnemyId, lastEnemyId + 1), level: 1, Vector3.Zero, delay: 0);
            yield return Wait.Seconds(1);
        }
        Game.UseItemM.HandleUseItemExecution(ItemId.ThrowingAxes);
        Game.PlayerM.relativeSpeed = previousSpeed;
    }

    /// <summary>Spawns birds that fly across the screen, from the left or from the right.</summary>
    static IEnumerator<Wait> BirdsFlyingAboveCR()
    {
        const int birdCount = 5;
        for (int i = 0; i < birdCount; i++)
        {
            bool changesHeight = ZelkRand.Bool();
            bool fliesRight = ZelkRand.Bool();
            float startY = Rng.Range(Game.minY, Game.maxY);
            float endY = changesHeight ? Rng.Range(Game.minY, Game.maxY) : startY;
            float leftX = Game.minX - 2;
            float rightX = Game.maxX + 2;

            // Both ends of the flight are two units outside the screen, so the birds enter and
            // leave out of sight.
            var start = new Vector3(fliesRight ? leftX : rightX, startY, 0);
            if (Game.GetGeneric<SpriteAnimMoveTo>("FlyingBird", start, Quaternion.Identity) is not { } bird) break;
            // A negative X scale mirrors the sprite, so that the bird faces left.
            bird.Transform.LocalScale = new Vector3(fliesRight ? 4 : -4, 4, 1);
            bird.GoToPos = new Vector3(fliesRight ? rightX : leftX, endY, 0);
            // All birds are created in the same frame. The random delay spreads their departures
            // over up to five seconds.
            bird.moveDelay = Rng.Range(0f, 5f);
        }
        yield return Wait.Frame;
    }

    /// <summary>
    /// Spawns rabbits that come from both sides, follow the hero in two lines, and leave after some seconds.
    /// </summary>
    static IEnumerator<Wait> RabbitsFollowVellCR()
    {
        const int rabbitCount = 6;
        const float followSeconds = 14;
        const string leftGang = "bunnyLine1";
        const string rightGang = "bunnyLine2";
        // The lists are static and outlive the event. Without clearing, rabbits from an earlier
        // run would be sorted into the new lines.
        Gang.NewFollowersList(leftGang);
        Gang.NewFollowersList(rightGang);
        for (int i = 0; i < rabbitCount; i++)
        {
            bool comesFromLeft = ZelkRand.Bool();
            float startX = comesFromLeft ? Game.minX - 2 : Game.maxX + 1;
            var start = new Vector3(startX, Rng.Range(Game.minY, Game.maxY), 0);
            var rabbit = Game.GetGeneric<SpriteAnimMoveTo>("FollowingBunny", start, Quaternion.Identity);
            if (rabbit is null) break;

            float offsetX = comesFromLeft ? 0.4f : -0.4f;
            // The target is 1.2 units below the hero and 0.4 to the side the rabbit comes from. It
            // has to be set before SetAsAFollower, which measures the distance to it for the order
            // of the line.
            rabbit.GoToPos = Game.PlayerPos - new Vector3(offsetX, 1.2f, 0);
            rabbit.moveDelay = Rng.Range(0f, 2f);
            float distance = Rng.Range(0.3f, 0.6f);
            var finalPosition = new Vector3(startX, Rng.Range(Game.minY, Game.maxY), 0);
            // The follow time also runs during moveDelay, so a rabbit that waits two seconds
            // follows for only twelve of the fourteen.
            rabbit.SetAsAFollower(comesFromLeft ? leftGang : rightGang, followSeconds, distance, finalPosition);
        }
        // Needs the complete line, so it comes after the loop. With rabbits 4, 2 and 3 units from
        // their targets, the one at 2 leads, the one at 3 follows it, and the one at 4 comes last.
        // The leader keeps its GoToPos, while the others update theirs every frame.
        Gang.ApplyTheLeader(leftGang);
        Gang.ApplyTheLeader(rightGang);
        yield return Wait.Frame;
    }

    /// <summary>Stops the hero until he has killed a group of oozes.</summary>
    static IEnumerator<Wait> OozeSpawnEventCR()
    {
        const int oozeCount = 15;
        Game.Player.IsStopped = true;
        // Shared with OnDeath, which also counts oozes killed while others are still appearing. A
        // failed spawn is subtracted too, as it can never report a death: with two failures, 13
        // kills end the event. The hero's death ends the wait as well.
        int remainingCount = oozeCount;
        void OnDeath(int enemyId) => remainingCount--;

        for (int i = 0; i < oozeCount; i++)
        {
            int side = ZelkRand.Bool() ? -2 : 2;
            // X lies between -3 and -1 or between 1 and 3, which keeps the middle of the road
            // free.
            var position = new Vector3(side + Rng.Range(-1f, 1f), 7, 0);
            var ooze = Game.LevelM.SpawnSpecific((int)E.Enemies.Ooze, level: 1, position, delay: 0);
            if (ooze is not null) ooze.OnDeathEvent += OnDeath;
            else remainingCount--;
            yield return Wait.Seconds(Rng.Range(0.3f, 1f));
        }
        while (remainingCount > 0 && Game.PlayerM.isAlive) yield return Wait.Frame;
        Game.Player.IsStopped = false;
        yield return Wait.Frame;
    }

    /// <summary>Spawns fish that jump across the road.</summary>
    static IEnumerator<Wait> FishJumpingOutOfWaterOverPathCR()
    {
        const int fishCount = 4;
        var section = Game.EnviroM.CurEnviro?.nextSection;
        for (int i = 0; i < fishCount; i++)
        {
            bool jumpsRight = ZelkRand.Bool();
            float y = Rng.Range(Game.maxY * 0.5f, Game.maxY);
            var left = new Vector3(Game.minX + 2, y, 0);
            var right = new Vector3(Game.maxX - 2, y, 0);
            var start = jumpsRight ? left : right;
            var end = jumpsRight ? right : left;

            // Sections with water define where the fish start and land.
            bool hasPositions = section.Exists()
                && section._StartPositions is { Length: >= 2 }
                && section._EndPositions is { Length: >= 2 };
            // Checked again for each fish, because the section can disappear during the waits
            // between them. Both arrays need two elements: index 1 is for jumps to the right,
            // index 0 for jumps to the left. Otherwise the fish crosses the screen at a random
            // height between half of maxY and maxY.
            if (hasPositions)
            {
                int index = jumpsRight ? 1 : 0;
                start = section!._StartPositions![index].Position;
                end = section._EndPositions![index].Position;
            }

            if (Game.GetGeneric<SpriteAnimMoveTo>("JumpingFish", start, Quaternion.Identity) is not { } fish) break;
            fish.GoToPos = end;
            fish.moveDelay = Rng.Range(0f, 0.2f);
            fish.Transform.LocalScale = new Vector3(jumpsRight ? 4 : -4, 4, 4);
            yield return Wait.Seconds(Rng.Range(0.2f, 0.4f));
        }
    }
}
