namespace Tormalyn;

/// <summary>Scrolls the sections, and replaces each section that has left the screen.</summary>
public sealed partial class Enviro
{
    /// <summary>A section has left the screen if its upper edge is below this Y position.</summary>
    const float offScreenY = -3;

    /// <summary>
    /// True if the last section has stopped. From then on, the background must stand still, even if the hero starts to
    /// run again, for example because the ice around him breaks.
    /// </summary>
    bool IsAtEnd
    {
        get
        {
            bool showsLastSection = currentSection?.settings.type == SectionType.Boss
                || nextSection?.settings.type == SectionType.End;
            return ExitDone && showsLastSection;
        }
    }

    bool IsNextSectionAboveScreen => nextSection.Exists() && nextSection.Bounds.Min.Y > maxScreenY;

    public void UpdateEnviro() => UpdateSections();

    public void UpdateSections()
    {
        if (currentSection.Exists() && nextSection.Exists())
        {
            currentSection.UpdateSection();
            nextSection.UpdateSection();
        }
        if (Game.Clock.isPaused || !Game.PlayerM.Controller.Exists() || !currentSection.Exists()) return;

        if (Game.PlayerM.useRelativeSpeed && !IsAtEnd)
        {
            float distance = Game.Clock.deltaTime * Game.PlayerM.RelativeSpeed;
            currentSection.Transform.Translate(new Vector3(0, 0, -distance));
            StackNextSection();
        }

        bool isOffScreen = currentSection.Bounds.Max.Y < offScreenY;
        if (isOffScreen && nextSection.Exists() && nextSection.settings.type != SectionType.End) ShowNextSection();
    }

    /// <summary>Moves the next section to the upper edge of the current one.</summary>
    public void StackNextSection()
    {
        if (nextSection.Exists() && currentSection.Exists()) PlaceAbove(nextSection, currentSection);
    }

    void PlaceAbove(EnviroSection section, EnviroSection lowerSection)
    {
        var origin = Transform.Position;
        float y = lowerSection.Bounds.Max.Y + section.Bounds.Extents.Y;
        section.SetPosition(origin.X, y, origin.Z);
    }

    /// <summary>Hides the current section, makes the next one current, and chooses a new next section.</summary>
    void ShowNextSection()
    {
        var oldSection = currentSection!;
        var newSection = nextSection!;
        oldSection.Active(false);
        PlaceAbove(oldSection, newSection);
        loopIndex = (loopIndex + 1) % CurEnviroDef.loopOrder.Length;
        currentSection = newSection;
        currentSection.EnableAnimations(0);

        if (showEndSection)
        {
            showEndSection = false;
            showEventSection = false;
            SetLastSection(endsWithBoss);
            nextSection?.Active(false);
        }
        else if (showEventSection)
        {
            bool hasEvent = TryForEvent(CurEnviroDef.eventDef, out var eventSection);
            nextSection = hasEvent ? eventSection : NextLoopSection;
            showEventSection = false;
            eventIndex++;
        }
        else
        {
            nextSection = NextLoopSection;
        }

        StackNextSection();
        nextSection?.Active(true);
        nextSection?.EnableAnimations(1);
        PreloadNextSections();
    }

    /// <summary>Chooses a random event and returns its section. Returns false if there is no event this time.</summary>
    public bool TryForEvent(EnviroEventDef? def, out EnviroSection? section)
    {
        section = null;
        if (def is null) return false;

        // The first entry of the list means "no event".
        int choice = ZelkUtils.GetWeightedChoiceIndex(def.eventSections, def.eventWeight);
        if (choice <= 0) return false;

        // The section isn't available while the hero is still in it.
        section = GetEventSectionById(def.eventSections[choice]);
        if (!section.Exists() || section == currentSection) return false;
        section.eventType = def.eventTypes[choice];
        return true;
    }

    public void SetLastSection(bool boss) => nextSection = boss && bossSection.Exists() ? bossSection : endSection;

    /// <summary>
    /// Adds the next event section when the hero has passed its distance. This section replaces the next section, or
    /// follows it if the next section is already visible.
    /// </summary>
    public void CheckForEvent(float distance)
    {
        if (CurEnviroDef is not { eventDef: { } eventDef, eventDistances: { Length: > 0 } eventDistances }) return;

        // After SetExit, no event may start, because the event's section could replace the last section of the level.
        if (exitSet || eventIndex >= eventDistances.Length || distance <= eventDistances[eventIndex]) return;

        if (!IsNextSectionAboveScreen)
        {
            showEventSection = true;
            return;
        }

        bool hasEvent = TryForEvent(eventDef, out var eventSection);
        if (!hasEvent)
        {
            eventIndex++;
        }
        else if (currentSection!.settings.type == SectionType.Event)
        {
            showEventSection = true;
        }
        else
        {
            if (nextSection != eventSection) nextSection!.Active(false);
            nextSection = eventSection;
            StackNextSection();
            eventSection!.Active(true);
            eventIndex++;
        }
    }

    /// <summary>
    /// Shows the last section of the level. <see cref="ExitDone"/> is true as soon as it has stopped.
    /// </summary>
    public void SetExit(bool isBossEnding)
    {
        exitSet = true;
        ExitDone = false;
        endsWithBoss = isBossEnding && bossSection.Exists();
        if (!endSection.Exists() || !startSection.Exists() || !nextSection.Exists()) ExitDone = true;
        else StartRoutine(EndSectionCR(endsWithBoss));
    }

    IEnumerator<Wait> EndSectionCR(bool boss)
    {
        if (IsNextSectionAboveScreen)
        {
            nextSection!.Active(false);
            SetLastSection(boss);
            StackNextSection();
            nextSection!.Active(true);
            nextSection.EnableAnimations(1);
        }
        else
        {
            // ShowNextSection adds the last section as soon as there is room for another one.
            showEndSection = true;
            var lastType = boss ? SectionType.Boss : SectionType.End;
            while (nextSection!.settings.type != lastType) yield return Wait.Frame;
        }
        StartRoutine(ExitPositioningCR(boss));
    }

    /// <summary>
    /// Stops the scrolling when the upper edge of the last section has reached the upper edge of the screen.
    /// </summary>
    IEnumerator<Wait> ExitPositioningCR(bool boss)
    {
        var lastSection = boss ? bossSection! : endSection!;
        while (lastSection.Bounds.Max.Y > maxScreenY) yield return Wait.Frame;

        float y = maxScreenY - lastSection.Bounds.Extents.Y;
        lastSection.SetPosition(ExitPosEnd.X, y, lastSection.Transform.Position.Z);
        ExitDone = true;
        Game.PlayerM.useRelativeSpeed = false;
    }
}
