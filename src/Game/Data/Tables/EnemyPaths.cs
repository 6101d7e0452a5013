namespace Tormalyn;

/// <summary>
/// The ways enemies come down the road; each spawn picks one of its row's. Points are x across the road and y along it,
/// the hero stands near (0, 0.35).
/// </summary>
static class EnemyPaths
{
    const bool Fires = true;
    static readonly Vector2 Hero = new(0, 0.35f);

    /// <summary>One stop on the way: where, how long, how fast to get there, and whether to shoot from it.</summary>
    readonly record struct Stop(Vector2 Place, float Wait = 0, float Speed = 1, bool Fires = false);

    static MovementDef Path(int stopIndex, params ReadOnlySpan<Stop> stops)
    {
        int count = stops.Length;
        var path = new MovementDef(new Vector3[count], new float[count], new float[count], new bool[count], stopIndex);
        for (int i = 0; i < count; i++)
            (path.movePos[i], path.positionDelay[i], path.positionSpeed[i], path.rangeAttack[i]) =
                (new(stops[i].Place, 0), stops[i].Wait, stops[i].Speed, stops[i].Fires);
        return path;
    }

    /// <summary>Straight on, to the middle of the road.</summary>
    static MovementDef Ahead => Path(-1, new Stop(default));

    static MovementDef ShootFrom(float x, float y) => Path(-1, new(new(x, y), 1, 1, Fires), new(Hero, 0, 1.25f));

    static MovementDef CastFrom(float side) =>
        Path(-1, new(new(1.5f * side, 5), 1, 1, Fires), new(new(side, 3.5f), 1, 1, Fires), new(Hero, 0, 1.25f));

    static MovementDef SnipeFrom(float x) => Path(1, new Stop(new(x, 4.5f), 0, 1, Fires));

    public static MovementDef[] Straight() => [Ahead];
    public static MovementDef[] WalkToHero() => [Path(1, new Stop(Hero))];
    public static MovementDef[] StandThenCharge() => [Path(-1, new(new(0, 3), 1), new(Hero, 0, 1.25f)), Ahead];
    public static MovementDef[] SpitThenCharge() => [Path(-1, new(new(0, 5.5f), 1, 1, Fires), new(Hero)), Ahead];
    public static MovementDef[] ThrowThenCharge() => [ShootFrom(0, 5.5f), Ahead];
    public static MovementDef[] HoverAndFire() => [ShootFrom(-1.5f, 4.5f), ShootFrom(1.5f, 4.5f), Ahead];
    public static MovementDef[] CastFromSides() => [CastFrom(-1), CastFrom(1), ShootFrom(0, 4), Ahead];
    public static MovementDef[] Weave() => [Path(-1, new(new(0, 5.5f)), new(new(-1, 3.5f)), new(new(1, 1.5f)), new(Hero)), Ahead];

    /// <summary>Archers step in, step back out of reach and shoot from both places, or stay where they are.</summary>
    public static MovementDef[] KeepAway() =>
    [
        Path(3, new(new(0, 5), 1.5f, 1, Fires), new(new(0, 2.5f), 0, 1.5f), new(new(0, 5), 1.5f, 1, Fires)),
        SnipeFrom(-0.5f),
        SnipeFrom(0.5f),
    ];
}
