/*
 * Runs the scenes with bats and bugs, and the one with the globe that blocks the road. A Swarm
 * creates its members and sends each from place to place whenever its AtDestEvent calls Arrive,
 * until the leave callback takes it away. Meanwhile the bat and bug routines shake the members a
 * little each frame and wait for Flying to reach zero. The globe scene moves its object by itself
 * and stops or releases the hero between its stages.
 */
namespace Tormalyn;

/// Swarms that fly a tour over the road: a few places one after the other, then some rounds near a last one.
public partial class Game
{
    sealed class Swarm
    {
        /// <summary>
        /// Flights to lastPlace before a member leaves. With a tour of three places it arrives five
        /// times: three on the tour and two here.
        /// </summary>
        const int roundsAtTheEnd = 2;

        /// <summary>
        /// Null marks a member that was never created or has left, so loops over it must expect
        /// gaps.
        /// </summary>
        readonly SpriteAnimMoveTo?[] members;
        /// <summary>
        /// Index of the place in the tour that a member is heading for; below zero, it counts the
        /// rounds at the end.
        /// </summary>
        readonly int[] legsLeft;
        readonly Vector3[] tour;
        readonly Func<Vector3> lastPlace;
        readonly Action<SpriteAnimMoveTo> leave;

        public const float Spread = 2;
        public int Flying { get; private set; }
        public ReadOnlySpan<SpriteAnimMoveTo?> Members => members;

        /// The tour goes from its last place to its first.
        public Swarm(string name, int count, Vector3 from, Vector3[] tour, Func<Vector3> lastPlace, Action<SpriteAnimMoveTo> leave)
        {
            // The prefab has to be registered under its name before GetGeneric is asked for it.
            AddGenericPrefabToDic<SpriteAnimMoveTo>(eventProps, name);
            (this.tour, this.lastPlace, this.leave) = (tour, lastPlace, leave);
            (members, legsLeft) = (new SpriteAnimMoveTo[count], new int[count]);
            for (int i = 0; i < count; i++)
            {
                // Ends the filling early. Flying counts only those already made, so the scene
                // still comes to its end.
                if (GetGeneric<SpriteAnimMoveTo>(name, RandXY(from), Quaternion.Identity) is not { } member) return;
                members[i] = member;
                Flying++;
                member.GoToPos = RandXY(tour[^1]);
                legsLeft[i] = tour.Length - 1;
                // Arrive gets this number back and uses it as the index into both arrays.
                member.id = i;
                member.AtDestEvent += Arrive;
            }
        }

        static Vector3 RandXY(Vector3 place) => place + new Vector3(Chance.Range(-Spread, Spread), Chance.Range(-Spread, Spread), 0);

        void Arrive(int id)
        {
            // An arrival reported after the member has left is ignored.
            if (members[id] is not { } member) return;
            int left = legsLeft[id];
            if (left <= -roundsAtTheEnd)
            {
                // Forgotten and unsubscribed before leave gets the object, so the scene no longer
                // shakes it and later use of it cannot call this swarm.
                members[id] = null;
                Flying--;
                member.AtDestEvent -= Arrive;
                leave(member);
                return;
            }
            legsLeft[id]--;
            // left is the value from before the decrement. With three places it starts at 2, and
            // the arrivals choose tour[1], tour[0], then lastPlace twice.
            member.GoToPos = left <= 0 ? lastPlace() : RandXY(tour[left - 1]);
        }
    }

    /// They fly over the hero and back, and then they are no props any more.
    static IEnumerator<Wait> BabyBatSpawningCR()
    {
        const int count = 15, babyBat = 40, framesBetweenFlaps = 3;
        const float flutter = 0.2f;
        Player.IsStopped = false;
        float y = maxY / 1.5f;
        // The hero's place is read once, at the start. The bats go right, left, then to where he
        // was, and end with rounds at height y.
        var swarm = new Swarm("BatFlying", count, new Vector3(Chance.Range(minX, maxX), maxY + 2, 0),
            [PlayerPos, new Vector3(minX + 2, y, 0), new Vector3(maxX - 2, y, 0)],
            () => new Vector3(Chance.Range(-4f, 4f), y, 0),
            static bat =>
            {
                // The enemy takes its place from the bat, so it is spawned before the bat is given
                // up.
                LevelM.SpawnSpecific(babyBat, 1, bat.Transform.Position, 0);
                GenericDead(bat, "BatFlying");
            });

        // Kept between frames, since a new direction is drawn only in every third one; for the
        // first two it is zero.
        var drift = new Vector3[count];
        for (int frame = 1; swarm.Flying > 0; frame++)
        {
            for (int i = 0; i < count; i++)
            {
                if (frame % framesBetweenFlaps == 0) drift[i] = new Vector3(Chance.InsideCircle() * flutter, 0);
                if (swarm.Members[i] is { } bat) bat.Transform.Position += drift[i];
            }
            yield return Wait.Frame;
        }
        // A fast hero is at the end of the road by now, and it is not the bats who hold him there.
        if (EnviroM.CurEnviro is not { ExitDone: true }) Player.IsStopped = false;
    }

    /// Across the view in a zigzag, and away.
    static IEnumerator<Wait> BugsFlyingAroundCR()
    {
        const int count = 10;
        const float flutter = 0.1f;
        float middle = maxY * 0.5f;
        // Heights are drawn once for the whole swarm, and RandXY scatters the members around them.
        // Read from the end, the tour goes low right, low left, high right.
        var swarm = new Swarm("BugFlying", count, new Vector3(minX - 2, Chance.Range(middle, maxY), 0),
            [
                new Vector3(maxX - 2, Chance.Range(middle, maxY), 0),
                new Vector3(minX + 2, Chance.Range(minY, middle), 0),
                new Vector3(maxX - 2, Chance.Range(minY, middle), 0),
            ],
            static () => new Vector3(maxX + 2 + Chance.Range(-Swarm.Spread, Swarm.Spread), maxY + 2 + Chance.Range(-Swarm.Spread, Swarm.Spread), 0),
            static bug => GenericDead(bug, "BugFlying"));

        while (swarm.Flying > 0)
        {
            for (int i = 0; i < count; i++)
                if (swarm.Members[i] is { } bug) bug.Transform.Position += new Vector3(Chance.InsideCircle() * flutter, 0);
            yield return Wait.Frame;
        }
    }

    /// It falls from the cliff, rolls towards the hero and stays in his way until it is in pieces.
    static IEnumerator<Wait> GlobeFallRollToPlayerTapToDestroyCR()
    {
        const float spin = 300, slowing = 1, gravity = -5, floorY = 3.5f, reach = 0.8f;
        Player.IsStopped = true;
        if (TakeGlobe() is not { } globe)
        {
            // Without a globe nothing else would let the hero run again.
            Player.IsStopped = false;
            yield break;
        }
        var place = globe.Transform;
        cameraFollow.CameraShake(6, 4);
        GetEffect("fxDustCircle", place.Position, Quaternion.Identity);

        float vx = 2.2f, vy = 2, angle = Turn.AngleOf(place.LocalRotation);
        // The globe can be destroyed during any of these waits, so each loop asks again whether it
        // exists.
        while (place.Exists() && place.Position.Y > floorY)
        {
            float time = Clock.deltaTime;
            vx = MathF.Max(0, vx - time * slowing);
            // gravity is both the acceleration and the limit: from 2, the speed reaches about -5
            // after 1.4 seconds, having first carried the globe upwards.
            if (vy > gravity) vy += gravity * time;
            place.Position += new Vector3(vx, vy, 0) * time;
            place.LocalRotation = Turn.Z(angle -= spin * time);
            yield return Wait.Frame;
        }
        if (place.Exists()) GetEffect("fxDustCircle", place.Position - new Vector3(0, 0.5f, 0), Quaternion.Identity);
        Player.IsStopped = false;

        // The hero may run here, and the globe comes down at his speed as if lying on the road.
        // With the hero at height 0 it stops at 0.8 or just below.
        while (place.Exists() && PlayerPos.Y < place.Position.Y - reach)
        {
            place.Position -= new Vector3(0, PlayerM.RelativeSpeed * Clock.deltaTime, 0);
            yield return Wait.Frame;
        }
        Player.IsStopped = true;
        PlayerM.StunPlayer(0.2f);
        while (globe.Exists() && globe.CurHealth > 0)
        {
            // Called each frame from here while the globe has health left, and the hero stands
            // until that is gone.
            globe.UpdateClickBreakable();
            yield return Wait.Frame;
        }
        Player.IsStopped = false;
        yield return Wait.Frame;
    }

    /// The one that stands there already, or one that is brought along.
    static ClickBreakable? TakeGlobe()
    {
        // The pattern matches only a list with at least one entry; null or empty leads on to the
        // prefab.
        if (EnviroM.CurEnviro?.nextSection is { } section && section.Exists() && section._Breakables is [var standing, ..]) return standing;
        AddGenericPrefabToDic<ClickBreakable>("Prefabs/Enviro/Breakables/", "BreakableGlobe");
        var globe = GetGeneric<ClickBreakable>("BreakableGlobe", new Vector3(minX + 2, maxY * 0.5f + 2, 0), Quaternion.Identity);
        // Only a globe that was brought along is registered for cleanup; one from the section is
        // returned before this.
        if (globe is not null) AddGenericCleanup(globe, "BreakableGlobe");
        return globe;
    }
}
