/// <summary>
/// The positions of the nodes on the world map. The map has six areas above each other. Positions are in pixels of a
/// screen 1536 pixels wide, counted from the lower left corner. Both the program that draws the map and the game use
/// this file, so that the drawing leaves room for each node.
/// </summary>
public static class WorldMapLayout
{
    public const int AreaCount = 6;
    public const float AreaWidth = 1536, AreaHeight = 2048, RoadSway = 420;

    /// <summary>
    /// The nodes on the road, in their order, with the part of each area's road along which they are spread.
    /// </summary>
    static readonly (int[] Places, float From, float To)[] road =
    [
        ([1, 2, 3, 4, 5, 6], 0.17f, 0.93f),
        ([54, 7, 8, 9, 10, 11, 12], 0.03f, 0.93f),
        ([55, 13, 14, 15, 16, 17, 18, 19], 0.03f, 0.93f),
        ([56, 20, 21, 22, 23, 24, 25, 26, 27], 0.03f, 0.93f),
        ([57, 28, 29, 30, 31, 32, 33, 34, 35], 0.03f, 0.93f),
        ([58, 36, 37, 38, 39, 40, 41, 42, 43, 44, 45, 67], 0.03f, 0.87f),
    ];

    /// <summary>
    /// The nodes beside the road. A trail leads to each of them from the node <c>From</c>, except to hidden
    /// ones.
    /// </summary>
    public static readonly (int Place, int Land, float X, float Y, int From)[] NodesBesideRoad =
    [
        (0, 0, 690, 410, 1), (68, 0, 340, 650, 0), (46, 0, 900, 1780, 6), (53, 0, 1200, 1590, 46),
        (59, 0, 1290, 1860, 46),
        (60, 1, 920, 1770, 12), (47, 1, 1230, 1640, 60), (66, 1, 250, 480, none),
        (48, 2, 930, 1770, 19), (61, 2, 1290, 1400, none),
        (63, 3, 1150, 1190, 23), (49, 3, 930, 1770, 27), (62, 3, 360, 560, none),
        (64, 4, 730, 1560, 34), (50, 4, 950, 1810, 35),
        (65, 5, 740, 1390, 44), (51, 5, 720, 1660, 45), (52, 5, 1210, 1290, none),
    ];

    const int none = -1;

    /// <summary>Camps and houses need more space than stages.</summary>
    const float more = 1.25f;

    static readonly Dictionary<int, (float X, float Y)> all = Find();

    public static (float X, float Y) GetNodePosition(int nodeId) => all[nodeId];

    /// <summary>
    /// Returns the x position of the road at a height on the map, in areas: a whole number is the lower edge of an
    /// area.
    /// </summary>
    public static float GetRoadX(float distance) => AreaWidth / 2 + RoadSway * MathF.Sin(distance * 2 * MathF.PI);

    static Dictionary<int, (float X, float Y)> Find()
    {
        var found =
            NodesBesideRoad.ToDictionary(place => place.Place, place => (place.X, place.Land * AreaHeight + place.Y));
        for (int land = 0; land < AreaCount; land++)
        {
            var (places, from, to) = road[land];
            float[] group =
                [.. places.Select((id, i) => i == 0 ? 0 : IsLarge(id) || IsLarge(places[i - 1]) ? more : 1)];
            float step = Length(from, to) / group.Sum();
            float direction = from;
            for (int i = 0; i < places.Length; i++)
            {
                direction = Walk(direction, group[i] * step);
                found[places[i]] = (GetRoadX(direction), (land + direction) * AreaHeight);
            }
        }

        return found;
    }

    static bool IsLarge(int place) => place is 1 or >= 54;

    const float footstep = 1 / 2048f;

    static float Length(float from, float to)
    {
        float length = 0;
        for (float direction = from; direction < to; direction += footstep) length += Stride(direction);
        return length;
    }

    /// <summary>
    /// Returns the height that is reached after walking <paramref name="length"/> pixels along the road.
    /// </summary>
    static float Walk(float direction, float length)
    {
        for (; length > 0; direction += footstep) length -= Stride(direction);
        return direction;
    }

    static float Stride(float direction) => MathF.Sqrt(
        MathF.Pow(GetRoadX(direction + footstep) - GetRoadX(direction), 2) + MathF.Pow(footstep * AreaHeight, 2));
}
