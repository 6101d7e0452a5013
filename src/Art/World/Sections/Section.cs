namespace Art;

/// <summary>The kinds of road sections. Their names are part of the sprites' names.</summary>
enum SectionKind { Start, Loop0, Loop1, End, Boss, Loop2, Loop3, Loop4, Loop5, Event0, Event1 }

/// <summary>
/// One section of the road, from y = 0 at the bottom to -Height at the top. The game joins sections of an area in any
/// order. So everything that crosses the top or bottom edge is the same in all sections of an area, and is drawn at
/// both ends.
/// </summary>
sealed class Section(Area area, SectionKind kind, Pen pen)
{
    public const float Width = 1536;
    public const float Height = 2048;
    public const float Middle = Width / 2;

    /// <summary>The y position of the center of the round place where a boss waits.</summary>
    public const float BossCenterY = -900;

    /// <summary>
    /// The height at the top in which all sections look the same, since things there may cross the edge.
    /// </summary>
    const float sharedTopHeight = 470;

    /// <summary>
    /// The height at the bottom in which all sections look the same, since things there may cross the edge.
    /// </summary>
    const float sharedBottomHeight = 190;

    readonly List<(float Y, Action Draw)> uprightObjects = [];
    readonly List<SKPath> shadows = [];
    readonly List<(SKRect VisibleArea, float FootY)> landmarks = [];
    readonly List<SKRect> clearAreas = [];

    public Area Area => area;
    public SectionKind Kind => kind;
    public Pen Pen => pen;
    public SKCanvas Canvas => pen.Canvas;

    public void Draw()
    {
        Canvas.Save();
        Canvas.ClipRect(new SKRect(0, -Height, Width, 0));
        area.Scenery.DrawFloor(this);
        area.Scenery.DrawLandmarks(this);
        area.Scenery.DrawRoadside(this);
        DrawShadows();
        DrawUprightObjects();
        area.Scenery.DrawLight(this);
        Canvas.Restore();
    }

    // The edges of the road wind a little, and more in the middle of a section. For a boss, they open into a round
    // place.

    public float GetLeftEdge(float y) =>
        GetRoadCenter(y) - GetHalfWidth(y) + GetEdgeOffset(y, 1) * area.RoadCurviness;

    public float GetRightEdge(float y) =>
        GetRoadCenter(y) + GetHalfWidth(y) + GetEdgeOffset(y, 2) * area.RoadCurviness;

    public float GetEdge(int side, float y) => side < 0 ? GetLeftEdge(y) : GetRightEdge(y);

    float GetRoadCenter(float y) =>
        Middle + area.RoadCurviness * GetVariation(y) * 42 * Sin(y / Height * 2 * PI + (int)kind * 2.1f);

    float GetHalfWidth(float y)
    {
        const float road = 462;
        const float bossPlaceWidth = 665;
        const float bossPlaceHeight = 640;
        float distance = y - BossCenterY;
        bool isAtBossPlace = kind == SectionKind.Boss && Abs(distance) < bossPlaceHeight;
        if (!isAtBossPlace) return road;

        // The high power joins the circle and the road with a soft curve.
        float circle = bossPlaceWidth * Sqrt(1 - distance * distance / (bossPlaceHeight * bossPlaceHeight));
        return Pow(Pow(road, 9) + Pow(circle, 9), 1 / 9f);
    }

    /// <summary>
    /// Returns how far an edge of the road deviates at <paramref name="y"/>. The pattern repeats after the height of a
    /// section.
    /// </summary>
    public static float GetEdgeOffset(float y, int seed)
    {
        float angle = y / Height * 2 * PI;
        return 11 * Sin(angle * 2 + seed * 1.7f)
            + 8 * Sin(angle * 5 + seed * 2.9f)
            + 5 * Sin(angle * 11 + seed * 4.1f);
    }

    /// <summary>
    /// Returns smooth noise from -1 to 1 with <paramref name="cellCount"/> changes per section. It repeats after the
    /// height of a section.
    /// </summary>
    public static float GetNoise(float y, int seed, int cellCount)
    {
        float position = y / Height * cellCount;
        int cell = (int)Floor(position);
        float before = GetValue(cell);
        float after = GetValue(cell + 1);
        return before + (after - before) * Ease(position - cell);

        float GetValue(int i)
        {
            int wrappedCell = (i % cellCount + cellCount) % cellCount;
            return Sin((wrappedCell + 1) * 127.1f + seed * 311.7f) * 43758.547f % 1;
        }
    }

    /// <summary>Returns 0 where sections meet, and 1 in the middle of a section.</summary>
    static float GetVariation(float y) =>
        Ease((-y - sharedBottomHeight) / 300) * Ease((y + Height - sharedTopHeight) / 300);

    static float Ease(float fraction)
    {
        fraction = Math.Clamp(fraction, 0, 1);
        return fraction * fraction * (3 - 2 * fraction);
    }

    /// <summary>
    /// Returns a strip along the road. The two functions return the x position of its edges at any y.
    /// </summary>
    public SKPath CreateStrip(Func<float, float> left, Func<float, float> right)
    {
        const int step = 16;
        const int overlap = 64; // beyond the edges of the section
        var points = new List<SKPoint>();

        for (float y = overlap; y >= -Height - overlap; y -= step) points.Add(new(left(y), y));
        for (float y = -Height - overlap; y <= overlap; y += step) points.Add(new(right(y), y));
        var path = new SKPathBuilder();
        path.AddPoly([.. points], true);
        return path.Detach();
    }

    /// <summary>
    /// Returns a strip beside the road, between two distances from its edge. <paramref name="side"/> is -1 or 1.
    /// </summary>
    public SKPath CreateRoadsideStrip(int side, float near, float far) => CreateStrip(
        y => GetEdge(side, y) + Min(side * near, side * far),
        y => GetEdge(side, y) + Max(side * near, side * far));

    /// <summary>
    /// Returns the shape of the road, narrower by <paramref name="inset"/> on both sides. <paramref name="roughness"/>
    /// is the unevenness of its edges.
    /// </summary>
    public SKPath CreateRoad(float inset = 0, float roughness = 0, int seed = 3)
    {
        return CreateStrip(
            y => GetLeftEdge(y) + inset + GetUnevenness(y, 0),
            y => GetRightEdge(y) - inset + GetUnevenness(y, 40));

        float GetUnevenness(float y, int seedOffset)
        {
            float coarseNoise = GetNoise(y, seed + seedOffset, cellCount: 24);
            float fineNoise = GetNoise(y, seed + seedOffset, cellCount: 80);
            return roughness * (coarseNoise + 0.5f * fineNoise);
        }
    }

    /// <summary>
    /// Calls <paramref name="draw"/> every <paramref name="spacing"/> pixels along the road. The drawing must not
    /// extend further than 190 pixels above and below its position.
    /// </summary>
    public void RepeatAlongRoad(float spacing, int seed, Action<SeededRandom, float> draw) =>
        RepeatAlongRoad(spacing, seed, heightAbove: sharedBottomHeight, heightBelow: sharedBottomHeight, draw);

    /// <summary>
    /// Calls <paramref name="draw"/> every <paramref name="spacing"/> pixels along the road, each time with new random
    /// numbers. <paramref name="heightAbove"/> and <paramref name="heightBelow"/> are the distances by which the
    /// drawing extends above and below its position. Drawings that cross an edge of the section are the same in all
    /// sections, and are drawn at both ends.
    /// </summary>
    public void RepeatAlongRoad(
        float spacing, int seed, float heightAbove, float heightBelow, Action<SeededRandom, float> draw)
    {
        int rowCount = (int)Round(Height / spacing);
        for (int row = 0; row < rowCount; row++)
        {
            float y = -(row + 0.5f) * Height / rowCount;
            bool crossesBottom = y > -heightBelow;
            bool crossesTop = y < heightAbove - Height;

            int rowSeed = area.Seed + seed * 1009 + row * 31;
            if (!crossesBottom && !crossesTop) rowSeed += 7 + (int)kind * 5003;

            draw(new SeededRandom(rowSeed), y);
            if (crossesBottom) draw(new SeededRandom(rowSeed), y - Height);
            if (crossesTop) draw(new SeededRandom(rowSeed), y + Height);
        }
    }

    /// <summary>
    /// Calls <paramref name="place"/> for positions on both sides of the road, <paramref name="near"/> to <paramref
    /// name="far"/> pixels from its edge. Objects up to <paramref name="height"/> pixels high never hide a landmark.
    /// </summary>
    public void PlaceBesideRoad(
        float spacing, int seed, float near, float far, float height, Action<SeededRandom, float, float, int> place)
    {
        float maxJitter = spacing * 0.3f;
        float heightAbove = Min(sharedTopHeight, height + maxJitter);
        RepeatAlongRoad(spacing, seed, heightAbove, heightBelow: 60 + maxJitter, PlaceOnBothSides);

        void PlaceOnBothSides(SeededRandom random, float y)
        {
            foreach (int side in Sides)
            {
                float footY = y + random.Jitter(maxJitter);
                float x = GetEdge(side, footY) + side * random.Between(near, far);
                var ownRandom = new SeededRandom(random.Next(99999));
                if (IsFree(x, footY, halfWidth: Min(120, height * 0.4f), height)) place(ownRandom, x, footY, side);
            }
        }
    }

    /// <summary>Prevents other objects from being placed in front of a landmark at (x, y).</summary>
    public void KeepLandmarkVisible(float x, float y, float halfWidth, float height) =>
        landmarks.Add((new SKRect(x - halfWidth, y - height, x + halfWidth, y + 30), y));

    /// <summary>Prevents objects from being placed in an area, such as water.</summary>
    public void KeepClear(float left, float top, float right, float bottom) =>
        clearAreas.Add(new SKRect(left, top, right, bottom));

    /// <summary>
    /// Returns true if an upright object with its foot at (x, y) hides no landmark and is not in an area that must be
    /// kept clear.
    /// </summary>
    public bool IsFree(float x, float y, float halfWidth = 40, float height = 60)
    {
        var bounds = new SKRect(x - halfWidth, y - height, x + halfWidth, y);
        bool isInClearArea = clearAreas.Exists(clearArea => clearArea.Contains(x, y));
        bool hidesLandmark = landmarks.Exists(landmark =>
            y > landmark.FootY - 50 && landmark.VisibleArea.IntersectsWith(bounds));
        return !isInClearArea && !hidesLandmark;
    }

    /// <summary>
    /// Adds an upright object with its foot at (x, y). Those that are lower on the screen are drawn in front of the
    /// others. <paramref name="shadowHalfWidth"/> is half the width of the shadow.
    /// </summary>
    public void AddUpright(
        float x, float y, float shadowHalfWidth, Action draw, float scale = 1, bool isMirrored = false)
    {
        if (shadowHalfWidth > 0)
        {
            float shadowX = x + shadowHalfWidth * 0.42f;
            float shadowY = y + shadowHalfWidth * 0.10f;
            shadows.Add(Oval(shadowX, shadowY, shadowHalfWidth * 1.12f, shadowHalfWidth * 0.36f, 7));
        }

        float stretchX = isMirrored ? -scale : scale;
        uprightObjects.Add((y, () => pen.DrawAt(x, y, degrees: 0, stretchX, stretchY: scale, draw)));
    }

    /// <summary>Adds a landmark, which nothing else may hide.</summary>
    public void AddLandmark(float x, float y, float halfWidth, Action draw, float scale = 1.15f, float height = 280)
    {
        KeepLandmarkVisible(x, y, halfWidth, height);
        AddUpright(x, y, halfWidth * 0.8f, draw, scale);
    }

    /// <summary>
    /// Calls <paramref name="place"/> for positions around the place where a boss waits, to the left and right of the
    /// road.
    /// </summary>
    public void PlaceAroundBoss(int count, Action<int, float, float> place)
    {
        for (int i = 0; i < count; i++)
        {
            float angle = (i + 0.5f) * 2 * PI / count;
            float x = Middle + Cos(angle) * 690;
            float y = BossCenterY + Sin(angle) * 560;
            if (Abs(x - Middle) > 420) place(i, x, y);
        }
    }

    /// <summary>Adds the shadow of something that was not added with <see cref="AddUpright"/>.</summary>
    public void AddShadow(SKPath shape) => shadows.Add(shape);

    void DrawShadows()
    {
        using var layer = new SKPaint { Color = SKColors.White.WithAlpha(72) };
        using var paint = new SKPaint
        {
            Color = Tone.Mix(Tone.Ink, Tone.ShadowTint, 0.45f),
            IsAntialias = true,
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3),
        };

        Canvas.SaveLayer(layer);
        foreach (var shadow in shadows) Canvas.DrawPath(shadow, paint);
        Canvas.Restore();
    }

    void DrawUprightObjects()
    {
        using var haze = new SKPaint { ColorFilter = CreateHazeFilter() };
        Canvas.SaveLayer(haze);
        foreach (var (_, draw) in uprightObjects.OrderBy(item => item.Y)) draw();
        Canvas.Restore();
    }

    /// <summary>
    /// Returns a filter that draws haze over the things beside the road. It lightens the dark colors most, such as
    /// outlines, so that the creatures on the road stand out.
    /// </summary>
    SKColorFilter CreateHazeFilter()
    {
        var haze = new SKColor(area.HazeColor);
        byte[] unchangedAlpha = [.. Enumerable.Range(0, 256).Select(value => (byte)value)];
        return SKColorFilter.CreateTable(
            unchangedAlpha, CreateTable(haze.Red), CreateTable(haze.Green), CreateTable(haze.Blue));

        // Returns the new value for each value of a color channel.
        byte[] CreateTable(float hazeValue) =>
            [.. Enumerable.Range(0, 256).Select(value => MixWithHaze(value, hazeValue))];

        byte MixWithHaze(int value, float hazeValue)
        {
            float strength = area.HazeStrength * (0.4f + 1.8f * Pow(1 - value / 255f, 3));
            return (byte)Math.Clamp(value + (hazeValue - value) * strength, 0, 255);
        }
    }
}
