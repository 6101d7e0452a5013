using System.Runtime.InteropServices;
using System.Text;
using Raylib_cs;

namespace Tormalyn.Desktop;

/// Draws a frame's list of corners, page by page.
sealed unsafe class Painter
{
    /// As many corners as an index of 16 bits tells apart. A fuller list goes in several loads.
    const int Most = 1 << 16;

    const int Float = 0x1406, Byte = 0x1401;

    // Three in turn: the card may still be reading the last frame's corners.
    readonly (uint Array, uint Buffer)[] loads;
    readonly uint shader;
    int turn;
    RenderTexture2D sheet;

    public Painter()
    {
        shader = Compile();
        var indices = new ushort[Most / 4 * 6];
        for (int i = 0, corner = 0; i < indices.Length; i += 6, corner += 4)
            for (int k = 0; k < 6; k++) indices[i + k] = (ushort)(corner + "012023"[k] - '0');
        loads = [MakeLoad(indices), MakeLoad(indices), MakeLoad(indices)];
        Rlgl.DisableBackfaceCulling();
    }

    public void Draw(DrawList list)
    {
        Raylib.ClearBackground(new Raylib_cs.Color(0, 0, 0, 255));
        var (left, top, width, height) = Window.Picture(Window.Pixels);
        Rlgl.Viewport(left, top, width, height);
        FitSheet(width, height);
        Hand(list);
    }

    /// Gives the list to the graphics library.
    public void Hand(DrawList list)
    {
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.EnableShader(shader);
        Rlgl.ActiveTextureSlot(0);
        var batches = list.Batches;
        bool onSheet = false;
        for (int from = 0, batch = 0; from < list.Corners.Length; from += Most)
        {
            Fill(list.Corners[from..Math.Min(from + Most, list.Corners.Length)]);
            for (; batch < batches.Length && batches[batch].First < from + Most; batch++)
            {
                var (page, first, count) = batches[batch];
                int start = Math.Max(first, from), end = Math.Min(first + count, from + Most);
                if (batches[batch].OnSheet != onSheet) Turn(onSheet = !onSheet);
                if (page.Texture is Texture texture)
                {
                    Rlgl.EnableTexture(texture.Id);
                    Rlgl.DrawVertexArrayElements((start - from) / 4 * 6, (end - start) / 4 * 6, null);
                }
                if (first + count > from + Most) break;         // its rest comes with the next load
            }
        }
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    /// From the window to an empty sheet, or back.
    void Turn(bool toSheet)
    {
        if (toSheet)
        {
            Rlgl.EnableFramebuffer(sheet.Id);
            Rlgl.Viewport(0, 0, sheet.Texture.Width, sheet.Texture.Height);
            Rlgl.ClearColor(0, 0, 0, 0);
            Rlgl.ClearScreenBuffers();
            return;
        }
        Rlgl.DisableFramebuffer();
        var (left, top, width, height) = Window.Picture(Window.Pixels);
        Rlgl.Viewport(left, top, width, height);
    }

    /// It is as large as the picture in the window.
    void FitSheet(int width, int height)
    {
        if (sheet.Texture.Width == width && sheet.Texture.Height == height) return;
        if (sheet.Id != 0) Raylib.UnloadRenderTexture(sheet);
        sheet = Raylib.LoadRenderTexture(width, height);
        DrawList.Sheet.Texture = new Texture(sheet.Texture.Id, width, height);
    }

    void Fill(ReadOnlySpan<Vertex> corners)
    {
        var (array, buffer) = loads[turn = (turn + 1) % loads.Length];
        Rlgl.EnableVertexArray(array);
        fixed (Vertex* first = corners) Rlgl.UpdateVertexBuffer(buffer, first, corners.Length * sizeof(Vertex), 0);
    }

    static (uint, uint) MakeLoad(ushort[] indices)
    {
        uint array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        uint buffer = Rlgl.LoadVertexBuffer(null, Most * sizeof(Vertex), true);
        (int Count, int Type, string Field)[] layout =
            [(2, Float, "X"), (2, Float, "U"), (4, Byte, "Color"), (4, Byte, "Extra"), (1, Float, "Effect")];
        for (uint i = 0; i < layout.Length; i++)
        {
            Rlgl.SetVertexAttribute(i, layout[i].Count, layout[i].Type, layout[i].Type == Byte, sizeof(Vertex),
                (int)Marshal.OffsetOf<Vertex>(layout[i].Field));
            Rlgl.EnableVertexAttribute(i);
        }
        fixed (ushort* first = indices) Rlgl.LoadVertexBufferElement(first, indices.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
        return (array, buffer);
    }

    static uint Compile()
    {
        fixed (byte* corner = Encoding.UTF8.GetBytes(Shader.Corner + "\0"), pixel = Encoding.UTF8.GetBytes(Shader.Pixel + "\0"))
            return Rlgl.LoadShaderCode((sbyte*)corner, (sbyte*)pixel);
    }
}
