/*
 * Plays the small scenes that the road's sections trigger while the hero runs. FireEventCR puts
 * the level into the Event state, lets Scene pick a routine, runs it under the name that
 * eventCoroutines holds for that event, and gives the old state back afterwards. Those names are
 * what StopAllEventCoroutines uses to end scenes early. Scenes that need a swarm or the globe have
 * their routines in the same partial class and are started in the same way.
 */
namespace Tormalyn;

/// Small scenes along the road. Each is a routine of the run, named after its event; a new level ends them all.
public partial class Game
{
    const string eventProps = "Prefabs/Enviro/Event/";

    /// <summary>
    /// Returns at once; the scene goes on as a routine of LevelM.
    /// </summary>
    public static void FireEnviroEvent(EnviroEventType theEvent) => LevelM.StartRoutine(FireEventCR(theEvent));

    public static IEnumerator<Wait> FireEventCR(EnviroEventType theEvent)
    {
        // Two events can overlap. The second then finds Event here, and putting that back could
        // leave the level in it for good, so it falls back to Vell. If the first ends earlier, the
        // state is already Vell and the second leaves it alone.
        var before = LevelM.activeState;
        LevelM.activeState = E.LevelState.Event;
        // The enum value is the index of the routine's name, so eventCoroutines needs an entry at
        // the position of each event that has a scene.
        if (Scene(theEvent) is { } scene) yield return Wait.For(LevelM.StartRoutine(scene, Instance.eventCoroutines[(int)theEvent]));
        else yield return Wait.Frame;

        // A boss or the end of the level may have begun meanwhile.
        if (LevelM.activeState == E.LevelState.Event) LevelM.activeState = before == E.LevelState.Event ? E.LevelState.Vell : before;
    }

    /// <summary>
    /// Calling an iterator method only creates it: nothing of a scene runs until FireEventCR starts
    /// it. Null means that there is nothing to start.
    /// </summary>
    static IEnumerator<Wait>? Scene(EnviroEventType theEvent)
    {
        switch (theEvent)
        {
            case EnviroEventType.None: return null;
            case EnviroEventType.SpawnItem: return SpawnItemEventCR();
            case EnviroEventType.EnemySpawn: return SpawnEnemyEventCR();
            case EnviroEventType.BirdsFlyingAbove: return BirdsFlyingAboveCR();
            case EnviroEventType.RabbitsFollowVell: return RabbitsFollowVellCR();
            case EnviroEventType.BabyBatSpawning: return BabyBatSpawningCR();
            case EnviroEventType.OozeSpawnEvent: return OozeSpawnEventCR();
            case EnviroEventType.BugsFlyingAround: return BugsFlyingAroundCR();
            case EnviroEventType.FishJumpingOutOfWaterOverPath: return FishJumpingOutOfWaterOverPathCR();
            case EnviroEventType.GlobeFallRollToPlayerTapToDestroy: return GlobeFallRollToPlayerTapToDestroyCR();
            // Places that were thought of but where nothing happens.
            case EnviroEventType.HeadsPoppingOutOfPuddles or EnviroEventType.KnightsComingAlive or EnviroEventType.MiniBossGargoyle: return Nothing();
            default:
                Log.Error($"Invalid event type: {theEvent}");
                return null;
        }
    }

    /// <summary>
    /// Unlike null, this runs as a named routine, though only for a frame.
    /// </summary>
    static IEnumerator<Wait> Nothing()
    {
        yield return Wait.Frame;
    }

    /// <summary>
    /// A scene that is stopped does not reach its last lines, where it would let the hero go, so
    /// that is done here.
    /// </summary>
    public static void StopAllEventCoroutines()
    {
        foreach (string scene in Instance.eventCoroutines) LevelM.StopRoutine(scene);
        if (PlayerM.Controller.Exists()) PlayerM.Controller.IsStopped = false;
    }

    /// Comets fall on a hero who can't run away.
    static IEnumerator<Wait> SpawnItemEventCR()
    {
        const int comets = 11;
        Player.IsFrozen = true;
        yield return Wait.Seconds(2);
        UseItemM.HandleUseItemExecution(comets);
        yield return Wait.Seconds(2);
    }

    /// <summary>
    /// Thirty enemies, one a second, so the hero stands for about half a minute before the axes
    /// come and his speed is given back.
    /// </summary>
    static IEnumerator<Wait> SpawnEnemyEventCR()
    {
        const int count = 30, firstEnemy = 30, lastEnemy = 59, axes = 34;
        Player.IsFrozen = true;
        float speed = PlayerM.relativeSpeed;
        PlayerM.relativeSpeed = 0;
        for (int i = 0; i < count; i++)
        {
            LevelM.SpawnSpecific(Chance.Range(firstEnemy, lastEnemy + 1), 1, Vector3.Zero, 0);
            yield return Wait.Seconds(1);
        }
        UseItemM.HandleUseItemExecution(axes);
        PlayerM.relativeSpeed = speed;
    }

    static IEnumerator<Wait> BirdsFlyingAboveCR()
    {
        const int count = 5;
        for (int i = 0; i < count; i++)
        {
            bool climbs = ZelkRand.Bool(), isRightward = ZelkRand.Bool();
            // A bird that does not climb keeps its starting height as its goal and flies level.
            float from = Chance.Range(minY, maxY), to = climbs ? Chance.Range(minY, maxY) : from;
            float startX = isRightward ? minX - 2 : maxX + 2, endX = isRightward ? maxX + 2 : minX - 2;
            if (GetGeneric<SpriteAnimMoveTo>("FlyingBird", new Vector3(startX, from, 0), Quaternion.Identity) is not { } bird) break;
            bird.Transform.LocalScale = new Vector3(isRightward ? 4 : -4, 4, 1);
            bird.GoToPos = new Vector3(endX, to, 0);
            bird.moveDelay = Chance.Range(0f, 5f);
        }
        // The birds are made together and set off within five seconds by their own delays, so the
        // scene is over while they still fly.
        yield return Wait.Frame;
    }

    /// They come from both sides, run along in two lines, and go their ways.
    static IEnumerator<Wait> RabbitsFollowVellCR()
    {
        const int count = 6;
        const float stay = 14;
        Gang.NewFollowersList("bunnyLine1");
        Gang.NewFollowersList("bunnyLine2");
        for (int i = 0; i < count; i++)
        {
            bool isFromLeft = ZelkRand.Bool();
            float startX = isFromLeft ? minX - 2 : maxX + 1, side = isFromLeft ? 1 : -1;
            if (GetGeneric<SpriteAnimMoveTo>("FollowingBunny", new Vector3(startX, Chance.Range(minY, maxY), 0), Quaternion.Identity) is not { } bunny) break;
            // Bunnies from the left aim 0.4 to the left of the hero, the others 0.4 to the right,
            // both 1.2 below him.
            bunny.GoToPos = PlayerPos - new Vector3(0.4f * side, 1.2f, 0);
            bunny.moveDelay = Chance.Range(0f, 2f);
            bunny.SetAsAFollower(isFromLeft ? "bunnyLine1" : "bunnyLine2", stay, Chance.Range(0.3f, 0.6f), new Vector3(startX, Chance.Range(minY, maxY), 0));
        }
        // Leaders are chosen after the loop, when both lines have their members.
        Gang.ApplyTheLeader("bunnyLine1");
        Gang.ApplyTheLeader("bunnyLine2");
        yield return Wait.Frame;
    }

    static IEnumerator<Wait> OozeSpawnEventCR()
    {
        const int ooze = 12, count = 15;
        Player.IsStopped = true;
        // Counts down from the full number: a death takes one off, and so does a spawn that fails.
        // With two failures, 13 deaths end the scene.
        int alive = count;
        Action<int> whenDead = _ => alive--;
        for (int i = 0; i < count; i++)
        {
            var place = new Vector3((ZelkRand.Bool() ? -2 : 2) + Chance.Range(-1f, 1f), 7, 0);
            if (LevelM.SpawnSpecific(ooze, 1, place, 0) is { } spawned) spawned.OnDeathEvent += whenDead;
            else alive--;
            yield return Wait.Seconds(Chance.Range(0.3f, 1f));
        }
        while (alive > 0 && PlayerM.isAlive) yield return Wait.Frame;
        // Reached when the last ooze is dead or the hero is, so his death does not leave the scene
        // waiting.
        Player.IsStopped = false;
        yield return Wait.Frame;
    }

    static IEnumerator<Wait> FishJumpingOutOfWaterOverPathCR()
    {
        const int count = 4;
        var section = EnviroM.CurEnviro?.nextSection;
        for (int i = 0; i < count; i++)
        {
            bool coin = ZelkRand.Bool();
            int bank = coin ? 1 : 0;
            float y = Chance.Range(maxY * 0.5f, maxY);
            // Used when the section has no places of its own: straight across, at a height in the
            // upper half.
            var (from, to) = (new Vector3(coin ? minX + 2 : maxX - 2, y, 0), new Vector3(coin ? maxX - 2 : minX + 2, y, 0));
            if (section.Exists() && section._StartPositions is { Length: >= 2 } starts && section._EndPositions is { Length: >= 2 } ends)
                (from, to) = (starts[bank].Position, ends[bank].Position);
            if (GetGeneric<SpriteAnimMoveTo>("JumpingFish", from, Quaternion.Identity) is not { } fish) break;
            fish.GoToPos = to;
            fish.moveDelay = Chance.Range(0f, 0.2f);
            // A negative width mirrors the sprite. It follows the coin and not the places, so
            // entry 1 of the section should lead right and entry 0 left.
            fish.Transform.LocalScale = new Vector3(coin ? 4 : -4, 4, 4);
            yield return Wait.Seconds(Chance.Range(0.2f, 0.4f));
        }
    }
}
