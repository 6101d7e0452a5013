using System.Numerics;
using System.Runtime.InteropServices;

namespace Art.Sheets;

/// <summary>
/// The 256 colors that come closest to all colors of a page, and the index of a color for each pixel. Colors between
/// two of them are dithered.
/// </summary>
sealed record Palette(uint[] Colors, byte[] Pixels)
{
    const int maxColors = 256;
    const int improvementRounds = 6;

    /// <summary>A page with more different colors than this is saved without a palette.</summary>
    const int maxSourceColors = 16000;

    /// <summary>Two colors with a smaller distance look the same.</summary>
    const float invisibleDistance = 2.5f;

    /// <summary>A pixel counts as wrong if its color differs by more than this.</summary>
    const float maxDistance = 12;

    /// <summary>A palette is only used if at most this many of 1000 pixels are wrong.</summary>
    const float maxWrongPixelsPerThousand = 4;

    /// <summary>
    /// Palette colors with a lower opacity, from 0 to 255, become fully transparent. Otherwise, a page with many faint
    /// pixels would have no transparent color, and a faint box would appear around its sprites.
    /// </summary>
    const float minOpacity = 4;

    /// <summary>The pattern for dithering, for 4 x 4 pixels.</summary>
    static readonly float[] ditherPattern = [0, 8, 2, 10, 12, 4, 14, 6, 3, 11, 1, 9, 15, 7, 13, 5];

    /// <summary>
    /// Two palette colors for a source color, the fraction of the second one, and how far their mixture is from the
    /// source color.
    /// </summary>
    readonly record struct Mixture(byte First, byte Second, float SecondFraction, float Distance);

    /// <summary>Returns null if 256 colors are not enough for these pixels.</summary>
    public static Palette? TryCreate(ReadOnlySpan<uint> pixels, int width)
    {
        var counts = new Dictionary<uint, int>();
        foreach (uint pixel in pixels) CollectionsMarshal.GetValueRefOrAddDefault(counts, pixel, out _)++;
        if (counts.Count > maxSourceColors) return null;

        uint[] sourceColors = [.. counts.Keys];
        var points = Array.ConvertAll(sourceColors, ToPoint);
        var weights = Array.ConvertAll(sourceColors, color => (float)Math.Sqrt(counts[color]));
        var palettePoints = SplitIntoGroups(points, weights);
        int[] nearest = ImprovePalette(palettePoints, points, weights);

        var mixtures = new Dictionary<uint, Mixture>();
        long wrongPixels = 0;

        for (int i = 0; i < sourceColors.Length; i++)
        {
            var mixture = FindMixture(palettePoints, points[i], nearest[i]);
            mixtures.Add(sourceColors[i], mixture);
            if (mixture.Distance > maxDistance) wrongPixels += counts[sourceColors[i]];
        }

        if (wrongPixels * 1000 > pixels.Length * maxWrongPixelsPerThousand) return null;

        return new(Array.ConvertAll(palettePoints, ToColor), Dither(pixels, width, mixtures));
    }

    /// <summary>
    /// Returns the index of a palette color for each pixel. Where a mixture of two colors is needed, they alternate in
    /// a fixed pattern.
    /// </summary>
    static byte[] Dither(ReadOnlySpan<uint> pixels, int width, Dictionary<uint, Mixture> mixtures)
    {
        byte[] indexes = new byte[pixels.Length];
        for (int i = 0; i < indexes.Length; i++)
        {
            int x = i % width;
            int y = i / width;
            var mixture = mixtures[pixels[i]];
            float threshold = ditherPattern[y % 4 * 4 + x % 4] + 0.5f;
            indexes[i] = mixture.SecondFraction * 16 > threshold ? mixture.Second : mixture.First;
        }

        return indexes;
    }

    /// <summary>
    /// Moves each palette color several times to the mean of the source colors that are closest to it (k-means).
    /// Returns the index of the nearest palette color for each source color.
    /// </summary>
    static int[] ImprovePalette(Vector4[] palettePoints, Vector4[] points, float[] weights)
    {
        int[] nearest = new int[points.Length];
        for (int round = 0; round < improvementRounds; round++)
        {
            var sums = new Vector4[palettePoints.Length];
            var totalWeights = new float[palettePoints.Length];
            for (int i = 0; i < points.Length; i++)
            {
                nearest[i] = FindNearest(palettePoints, points[i]);
                sums[nearest[i]] += points[i] * weights[i];
                totalWeights[nearest[i]] += weights[i];
            }

            if (round == improvementRounds - 1) break;
            for (int i = 0; i < palettePoints.Length; i++)
            {
                if (totalWeights[i] > 0) palettePoints[i] = sums[i] / totalWeights[i];
            }
        }

        return nearest;
    }

    /// <summary>
    /// Returns the nearest palette color, or that and a second one if the source color lies between them.
    /// </summary>
    static Mixture FindMixture(Vector4[] palettePoints, Vector4 point, int nearest)
    {
        var nearestPoint = palettePoints[nearest];
        float distance = Vector4.Distance(nearestPoint, point);
        if (distance < invisibleDistance) return new((byte)nearest, (byte)nearest, 0, distance);

        // The second color is on the opposite side of the source color.
        int second = FindNearest(palettePoints, point * 2 - nearestPoint);
        var direction = palettePoints[second] - nearestPoint;
        float fraction = 0;

        if (second != nearest)
            fraction = Math.Clamp(Vector4.Dot(point - nearestPoint, direction) / direction.LengthSquared(), 0, 0.5f);
        return new((byte)nearest, (byte)second, fraction, Vector4.Distance(nearestPoint + direction * fraction, point));
    }

    /// <summary>
    /// Returns a color as a point. Red, green and blue are multiplied by the opacity, since differences between
    /// transparent colors are less visible.
    /// </summary>
    static Vector4 ToPoint(uint color)
    {
        float alpha = color >> 24;
        return new Vector4(new Vector3(color & 255, color >> 8 & 255, color >> 16 & 255) * (alpha / 255), alpha);
    }

    static uint ToColor(Vector4 point)
    {
        if (point.W < minOpacity) return 0;
        uint alpha = (uint)Math.Clamp(point.W + 0.5f, 0, 255) << 24;
        return GetChannel(point.X, 0) | GetChannel(point.Y, 8) | GetChannel(point.Z, 16) | alpha;

        uint GetChannel(float value, int shift) => (uint)Math.Clamp(value * 255 / point.W + 0.5f, 0, 255) << shift;
    }

    static int FindNearest(Vector4[] palettePoints, Vector4 point)
    {
        int nearest = 0;
        float smallestDistance = float.MaxValue;
        for (int i = 0; i < palettePoints.Length; i++)
        {
            float distance = Vector4.DistanceSquared(palettePoints[i], point);
            if (distance < smallestDistance)
            {
                nearest = i;
                smallestDistance = distance;
            }
        }

        return nearest;
    }

    /// <summary>
    /// Splits the source colors into groups (median cut): it divides the group with the widest spread until there are
    /// enough groups. Returns the mean color of each.
    /// </summary>
    static Vector4[] SplitIntoGroups(Vector4[] points, float[] weights)
    {
        List<int[]> groups = [[.. Enumerable.Range(0, points.Length)]];
        List<(float Width, int Channel)> spreads = [GetSpread(points, weights, groups[0])];
        while (groups.Count < maxColors)
        {
            var widest = spreads.Max();
            if (widest.Width <= 0) break;

            int index = spreads.IndexOf(widest);
            int[] group = [.. groups[index].OrderBy(i => points[i][widest.Channel])];
            int middle = FindMiddle(group, weights);

            groups[index] = group[..middle];
            spreads[index] = GetSpread(points, weights, group[..middle]);
            groups.Add(group[middle..]);
            spreads.Add(GetSpread(points, weights, group[middle..]));
        }

        return [.. groups.Select(group => GetMean(points, weights, group))];
    }

    /// <summary>Returns the position in a sorted group before which half of its weight lies.</summary>
    static int FindMiddle(int[] group, float[] weights)
    {
        float halfWeight = group.Sum(i => weights[i]) / 2;
        int middle = 1;
        float weight = weights[group[0]];

        while (middle < group.Length - 1 && weight < halfWeight)
        {
            weight += weights[group[middle]];
            middle++;
        }

        return middle;
    }

    static Vector4 GetMean(Vector4[] points, float[] weights, int[] group) =>
        group.Aggregate(Vector4.Zero, (sum, i) => sum + points[i] * weights[i]) / group.Sum(i => weights[i]);

    /// <summary>Returns the channel in which the colors of a group differ most, and by how much.</summary>
    static (float Width, int Channel) GetSpread(Vector4[] points, float[] weights, int[] group)
    {
        var sum = Vector4.Zero;
        var sumOfSquares = Vector4.Zero;
        float totalWeight = 0;

        foreach (int i in group)
        {
            sum += points[i] * weights[i];
            sumOfSquares += points[i] * points[i] * weights[i];
            totalWeight += weights[i];
        }

        var spread = sumOfSquares - sum * sum / totalWeight;
        int channel = Enumerable.Range(0, 4).MaxBy(i => spread[i]);
        return group.Length < 2 ? (0, 0) : (spread[channel], channel);
    }
}
