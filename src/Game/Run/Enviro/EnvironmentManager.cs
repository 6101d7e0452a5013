namespace Tormalyn;

/// <summary>
/// Owns the sceneries. Each is loaded when it is first needed and then waits, switched off, for its next turn.
/// </summary>
public sealed class EnvironmentManager
{
    /// <summary>The place where heroes fight for show, which has no row in the table.</summary>
    const int arena = -2;
    const int targetRange = 7;

    /// <summary>However little the hero sees, he sees something.</summary>
    const float thickestFog = 0.98f;

    /// <summary>
    /// Sceneries stand upright before the camera: what is "backwards" to their sections is down the screen.
    /// </summary>
    static readonly Quaternion upright = Rotations.FromDegrees(-90, 0, 0);

    public readonly EnviroData EnviroData = new();
    public readonly Dictionary<string, Enviro> Enviros = [];

    /// <summary>The props that sections may put in the place of others, by name.</summary>
    public readonly Dictionary<string, SceneObject> enviroElements = TemplatesByName();

    public readonly Transform EnvironmentT;
    public readonly Enviro DailyDungeonHub;
    public readonly Transform DailyDungeonFountain;

    /// <summary>The veil over the hero's sight. Its alpha is how thick it is.</summary>
    public readonly SpriteRenderer fxPlayerFog;
    public Color fxFogColor;

    /// <summary>The one on show.</summary>
    public Enviro? CurEnviro;

    public EnvironmentManager()
    {
        var root = World.Objects.First(static thing => thing.Name == "_background");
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
        Dictionary<string, SceneObject> found = [];
        foreach (var template in Resources.FindTemplatesIn("Prefabs/Enviro")) found[template.Name] = template;
        return found;
    }

    public void SetFog(float amount)
    {
        if (amount == fxFogColor.A) return;
        fxPlayerFog.Color = fxFogColor = fxFogColor.WithAlpha(MathF.Min(amount, thickestFog));
    }

    static string NameOf(int id) => id == arena ? "enviro_Arena" : $"enviro_{id}";

    /// <summary>A scenery that has no template is told, and the one before stays.</summary>
    public void LoadEnviro(int id)
    {
        string name = NameOf(id);
        if (Resources.FindTemplate("Enviros/" + name)?.Get<Enviro>() is not { } template)
        {
            Log.Error($"[EnvironmentManager] There is no scenery {name}");
            return;
        }
        bool isRange = id == targetRange;
        var enviro = World.Clone(template, isRange ? new Vector3(0.92f, -6.94f, 3.5f) : new Vector3(0, 0, 3.5f),
            isRange ? Quaternion.Identity : upright);
        enviro.Init(initSections: true);
        enviro.Transform.SetParent(EnvironmentT, keepWorld: false);
        enviro.Object.Name = name;
        enviro.CurEnviroDef = id == arena ? new EnviroDef { loopOrder = [0, 1] } : EnviroData.data[id];
        Enviros[name] = enviro;
        CurEnviro = enviro;
    }

    public void SetEnviroBG(int index, bool resetPos)
    {
        DailyDungeonHub.Object.SetActive(false);
        if (Enviros.TryGetValue(NameOf(index), out var known)) CurEnviro = known;
        else LoadEnviro(index);
        SetAllEnvirosFalse();
        if (!CurEnviro.Exists()) return;
        CurEnviro.Object.SetActive(true);
        if (resetPos) CurEnviro.ResetPos();
    }

    /// <summary>The first country, from its beginning: what the title and the lessons stand on.</summary>
    public void ShowFirstArea() => SetEnviroBG((int)E.LevelEnviro.GoblinHills, resetPos: true);

    /// <summary>Their weather ends with them.</summary>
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

    public void SetEnviroEffect(EnviroEffectSettings settings)
    {
        if (!CurEnviro.Exists()) return;
        Game.ZelkDestroy(CurEnviro.EnvEffect);
        var weather = CurEnviro.EnvEffect = new EnviroEffect
        {
            type = settings.type,
            hudColorStart = settings.hudColorStart,
            hudColorEnd = settings.hudColorEnd,
            incrementSpeed = settings.incrementSpeed,
            increment = settings.increment,
            prefabSpawnChance = settings.prefabSpawnChance,
            damageAtMax = settings.damageAtMax,
        };
        CurEnviro.Object.Add(weather);
        weather.Init();
    }

    public EnviroEffect? GetCurrentEnviroEffect() => CurEnviro.Exists() && CurEnviro.EnvEffect.Exists() ? CurEnviro.EnvEffect : null;

    public void Tick()
    {
        if (!CurEnviro.Exists()) return;
        CurEnviro.UpdateSections();
        GetCurrentEnviroEffect()?.UpdateEnviroEffect();
    }
}
