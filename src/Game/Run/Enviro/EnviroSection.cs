namespace Tormalyn;

public enum SectionType { Start, End, Loop, Event, Boss }

public class EnviroSectionSettings
{
    public SectionType type;
}

/// <summary>
/// A part of a scrolling background, including its props. It can start an event when it reaches the hero.
/// </summary>
public sealed class EnviroSection : Component, IComparable<EnviroSection>
{
    public EnviroSectionSettings settings = new();
    public Transform? _Background, _Transform, _SpawnPositions, _BreakablesT;

    /// <summary>
    /// Start and end positions for the creatures of an event, in the order of the numbers in their names.
    /// </summary>
    public Transform[]? _StartPositions, _EndPositions;
    public ClickBreakable[]? _Breakables;

    /// <summary>The renderer of the ground. Its size is the size of the section.</summary>
    public Renderer? _BackgroundMR;
    public int id;
    public EnviroEventType eventType;
    public bool firedEvent;
    public float camMinY;
    public EnviroAnimSprite[]? Sprites;

    SpriteRenderer[] spriteRenderers = [];
    VariableSectionPart[] variableParts = [];

    public Bounds Bounds => _BackgroundMR is { } ground ? ground.Bounds : default;

    public void Init()
    {
        camMinY = ZelkUtils.CamToWorldMinY(Camera.Main!);
        _Transform = Transform;
        if (Object.Name.Split('_') is [_, var number, ..]) id = int.Parse(number);
        _Background = Transform.Find("background/solidBG");
        _BackgroundMR = _Background?.Object.Get<Renderer>();
        if (Transform.Find("Entities") is { } entities) ReplacePlaceholders(entities);

        // Collect the animated props later, because the replaced placeholders exist until the end of the frame.
        if (Object.IsActive) StartRoutine(DelayedFunction(CollectSprites));

        _SpawnPositions = Transform.Find("SpawnPositions");
        if (_SpawnPositions is { } spawnPositions)
        {
            var positionsByType = spawnPositions.Children.ToLookup(IsStartPosition);
            _StartPositions = SortByNumber(positionsByType[true], static position => position);
            _EndPositions = SortByNumber(positionsByType[false], static position => position);
        }
        _BreakablesT = Transform.Find("Breakables");
        if (_BreakablesT is { } breakables)
        {
            _Breakables = SortByNumber(breakables.Children, static child => child.Object.Get<ClickBreakable>());
        }
        spriteRenderers = [.. Object.All<SpriteRenderer>(inactive: true)];
        variableParts = [.. Object.All<VariableSectionPart>(inactive: true)];
        ChangeAppearance();

        static bool IsStartPosition(Transform position) =>
            ZelkUtils.RemoveUnderscorePostfix(position.Object.Name) == "Start";
    }

    /// <summary>Returns a value for each child, sorted by the number at the end of the child's name.</summary>
    static T[] SortByNumber<T>(IEnumerable<Transform> children, Func<Transform, T?> getValue) where T : class
    {
        var unsorted = children.ToArray();
        var sorted = new T[unsorted.Length];
        foreach (var child in unsorted)
        {
            int index = ZelkUtils.GetIntPostfix(child.Object.Name);
            bool isValidIndex = index >= 0 && index < sorted.Length;
            if (isValidIndex) sorted[index] = getValue(child)!;
            else Log.Error($"[EnviroSection] The number of {child.Object.Name} is not below {sorted.Length}");
        }
        return sorted;
    }

    /// <summary>Replaces each placeholder with the prop that has the same name.</summary>
    static void ReplacePlaceholders(Transform entities)
    {
        var propTemplates = Game.EnviroM?.enviroElements ?? EnvironmentManager.TemplatesByName();
        foreach (var placeholder in entities.Children.ToArray())
        {
            // The names of copies end with " (1)" or "(Clone)".
            string propName = GetTextBefore('(', GetTextBefore(' ', placeholder.Object.Name));
            if (!propTemplates.TryGetValue(propName, out var template)) continue;

            var prop = World.Clone(template, Vector3.Zero, Quaternion.Identity);
            prop.Transform.Position = placeholder.Position;
            prop.Transform.Rotation = placeholder.Rotation;
            prop.Transform.LocalScale = placeholder.LocalScale;
            prop.Name = propName + "--New--";
            prop.Transform.SetParent(entities);
            World.Destroy(placeholder.Object);
        }
    }

    static string GetTextBefore(char character, string text)
    {
        int index = text.IndexOf(character);
        return index > 0 ? text[..index] : text;
    }

    void CollectSprites() => Sprites = [.. Object.All<EnviroAnimSprite>()];

    /// <summary>Runs an action at the end of the frame.</summary>
    public static IEnumerator<Wait> DelayedFunction(Action function)
    {
        yield return Wait.FrameEnd;
        function();
    }

    public void SetPosition(float x, float y, float z) => Transform.Position = new Vector3(x, y, z);

    public void PreloadTextures()
    {
        foreach (var renderer in spriteRenderers) renderer.Sprite?.Page.Preload();
    }

    void ChangeAppearance()
    {
        foreach (var part in variableParts) part.ChangeAppearance();
    }

    /// <summary>
    /// Shows or hides the section. Changes its appearance each time it is hidden. If it is shown and has an event, the
    /// HUD shows a warning.
    /// </summary>
    public void Active(bool value)
    {
        if (!value && Object.ActiveSelf) ChangeAppearance();
        Object.SetActive(value);

        bool showsWarning = value && eventType != EnviroEventType.None && GameDetails.UseEventWarningText;
        if (!showsWarning) return;
        string? warning = EnviroEventStrings.GetEventTypeString(eventType);
        if (!string.IsNullOrEmpty(warning)) Game.UI.hud.SetEventNear(turnOn: true, warning);
    }

    public void UpdateSection()
    {
        if (eventType != EnviroEventType.None) EventFireCheck();
    }

    /// <summary>Starts the event when the section has reached the lower edge of the screen.</summary>
    public void EventFireCheck()
    {
        if (firedEvent || Bounds.Min.Y >= camMinY) return;
        firedEvent = true;
        Game.UI.hud.SetEventNear(turnOn: false, "");
        Game.FireEnviroEvent(eventType);
    }

    /// <summary>Starts the animations of the props.</summary>
    /// <param name="bank">0 for the section that the hero is in, 1 for the next one.</param>
    public void EnableAnimations(int bank)
    {
        if (Sprites is null) CollectSpritesAndAnimate(bank);
        else Animate(bank);
    }

    void CollectSpritesAndAnimate(int bank) => StartRoutine(DelayedFunction(() =>
    {
        CollectSprites();
        Animate(bank);
    }));

    void Animate(int bank)
    {
        if (Sprites is { Length: > 0 } props) FXManager.FXStartSectionSprites(bank, props);
    }

    protected override void OnDisable()
    {
        firedEvent = false;
        eventType = EnviroEventType.None;
    }

    public int CompareTo(EnviroSection? other) => id.CompareTo(other?.id);
}
