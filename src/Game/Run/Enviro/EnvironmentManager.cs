namespace Tormalyn;

/// <summary>
/// Manages the scrolling backgrounds. Each of them is created when it is first needed, and kept for later runs.
/// </summary>
public sealed class EnvironmentManager
{
    /// <summary>Id of the arena, which isn't in the table of backgrounds.</summary>
    const int arenaId = -2;
    const int targetRangeId = 7;

    /// <summary>Maximum opacity of the fog, so that the player always sees something.</summary>
    const float maxFogOpacity = 0.98f;

    /// <summary>
    /// Backgrounds lie flat on their XZ plane. This rotation turns them toward the camera, so that their Z axis points
    /// up the screen.
    /// </summary>
    static readonly Quaternion facingCamera = Rotations.FromDegrees(-90, 0, 0);

    public readonly EnviroData EnviroData = new();

    /// <summary>All backgrounds that have been created, by the name of their object.</summary>
    public readonly Dictionary<string, Enviro> Enviros = [];

    /// <summary>The templates of props, by name. Sections replace their placeholders with them.</summary>
    public readonly Dictionary<string, SceneObject> enviroElements = TemplatesByName();

    public readonly Transform EnvironmentT;
    public readonly Enviro DailyDungeonHub;
    public readonly Transform DailyDungeonFountain;

    /// <summary>The fog that limits how far the hero can see.</summary>
    public readonly SpriteRenderer fxPlayerFog;
    public Color fxFogColor;

    /// <summary>The visible background.</summary>
    public Enviro? CurEnviro;

    public EnvironmentManager()
    {
        var root = World.Objects.First(static sceneObject => sceneObject.Name == "_background");
        EnvironmentT = root.Transform;
        var hub = root.GetChild("enviroDDHub");
        DailyDungeonHub = hub.Get<Enviro>()!;
        DailyDungeonFountain = hub.GetChild("staticSection/Fountain").Transform;
        fxPlayerFog = root.Get<SpriteRenderer>("fxPlayerFog");
        fxFogColor = fxPlayerFog.Color;
        SetFog(0);
    }

    public static Dictionary<string, SceneObject> TemplatesByName()
    {
        Dictionary<string, SceneObject> templates = [];
        foreach (var template in Resources.FindTemplatesIn("Prefabs/Enviro")) templates[template.Name] = template;
        return templates;
    }

    public void SetFog(float amount)
    {
        if (amount == fxFogColor.A) return;
        fxFogColor = fxFogColor.WithAlpha(MathF.Min(amount, maxFogOpacity));
        fxPlayerFog.Color = fxFogColor;
    }

    static string GetObjectName(int id) => id == arenaId ? "enviro_Arena" : $"enviro_{id}";

    /// <summary>
    /// Creates a background. If there is no template, logs an error and keeps the current background.
    /// </summary>
    public void LoadEnviro(int id)
    {
        string name = GetObjectName(id);
        if (Resources.FindTemplate("Enviros/" + name)?.Get<Enviro>() is not { } template)
        {
            Log.Error($"[EnvironmentManager] There is no background {name}");
            return;
        }

        var enviro = id == targetRangeId
            ? World.Clone(template, new Vector3(0.92f, -6.94f, 3.5f), Quaternion.Identity)
            : World.Clone(template, new Vector3(0, 0, 3.5f), facingCamera);
        enviro.Init(initSections: true);
        enviro.Transform.SetParent(EnvironmentT, keepWorld: false);
        enviro.Object.Name = name;
        enviro.CurEnviroDef = id == arenaId ? new EnviroDef { loopOrder = [0, 1] } : EnviroData.data[id];
        Enviros[name] = enviro;
        CurEnviro = enviro;
    }

    /// <summary>Shows a background. If <paramref name="resetPos"/> is true, it starts with its first section.</summary>
    public void SetEnviroBG(int index, bool resetPos)
    {
        DailyDungeonHub.Object.SetActive(false);
        if (Enviros.TryGetValue(GetObjectName(index), out var enviro)) CurEnviro = enviro;
        else LoadEnviro(index);
        SetAllEnvirosFalse();
        if (!CurEnviro.Exists()) return;
        CurEnviro.Object.SetActive(true);
        if (resetPos) CurEnviro.ResetPos();
    }

    /// <summary>
    /// Shows the background of the first area, which is also used by the title screen and the tutorial.
    /// </summary>
    public void ShowFirstArea() => SetEnviroBG((int)E.LevelEnviro.GoblinHills, resetPos: true);

    /// <summary>Hides all backgrounds and ends their weather.</summary>
    public void SetAllEnvirosFalse()
    {
        foreach (var enviro in Enviros.Values)
        {
            Game.ZelkDestroy(enviro.EnvEffect);
            enviro.EnvEffect = null;
            enviro.Object.SetActive(false);
        }
    }

    public void ShowDailyDungeonHub(bool on, bool showFountain)
    {
        CurEnviro = DailyDungeonHub;
        SetAllEnvirosFalse();
        DailyDungeonHub.Object.SetActive(on);
        DailyDungeonFountain.Object.SetActive(showFountain);
    }

    /// <summary>Replaces the weather of the current background.</summary>
    public void SetEnviroEffect(EnviroEffectSettings settings)
    {
        if (!CurEnviro.Exists()) return;
        Game.ZelkDestroy(CurEnviro.EnvEffect);
        var weather = new EnviroEffect
        {
            type = settings.type,
            hudColorStart = settings.hudColorStart,
            hudColorEnd = settings.hudColorEnd,
            incrementSpeed = settings.incrementSpeed,
            increment = settings.increment,
            prefabSpawnChance = settings.prefabSpawnChance,
            damageAtMax = settings.damageAtMax,
        };
        CurEnviro.EnvEffect = weather;
        CurEnviro.Object.Add(weather);
        weather.Init();
    }

    public EnviroEffect? GetCurrentEnviroEffect()
    {
        if (!CurEnviro.Exists()) return null;
        return CurEnviro.EnvEffect.Exists() ? CurEnviro.EnvEffect : null;
    }

    public void Tick()
    {
        if (!CurEnviro.Exists()) return;
        CurEnviro.UpdateSections();
        GetCurrentEnviroEffect()?.UpdateEnviroEffect();
    }
}
