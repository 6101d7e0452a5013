using System.Buffers.Binary;

namespace Simulation;

/// <summary>Simulates damaged files.</summary>
static class FileDamage
{
    /// <summary>
    /// Returns a copy of a file with random damage: truncation, a flipped bit, a wrong number, random bytes or a
    /// repeated part.
    /// </summary>
    public static byte[] CreateDamagedCopy(byte[] original, Random random)
    {
        byte[] copy = [.. original];
        int position = random.Next(copy.Length - 4);
        switch (random.Next(5))
        {
            case 0:
                return copy[..position];
            case 1:
                copy[position] ^= (byte)(1 << random.Next(8));
                return copy;
            case 2:
                int wrongNumber = random.Next(2) == 0 ? int.MaxValue : random.Next(1 << random.Next(8, 30));
                BinaryPrimitives.WriteInt32LittleEndian(copy.AsSpan(position), wrongNumber);
                return copy;
            case 3:
                int length = Math.Min(random.Next(200), copy.Length - position);
                random.NextBytes(copy.AsSpan(position, length));
                return copy;
            default:
                int repeatedFrom = random.Next(position + 1);
                return [.. copy[..position], .. copy[repeatedFrom..]];
        }
    }
}
