/*
 * Tells the pools which templates they can clone during a run. Register passes names and folders
 * to the Add methods of Game, with two helpers that handle a whole group of names at once. The
 * pools must have been set up before it runs. A pool finds its objects by name alone, without the
 * folder, so two templates in the same pool need different names.
 */
namespace Tormalyn;

/// <summary>Registers the templates of all objects that are pooled during a run.</summary>
static class PoolTemplates
{
    const string enemyFolder = "Prefabs/Enemy/";
    const string spellFolder = "Prefabs/Spells/";
    const string useItemFolder = "Prefabs/UseItems/";
    const string projectileFolder = "Prefabs/Projectiles/";
    const string effectFolder = "Prefabs/FX/";

    /// <summary>Number of pickups to create at the start, because many of them can appear at the same time.</summary>
    const int initialPickupCount = 20;

    /// <summary>
    /// The names come without a folder, because Pools.AddEffectPrefabToDic adds it. The same
    /// strings are the keys for GetEffect.
    /// </summary>
    static readonly string[] effectNames =
    [
        "fxAppear", "fxPetAppear", "fxDustCircle", "fxDustBurst", "fxBurstShort", "fxBlock", "fxLightningScorch",
        "fxAppearRear", "fxKeyItem", "fxChakra", "fxCometCrater",
    ];

    public static void Register()
    {
        // The template has to be registered before the fill, because GenericFill stops as soon as
        // it gets no object.
        Game.AddGenericPrefabToDic<CollectItem>(enemyFolder, "CollectItem");
        Game.GenericFill<CollectItem>("CollectItem", initialPickupCount);

        foreach (string name in effectNames) Game.AddEffectPrefabToDic(name);

        RegisterProjectiles(spellFolder, "MagicMissile", "IceProjectile", "FlakeProjectile");
        RegisterProjectiles("Prefabs/Pets/", "PetActionDragon");
        RegisterProjectiles(projectileFolder, "Debris", "ThrowingAxe", "Snowball", "Poison", "LightningBall", "Fireball",
            "Iceblast", "DaggerFan");
        RegisterProjectiles(useItemFolder, "NinjaStar", "Death");

        RegisterGenerics<ObjectLauncher>(useItemFolder, "Bomb", "HolyBomb", "OrnamentBomb", "MegaBomb");
        RegisterGenerics<SmiteBeam>(useItemFolder, "SmiteBeam");
        RegisterGenerics<EnemyProjectile>(enemyFolder, "Proj_GroundPound", "Proj_SonicWave");
        RegisterGenerics<LightningStrike>(spellFolder, "LightningStrike");
        RegisterGenerics<BombBrigade>(useItemFolder, "MegaBombBrigade", "BombBrigade");
        RegisterGenerics<BoomerangLauncher>(useItemFolder, "BoomerangBasic", "Boomerang");
        RegisterGenerics<FlameStaffLauncher>(useItemFolder, "FlameStaff");
        RegisterGenerics<HerosBowLauncher>(useItemFolder, "HerosBow", "HerosBowEpic");
        RegisterGenerics<WindProj>(useItemFolder, "HerosWindRod", "WindRod");
        RegisterGenerics<SlingShotLauncher>(useItemFolder, "SlingShot", "SlingShotEpic");
        RegisterGenerics<SpriteAnimMoveTo>("Prefabs/Enviro/Event/", "FlyingBird", "FollowingBunny", "JumpingFish");
        RegisterGenerics<Starburst>(useItemFolder, "Starburst");
        RegisterGenerics<Explosion>(effectFolder, "Explosion");
        // These templates lie in the effects folder but go into the generic pool, so GetGeneric
        // finds them and GetEffect doesn't.
        RegisterGenerics<SpriteRenderer>(effectFolder, "fxConfettiBit", "fxSnowBit", "fxFireWork", "fxClickEffect",
            "fxBalloon");
        RegisterGenerics<FxUseBuff>(effectFolder, "fxUseBuff");
    }

    static void RegisterProjectiles(string folder, params string[] names)
    {
        foreach (string name in names) Game.AddProjPrefabToDic(folder, name);
    }

    /// <summary>
    /// T must be a component of each named template. Otherwise null is registered for the name, and
    /// GetGeneric returns null. Folder and name are joined directly, so the folder has to end with
    /// a slash.
    /// </summary>
    static void RegisterGenerics<T>(string folder, params string[] names) where T : Component
    {
        foreach (string name in names) Game.AddGenericPrefabToDic<T>(folder, name);
    }
}
