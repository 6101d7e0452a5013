namespace Tormalyn;

/// <summary>What a run takes from pools by name, and where its templates are.</summary>
static class PoolTemplates
{
    const string enemy = "Prefabs/Enemy/", spells = "Prefabs/Spells/", useItems = "Prefabs/UseItems/",
        projectiles = "Prefabs/Projectiles/", fx = "Prefabs/FX/";

    /// <summary>Pickups fall in showers.</summary>
    const int collectItemsAtStart = 20;

    public static void Register()
    {
        Game.AddGenericPrefabToDic<CollectItem>(enemy, "CollectItem");
        Game.GenericFill<CollectItem>("CollectItem", collectItemsAtStart);

        foreach (string name in new[]
        {
            "fxAppear", "fxPetAppear", "fxDustCircle", "fxDustBurst", "fxBurstShort", "fxLightningScorch",
            "fxAppearRear", "fxKeyItem", "fxChakra", "fxCometCrater",
        })
            Game.AddEffectPrefabToDic(name);

        Projectiles(spells, "MagicMissile", "IceProjectile", "FlakeProjectile");
        Projectiles("Prefabs/Pets/", "PetActionDragon");
        Projectiles(projectiles, "Debris", "ThrowingAxe", "Snowball", "Poison", "LightningBall", "Fireball", "Iceblast", "DaggerFan");
        Projectiles(useItems, "NinjaStar", "Death");

        Generics<ObjectLauncher>(useItems, "Bomb", "HolyBomb", "OrnamentBomb", "MegaBomb");
        Generics<SmiteBeam>(useItems, "SmiteBeam");
        Generics<EnemyProjectile>(enemy, "Proj_GroundPound", "Proj_SonicWave");
        Generics<LightningStrike>(spells, "LightningStrike");
        Generics<BombBrigade>(useItems, "MegaBombBrigade", "BombBrigade");
        Generics<BoomerangLauncher>(useItems, "BoomerangBasic", "Boomerang");
        Generics<FlameStaffLauncher>(useItems, "FlameStaff");
        Generics<HerosBowLauncher>(useItems, "HerosBow", "HerosBowEpic");
        Generics<WindProj>(useItems, "HerosWindRod", "WindRod");
        Generics<SlingShotLauncher>(useItems, "SlingShot", "SlingShotEpic");
        Generics<SpriteAnimMoveTo>("Prefabs/Enviro/Event/", "FlyingBird", "FollowingBunny", "JumpingFish");
        Generics<Starburst>(useItems, "Starburst");
        Generics<Explosion>(fx, "Explosion");
        Generics<SpriteRenderer>(fx, "fxConfettiBit", "fxSnowBit", "fxFireWork", "fxClickEffect", "fxBalloon");
        Generics<FxUseBuff>(fx, "fxUseBuff");
    }

    static void Projectiles(string path, params string[] names)
    {
        foreach (string name in names) Game.AddProjPrefabToDic(path, name);
    }

    static void Generics<T>(string path, params string[] names) where T : Component
    {
        foreach (string name in names) Game.AddGenericPrefabToDic<T>(path, name);
    }
}
