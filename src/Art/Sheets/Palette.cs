using System.Numerics;
using System.Runtime.InteropServices;

namespace Art.Sheets;

/// <summary>
/// The 256 colors that come closest to all of a page's. Soft light lies between them and is woven of two.
/// </summary>
sealed record Palette(uint[] Colors, byte[] Pixels)
{
    const int Most = 256, Rounds = 6, TooMany = 16000;

    /// <summary>
    /// Closer than this nobody sees a difference. So far may a color be off, and so many pixels of a thousand further
    /// than that.
    /// </summary>
    const float Same = 2.5f, Near = 12, Strays = 4;

    static readonly float[] Weave = [0, 8, 2, 10, 12, 4, 14, 6, 3, 11, 1, 9, 15, 7, 13, 5];

    public static Palette? TryCreate(ReadOnlySpan<uint> pixels, int width)
    {
        var counts = new Dictionary<uint, int>();
        foreach (uint pixel in pixels) CollectionsMarshal.GetValueRefOrAddDefault(counts, pixel, out _)++;
        if (counts.Count > TooMany) return null;
        uint[] known = [.. counts.Keys];
        var (places, weights) = (Array.ConvertAll(known, Place), Array.ConvertAll(known, colour => (float)Math.Sqrt(counts[colour])));

        var middles = Split(places, weights);
        int[] nearest = new int[known.Length];
        for (int round = 0; round < Rounds; round++)
        {
            var (sums, totals) = (new Vector4[middles.Length], new float[middles.Length]);
            for (int i = 0; i < known.Length; i++)
            {
                int at = nearest[i] = Nearest(middles, places[i]);
                sums[at] += places[i] * weights[i];
                totals[at] += weights[i];
            }
            if (round < Rounds - 1)
                for (int i = 0; i < middles.Length; i++)
                    if (totals[i] > 0) middles[i] = sums[i] / totals[i];
        }

        var mixes = known.Select((colour, i) => Mix(middles, places[i], nearest[i])).ToArray();
        long strays = known.Select((colour, i) => mixes[i].Off > Near ? (long)counts[colour] : 0).Sum();
        if (strays * 1000 > pixels.Length * Strays) return null;

        var index = known.Select((colour, i) => (colour, mixes[i])).ToDictionary(pair => pair.colour, pair => pair.Item2);
        byte[] indexed = new byte[pixels.Length];
        for (int i = 0; i < indexed.Length; i++)
        {
            var mix = index[pixels[i]];
            indexed[i] = mix.Share * 16 > Weave[i / width % 4 * 4 + i % width % 4] + 0.5f ? mix.Other : mix.One;
        }
        return new(Array.ConvertAll(middles, Colour), indexed);
    }

    /// <summary>The color itself, or two between which it lies, with the share of the second.</summary>
    static (byte One, byte Other, float Share, float Off) Mix(Vector4[] middles, Vector4 place, int one)
    {
        var from = middles[one];
        float off = Vector4.Distance(from, place);
        if (off < Same) return ((byte)one, (byte)one, 0, off);
        int other = Nearest(middles, place * 2 - from);
        var way = middles[other] - from;
        float share = other == one ? 0 : Math.Clamp(Vector4.Dot(place - from, way) / way.LengthSquared(), 0, 0.5f);
        return ((byte)one, (byte)other, share, Vector4.Distance(from + way * share, place));
    }

    /// <summary>Colors as the eye weighs them over a ground: what is half clear counts by half.</summary>
    static Vector4 Place(uint colour)
    {
        float alpha = colour >> 24;
        return new Vector4(new Vector3(colour & 255, colour >> 8 & 255, colour >> 16 & 255) * (alpha / 255), alpha);
    }

    static uint Colour(Vector4 place)
    {
        if (place.W < 1) return 0;
        uint Part(float value, int shift) => (uint)Math.Clamp(value * 255 / place.W + 0.5f, 0, 255) << shift;
        return Part(place.X, 0) | Part(place.Y, 8) | Part(place.Z, 16) | (uint)Math.Clamp(place.W + 0.5f, 0, 255) << 24;
    }

    static int Nearest(Vector4[] middles, Vector4 place)
    {
        var (best, distance) = (0, float.MaxValue);
        for (int i = 0; i < middles.Length; i++)
            if (Vector4.DistanceSquared(middles[i], place) is var far && far < distance) (best, distance) = (i, far);
        return best;
    }

    /// <summary>Halves the widest heap of colors until there are enough heaps.</summary>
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
            (heaps[at], spreads[at]) = (heap[..cut], Spread(places, weights, heap[..cut]));
            heaps.Add(heap[cut..]);
            spreads.Add(Spread(places, weights, heap[cut..]));
        }
        return [.. heaps.Select(heap =>
            heap.Aggregate(Vector4.Zero, (sum, i) => sum + places[i] * weights[i]) / heap.Sum(i => weights[i]))];
    }

    static (float Width, int Part) Spread(Vector4[] places, float[] weights, int[] heap)
    {
        var (sum, squares, total) = (Vector4.Zero, Vector4.Zero, 0f);
        foreach (int i in heap)
            (sum, squares, total) = (sum + places[i] * weights[i], squares + places[i] * places[i] * weights[i], total + weights[i]);
        var width = squares - sum * sum / total;
        int part = Enumerable.Range(0, 4).MaxBy(i => width[i]);
        return heap.Length < 2 ? (0, 0) : (width[part], part);
    }
}
