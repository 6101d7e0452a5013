using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Tormalyn.Desktop;

/// <summary>Draws a <see cref="DrawList"/> with OpenGL.</summary>
sealed unsafe class Painter
{
    /// <summary>
    /// The number of vertices that 16-bit indices can address. Larger batches are drawn in several parts.
    /// </summary>
    const int maxVertexCount = 1 << 16;

    readonly GL gl = Window.OpenGL;
    readonly uint shader = Shader.Compile();

    /// <summary>
    /// An offscreen texture for layers that are fading. Each layer is drawn here at full opacity first, and then drawn
    /// on the window as a single image.
    /// </summary>
    Texture? offscreenTexture;
    readonly uint offscreenFramebuffer;

    public Painter()
    {
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        offscreenFramebuffer = gl.GenFramebuffer();
        CreateBuffers();
    }

    /// <summary>
    /// Draws the list into the window's back buffer. Call <see cref="Window.PresentFrame"/> to show the result.
    /// </summary>
    public void Draw(DrawList list)
    {
        ResizeOffscreenTexture();
        StartDrawingOnWindow();
        gl.UseProgram(shader);
        gl.ClearColor(0, 0, 0, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit);
        gl.BufferData(BufferTargetARB.ArrayBuffer, list.Corners, BufferUsageARB.StreamDraw);

        bool isOffscreen = false;
        foreach (var batch in list.Batches)
        {
            if (batch.IsOffscreen != isOffscreen)
            {
                isOffscreen = batch.IsOffscreen;
                if (isOffscreen) StartDrawingOffscreen();
                else StartDrawingOnWindow();
            }
            DrawBatch(batch);
        }
    }

    void DrawBatch(Batch batch)
    {
        if (batch.Page.Texture is not Texture texture) return;

        gl.BindTexture(TextureTarget.Texture2D, texture.Id);
        for (int start = 0; start < batch.VertexCount; start += maxVertexCount)
        {
            int vertexCount = Math.Min(batch.VertexCount - start, maxVertexCount);
            gl.DrawElementsBaseVertex(PrimitiveType.Triangles, (uint)GetIndexCount(vertexCount),
                DrawElementsType.UnsignedShort, indices: null, batch.FirstVertex + start);
        }
    }

    void StartDrawingOffscreen()
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, offscreenFramebuffer);
        gl.Viewport(0, 0, (uint)offscreenTexture!.Width, (uint)offscreenTexture.Height);
        gl.ClearColor(0, 0, 0, 0);
        gl.Clear(ClearBufferMask.ColorBufferBit);
    }

    void StartDrawingOnWindow()
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        var (left, top, width, height) = Window.GetGameArea(Window.SizeInPixels);
        gl.Viewport(left, top, (uint)width, (uint)height);
    }

    /// <summary>Makes the offscreen texture as large as the game's area in the window.</summary>
    void ResizeOffscreenTexture()
    {
        var (_, _, width, height) = Window.GetGameArea(Window.SizeInPixels);
        if (offscreenTexture?.Width == width && offscreenTexture.Height == height) return;

        offscreenTexture?.Delete();
        offscreenTexture = new Texture(width, height, pixels: null);
        DrawList.OffscreenPage.Texture = offscreenTexture;
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, offscreenFramebuffer);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0,
            TextureTarget.Texture2D, offscreenTexture.Id, level: 0);
    }

    /// <summary>
    /// Returns the number of indices for some quads, given the number of their vertices. Each quad has four vertices,
    /// and six indices for its two triangles.
    /// </summary>
    static int GetIndexCount(int vertexCount) => vertexCount / 4 * 6;

    static ushort[] CreateQuadIndices()
    {
        ReadOnlySpan<int> triangles = [0, 1, 2, 0, 2, 3];
        var indices = new ushort[GetIndexCount(maxVertexCount)];
        for (int i = 0; i < indices.Length; i++)
        {
            int firstVertex = i / 6 * 4;
            indices[i] = (ushort)(firstVertex + triangles[i % 6]);
        }
        return indices;
    }

    /// <summary>Creates the buffers for vertices and indices, which stay in use for all drawing.</summary>
    void CreateBuffers()
    {
        gl.BindVertexArray(gl.GenVertexArray());
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, gl.GenBuffer());

        // In the order of the vertex shader's inputs.
        (int Count, VertexAttribPointerType Type, string FirstField)[] attributes =
        [
            (2, VertexAttribPointerType.Float, "X"),
            (2, VertexAttribPointerType.Float, "U"),
            (4, VertexAttribPointerType.UnsignedByte, "Color"),
            (4, VertexAttribPointerType.UnsignedByte, "EffectColor"),
            (1, VertexAttribPointerType.Float, "Effect"),
        ];
        for (uint i = 0; i < attributes.Length; i++)
        {
            var (count, type, firstField) = attributes[i];
            nint offset = Marshal.OffsetOf<Vertex>(firstField);
            bool isNormalized = type == VertexAttribPointerType.UnsignedByte;
            gl.VertexAttribPointer(i, count, type, isNormalized, (uint)sizeof(Vertex), offset);
            gl.EnableVertexAttribArray(i);
        }

        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, gl.GenBuffer());
        gl.BufferData<ushort>(BufferTargetARB.ElementArrayBuffer, CreateQuadIndices(), BufferUsageARB.StaticDraw);
    }
}
