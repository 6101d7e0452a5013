using System.Buffers.Binary;

namespace Tests.Persistence;

/// <summary>What may happen to a file.</summary>
static class FileDamage
{
    /// <summary>Cut short, changed in places, with large numbers in it, or longer than it was.</summary>
    public static byte[] CreateDamagedCopy(byte[] original, Random random)
    {
        byte[] copy = [.. original];
        int place = random.Next(copy.Length - 4);
        switch (random.Next(5))
        {
            case 0: return copy[..place];
            case 1:
                copy[place] ^= (byte)(1 << random.Next(8));
                return copy;
            case 2:
                BinaryPrimitives.WriteInt32LittleEndian(copy.AsSpan(place),
                    random.Next(2) == 0 ? int.MaxValue : random.Next(1 << random.Next(8, 30)));
                return copy;
            case 3:
                random.NextBytes(copy.AsSpan(place, Math.Min(random.Next(200), copy.Length - place)));
                return copy;
            default: return [.. copy[..place], .. copy[random.Next(place + 1)..]];
        }
    }
}
