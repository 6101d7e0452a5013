using System.Runtime.InteropServices;
using Raylib_cs;
using Image = Raylib_cs.Image;

namespace Tormalyn.Desktop;

/// raylib gets bytes and never a file's name: on Windows it can't open one with a letter outside the code page.
static unsafe class RaylibFile
{
    /// What `decode` makes of the file, by its ending. One that can't be read gives an empty thing, as a damaged one does.
    public static T Read<T>(string file, delegate*<sbyte*, byte*, int, T> decode) where T : unmanaged
    {
        // Not an array: one of this size would call the collector in the middle of a run.
        byte* bytes = null;
        try
        {
            using var stream = File.OpenRead(file);
            using var ending = Path.GetExtension(file).ToUtf8Buffer();
            int length = (int)stream.Length;
            bytes = (byte*)NativeMemory.Alloc((nuint)length);
            stream.ReadExactly(new Span<byte>(bytes, length));
            return decode(ending.AsPointer(), bytes, length);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return default;
        }
        finally
        {
            NativeMemory.Free(bytes);
        }
    }

    /// As a PNG. Returns whether it could.
    public static bool Write(string file, Image picture)
    {
        using var ending = ".png".ToUtf8Buffer();
        int length;
        void* bytes = Raylib.ExportImageToMemory(picture, ending.AsPointer(), &length);
        if (bytes == null) return false;
        try
        {
            File.WriteAllBytes(file, new ReadOnlySpan<byte>(bytes, length));
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return false;
        }
        finally
        {
            Raylib.MemFree(bytes);
        }
    }
}
