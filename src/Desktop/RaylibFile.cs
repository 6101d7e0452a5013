using System.Runtime.InteropServices;
using Raylib_cs;
using Image = Raylib_cs.Image;

namespace Tormalyn.Desktop;

/// <summary>
/// Reads and writes files for raylib. On Windows, raylib itself can't open file names with characters outside the
/// system's code page.
/// </summary>
static unsafe class RaylibFile
{
    /// <summary>
    /// Reads a file and decodes it with one of raylib's functions for files in memory. Returns the default value of
    /// <typeparamref name="T"/> if the file can't be read or decoded.
    /// </summary>
    public static T Load<T>(string file, delegate*<sbyte*, byte*, int, T> decode) where T : unmanaged
    {
        // Allocating a managed array of this size could trigger a garbage collection and make the game stutter.
        byte* bytes = null;
        try
        {
            using var stream = File.OpenRead(file);
            using var extension = Path.GetExtension(file).ToUtf8Buffer();
            int length = (int)stream.Length;
            bytes = (byte*)NativeMemory.Alloc((nuint)length);
            stream.ReadExactly(new Span<byte>(bytes, length));
            return decode(extension.AsPointer(), bytes, length);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return default;
        }
        finally
        {
            NativeMemory.Free(bytes);
        }
    }

    /// <summary>Saves an image as a PNG file. Returns false if the file can't be written.</summary>
    public static bool SavePng(string file, Image image)
    {
        using var extension = ".png".ToUtf8Buffer();
        int length;
        void* bytes = Raylib.ExportImageToMemory(image, extension.AsPointer(), &length);
        if (bytes == null) return false;
        try
        {
            File.WriteAllBytes(file, new ReadOnlySpan<byte>(bytes, length));
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return false;
        }
        finally
        {
            Raylib.MemFree(bytes);
        }
    }
}
