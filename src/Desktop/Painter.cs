using System.Runtime.InteropServices;
using System.Text;
using Raylib_cs;

namespace Tormalyn.Desktop;

/// <summary>Draws a <see cref="DrawList"/> with OpenGL.</summary>
sealed unsafe class Painter
{
    /// <summary>
    /// The number of vertices that 16-bit indices can address. Longer lists are uploaded and drawn in several chunks.
    /// </summary>
    const int maxVertexCount = 1 << 16;

    /// <summary>OpenGL's GL_FLOAT.</summary>
    const int floatType = 0x1406;

    /// <summary>OpenGL's GL_UNSIGNED_BYTE.</summary>
    const int byteType = 0x1401;

    /// <summary>
    /// Vertex buffers that are used in turn, since the graphics card may still be reading the previous one.
    /// </summary>
    readonly (uint VertexArray, uint VertexBuffer)[] buffers;
    readonly uint shader;
    int currentBuffer;

    /// <summary>
    /// An offscreen texture for layers that are fading. Each layer is drawn here at full opacity first, and then drawn
    /// on the window as a single image.
    /// </summary>
    RenderTexture2D offscreenTexture;

    public Painter()
    {
        shader = CompileShader();
        var indices = CreateQuadIndices();
        buffers = [CreateBuffer(indices), CreateBuffer(indices), CreateBuffer(indices)];
        Rlgl.DisableBackfaceCulling();
    }

    /// <summary>
    /// Draws the list into the window's back buffer. Call <see cref="Window.PresentFrame"/> to show the result.
    /// </summary>
    public void Draw(DrawList list)
    {
        Raylib.ClearBackground(new Raylib_cs.Color(0, 0, 0, 255));
        var (left, top, width, height) = Window.GetGameArea(Window.SizeInPixels);
        Rlgl.Viewport(left, top, width, height);
        ResizeOffscreenTexture(width, height);
        DrawBatches(list);
    }

    void DrawBatches(DrawList list)
    {
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.EnableShader(shader);
        Rlgl.ActiveTextureSlot(0);

        var vertices = list.Corners;
        var batches = list.Batches;
        bool isOffscreen = false;
        int batchIndex = 0;
        for (int chunkStart = 0; chunkStart < vertices.Length; chunkStart += maxVertexCount)
        {
            int chunkEnd = Math.Min(chunkStart + maxVertexCount, vertices.Length);
            UploadVertices(vertices[chunkStart..chunkEnd]);

            for (; batchIndex < batches.Length && batches[batchIndex].FirstVertex < chunkEnd; batchIndex++)
            {
                var batch = batches[batchIndex];
                if (batch.IsOffscreen != isOffscreen)
                {
                    isOffscreen = batch.IsOffscreen;
                    if (isOffscreen) StartDrawingOffscreen();
                    else StartDrawingOnWindow();
                }

                DrawBatch(batch, chunkStart, chunkEnd);

                bool continuesInNextChunk = batch.FirstVertex + batch.VertexCount > chunkEnd;
                if (continuesInNextChunk) break;
            }
        }

        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    /// <summary>Draws a batch, or the part of the batch that is in the uploaded chunk of vertices.</summary>
    static void DrawBatch(Batch batch, int chunkStart, int chunkEnd)
    {
        if (batch.Page.Texture is not Texture texture) return;

        int start = Math.Max(batch.FirstVertex, chunkStart);
        int end = Math.Min(batch.FirstVertex + batch.VertexCount, chunkEnd);
        Rlgl.EnableTexture(texture.Id);
        Rlgl.DrawVertexArrayElements(GetIndexCount(start - chunkStart), GetIndexCount(end - start), null);
    }

    void UploadVertices(ReadOnlySpan<Vertex> vertices)
    {
        currentBuffer = (currentBuffer + 1) % buffers.Length;
        var (vertexArray, vertexBuffer) = buffers[currentBuffer];
        Rlgl.EnableVertexArray(vertexArray);
        fixed (Vertex* data = vertices)
        {
            Rlgl.UpdateVertexBuffer(vertexBuffer, data, vertices.Length * sizeof(Vertex), 0);
        }
    }

    void StartDrawingOffscreen()
    {
        Rlgl.EnableFramebuffer(offscreenTexture.Id);
        Rlgl.Viewport(0, 0, offscreenTexture.Texture.Width, offscreenTexture.Texture.Height);
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
    }

    static void StartDrawingOnWindow()
    {
        Rlgl.DisableFramebuffer();
        var (left, top, width, height) = Window.GetGameArea(Window.SizeInPixels);
        Rlgl.Viewport(left, top, width, height);
    }

    /// <summary>Makes the offscreen texture as large as the game's area in the window.</summary>
    void ResizeOffscreenTexture(int width, int height)
    {
        if (offscreenTexture.Texture.Width == width && offscreenTexture.Texture.Height == height) return;

        if (offscreenTexture.Id != 0) Raylib.UnloadRenderTexture(offscreenTexture);
        offscreenTexture = Raylib.LoadRenderTexture(width, height);
        DrawList.OffscreenPage.Texture = new Texture(offscreenTexture.Texture.Id, width, height);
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

    static (uint VertexArray, uint VertexBuffer) CreateBuffer(ushort[] indices)
    {
        uint vertexArray = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(vertexArray);
        uint vertexBuffer = Rlgl.LoadVertexBuffer(null, maxVertexCount * sizeof(Vertex), true);

        // In the order of the inputs in `Shader.VertexSource`.
        (int Count, int Type, string FirstField)[] attributes =
        [
            (2, floatType, "X"),
            (2, floatType, "U"),
            (4, byteType, "Color"),
            (4, byteType, "EffectColor"),
            (1, floatType, "Effect"),
        ];
        for (uint i = 0; i < attributes.Length; i++)
        {
            var (count, type, firstField) = attributes[i];
            int offset = (int)Marshal.OffsetOf<Vertex>(firstField);
            Rlgl.SetVertexAttribute(i, count, type, normalized: type == byteType, sizeof(Vertex), offset);
            Rlgl.EnableVertexAttribute(i);
        }

        fixed (ushort* data = indices) _ = Rlgl.LoadVertexBufferElement(data, indices.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
        return (vertexArray, vertexBuffer);
    }

    static uint CompileShader()
    {
        byte[] vertexSource = Encoding.UTF8.GetBytes(Shader.VertexSource + "\0");
        byte[] fragmentSource = Encoding.UTF8.GetBytes(Shader.FragmentSource + "\0");
        fixed (byte* vertex = vertexSource, fragment = fragmentSource)
            return Rlgl.LoadShaderCode((sbyte*)vertex, (sbyte*)fragment);
    }
}
