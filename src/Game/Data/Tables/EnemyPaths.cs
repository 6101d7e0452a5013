namespace Tormalyn;

/// <summary>
/// The paths along which enemies move. Each enemy chooses one of the paths in its row at random. Positions are relative
/// to the hero's path: x across it, and y along it. The hero stands near (0, 0.35).
/// </summary>
static class EnemyPaths
{
    const int noStop = -1;
    static readonly Vector2 heroPosition = new(0, 0.35f);

    /// <summary>
    /// A point of a path, and how long the enemy waits there, how fast he goes there, and whether he attacks from
    /// there.
    /// </summary>
    readonly record struct PathPoint(Vector2 Position, float WaitSeconds = 0, float Speed = 1, bool Attacks = false);

    /// <param name="stopIndex">The index of the point where the enemy stays, or <see cref="noStop"/>.</param>
    static MovementDef CreatePath(int stopIndex, params ReadOnlySpan<PathPoint> points)
    {
        int count = points.Length;
        var path = new MovementDef(new Vector3[count], new float[count], new float[count], new bool[count], stopIndex);
        for (int i = 0; i < count; i++)
        {
            path.movePos[i] = new(points[i].Position, 0);
            path.positionDelay[i] = points[i].WaitSeconds;
            path.positionSpeed[i] = points[i].Speed;
            path.rangeAttack[i] = points[i].Attacks;
        }
        return path;
    }

    /// <summary>A path that leads straight along the middle of the hero's path.</summary>
    static MovementDef StraightAhead => CreatePath(noStop, new PathPoint(default));

    static MovementDef ShootFrom(float x, float y) => CreatePath(
        noStop,
        new(new(x, y), WaitSeconds: 1, Attacks: true),
        new(heroPosition, Speed: 1.25f));

    static MovementDef CastFrom(float side) => CreatePath(
        noStop,
        new(new(1.5f * side, 5), WaitSeconds: 1, Attacks: true),
        new(new(side, 3.5f), WaitSeconds: 1, Attacks: true),
        new(heroPosition, Speed: 1.25f));

    static MovementDef SnipeFrom(float x) => CreatePath(1, new PathPoint(new(x, 4.5f), Attacks: true));

    public static MovementDef[] Straight() => [StraightAhead];

    public static MovementDef[] WalkToHero() => [CreatePath(1, new PathPoint(heroPosition))];

    public static MovementDef[] StandThenCharge() =>
    [
        CreatePath(noStop, new(new(0, 3), WaitSeconds: 1), new(heroPosition, Speed: 1.25f)),
        StraightAhead,
    ];

    public static MovementDef[] SpitThenCharge() =>
    [
        CreatePath(noStop, new(new(0, 5.5f), WaitSeconds: 1, Attacks: true), new(heroPosition)),
        StraightAhead,
    ];

    public static MovementDef[] ThrowThenCharge() => [ShootFrom(0, 5.5f), StraightAhead];
    public static MovementDef[] HoverAndFire() => [ShootFrom(-1.5f, 4.5f), ShootFrom(1.5f, 4.5f), StraightAhead];
    public static MovementDef[] CastFromSides() => [CastFrom(-1), CastFrom(1), ShootFrom(0, 4), StraightAhead];

    public static MovementDef[] Weave() =>
    [
        CreatePath(noStop, new(new(0, 5.5f)), new(new(-1, 3.5f)), new(new(1, 1.5f)), new(heroPosition)),
        StraightAhead,
    ];

    /// <summary>For archers: they shoot, step forward, and step back again, or they shoot without moving.</summary>
    public static MovementDef[] KeepAway() =>
    [
        CreatePath(
            3,
            new(new(0, 5), WaitSeconds: 1.5f, Attacks: true),
            new(new(0, 2.5f), Speed: 1.5f),
            new(new(0, 5), WaitSeconds: 1.5f, Attacks: true)),
        SnipeFrom(-0.5f),
        SnipeFrom(0.5f),
    ];
}
