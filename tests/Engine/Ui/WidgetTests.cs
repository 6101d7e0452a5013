/*
 * Tests the widget system from input to drawing: touch, sorting, opacity, layout, scrolling,
 * sliders and tweens. A test usually builds nodes under Root with Add, feeds the pointer through
 * Finger or Input, and runs frames so that the engine handles it. It then checks the recorded
 * events, the topmost object or the widget's own values. Recorded events pile up until
 * AssertEvents compares and clears them, so each such check covers only what happened since the
 * previous one.
 */
namespace Tests.Engine;

public class WidgetTests : WidgetTestBase
{
    [Fact]
    public void Only_the_topmost_button_receives_a_tap()
    {
        // The lower button spans x from -200 to 200 and the upper one from 0 to 200, so the tap at
        // x = 100 lies on both, and x = -150 only on the lower one.
        var below = Add(CreateButton("below", size: (400, 400)));
        Add(CreateButton("above", (100, 0)));
        Finger.Tap("above");
        AssertEvents("above over", "above down", "above up", "above click");

        Input.MovePointer(ToScreen(-150, 0));
        RunFrames(1);
        AssertEvents("above out", "below over");
        Assert.Equal(below, Touch.ObjectUnderPointer);

        // Here x = 500 is beyond both buttons, so no widget is under the pointer.
        Input.MovePointer(ToScreen(500, 0));
        RunFrames(1);
        Assert.False(Touch.IsOverWidget);
    }

    [Theory]
    [InlineData("object is inactive", false)]
    [InlineData("touch area is disabled", false)]
    [InlineData("covered", false)]
    [InlineData("button component is disabled", true)]
    [InlineData("invisible", false)]
    public void Button_can_be_clicked_only_while_active_visible_and_uncovered(string state, bool canBeClicked)
    {
        var button = Add(CreateButton("button"));
        switch (state)
        {
            case "object is inactive":
                button.SetActive(false);
                break;
            case "touch area is disabled":
                button.Get<TouchArea>()!.Enabled = false;
                break;
            case "covered":
                // The cover fills the whole 1536 x 2048 screen. It has the same depth as the
                // button but is added later, which puts it in front.
                Add(new Box("cover", size: (1536, 2048)) { With<TouchArea>() });
                break;
            case "button component is disabled":
                // Disabling the component that receives the events doesn't stop them. Only the
                // touch area decides whether the button can be hit, so the click is still
                // recorded.
                button.Get<EventRecorder>()!.Enabled = false;
                break;
            case "invisible":
                button.Get<Widget>()!.Alpha = 0;
                break;
        }
        // Finger.Tap would fail by itself when the button can't be hit, so the tap goes to a bare
        // position. TapAt runs no frames, and the test has to do so.
        Finger.TapAt(ToScreen(0, 0));
        RunFrames(2);
        Assert.Equal(canBeClicked, RecordedEvents.Contains("button click"));
    }

    [Fact]
    public void Button_that_disappears_while_pressed_is_not_clicked()
    {
        var button = Add(CreateButton("button"));
        // The button vanishes inside its own press event. It still gets "up" and "out", so that it
        // isn't left in a pressed or hovered state, but no click.
        button.Get<EventRecorder>()!.Pressed = () => button.SetActive(false);
        Finger.TapAt(ToScreen(0, 0));
        RunFrames(3);
        AssertEvents("button over", "button down", "button up", "button out");

        // A destroyed button, unlike an inactive one, gets nothing more after "down". The pointer
        // still rests on the centre from the first tap, so pressing it is enough.
        button.Get<EventRecorder>()!.Pressed = button.Destroy;
        button.SetActive(true);
        Input.PressPointer();
        Input.ReleasePointer();
        RunFrames(3);
        AssertEvents("button over", "button down");
    }

    [Fact]
    public void Button_held_while_the_window_loses_focus_is_not_clicked()
    {
        Add(CreateButton("button"));
        Input.MovePointer(ToScreen(0, 0));
        Input.PressPointer();
        // ReleaseAll stands for the loss of focus and ends the press without a click. The real
        // release that follows must not cause a second "up".
        Input.ReleaseAll();
        Input.ReleasePointer();
        RunFrames(4);
        AssertEvents("button over", "button down", "button up");
    }

    [Fact]
    public void Keys_held_while_the_window_loses_focus_are_released()
    {
        Input.Press(Key.D);
        RunFrames(2);
        Assert.True(Input.IsHeld(Key.D));

        Input.ReleaseAll();
        RunFrames(2);
        Assert.False(Input.IsHeld(Key.D));
    }

    [Fact]
    public void Drag_drops_on_the_object_under_the_pointer_and_does_not_click()
    {
        Add(CreateButton("card", (-300, 0)));
        Add(CreateButton("slot", (300, 0)));
        // The drag ends 600 pixels to the right, on the slot. The card hears "left by" with its
        // own name because it is also the dragged object. Hover changes only after the drop, so
        // "card out" and "slot over" come last.
        Finger.Drag(ToScreen(-300, 0), new(600, 0));
        RunFrames(1);
        AssertEvents("card over", "card down", "card drag", "card left by card", "card up", "slot drop", "card out",
            "slot over");

        // The slot spans x from 200 to 400, so a drag from 300 to 360 stays on it. That is far
        // enough to count as a drag and suppress the click, but there is no drop on the slot
        // itself.
        Finger.Drag(ToScreen(300, 0), new(60, 0));
        AssertEvents("slot down", "slot drag", "slot up");

        // A pointer that moves only a little still clicks.
        Finger.Drag(ToScreen(300, 0), new(20, 0));
        AssertEvents("slot down", "slot up", "slot click");
    }

    [Fact]
    public void Layers_and_sprites_are_sorted_together_and_layer_depth_comes_before_widget_depth()
    {
        // The sprite's order is compared with the layers' depths: 200 beats 150, but 120 doesn't.
        // With the sprite at 0, layer 120 beats layer 100 although its button has the lower depth.
        // Only when both layers are at 100 do the button depths decide, and 50 beats 0.
        var highLayer = Add(CreateLayer("high", layerDepth: 200, buttonDepth: 0));
        Add(CreateLayer("low", layerDepth: 100, buttonDepth: 50));
        var sprite = Add(new("sprite")
        {
            With<SpriteRenderer>(renderer =>
            {
                renderer.Size = new(100, 100);
                renderer.Order = 150;
            }),
            With<TouchArea>(area => area.Size = new(100, 100)),
        });
        Assert.Equal("high", GetTopmostName(0, 0));
        highLayer.Get<Layer>()!.Depth = 120;
        Assert.Equal("sprite", GetTopmostName(0, 0));
        sprite.Get<SpriteRenderer>()!.Order = 0;
        Assert.Equal("high", GetTopmostName(0, 0));
        highLayer.Get<Layer>()!.Depth = 100;
        Assert.Equal("low", GetTopmostName(0, 0));

        static Node CreateLayer(string name, int layerDepth, int buttonDepth) => new(name + "Layer")
        {
            With<Layer>(layer => layer.Depth = layerDepth),
            CreateButton(name, depth: buttonDepth),
        };
    }

    [Fact]
    public void Reenabled_widget_returns_to_its_place_in_the_drawing_order()
    {
        var below = Add(CreateButton("below"));
        Add(CreateButton("above"));
        // Both buttons have the same depth, so the later one is in front. Switching the first off
        // and on must not move it behind the second in that order, or it would come out on top.
        below.SetActive(false);
        below.SetActive(true);
        Assert.Equal("above", GetTopmostName(0, 0));
    }

    [Fact]
    public void Opacity_is_the_product_of_the_clamped_alpha_of_a_widget_and_its_parents()
    {
        var panel = Add(new("panel")
        {
            With<Layer>(layer => layer.Alpha = 0.5f),
            new Box("box", alpha: 4) { new("group") { new Image("image", "a", alpha: 0.5f) } },
        });
        var box = panel.Get<Widget>("box");
        var image = panel.Get<Picture>("box/group/image");
        // The panel's 0.5, the box's 4 clamped to 1 and the image's 0.5 give 0.25. The group
        // between them has no alpha and changes nothing. Clamping applies only to the product, as
        // box.Alpha still reads 4.
        Assert.Equal(0.25f, image.Opacity);
        Assert.Equal(4, box.Alpha);
        box.Alpha = 0.5f;
        Assert.Equal(0.125f, image.Opacity);
        box.Alpha = -1;
        Assert.Equal(0, image.Opacity);
        // Outside the panel, the image keeps only its own alpha of 0.5.
        image.Transform.SetParent(Root, keepWorld: false);
        Assert.Equal(0.5f, image.Opacity);
    }

    [Fact]
    public void Widget_corners_start_at_the_bottom_left_and_anchors_move_the_widget()
    {
        var widget = Add(new Box("banner", size: (200, 100), pivot: Pivot.TopLeft)).Get<Widget>()!;
        // With the pivot at the top left, the widget extends right and down from its position. The
        // corners run clockwise: bottom left, top left, top right, bottom right.
        Assert.Equal([ToWorld(0, -100), ToWorld(0, 0), ToWorld(200, 0), ToWorld(200, -100)], widget.Corners);
        Assert.Equal(ToWorld(100, -50), widget.Center);
        // Offsets count from the left and bottom screen edges: the left side is 768 pixels in, and
        // the bottom side is at 1024 - 100 = 924.
        Assert.Equal((768, 924), (widget.LeftAnchor.Offset, widget.BottomAnchor.Offset));

        widget.LeftAnchor.Offset = -880;
        widget.BottomAnchor.Offset = 10;
        // The left side lands at -768 - 880 and the bottom at -1024 + 10. The position is that of
        // the top left pivot, so the height of 100 is added.
        Assert.Equal(new Vector3(-768 - 880, -1024 + 10 + 100, 0), widget.Transform.LocalPosition);

        static Vector3 ToWorld(float x, float y) => new(x / 1024, y / 1024, 0);
    }

    [Theory]
    [InlineData(0.25f, 0.25f)]
    [InlineData(1.4f, 1)]
    [InlineData(-0.2f, 0)]
    public void Fill_amount_is_the_drawn_fraction_of_a_picture_for_every_fill_type(float amount, float drawnFraction)
    {
        var picture = Add(new Image("image", "a", size: (400, 200))).Get<Picture>()!;
        picture.FillAmount = amount;
        foreach (var fill in Enum.GetValues<Fill>())
        {
            picture.Fill = fill;
            // Amounts outside 0 to 1 are clamped. For 0.25, a quarter of 400 x 200 is 20,000
            // square pixels, whatever shape the fill type cuts out.
            Assert.Equal(drawnFraction * 400 * 200, MeasureDrawnArea(), 1f);
        }
        picture.SpriteName = "";
        Assert.Equal(0, MeasureDrawnArea());
    }

    /// <summary>Returns the total area of all drawn sprites, in pixels.</summary>
    static float MeasureDrawnArea()
    {
        var list = new DrawList();
        list.Collect();
        float area = 0;
        // Every four corners form one quad. A fill may consist of several, so their areas are
        // added up. The area is signed, and quads with opposite winding would cancel each other
        // out.
        for (int i = 0; i < list.Corners.Length; i += 4)
        {
            // The area of a polygon is half the sum of the cross products of its neighboring corners.
            for (int corner = 0; corner < 4; corner++)
            {
                var a = list.Corners[i + corner];
                // The modulo joins the last corner to the first and closes the outline.
                var b = list.Corners[i + (corner + 1) % 4];
                area += (a.X * b.Y - b.X * a.Y) / 2;
            }
        }
        return area;
    }

    [Fact]
    public void Grid_leaves_no_gaps_for_hidden_cells()
    {
        var gridObject = Add(new("grid")
        {
            With<Grid>(grid =>
            {
                grid.CellWidth = 100;
                grid.CellHeight = 50;
                grid.Columns = 2;
                grid.Pivot = Pivot.Top;
            }),
            new("a"),
            new("b"),
            new("hidden", active: false),
            new("c"),
        });
        var grid = gridObject.Get<Grid>()!;
        RunFrames(1);
        // Cells are 100 x 50 and hang from the top centre, so the first row is at x = -50 and 50
        // and y = -25. The single cell in the last row is centred at x = 0.
        Assert.Equal("a-50,-25 b50,-25 c0,-75", DescribeCells());

        gridObject.GetChild("a").Destroy();
        gridObject.GetChild("hidden").SetActive(true);
        grid.Reposition();
        RunFrames(1);
        Assert.Equal("b-50,-25 hidden50,-25 c0,-75", DescribeCells());

        gridObject.GetChild("b").SetActive(false);
        grid.Reposition();
        RunFrames(1);
        Assert.Equal("hidden-50,-25 c50,-25", DescribeCells());

        string DescribeCells() => string.Join(" ", gridObject.Transform.Children
            .Where(cell => cell.Object.ActiveSelf)
            .Select(cell => $"{cell.Object.Name}{cell.LocalPosition.X},{cell.LocalPosition.Y}"));
    }

    [Fact]
    public void List_can_be_scrolled_and_only_its_visible_rows_can_be_touched()
    {
        Add(new Scroll("scroll", (0, 0), (400, 300))
        {
            new("grid", at: (-200, 150))
            {
                With<Grid>(grid =>
                {
                    grid.CellWidth = 400;
                    grid.CellHeight = 100;
                    grid.Columns = 1;
                }),
                Each(Enumerable.Range(0, 10).Select(i => CreateButton($"row{i}", size: (400, 100)))),
            },
        });
        var view = World.Get<ScrollView>("scroll");
        RunFrames(2);
        // The view spans y from -150 to 150 and shows three of the ten rows. Row 3 would be
        // centred at -200, but it is cut off and can't be hit.
        Assert.Equal("row0", GetTopmostName(0, 100));
        Assert.Equal("row2", GetTopmostName(0, -100));
        Assert.Equal("nothing", GetTopmostName(0, -200));

        Finger.Drag(ToScreen(0, -100), new(0, 250));
        Assert.DoesNotContain(RecordedEvents, line => line.EndsWith("click"));
        float progressAfterDrag = view.Progress;
        // The rows are 1000 pixels high and the view 300, so 700 can be scrolled. Dragging by 250
        // gives about 0.36.
        Assert.InRange(progressAfterDrag, 0.3f, 0.5f);
        RunSeconds(2);
        Assert.True(view.Progress > progressAfterDrag + 0.05f, "The list doesn't keep moving after the drag.");
        Assert.Equal("nothing", GetTopmostName(0, 200));

        view.CenterOn(World.GetChild("row5").Transform);
        RunSeconds(1);
        Assert.Equal("row5", GetTopmostName(0, 0));
        Input.TurnWheel(-20);
        RunSeconds(1);
        // The wheel turn is larger than the rest of the list, and progress stops at 1.
        Assert.Equal((1, "row9"), (view.Progress, GetTopmostName(0, -100)));
        view.ResetPosition();
        Assert.Equal((0, "row0"), (view.Progress, GetTopmostName(0, 100)));
    }

    [Fact]
    public void Slider_follows_the_pointer()
    {
        int changeCount = 0;
        var slider = Add(new Box("slider", size: (400, 40))
        {
            new Image("fill", "a", size: (400, 40)),
            With<Slider>(slider => slider.ValueChanged = () => changeCount++),
        }).Get<Slider>()!;
        slider.Value = 1;
        Finger.Drag(ToScreen(-100, 0), new(200, 0));
        // The slider spans x from -200 to 200. The drag ends at x = 100, which is 300 of 400
        // pixels.
        Assert.Equal(0.75f, slider.Value, 0.001f);
        Assert.Equal(0.75f, slider.Bar!.FillAmount, 0.001f);
        // The upper limit allows one change for setting the value, one for the press and one for
        // each of the ten steps of the drag.
        Assert.InRange(changeCount, 2, 12);
    }

    [Fact]
    public void Tween_keeps_running_if_its_values_are_set_in_every_frame()
    {
        var widget = Add(new Box("box")
        {
            With<AlphaTween>(tween =>
            {
                tween.RepeatMode = RepeatMode.PingPong;
                tween.Duration = 0.5f;
            }),
        }).Get<Widget>()!;
        var tween = widget.Get<AlphaTween>()!;
        float minAlpha = 1;
        float maxAlpha = 0;
        // At 60 frames per second, 90 frames last 1.5 seconds, enough for three passes of 0.5
        // seconds. If setting the values restarted the tween, alpha would never get far from its
        // start.
        for (int i = 0; i < 90; i++)
        {
            tween.From = 0.2f;
            tween.To = 1;
            tween.Duration = 0.5f;
            RunFrames(1);
            minAlpha = MathF.Min(minAlpha, widget.Alpha);
            maxAlpha = MathF.Max(maxAlpha, widget.Alpha);
        }
        Assert.Equal(0.2f, MathF.Round(minAlpha, 1));
        Assert.Equal(1f, MathF.Round(maxAlpha, 1));
    }

    [Fact]
    public void Tween_finishes_once_at_its_target_in_each_direction()
    {
        int finishedCount = 0;
        var tween = Add(new("box")
        {
            With<PositionTween>(tween =>
            {
                tween.To = new(100, 0, 0);
                tween.Duration = 0.25f;
                tween.Finished = () => finishedCount++;
            }),
        }).Get<PositionTween>()!;
        // Running for twice the duration would reveal a second call of Finished.
        RunSeconds(0.5f);
        Assert.Equal((1, 100f, false), (finishedCount, tween.Transform.LocalPosition.X, tween.Enabled));
        tween.PlayReverse();
        RunSeconds(0.5f);
        Assert.Equal((2, 0f), (finishedCount, tween.Transform.LocalPosition.X));
        tween.Restart();
        RunSeconds(0.5f);
        Assert.Equal((3, 100f), (finishedCount, tween.Transform.LocalPosition.X));
    }

    [Fact]
    public void Unchanged_screen_allocates_no_memory()
    {
        Add(new Scroll("scroll", (0, 0), (1000, 1000)) { Each(Enumerable.Range(0, 60).Select(CreateCell)) });
        Input.MovePointer(ToScreen(0, 0));
        var list = new DrawList();
        // The first frames may still create objects and grow buffers, so they run before the
        // measurement.
        RunAndDraw(frames: 50);
        Assert.Equal(0, MeasureAllocatedBytes(() => RunAndDraw(frames: 50)));

        void RunAndDraw(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                World.Step();
                list.Collect();
            }
        }

        // Cells fill rows of eight, 100 pixels apart: index 10 is in column 2 of row 1, at (200,
        // 100).
        static Node CreateCell(int index) => new Image("cell", "a", (index % 8 * 100, index / 8 * 100), (90, 90))
        {
            With<TouchArea>(),
            new Text("label", $"[FF0000]{index}[-] gold", outline: Color.Black, box: (80, 50)),
            new Image("ring", "a", size: (50, 50), setUp: picture =>
            {
                picture.Fill = Fill.Clockwise;
                picture.FillAmount = 0.4f;
            }),
        };
    }
}
