namespace Tormalyn;

/// <summary>
/// The effects that a run shows many times a second. All of them are made at the start; when every one of a kind is
/// busy, the next is left out.
/// </summary>
public static partial class FXManager
{
    public enum AnimationType { Loop, Timed }

    public const string kPathPrefabs = "Prefabs/FX/", kPathSprites = "Sprites/FX/", kPathUI = "UI/";

    public const int kSmokeCapacity = 10, kLabelCapacity = 15, kSplatCapacity = 8, kSplatSpriteCount = 8, kParticlesCapacity = 16;

    /// <summary>For each currency, each type of sprite and each bank.</summary>
    public const int kCoinCapacity = 10, kAnimatedSpriteCapacity = 5, kSectionSpriteCapacity = 40;

    public const int kDamageLabelFontSize = 62, kScrollLabelFontSize = 46;
    public const float kLabelLifeTime = 0.8f, kSplatLifeTime = 3, kCoinLifeTime = 0.4f, kDeathParticlesLifeTime = 2,
        kAnimatedSpriteFrameDelay = 0.15f;

    /// <summary>What a number takes up, and where it goes when its place is taken, in the interface's units.</summary>
    const float numberWidth = 0.14f, numberHeight = 0.08f;
    static readonly Vector3[] numberPlaces =
        [new(0, 0.05f, 0), new(0.15f, 0.05f, 0), new(-0.15f, 0.05f, 0), new(0, 0.14f, 0), new(0.15f, 0.14f, 0),
            new(-0.15f, 0.14f, 0), new(0, 0.23f, 0)];

    /// <summary>Pieces of the dead lie over whoever is still standing.</summary>
    const int fxLayer = 1;

    public static Transform FXSceneParent, FXUIParent;
    public static FXCoin[] FXCoinGold = [], FXCoinEpic = [];
    public static FXRunSmoke[] FXSmokes = [];
    public static FXLabel[] FXLabels = [];

    /// <summary>By <see cref="E.AnimatedSpriteType"/>.</summary>
    public static FXAnimatedSprite[][] FXSprites = [];

    /// <summary>The props of the section that the hero is in, and those of the next.</summary>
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
        // Health bars and numbers of the fight lie below the counters and buttons.
        FXUIParent.Object.Add<Layer>().Depth = -1;

        FXCoinGold = Coins("fxCoinGold");
        FXCoinEpic = Coins("fxCoinEpic");
        FXSmokes = Make(kSmokeCapacity, static _ =>
        {
            var smoke = GameResources.Instantiate(Template(kPathPrefabs + "fxRunSmoke"), FXSceneParent);
            smoke.SetActive(false);
            return new FXRunSmoke { Transform = smoke.Transform, Renderer = smoke.Get<SpriteRenderer>("smoke") };
        });
        FXLabels = Make(kLabelCapacity, static _ =>
        {
            var label = FXNew(Template(kPathUI + "cmpArcLabel"), FXUIParent);
            return new FXLabel { Transform = label, Label = label.Get<Label>("label") };
        });
        FXSplats = Make(kSplatCapacity, static _ =>
        {
            var splat = FXNew(Template(kPathPrefabs + "fxSplat"), FXSceneParent);
            return new FXSplat { Transform = splat, Renderer = splat.Object.GetBelow<SpriteRenderer>(inactive: true)! };
        });
        FXSplatSprites = Make(kSplatSpriteCount,
            static i => GameResources.GetSprite($"{kPathSprites}fxEnemySplat_{i}") ?? $"fxEnemySplat_{i}");
        FXDeathParticles = Make(kParticlesCapacity, static i => Gibs(i < kParticlesCapacity / 2 ? "fxGibs1" : "fxGibs2"));

        FXSprites = Make((int)E.AnimatedSpriteType.Count, static type =>
        {
            var frames = GameResources.GetSprites($"{kPathSprites}fx{(E.AnimatedSpriteType)type}");
            return Make(kAnimatedSpriteCapacity, _ =>
            {
                var burst = FXNew(Template($"{kPathPrefabs}fx{(E.AnimatedSpriteType)type}"), FXSceneParent);
                var slot = new FXAnimatedSprite();
                FXInitAnimatedSprite(slot, burst, burst.Object.GetBelow<SpriteRenderer>(inactive: true)!, frames);
                return slot;
            });
        });
        FXSectionSprites = Make(2, static _ => Make(kSectionSpriteCapacity, static _ => new FXAnimatedSprite()));
        SectionSpriteCount = [0, 0];
    }

    static T[] Make<T>(int count, Func<int, T> make) => [.. Enumerable.Range(0, count).Select(make)];

    static SceneObject Template(string path) =>
        GameResources.GetPrefab(path) ?? throw new InvalidOperationException($"[FXManager] There is no {path}");

    static FXCoin[] Coins(string name) => Make(kCoinCapacity, _ =>
    {
        var slot = new FXCoin { Transform = FXNew(Template(kPathPrefabs + name), FXSceneParent) };
        FXInitAnimatedSprite(slot.Sprite, slot.Transform, slot.Transform.Object.GetBelow<SpriteRenderer>(inactive: true)!);
        return slot;
    });

    static FXParticles Gibs(string name)
    {
        var gibs = FXNew(Template(kPathPrefabs + name), FXSceneParent);
        var slot = new FXParticles { Transform = gibs, Particles = [.. gibs.Object.All<Particles>(inactive: true)] };
        foreach (var particles in slot.Particles) particles.Layer = fxLayer;
        return slot;
    }

    public static Transform FXNew(SceneObject template, Transform parent)
    {
        var made = GameResources.Instantiate(template, parent);
        ZelkUtils.Reset(made.Transform);
        made.SetActive(false);
        return made.Transform;
    }

    public static T? FXFindDead<T>(T[] slots, int start = 0) where T : FXBase
    {
        for (int i = start; i < slots.Length; i++)
            if (slots[i].LifeTime == 0) return slots[i];
        return null;
    }

    public static void FXRevive(FXBase slot, Vector3 position, float life)
    {
        (slot.Timer, slot.LifeTime) = (0, life);
        slot.Transform.Position = position;
        slot.Transform.Object.SetActive(true);
    }

    /// <summary>False when its time has come.</summary>
    public static bool FXTick(FXBase slot)
    {
        slot.Timer += Time.DeltaTime;
        if (slot.Timer <= slot.LifeTime) return true;
        FXKill(slot);
        return false;
    }

    public static void FXKill(FXBase slot)
    {
        (slot.Timer, slot.LifeTime) = (slot.LifeTime, 0);
        slot.Transform.Object.SetActive(false);
    }

    /// <summary>It lies on the road and goes by with it.</summary>
    public static void FXMoveOnGround(FXBase slot)
    {
        if (Game.PlayerM.useRelativeSpeed) slot.Transform.Position -= new Vector3(0, Game.PlayerM.RelativeSpeed * Game.Clock.deltaTime, 0);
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
