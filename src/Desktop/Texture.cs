/*
 * Owns one OpenGL texture, which the constructor creates and fills, and which keeps its graphics
 * memory until `Delete` is called, since there is no finalizer.
 */
using Silk.NET.OpenGL;

namespace Tormalyn.Desktop;

sealed unsafe class Texture
{
    public readonly uint Id;
    public readonly int Width;
    public readonly int Height;

    /// <param name="pixels">The colors of the image, row by row, or null for a texture to draw on.</param>
    public Texture(int width, int height, void* pixels)
    {
        Width = width;
        Height = height;
        var gl = Window.OpenGL;
        Id = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, Id);
        // OpenGL copies the pixels before this returns, so `TextureCache.Upload` can free its
        // image right afterwards.
        gl.TexImage2D(TextureTarget.Texture2D, level: 0, InternalFormat.Rgba8, (uint)width, (uint)height, border: 0,
            PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        // The default filter needs mipmaps, and without them the texture would be incomplete.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        // By default, textures repeat, so filtering would blend in colors from the opposite edge.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
    }

    public void Delete() => Window.OpenGL.DeleteTexture(Id);
}
