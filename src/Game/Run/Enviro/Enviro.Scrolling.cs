namespace Tormalyn;

/// <summary>
/// The land goes by: what has left the view at its lower edge comes in again at the upper one, as something else.
/// </summary>
public sealed partial class Enviro
{
    /// <summary>A section whose top is below this is out of sight.</summary>
    const float passedY = -3;

    public void UpdateEnviro() => UpdateSections();

    public void UpdateSections()
    {
        if (currentSection.Exists() && nextSection.Exists())
        {
            currentSection.UpdateSection();
            nextSection.UpdateSection();
        }
        if (Game.Clock.isPaused || !Game.PlayerM.Controller.Exists() || !currentSection.Exists()) return;
        if (Game.PlayerM.useRelativeSpeed && !IsAtTheEnd)
        {
            currentSection.Transform.Translate(new Vector3(0, 0, -Game.Clock.deltaTime * Game.PlayerM.RelativeSpeed));
            StackNextSection();
        }
        if (nextSection.Exists() && currentSection.Bounds.Max.Y < passedY && nextSection.settings.type != SectionType.End) Recycle();
    }

    /// <summary>Nothing lies beyond the last section, whoever lets the hero run again: ice that breaks, say.</summary>
    bool IsAtTheEnd => ExitDone && (currentSection?.settings.type == SectionType.Boss || nextSection?.settings.type == SectionType.End);

    public void StackNextSection()
    {
        if (nextSection.Exists() && currentSection.Exists()) PutAbove(nextSection, currentSection);
    }

    void PutAbove(EnviroSection section, EnviroSection below)
    {
        var home = Transform.Position;
        section.SetPosition(home.X, below.Bounds.Max.Y + section.Bounds.Extents.Y, home.Z);
    }

    void Recycle()
    {
        var (passed, coming) = (currentSection!, nextSection!);
        passed.Active(false);
        PutAbove(passed, coming);
        loopIndex = (loopIndex + 1) % CurEnviroDef.loopOrder.Length;
        currentSection = coming;
        currentSection.EnableAnimations(0);

        if (showEndSection)
        {
            (showEndSection, showEventSection) = (false, false);
            SetLastSection(endsWithBoss);
            nextSection?.Active(false);
        }
        else if (showEventSection)
        {
            nextSection = TryForEvent(CurEnviroDef.eventDef, out var scene) ? scene : NextLoop;
            showEventSection = false;
            eventIndex++;
        }
        else nextSection = NextLoop;

        StackNextSection();
        nextSection?.Active(true);
        nextSection?.EnableAnimations(1);
        WantPictures();
    }

    /// <summary>The first choice is always that nothing happens.</summary>
    public bool TryForEvent(EnviroEventDef? def, out EnviroSection? section)
    {
        section = null;
        if (def is null) return false;
        int choice = ZelkUtils.GetWeightedChoiceIndex(def.eventSections, def.eventWeight);
        if (choice <= 0) return false;
        section = GetEventSectionById(def.eventSections[choice]);
        // The hero may still be in the one that would have to come.
        if (!section.Exists() || section == currentSection) return false;
        section.eventType = def.eventTypes[choice];
        return true;
    }

    public void SetLastSection(bool boss) => nextSection = boss && bossSection.Exists() ? bossSection : endSection;

    bool IsNextUnseen => nextSection.Exists() && nextSection.Bounds.Min.Y > maxScreenY;

    /// <summary>
    /// Past each mark on the road a scene may come, at once while the next section is out of sight and otherwise with
    /// the one after it.
    /// </summary>
    public void CheckForEvent(float distance)
    {
        if (CurEnviroDef is not { eventDef: { } scenes, eventDistances: { Length: > 0 } marks }) return;
        // A scene would take the place of the way out.
        if (exitSet || eventIndex >= marks.Length || distance <= marks[eventIndex]) return;
        if (!IsNextUnseen)
        {
            showEventSection = true;
            return;
        }
        if (!TryForEvent(scenes, out var scene)) eventIndex++;
        else if (currentSection!.settings.type == SectionType.Event) showEventSection = true;
        else
        {
            if (nextSection != scene) nextSection!.Active(false);
            nextSection = scene;
            StackNextSection();
            scene!.Active(true);
            eventIndex++;
        }
    }

    /// <summary>Brings the last section in. <see cref="ExitDone"/> tells when it stands.</summary>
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
        if (IsNextUnseen)
        {
            nextSection!.Active(false);
            SetLastSection(boss);
            StackNextSection();
            nextSection!.Active(true);
            nextSection.EnableAnimations(1);
        }
        else
        {
            showEndSection = true;
            var wanted = boss ? SectionType.Boss : SectionType.End;
            while (nextSection!.settings.type != wanted) yield return Wait.Frame;
        }
        StartRoutine(ExitPositioningCR(boss));
    }

    /// <summary>Its top comes to rest at the top of the view, and with it the world.</summary>
    IEnumerator<Wait> ExitPositioningCR(bool boss)
    {
        var last = boss ? bossSection! : endSection!;
        while (last.Bounds.Max.Y > maxScreenY) yield return Wait.Frame;
        last.SetPosition(ExitPosEnd.X, maxScreenY - last.Bounds.Extents.Y, last.Transform.Position.Z);
        ExitDone = true;
        Game.PlayerM.useRelativeSpeed = false;
    }
}
