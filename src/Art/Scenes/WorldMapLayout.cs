/// <summary>
/// The positions of the nodes on the world map. The map has six areas above each other. Positions are in pixels of a
/// screen 1536 pixels wide, counted from the lower left corner. Both the program that draws the map and the game use
/// this file, so that the drawing leaves room for each node.
/// </summary>
public static class WorldMapLayout
{
    public const int AreaCount = 6;
    public const float AreaWidth = 1536;
    public const float AreaHeight = 2048;

    /// <summary>The distance by which the road winds to the left and right.</summary>
    public const float RoadSway = 420;

    const int noTrail = -1;

    /// <summary>Camps and houses need more space than stages, by this factor.</summary>
    const float largeNodeSpace = 1.25f;

    /// <summary>The step in which distances along the road are measured, as a fraction of an area.</summary>
    const float measuringStep = 1 / 2048f;

    /// <summary>
    /// The nodes on the road of each area, in order. They are spread between the heights <c>From</c> and <c>To</c>,
    /// where 0 is the lower edge of the area and 1 the upper one.
    /// </summary>
    static readonly (int[] Nodes, float From, float To)[] nodesOnRoad =
    [
        ([1, 2, 3, 4, 5, 6], 0.17f, 0.93f),
        ([54, 7, 8, 9, 10, 11, 12], 0.03f, 0.93f),
        ([55, 13, 14, 15, 16, 17, 18, 19], 0.03f, 0.93f),
        ([56, 20, 21, 22, 23, 24, 25, 26, 27], 0.03f, 0.93f),
        ([57, 28, 29, 30, 31, 32, 33, 34, 35], 0.03f, 0.93f),
        ([58, 36, 37, 38, 39, 40, 41, 42, 43, 44, 45, 67], 0.03f, 0.87f),
    ];

    /// <summary>
    /// The nodes beside the road. A trail leads to each of them from the node <c>TrailFrom</c>, except to hidden ones.
    /// </summary>
    public static readonly (int Node, int Area, float X, float Y, int TrailFrom)[] NodesBesideRoad =
    [
        (0, 0, 690, 410, 1), (68, 0, 340, 650, 0), (46, 0, 900, 1780, 6), (53, 0, 1200, 1590, 46),
        (59, 0, 1290, 1860, 46),
        (60, 1, 920, 1770, 12), (47, 1, 1230, 1640, 60), (66, 1, 250, 480, noTrail),
        (48, 2, 930, 1770, 19), (61, 2, 1290, 1400, noTrail),
        (63, 3, 1150, 1190, 23), (49, 3, 930, 1770, 27), (62, 3, 360, 560, noTrail),
        (64, 4, 730, 1560, 34), (50, 4, 950, 1810, 35),
        (65, 5, 740, 1390, 44), (51, 5, 720, 1660, 45), (52, 5, 1210, 1290, noTrail),
    ];

    static readonly Dictionary<int, (float X, float Y)> positions = FindPositions();

    public static (float X, float Y) GetNodePosition(int nodeId) => positions[nodeId];

    /// <summary>
    /// Returns the x position of the road at a height on the map. The height is in areas: a whole number is the lower
    /// edge of an area.
    /// </summary>
    public static float GetRoadX(float height) => AreaWidth / 2 + RoadSway * MathF.Sin(height * 2 * MathF.PI);

    static Dictionary<int, (float X, float Y)> FindPositions()
    {
        var positions = NodesBesideRoad.ToDictionary(
            node => node.Node,
            node => (node.X, node.Area * AreaHeight + node.Y));
        for (int area = 0; area < AreaCount; area++)
        {
            var (nodes, from, to) = nodesOnRoad[area];
            float[] spaces = [.. nodes.Select((_, i) => GetSpaceBefore(nodes, i))];
            float distancePerSpace = MeasureRoad(from, to) / spaces.Sum();
            float height = from;
            for (int i = 0; i < nodes.Length; i++)
            {
                height = GetHeightAfter(height, spaces[i] * distancePerSpace);
                positions[nodes[i]] = (GetRoadX(height), (area + height) * AreaHeight);
            }
        }

        return positions;
    }

    /// <summary>Returns the relative space between a node and the previous one.</summary>
    static float GetSpaceBefore(int[] nodes, int index)
    {
        if (index == 0) return 0;
        return IsLarge(nodes[index]) || IsLarge(nodes[index - 1]) ? largeNodeSpace : 1;
    }

    static bool IsLarge(int nodeId) => nodeId is 1 or >= 54;

    /// <summary>Returns the length of the road between two heights in pixels.</summary>
    static float MeasureRoad(float from, float to)
    {
        float length = 0;
        for (float height = from; height < to; height += measuringStep) length += GetStepLength(height);
        return length;
    }

    /// <summary>Returns the height that is reached after a distance along the road in pixels.</summary>
    static float GetHeightAfter(float height, float distance)
    {
        while (distance > 0)
        {
            distance -= GetStepLength(height);
            height += measuringStep;
        }

        return height;
    }

    /// <summary>Returns the length of the road in pixels within one step up from a height.</summary>
    static float GetStepLength(float height)
    {
        float dx = GetRoadX(height + measuringStep) - GetRoadX(height);
        return MathF.Sqrt(MathF.Pow(dx, 2) + MathF.Pow(measuringStep * AreaHeight, 2));
    }
}
