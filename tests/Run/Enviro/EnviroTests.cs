using Tormalyn;

namespace Tests.Run;

/// <summary>The land that goes by. The hero runs as fast as each test says, and nobody is in his way.</summary>
public class EnviroTests : GameTestBase
{
    const int arena = -2;

    static Enviro Land => Game.EnviroM.CurEnviro!;

    /// <summary>Every scenery that moves.</summary>
    public static TheoryData<int> Moving => [0, 1, 2, 3, 4, 5, 8, 9, 10, 11, 12, 13, 14, 15, 16, arena];

    public EnviroTests()
    {
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(0));
        RunFrames(1);
        Game.PlayerM.useRelativeSpeed = true;
    }

    /// <summary>One frame of the scenery alone. Half a unit a frame is ten times as fast as anybody runs.</summary>
    static void Scroll(float by = 0.5f)
    {
        Game.PlayerM.relativeSpeed = by / Game.Clock.deltaTime;
        Land.UpdateSections();
    }

    [Theory, MemberData(nameof(Moving))]
    public void The_view_is_always_full_and_no_stretch_comes_twice_in_a_row(int id)
    {
        Game.EnviroM.SetEnviroBG(id, resetPos: true);
        var seen = new List<EnviroSection> { Land.currentSection! };
        for (int frame = 0; frame < 800; frame++)
        {
            Scroll();
            var (below, above) = (Land.currentSection!, Land.nextSection!);
            Assert.True(below.Object.IsActive && above.Object.IsActive);
            Assert.Equal(below.Bounds.Max.Y, above.Bounds.Min.Y, 3);
            Assert.True(below.Bounds.Min.Y <= Land.minScreenY + 0.01f && above.Bounds.Max.Y >= Land.maxScreenY,
                $"A gap after {frame} frames");
            if (seen[^1] != below) seen.Add(below);
        }
        Assert.True(seen.Count > 25);
        int[] order = Land.CurEnviroDef.loopOrder;
        int first = seen[0].settings.type == SectionType.Start ? 1 : 0;
        for (int i = first; i < seen.Count; i++) Assert.Equal(order[(i - first) % order.Length], seen[i].id);
    }

    [Theory]
    [InlineData(true, SectionType.Boss)]
    [InlineData(false, SectionType.End)]
    public void The_last_section_comes_to_rest_with_its_top_at_the_top_of_the_view(bool isBoss, SectionType last)
    {
        Game.EnviroM.SetEnviroBG(4, resetPos: true);
        for (int i = 0; i < 5; i++) Scroll();
        Game.PlayerM.SetPlayerVisible(false);
        Land.SetExit(isBoss);
        for (int frame = 0; frame < 400 && !Land.ExitDone; frame++)
        {
            Scroll(0.2f);
            Game.PlayerM.relativeSpeed = 0;
            RunFrames(1);
        }
        Assert.True(Land.ExitDone);
        Assert.False(Game.PlayerM.useRelativeSpeed);
        var section = isBoss ? Land.bossSection! : Land.endSection!;
        Assert.Equal(last, section.settings.type);
        Assert.True(section.Object.IsActive);
        Assert.Equal(Land.maxScreenY, section.Bounds.Max.Y, 3);

        // Also when the hero breaks out of his ice there and runs again.
        Game.PlayerM.useRelativeSpeed = true;
        Scroll();
        Assert.Equal(Land.maxScreenY, section.Bounds.Max.Y, 3);
    }

    [Fact]
    public void A_scene_that_is_due_while_the_next_section_is_in_view_comes_with_the_one_after_it()
    {
        Game.EnviroM.SetEnviroBG(0, resetPos: true);
        Land.CurEnviroDef = new EnviroDef
        {
            loopOrder = [0, 1], eventDistances = [20],
            eventDef = new([-1, 0], [0, 1], [EnviroEventType.None, EnviroEventType.RabbitsFollowVell]),
        };
        Land.CheckForEvent(20);
        Assert.Equal(SectionType.Loop, Land.nextSection!.settings.type);

        while (Land.nextSection.Bounds.Min.Y > Land.maxScreenY) Scroll();
        Land.CheckForEvent(20.1f);
        Assert.Equal(SectionType.Loop, Land.nextSection.settings.type);
        Assert.Equal(0, Land.eventIndex);

        var awaited = Land.nextSection;
        while (Land.currentSection != awaited) Scroll();
        var scene = Land.nextSection;
        Assert.Equal((SectionType.Event, EnviroEventType.RabbitsFollowVell, 1),
            (scene.settings.type, scene.eventType, Land.eventIndex));

        while (!scene.firedEvent) Scroll();
        Assert.True(scene.Bounds.Min.Y < scene.camMinY);
        while (scene.Object.IsActive) Scroll();
        Assert.Equal((EnviroEventType.None, false), (scene.eventType, scene.firedEvent));
    }

    [Fact]
    public void A_new_level_forgets_what_was_due_in_the_last_one()
    {
        Game.EnviroM.SetEnviroBG(0, resetPos: true);
        (Land.showEndSection, Land.showEventSection, Land.ExitDone, Land.exitSet) = (true, true, true, true);
        Game.EnviroM.SetEnviroBG(1, resetPos: true);
        Game.EnviroM.SetEnviroBG(0, resetPos: true);
        Assert.False(Land.showEndSection || Land.showEventSection || Land.ExitDone || Land.exitSet);
    }

    /// <summary>So it is after the tutorial: the hero runs on where he is.</summary>
    [Fact]
    public void A_land_that_goes_on_keeps_its_place_and_its_looks()
    {
        Game.EnviroM.SetEnviroBG(0, resetPos: true);
        for (int i = 0; i < 50; i++) Scroll();
        var before = Looks();
        Game.EnviroM.SetEnviroBG(0, resetPos: false);
        Assert.Equal(before, Looks());

        static List<(string?, Vector3, bool)> Looks() =>
            [.. Land.currentSection!.Object.All<SpriteRenderer>()
                .Select(part => (part.Sprite?.Name, part.Transform.Position, part.Enabled))];
    }

    [Fact]
    public void Running_through_the_land_takes_no_memory()
    {
        Game.EnviroM.SetEnviroBG(13, resetPos: true);
        // Each section looks for its props the first time it is seen, at the end of a frame.
        for (int i = 0; i < 600; i++)
        {
            Scroll();
            RunFrames(1);
        }
        Assert.InRange(MeasureAllocatedBytes(() =>
        {
            for (int i = 0; i < 600; i++) Scroll();
        }), 0, 2000);
    }
}
