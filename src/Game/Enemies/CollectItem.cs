namespace Tormalyn;

/// <summary>
/// A small pickup, such as a coin, that jumps out of a dead enemy, lies on the road and flies to the hero when he is
/// near.
/// </summary>
public class CollectItem : Component
{
    const string poolName = "CollectItem";
    const float launchSeconds = 0.35f, upgradeValueFactor = 5, upgradedScale = 1.5f;

    public float collectSpeed = 2, collectAccel = 10;
    public bool withinMagnet, isLaunching = true, stayOnGround;

    /// <summary>
    /// The jump out of the enemy: seconds since it began, speed, upward force (which decreases), and duration in
    /// seconds.
    /// </summary>
    public float timer, speed, force, moveTime = launchSeconds;
    public Vector2 moveVec;
    public CollectItemDef collectItemDef;

    /// <summary>The sprites of all item types, by <see cref="E.CollectItemTypes"/>. Only one is active.</summary>
    public Transform?[] sprites = [];
    public int numChoices = 9;

    /// <summary>
    /// Sets the content of the pickup and starts its jump out of the enemy. By chance, the hero gets five times the
    /// amount.
    /// </summary>
    public void SetValue(CollectItemDef collectItemDef)
    {
        Game.AddGenericCleanup(this, poolName);

        var type = collectItemDef.itemType;
        this.collectItemDef = new(type, collectItemDef.value, collectItemDef.upgradeChance);
        // The value of an item is its id, so it can't be upgraded.
        bool isUpgraded = type != E.CollectItemTypes.Item && Rng.Range(0, 100) < collectItemDef.upgradeChance;
        if (isUpgraded) this.collectItemDef.value *= upgradeValueFactor;
        Transform.LocalScale = new Vector3(isUpgraded ? upgradedScale : 1);
        for (int i = 0; i < sprites.Length; i++) sprites[i]?.Object.SetActive(i == (int)type);

        withinMagnet = false;
        isLaunching = true;
        stayOnGround = false;
        collectSpeed = 2;
        timer = 0;
        moveTime = launchSeconds;
        speed = Rng.Range(10f, 15f);
        force = Rng.Range(0.25f, 0.95f);
        moveVec = new Vector2(Rng.Range(-0.2f, 0.2f), Rng.Range(0.45f, 0.85f));
    }

    protected override void OnCreate()
    {
        sprites = new Transform?[numChoices];
        for (int i = 0; i < numChoices; i++)
        {
            string suffix = i is 3 or 4 ? "_large" : "";
            sprites[i] = Transform.Find("sprite" + i + suffix);
        }
    }

    protected override void OnFrame()
    {
        if (stayOnGround && !TYUtils.StayOnGround_PoolGeneric(Transform, this, poolName)) return;

        if (isLaunching) UpdateLaunch(Game.Clock.deltaTime);
        else FlyToHero(Game.Clock.deltaTime);
    }

    void UpdateLaunch(float deltaTime)
    {
        timer += deltaTime;
        force -= 2 * deltaTime;
        Transform.Translate(new Vector3(speed * moveVec.X, force * speed, 0) * deltaTime);
        if (timer <= moveTime) return;

        isLaunching = false;
        stayOnGround = true;
    }

    /// <summary>Moves the pickup to the hero if he is near, and gives it to him when it reaches him.</summary>
    void FlyToHero(float deltaTime)
    {
        var hero = Game.PlayerM;
        if (!hero.isAlive || !hero.goPlayer.Exists()) return;

        var heroPosition = hero.goPlayer.Transform.Position;
        withinMagnet |= ZelkUtils.IsWithinRadiusXY(Transform.Position, heroPosition, hero.Controller.magnetRadius);
        if (!withinMagnet || !hero.itemMagnetOn) return;

        collectSpeed += collectAccel * deltaTime;
        var toHero = (heroPosition - Transform.Position) with { Z = 0 };
        float distance = toHero.Length();
        if (distance > 1e-5f)
        {
            // Limit the step to the distance, so that a fast pickup doesn't fly past the hero.
            float step = MathF.Min(collectSpeed * deltaTime, distance);
            Transform.Translate(toHero * (step / distance), inWorld: true);
        }

        if (!ZelkUtils.IsWithinRadiusXY(Transform.Position, heroPosition, hero.Controller.collectorRadius)) return;

        hero.CollectItem(collectItemDef);
        Game.GenericDead(this, poolName);
    }
}
