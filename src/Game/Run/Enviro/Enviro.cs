namespace Tormalyn;

/// <summary>
/// One scenery: stretches of land of which two are on show, one above the other. They go down the screen as the hero
/// runs up.
/// </summary>
public sealed partial class Enviro : Component, IComparable<Enviro>
{
    public int id;

    /// <summary>Its x is where the last section comes to rest.</summary>
    public Vector2 ExitPosEnd;
    public SpriteRenderer[] EntranceSpriteRenderers = [];

    /// <summary>They come out when the level has been won.</summary>
    public List<SpriteRenderer>? HiddenSprites = [];

    /// <summary>The last section stands still, and whatever ends the level may begin.</summary>
    public bool ExitDone;

    /// <summary>The way out of this level has been asked for.</summary>
    public bool exitSet;

    public EnviroEffect? EnvEffect;
    public EnviroDef CurEnviroDef = new();

    public List<EnviroSection> loopSections = [], eventSections = [];
    public EnviroSection? startSection, endSection, bossSection, currentSection, nextSection;

    /// <summary>What the next change of sections has to bring.</summary>
    public bool showEndSection, showEventSection;
    bool endsWithBoss;
    public int loopIndex, eventIndex;

    /// <summary>The edges of the view.</summary>
    public float minScreenY, maxScreenY;

    public void Init(bool initSections)
    {
        var camera = Camera.Main!;
        float middle = (int)Camera.ScreenWidth / 2;
        minScreenY = camera.ScreenToWorld(new Vector2(middle, 0)).Y;
        maxScreenY = camera.ScreenToWorld(new Vector2(middle, Camera.ScreenHeight)).Y;

        (loopSections, eventSections) = ([], []);
        foreach (var section in Object.All<EnviroSection>(inactive: true).ToArray())
        {
            if (initSections) section.Init();
            switch (section.settings.type)
            {
                case SectionType.Start: startSection = section; break;
                case SectionType.End: endSection = section; break;
                case SectionType.Loop: loopSections.Add(section); break;
                case SectionType.Event: eventSections.Add(section); break;
                case SectionType.Boss: bossSection = section; break;
            }
        }
    }

    /// <summary>To the beginning of a level.</summary>
    public void ResetPos()
    {
        SetAllSectionsFalse();
        (ExitDone, exitSet, showEndSection, showEventSection) = (false, false, false, false);
        (loopIndex, eventIndex) = (0, 0);
        if (loopSections.Count >= 2)
        {
            bool skipsStart = Game.LevelM.Exists() && Game.LevelM.curLevelDef is { ignoreStartSection: true };
            currentSection = startSection.Exists() && !skipsStart ? startSection : GetLoopSectionById(CurEnviroDef.loopOrder[loopIndex++]);
            nextSection = NextLoop;
        }
        if (currentSection.Exists())
        {
            currentSection.Active(true);
            currentSection.SetPosition(0, minScreenY + currentSection.Bounds.Extents.Y, currentSection.Transform.Position.Z);
        }
        if (nextSection.Exists())
        {
            nextSection.Active(true);
            StackNextSection();
        }
        if (!currentSection.Exists() || !nextSection.Exists()) return;
        currentSection.EnableAnimations(0);
        nextSection.EnableAnimations(1);
        WantPictures();
    }

    EnviroSection? NextLoop => GetLoopSectionById(CurEnviroDef.loopOrder[loopIndex % CurEnviroDef.loopOrder.Length]);

    /// <summary>Whatever may come next is on the graphics card before it is seen.</summary>
    void WantPictures()
    {
        NextLoop?.PreloadTextures();
        foreach (var section in eventSections) section.PreloadTextures();
        endSection?.PreloadTextures();
        bossSection?.PreloadTextures();
    }

    public void SetAllSectionsFalse()
    {
        foreach (var section in loopSections) section.Active(false);
        foreach (var section in eventSections) section.Active(false);
        startSection?.Active(false);
        endSection?.Active(false);
        bossSection?.Active(false);
    }

    public EnviroSection? GetLoopSectionById(int id) => WithId(loopSections, id);
    public EnviroSection? GetEventSectionById(int id) => WithId(eventSections, id);

    static EnviroSection? WithId(List<EnviroSection> sections, int id)
    {
        foreach (var section in sections)
            if (section.id == id) return section;
        return null;
    }

    /// <summary>What the way out has to show for the victor.</summary>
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

    /// <summary>Nothing overlaps: whoever stands lower is drawn in front.</summary>
    public void SetOverlappingSprites() { }

    public int CompareTo(Enviro? other) => id.CompareTo(other?.id);
}
