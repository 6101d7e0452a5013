namespace Tormalyn;

public enum SectionType { Start, End, Loop, Event, Boss }

public class EnviroSectionSettings
{
    public SectionType type;
}

/// <summary>
/// One stretch of a scenery, with all that stands in it. One that carries a scene plays it when it has filled the view.
/// </summary>
public sealed class EnviroSection : Component, IComparable<EnviroSection>
{
    public EnviroSectionSettings settings = new();
    public Transform? _Background, _Transform, _SpawnPositions, _BreakablesT;

    /// <summary>Where the creatures of a scene begin and end, by the numbers in their names.</summary>
    public Transform[]? _StartPositions, _EndPositions;
    public ClickBreakable[]? _Breakables;

    /// <summary>The ground. Where it reaches, the section reaches.</summary>
    public Renderer? _BackgroundMR;
    public int id;
    public EnviroEventType eventType;
    public bool firedEvent;
    public float camMinY;
    public EnviroAnimSprite[]? Sprites;

    SpriteRenderer[] pictures = [];
    VariableSectionPart[] changing = [];

    public Bounds Bounds => _BackgroundMR is { } ground ? ground.Bounds : default;

    public void Init()
    {
        camMinY = ZelkUtils.CamToWorldMinY(Camera.Main!);
        _Transform = Transform;
        if (Object.Name.Split('_') is [_, var number, ..]) id = int.Parse(number);
        _Background = Transform.Find("background/solidBG");
        _BackgroundMR = _Background?.Object.Get<Renderer>();
        if (Transform.Find("Entities") is { } entities) ReplacePlaceholders(entities);
        // Its props are told apart only when the exchanged ones are gone.
        if (Object.IsActive) StartRoutine(DelayedFunction(CollectSprites));

        _SpawnPositions = Transform.Find("SpawnPositions");
        if (_SpawnPositions is { } places)
        {
            var isStart = places.Children.ToLookup(static place => ZelkUtils.RemoveUnderscorePostfix(place.Object.Name) == "Start");
            (_StartPositions, _EndPositions) =
                (ByNumber(isStart[true], static place => place), ByNumber(isStart[false], static place => place));
        }
        _BreakablesT = Transform.Find("Breakables");
        if (_BreakablesT is { } breakables) _Breakables = ByNumber(breakables.Children, static place => place.Object.Get<ClickBreakable>());
        pictures = [.. Object.All<SpriteRenderer>(inactive: true)];
        changing = [.. Object.All<VariableSectionPart>(inactive: true)];
        Change();
    }

    static T[] ByNumber<T>(IEnumerable<Transform> places, Func<Transform, T?> take) where T : class
    {
        var all = places.ToArray();
        var slots = new T[all.Length];
        foreach (var place in all)
            if (ZelkUtils.GetIntPostfix(place.Object.Name) is var slot && (uint)slot < slots.Length) slots[slot] = take(place)!;
            else Log.Error($"[EnviroSection] {place.Object.Name} has no place among {slots.Length}");
        return slots;
    }

    /// <summary>A child that is called like a prop becomes that prop.</summary>
    static void ReplacePlaceholders(Transform entities)
    {
        var props = Game.EnviroM?.enviroElements ?? EnvironmentManager.TemplatesByName();
        foreach (var placeholder in entities.Children.ToArray())
        {
            string key = Before(Before(placeholder.Object.Name, ' '), '(');
            if (!props.TryGetValue(key, out var template)) continue;
            var prop = World.Clone(template, Vector3.Zero, Quaternion.Identity);
            (prop.Transform.Position, prop.Transform.Rotation, prop.Transform.LocalScale) =
                (placeholder.Position, placeholder.Rotation, placeholder.LocalScale);
            prop.Name = key + "--New--";
            prop.Transform.SetParent(entities);
            World.Destroy(placeholder.Object);
        }
    }

    static string Before(string name, char mark) => name.IndexOf(mark) is > 0 and var end ? name[..end] : name;

    void CollectSprites() => Sprites = [.. Object.All<EnviroAnimSprite>()];

    public static IEnumerator<Wait> DelayedFunction(Action function)
    {
        yield return Wait.FrameEnd;
        function();
    }

    public void SetPosition(float x, float y, float z) => Transform.Position = new Vector3(x, y, z);

    /// <summary>Has the pictures fetched before they are seen.</summary>
    public void PreloadTextures()
    {
        foreach (var picture in pictures) picture.Sprite?.Page.Preload();
    }

    void Change()
    {
        foreach (var part in changing) part.ChangeAppearance();
    }

    public void Active(bool value)
    {
        if (!value && Object.ActiveSelf) Change();
        Object.SetActive(value);
        if (!value || eventType == EnviroEventType.None || !GameDetails.UseEventWarningText) return;
        if (EnviroEventStrings.GetEventTypeString(eventType) is { Length: > 0 } warning) Game.UI.hud.SetEventNear(turnOn: true, warning);
    }

    public void UpdateSection()
    {
        if (eventType != EnviroEventType.None) EventFireCheck();
    }

    public void EventFireCheck()
    {
        if (firedEvent || Bounds.Min.Y >= camMinY) return;
        firedEvent = true;
        Game.UI.hud.SetEventNear(turnOn: false, "");
        Game.FireEnviroEvent(eventType);
    }

    /// <summary>Bank 0 is for the section that the hero is in, bank 1 for the next.</summary>
    public void EnableAnimations(int bank)
    {
        if (Sprites is null) AnimateLater(bank);
        else Animate(bank);
    }

    void AnimateLater(int bank) => StartRoutine(DelayedFunction(() =>
    {
        CollectSprites();
        Animate(bank);
    }));

    void Animate(int bank)
    {
        if (Sprites is { Length: > 0 } props) FXManager.FXStartSectionSprites(bank, props);
    }

    protected override void OnDisable() => (firedEvent, eventType) = (false, EnviroEventType.None);

    public int CompareTo(EnviroSection? other) => id.CompareTo(other?.id);
}
