namespace Tormalyn;

/// <summary>
/// Shows small effects that appear many times per second in a run. Each kind of effect has a fixed number of slots.
/// Their objects are created when the game starts, and are used again and again.
/// </summary>
public static partial class FXManager
{
    public enum AnimationType { Loop, Timed }

    public const string kPathPrefabs = "Prefabs/FX/", kPathSprites = "Sprites/FX/", kPathUI = "UI/";

    public const int kSmokeCapacity = 10, kLabelCapacity = 15, kSplatCapacity = 8, kParticlesCapacity = 16;

    /// <summary>Number of different splat sprites.</summary>
    public const int kSplatSpriteCount = 8;

    /// <summary>Number of coins of each currency.</summary>
    public const int kCoinCapacity = 10;

    /// <summary>Number of animated sprites of each type.</summary>
    public const int kAnimatedSpriteCapacity = 5;

    /// <summary>Number of animated props in each of the two visible sections.</summary>
    public const int kSectionSpriteCapacity = 40;

    public const int kDamageLabelFontSize = 62, kScrollLabelFontSize = 46;
    public const float kLabelLifeTime = 0.8f, kSplatLifeTime = 3, kCoinLifeTime = 0.4f, kDeathParticlesLifeTime = 2,
        kAnimatedSpriteFrameDelay = 0.15f;

    /// <summary>Size of a damage number in units of the interface.</summary>
    const float damageLabelWidth = 0.14f, damageLabelHeight = 0.08f;

    /// <summary>Offsets for new damage numbers, so that they don't cover others. The first free one is used.</summary>
    static readonly Vector3[] damageLabelOffsets =
    [
        new(0, 0.05f, 0), new(0.15f, 0.05f, 0), new(-0.15f, 0.05f, 0),
        new(0, 0.14f, 0), new(0.15f, 0.14f, 0), new(-0.15f, 0.14f, 0),
        new(0, 0.23f, 0),
    ];

    /// <summary>Layer of the particles of killed enemies, in front of the other enemies.</summary>
    const int deathParticleLayer = 1;

    public static Transform FXSceneParent, FXUIParent;
    public static FXCoin[] FXCoinGold = [], FXCoinEpic = [];
    public static FXRunSmoke[] FXSmokes = [];
    public static FXLabel[] FXLabels = [];

    /// <summary>The slots of each <see cref="E.AnimatedSpriteType"/>.</summary>
    public static FXAnimatedSprite[][] FXSprites = [];

    /// <summary>The animated props of the section that the hero is in, and those of the next section.</summary>
    public static FXAnimatedSprite[][] FXSectionSprites = [];
    public static int[] SectionSpriteCount = [0, 0];
    public static Sprite[] FXSplatSprites = [];
    public static FXSplat[] FXSplats = [];
    public static FXParticles[] FXDeathParticles = [];

    public static void FXInit()
    {
        FXSceneParent = new SceneObject(nameof(FXSceneParent)).Transform;
        FXUIParent = new SceneObject(nameof(FXUIParent), World.GetChild("UI Root/Camera/panelHUD").Transform).Transform;
        ZelkUtils.Reset(FXUIParent);

        // Draw health bars and damage numbers behind the counters and buttons of the HUD.
        FXUIParent.Object.Add<Layer>().Depth = -1;

        FXCoinGold = CreateCoins("fxCoinGold");
        FXCoinEpic = CreateCoins("fxCoinEpic");
        FXSmokes = CreateArray(kSmokeCapacity, static _ => CreateSmoke());
        FXLabels = CreateArray(kLabelCapacity, static _ => CreateLabel());
        FXSplats = CreateArray(kSplatCapacity, static _ => CreateSplat());
        FXSplatSprites = CreateArray(kSplatSpriteCount,
            static i => GameResources.GetSprite($"{kPathSprites}fxEnemySplat_{i}") ?? $"fxEnemySplat_{i}");
        FXDeathParticles = CreateArray(kParticlesCapacity,
            static i => CreateDeathParticles(i < kParticlesCapacity / 2 ? "fxGibs1" : "fxGibs2"));
        FXSprites = CreateArray((int)E.AnimatedSpriteType.Count,
            static type => CreateAnimatedSprites((E.AnimatedSpriteType)type));
        FXSectionSprites = CreateArray(2,
            static _ => CreateArray(kSectionSpriteCapacity, static _ => new FXAnimatedSprite()));
        SectionSpriteCount = [0, 0];
    }

    static T[] CreateArray<T>(int count, Func<int, T> createElement) =>
        [.. Enumerable.Range(0, count).Select(createElement)];

    static SceneObject GetRequiredPrefab(string path) =>
        GameResources.GetPrefab(path) ?? throw new InvalidOperationException($"[FXManager] There is no {path}");

    static FXCoin[] CreateCoins(string prefabName) => CreateArray(kCoinCapacity, _ =>
    {
        var slot = new FXCoin { Transform = FXNew(GetRequiredPrefab(kPathPrefabs + prefabName), FXSceneParent) };
        var renderer = slot.Transform.Object.GetBelow<SpriteRenderer>(inactive: true)!;
        FXInitAnimatedSprite(slot.Sprite, slot.Transform, renderer);
        return slot;
    });

    static FXRunSmoke CreateSmoke()
    {
        var smoke = GameResources.Instantiate(GetRequiredPrefab(kPathPrefabs + "fxRunSmoke"), FXSceneParent);
        smoke.SetActive(false);
        return new FXRunSmoke { Transform = smoke.Transform, Renderer = smoke.Get<SpriteRenderer>("smoke") };
    }

    static FXLabel CreateLabel()
    {
        var label = FXNew(GetRequiredPrefab(kPathUI + "cmpArcLabel"), FXUIParent);
        return new FXLabel { Transform = label, Label = label.Get<Label>("label") };
    }

    static FXSplat CreateSplat()
    {
        var splat = FXNew(GetRequiredPrefab(kPathPrefabs + "fxSplat"), FXSceneParent);
        return new FXSplat { Transform = splat, Renderer = splat.Object.GetBelow<SpriteRenderer>(inactive: true)! };
    }

    static FXParticles CreateDeathParticles(string prefabName)
    {
        var transform = FXNew(GetRequiredPrefab(kPathPrefabs + prefabName), FXSceneParent);
        var slot = new FXParticles
        {
            Transform = transform,
            Particles = [.. transform.Object.All<Particles>(inactive: true)],
        };
        foreach (var particles in slot.Particles) particles.Layer = deathParticleLayer;
        return slot;
    }

    static FXAnimatedSprite[] CreateAnimatedSprites(E.AnimatedSpriteType type)
    {
        var sprites = GameResources.GetSprites($"{kPathSprites}fx{type}");
        return CreateArray(kAnimatedSpriteCapacity, _ =>
        {
            var transform = FXNew(GetRequiredPrefab($"{kPathPrefabs}fx{type}"), FXSceneParent);
            var slot = new FXAnimatedSprite();
            FXInitAnimatedSprite(slot, transform, transform.Object.GetBelow<SpriteRenderer>(inactive: true)!, sprites);
            return slot;
        });
    }

    public static Transform FXNew(SceneObject template, Transform parent)
    {
        var effect = GameResources.Instantiate(template, parent);
        ZelkUtils.Reset(effect.Transform);
        effect.SetActive(false);
        return effect.Transform;
    }

    /// <summary>Returns the first slot that isn't in use, or null if all of them are.</summary>
    public static T? FXFindDead<T>(T[] slots, int start = 0) where T : FXBase
    {
        for (int i = start; i < slots.Length; i++)
        {
            if (slots[i].LifeTime == 0) return slots[i];
        }
        return null;
    }

    public static void FXRevive(FXBase slot, Vector3 position, float life)
    {
        slot.Timer = 0;
        slot.LifeTime = life;
        slot.Transform.Position = position;
        slot.Transform.Object.SetActive(true);
    }

    /// <summary>
    /// Advances the timer of an effect. Hides the effect and returns false if its lifetime has expired.
    /// </summary>
    public static bool FXTick(FXBase slot)
    {
        slot.Timer += Time.DeltaTime;
        if (slot.Timer <= slot.LifeTime) return true;
        FXKill(slot);
        return false;
    }

    public static void FXKill(FXBase slot)
    {
        slot.Timer = slot.LifeTime;
        slot.LifeTime = 0;
        slot.Transform.Object.SetActive(false);
    }

    /// <summary>Moves an effect with the ground, and hides it when it has left the screen.</summary>
    public static void FXMoveOnGround(FXBase slot)
    {
        if (Game.PlayerM.useRelativeSpeed)
        {
            float distance = Game.PlayerM.RelativeSpeed * Game.Clock.deltaTime;
            slot.Transform.Position -= new Vector3(0, distance, 0);
        }
        if (slot.Transform.Position.Y <= Game.dummyDeath.Position.Y) FXKill(slot);
    }

    public static void FXKillAll()
    {
        KillAll(FXSmokes);
        KillAll(FXCoinEpic);
        KillAll(FXCoinGold);
        KillAll(FXLabels);
        KillAll(FXSplats);
        KillAll(FXDeathParticles);
        foreach (var slots in FXSprites) KillAll(slots);
    }

    static void KillAll(FXBase[] slots)
    {
        foreach (var slot in slots) FXKill(slot);
    }
}
