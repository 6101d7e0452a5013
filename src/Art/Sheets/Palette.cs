using System.Numerics;
using System.Runtime.InteropServices;

namespace Art.Sheets;

/// <summary>
/// The 256 colors that come closest to all colors of a page. Colors between two of them are dithered.
/// </summary>
sealed record Palette(uint[] Colors, byte[] Pixels)
{
    const int Most = 256, Rounds = 6, TooMany = 16000;

    /// <summary>
    /// Distances between colors: below the first nobody sees a difference; the second is the largest that is allowed.
    /// Of 1000 pixels, the third number may be further off than that.
    /// </summary>
    const float Same = 2.5f, Near = 12, Strays = 4;

    static readonly float[] Weave = [0, 8, 2, 10, 12, 4, 14, 6, 3, 11, 1, 9, 15, 7, 13, 5];

    public static Palette? TryCreate(ReadOnlySpan<uint> pixels, int width)
    {
        var counts = new Dictionary<uint, int>();
        foreach (uint pixel in pixels) CollectionsMarshal.GetValueRefOrAddDefault(counts, pixel, out _)++;
        if (counts.Count > TooMany) return null;
        uint[] known = [.. counts.Keys];
        var places = Array.ConvertAll(known, Place);
        var weights = Array.ConvertAll(known, color => (float)Math.Sqrt(counts[color]));

        var middles = Split(places, weights);
        int[] nearest = new int[known.Length];
        for (int round = 0; round < Rounds; round++)
        {
            var sums = new Vector4[middles.Length];
            var totals = new float[middles.Length];
            for (int i = 0; i < known.Length; i++)
            {
                int at = nearest[i] = Nearest(middles, places[i]);
                sums[at] += places[i] * weights[i];
                totals[at] += weights[i];
            }

            if (round < Rounds - 1)
            {
                for (int i = 0; i < middles.Length; i++)
                {
                    if (totals[i] > 0) middles[i] = sums[i] / totals[i];
                }
            }
        }

        var mixes = known.Select((color, i) => Mix(middles, places[i], nearest[i])).ToArray();
        long strays = known.Select((color, i) => mixes[i].Off > Near ? (long)counts[color] : 0).Sum();
        if (strays * 1000 > pixels.Length * Strays) return null;

        var index = known.Select((color, i) => (color, mixes[i])).ToDictionary(pair => pair.color, pair => pair.Item2);
        byte[] indexed = new byte[pixels.Length];
        for (int i = 0; i < indexed.Length; i++)
        {
            var mix = index[pixels[i]];
            indexed[i] = mix.Share * 16 > Weave[i / width % 4 * 4 + i % width % 4] + 0.5f ? mix.Other : mix.One;
        }

        return new(Array.ConvertAll(middles, Colour), indexed);
    }

    /// <summary>
    /// Returns the nearest palette color, or two palette colors between which the color lies, with the fraction of the
    /// second one.
    /// </summary>
    static (byte One, byte Other, float Share, float Off) Mix(Vector4[] middles, Vector4 place, int one)
    {
        var from = middles[one];
        float off = Vector4.Distance(from, place);
        if (off < Same) return ((byte)one, (byte)one, 0, off);
        int other = Nearest(middles, place * 2 - from);
        var way = middles[other] - from;
        float fraction = other == one ? 0 : Math.Clamp(Vector4.Dot(place - from, way) / way.LengthSquared(), 0, 0.5f);
        return ((byte)one, (byte)other, fraction, Vector4.Distance(from + way * fraction, place));
    }

    /// <summary>
    /// Returns the color as a point. Its color values are multiplied by the opacity, since differences in transparent
    /// colors are less visible.
    /// </summary>
    static Vector4 Place(uint color)
    {
        float alpha = color >> 24;
        return new Vector4(new Vector3(color & 255, color >> 8 & 255, color >> 16 & 255) * (alpha / 255), alpha);
    }

    static uint Colour(Vector4 place)
    {
        if (place.W < 1) return 0;
        uint Part(float value, int shift) => (uint)Math.Clamp(value * 255 / place.W + 0.5f, 0, 255) << shift;
        return Part(place.X, 0) | Part(place.Y, 8) | Part(place.Z, 16) | (uint)Math.Clamp(place.W + 0.5f, 0, 255) << 24;
    }

    static int Nearest(Vector4[] middles, Vector4 place)
    {
        int best = 0;
        float distance = float.MaxValue;
        for (int i = 0; i < middles.Length; i++)
        {
            if (Vector4.DistanceSquared(middles[i], place) is var far && far < distance) (best, distance) = (i, far);
        }

        return best;
    }

    /// <summary>
    /// Splits the colors into groups (median cut): divides the group with the widest spread until there are enough
    /// groups, and returns the mean color of each.
    /// </summary>
    static Vector4[] Split(Vector4[] places, float[] weights)
    {
        List<int[]> heaps = [[.. Enumerable.Range(0, places.Length)]];
        List<(float Width, int Part)> spreads = [Spread(places, weights, heaps[0])];
        while (heaps.Count < Most && spreads.Max() is { Width: > 0 } widest)
        {
            int at = spreads.IndexOf(widest);
            int[] heap = [.. heaps[at].OrderBy(i => places[i][widest.Part])];
            float half = heap.Sum(i => weights[i]) / 2;
            int cut = 1;
            for (float sum = weights[heap[0]]; cut < heap.Length - 1 && sum < half; cut++) sum += weights[heap[cut]];
            heaps[at] = heap[..cut];
            spreads[at] = Spread(places, weights, heap[..cut]);
            heaps.Add(heap[cut..]);
            spreads.Add(Spread(places, weights, heap[cut..]));
        }

        return [.. heaps.Select(heap =>
            heap.Aggregate(Vector4.Zero, (sum, i) => sum + places[i] * weights[i]) / heap.Sum(i => weights[i]))];
    }

    static (float Width, int Part) Spread(Vector4[] places, float[] weights, int[] heap)
    {
        var sum = Vector4.Zero;
        var squares = Vector4.Zero;
        float total = 0f;
        foreach (int i in heap)
        {
            sum = sum + places[i] * weights[i];
            squares = squares + places[i] * places[i] * weights[i];
            total = total + weights[i];
        }

        var width = squares - sum * sum / total;
        int part = Enumerable.Range(0, 4).MaxBy(i => width[i]);
        return heap.Length < 2 ? (0, 0) : (width[part], part);
    }
}
