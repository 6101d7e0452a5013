namespace Tormalyn;

/// <summary>
/// Something small that the hero gathers: it hops up, falls, lies on the road and flies to him when he comes near.
/// </summary>
public class CollectItem : Component
{
    const string poolName = "CollectItem";
    const float flight = 0.35f, upgradedValue = 5, upgradedScale = 1.5f;

    public float collectSpeed = 2, collectAccel = 10;
    public bool withinMagnet, isLaunching = true, stayOnGround;

    /// <summary>Of the hop: seconds since its begin, its speed, and how much it still rises.</summary>
    public float timer, speed, force, moveTime = flight;
    public Vector2 moveVec;
    public CollectItemDef collectItemDef;

    /// <summary>One for each thing it can be.</summary>
    public Transform?[] sprites = [];
    public int numChoices = 9;

    protected override void OnCreate()
    {
        sprites = new Transform?[numChoices];
        for (int i = 0; i < numChoices; i++) sprites[i] = Transform.Find("sprite" + i + (i is 3 or 4 ? "_large" : ""));
    }

    /// <summary>Makes it what the row says, with luck a better one.</summary>
    public void SetValue(CollectItemDef collectItemDef)
    {
        Game.AddGenericCleanup(this, poolName);
        var type = collectItemDef.itemType;
        this.collectItemDef = new(type, collectItemDef.value, collectItemDef.upgradeChance);
        bool isUpgraded = type != E.CollectItemTypes.Item && Rng.Range(0, 100) < collectItemDef.upgradeChance;
        if (isUpgraded) this.collectItemDef.value *= upgradedValue;
        Transform.LocalScale = new Vector3(isUpgraded ? upgradedScale : 1);
        for (int i = 0; i < sprites.Length; i++) sprites[i]?.Object.SetActive(i == (int)type);

        (withinMagnet, isLaunching, stayOnGround) = (false, true, false);
        (collectSpeed, timer, moveTime) = (2, 0, flight);
        speed = Rng.Range(10f, 15f);
        force = Rng.Range(0.25f, 0.95f);
        moveVec = new Vector2(Rng.Range(-0.2f, 0.2f), Rng.Range(0.45f, 0.85f));
    }

    protected override void OnFrame()
    {
        if (stayOnGround && !TYUtils.StayOnGround_PoolGeneric(Transform, this, poolName)) return;
        if (isLaunching) Hop(Game.Clock.deltaTime);
        else Approach(Game.Clock.deltaTime);
    }

    void Hop(float passed)
    {
        timer += passed;
        force -= 2 * passed;
        Transform.Translate(new Vector3(speed * moveVec.X, force * speed, 0) * passed);
        if (timer <= moveTime) return;
        isLaunching = false;
        stayOnGround = true;
    }

    void Approach(float passed)
    {
        var hero = Game.PlayerM;
        if (!hero.isAlive || !hero.goPlayer.Exists()) return;
        var place = hero.goPlayer.Transform.Position;
        withinMagnet |= ZelkUtils.IsWithinRadiusXY(Transform.Position, place, hero.Controller.magnetRadius);
        if (!withinMagnet || !hero.itemMagnetOn) return;
        collectSpeed += collectAccel * passed;
        var way = (place - Transform.Position) with { Z = 0 };
        float distance = way.Length();
        // The faster it is, the easier it would fly past him.
        if (distance > 1e-5f) Transform.Translate(way * (MathF.Min(collectSpeed * passed, distance) / distance), inWorld: true);
        if (!ZelkUtils.IsWithinRadiusXY(Transform.Position, place, hero.Controller.collectorRadius)) return;
        hero.CollectItem(collectItemDef);
        Game.GenericDead(this, poolName);
    }
}
