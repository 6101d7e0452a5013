namespace Tormalyn;

/// <summary>
/// The paths along which enemies move. Each enemy chooses one of the paths in its row at random. Positions are relative
/// to the hero's way: x across it, y along it. The hero stands near (0, 0.35).
/// </summary>
static class EnemyPaths
{
    const bool attacks = true;
    static readonly Vector2 heroPosition = new(0, 0.35f);

    /// <summary>
    /// A point of a path, and how long the enemy waits there, how fast he goes there, and whether he attacks from
    /// there.
    /// </summary>
    readonly record struct Stop(Vector2 Position, float WaitSeconds = 0, float Speed = 1, bool Attacks = false);

    static MovementDef CreatePath(int stopIndex, params ReadOnlySpan<Stop> stops)
    {
        int count = stops.Length;
        var path = new MovementDef(new Vector3[count], new float[count], new float[count], new bool[count], stopIndex);
        for (int i = 0; i < count; i++)
        {
            path.movePos[i] = new(stops[i].Position, 0);
            path.positionDelay[i] = stops[i].WaitSeconds;
            path.positionSpeed[i] = stops[i].Speed;
            path.rangeAttack[i] = stops[i].Attacks;
        }
        return path;
    }

    /// <summary>The path straight ahead, along the middle of the hero's way.</summary>
    static MovementDef Ahead => CreatePath(-1, new Stop(default));

    static MovementDef ShootFrom(float x, float y) =>
        CreatePath(-1, new(new(x, y), 1, 1, attacks), new(heroPosition, 0, 1.25f));

    static MovementDef CastFrom(float side) => CreatePath(
        -1,
        new(new(1.5f * side, 5), 1, 1, attacks),
        new(new(side, 3.5f), 1, 1, attacks),
        new(heroPosition, 0, 1.25f));

    static MovementDef SnipeFrom(float x) => CreatePath(1, new Stop(new(x, 4.5f), 0, 1, attacks));

    public static MovementDef[] Straight() => [Ahead];
    public static MovementDef[] WalkToHero() => [CreatePath(1, new Stop(heroPosition))];
    public static MovementDef[] StandThenCharge() =>
        [CreatePath(-1, new(new(0, 3), 1), new(heroPosition, 0, 1.25f)), Ahead];
    public static MovementDef[] SpitThenCharge() =>
        [CreatePath(-1, new(new(0, 5.5f), 1, 1, attacks), new(heroPosition)), Ahead];
    public static MovementDef[] ThrowThenCharge() => [ShootFrom(0, 5.5f), Ahead];
    public static MovementDef[] HoverAndFire() => [ShootFrom(-1.5f, 4.5f), ShootFrom(1.5f, 4.5f), Ahead];
    public static MovementDef[] CastFromSides() => [CastFrom(-1), CastFrom(1), ShootFrom(0, 4), Ahead];

    public static MovementDef[] Weave() =>
    [
        CreatePath(-1, new(new(0, 5.5f)), new(new(-1, 3.5f)), new(new(1, 1.5f)), new(heroPosition)),
        Ahead,
    ];

    /// <summary>For archers: they shoot, step forward, and step back again, or they shoot without moving.</summary>
    public static MovementDef[] KeepAway() =>
    [
        CreatePath(3, new(new(0, 5), 1.5f, 1, attacks), new(new(0, 2.5f), 0, 1.5f), new(new(0, 5), 1.5f, 1, attacks)),
        SnipeFrom(-0.5f),
        SnipeFrom(0.5f),
    ];
}
