using Raylib_cs;
using Texture = Tormalyn.Desktop.Texture;

namespace Bench;

/// <summary>
/// A simple renderer that the benchmarks compare with the game's own. It draws the same sprites, but passes each vertex
/// to raylib separately.
/// </summary>
static class BaselineRenderer
{
    public static void Draw(DrawList list)
    {
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.SetMatrixProjection(Raymath.MatrixOrtho(0, Camera.ScreenWidth, Camera.ScreenHeight, 0, -1, 1));
        foreach (var (page, firstVertex, vertexCount) in list.Batches)
        {
            if (page.Texture is not Texture texture) continue;

            Rlgl.SetTexture(texture.Id);
            Rlgl.Begin(DrawMode.Quads);
            foreach (ref readonly var vertex in list.Corners.Slice(firstVertex, vertexCount))
            {
                uint color = vertex.Color;
                Rlgl.Color4ub((byte)color, (byte)(color >> 8), (byte)(color >> 16), (byte)(color >> 24));
                Rlgl.TexCoord2f(vertex.U / texture.Width, vertex.V / texture.Height);
                Rlgl.Vertex2f(vertex.X, vertex.Y);
            }
            Rlgl.End();
        }
        Rlgl.DrawRenderBatchActive();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }
}
