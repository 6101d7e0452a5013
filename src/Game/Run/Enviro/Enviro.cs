namespace Tormalyn;

/// <summary>
/// The scrolling background of an area. It consists of sections. Two of them are visible at a time, one above the
/// other, and move down the screen while the hero runs.
/// </summary>
public sealed partial class Enviro : Component, IComparable<Enviro>
{
    public int id;

    /// <summary>The X value is the position where the last section stops.</summary>
    public Vector2 ExitPosEnd;
    public SpriteRenderer[] EntranceSpriteRenderers = [];

    /// <summary>Sprites that appear when the level has been won.</summary>
    public List<SpriteRenderer>? HiddenSprites = [];

    /// <summary>True if the last section has stopped, so that the boss or the end of the level can follow.</summary>
    public bool ExitDone;

    /// <summary>True from the moment when <see cref="SetExit"/> was called for this level.</summary>
    public bool exitSet;

    public EnviroEffect? EnvEffect;
    public EnviroDef CurEnviroDef = new();

    public List<EnviroSection> loopSections = [], eventSections = [];
    public EnviroSection? startSection, endSection, bossSection, currentSection, nextSection;

    /// <summary>If true, the next section that is added is the last section of the level.</summary>
    public bool showEndSection;

    /// <summary>If true, the next section that is added has an event.</summary>
    public bool showEventSection;
    bool endsWithBoss;
    public int loopIndex, eventIndex;

    /// <summary>The lower and upper edge of the screen in world units.</summary>
    public float minScreenY, maxScreenY;

    EnviroSection? NextLoopSection
    {
        get
        {
            int[] order = CurEnviroDef.loopOrder;
            return GetLoopSectionById(order[loopIndex % order.Length]);
        }
    }

    public void Init(bool initSections)
    {
        var camera = Camera.Main!;
        float centerX = (int)Camera.ScreenWidth / 2;
        minScreenY = camera.ScreenToWorld(new Vector2(centerX, 0)).Y;
        maxScreenY = camera.ScreenToWorld(new Vector2(centerX, Camera.ScreenHeight)).Y;

        loopSections = [];
        eventSections = [];
        foreach (var section in Object.All<EnviroSection>(inactive: true).ToArray())
        {
            if (initSections) section.Init();
            switch (section.settings.type)
            {
                case SectionType.Start:
                    startSection = section;
                    break;
                case SectionType.End:
                    endSection = section;
                    break;
                case SectionType.Loop:
                    loopSections.Add(section);
                    break;
                case SectionType.Event:
                    eventSections.Add(section);
                    break;
                case SectionType.Boss:
                    bossSection = section;
                    break;
            }
        }
    }

    /// <summary>Shows the first sections of a level.</summary>
    public void ResetPos()
    {
        SetAllSectionsFalse();
        ExitDone = false;
        exitSet = false;
        showEndSection = false;
        showEventSection = false;
        loopIndex = 0;
        eventIndex = 0;
        if (loopSections.Count >= 2) ChooseFirstSections();

        if (currentSection.Exists())
        {
            currentSection.Active(true);
            float y = minScreenY + currentSection.Bounds.Extents.Y;
            currentSection.SetPosition(0, y, currentSection.Transform.Position.Z);
        }
        if (nextSection.Exists())
        {
            nextSection.Active(true);
            StackNextSection();
        }
        if (!currentSection.Exists() || !nextSection.Exists()) return;
        currentSection.EnableAnimations(0);
        nextSection.EnableAnimations(1);
        PreloadNextSections();
    }

    void ChooseFirstSections()
    {
        bool skipsStart = Game.LevelM.Exists() && Game.LevelM.curLevelDef is { ignoreStartSection: true };
        if (startSection.Exists() && !skipsStart)
        {
            currentSection = startSection;
        }
        else
        {
            currentSection = GetLoopSectionById(CurEnviroDef.loopOrder[loopIndex]);
            loopIndex++;
        }
        nextSection = NextLoopSection;
    }

    /// <summary>Loads the textures of all sections that can appear next, before they are visible.</summary>
    void PreloadNextSections()
    {
        NextLoopSection?.PreloadTextures();
        foreach (var section in eventSections) section.PreloadTextures();
        endSection?.PreloadTextures();
        bossSection?.PreloadTextures();
    }

    /// <summary>Hides all sections.</summary>
    public void SetAllSectionsFalse()
    {
        foreach (var section in loopSections) section.Active(false);
        foreach (var section in eventSections) section.Active(false);
        startSection?.Active(false);
        endSection?.Active(false);
        bossSection?.Active(false);
    }

    public EnviroSection? GetLoopSectionById(int id) => FindSection(loopSections, id);
    public EnviroSection? GetEventSectionById(int id) => FindSection(eventSections, id);

    static EnviroSection? FindSection(List<EnviroSection> sections, int id)
    {
        foreach (var section in sections)
        {
            if (section.id == id) return section;
        }
        return null;
    }

    public void UnhideHiddenSprites()
    {
        if (HiddenSprites is null) return;
        foreach (var sprite in HiddenSprites) sprite.Object.SetActive(true);
        HiddenSprites.Clear();
    }

    public void FlipEntrance(bool flip)
    {
        foreach (var sprite in EntranceSpriteRenderers) sprite.FlipY = flip;
    }

    /// <summary>Does nothing, because the draw order of sprites already depends on their Y position.</summary>
    public void SetOverlappingSprites() { }

    public int CompareTo(Enviro? other) => id.CompareTo(other?.id);
}
